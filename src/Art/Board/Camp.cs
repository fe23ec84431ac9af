using static Movra.Art.Kit.Palette;

namespace Movra.Art.Board;

/// <summary>Flat things about the camp. The fire burns to their right.</summary>
static class Camp
{
    static readonly Inks Canvas = Inks.Land with { Accent = Rgb(0x3E5C8C), Glow = Rgb(0xC9803C), Light = Rgb(0xF2C078) };
    static readonly Inks Leaves = Inks.Beast with { Accent = Rgb(0x2C4468), Glow = Rgb(0x8A6A34), Light = Rgb(0xC79A4C) };

    static readonly Cut Cloth = new() { Bend = .3f, Solid = 1.1f, Gain = .95f, Rim = 1.4f, Period = 12, Bevel = 40 };

    /// <summary>One side in the light, a dark opening, and somebody's blanket in it.</summary>
    [Sprite("Board", 320, 230)]
    static void Tent1(Print p)
    {
        LightFromTheRight(p, Canvas);
        p.Part("60,212* 96,120 150,22* 196,30* 300,206* 200,220",
            Cloth with { Lift = .12f, Angle = 60, Crease = "190,34 236,120 254,210" });
        p.Part("14,216* 84,104 146,18* 164,24 176,110 190,220*", Cloth with { Lift = .2f, Angle = 104, Crease = "140,40 84,130 62,214" });
        p.Flat("92,218* 118,140 148,66* 160,130 164,218*", Ink);
        p.Part("98,214* 104,196 130,190 158,196 160,216*", new Cut { Fill = Blood, Gain = .8f, Halo = 2, Period = 10 });
        p.Ink("146,26 152,2", 8);
        p.Ink("160,28 140,4", 7);
        p.Ink("14,214 2,226 | 300,206 316,222", 5, PaperEdge);
    }

    /// <summary>Closed for the night: two flaps that meet.</summary>
    [Sprite("Board", 320, 230)]
    static void Tent2(Print p)
    {
        LightFromTheRight(p, Canvas);
        p.Part("60,210* 92,130 148,30* 206,40* 304,202* 206,220",
            Cloth with { Lift = .12f, Angle = 60, Crease = "196,44 240,126 256,206" });
        p.Part("14,214* 82,110 146,24* 166,30 128,130 104,220*", Cloth with { Lift = .1f, Angle = 104, Crease = "136,50 84,130 56,212" });
        p.Part("108,220* 130,130 160,28* 186,120 194,220*", Cloth with { Lift = .2f, Angle = 78, Crease = "164,60 162,140 154,216" });
        p.Ink("148,32 156,6", 8);
        p.Ink("166,34 142,8", 7);
        p.Ink("14,212 2,226 | 304,202 318,218", 5, PaperEdge);
    }

    [Sprite("Board", 200, 130)] static void Grass1(Print p) => Grass(p, 9, 3);
    [Sprite("Board", 200, 130)] static void Grass2(Print p) => Grass(p, 7, 8);

    /// <summary>Blades that bend outwards from one root, the outer ones first.</summary>
    static void Grass(Print p, int blades, int seed)
    {
        LightFromTheRight(p, Leaves);
        var random = new Random(seed);
        var middle = (blades - 1) / 2f;
        foreach (var i in Enumerable.Range(0, blades).OrderByDescending(i => MathF.Abs(i - middle)))
        {
            var lean = (i - middle) / middle;
            var height = 112 - 62 * lean * lean - 20 * random.NextSingle();
            p.Part(Shape.Gouge(100 + lean * 14, 128, 100 + lean * 92, 126 - height, 17, lean * -26),
                new Cut { Lift = .14f, Rim = 1.4f, Solid = .9f, Halo = 3, Period = 10, Angle = 20 });
        }
    }

    static void LightFromTheRight(Print p, Inks inks)
    {
        p.Inks = inks;
        p.Fire = new(p.Width * 1.5f, p.Height * 1.1f);
        p.Cold = new(-.8f, -.6f);
    }

    /// <summary>The way so far, as it lies on the map table: woods, hills, a river, and the mark where it ends.</summary>
    [Sprite("Board", 480, 320)]
    static void MapSheet(Print p)
    {
        p.Fill(Paper);
        p.Lines(Shape.Box(0, 0, 480, 320), (x, y) => y + 9 * MathF.Sin(x * .02f), (x, y) => .1f + .3f * MathF.Abs(x - 240) / 240, 13,
            (_, _, _) => PaperEdge, .4f, .8f);
        p.Ink("60,-10 84,70 50,130 96,190 80,250 120,330", 15, Rgb(0x3E5C8C));
        foreach (var (x, y, size) in new[] { (190, 96, 1f), (236, 80, 1.25f), (284, 100, .95f) })
            p.Flat(Shape.Closed("-34,26* -6,-30* 34,26* 6,10 2,26 -8,8").Scaled(size).Moved(x, y), Ink);
        foreach (var (x, y) in new[] { (356, 196), (386, 176), (416, 200), (372, 226), (404, 236), (150, 236), (176, 256) })
            p.Flat(Trees.Pine(x, y + 26, 56, x), Ink);
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (118 + i * 33, 190 - 34 * MathF.Sin(i * .8f));
            p.Flat(Shape.Oval(x, y, 9, 5).Turned(-30 * MathF.Cos(i * .8f), x, y), Blood);
        }
        p.Ink("376,96 416,136 | 416,94 374,138", 13, Blood);
        p.Flat(Shape.Box(0, 0, 480, 320).Without(Shape.Plate(9, 9, 462, 302, 4, 3)), Ink);
    }
}
