using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Ways that nobody takes by choice.</summary>
static class Crossings
{
    /// <summary>The moon shines where the middle of the bridge was; each end keeps its lantern.</summary>
    [Location]
    static void BrokenBridge(Print p)
    {
        p.Land(Inks.Land, 0, 280, 136, 560);
        p.Part(Below($"{-Edge},470* -470,420 -330,480 -190,450 -60,500 60,480 190,440 330,490 480,420 {Edge},470*"), Moods.Distant);
        var river = Below($"{-Edge},540* {Edge},540*");
        p.Flat(river, Ink);
        p.Level(river, p.Inks.Ground, (_, _) => .4f);
        p.Level(river, p.Inks.Accent, (x, _) => .9f - MathF.Abs(x) / 160);

        p.Part(Arches("-56,296* -70,318* -46,332* -66,352*", -1), Masonry);
        p.Part(Arches("76,292* 58,312* 84,326* 74,350*", 1), Masonry);
        p.Flat("-14,372* 18,364* 26,392* -8,400* | 24,430* 44,436* 36,456* 18,448*", Ink);
        LanternPost(p, -150, 286, -1);
        LanternPost(p, 160, 282, 1);
    }

    static readonly Cut Masonry = new() { Angle = 6, Bend = .5f, Solid = 1, Bevel = 40, Period = 14 };

    /// <summary>One half of the bridge, from its broken end outwards: half an arch, then whole ones.</summary>
    static SKPath Arches(string brokenEnd, int side)
    {
        var half = Shape.Closed($"""
            {side * Edge},256* {brokenEnd} {side * 112},366 {side * 146},420 {side * 156},500 {side * 160},700* {side * Edge},700*
            """);
        var opening = Shape.Box(-80, 446, 160, 300).With(Shape.Circle(0, 446, 80));
        return half.Without(Enumerable.Range(0, 2).Select(i => opening.Moved(side * (306 + i * 230), 0)));
    }

    static void LanternPost(Print p, float x, float foot, int side)
    {
        p.Flat(Shape.Tube($"{x},{foot + 6},7 {x},{foot - 106},6"), Ink);
        p.Flat(Shape.Tube($"{x},{foot - 104},6 {x + side * 40},{foot - 102},5"), Ink);
        p.Lantern(x + side * 38, foot - 62);
    }

    /// <summary>White walls to both sides, and a row of sledges that never came through.</summary>
    [Location]
    static void SnowyPass(Print p)
    {
        p.Land(Moods.Frost, 4, 206, 84, 400);
        p.Part($"{Edge},-20* 330,20* 250,110* 200,170 180,250* 120,310 90,400* 200,500 {Edge},680*",
            Moods.Snow with { Crease = "330,20 290,240 220,420 | 190,160 180,300 110,440" });
        p.Part($"{-Edge},-20* -300,60* -240,90 -210,190* -130,270 -100,400* -200,500 {-Edge},680*",
            Moods.Snow with { Crease = "-300,60 -250,260 -140,430" });

        // the way through, trodden by nobody since
        var way = Below($"{-Edge},600* -260,480 -100,392 0,372 90,392 240,470 {Edge},590*");
        p.Inked(way, Inks.Undead.Light, 4);
        p.Level(way, Moods.Snow.Glow!.Value, (x, y) => .1f + MathF.Abs(x) / 500);

        foreach (var (x, y, size) in new[] { (-40, 410, .27f), (136, 474, .48f), (-50, 596, .8f) })
            BuriedSledge(p, x, y, size);
        p.Flat(Shape.Tube("-228,610,6 -236,410,5"), Ink);
        p.Lantern(-236, 420, 1.1f);
    }

    /// <summary>A loaded sledge that has sunk into the snow, about 320 wide; it stands on (x, y).</summary>
    static void BuriedSledge(Print p, float x, float y, float size)
    {
        using var _ = p.Place(x, y, size, 6);
        var runner = Shape.Tube("170,0,9 -100,0,9 -150,-24,9 -168,-70,8 -144,-100,7 -118,-84,6");
        var frame = Shape.Tube("-120,-44,8 170,-44,8 | -90,0,7 -86,-44,7 | 10,0,7 14,-44,7 | 100,0,7 104,-44,7");
        p.Flat(runner.With(frame), Ink);
        p.Flat("-100,-46* -96,-110 -40,-130 0,-112* 20,-160 90,-160 120,-110* 150,-90 150,-46*", Ink);
        p.Flat("-94,-104 -40,-146 4,-118* 20,-176 96,-172 124,-110* 90,-130 30,-134 0,-90* -40,-112", Inks.Undead.Light);
        p.Flat("60,50* 90,0 140,-30 190,-30 230,50*", Inks.Undead.Light);
    }
}
