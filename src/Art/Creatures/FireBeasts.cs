using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class FireBeasts
{
    /// <summary>A body that burns by itself.</summary>
    static readonly Cut Burning = new() { Fill = Blood, Glow = Amber, Light = Light, Lift = .12f, Rim = 0, Solid = .8f };

    [Creature]
    static void FireSerpent(Print p)
    {
        p.Backdrop(Inks.Beast, 300, 190, 182);

        const string body = "300,330,70 330,440,62 300,520,64 220,580,70 180,680,80 200,800,90";
        p.Part(Shape.Fur(Shape.Tube(body), 40, 36, -80, 5), Burning with { Along = Shape.MiddleOf(body), Period = 16 });

        // the hood is a flame
        var hood = Shape.Closed("300,80 390,90 460,150 480,240 440,330 370,400 300,430 230,400 160,330 120,240 140,150 210,90");
        p.Flat(Shape.Fur(hood, 84, 50, -90, 4, at => at.Y < 330 ? 1 : .2f), Ink, 7);
        p.Flat(Shape.Fur(hood, 84, 50, -90, 4, at => at.Y < 330 ? 1 : .2f), Amber);
        p.Part("300,120 380,130 430,180 440,250 400,320 340,390 300,410 260,390 200,320 160,250 170,180 220,130",
            Burning with { Halo = 0, Along = "300,60 300,440", Period = 18, Bend = .6f });

        // head and fangs
        p.Flat("236,270* 300,250 364,270* 356,350 300,384 244,350", Mouth);
        p.Flat("250,272* 256,310 268,344* 280,306 282,270* | 350,272* 344,310 332,344* 320,306 318,270*", Light);
        p.Part("300,130 350,146 384,200 380,256 364,290* 300,262 236,290* 220,256 216,200 250,146", new Cut { Solid = .8f, Rim = 1.4f, Halo = 5 });
        p.Eye(EyeKind.Slit, 256, 212, .8f, 18, mirror: true);
        p.Eye(EyeKind.Slit, 344, 212, .8f, -18);
    }

    [Creature]
    static void CinderHound(Print p)
    {
        p.Backdrop(Inks.Beast, 330, 190, 180);
        var hide = new Cut { Solid = .85f, Rim = 1.7f };

        p.Part("400,190* 410,100 450,30* 474,110 460,210*", hide with { Rim = 2 });
        p.Part("300,240* 450,190 500,290 560,420 640,600 660,720* 200,720* 280,560 330,440 330,340", hide with { Gain = .7f, Crease = "450,330 470,460 440,640" });

        p.Part("""
            58,286 60,256 90,242 150,236 210,216 254,180 310,156 380,160 440,200 462,270 440,350 380,390 320,380*
            250,352 180,336 110,330 72,322
            """, hide with { Crease = "84,304 160,306 240,312 | 360,370 370,310 330,250" });
        p.Part("310,190* 312,90 346,8* 390,80 404,190*", hide with { Crease = "350,180 352,110 350,50" });
        p.Part("48,290 50,254 78,244 100,258 94,290 70,304", hide with { Halo = 3, Gain = .5f, Period = 10 });
        p.Ink("84,322 180,318 270,340", 8);

        Cracks(p, "270,200 300,230* 290,260* 330,290* 324,330 | 400,230 380,270* 410,300* 396,340 | 470,330 450,390* 490,430* 470,490 | 150,260 190,280* 230,270", 11);
        p.Eye(EyeKind.Slit, 246, 226, .8f, 0);
        BurningCollar(p);
    }

    static void Cracks(Print p, string lines, float width)
    {
        p.Ink(lines, width, Blood);
        p.Ink(lines, width * .6f, Amber);
    }

    static void BurningCollar(Print p)
    {
        var flames = Shape.Closed("290,430* 400,420 520,360 570,420 460,500 310,500*");
        var fire = Shape.Fur(flames, 90, 40, -80, 6, at => at.Y < 450 ? 1 : 0);
        p.Flat(fire, Ink, 6);
        p.Flat(fire, Amber);
        p.Part("280,440* 400,440 520,390 580,420 590,470 460,520 300,520*", new Cut { Lift = .1f, Halo = 5 });
    }
}
