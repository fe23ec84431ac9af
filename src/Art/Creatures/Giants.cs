using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Giants
{
    [Creature]
    static void ForestGiant(Print p)
    {
        p.Backdrop(Inks.Goblin, 270, 186, 180);
        var hair = new Cut { Angle = 84, Bend = .3f, Solid = 1.15f, Rim = 2, Halo = 6, Period = 14 };

        p.Part("-40,720* -10,500 70,420 190,380 370,380 500,420 590,500 620,720*", new Cut { Gain = .5f, Rim = 2.2f });
        UprootedTree(p);
        BeardedHead(p, hair);

        // the forest reaches to his chest
        foreach (var (x, height, seed) in new[] { (26, 300, 1), (214, 120, 5), (116, 190, 2), (584, 290, 4), (340, 110, 6), (470, 150, 3) })
            p.Part(Trees.Pine(x, 690, height, seed).Stretched(1.7f, 1, x), new Cut { Lift = .1f, Rim = 2, Halo = 8, Solid = 1 });
    }

    /// <summary>It lies on his shoulder, roots up.</summary>
    static void UprootedTree(Print p)
    {
        using var _ = p.Place(520, 420, 1, 12);
        var wood = new Cut { Lift = .1f, Rim = 2, Halo = 6, Bend = 1 };
        foreach (var root in new[] { "-10,-250,20 -70,-290,13 -90,-350,0", "0,-260,22 -20,-330,14 10,-390,0", "10,-250,20 70,-290,13 80,-350,0" })
            p.Limb(root, wood);
        p.Limb("0,320,30 0,0,34 -4,-160,40 0,-266,50", wood with { Period = 16 });
        p.Hand(HandPose.Fist, 0, 60, 1.05f);
    }

    static void BeardedHead(Print p, Cut hair)
    {
        var skin = new Cut { Lift = .32f, Rim = 1.8f, Solid = .66f, Halo = 5 };
        var mane = Shape.Closed("264,24 370,40 430,110 440,230 470,340 430,440 264,470 98,440 60,340 90,230 98,110 160,40");
        p.Part(Shape.Fur(mane, 44, 40, 90, 3, at => at.Y > 230 ? 1 : .15f), hair with { Gain = .8f });
        p.Part("264,76 350,96 384,170 376,280 330,340 200,340 154,280 146,170 180,96", skin);
        p.Flat("266,80* 350,96 384,170 376,280 330,340 266,344*", Ink);

        // he looks down, as one looks for a coin
        foreach (bool mirror in new[] { true, false })
        {
            using var _ = p.Place(264, 0, 1, 0, mirror);
            p.Flat("22,216* 50,190 96,194 114,220* 90,246 46,244", Ink);
            p.Flat("36,222* 60,212 88,212 102,222* 84,236 54,236", Eyes);
            p.Flat(Shape.Oval(66, 229, 9, 8), Ink);
            p.Part(Shape.Fur(Shape.Closed("6,196* 40,152 104,150 134,206* 100,196 50,200"), 20, 22, mirror ? 30 : 20, 3),
                hair with { Angle = 20, Lift = mirror ? .3f : .1f });
        }

        // a beard that birds could nest in
        var beard = Shape.Closed("130,268* 190,318 264,330 338,318 398,268* 424,380 390,480 330,560 264,610 200,560 136,480 104,380");
        p.Part(Shape.Fur(beard, 50, 40, 90, 7, at => at.Y > 400 ? 1 : .1f), hair with { Lift = .24f, Crease = "270,380 264,480 280,600" });
        p.Part("264,318* 330,308 400,350 440,420* 360,410 300,390 264,356*", hair with { Angle = -40, Lift = .12f });
        p.Part("264,318* 198,308 128,350 88,420* 168,410 228,390 264,356*", hair with { Angle = 40, Lift = .36f, Solid = .9f });
        p.Part("246,190* 282,190* 296,250 322,300 306,334 264,344 222,334 206,300 232,250", skin with { Halo = 7, Lift = .34f });
    }

    [Creature]
    static void HillTroll(Print p)
    {
        p.Backdrop(Inks.Goblin, 320, 170, 172);
        var skin = new Cut { Lift = .14f, Rim = 1.7f, Solid = .8f };

        p.Part("-20,700* 10,470 100,370 240,330 400,330 530,370 600,470 620,700*", skin with { Gain = .6f });
        // small ears, a head that widens downwards
        p.Part("196,150* 150,120 120,140 140,190 190,210*", skin);
        p.Part("444,150* 490,120 520,140 500,190 450,210*", skin with { Rim = 2 });
        p.Part("320,50 390,64 430,120 450,190 510,270 510,360 430,430 320,446 210,430 130,360 130,270 190,190 210,120 250,64",
            skin with { Crease = "150,360 230,390 320,400 410,390 490,360" });

        // mouth with two tusks
        p.Flat("196,320* 260,336 320,338 390,334 446,316* 420,366 320,384 226,368", Mouth);
        p.Flat("226,366* 232,306* 262,372* | 380,372* 410,306* 418,364*", p.Inks.Light);
        p.Part("196,346* 250,372 320,380 390,372 446,342* 430,400 320,420 214,402", skin with { Halo = 3 });

        // tiny eyes and a nose like a potato
        foreach (int x in new[] { 254, 386 })
        {
            p.Flat(Shape.Circle(x, 186, 26), Ink);
            p.Flat(Shape.Circle(x, 188, 14), Eyes);
            p.Flat(Shape.Circle(x - 3, 190, 5), Ink);
        }
        p.Part("190,160 230,126 290,134 320,160 350,134 410,126 450,160 420,172 360,170 320,190 280,170 220,172", skin with { Lift = .2f });
        p.Part("320,170 370,190 400,250 380,310 320,324 260,310 240,250 270,190",
            skin with { Lift = .24f, Halo = 6, Crease = "262,300 276,280 300,296" });

        // ladle and cauldron
        p.Limb("60,520,15 66,340,13 70,190,13", new Cut { Lift = .2f });
        p.Part("8,104 70,88 134,104 132,170 72,204 14,172", new Cut { Lift = .2f, Rim = 2 });
        p.Flat("20,108 70,98 122,108 108,124 70,130 34,124", p.Inks.Accent);
        p.Part("30,440 90,420 130,450 130,510 80,536 30,510", skin with { Halo = 5 });
        var iron = new Cut { Gain = .7f, Solid = 1, Rim = 1.8f, Halo = 6 };
        p.Part("164,500* 436,500* 470,590 440,700 160,700 130,590", iron);
        p.Part(Shape.Oval(300, 494, 162, 38), iron with { Lift = .3f, Gain = 1 });
        p.Flat(Shape.Oval(300, 490, 138, 25), Ink);
        p.Flat(Shape.Oval(300, 496, 130, 18), p.Inks.Accent);
        foreach (var (x, y, r) in new[] { (236, 488, 13), (276, 496, 9), (350, 486, 15) })
        {
            p.Flat(Shape.Circle(x, y, r), Ink, 4);
            p.Flat(Shape.Circle(x, y, r), p.Inks.Light);
        }
    }
}
