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
        foreach (var blade in new[]
        {
            "90,700,14 96,560,12 60,440,9 -10,360,0", "200,700,14 210,560,12 250,470,9 300,430,0",
            "510,700,14 500,580,12 430,500,9 380,480,0",
        })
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

        // a ruff of down
        var down = Shape.Closed("180,720* 160,560 150,440 200,370 300,350 400,370 450,440 440,560 420,720*");
        p.Part(Shape.Fur(down, 54, 34, -90, 3), new Cut { Lift = .24f, Solid = 1.1f, Halo = 6, Rim = 1.6f });

        p.Part("300,150 356,170 382,236 376,310 346,380 300,430 254,380 224,310 218,236 244,170",
            new Cut { Lift = .34f, Rim = 1.6f, Halo = 6 });
        p.Flat("226,270* 250,254 290,292* 264,308 236,298 | 374,270* 350,254 310,292* 336,308 364,298", Ink);
        p.Flat("234,273* 252,263 280,291* 262,299 242,291 | 366,273* 348,263 320,291* 338,299 358,291", Eyes);
        p.Flat(Shape.Oval(258, 281, 7, 11).With(Shape.Oval(342, 281, 7, 11)), Ink);
        p.Ink("220,254 244,236 288,264 | 380,254 356,236 312,264", 9);
        p.Ink("302,300 294,338 304,344", 7);
        p.Flat("272,372* 290,362 300,367 310,362 328,372* 300,388", Blood);

        // hair parted over the brow
        p.Part("300,176* 262,196 236,240 222,320* 200,270 204,190 240,136 300,118 360,136 396,190 400,270 378,320* 364,240 338,196",
            new Cut { Angle = 70, Bend = .3f, Solid = 1.1f, Rim = 2, Period = 11, Halo = 4 });
    }

    static void Wing(Print p, bool mirror)
    {
        using var _ = p.Place(300, 0, 1, 0, mirror);
        var wing = new Cut { Fill = p.Inks.Ground, Bevel = 50, Solid = .9f, Rim = mirror ? 1.2f : 2, Halo = 6, Lift = mirror ? 0 : .1f };
        p.Part("20,400* 120,380 220,410 256,500 210,620 60,640*", wing);
        p.Part("10,360* 60,230 150,120 284,50* 290,180 262,290 200,400 100,430*",
            wing with { Crease = "30,350 150,200 270,80 | 30,370 160,320 262,250" });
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
