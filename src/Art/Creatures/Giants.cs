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

        // shoulders, and an uprooted tree for a club
        p.Part("-20,700* 0,460 70,370 200,320 400,320 530,370 600,460 620,700*", new Cut { Gain = 0, Rim = 2 });
        var bark = new Cut { Lift = .1f, Rim = 2, Period = 14 };
        foreach (var root in new[] { "520,120,24 470,70,14 440,20,0", "530,100,24 520,40,14 530,-20,0", "540,120,24 580,70,14 620,50,0", "520,150,20 470,130,11 424,134,0" })
            p.Limb(root, bark);
        p.Limb("450,640,28 480,440,30 510,270,34 530,120,38", bark);

        using (p.Place(38, 50, .88f)) DrawBeardedHead(p, skin, hair);

        // the forest reaches to his chest
        foreach (var (x, height, seed) in new[] { (190, 170, 5), (400, 190, 6), (20, 300, 1), (556, 320, 4), (296, 130, 7), (110, 240, 2), (480, 240, 3) })
            p.Part(Trees.Pine(x, 690, height, seed).Stretched(1.6f, 1, x), new Cut { Lift = .2f, Rim = 2, Halo = 7, Solid = .9f });
    }

    static void DrawBeardedHead(Print p, Cut skin, Cut hair)
    {
        // face between two curtains of hair
        p.Part("290,60 390,80 420,170 404,280 360,350 220,350 174,280 160,170 190,80", skin with { Lift = .3f });
        Beard(p, "290,64* 270,20 200,30 140,90 116,190 120,300 150,400* 190,330 176,250 190,170 236,110*", hair with { Lift = .2f }, 3);
        Beard(p, "290,64* 310,20 380,30 440,90 464,190 460,300 430,400* 390,330 404,250 390,170 344,110*", hair, 4);
        p.Flat("168,230* 204,196 276,222* 268,262 212,274 | 412,230* 376,196 304,222* 312,262 368,274", Ink);
        p.Flat("184,238* 214,212 266,234* 250,258 212,262 | 396,238* 366,212 314,234* 330,258 368,262", Eyes);
        p.Flat(Shape.Circle(226, 246, 10), Ink);
        p.Flat(Shape.Circle(338, 246, 10), Ink);

        // beard, moustache, nose, brows
        Beard(p, "290,330* 350,320 408,250* 440,340 430,440 380,520 300,570* 250,500", hair with { Lift = .12f }, 7);
        Beard(p, "290,330* 230,320 172,250* 136,340 140,440 190,530 290,600* 320,500", hair with { Lift = .32f }, 5);
        p.Part("290,316* 350,312 400,350 430,420* 360,404 290,360*", hair with { Angle = 60, Lift = .2f, Halo = 6 });
        p.Part("294,316* 230,312 180,350 146,420* 216,404 294,360*", hair with { Angle = 120, Lift = .34f, Halo = 6 });
        p.Part("274,206 290,198 308,206 330,290 320,326 288,338 256,326 248,290", skin with { Halo = 6 });
        p.Part(Shape.Fur(Shape.Closed("150,190 196,158 260,182 284,216 240,210 186,208"), 18, 22, 160, 3), hair with { Angle = 30, Lift = .4f, Halo = 5 });
        p.Part(Shape.Fur(Shape.Closed("430,190 384,158 320,182 296,216 340,210 394,208"), 18, 22, 20, 3), hair with { Angle = -30, Lift = .2f, Halo = 5 });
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
        p.Part("320,170 370,190 400,250 380,310 320,324 260,310 240,250 270,190", skin with { Lift = .24f, Halo = 6, Crease = "262,300 276,280 300,296" });

        // ladle and cauldron
        p.Limb("60,520,15 66,340,13 70,190,13", new Cut { Lift = .2f });
        p.Part("8,104 70,88 134,104 132,170 72,204 14,172", new Cut { Lift = .2f, Rim = 2 });
        p.Flat("20,108 70,98 122,108 108,124 70,130 34,124", p.Inks.Accent);
        p.Part("30,440 90,420 130,450 130,510 80,536 30,510", skin with { Halo = 5 });
        p.Part("170,500* 430,500* 450,600 400,700 200,700 150,600", new Cut { Lift = .1f, Rim = 1.6f });
        p.Part("150,476* 450,476* 450,516* 150,516*", new Cut { Lift = .2f, Rim = 1.6f });
    }
}
