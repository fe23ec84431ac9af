/*
 * Checks the range of a single die, how its value is raised and lowered, and when a result
 * provider decides its face. The dice are built directly, without a game; null as the provider
 * leaves the roll to the randomizer.
 */
namespace Movra.Tests;

public class DiceTests
{
    static readonly DiceId First = new(AdventurerId.WarriorId, 0);

    [Fact]
    public void Every_face_comes_up_and_no_other()
    {
        var dice = new Dice(First, 6, new Randomizer(), null);
        var faces = new SortedSet<int>();
        // A fair die misses a face in 200 rolls less than once in a trillion runs.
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

        // There is no lower limit: 6 - 8 gives -2.
        dice.DecreaseValue(8);
        Assert.Equal(-2, dice.Value);
    }

    [Fact]
    public void Only_the_first_roll_of_a_night_shows_a_face_that_was_set()
    {
        var dice = new Dice(First, 6, new Randomizer(), new Always(3));
        var faces = new HashSet<int>();
        for (var i = 0; i < 50; i++)
        {
            dice.Roll();
            Assert.Equal(3, dice.Value);
            dice.RollAgain();
            faces.Add(dice.Value);
        }
        // If RollAgain asked the provider too, 3 would be the only face collected.
        Assert.True(faces.Count > 1);
    }

    sealed class Always(int face) : IDiceResultProvider
    {
        public bool TryGetDiceResult(Dice dice, out int result)
        {
            result = face;
            return true;
        }
    }
}
