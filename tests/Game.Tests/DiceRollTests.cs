/*
 * Checks that the animated dice come to rest on the values the rules have chosen. Table builds
 * dice and their roller, and Wanted hands out fixed results in the order in which the dice are
 * rolled. A test rolls the model first, then binds its values to the animation, asks for the throw
 * and lets frames pass until the dice lie still. The shown face is then worked out from the
 * rotation of the die's object.
 */
using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class DiceRollTests : EngineTest
{
    /// <summary>Dice whose values the test decides, as the rules do in the game.</summary>
    sealed class Wanted(params int[] values) : IDiceResultProvider
    {
        int _next;

        public bool TryGetDiceResult(Dice dice, out int result)
        {
            // Ignores which die asks and starts over at the end of the list, so a single value
            // serves any number of dice.
            result = values[_next++ % values.Length];
            return true;
        }
    }

    static (DiceViewRoller Roller, List<Dice> Dice) Table(int count, IDiceResultProvider results)
    {
        // Three dice for each adventurer, the third with eight sides: die 5 is the third die of
        // adventurer 1.
        var dice = Enumerable.Range(0, count)
            .Select(i => new Dice(new DiceId(new AdventurerId(i / 3), i % 3), i % 3 == 2 ? 8 : 6, new Randomizer_core(), results)).ToList();
        return (DiceTable.BuildRoller(dice), dice);
    }

    [Fact]
    public void Every_die_ends_flat_on_the_value_of_the_rules()
    {
        // Every third value belongs to an eight-sided die, so only those may exceed 6.
        var (roller, dice) = Table(12, new Wanted(1, 2, 8, 3, 4, 7, 5, 6, 1, 6, 1, 5));
        Frames(200);
        dice.ForEach(die => die.Roll());
        var finished = 0;
        roller.OnRollAnimationFinish = () => finished++;
        roller.BindModelValuesToAnimationResult();
        roller.RollWhenReady();
        Frames(500);

        Assert.Equal(1, finished);
        foreach (var die in dice)
        {
            var shown = roller.GetDiceViewById(die.Id)!;
            var shape = DieShape.For(die.MaxValue);
            // Directions is indexed from 0, so value 1 is at index 0. Turned with the die, the
            // direction of the shown face must point up; 0.99 allows about 8 degrees of tilt.
            var up = Vector3.Transform(shape.Directions[die.Value - 1], shown.DiceObjectTransform.Rotation);
            Assert.True(up.Y > 0.99f, $"{die.Id} shows another face than {die.Value}");
            Assert.InRange(shown.DiceObjectTransform.Position.Y, 0.1f, 0.3f);
            // A triangle can be turned until its numeral leans by a sixth at most.
            var top = Vector3.Transform(shape.UpOf(die.Value), shown.DiceObjectTransform.Rotation);
            Assert.True(top.Z > 0.49f, $"{die.Id} can't be read by the player");
        }
    }

    [Fact]
    public void Values_bound_while_the_throw_is_prepared_hold_for_the_throw()
    {
        var (roller, dice) = Table(3, new Wanted(2, 5, 7));
        // No frames pass before this roll, unlike in the test above, so the values are bound
        // before the throw had time to be prepared.
        dice.ForEach(die => die.Roll());
        roller.BindModelValuesToAnimationResult();
        roller.RollWhenReady();
        Frames(500);
        var shown = roller.GetDiceViewById(dice[2].Id)!;
        // The third die has eight sides and rolled 7, which is index 6.
        Assert.True(Vector3.Transform(DieShape.EightSided.Directions[6], shown.DiceObjectTransform.Rotation).Y > 0.99f);
    }

    [Fact]
    public void A_roll_that_is_called_off_before_its_throw_is_ready_never_begins()
    {
        var (roller, dice) = Table(6, new Wanted(1));
        roller.RollWhenReady();
        roller.StopRoll();
        // Set up again with the same dice, so that a throw left over from the cancelled roll would
        // show up as an active die.
        roller.Initialize(dice);
        Frames(300);
        Assert.DoesNotContain(dice, die => roller.GetDiceViewById(die.Id)!.DiceObjectTransform.Owner.ActiveSelf);
    }
}
