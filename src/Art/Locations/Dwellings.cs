/*
 * Paints two night scenes, a crooked hut and a snowed-in tavern, from back to front, so whatever
 * is drawn later covers what came before. Each scene calls Land first: it paints the sky and moves
 * the origin to the middle, which the negative x values rely on. The helpers draw on the same
 * Print, in the coordinates their caller has set up.
 */
using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Houses with somebody at home.</summary>
static class Dwellings
{
    /// <summary>A crooked hut on a stump; its smoke looks down on whoever comes.</summary>
    [Location]
    static void WitchsShack(Print p)
    {
        p.Land(Moods.Violet, 30, 190, 158, 560);
        // Drawn before the hut is placed, so the smoke is not shrunk with it. Its lower end at y
        // 300 disappears behind the chimney, whose top at 210 lands at 96 + .86 × 210, about 277.
        SmokeFace(p);
        foreach (var (x, size) in new[] { (-230, .5f), (236, .62f), (-400, .9f), (420, 1) })
            p.BareTree(x, 560, size, mirror: x > 0);
        var clearing = Below($"{-Edge},520* -300,544 0,520 300,546 {Edge},516*");
        p.Flat(clearing, Ink, 4);
        // Distance down counts 2.6 times, which flattens the rings: the light fades out 300 to the
        // side but only about 115 above or below the fire. It needs the ink beneath it to show as
        // cuts.
        p.Firelit(clearing, -30, 590, 300);
        using var _ = p.Place(10, 96, .86f);

        // stump with roots like toes
        p.Part("""
            -96,452* 0,440 104,452* 96,520 130,580 210,610 260,660* 130,640 90,660* 20,620 -40,660*
            -90,630 -180,660* -250,650* -160,590 -110,540
            """, new Cut { Lift = .05f, Crease = "-40,470 -50,540 -110,620 | 40,470 50,550 100,620", Solid = .95f });
        // walls lean one way, the roof the other
        p.Part("-90,456* -104,330* 70,318* 96,452* 0,464", new Cut { Angle = 84, Solid = 1, Bend = .4f });
        p.Part("66,300* 62,214* 96,210* 104,312*", new Cut { Solid = 1 });
        p.Part("-160,366* -100,320 -40,240 4,176* 50,236 96,300 156,350* 60,344 -60,350", new Cut { Angle = 60, Solid = 1, Rim = 1.8f });
        p.Shine("-26,26* -28,-24* 24,-28* 26,24*", -30, 400);
        p.Ink("-30,372 -30,428 | -58,400 -4,398", 7);
        p.Part("26,458* 24,384 46,366 70,382 76,454*", new Cut { Gain = .5f, Halo = 5 });
    }

    /// <summary>The profile of an old woman: hooked nose, chin, and hair that drifts off.</summary>
    static void SmokeFace(Print p)
    {
        var smoke = Shape.Closed("""
            86,300* 62,272 84,246 62,226 20,230 -8,236 -40,218 -30,200* -10,196 -22,184* -4,174 -30,164* -62,172 -78,160*
            -58,136 -34,112* -34,84 -10,58 36,44 90,52 140,40 200,54* 160,70 190,92 240,96* 196,116 150,112 174,140 220,150* 170,160 134,150
            126,180 96,206 112,240 94,268 112,300*
            """);
        p.Flat(smoke.Without(Shape.Closed("-16,122* 8,104 34,112* 10,126")), Ink);
    }

    /// <summary>A great roof under snow, and every window lit.</summary>
    [Location]
    static void RemoteTavern(Print p)
    {
        p.Land(Moods.Frost, 150, 150, 74, 460);
        foreach (var x in new[] { -520, -450, -370, -290, -236, 250, 310, 390, 460, 540 })
            p.Part(Trees.Pine(x, 540, 180 + 90 * Noise.Of(x), x),
                new Cut { Gain = .4f, Halo = 3, Solid = 1.4f, Rim = 1.3f, Accent = Rgb(0x8FB2CC) });

        p.Part("70,210* 66,120* 116,116* 120,260*", new Cut { Solid = 1 });
        p.Part("60,126* 64,100 92,92 120,100 124,124*", Moods.Snow);
        p.Part("-170,560* -170,340* 0,130* 170,340* 170,560*", new Cut { Angle = 86, Solid = 1.1f, Gain = .6f });
        // The outline runs down the outside and back up the inside to 0,166, so this is a band and
        // not a filled roof. It hides the gable's peak at 130 and leaves the wall below free for
        // windows.
        p.Part("""
            0,74* 60,120 140,230 236,372* 226,404 196,404* 110,290 0,166*
            -110,290 -196,404* -226,404 -236,372* -140,230 -60,120
            """, Moods.Snow);
        Pane(p, 0, 250, 1.1f);
        foreach (var x in new[] { -66, 0, 66 })
            Pane(p, x, 340, 1);
        foreach (var x in new[] { -124, -62, 62, 124 })
            Pane(p, x, 440, 1.2f);
        p.Shine("-24,50* -24,-20 0,-40 24,-20 24,50*", 0, 480);

        // Painted after the house to bury its foot: the walls reach 560 and the snow starts near
        // 536, while the door ends at 530 and stays whole.
        p.Part(Below($"{-Edge},520* -400,500 -230,528 -120,520 0,536 130,522 260,534 420,506 {Edge},524*"), Moods.Snow with { Bevel = 70 });
        p.Flat("-20,536* 22,536* 60,590 50,660* -110,660* -30,590", Lamplight);
        Sign(p);
    }

    static void Pane(Print p, float x, float y, float size)
    {
        // Only the light grows with size; the two bars keep their measures. At 1.2 the glass is 43
        // wide and the crossbar still 40.
        p.Shine("-18,24* -18,-22* 18,-22* 18,24*", x, y, size);
        p.Flat(Shape.Box(x - 2.5f, y - 24, 5, 50), Ink);
        p.Flat(Shape.Box(x - 20, y - 4, 40, 5), Ink);
    }

    static void Sign(Print p)
    {
        p.Flat(Shape.Tube("-246,590,10 -244,470,9 -246,330,9"), Ink);
        p.Flat(Shape.Tube("-252,352,7 -150,352,6"), Ink);
        using var _ = p.Place(-184, 356, 1, 12);
        p.Flat("-34,14* 34,14* 34,80* 0,96* -34,80*", Ink, 4);
        p.Flat("-16,30* 10,30* 10,40* 24,40* 24,66* 10,66* 10,76* -16,76* | 12,47* 18,47* 18,59* 12,59*", Inks.Undead.Light);
    }
}
