using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

static class Wetlands
{
    /// <summary>Drowned trees stand on their roots over the mirrored moon; the boat did not get through.</summary>
    [Location]
    static void FetidSwamp(Print p)
    {
        const float shore = 400;
        p.Land(Moods.Mire, -50, 270, 122, shore);
        var water = Below($"{-Edge},{shore}* {Edge},{shore}*");
        p.Flat(water, Ink);
        p.Level(water, p.Inks.Ground, (x, y) => .5f - (y - shore) / 700);
        p.Level(water.Within(Shape.Oval(-50, shore + 90, 124, 124)), p.Inks.Accent, (x, y) => .95f - (y - shore) / 400, waver: 20);

        StiltTree(p, -400, 450, .8f);
        StiltTree(p, -210, 430, .62f, mirror: true);
        StiltTree(p, 112, 424, .5f);
        StiltTree(p, 430, 460, .8f, mirror: true);
        StiltTree(p, 214, 520, 1.1f, mirror: true);
        SunkenBoat(p);
        foreach (var (x, y, size) in new[] { (60, 540, 13), (84, 520, 8), (40, 566, 9), (-250, 480, 10) })
            p.Flat(Shape.Ring(x, y, size, size - 4), p.Inks.Accent);
    }

    static void StiltTree(Print p, float x, float y, float size, bool mirror = false)
    {
        using var _ = p.Place(x, y, size, mirror: mirror);
        var tree = Shape.Join(new[]
        {
            "0,-110,22 -8,-200,20 8,-300,18 -4,-420,20 0,-560,18", "0,-130,16 -50,-90,10 -84,0,7 -92,40,6", "-6,-130,14 -24,-60,9 -34,40,7",
            "0,-130,14 26,-70,9 30,40,7", "0,-130,16 60,-96,10 90,-20,7 98,40,6",
            "0,-330,14 60,-370,9 120,-360,6 150,-320,0", "0,-270,13 -60,-310,8 -120,-300,5 -140,-270,0", "-4,-410,12 -60,-450,7 -110,-440,0",
        }.Select(Shape.Tube));
        var moss = Shape.Teeth("150,-350 100,-364 50,-362", 4, -70, .5f, 3).With(Shape.Teeth("-50,-302 -90,-306 -132,-290", 4, -60, .5f, 5));
        p.Flat(moss, Ink);
        p.Part(tree, new Cut { Solid = 1, Rim = 1.3f, Period = 14, Halo = 3 });
    }

    static void SunkenBoat(Print p)
    {
        using var _ = p.Place(-66, 534, 1, -14);
        p.Part("-150,-96* -120,-30 -60,30 20,60* 130,60* 130,14* 20,-8 -70,-40", new Cut { Solid = .9f, Lift = .1f, Halo = 6 });
        p.Flat("-132,-74* -68,-34 20,-4 112,14* 20,16 -70,-10", Ink);
        p.Flat(Shape.Tube("-118,-50,6 -130,-130,5 -160,-136,4"), Ink);
        using var upright = p.Place(-162, -102, 1, 14);
        p.Lantern(0, 0, .9f);
    }
}
