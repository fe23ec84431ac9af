using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Marshes
{
    [Creature]
    static void WeepingWillow(Print p)
    {
        p.Backdrop(Inks.Beast, 270, 190, 172);
        var bark = new Cut { Lift = .2f, Rim = 1.7f, Solid = .75f };

        // trunk, roots of the neck
        p.Part("190,700* 270,600 310,480 340,330 480,330 510,460 540,580 620,700*",
            bark with { Lift = .06f, Crease = "390,340 370,480 300,660 | 440,350 440,500 420,680 | 470,380 490,500 520,660" });

        // strands behind the face
        Strand(p, "330,90,11 200,90,10 110,190,9 90,320,8 80,440,6", 1);
        Strand(p, "340,90,11 240,100,10 170,180,9 160,300,8 150,370,6", 2);

        // a bowed face
        using (p.Place(340, 240, 1.1f, -32))
        {
            p.Part("""
                -20,-130 -70,-110 -86,-66* -78,-44 -120,8 -92,20* -104,40 -94,52* -100,66 -90,84 -92,112
                -60,130 0,110 70,100 110,0 90,-90 40,-130
                """, bark with { Lift = .3f });
            p.Flat("-74,-26* -50,-46 -10,-30* -40,-14", Ink);
            p.Flat("-66,-26* -48,-38 -22,-29* -44,-20", Eyes);
            p.Ink("-88,-62 -50,-64 -4,-36", 13);
            p.Ink("-96,50 -76,52 -58,64", 9);
            p.Ink("-30,-124 0,-84 -10,-50 | 40,10 20,50 40,90", 10);
            p.Flat("-50,-14* -34,18 -40,36 -54,38 -64,26 -60,6", Ink);
            p.Flat("-50,-2* -42,18 -46,28 -54,30 -58,22", Amber);
        }

        // strands over it
        Strand(p, "330,60,11 420,60,10 510,130,9 550,260,8 560,400,6 550,540,4", 3);
        Strand(p, "320,80,11 400,90,10 470,170,9 490,300,8 480,420,6 490,520,4", 4);
        Strand(p, "310,90,11 370,110,10 420,200,9 420,320,8 410,420,6 420,480,4", 5);
        Strand(p, "350,70,11 270,60,10 180,110,9 140,200,8 120,290,6 130,350,4", 6);
    }

    /// <summary>A hanging switch with its leaves.</summary>
    static void Strand(Print p, string points, int seed)
    {
        using var middle = Shape.Open(Shape.MiddleOf(points));
        using var measure = new SKPathMeasure(middle, false);
        var leaves = new List<SKPath>();
        for (float at = 20; at < measure.Length; at += 27)
        {
            measure.GetPosition(at, out var foot);
            float side = leaves.Count % 2 * 2 - 1, length = 64 + 30 * Noise.Of(seed * 100 + leaves.Count);
            leaves.Add(Shape.Gouge(foot.X, foot.Y, foot.X + side * 34, foot.Y + length, 23));
        }
        p.Part(Shape.Join([Shape.Tube(points), .. leaves]), new Cut { Solid = .9f, Lift = .16f, Rim = 1.8f, Period = 11 });
    }

    [Creature]
    static void MireSpider(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 172);
        Web(p, 300, 190, 172);

        var hide = new Cut { Lift = .08f, Rim = 1.8f, Solid = .8f };
        foreach (bool mirror in new[] { true, false }) Legs(p, hide, mirror);

        // abdomen behind, head before it
        p.Part(Shape.Fur(Shape.Oval(300, 230, 130, 126), 20, 22, -90, 3), hide);
        var head = Shape.Closed("300,250 390,270 430,350 410,440 350,490 300,500 250,490 190,440 170,350 210,270");
        p.Part(Shape.Fur(head, 18, 22, 90, 4), hide with { Lift = .16f });
        foreach (var (x, y, r) in new[]
        {
            (256, 370, 34), (344, 370, 34), (196, 344, 20), (404, 344, 20), (224, 300, 16), (376, 300, 16), (276, 304, 16), (324, 304, 16),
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
        for (int i = 0; i < 8; i++)
        {
            var (along, across) = MathF.SinCos(i * MathF.Tau / 8);
            var (nextAlong, nextAcross) = MathF.SinCos((i + 1) * MathF.Tau / 8);
            threads.Add(Shape.Tube($"{x},{y},3 {x + across * 520},{y + along * 520},3"));
            foreach (int far in new[] { 150, 225, 310, 400 })
            {
                float sag = far * .42f;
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
