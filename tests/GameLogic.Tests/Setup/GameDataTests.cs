/*
 * Checks that the authored cards use each power there is, and that GameDataCheck names what is
 * wrong with a set of data. The faulty sets are the authored one with a single bad card added, or
 * a collection with nothing in it.
 */
namespace Movra.Tests;

public class GameDataTests
{
    [Fact]
    public void All_powers_occur()
    {
        var creatures = GameData.Regular.CreatureCardDataSet;
        var powers = creatures.Regular.Concat(creatures.GetListCopyOfDurodadodi).Select(card => card.PowerType).Distinct();
        // Enum.GetValues comes sorted, so the powers found are sorted too. A new power that no
        // card has makes this fail, and so does a set in which each card has a power, as Empty
        // counts as well.
        Assert.Equal(Enum.GetValues<CreaturePowerType>(), powers.Order());
        Assert.Equal(Enum.GetValues<LocationPowerType>(),
            GameData.Regular.LocationCardDataSet.Set.Select(card => card.PowerType).Distinct().Order());
        Assert.Equal(6, GameData.Regular.AdventurerDataSet.Set.Count);
    }

    /// <summary>
    /// Each case pairs the start of the expected message with the card that causes it. What a card
    /// leaves out keeps its default, which is how Ghost comes to have 0 health.
    /// </summary>
    public static TheoryData<string, CreatureCardData> Faults => new()
    {
        { "These creatures share the id 5", new() { Name = "Twin", Id = 5, BaseHealth = 5 } },
        { "Copy: the id 200", new() { Name = "Copy", Id = 200, BaseHealth = 5 } },
        { "Pretender: the id 105", new() { Name = "Pretender", Id = 60, BaseHealth = 5, PowerType = CreaturePowerType.Warlord } },
        { "Ghost: the health 0", new() { Name = "Ghost", Id = 60 } },
        { "Hatchling: the health 2", new() { Name = "Hatchling", Id = 60, BaseHealth = 2, Tags = [TagType.Dragon] } },
        { "Snake: the health 1", new() { Name = "Snake", Id = 60, BaseHealth = 1, PowerType = CreaturePowerType.Hydra } },
        { "Usurper: the tag Durodadodi", new() { Name = "Usurper", Id = 60, BaseHealth = 5, Tags = [TagType.Durodadodi] } },
    };

    [Theory, MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void A_fault_is_told_with_the_name_of_the_card(string fault, CreatureCardData card)
    {
        var regular = GameData.Regular;
        var creatures = regular.CreatureCardDataSet;
        // Everything but the added card is as authored, so Single also proves that the authored
        // data has no fault and that one bad card is told once.
        var data = DataCollection.CreateInstance(CreatureCardDataSet.CreateInstance([.. creatures.GetListCopyOfSet, card],
                creatures.GetListCopyOfAlwaysPresent, creatures.GetListCopyOfDurodadodi),
            regular.LocationCardDataSet, regular.AdventurerDataSet, regular.GameSetupData, regular.TutorialDiceResultPresetData);
        Assert.StartsWith(fault, Assert.Single(GameDataCheck.FaultsOf(data)));
    }

    [Fact]
    public void An_empty_box_is_told_too()
    {
        var faults = GameDataCheck.FaultsOf(new DataCollection());
        Assert.Equal(["A deck needs 30 creatures, there are 0.", "A game needs 8 Durodadodi, there are 0.",
            "A map needs 9 regular locations, there are 0.", "A map needs a final location."], faults);
    }
}
