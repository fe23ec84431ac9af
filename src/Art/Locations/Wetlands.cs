using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

static class Wetlands
{
    /// <summary>A boat goes down between trees that stand on their roots; its lantern still burns.</summary>
    [Location]
    static void FetidSwamp(Print p)
    {
        const float shore = 420;
        p.Land(Moods.Mire, 0, 260, 150, shore);
        var water = Below($"{-Edge},{shore}* {Edge},{shore}*");
        p.Flat(water, Ink);
        p.Level(water, p.Inks.Ground, (x, y) => .6f - (y - shore) / 500);
        p.Level(water, p.Inks.Accent, (x, y) => .95f - MathF.Abs(x) / (130 + (y - shore) * .5f));

        foreach (var (x, foot, size) in new[] { (-460, 440, .7f), (430, 436, .66f), (-216, 500, 1), (226, 520, 1.1f) })
            StiltTree(p, x, foot, size, mirror: x > 0);
        SinkingBoat(p);
        foreach (var (x, y, size) in new[] { (96, 540, 20), (134, 508, 13), (130, 566, 15), (74, 500, 10) })
        {
            p.Flat(Shape.Circle(x, y, size), Ink, 4);
            p.Flat(Shape.Ring(x, y, size, size * .68f), p.Inks.Light);
        }
    }

    /// <summary>A black tree whose roots have lost their ground.</summary>
    static void StiltTree(Print p, float x, float foot, float size, bool mirror)
    {
        using var _ = p.Place(x, foot, size, mirror: mirror);
        p.Flat(Shape.Tube("""
            0,-120,26 -8,-220,22 6,-330,24 -6,-440,26 0,-600,30 | 0,-140,18 -60,-96,12 -96,0,8 -104,60,7 |
            0,-130,15 -24,-50,10 -30,60,7 | 0,-140,15 34,-60,10 44,60,7 | 0,-140,18 76,-96,12 116,-10,8 122,60,7 |
            0,-340,20 70,-396,14 150,-392,8 190,-350,0 | 0,-260,14 -60,-300,9 -130,-290,0
            """), Ink);
        // moss hangs from its branches
        p.Flat(Shape.Teeth("176,-362 110,-396 50,-384", 4, -100, .6f, 3), Ink);
    }

    static void SinkingBoat(Print p)
    {
        using (p.Place(-40, 520, 1, -42))
        {
            p.Part("-30,-60* 70,-66 170,-50 250,-70* 220,-10 160,40 60,60 -30,60*",
                new Cut { Solid = .8f, Lift = .2f, Halo = 7, Crease = "-30,20 100,20 220,-30", Rim = 2 });
            p.Flat("-30,-58* 70,-62 170,-46 240,-66* 160,-24 60,-26 -30,-20*", Ink);
        }
        p.Lantern(140, 316, 1.1f);
        // the water closes over its stern
        p.Flat(Shape.Oval(-10, 556, 110, 26), Ink);
        p.Level(Shape.Oval(-10, 556, 104, 22), p.Inks.Accent, (_, _) => .45f, 12, 4);
    }
}
