using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Shadows
{
    static readonly Cut Cloth = new() { Bend = .45f, Solid = 1.1f, Rim = 2, Gain = .8f, Period = 14 };

    [Creature]
    static void Shade(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 190, 180);

        // a cloak that stands by itself
        var cloak = Shape.Closed("""
            300,20* 360,60 410,130 430,220 500,290 560,400 580,540 600,700* 0,700* 20,540 40,400 100,290 170,220 190,130 240,60
            """);
        p.Part(Shape.Fur(cloak, 30, 40, 80, 3, at => at.Y > 260 ? 1 : 0),
            Cloth with { Crease = "300,30 210,140 180,260 | 150,330 110,480 90,690 | 450,330 490,480 510,690" });
        p.Flat("300,90* 360,140 384,230 372,330 340,430 310,640* 290,640* 260,430 228,330 216,230 240,140", Ink);
        p.Eyes(EyeKind.Glow, 300, 232, 42, 1, -10, colour: p.Inks.Light);

        p.BothSides(mirror => LongHand(p, mirror));
    }

    static void LongHand(Print p, bool mirror)
    {
        var finger = new Cut { Lift = .12f, Rim = mirror ? 1.2f : 2, Bend = 1, Period = 11, Halo = 5 };
        p.Limb("""
            190,430,15 240,380,13 262,300,10 250,220,0 | 170,420,15 196,350,13 206,260,10 190,170,0 |
            146,424,15 146,350,13 142,270,10 120,190,0 | 126,440,14 100,380,12 84,320,9 60,270,0 |
            120,470,14 80,450,12 50,410,9 30,360,0
            """, finger);
        p.Part("116,486 112,440 140,414 180,416 202,440 196,490 176,540 180,700 120,700 134,540",
            finger with { Gain = .7f, Lift = .04f, Crease = "134,430 140,470 150,520 | 178,430 172,470 164,520" });
    }

    [Creature]
    static void LanternEater(Print p)
    {
        p.Backdrop(Inks.Undead, 330, 186, 184);
        p.Place(24, 66, .88f);

        var body = Shape.Closed("300,50 420,70 510,160 550,290 540,440 620,800* -60,800* 60,440 50,290 90,160 180,70");
        p.Part(Shape.Fur(body, 40, 36, -70, 5, at => at.Y < 400 ? 1 : 0), Cloth with { Rim = 1.6f });
        p.Part("300,170 420,200 480,300 460,430 380,520 300,540 220,520 140,430 120,300 180,200", new Cut { Lift = .2f, Solid = .8f });
        p.Flat("300,196 404,224 456,306 438,416 366,494 300,510 234,494 162,416 144,306 196,224", Ink);
        p.Flat("300,236 376,256 420,320 404,400 350,460 300,472 250,460 196,400 180,320 224,256", p.Inks.Ground);
        p.Flat(Shape.Teeth("150,330 180,250 240,210 300,200 360,210 420,250 450,330", 11, 50, .7f, 3), p.Inks.Light);
        p.Flat(Shape.Teeth("446,390 410,450 360,492 300,504 240,492 190,450 154,390", 10, 46, .7f, 5), p.Inks.Light);
        Lantern(p);

        p.Eyes(EyeKind.Glow, 300, 130, 104, .9f, -10, colour: Eyes);
    }

    static void Lantern(Print p)
    {
        p.Flat(Shape.Circle(300, 360, 74), p.Inks.Accent);
        p.Flat("256,300* 344,300* 356,420* 244,420*", Ink);
        p.Flat("266,312* 334,312* 344,410* 256,410*", Amber);
        p.Flat("300,322* 316,356 320,384 300,402 280,384 286,356", Light);
        p.Flat("250,300* 300,266* 350,300* 350,310* 250,310* | 240,416* 360,416* 360,432* 240,432*", Ink);
        p.Ink("300,320 300,360 300,412", 8);
    }

    [Creature]
    static void FellBeast(Print p)
    {
        p.Backdrop(Inks.Undead, 290, 176, 184);

        // it comes down on us with its wings spread from edge to edge
        p.BothSides(mirror => SpreadWing(p, mirror));
        const string neck = "330,226,50 372,300,52 366,390,62 326,500,88 300,740,170";
        p.Flat(Shape.Teeth(Shape.SideOf(neck, inset: 6), 8, -44, .8f, 4, .1f), Ink);
        p.Limb(neck, new Cut { Bend = 1.1f, Solid = .85f, Period = 15, Rim = 1.8f, Halo = 7 });
        ToothyHead(p);
    }

    /// <summary>Both jaws are mostly teeth.</summary>
    static void ToothyHead(Print p)
    {
        using var _ = p.Place(340, 240, .8f, 14);
        p.Part("60,40* 40,110 -50,120 -130,126 -200,136 -240,120* -190,84 -120,56 -40,40", new Cut { Solid = .8f, Halo = 7 });
        p.Flat("40,20* -40,60 -140,80 -240,120* -220,0 -260,-60* -120,-30 0,-30", Mouth);
        p.Flat(Shape.Teeth("-20,44 -110,62 -180,90 -232,114", 6, 50, .74f, 3), p.Inks.Light);
        p.Flat(Shape.Teeth("-262,-50 -180,-30 -90,-14 0,0", 6, 60, .74f, 5), p.Inks.Light);
        p.Part("""
            -290,-56* -286,-96 -220,-116 -150,-122 -110,-170 -40,-190 40,-170 100,-110 116,-20 80,70* 30,20 -20,0 -100,-14 -190,-30 -270,-48
            """, new Cut { Solid = .8f, Rim = .6f, Halo = 7, Crease = "-260,-74 -180,-76 -110,-60" });
        p.Limb("50,-110,30 120,-150,22 170,-170,14 210,-230,0", new Cut { Lift = .1f, Bend = 1.1f, Rim = 1.6f, Halo = 6 });
        p.Eye(EyeKind.Glow, -54, -86, 1.24f, 6, colour: Amber);
        p.Part("-140,-118* -90,-160 -20,-160 60,-120* -10,-124 -80,-112", new Cut { Lift = .16f, Halo = 5 });
    }

    /// <summary>Skin between long fingers, thin enough for the moon to shine through.</summary>
    static void SpreadWing(Print p, bool mirror)
    {
        var skin = new Cut
        {
            Fill = p.Inks.Ground, Glow = p.Inks.Accent, Bevel = 40, Lift = .2f, Solid = 1.2f, Rim = 0, Halo = 7, Period = 15,
        };
        p.Part("40,400* 110,260 176,70* 250,80 340,130* 296,210 310,300* 272,316 256,400* 206,380 176,450* 130,420 80,480*", skin);
        var bone = new Cut { Lift = .12f, Rim = mirror ? 1 : 2, Halo = 5, Period = 11 };
        p.Limb("176,70,10 260,90,8 340,132,5 | 176,70,10 250,170,8 310,302,3 | 174,74,10 226,230,8 256,402,2 | 172,78,10 186,260,8 176,454,2", bone);
        p.Limb("50,410,28 100,290,22 146,170,18 178,66,12", bone);
        p.Part("164,74* 150,20 186,-14* 184,26 194,70*", bone with { Lift = .3f });
    }
}
