/*
 * Pins how a fire's level turns into reach, how perks shift that reach, and how level changes are
 * limited and announced. Each test builds its own Firewood and works on it directly, without a
 * game around it.
 */
namespace Movra.Tests;

public class FirewoodTests
{
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(1, 1, 1)]
    [InlineData(6, 1, 1)]
    [InlineData(7, 2, 2)]
    [InlineData(11, 2, 2)]
    [InlineData(12, 3, 3)]
    [InlineData(15, 3, 3)]
    public void The_level_sets_how_far_the_fire_reaches(int level, int basicRange, int range)
    {
        // At level 0 the basic range is 0 but the reach is still 1, so RangeModifiers must make up
        // the difference of 1.
        var fire = new Firewood(level);

        Assert.Equal(basicRange, Firewood.CalculateBasicRange(level));
        Assert.Equal((range, range - basicRange), (fire.Range, fire.RangeModifiers));
    }

    [Theory]
    [InlineData(8, PerkType.DecreaseFireRange, 1)]
    [InlineData(3, PerkType.DecreaseFireRange, 1)]
    [InlineData(12, PerkType.IncreaseFireRangeUntilEndOfRound, 4)]
    public void Perks_change_the_reach(int level, PerkType perk, int range)
    {
        // A decrease takes level 8 from 2 to 1, but level 3 stays at 1, so the reach has a floor.
        var fire = new Firewood(level);
        fire.AddPerk(perk);
        Assert.Equal(range, fire.Range);

        fire.RemovePerk(perk);
        Assert.Equal(new Firewood(level).Range, fire.Range);
    }

    [Fact]
    public void Going_out_is_told_before_the_change_and_only_once()
    {
        var fire = new Firewood(2);
        var told = new List<string>();
        fire.EventFirewoodDroppedToZero += () => told.Add("out");
        fire.EventFirewoodChanged += (before, after) => told.Add($"{before}->{after}");

        // Taking 5 from 2 stops at 0. The later calls still report 0->0, without a second "out".
        fire.ModifyFirewood(-5);
        fire.ModifyFirewood(-1);
        fire.ModifyFirewood(0);

        Assert.Equal(["out", "2->0", "0->0", "0->0"], told);
    }

    [Fact]
    public void Wood_raises_the_fire_up_to_its_limit()
    {
        var fire = new Firewood(3);
        fire.ChopWood();
        fire.AddPerk(PerkType.ChopWoodBoost);
        fire.ChopWood();
        fire.IncreaseAfterExhaustAbility();
        fire.AddPerk(PerkType.IncreaseAfterExhaustAbilityBoost);
        fire.IncreaseAfterExhaustAbility();
        Assert.Equal(3 + 2 + 3 + 2 + 3, fire.Level);

        // Two more boosted chops would take 13 to 19, so the limit has to cut in.
        fire.ChopWood();
        fire.ChopWood();
        Assert.Equal(Firewood.MAX_LEVEL, fire.Level);
    }
}
