using static Movra.Art.Kit.Palette;
using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>The buttons of a gamepad, and the shades laid over them while they do nothing.</summary>
static class GamepadButtons
{
    const string Atlas = "Gamepad Button Icons";
    const float Margin = 6;

    static readonly SKPath Disc = Circle(50, 50, 44);
    static readonly SKPath LeftBumper = Closed("14,30* 40,18 94,22* 96,76* 10,78* 6,54");
    static readonly SKPath RightBumper = LeftBumper.Stretched(-1, 1, 50, 0);
    static readonly SKPath Cross = Closed("34,6* 66,6* 66,34* 94,34* 94,66* 66,66* 66,94* 34,94* 34,66* 6,66* 6,34* 34,34*");
    static readonly SKPath UpperArm = Closed("34,6* 66,6* 66,34* 50,46* 34,34*");
    static readonly SKPath Up = Closed("50,-2* 66,18* 34,18*");

    [Drawings]
    static IEnumerable<Drawing> All()
    {
        foreach (var letter in new[] { "A", "B", "X", "Y" })
            yield return Button(letter, p => Lettered(p, Disc, letter, 64));
        yield return Button("LB", p => Lettered(p, LeftBumper, "LB", 46));
        yield return Button("RB", p => Lettered(p, RightBumper, "RB", 46));
        yield return Button("Menu", p => Signed(p, Signs.Menu()));
        yield return Button("Windows", p => Signed(p, Closed("6,16* 66,16* 66,66* 6,66*").Without(Closed("18,30* 54,30* 54,54* 18,54*"))
            .With(Closed("34,36* 94,36* 94,88* 34,88*")).Without(Closed("46,50* 82,50* 82,76* 46,76*"))));

        yield return Button("Dpad_Up", p => Pad(p, 0));
        yield return Button("Dpad_Right", p => Pad(p, 90));
        yield return Button("Dpad_Down", p => Pad(p, 180));
        yield return Button("Dpad_Left", p => Pad(p, 270));

        yield return Button("LStickHorizontal", p => Stick(p, "L", 90, 270));
        yield return Button("RStickHorizontal", p => Stick(p, "R", 90, 270));
        yield return Button("RStickVertical", p => Stick(p, "R", 0, 180));
        yield return Button("RStickLeft", p => Stick(p, "R", 270));
        yield return Button("RStickRight", p => Stick(p, "R", 90));
        yield return Button("Press_Left_Stick", p => PressedStick(p, "L"));
        yield return Button("Press_Right_Stick", p => PressedStick(p, "R"));
        yield return Button("Hold", p => Signed(p, Ring(50, 50, 48, 34).Without(Box(50, 0, 50, 50)).With(Circle(50, 50, 18))));

        yield return Shade("bg_console_inactive", Disc);
        yield return Shade("bg_console_bumper_left", LeftBumper);
        yield return Shade("bg_console_bumper_right", RightBumper);
    }

    static Drawing Button(string name, Action<Print> draw) => Picture("XboxOne_" + name, draw);
    static Drawing Shade(string name, SKPath shape) => Picture(name, p => p.Flat(shape, Ink, 2, .6f));

    static Drawing Picture(string name, Action<Print> draw) => new(Atlas, name, 28, typeof(GamepadButtons), () =>
    {
        var print = new Print(100 + Margin * 2, 100 + Margin * 2, 1.6f);
        print.Place(Margin, Margin);
        draw(print);
        return print.Pull(.8f, .5f);
    });

    static void Cap(Print p, SKPath shape)
    {
        p.Inked(shape, Paper, 5);
    }

    static void Lettered(Print p, SKPath shape, string letters, float size)
    {
        Cap(p, shape);
        p.Flat(Lettering.Word(letters, 50, 50 + size * .35f, size, rough: .5f).Grown(1), Ink);
    }

    static void Signed(Print p, SKPath sign)
    {
        Cap(p, Disc);
        p.Flat(sign.Scaled(.52f).Moved(24, 24), Ink);
    }

    static void Pad(Print p, float turn)
    {
        Cap(p, Cross);
        p.Flat(UpperArm.Turned(turn, 50, 50), Ink);
        p.Flat(UpperArm.Scaled(.7f, 50, 21).Turned(turn, 50, 50), Amber);
    }

    static void Stick(Print p, string letter, params float[] directions)
    {
        Cap(p, Circle(50, 50, 29));
        p.Flat(Lettering.Word(letter, 50, 65, 44, rough: .5f).Grown(1), Ink);
        foreach (var turn in directions)
        {
            p.Inked(Up.Turned(turn, 50, 50), Amber, 4);
        }
    }

    static void PressedStick(Print p, string letter)
    {
        Cap(p, Circle(50, 58, 34));
        p.Flat(Lettering.Word(letter, 50, 75, 48, rough: .5f).Grown(1), Ink);
        p.Inked(Up.Stretched(1, -1, 0, 8), Amber, 4);
    }
}
