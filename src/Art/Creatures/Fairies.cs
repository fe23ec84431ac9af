using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Fairies
{
    [Creature]
    static void FenWisp(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 236, 190);

        var flame = Shape.Closed("""
            350,14* 326,70 372,130 420,180 462,130* 466,210 490,290 460,400 380,460 300,474 220,460 140,400 112,300
            130,220 106,140* 170,180 216,150 250,90 282,60
            """);
        p.Flat(flame, Ink, 7);
        p.Flat(flame, p.Inks.Light);
        p.Flat("326,110* 322,160 372,214 420,290 404,370 360,420 300,438 240,420 196,370 180,290 226,220 280,170", Ink);

        // a wicked little face
        p.Flat("204,256* 250,262 286,300* 250,318 216,300 | 396,256* 350,262 314,300* 350,318 384,300", Eyes);
        p.Flat("246,270* 256,290 246,314* 236,290 | 354,270* 364,290 354,314* 344,290", Ink);
        p.Flat("208,334* 250,356 300,362 350,356 392,334* 376,384 340,412 300,420 260,412 224,384", p.Inks.Light);
        p.Ink("226,366 260,384 300,388 340,384 374,366", 8);
        p.Ink("250,352 252,380 260,408 | 284,358 286,390 288,416 | 316,358 314,390 312,416 | 350,352 348,380 340,408", 8);

        Reeds(p);
    }

    static void Reeds(Print p)
    {
        p.Flat("-20,700* -20,570* 120,548 300,560 480,546 620,566* 620,700*", Ink);
        var leaf = new Cut { Rim = 1.8f, Gain = .8f, Halo = 3 };
        foreach (var (x, top, lean) in new[] { (40, 150, -10), (150, 320, 14), (470, 340, -8), (556, 190, 8) })
        {
            p.Limb($"{x - lean},700,8 {x},{top + 200},7 {x + lean},{top},6 {x + lean * 2},{top - 60},0", leaf);
            p.Limb($"{x + lean * .4f},{top + 96},17 {x + lean},{top + 10},17", leaf);
        }
        foreach (var blade in new[] { "90,700,14 96,560,12 60,440,9 -10,360,0", "200,700,14 210,560,12 250,470,9 300,430,0", "510,700,14 500,580,12 430,500,9 380,480,0" })
            p.Limb(blade, leaf);
    }

    [Creature]
    static void MothQueen(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 176, 172);
        Wing(p, mirror: true);
        Wing(p, mirror: false);
        Antenna(p, mirror: true);
        Antenna(p, mirror: false);

        var down = Shape.Closed("190,700* 170,560 210,440 250,380 350,380 390,440 430,560 410,700*");
        p.Part(Shape.Fur(down, 46, 34, 90, 3), new Cut { Lift = .2f, Solid = 1, Halo = 6 });

        p.Part("300,140 366,158 398,226 390,310 356,396 300,456 244,396 210,310 202,226 234,158",
            new Cut { Lift = .34f, Rim = 2, Halo = 6, Crease = "226,330 256,370 270,420 | 374,330 344,370 330,420" });
        p.Flat("212,250* 250,240 290,300* 262,324 226,304 | 388,250* 350,240 310,300* 338,324 374,304", Ink);
        p.Flat("224,260* 250,254 278,300* 258,312 234,296 | 376,260* 350,254 322,300* 342,312 366,296", Eyes);
        p.Flat(Shape.Oval(255, 284, 9, 13).With(Shape.Oval(345, 284, 9, 13)), Ink);
        p.Ink("300,310 290,350 302,358", 8);
        p.Flat("266,392* 288,380 300,386 312,380 334,392* 300,414", Ink);
    }

    static void Wing(Print p, bool mirror)
    {
        using var _ = p.Place(300, 0, 1, 0, mirror);
        var wing = new Cut { Fill = p.Inks.Ground, Bevel = 50, Solid = .9f, Rim = mirror ? 1.2f : 2, Halo = 6, Lift = mirror ? 0 : .1f };
        p.Part("20,400* 120,380 220,410 256,500 210,620 60,640*", wing);
        p.Part("10,360* 60,230 150,120 284,50* 290,180 262,290 200,400 100,430*", wing with { Crease = "30,350 150,200 270,80 | 30,370 160,320 262,250" });
        p.Flat(Shape.Teeth("278,66 280,180 252,284 196,388", 6, 36, .9f), Ink);
        foreach (var (x, y, size) in new[] { (186, 220, 1.15f), (170, 490, .8f) })
        {
            p.Flat(Shape.Circle(x, y, 50 * size), Ink);
            p.Flat(Shape.Circle(x, y, 41 * size), p.Inks.Light);
            p.Flat(Shape.Circle(x, y, 30 * size), Ink);
            p.Flat(Shape.Circle(x, y, 17 * size), p.Inks.Accent);
        }
    }

    static void Antenna(Print p, bool mirror)
    {
        using var _ = p.Place(300, 0, 1, 0, mirror);
        const string stem = "22,180,9 40,110,11 90,56,10 176,36,0";
        p.Part(Shape.Fur(Shape.Tube(stem), 46, 15, mirror ? -60 : -50, 4), new Cut { Lift = .14f, Rim = 2 });
        p.Limb(stem, new Cut { Lift = .3f, Halo = 2, Period = 10 });
    }
}
