/*
 * Sends 200 signs across the stage without end: each tween picks a random goal, and its completion
 * starts the next one.
 */
using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>As many signs as ever fly about at once, each on a way of its own. Made to measure the speed.</summary>
static class MovingIcons
{
    const int Count = 200;
    const float Size = 36, LongestWay = 4;

    static readonly string[] Signs = ["Fire", "Creature", "Dice", "Defeated"];

    public static void Build(SceneObject stage)
    {
        Ui.Window(stage, "Moving icons", 640);
        // The fixed seed gives the signs the same first goals on each run with a stage of the same
        // size.
        var random = new Random(1);
        for (var i = 0; i < Count; i++)
        {
            var sign = Ui.Sign(stage, Signs[i % Signs.Length], AdventurerColours.Of(i % 6), Size);
            sign.Rect.Place(0, 0, 0, 0, Size, Size);
            Wander(sign.Rect, stage, random);
        }
    }

    static void Wander(RectTransform sign, SceneObject stage, Random random)
    {
        // Both factors lie from 0 to just under 1, so the goal stays within the stage's size; the
        // tween below lasts from 1 to just under 5.
        var goal = stage.Rect.Area.Size * new Vector2(random.NextSingle(), random.NextSingle());
        Tween.To(() => sign.AnchoredPosition, place => sign.AnchoredPosition = place, goal, 1 + random.NextSingle() * LongestWay, sign)
            .Ease(Eases.InOutSine).OnComplete(() => Wander(sign, stage, random));
    }
}
