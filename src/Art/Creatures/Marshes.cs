using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Marshes
{
    [Creature]
    static void WeepingWillow(Print p)
    {
        p.Backdrop(Inks.Beast, 330, 200, 186);

        // the trunk is a back bent by grief
        p.Limb("640,740,120 590,600,90 560,460,74 516,330,70 440,230,74 340,200,60",
            new Cut { Lift = .1f, Rim = 2.4f, Solid = .85f, Period = 16, Crease = "620,690 520,480 460,300 | 560,640 470,440" });
        p.Limb("""
            470,170,16 500,100,11 480,50,8 500,6,0 | 496,104,9 540,80,7 566,36,0 | 400,130,15 400,70,10 430,20,0 |
            330,120,13 300,60,9 310,10,0
            """, new Cut { Rim = 2, Lift = .1f });

        Curtain(p, "300,120* 380,90 450,150 470,260 470,420 440,600* 420,540 400,590* 380,500 360,570* 340,420 330,260", 3, .06f);
        Mourner(p);

        // her hair are branches that hang to the water
        Curtain(p, "340,90* 250,70 160,100 100,180 66,320 50,600* 86,560 104,600* 130,480 150,520* 166,340 200,240 280,160 380,140*", 5,
            .2f);
        Curtain(p, "330,92* 420,84 450,160 440,300 420,430* 396,380 380,460* 350,360 336,250", 6, .14f);
        foreach (var (x, y, turn) in new[]
        {
            (70, 400, 6), (126, 300, -8), (100, 500, -4), (168, 226, 8), (396, 250, 6), (420, 360, -8), (364, 380, 8),
        })
            Leaf(p, x, y, turn);
    }

    static void Mourner(Print p)
    {
        using var _ = p.Place(252, 276, 1.4f, -26);
        p.Profile(0, 0);
        p.Ink("20,0 -12,8 -44,-14", 11);
        p.Ink("-30,2 -38,12 -48,14 | -10,8 -16,20 -24,26", 6);
        p.Ink("26,-36 -8,-50 -44,-60", 9);
        p.Ink("-42,70 -50,67 -60,62", 6);
        var tear = Shape.Closed("0,-20* 10,2 7,14 -7,14 -10,2").Turned(26, 0, 0).Moved(-22, 38);
        p.Inked(tear, Amber, 3);
    }

    /// <summary>Branches so thin that they fall like hair.</summary>
    static void Curtain(Print p, string outline, int seed, float lift) =>
        p.Part(Shape.Fur(Shape.Closed(outline), 40, 26, 90, seed, at => at.Y > 300 ? 1 : .1f),
            new Cut { Angle = 86, Bend = .35f, Solid = 1.2f, Lift = lift, Rim = 1.8f, Period = 14, Halo = 5 });

    static void Leaf(Print p, float x, float y, float turn)
    {
        var pair = Shape.Gouges("0,0,-34,76,26 4,-6,36,66,26");
        p.Part(pair.Turned(turn, 0, 0).Moved(x, y), new Cut { Lift = .36f, Solid = .7f, Halo = 6, Period = 11 });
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
