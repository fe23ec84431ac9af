using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Marshes
{
    [Creature]
    static void WeepingWillow(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 176, 176);
        var bark = new Cut { Lift = .12f, Rim = 2.2f, Solid = .85f, Period = 15, Halo = 6 };

        // boughs arch over the moon, and switches hang from them
        p.Limb("330,330,60 392,200,40 470,120,27 540,120,17 590,190,8", bark);
        p.Limb("270,330,60 208,190,42 132,104,28 64,112,17 10,190,8", bark);
        p.Limb("300,300,40 316,180,26 300,90,17 330,20,8", bark);
        foreach (var (x, y, length, seed) in new[] { (36, 120, 330, 1), (122, 90, 300, 2), (214, 150, 120, 3), (478, 100, 290, 4), (560, 130, 320, 5) })
            Switch(p, x, y, length, seed);

        p.Part("196,300* 236,260 300,290 364,260 404,300* 410,420 430,560 500,720* 100,720* 170,560 190,420", bark with
        {
            Angle = 84,
            Bend = .5f,
            Lift = .2f,
            Crease = "214,320 206,440 180,620 | 388,320 394,440 420,620",
        });
        SadFace(p);
    }

    /// <summary>Knotholes that have looked into the water for too long.</summary>
    static void SadFace(Print p)
    {
        p.BothSides(300, 0, mirror =>
        {
            p.Flat("14,356* 50,336 100,396* 90,436 46,440 18,406", Ink);
            p.Flat("26,396* 56,388 88,408* 76,424 48,428 30,414", Eyes);
            p.Flat(Shape.Oval(54, 412, 9, 12), Ink);
            p.Ink("6,318 52,318 110,386", 19);
        });
        p.Part("286,384* 314,384* 326,446 318,474 300,482 282,474 274,446", new Cut { Lift = .34f, Halo = 5, Rim = 0 });
        p.Flat("234,584* 250,522 300,498 350,522 366,584* 330,560 300,554 270,560", Ink, 8);
        p.Flat("248,566* 262,530 300,510 338,530 352,566* 326,546 300,542 274,546", Mouth);
        p.Inked("240,436* 254,476 246,496 230,496 222,476", Amber, 4);
    }

    /// <summary>A thin bough with its leaves, which hangs from a place at the length given.</summary>
    static void Switch(Print p, float x, float y, float length, int seed)
    {
        var strand = Shape.Closed($"{x - 16},{y}* {x + 16},{y}* {x + 20},{y + length * .5f} {x},{y + length}* {x - 20},{y + length * .5f}");
        p.Part(Shape.Fur(strand, 38, 22, 78, seed), new Cut { Angle = 80, Bend = .3f, Solid = 1, Lift = .24f, Rim = 1.8f, Period = 12, Halo = 5 });
    }

    [Creature]
    static void MireSpider(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 172);
        Web(p, 300, 190, 172);

        var hide = new Cut { Lift = .08f, Rim = 1.8f, Solid = .8f };
        foreach (var mirror in new[] { true, false })
            Legs(p, hide, mirror);

        // abdomen behind, head before it
        p.Part(Shape.Fur(Shape.Oval(300, 230, 130, 126), 20, 22, -90, 3), hide);
        var head = Shape.Closed("300,250 390,270 430,350 410,440 350,490 300,500 250,490 190,440 170,350 210,270");
        p.Part(Shape.Fur(head, 18, 22, 90, 4), hide with { Lift = .16f });
        foreach (var (x, y, r) in new[]
        {
            (256, 370, 34), (344, 370, 34), (196, 344, 20), (404, 344, 20), (224, 300, 16), (376, 300, 16), (276, 304, 16),
            (324, 304, 16),
        })
        {
            p.Flat(Shape.Circle(x, y, r + 8), Ink);
            p.Flat(Shape.Circle(x, y, r), Eyes);
            p.Flat(Shape.Circle(x - r * .3f, y + r * .3f, r * .3f), p.Inks.Light);
        }
        p.Part("250,430 290,440 296,500 270,560 240,590* 244,540 226,480", hide with { Lift = .3f, Halo = 6 });
        p.Part("350,430 310,440 304,500 330,560 360,590* 356,540 374,480", hide with { Lift = .2f, Halo = 6 });
    }

    /// <summary>Black before the moon, pale against the night.</summary>
    static void Web(Print p, float x, float y, float moonRadius)
    {
        var threads = new List<SKPath>();
        for (var i = 0; i < 8; i++)
        {
            var (along, across) = MathF.SinCos(i * MathF.Tau / 8);
            var (nextAlong, nextAcross) = MathF.SinCos((i + 1) * MathF.Tau / 8);
            threads.Add(Shape.Tube($"{x},{y},3 {x + across * 520},{y + along * 520},3"));
            foreach (var far in new[] { 150, 225, 310, 400 })
            {
                var sag = far * .42f;
                threads.Add(Shape.Tube($"""
                    {x + across * far},{y + along * far},3 {x + (across + nextAcross) * sag},{y + (along + nextAlong) * sag},3
                    {x + nextAcross * far},{y + nextAlong * far},3
                    """));
            }
        }
        SKPath web = Shape.Join(threads), moon = Shape.Circle(x, y, moonRadius);
        p.Flat(web.Within(moon), Ink);
        p.Flat(web.Without(moon), p.Inks.Accent);
    }

    static void Legs(Print p, Cut hide, bool mirror)
    {
        using var _ = p.Place(mirror ? 600 : 0, 0, mirror: mirror);
        Leg(p, "220,420,20 120,340,20 30,330,17 -40,380,14", hide);
        Leg(p, "230,380,20 150,250,20 70,190,17 -10,270,12 -40,340,8", hide);
        Leg(p, "240,350,22 190,200,22 140,60,19", hide);
        Leg(p, "140,60,19 80,90,15 30,210,0", hide);
    }

    static void Leg(Print p, string points, Cut hide) => p.Limb(points, hide with { Halo = 5 });
}
