/*
 * Prints a goblin's head from the front in layers, each over the ones before: ears, skull, the
 * face that the mood picks, and last the nose. Place sets up coordinates round the head's middle
 * for the length of the call, and Face draws in that same frame. Face has to come after the skull,
 * which would cover it, and before the nose, which overlaps the inner edges of the eyes.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Kit;

public enum GoblinMood
{
    Sly,
    Startled,
    Asleep,
    Dead,
}

public static class GoblinHeadFigure
{
    static readonly Cut Hide = new() { Lift = .14f, Solid = .75f, Rim = 2, Halo = 6, Period = 12 };

    /// <summary>
    /// A goblin's head from the front, for pictures in which any creature would do: about 360 wide and 210 high round (x, y).
    /// </summary>
    public static void GoblinHead(this Print p, GoblinMood mood, float x, float y, float scale = 1, float turn = 0)
    {
        using var _ = p.Place(x, y, scale, turn);
        // The ear begins at x 60, inside the skull's edge, so the skull printed next hides the
        // join.
        p.BothSides(0, 0, _ => p.Part("60,-50* 110,-62 180,-100* 172,-40 150,0 120,8* 116,26 62,30*",
            Hide with { Crease = "70,-10 120,-30 166,-80" }));
        p.Part("0,-104 52,-92 82,-50 84,0 62,56 30,92 0,104 -30,92 -62,56 -84,0 -82,-50 -52,-92", Hide with { Lift = .2f });
        Face(p, mood);

        // the nose hangs over it all
        p.Part("-14,-40* 14,-40* 26,14 20,46 0,60 -20,46 -26,14", Hide with { Lift = .4f, Halo = 5, Rim = 0 });
    }

    static void Face(Print p, GoblinMood mood)
    {
        switch (mood)
        {
            case GoblinMood.Sly:
                p.Eyes(EyeKind.Slit, 0, -18, 42, .74f, -14);
                p.Flat("-52,46* 0,60 52,46* 34,78 0,88 -34,78", Mouth, 3);
                p.Flat(Shape.Teeth("-46,49 0,62 46,49", 5, 18, .8f, 3), Light);
                break;

            case GoblinMood.Startled:
                foreach (var eye in new[] { -42, 42 })
                {
                    p.Flat(Shape.Circle(eye, -24, 33), Ink);
                    p.Flat(Shape.Circle(eye, -24, 27), Light);
                    // The factor .92 brings each pupil from 42 to about 38.6 from the middle, so
                    // both look slightly inwards, and -30 against -24 lifts them above the centre
                    // of the white.
                    p.Flat(Shape.Circle(eye * .92f, -30, 8), Ink);
                }
                p.Flat(Shape.Oval(0, 70, 22, 16), Mouth, 5);
                break;

            case GoblinMood.Asleep:
                foreach (var eye in new[] { -42, 42 })
                {
                    p.Flat(Shape.Circle(eye, -20, 34), Ink);
                    p.Ink($"{eye - 30},-30 {eye},0 {eye + 30},-30", 17, Light);
                }
                p.Flat(Shape.Oval(0, 74, 28, 20), Mouth, 5);
                break;

            case GoblinMood.Dead:
                foreach (var eye in new[] { -42, 42 })
                {
                    p.Flat(Shape.Circle(eye, -20, 34), Ink);
                    // For the eye at -42 the strokes run from (-69, -44) to (-15, 4) and from
                    // (-15, -44) to (-69, 4), so they cross at the circle's middle, (-42, -20).
                    p.Ink($"{eye - 27},-44 {eye + 27},4 | {eye + 27},-44 {eye - 27},4", 17, Light);
                }
                p.Ink("-54,58 0,50 54,58", 12);
                p.Flat("4,56* 44,54* 48,98 30,120 10,104", Blood, 5);
                break;
        }
    }
}
