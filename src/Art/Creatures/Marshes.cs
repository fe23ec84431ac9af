using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Marshes
{
    [Creature]
    static void WeepingWillow(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 270, 214);
        var bark = new Cut { Lift = .2f, Rim = 1.7f, Solid = .75f };

        // the crown, and the branches that hang behind the face
        p.Part("300,50 400,64 470,120 490,220 460,300 140,300 110,220 130,120 200,64", bark with { Gain = .3f, Solid = 1.3f });
        p.Part("226,700* 236,480 216,330 384,330 364,480 374,700*", bark with { Lift = .06f,
            Crease = "280,430 270,560 280,690 | 330,430 336,690" });

        // a woman's face in the trunk, bowed
        using (p.Place(300, 300, 1.22f))
        {
            p.Part("0,-170 70,-150 100,-90 92,0 60,80 0,136 -60,80 -92,0 -100,-90 -70,-150", bark with { Lift = .34f, Halo = 6 });
            p.Ink("-88,-58 -54,-78 -14,-62 | 14,-62 54,-78 88,-58", 13);
            p.Ink("-74,-24 -48,-10 -20,-22 | 20,-22 48,-10 74,-24", 14);
            p.Ink("0,-50 -10,20 8,24", 8);
            p.Ink("-30,72 0,58 30,72", 11);
            foreach (var (x, y, size) in new[] { (-50, 22, 1f), (52, 44, 1.25f) })
                p.Flat(Shape.Closed("0,-24* 11,2 8,18 -8,18 -11,2").Scaled(size).Moved(x, y), Amber, 1);
        }

        // hair that is a curtain of leaves, parted in the middle
        foreach (bool mirror in new[] { true, false })
        {
            using var _ = p.Place(300, 0, 1, 0, mirror);
            Strand(p, "6,80,14 120,70,13 224,140,12 268,280,10 274,440,9 262,600,5", 3);
            Strand(p, "0,90,14 90,100,13 160,180,12 186,320,10 180,450,9 160,580,5", 4);
        }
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
