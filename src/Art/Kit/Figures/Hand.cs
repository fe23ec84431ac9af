/*
 * Prints a hand in one of four poses, drawn in coordinates whose origin is the wrist. Hand places,
 * turns and mirrors that frame once, then passes the print to the method for the pose, so those
 * methods hold only fixed outlines. They share the Skin and Finger cuts and depend on paint order:
 * what is printed later covers the joins of what came before. A pose outside the enum prints
 * nothing.
 */
namespace Movra.Art.Kit;

public enum HandPose
{
    /// <summary>Spread fingers that reach up and to the right: casting, warding, begging.</summary>
    Open,
    /// <summary>A fist round something upright, such as a staff or a hilt. Draw that first.</summary>
    Fist,
    /// <summary>A hooked hand with talons that reaches to the left.</summary>
    Claw,
    /// <summary>A finger that points to the right.</summary>
    Pointing,
}

public static class HandFigure
{
    static readonly Cut Skin = new() { Lift = .14f, Rim = 1.6f };
    /// <summary>
    /// Copies Skin and overrides only what is named, so Skin's Lift and Rim carry over. Static
    /// fields are initialised in textual order, so Skin has to stay above it.
    /// </summary>
    static readonly Cut Finger = Skin with { Bend = .9f, Period = 12, Halo = 5, Solid = .85f };

    /// <summary>A hand about 200 wide. Its wrist is at (x, y); draw the sleeve afterwards.</summary>
    public static void Hand(this Print p, HandPose pose, float x, float y, float scale = 1, float turn = 0, bool mirror = false)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        switch (pose)
        {
            case HandPose.Open:
                DrawOpen(p);
                break;
            case HandPose.Fist:
                DrawFist(p);
                break;
            case HandPose.Claw:
                DrawClaw(p);
                break;
            case HandPose.Pointing:
                DrawPointing(p);
                break;
        }
    }

    static void DrawOpen(Print p)
    {
        // The four fingers start inside the palm's outline, so the palm printed next hides their
        // roots; the thumb comes last because it crosses the palm.
        p.Limb("""
            -4,-88,20 -16,-144,18 -8,-194,15 16,-228,11 | 22,-94,21 22,-160,19 36,-214,16 66,-246,11 |
            50,-88,21 64,-144,19 86,-190,16 120,-214,11 | 76,-68,19 104,-106,17 132,-138,14 162,-150,10
            """, Finger);
        p.Part("-30,-88 0,-114 50,-112 88,-88 100,-50 80,-6 30,16 -16,0 -38,-44",
            Skin with { Crease = "-14,-74 14,-46 84,-46 | 62,-96 30,-60 22,-4" });
        p.Limb("50,-6,24 104,-20,21 146,-50,17 168,-80,11", Finger);
    }

    static void DrawFist(Print p)
    {
        p.Part("-52,0* -64,-60 -52,-110 40,-116 62,-60 52,0*", Skin with { Gain = .8f });
        // Each finger sits 27 lower than the last and is 25 high, which leaves a dark gap of 2.
        // The left edge moves in by 2 and the right by 4: the first spans -62 to 50, the fourth
        // -56 to 38.
        foreach (var finger in new[] { 0, 1, 2, 3 })
            p.Part(Shape.Rounded(-62 + finger * 2, -116 + finger * 27, 112 - finger * 6, 25, 12),
                Finger with { Lift = .2f, Solid = .55f });
        p.Limb("54,-20,18 66,-76,18 36,-126,16 -6,-132,13", Finger);
    }

    static void DrawClaw(Print p)
    {
        // Each talon is paired with its finger and printed straight after it, over the fingertip;
        // move the last point of a finger and its talon must move too.
        foreach (var (points, talon) in new[]
        {
            ("30,-96,20 4,-166,19 -46,-196,16 -92,-176,12", "-84,-188* -112,-182 -140,-144* -108,-158 -84,-162*"),
            ("6,-84,21 -40,-134,19 -96,-140,16 -134,-106,12", "-128,-120* -152,-104 -170,-58* -142,-82 -122,-92*"),
            ("-14,-56,20 -66,-86,18 -114,-74,15 -136,-38,11", "-134,-48* -150,-28 -152,14* -134,-12 -118,-26*"),
        })
        {
            p.Limb(points, Finger with { Lift = .06f });
            p.Part(talon, new Cut { Lift = .3f, Halo = 4, Period = 10 });
        }
        p.Part("44,-112 62,-60 56,10 10,24 -34,4 -46,-50 -14,-96", Skin with { Lift = .06f, Crease = "40,-100 26,-50 -20,-30" });
        p.Limb("-6,0,21 -56,-8,18 -92,16,14", Finger with { Lift = .06f });
        p.Part("-84,6* -112,14 -128,50* -102,38 -82,28*", new Cut { Lift = .3f, Halo = 4, Period = 10 });
    }

    static void DrawPointing(Print p)
    {
        // The creases start at the notches in the outline, near (116, -72), (108, -44) and (96,
        // -16), and so part the curled fingers; shift a notch and its crease together.
        p.Part("""
            -70,-70* -20,-92 40,-108 110,-108 206,-104 226,-92 208,-78 116,-72* 122,-58 108,-44*
            112,-28 96,-16* 98,0 78,12 20,18 -20,8 -70,12*
            """, Skin with { Lift = .1f, Solid = .8f, Crease = "116,-73 62,-70 | 108,-44 58,-42 | 96,-16 54,-14", CreaseWidth = 8 });
        p.Limb("-30,-50,18 20,-66,16 66,-58,13 88,-48,9", Finger);
    }
}
