namespace Movra.Tests;

public class DiceTests
{
    static readonly DiceId First = new(AdventurerId.WarriorId, 0);

    [Fact]
    public void Every_face_comes_up_and_no_other()
    {
        var dice = new Dice(First, 6, new Randomizer(), null);
        var faces = new SortedSet<int>();
        for (var i = 0; i < 200; i++)
        {
            dice.Roll();
            faces.Add(dice.Value);
        }
        Assert.Equal([1, 2, 3, 4, 5, 6], faces);
    }

    [Fact]
    public void A_die_goes_up_to_its_highest_face_and_down_without_end()
    {
        var dice = new Dice(First, 6, new Randomizer(), null);
        dice.SetToMaxValue();
        dice.UpgradeValue();
        Assert.Equal(6, dice.Value);

        dice.DecreaseValue(8);
        Assert.Equal(-2, dice.Value);
    }
}
