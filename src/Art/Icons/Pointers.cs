using static Movra.Art.Icons.Marks;
using static Movra.Art.Kit.Palette;
using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>What shows the player where to look and where a gamepad aims.</summary>
static class Pointers
{
    /// <summary>Points down at the thing that the tutorial speaks of.</summary>
    [Sprite("UI", 64, 80)]
    static void TutorialArrow(Print p)
    {
        var arrow = Closed("22,6* 42,5* 44,38* 59,36* 32,74* 5,38* 20,39*");
        p.Inked(arrow, Amber, 4.5f);
        p.Flat(Gouges("28,12,27,40,2.4"), Light);
    }

    /// <summary>The place on the board that a gamepad aims at; its corners close round what can be pressed.</summary>
    [Sprite("UI", 72, 72)] static void Cursor(Print p) => Aim(p, 0, Light);
    [Sprite("UI", 72, 72)] static void CursorOnTarget(Print p) => Aim(p, 6, Amber);

    static void Aim(Print p, float inwards, SKColor colour)
    {
        for (var corner = 0; corner < 4; corner++)
        {
            var wedge = Closed("6,6* 25,9* 13,13* 9,25*").Moved(inwards, inwards).Turned(corner * 90, 36, 36);
            p.Inked(wedge, colour, 3);
        }
        p.Inked(Circle(36, 36, 3.4f), colour, 2.5f);
    }

    /// <summary>Fills up round a gamepad's button while it is held down.</summary>
    [Sprite("UI", 72, 72)] static void HoldTrack(Print p) => p.Flat(Ring(36, 36, 33, 24), Ink, strength: .7f);
    [Sprite("UI", 72, 72)] static void HoldFill(Print p) => p.Flat(Ring(36, 36, 31, 26), Amber);

    /// <summary>One of several pages.</summary>
    [Icon]
    static SKPath Page() => Closed("50,12* 88,50* 50,88* 12,50*");

    [Icon]
    static SKPath Warning() => Closed("50,2* 98,90* 90,98* 10,98* 2,90*")
        .Without(Closed("41,34* 59,34* 55,68* 45,68*"), Circle(50, 81, 7));

    /// <summary>A hand that shows the way.</summary>
    [Icon]
    static SKPath Hand() => Closed("""
        36,2 46,4 48,14 49,42* 56,36 64,42* 72,38 79,46* 88,43 94,52 92,78 84,98* 42,98* 30,80 10,60 8,50 18,48 30,56* 28,14 30,4
        """).Without(Gouges("64,46,63,62,2.5 79,50,77,64,2.5 49,46,49,60,2.5"));

    [Icon]
    static SKPath Clock() => Ring(50, 50, 47, 37).With(Closed("45,20* 55,20* 55,46* 74,58* 68,67* 45,54*"));

    [Icon]
    static SKPath Chat() => Closed("4,10* 96,8* 98,70* 52,71* 28,96* 30,72* 3,72*").Without(Gouges("18,28,82,27,4.5 18,50,64,50,4.5"));

    /// <summary>Somebody at another screen.</summary>
    [Icon]
    static SKPath Person() => Symmetrical("52,2* 36,6 28,20 32,40 42,50* 14,60 4,98* 52,98*");
}
