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
        p.Land(Inks.Land, 10, 290, 112, 560);
        p.Part(Below($"{-Edge},430* -470,380 -330,440 -190,410 -60,470 60,440 190,400 330,450 480,380 {Edge},430*"), Moods.Distant);
        var river = Below($"{-Edge},520* {Edge},520*");
        p.Flat(river, Ink);
        p.Level(river, p.Inks.Ground, (_, _) => .4f);
        p.Level(river, p.Inks.Accent, (x, _) => .85f - MathF.Abs(x - 10) / 140);

        p.Part(Arches("-58,292* -72,312* -66,330* -92,344* -100,372* -112,396*", -1).Moved(-44, 0), Masonry);
        p.Part(Arches("78,288* 68,308* 92,326* 86,346* 108,364* 112,396*", 1).Moved(44, 0), Masonry);
        LanternPost(p, -170, 286, -1);
        LanternPost(p, 186, 282, 1);
    }

    static readonly Cut Masonry = new() { Angle = 6, Bend = .5f, Solid = 1, Bevel = 40, Period = 14 };

    /// <summary>One half of the bridge, from its broken end outwards.</summary>
    static SKPath Arches(string brokenEnd, int side)
    {
        var half = Shape.Closed($"{side * Edge},262* {side * 110},286* {brokenEnd} {side * 116},680* {side * Edge},680*");
        var opening = Shape.Box(-52, 392, 104, 320).With(Shape.Circle(0, 392, 52));
        return half.Without(Enumerable.Range(0, 3).Select(i => opening.Moved(side * (212 + i * 152), 0)));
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
        p.Land(Moods.Frost, 4, 236, 84, 420);
        p.Part("-140,460* -40,330* 10,366* 60,316* 150,460*", Moods.Snow with { Lift = .1f });
        p.Part($"{Edge},-20* 330,20* 250,110* 190,150 170,230* 110,300 84,390 30,470* 120,560 {Edge},680*",
            Moods.Snow with { Crease = "330,20 290,240 220,420 | 190,160 180,300 110,440" });
        p.Part($"{-Edge},-20* -300,60* -240,90 -210,190* -130,270 -110,350* -50,410 10,480* -60,580 {-Edge},680*",
            Moods.Snow with { Crease = "-300,60 -250,260 -140,430" });

        foreach (var (x, y, size) in new[] { (16, 446, .2f), (-40, 462, .4f), (62, 552, .96f) }) BuriedSledge(p, x, y, size);
        p.Lantern(-52, 518, .9f);
    }

    /// <summary>A loaded sledge that sinks backwards into the snow.</summary>
    static void BuriedSledge(Print p, float x, float y, float size)
    {
        using var _ = p.Place(x, y, size, 8);
        p.Flat(Shape.Tube("150,20,8 -60,14,8 -110,0,8 -136,-40,8 -126,-78,7 -104,-74,6"), Ink);
        p.Flat(Shape.Tube("-60,16,6 -54,-24,6").With(Shape.Tube("0,16,6 4,-24,6")), Ink);
        p.Flat(Shape.Tube("-84,-22,7 130,-20,7"), Ink);
        p.Flat("-70,-24* -66,-64 -30,-78 -4,-60* 10,-100 56,-108 80,-70* 120,-60 130,-20*", Ink);
        p.Flat("-62,-60 -30,-84 -2,-66 8,-100 34,-118 66,-106 84,-74* 50,-92 20,-84 0,-50* -30,-68", Inks.Undead.Light);
        p.Flat("20,40* 50,6 90,-24 140,-34 200,40*", Inks.Undead.Light);
    }
}
