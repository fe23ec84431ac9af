using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Golems
{
    [Creature]
    static void IronGolem(Print p)
    {
        p.Backdrop(Inks.Goblin, 300, 176, 176);
        var iron = new Cut { Lift = .12f, Solid = .9f, Rim = 2 };

        // chest with the slots of its furnace
        p.Part("110,330* 490,330* 510,700* 90,700*", iron with { Bevel = 40, Gain = .5f });
        p.Flat("222,500* 378,500* 380,524* 220,524* | 218,550* 382,550* 384,576* 216,576*", Amber, 3);

        // shoulders like kettles, higher than its ears
        p.Part("-60,480* -60,230 -10,150 80,120 160,150 206,230 214,340 190,430 150,478*",
            iron with { Crease = "160,170 130,300 140,470" });
        p.Part("660,480* 660,230 610,150 520,120 440,150 394,230 386,340 410,430 450,478*",
            iron with { Gain = .8f, Rim = 2.6f, Crease = "440,170 470,300 460,470" });
        Rivets(p, "20,444 74,448 126,446 474,446 526,448 580,444");

        // a pot for a head, that sits where others have a neck
        p.Part("186,240 204,130 250,80 300,68 350,80 396,130 414,240 420,420* 300,466* 180,420*", iron with { Lift = .2f, Bevel = 60 });
        p.Part("288,60* 312,60* 318,230* 282,230*", iron with { Bevel = 0, Lift = .3f, Halo = 5 });

        // one slit, and what burns behind it
        p.Flat("172,220* 428,220* 422,292* 178,292*", Ink);
        p.Flat("192,238* 408,238* 404,274* 196,274*", BossEyes);
        p.Flat("236,246* 364,246* 362,266* 238,266*", p.Inks.Light);
        p.Ink("232,326 234,366 238,410 | 278,332 279,374 280,426 | 322,332 321,374 320,426 | 368,326 366,366 362,410", 17);
        Rivets(p, "206,306 394,306");
    }

    static void Rivets(Print p, string places)
    {
        foreach (var at in places.Split(' ').Select(place => place.Split(',').Select(float.Parse).ToArray()))
        {
            p.Flat(Shape.Circle(at[0], at[1], 12), Ink);
            p.Flat(Shape.Circle(at[0] - 2, at[1] + 2, 7), p.Inks.Glow);
        }
    }

    [Creature]
    static void ClayGolem(Print p)
    {
        p.Backdrop(Inks.Goblin, 330, 196, 180);
        var clay = new Cut { Lift = .1f, Rim = 1.8f, Solid = .8f };

        // body: one lump on another
        p.Part("60,700* 80,520 150,430 300,400 450,420 540,520 560,700*", clay with { Gain = .6f });
        p.Part("420,440 480,380 560,390 620,450 640,560 610,700 450,700 420,560",
            clay with { Gain = .7f, Rim = 2, Crease = "440,480 510,450 600,480" });

        // a head without nose, mouth or neck, pressed by two hands
        p.Part("""
            330,60 410,56 476,92 510,160 504,230 520,310 490,396 420,450 330,462
            240,450 176,396 158,320 176,240 160,170 186,104 250,66
            """, clay with { Lift = .2f, Solid = .74f, Crease = "470,330 420,390 340,410 | 180,300 220,350 210,400" });
        ThumbEye(p, 256, 270);
        ThumbEye(p, 410, 266);

        // the seal in its brow, with a crack that has begun there
        p.Flat(Shape.Circle(334, 150, 62), Ink);
        p.Flat(Shape.Ring(334, 150, 54, 42), p.Inks.Glow);
        p.Flat("334,112* 344,140* 372,150* 344,160* 334,188* 324,160* 296,150* 324,140*", p.Inks.Light);
        p.Ink("340,208 330,250 352,290 334,340", 13);

        // a raised hand: no further
        using var hand = p.Place(-24, 30, .96f);
        var finger = clay with { Halo = 5, Lift = .14f };
        p.Part("-30,700* -20,520 20,440 110,430 170,480 190,580 200,700*", finger with { Gain = .8f });
        p.Limb("40,400,26 26,330,27 22,270,24", finger);
        p.Limb("84,390,27 84,300,28 86,226,25", finger);
        p.Limb("130,400,26 142,320,26 152,262,23", finger);
        p.Part("8,390 60,366 130,368 168,400 172,460 130,506 60,508 16,470", finger with { Crease = "20,430 80,420 160,440" });
        p.Limb("146,470,24 190,430,23 212,384,20", finger);
    }

    /// <summary>An eye that glows through the print of its maker's thumb.</summary>
    static void ThumbEye(Print p, float x, float y)
    {
        p.Flat(Shape.Oval(x, y, 62, 58), Ink);
        p.Flat(Shape.Oval(x, y, 42, 38).Without(Shape.Oval(x, y + 2, 32, 28)), Eyes);
        p.Flat(Shape.Oval(x, y + 3, 23, 19).Without(Shape.Oval(x, y + 5, 12, 9)), Eyes);
    }

    [Creature]
    static void StandingStone(Print p)
    {
        p.Backdrop(Inks.Goblin, 300, 196, 178);
        var stone = new Cut { Bevel = 46, Lift = .14f, Rim = 2, Solid = .95f, Gain = .9f };

        // one leaning block, as broad as the moon
        p.Part("146,330* 170,130* 236,44* 372,16* 440,104* 462,300* 500,700* 100,700*",
            stone with { Crease = "236,60 300,130 420,120 | 170,330 230,400 220,560" });
        p.Ink("372,30 346,100 372,150 | 446,330 400,380 420,440 380,500", 13);

        // a spiral for an eye, older than the fire
        p.Flat(Shape.Oval(292, 228, 112, 108), Ink);
        p.Flat(Spiral(292, 228, 92, 2.5f), Eyes);
        p.Part("150,176* 280,104* 452,150* 456,206* 296,160* 152,232*", stone with { Bevel = 18, Lift = .26f, Halo = 6 });

        Boulder(p, 104, 400, 1.1f);
        Boulder(p, 500, 400, 1, mirror: true);
    }

    /// <summary>A stone fist: three knuckles and a thumb, each a block.</summary>
    static void Boulder(Print p, float x, float y, float scale, bool mirror = false)
    {
        using var _ = p.Place(x, y, scale, 0, mirror);
        var block = new Cut { Bevel = 26, Lift = .18f, Rim = 1.8f, Solid = .8f, Halo = 6 };
        p.Part("-70,60* 70,50* 110,330* -110,330*", block with { Gain = .6f });
        foreach (int knuckle in new[] { -1, 0, 1 })
            p.Part(Shape.Plate(-32, -62, 62, 112, 16, 3, knuckle + 5).Moved(knuckle * 62, MathF.Abs(knuckle) * 14), block);
        p.Part("-40,36* 66,24* 84,64* 20,92* -50,84*", block with { Lift = .28f });
    }

    static SKPath Spiral(float x, float y, float radius, float turns)
    {
        int steps = (int)(turns * 12);
        return Shape.Tube(string.Join(' ', Enumerable.Range(0, steps + 1).Select(i =>
        {
            float share = i / (float)steps, angle = share * turns * MathF.Tau;
            return $"{x + MathF.Cos(angle) * radius * share},{y + MathF.Sin(angle) * radius * share},{6 + share * 2}";
        })));
    }

    [Creature]
    static void GravelWorm(Print p)
    {
        p.Backdrop(Inks.Goblin, 350, 186, 172);

        // rings, the lowest first
        var ring = new Cut { Lift = .06f, Rim = 2, Solid = .8f, Halo = 6 };
        foreach (var (x, y, width, height, turn) in new[]
        {
            (392, 640, 150, 80, 0), (402, 560, 144, 76, 0), (406, 480, 140, 74, -6),
            (400, 400, 138, 74, -14), (380, 326, 138, 76, -26), (340, 266, 140, 80, -42),
        })
            p.Part(Shape.Oval(x, y, width, height).Turned(turn, x, y), ring);

        // a mouth of stones
        using (p.Place(238, 236, 1, -24))
        {
            p.Part(Shape.Oval(0, 0, 140, 158), ring with { Lift = .2f });
            p.Flat(Shape.Oval(0, 4, 112, 128), Mouth);
            p.Flat(Shape.Oval(0, 4, 66, 78), Ink);
            p.Flat(Shape.Teeth(Circle(70, 82), 9, 34, .7f, 5, .3f), p.Inks.Glow);
            p.Flat(Shape.Teeth(Circle(116, 132), 11, 62, .68f, 3, .2f), p.Inks.Light);
        }

        // burst ground
        var clod = new Cut { Bevel = 24, Lift = .1f, Solid = .85f, Rim = 1.6f, Halo = 6 };
        p.Part("140,700* 150,560* 220,500* 270,560* 310,700*", clod);
        p.Part("-20,700* 0,600* 90,560* 170,620* 180,700*", clod);
        p.Part("290,700* 300,610* 380,560* 450,620* 470,700*", clod);
        p.Part("440,700* 470,570* 560,520* 620,600* 620,700*", clod);
        p.Part("44,420* 90,396* 116,430* 84,460* 50,452*", clod);
        p.Part("520,290* 560,280* 574,320* 540,336*", clod);
        p.Part("60,90* 94,74* 110,104* 80,122*", clod);
    }

    static string Circle(float width, float height) => string.Join(' ', Enumerable.Range(0, 17)
        .Select(i => i * MathF.Tau / 16).Select(angle => $"{MathF.Cos(angle) * width},{4 + MathF.Sin(angle) * height}"));
}
