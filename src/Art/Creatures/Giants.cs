using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Giants
{
    [Creature]
    static void ForestGiant(Print p)
    {
        p.Backdrop(Inks.Goblin, 290, 176, 172);
        var skin = new Cut { Lift = .26f, Rim = 1.6f, Solid = .8f };
        var hair = new Cut { Angle = 84, Bend = .25f, Solid = 1.2f, Rim = 1.8f };
        var fir = new Cut { Lift = .22f, Rim = 2, Halo = 7, Solid = .9f };

        // shoulders, and a fir for a club
        p.Part("-20,700* 0,460 70,370 200,320 400,320 530,370 600,460 620,700*", new Cut { Gain = 0, Rim = 2 });
        using (p.Place(500, 400, 1, 8))
        {
            p.Limb("0,300,24 0,-60,20", new Cut { Lift = .14f, Rim = 2 });
            p.Part(Trees.Pine(0, 0, 400, 4).Stretched(1.25f, 1), fir);
            p.Hand(HandPose.Fist, 0, 90, .8f);
        }

        using (p.Place(38, 50, .88f)) DrawBeardedHead(p, skin, hair);

        // the forest reaches to his chest
        foreach (var (x, height, seed) in new[] { (206, 140, 5), (396, 150, 6), (20, 330, 1), (580, 220, 4), (120, 230, 2), (470, 190, 3) })
            p.Part(Trees.Pine(x, 690, height, seed).Stretched(1.6f, 1, x), fir);
    }

    static void DrawBeardedHead(Print p, Cut skin, Cut hair)
    {
        // face between two curtains of hair
        p.Part("290,60 390,80 420,170 404,280 360,350 220,350 174,280 160,170 190,80", skin with { Lift = .4f });
        Beard(p, "290,64* 270,20 200,30 140,90 116,190 120,300 150,400* 190,330 176,250 190,170 236,110*", hair with { Gain = .6f }, 3);
        Beard(p, "290,64* 310,20 380,30 440,90 464,190 460,300 430,400* 390,330 404,250 390,170 344,110*", hair, 4);
        p.Flat("156,234* 196,206 270,226* 256,262 200,272 | 424,234* 384,206 314,226* 326,262 380,272", Ink);
        p.Flat("172,240* 204,220 258,236* 238,256 200,260 | 412,240* 380,220 326,236* 346,256 384,260", Eyes);
        p.Flat(Shape.Circle(212, 243, 10), Ink);
        p.Flat(Shape.Circle(362, 243, 10), Ink);

        // beard, moustache, nose, brows
        Beard(p, "290,330* 350,320 408,250* 440,340 430,440 380,520 300,570* 250,500", hair with { Lift = .34f, Solid = .9f }, 7);
        Beard(p, "290,330* 230,320 172,250* 136,340 140,440 190,530 290,600* 320,500", hair with { Lift = .5f, Solid = .8f }, 5);
        p.Part("290,316* 350,312 400,350 430,420* 360,404 290,360*", hair with { Angle = 60, Lift = .2f, Halo = 6 });
        p.Part("294,316* 230,312 180,350 146,420* 216,404 294,360*", hair with { Angle = 120, Lift = .34f, Halo = 6 });
        p.Part("276,206 290,198 306,206 322,290 316,326 288,338 260,326 256,290", skin with { Halo = 6 });
        p.Part(Shape.Fur(Shape.Closed("150,190 196,158 260,182 284,216 240,210 186,208"), 18, 22, 160, 3),
            hair with { Angle = 30, Lift = .4f, Halo = 5 });
        p.Part(Shape.Fur(Shape.Closed("430,190 384,158 320,182 296,216 340,210 394,208"), 18, 22, 20, 3),
            hair with { Angle = -30, Lift = .2f, Halo = 5 });
    }

    static void Beard(Print p, string outline, Cut hair, int seed) =>
        p.Part(Shape.Fur(Shape.Closed(outline), 30, 34, 90, seed, at => at.Y > 340 ? 1 : 0), hair);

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
