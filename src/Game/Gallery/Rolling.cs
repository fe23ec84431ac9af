/*
 * Throws the dice of four adventurers together and checks that they come to rest on the values
 * they rolled. The model dice hold the values, the roller moves their bodies, and the steps
 * compare the two once the roller has stopped.
 */
using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The throw of all dice that begins a night.</summary>
static class Rolling
{
    const int Adventurers = 4;

    public static void Build(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Watch);
        var randomizer = new Randomizer();
        // Index 2 of each adventurer has eight sides and the others six.
        var dice = (from adventurer in Enumerable.Range(0, Adventurers)
                    from index in Enumerable.Range(0, Adventurer.DICE_COUNT)
                    select new Dice(new DiceId(new AdventurerId(adventurer + 1), index), index == 2 ? 8 : 6, randomizer, null)).ToList();
        var roller = DiceTable.BuildRoller(dice);
        Steps.On(stage)
            .Do("roll", () =>
            {
                // The values are rolled before they are bound to the baked throw, and it starts
                // last, so keep this order.
                roller.BakeRoll(immediately: false);
                dice.ForEach(die => die.Roll());
                roller.BindModelValuesToAnimationResult();
                roller.RollWhenReady();
            })
            .Until("the dice are in the air", () => roller.IsRolling)
            .Until("all lie flat", () => !roller.IsRolling && roller.Owner.GetAllInChildren<PhysicDice>().All(ShowsItsValue));
    }

    static bool ShowsItsValue(PhysicDice die)
    {
        const float flat = 0.99f;
        // Values count from 1, directions from 0. For a direction of length 1, more than 0.99
        // upwards means a tilt below about 8 degrees.
        return Vector3.Transform(die.Shape.Directions[die.DiceModel.Value - 1], die.DiceObjectTransform.Rotation).Y > flat;
    }
}
