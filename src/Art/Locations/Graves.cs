/*
 * Paints three burial places, each from back to front, with Land first to paint the sky and set
 * the origin in the middle. Ground is laid down as flat ink and then cut with light by Level, so
 * the two calls belong together in that order. Small helpers draw the crosses, columns and coffin,
 * and those that call Place undo it when they return, which leaves the scene's own coordinates
 * intact.
 */
using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Where the dead were laid.</summary>
static class Graves
{
    /// <summary>A hill of leaning crosses behind an open gate; in one grave the light is on.</summary>
    [Location]
    static void ForgottenGraveyard(Print p)
    {
        p.Land(Inks.Undead, -20, 200, 150, 400);
        var hill = Below($"{-Edge},420* -300,390 -120,318 20,300 160,334 330,400 {Edge},430*");
        p.Flat(hill, Ink, 4);
        // The tone falls with y, from .95 on the hilltop at 300 to .45 at 510, so the ground
        // darkens towards the viewer.
        p.Level(hill, p.Inks.Ground, (x, y) => .95f - (y - 300) / 420, 17, 24);
        // Sorted by y from 320 to 436, so that lower, nearer crosses paint over those further up.
        // Keep that order when adding one.
        foreach (var (x, y, size, turn) in new[]
        {
            (-28, 320, 1.5f, -9), (78, 330, 1.05f, 12), (-128, 346, 1, 7), (176, 366, .8f, -8), (-226, 390, .8f, -12),
            (300, 410, .9f, 9), (-340, 420, .9f, 5), (420, 430, .8f, -6), (-460, 430, .8f, 8), (520, 436, .9f, 6),
        })
            Cross(p, x, y, size, turn);

        OpenGrave(p);
        p.Part(Below($"{-Edge},560* -180,600 -90,626 90,626 180,600 {Edge},560*"), new Cut { Gain = .4f });
        // Only the left post and gate wing are described, all at negative x; BothSides supplies
        // the other. The grave, within 78 of the middle, shows through the gap.
        p.BothSides(0, 0, _ =>
        {
            p.Part("-250,660* -246,350* -176,350* -172,660*", new Cut { Angle = 8, Solid = 1 });
            p.Part("-258,356* -250,326* -172,326* -164,356*", new Cut { Lift = .1f });
            p.Part(Shape.Circle(-211, 304, 24), new Cut());
            // Each bar stands 22 further in and 14 lower than the last, which makes the wing swing
            // towards the viewer. The two rails below fall at nearly the same slope.
            for (var i = 0; i < 4; i++)
                p.Flat(Shape.Tube("0,640,5 0,400,5 0,372,0").Moved(-160 + i * 22, i * 14), Ink);
            p.Ink("-176,420 -84,474", 11);
            p.Ink("-176,590 -84,640", 11);
        });
    }

    static void Cross(Print p, float x, float y, float size, float turn)
    {
        // The shaft goes on to 30 below the given point, before scaling, so y is not the foot of
        // the cross: at size 1.5 it ends about 45 lower.
        using var _ = p.Place(x, y, size, turn);
        p.Part("-13,30* -12,-66* -44,-66* -44,-92* -12,-92* -12,-130* 12,-130* 12,-92* 44,-92* 44,-66* 12,-66* 13,30*",
            new Cut { Solid = 1, Halo = 3, Rim = 1.4f });
    }

    static void OpenGrave(Print p)
    {
        p.Flat("-52,440* 44,436* 76,520* -78,526*", Ink, 12);
        p.Flat("-48,444* 40,440* 70,516* -72,522*", Lamplight);
        p.Flat("-48,444* 40,440* 46,458* -54,462*", Light);
        p.Flat(Shape.Gouges("-50,430,-84,350,9 -20,426,-34,330,9 12,426,20,340,9 40,428,74,352,9"), Lamplight);
    }

    /// <summary>A skull above a door below the ground, and two torches that somebody lit.</summary>
    [Location]
    static void AncientCrypt(Print p)
    {
        p.Land(Moods.Rust, 0, 120, 100, 420);
        var hill = Below($"{-Edge},330* -330,270 -170,190 0,150 170,186 330,262 {Edge},320*");
        p.Flat(hill, Ink, 4);
        p.Level(hill, p.Inks.Ground, (x, y) => .62f - (y - 200) / 700, 17, 30);
        foreach (var side in new[] { -1, 1 })
            p.BareTree(side * 420, 440, .9f, mirror: side < 0);

        var stone = new Cut { Solid = 1, Bevel = 40, Lift = .06f };
        p.Part("-150,560* -140,300* -80,300* -74,560*", stone with { Angle = 8 });
        p.Part("74,560* 80,300* 140,300* 150,560*", stone with { Angle = 8 });
        p.Part("-180,306* -170,250* 0,120* 170,250* 180,306*", stone);
        p.Flat("-74,560* -78,340 0,300 78,340 74,560*", Ink);
        // FireHeight stays set on the Print, so it is kept here and put back after the skull;
        // otherwise the door and everything later would take the skull's light.
        var height = p.FireHeight;
        p.FireHeight = .8f; // the torches light the skull from the front
        p.Skull(0, 222, .46f);
        p.FireHeight = height;
        // The lit gap is painted wider than it appears: the door leaf drawn next covers it up to
        // about x 27, leaving a strip some 30 wide.
        p.Flat("8,560* 8,336 40,346 58,372 58,560*", Lamplight);
        p.Part("-70,560* -70,350 -20,320 26,366* 28,574*", new Cut { Angle = 86, Solid = 1, Halo = 5 });
        p.Steps(5, 520, 84, 34);
        foreach (var x in new[] { -216, 216 })
        {
            p.Limb($"{x},480,9 {x},362,13", new Cut { Lift = .2f, Period = 11 });
            p.Flame(x, 352, .62f);
        }
    }

    /// <summary>Columns below the earth, and between them the coffin of a giant who is about to get up.</summary>
    [Location]
    static void UndergroundTomb(Print p)
    {
        p.Land(Inks.Undead, 0, 230, 160, 520);
        var arch = Shape.Closed("-236,460* -236,220 -170,90 0,30 170,90 236,220 236,460*");
        p.Flat(Shape.Box(-Edge, -20, Edge * 2, 720).Without(arch), Ink);
        var floor = Below($"{-Edge},540* -230,440* 230,440* {Edge},540*");
        p.Flat(floor, Ink, 4);
        p.Level(floor, p.Inks.Ground, (x, y) => .75f - MathF.Abs(x) / 700, 17, 8);
        foreach (var x in new[] { -560, -410, -262, 262, 410, 560 })
            Column(p, x, 590, 560, 38);

        Coffin(p);
        p.Traveller(-196, 620, .9f);
    }

    static void Column(Print p, float x, float foot, float height, float half)
    {
        // With foot 590, height 560 and half 38 the shaft starts at 30 and narrows from 76 wide to
        // about 61. Base and capital are drawn after it because they overlap its ends.
        var top = foot - height;
        var plinth = new Cut { Lift = .1f };
        p.Part(Wall(x, top, half * .8f, foot, half), new Cut { Angle = 4, Solid = 1, Lift = .06f, Rim = 2 });
        p.Part(Wall(x, foot - half * .4f, half * 1.3f, foot + half * .5f, half * 1.4f), plinth);
        p.Part(Wall(x, top - half * .3f, half * 1.6f, top + half * .8f, half), plinth);
    }

    /// <summary>It stands upright, as high as the columns. Whoever lies in it pushes the lid aside.</summary>
    static void Coffin(Print p)
    {
        var box = Shape.Closed("-96,70* 96,70* 168,200* 112,590* -112,590* -168,200*");
        var stone = new Cut { Bevel = 24, Solid = 1, Lift = .1f, Halo = 9, Rim = 2 };
        p.Part(box, stone with { Lift = .3f, Solid = .7f });
        // The same outline shrunk about its middle gives the dark inside, with an even-looking
        // stone rim. The skull follows before the lid, so the lid can cover part of it.
        p.Flat(box.Scaled(.88f, 0, 330), Ink);
        p.Skull(-62, 210, .62f, -4);

        // From here on everything is in the lid's own coordinates, so the fingers shift and tilt
        // with it.
        using var _ = p.Place(158, 14, .96f, 9);
        p.Part(box, stone with { Angle = 90, Bevel = 40, Gain = .9f });
        p.Flat("-14,200* 14,200* 14,250* 60,250* 60,278* 14,278* 14,420* -14,420* -14,278* -60,278* -60,250* -14,250*", p.Inks.Accent);
        // The lid's left edge slants inwards, about 5 for every 36 down, and the fingers follow
        // with 4. At y 330 the edge is near -149 and the finger runs from -170 to -84, so it grips
        // across it.
        for (var i = 0; i < 4; i++)
            Finger(p, -156 + i * 4, 330 + i * 36);
    }

    /// <summary>A bony finger as long as a man, round the edge of the lid.</summary>
    static void Finger(Print p, float x, float y)
    {
        var bone = new Cut { Lift = .6f, Halo = 6, Period = 10 };
        p.Limb($"{x - 14},{y},13 {x + 24},{y - 4},12", bone);
        p.Limb($"{x + 32},{y - 2},13 {x + 72},{y + 8},7", bone);
    }
}
