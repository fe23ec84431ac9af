namespace Movra.Art.Bosses;

static class SerpentBosses
{
    [Boss]
    static void Hydra(Print p)
    {
        p.Backdrop(Inks.Boss, 290, 205, 172);
        Neck(p, "440,720,70 480,610,56 520,520,44 510,440,38 462,380,34 430,350,32", .55f, 24, 10);
        p.SerpentHead(430, 338, .78f, -6, 20, .8f, mirror: true);
        Neck(p, "300,720,60 280,620,50 214,560,42 170,500,36 176,440,33 190,420,32", .85f, 22, 9);
        p.SerpentHead(186, 412, .8f, -10, 20);
        Neck(p, "400,740,90 420,620,74 388,510,60 336,420,52 312,330,46 322,240,42 330,210,40", .9f, 32, 13);
        p.SerpentHead(328, 204, 1.1f, 4, 22);
    }

    /// <summary>A scaly neck with thorns on its back.</summary>
    static void Neck(Print p, string points, float gain, float thorn, int thorns)
    {
        p.Flat(Shape.Teeth(Shape.SideOf(points, inset: 5), thorns, -thorn, .9f, 3, .1f), p.Inks.Ink);
        p.Limb(points, new Cut { Bend = 1.1f, Period = 14, Gain = gain, Solid = .8f });
    }
}
