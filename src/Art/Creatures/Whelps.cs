using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

/// <summary>Small, but on fire inside.</summary>
static class Whelps
{
    static readonly Cut Hide = new() { Lift = .14f, Rim = 1.7f, Solid = .75f };

    /// <summary>Where the mother is? Behind it.</summary>
    [Creature]
    static void DrakeBrood(Print p)
    {
        p.Backdrop(Inks.Beast, 250, 120, 150);

        // all that is seen of her: a brow with its thorns, and an eye as large as the egg
        using (p.Place(40, -56))
        {
            p.Part("""
                120,250* 150,190 210,150* 196,70* 256,112 310,78* 310,-20* 366,44 430,20* 450,-80* 640,-80* 640,760* 250,760* 220,560 200,420 130,330
                """, Hide with { Gain = .3f, Solid = 1.2f, Period = 16, Rim = 2 });
            p.Flat("230,270* 290,180 400,130 510,130 600,170* 560,260 450,312 330,310", Ink);
            p.Flat("254,264* 306,196 400,152 500,152 572,180* 536,246 444,290 336,292", Eyes);
            p.Flat("420,140* 452,190 450,250 424,302* 394,250 396,190", Ink);
            p.Part("180,280* 230,180 330,110 450,84 600,110 640,150* 640,40* 480,10 330,40 220,130",
                Hide with { Gain = .7f, Solid = 1, Halo = 8, Crease = "260,190 380,80 560,70" });
        }

        using (p.Place(44, -38, .87f))
        {
            Hatchling(p, 226, 372, .98f, 12);
            p.Part("220,700* 130,690 66,620 60,540 84,470* 122,514 160,470* 198,518 240,474* 282,518 322,468* 356,500 376,560 360,640 300,690",
                new Cut { Lift = .4f, Halo = 9, Rim = 1, Bend = .9f });
        }
    }

    /// <summary>It begs with its beak wide open, as all chicks do, and wears the lid of its egg.</summary>
    static void Hatchling(Print p, float x, float y, float scale, float turn)
    {
        using var _ = p.Place(x, y, scale);
        p.Limb("10,20,44 36,90,42 30,200,50", Hide with { Bend = 1, Lift = .1f, Halo = 9 });
        using var head = p.Place(0, 0, 1, turn);
        SKPath Jaw(string shape) => Shape.Closed(shape).Turned(-48, 20, 20);

        p.Flat(Jaw("-130,16* 20,10* 40,60*").With(Shape.Closed("-150,-6* 20,-10* 30,60* -60,70")), Mouth);
        p.Part(Jaw("-100,10* -60,-10 0,0 20,30 -30,36"), new Cut { Fill = Tongue, Halo = 2, Rim = 0 });
        p.Part(Jaw("-146,6* -90,18 -30,20 30,-10* 76,20 70,60 10,80 -60,66 -120,44"), Hide with { Lift = .12f });
        p.Part("40,30* -10,4 -70,2 -124,4 -160,26* -172,-16 -160,-56 -130,-66 -94,-60 -70,-96 -10,-116 50,-96 80,-40 74,20",
            Hide with { Lift = .16f });
        p.Flat("-132,0* -122,22 -110,0* | -96,-2* -88,16 -78,-2*", p.Inks.Light);
        p.Flat(Shape.Oval(-22, -40, 34, 31), Ink);
        p.Flat(Shape.Oval(-22, -40, 26, 23), Eyes);
        p.Flat(Shape.Oval(-27, -40, 8, 19), Ink);
        p.Ink("-152,-38 -142,-46 -130,-40", 9);
        p.Part("-92,-84* -70,-150 0,-186 70,-160 106,-90 104,-40* 74,-72 52,-42* 26,-88 0,-66* -30,-98 -60,-74*",
            new Cut { Lift = .4f, Halo = 8, Rim = 2 });
    }

    [Creature]
    static void SootImp(Print p)
    {
        p.Backdrop(Inks.Beast, 340, 190, 176);

        // it squats on the firewood, its tail in the air
        p.Limb("450,560,18 550,530,16 580,440,14 540,370,12 560,310,10", Hide with { Rim = 2.2f });
        p.Part("528,330* 540,226* 610,316* 566,314*", Hide with { Lift = .2f });
        p.Part("330,360 430,350 500,420 520,530 490,620 280,620 260,520 280,430",
            Hide with { Gain = .7f, Crease = "440,420 400,500 420,600" });
        p.Limb("-40,606,52 300,600,56 640,606,54", new Cut { Lift = .2f, Rim = 1.6f, Solid = 1, Halo = 6 });
        p.Limb("350,430,28 280,480,24 290,560,22", Hide with { Halo = 6 });
        p.Limb("268,566,12 262,590,11 264,616,8", Hide);

        // horns, a bat's ear
        p.Limb("290,130,36 250,90,30 216,40,19 232,-10,0", Hide with { Lift = .3f, Halo = 5 });
        p.Part("""
            188,226 190,176 230,120 300,88 380,92 450,140 476,220 460,310 410,370 330,396 270,390*
            226,352 200,320 190,300* 150,294 118,264 104,226* 146,240
            """, Hide with { Lift = .06f });
        p.Limb("360,120,38 400,76,32 416,20,20 384,-24,0", Hide with { Lift = .3f, Rim = 2, Halo = 5 });
        p.Part("392,262* 410,190 470,140 572,104* 556,180 510,244 440,296 398,304*",
            Hide with { Lift = .16f, Rim = 2, Crease = "414,270 476,206 546,130", Halo = 6 });

        // one cheek full of air, lips that blow
        p.Part("210,330* 236,266 300,244 360,270 380,326 350,380 290,400 230,384", Hide with { Lift = .3f, Halo = 5, Solid = .55f });
        p.Part("224,296* 186,290 158,300 152,320 160,342 190,350 226,344*", Hide with { Lift = .3f, Halo = 4 });
        p.Flat(Shape.Oval(164, 321, 8, 15), Ink);
        p.Eye(EyeKind.Slit, 256, 204, 1.1f, 2);

        // the flame leans away from its breath
        p.Flame(70, 560, 1.4f, -30);
        var breath = Shape.Gouges("138,304,50,288,13,-6 134,322,30,340,16,-5 138,342,56,392,13,-4");
        p.Inked(breath, p.Inks.Light, 5);
    }
}
