/*
 * Prints a raised wing in coordinates whose origin is the shoulder, either as skin stretched
 * between bones or as overlapping feathers. Wing sets up the frame and chooses: Leather gets the
 * skin, any other kind the feathers. Both ways build from back to front, so later shapes cover the
 * roots and joins of earlier ones, and both pass the gain on to their main cuts.
 */
namespace Movra.Art.Kit;

public enum WingKind
{
    /// <summary>Skin between long fingers: dragons, demons, bats.</summary>
    Leather,
    Feathered,
}

public static class WingFigure
{
    /// <summary>A raised wing, about 300 wide and 360 high, that spreads to the right. Its shoulder is at (x, y).</summary>
    /// <param name="gain">Strength of the firelight.</param>
    public static void Wing(this Print p, WingKind kind, float x, float y, float scale = 1, float turn = 0, bool mirror = false,
        float gain = .8f)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        if (kind == WingKind.Leather)
            DrawLeather(p, gain);
        else
            DrawFeathers(p, gain);
    }

    static void DrawLeather(Print p, float gain)
    {
        // Outline, creases and bones share points. Creases run from the wrist near (110, -262) to
        // the notches at (236, -96), (160, -10) and (60, 14), while the bones printed next end at
        // the tips near (300, -150), (238, 0) and (128, 64). Change one and the others must
        // follow.
        p.Part("""
            0,20* 20,-90 70,-190 120,-270* 210,-240 300,-150* 262,-140 236,-96* 250,-50 238,0*
            196,-30 160,-10* 150,24 128,64* 96,20 60,14* 30,30 0,60*
            """, new Cut
        {
            Bevel = 46,
            Gain = gain,
            Solid = 1.1f,
            Rim = 1.6f,
            Period = 14,
            Crease = "112,-262 190,-180 236,-96 | 110,-262 140,-130 160,-10 | 106,-260 80,-120 60,14",
            CreaseWidth = 7,
        });
        var bone = new Cut { Gain = gain, Lift = .1f, Rim = 1.4f, Period = 11 };
        p.Limb("""
            112,-262,9 180,-236,7 246,-190,5 300,-148,0 | 110,-262,9 176,-170,7 226,-80,5 238,2,0 |
            108,-262,9 130,-150,7 142,-40,5 128,66,0 | 0,24,20 14,-70,17 54,-170,14 106,-258,13 118,-282,8
            """, bone);
        p.Part("100,-262* 96,-300 122,-336* 122,-300 130,-266*", new Cut { Lift = .2f, Rim = 1.6f }); // the thumb's claw
    }

    static void DrawFeathers(Print p, float gain)
    {
        var feather = new Cut { Puff = .6f, Gain = gain, Rim = 1.6f, Solid = 1, Period = 12 };
        // long feathers first, from the tip of the wing inwards
        foreach (var (tipX, tipY, rootX, rootY) in new[]
        {
            (214, -330, 96, -190), (262, -280, 104, -176), (292, -220, 106, -158), (300, -156, 102, -136),
            (288, -94, 92, -112), (258, -40, 78, -86), (214, 4, 62, -60), (164, 34, 44, -34),
        })
            p.Part(Feather(rootX, rootY, tipX, tipY, 24), feather);
        // A shorter, narrower row over the long feathers, whose outer ends stay in sight.
        foreach (var (tipX, tipY, rootX, rootY) in new[]
        {
            (180, -232, 84, -176), (192, -182, 84, -150), (186, -132, 76, -122), (166, -86, 62, -92),
            (138, -46, 46, -62), (104, -14, 30, -34),
        })
            p.Part(Feather(rootX, rootY, tipX, tipY, 19), feather with { Lift = .06f });
        // The arm goes last because it hides the roots of both rows.
        p.Part("-14,30* -4,-60 36,-150 92,-214 124,-214 122,-176 92,-110 60,-40 26,26*", feather with { Puff = 1, Lift = .1f, Bend = .5f });
    }

    static SKPath Feather(float rootX, float rootY, float tipX, float tipY, float width)
    {
        float x = tipX - rootX, y = tipY - rootY, length = MathF.Sqrt(x * x + y * y);
        // The feather's direction turned by a quarter and scaled to width, which is therefore the
        // reach to each side, not the whole breadth. From (102, -136) to (300, -156) with width 24
        // it is about (2.4, 23.9). Root and tip must differ, or the division by a zero length
        // gives NaN.
        float acrossX = -y / length * width, acrossY = x / length * width;
        return Shape.Closed($"""
            {rootX},{rootY}* {rootX + x * .55f - acrossX},{rootY + y * .55f - acrossY}
            {rootX + x * .88f - acrossX * .8f},{rootY + y * .88f - acrossY * .8f}
            {tipX},{tipY}* {rootX + x * .9f + acrossX * .7f},{rootY + y * .9f + acrossY * .7f}
            {rootX + x * .5f + acrossX},{rootY + y * .5f + acrossY}
            """);
    }
}
