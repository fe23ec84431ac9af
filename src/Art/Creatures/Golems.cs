using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Golems
{
    [Creature]
    static void IronGolem(Print p)
    {
        p.Backdrop(Inks.Goblin, 300, 170, 172);
        var iron = new Cut { Bevel = 30, Lift = .16f, Solid = .95f, Rim = 1.8f };

        // chest with the slots of its furnace
        p.Part("110,330* 490,330* 510,700* 90,700*", iron with { Lift = .04f, Gain = .8f });
        p.Part("206,470* 394,470* 402,700* 198,700*", iron with { Bevel = 14, Period = 11 });
        p.Flat("228,494* 372,494* 373,514* 227,514* | 226,536* 374,536* 375,558* 225,558* | 224,580* 376,580* 377,604* 223,604*", Amber);

        // shoulders like doors
        p.Part("-40,196* 150,170* 190,204* 196,430* 160,470* -40,484*", iron with { Lift = .2f });
        p.Part("640,196* 450,170* 410,204* 404,430* 440,470* 640,484*", iron with { Lift = .1f, Rim = 2.2f });
        Rivets(p, "24,222 88,214 150,206 30,444 94,440 156,434 450,206 512,214 576,222 444,434 506,440 570,444");

        // helmet: a pot that sits where others have a neck
        p.Part("196,74* 300,52* 404,74* 430,220* 436,420* 300,462* 164,420* 170,220*",
            iron with { Bevel = 44, Lift = .2f, Crease = "300,52 300,200" });
        p.Part("150,176* 300,226* 450,176* 452,222* 300,278* 148,222*", iron with { Bevel = 14, Lift = .3f, Halo = 6 });
        p.Flat("168,222* 300,268 432,222* 428,270* 300,318* 172,270*", Ink);
        p.Flat("184,241* 300,282* 416,241* 414,262* 300,304* 186,262*", Eyes);
        p.Part("286,318* 314,318* 322,450* 300,458* 278,450*", iron with { Bevel = 0, Lift = .2f, Halo = 5 });
        p.Ink("206,318 208,356 212,396 | 242,332 243,370 246,410 | 358,332 357,370 354,410 | 394,318 392,356 388,396", 15);
        Rivets(p, "214,96 258,84 342,84 386,96");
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
        p.Backdrop(Inks.Goblin, 330, 190, 172);
        var clay = new Cut { Lift = .1f, Rim = 1.7f, Solid = .8f };

        // body: one lump on another
        p.Part("60,700* 80,520 150,430 300,400 450,420 540,520 560,700*", clay with { Gain = .6f });
        p.Part("420,440 480,380 560,390 620,450 640,560 610,700 450,700 420,560",
            clay with { Gain = .7f, Rim = 2, Crease = "440,480 510,450 600,480" });

        // a head without nose or neck
        p.Part("""
            330,76 410,70 476,104 508,170 502,240 520,310 496,390 420,436 330,446
            240,434 180,390 166,320 184,250 166,190 186,120 250,84
            """, clay with { Lift = .24f, Solid = .8f });
        p.Part("190,372* 250,384 336,380 424,386 494,368* 500,410 430,462 330,474 230,460 180,420", clay with { Lift = .3f, Halo = 7 });

        // thumb prints under one heavy brow
        ThumbEye(p, 258, 262);
        ThumbEye(p, 418, 258);
        p.Part("170,186 220,156 300,176 340,190 390,170 460,150 514,180 512,214 450,224 390,244 338,274 286,244 230,230 176,222",
            clay with { Lift = .22f, Halo = 5 });

        // the seal pressed into it
        p.Flat(Shape.Circle(336, 150, 50), Ink);
        p.Flat(Shape.Ring(336, 150, 43, 34), p.Inks.Glow);
        p.Flat("336,120* 344,142* 366,150* 344,158* 336,180* 328,158* 306,150* 328,142*", p.Inks.Light);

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
        p.Flat(Shape.Oval(x, y, 52, 50), Ink);
        p.Flat(Shape.Oval(x, y, 42, 38).Without(Shape.Oval(x, y + 2, 32, 28)), Eyes);
        p.Flat(Shape.Oval(x, y + 3, 23, 19).Without(Shape.Oval(x, y + 5, 12, 9)), Eyes);
    }

    [Creature]
    static void StandingStone(Print p)
    {
        p.Backdrop(Inks.Goblin, 350, 186, 172);
        var stone = new Cut { Bevel = 50, Lift = .2f, Rim = 1.9f, Solid = .9f };

        // the far side, then the face with its eye
        p.Part("230,40* 330,34* 424,120* 458,300* 520,700* 300,700*", stone with { Gain = .2f, Rim = 2.6f });
        p.Part("140,150* 168,70* 250,30* 350,110* 396,290* 440,700* 190,700* 150,400*",
            stone);
        p.Part("160,330* 262,372* 300,520* 290,700* 190,700* 150,420*", stone with { Bevel = 30, Lift = .26f });
        p.Ink("392,300 350,350 366,400 322,440 | 168,460 210,486 200,530 240,560", 13);
        p.Flat(Shape.Oval(254, 214, 98, 96), Ink);
        p.Flat(Spiral(254, 214, 80, 2.5f), Eyes);
        p.Part("136,150* 250,96* 366,140* 372,196* 250,146* 140,200*", stone with { Bevel = 18, Lift = .26f, Halo = 6 });

        Fist(p, 104, 372, false);
        Fist(p, 492, 356, true);
    }

    static void Fist(Print p, float x, float y, bool mirror)
    {
        using var _ = p.Place(x, y, 1, 0, mirror);
        var stone = new Cut { Bevel = 24, Lift = mirror ? .1f : .18f, Rim = 1.9f, Solid = .85f, Halo = 7 };
        p.Part("-70,40* 60,40* 96,300* -110,300*", stone with { Gain = .8f });
        p.Part("-96,-44* -60,-72* -44,60* -92,50*", stone);
        p.Part("-56,-80* -4,-88* 0,66* -44,64*", stone);
        p.Part("0,-86* 46,-80* 50,60* 4,66*", stone);
        p.Part("50,-76* 92,-50* 88,40* 54,58*", stone);
        p.Part("-76,34* 20,10* 64,40* 30,84* -60,92*", stone);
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
