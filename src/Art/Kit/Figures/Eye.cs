using static Movra.Art.Kit.Palette;

namespace Movra.Art.Kit;

public enum EyeKind
{
    /// <summary>Beasts and goblins: a coloured almond with a slit, in a socket under a heavy brow.</summary>
    Slit,
    /// <summary>Birds, spiders and the mad: a ring round a pupil.</summary>
    Round,
    /// <summary>Ghosts, helmets and bosses: an angry light without a pupil.</summary>
    Glow,
    /// <summary>People: white with a dark pupil under a drawn brow.</summary>
    Human,
    /// <summary>A whole eye with its lids, for pictures that show nothing else.</summary>
    Wide,
    Shut,
}

public static class EyeFigure
{
    /// <summary>
    /// An eye about 100 wide round (x, y) that looks left: the nose is at its left. Mirror it for the other side of a face seen from the
    /// front.
    /// </summary>
    /// <param name="colour">Left out, it is the usual one of its kind.</param>
    public static void Eye(this Print p, EyeKind kind, float x, float y, float scale = 1, float turn = 0, bool mirror = false,
        SKColor? colour = null)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        switch (kind)
        {
            case EyeKind.Slit:
                p.Flat("-54,14* -24,-20 26,-22* 50,-8 24,20 -18,24", Ink);
                p.Flat("-40,11* -18,-11 22,-13* 38,-5 18,12 -12,15", colour ?? Palette.Eyes);
                p.Flat("-4,-13* 4,0 -3,15* -11,1", Ink);
                p.Ink("-62,6 -20,-30 46,-28", 15);
                break;
            case EyeKind.Round:
                p.Flat(Shape.Circle(0, 0, 44), Ink);
                p.Flat(Shape.Circle(0, 0, 34), colour ?? Palette.Eyes);
                p.Flat(Shape.Circle(-6, 2, 17), Ink);
                p.Flat(Shape.Circle(-13, -6, 5), p.Inks.Light);
                break;
            case EyeKind.Glow:
                p.Flat("-56,18* -22,-18 48,-30* 44,2 14,22 -22,26", Ink);
                p.Flat("-42,14* -16,-8 38,-19* 34,0 10,13 -16,18", colour ?? BossEyes);
                break;
            case EyeKind.Human:
                p.Flat("-50,6* -20,-16 22,-14 50,4* 20,16 -22,18", Ink);
                p.Flat("-40,5* -18,-8 18,-7 38,3* 16,9 -18,11", colour ?? p.Inks.Light);
                p.Flat(Shape.Oval(-12, 1, 9, 10), Ink);
                p.Ink("-56,-14 -14,-36 52,-26", 13);
                break;
            case EyeKind.Wide:
                DrawWide(p);
                break;
            case EyeKind.Shut:
                DrawShut(p);
                break;
        }
    }

    /// <summary>The eyes of a face seen from the front, each so far from its middle at (x, y).</summary>
    /// <param name="turn">Of the right eye; the left one is turned the other way.</param>
    public static void Eyes(this Print p, EyeKind kind, float x, float y, float fromMiddle, float scale = 1, float turn = 0,
        SKColor? colour = null)
    {
        p.Eye(kind, x - fromMiddle, y, scale, -turn, mirror: true, colour);
        p.Eye(kind, x + fromMiddle, y, scale, turn, mirror: false, colour);
    }

    static void DrawWide(Print p)
    {
        using var _ = p.Place(0, 0, .25f);
        p.Flat("-184,4* -94,-76 6,-102 106,-74 180,0* 96,70 -4,94 -104,72", Ink);
        p.Flat("-166,4* -84,-60 6,-84 96,-58 162,0* 86,54 -4,74 -94,58", p.Inks.Light);
        var iris = Shape.Circle(0, -8, 74);
        p.Flat(iris, Ink);
        p.Part(iris, new Cut { Light = p.Inks.Accent, Glow = p.Inks.Accent, Lift = .2f });
        p.Flat(Shape.Circle(0, -8, 34), Ink);
        p.Flat("12,-38 30,-30 26,-14 10,-20", p.Inks.Light);
        p.Part("-204,8* -124,-90 -4,-134 116,-98 202,-2* 106,-60 2,-86 -94,-56", new Cut { Lift = .16f, Rim = 2, Solid = 1 });
        p.Part("-184,8* -94,72 -4,92 96,70 182,2* 106,108 -4,134 -114,110", new Cut { Lift = .2f, Solid = 1 });
    }

    static void DrawShut(Print p)
    {
        using var _ = p.Place(0, 0, .25f);
        p.Part("-204,16* -130,-84 0,-126 122,-98 202,8* 130,64 6,88 -120,62",
            new Cut { Lift = .2f, Rim = 2, Solid = 1, Crease = "-150,-24 0,-74 150,-32" });
        p.Flat(Shape.Gouges("""
            -166,34,-206,78,12 -122,54,-150,116,12 -70,72,-86,142,12 -6,80,-8,154,12 60,74,76,142,12 114,60,144,116,12 160,36,200,78,12
            """), Ink);
        p.Ink("-210,10 -130,62 0,88 130,62 206,4", 26);
    }
}
