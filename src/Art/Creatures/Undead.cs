using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Undead
{
    [Creature]
    static void Vampire(Print p)
    {
        p.Backdrop(Inks.Undead, 302, 196, 172);

        // collar from inside, neck
        var lining = new Cut { Fill = Rgb(0x6A151A), Light = Rgb(0xD8402E), Glow = Rgb(0xD8402E), Rim = 0, Bevel = 60, Gain = .9f };
        p.Part("""
            120,130* 150,300 210,440 300,520 390,440 450,300 486,124*
            520,330 500,480 420,600 180,600 96,480 84,320
            """, lining);
        p.Part("250,380 350,380 362,500 300,560 240,500", new Cut { Gain = .2f });
        PaleHead(p);
        HungryFace(p);
        ClaspedCloak(p);
    }

    static void PaleHead(Print p)
    {
        // ears, then the face: pale, so the light reaches far around it
        p.Part("226,262* 196,222 176,150* 220,190 240,236*", new Cut { Halo = 3, Lift = .15f });
        p.Part("376,262* 406,220 428,148* 382,190 362,236*", new Cut { Halo = 3, Lift = .1f, Rim = 1.5f });
        p.Part("""
            302,120 362,140 390,210 388,290 368,356 348,410 330,446 304,458
            276,446 256,410 234,360 214,292 212,210 240,140
            """, new Cut
        {
            Angle = 60, Lift = .34f, Rim = 1.3f, Crease = "236,304 256,350 266,396 | 368,304 348,350 338,396", CreaseWidth = 8,
        });

        // hair, combed back from a widow's peak
        p.Part("""
            304,222* 282,186 250,170 226,200 214,262* 196,200 214,128 256,92 304,82
            352,92 394,128 408,200 388,262* 378,200 356,170 324,186
            """, new Cut { Angle = 95, Gain = .75f, Solid = 1.2f, Rim = 1.5f });
    }

    static void HungryFace(Print p)
    {
        // the far side of the nose lies in ink
        p.Flat("304,240* 350,276 346,318 322,344* 304,338*", Ink);
        p.Ink("284,336 292,348 306,342", 7);

        // sockets, eyes, brows
        p.Flat("222,268* 244,244 296,262* 282,292 250,296 | 382,268* 360,244 310,262* 324,292 356,296", Ink);
        p.Flat("236,272* 258,260 286,272* 264,284 | 368,272* 346,260 318,272* 340,284", VampireEyes);
        p.Flat("262,264 266,272 262,281 258,272 | 342,264 346,272 342,281 338,272", Ink);
        p.Ink("214,236 250,232 300,266 | 390,236 354,232 304,266", 17);

        // mouth with two fangs, a drop of blood
        p.Flat("256,370* 282,360 304,367 326,360 350,370* 330,392 304,398 276,392", Mouth);
        p.Flat("264,367* 273,402* 284,364* | 324,364* 335,402* 344,367* | 286,365* 304,371 322,365* 304,377", p.Inks.Light);
        p.Flat("271,398 277,408 278,426 273,434 267,426 267,410", Inks.Boss.Accent);
    }

    static void ClaspedCloak(Print p)
    {
        p.Part("84,320* 110,440 190,540 292,610 300,700* -20,700* 10,560", new Cut
        {
            Angle = 62,
            Bend = .5f,
            Gain = .8f,
            Bevel = 70,
            Crease = "110,440 100,540 70,640 | 190,540 180,600 160,660",
        });
        p.Part("520,320* 496,440 412,540 304,610 300,700* 640,700* 590,560",
            new Cut { Angle = 10, Bend = .4f, Gain = .8f, Bevel = 70, Rim = 1.5f });
        p.Part("272,560 300,548 328,560 330,596 300,612 270,596", new Cut { Light = Rgb(0xFF8A5A), Glow = Inks.Boss.Accent });
    }

    [Creature]
    static void Banshee(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 196, 176);

        // hair, torn to both sides by her own voice
        var hair = Shape.Closed("""
            300,56* 230,60 150,70 80,44 0,-6* 20,60 90,118 60,140 -20,110* 20,190 96,214 50,236 -20,220*
            20,300 110,310 70,350 20,350* 60,400 130,396 230,350 300,300*
            """);
        var flowing = new Cut { Bend = .25f, Solid = 1.1f, Rim = 2 };
        p.Part(hair, flowing with { Angle = 12, Lift = .14f, Crease = "270,130 160,130 60,100 | 250,250 160,270 50,240" });
        p.Part(hair.Stretched(-1, 1, 300),
            flowing with { Angle = -12, Lift = .06f, Crease = "330,130 440,130 540,100 | 350,250 440,270 550,240" });

        // a thin neck in a shroud
        p.Limb("300,430,44 300,500,38 300,620,56", new Cut { Gain = .8f });
        p.Part("60,700* 110,580 200,520 300,570 400,520 490,580 540,700*",
            new Cut { Bevel = 60, Gain = .8f, Solid = 1, Rim = 1.8f, Crease = "230,530 210,600 190,680 | 370,530 390,600 410,680" });
        p.Part("300,80 370,100 404,170 400,250 384,340 356,430 300,478 244,430 216,340 200,250 196,170 230,100",
            new Cut { Lift = .36f, Rim = 1.5f, Crease = "216,280 240,340 244,410 | 384,280 360,340 356,410" });

        // eyes that ran out long ago, the scream
        p.Flat("206,222* 236,184 284,206* 280,244 240,254 | 394,222* 364,184 316,206* 320,244 360,254", Ink);
        p.Flat("228,250* 244,252* 240,330* 232,350* | 372,250* 356,252* 360,330* 368,350*", Ink);
        p.Flat(Shape.Circle(248, 222, 13), p.Inks.Light);
        p.Flat(Shape.Circle(352, 222, 13), p.Inks.Light);
        p.Flat("300,290 340,310 352,370 334,436 300,454 266,436 248,370 260,310", Ink);
        p.Flat(Shape.Teeth("262,318 300,298 338,318", 6, 22, .8f, 3), p.Inks.Light);
    }
}
