using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Wolves
{
    [Creature]
    static void Wolf(Print p)
    {
        p.Backdrop(Inks.Beast, 404, 190, 172);
        p.Place(28, 2, .94f);

        // mane and shoulders, far ear
        var back = Shape.Closed("380,260 450,230 520,270 580,350 640,470 700,700* 250,700* 300,610 340,540 350,420");
        p.Part(Shape.Fur(back, 50, 52, 30, 5, at => at.Y < 560 ? 1 : .4f),
            new Cut { Angle = -38, Bend = .5f, Period = 16, Gain = .8f, Rim = 1.8f });
        p.Part("306,220* 304,140 334,62* 384,116 406,200*", new Cut { Angle = 75, Lift = .1f });

        OpenJaws(p);
        SnarlingHead(p);
    }

    static void OpenJaws(Print p)
    {
        // mouth and tongue
        p.Flat("84,360* 220,372 310,414 372,470* 320,520 134,482*", Mouth);
        p.Part("352,474 300,452 230,450 170,454 134,466 180,480 250,496 330,510",
            new Cut { Angle = 70, Fill = Tongue, Halo = 2, Gain = .6f });

        // lower jaw, teeth
        var jaw = Shape.Closed("104,474* 122,464 176,478 246,498 306,500 352,452* 440,480 440,580 360,594 280,560 196,526 122,500");
        p.Part(Shape.Fur(jaw, 36, 30, 50, 9, at => at.X > 280 && at.Y > 530 ? 1 : 0), new Cut { Angle = 25 });
        p.Flat("116,470* 121,438 112,412* 136,436 143,474* | 156,476* 161,460 171,480* | 176,480* 182,464 192,484*", p.Inks.Light);
        p.Flat("244,500* 252,474 264,501* | 270,502* 282,470 294,501*", p.Inks.Light);
        p.Flat("70,358* 74,378 83,362* | 83,362* 88,384 97,364* | 104,364* 107,404 119,438* 131,400 136,366*", p.Inks.Light);
        p.Flat("154,368* 161,388 171,370* | 182,372* 193,402 208,378* | 214,380* 228,414 244,390* | 250,394* 264,426 278,404*",
            p.Inks.Light);
    }

    static void SnarlingHead(Print p)
    {
        var head = Shape.Closed("""
            54,334 62,310 104,302 166,294 230,268 272,230 322,198 384,186 446,210 484,272 492,350 462,436 400,478*
            356,470 318,420 270,392 210,374 150,366 92,362 62,356
            """);
        p.Part(Shape.Fur(head, 60, 38, 35, 4, at => at.X > 430 || (at.X > 350 && at.Y > 440) ? 1 : 0), new Cut
        {
            Angle = 35,
            Solid = .85f,
            Gain = 1.05f,
            Rim = 1.3f,
            Crease = """
                86,328 146,326 206,306 | 140,304 172,316 184,340 | 184,294 214,306 228,334 |
                318,420 336,372 310,326 250,296 | 252,264 300,264 350,246
                """,
            CreaseWidth = 7,
        });

        // near ear, nose
        p.Part("358,226* 376,136 432,44* 492,140 496,262*", new Cut { Angle = 70, Rim = 2, Lift = .1f, Halo = 6 });
        p.Flat("386,208* 398,146 428,84* 438,140 424,214*", Ink);
        p.Part("50,336 56,306 82,296 106,308 98,330 74,346", new Cut { Halo = 2, Gain = .6f, Period = 9 });

        p.Eye(EyeKind.Slit, 272, 258, .86f, -12);
    }

    [Creature]
    static void WinterWolf(Print p)
    {
        p.Backdrop(Inks.Beast, 330, 190, 172);
        SKColor pale = Inks.Undead.Light, frost = Inks.Wizard.Accent;
        var white = new Cut { Light = pale, Glow = frost, Accent = frost, Rim = 1.8f, Solid = .8f, Lift = .16f };

        // chest and neck, icicles in the fur
        var neck = Shape.Closed("196,700* 190,560 210,440 240,360 300,290 440,250 520,330 560,450 600,560 640,700*");
        p.Part(Shape.Fur(neck, 60, 46, 110, 5), white with { Angle = 76, Bend = .4f, Solid = 1 });
        p.Flat("236,420* 246,520* 262,424* | 274,430* 286,560* 304,432* | 320,430* 330,510* 346,430*", frost);
        p.Flat("240,424* 246,506* 252,424* | 278,434* 285,540* 292,434* | 324,434* 329,496* 336,434*", pale);

        // frozen breath
        p.Flat(Shape.Gouges("150,90,44,30,12 156,120,24,100,14 168,152,50,172,12 160,58,100,-16,11"), frost);

        // the head is drawn level, then thrown back
        using var _ = p.Place(326, 270, 1.08f, 56);
        p.Part("10,-116* 30,-190 70,-236* 100,-170 90,-90*", white);
        var jaw = Shape.Closed("-162,46* -120,40 -60,46 40,30 110,60 80,130 0,140 -70,118 -130,92 -160,70");
        p.Part(Shape.Fur(jaw, 24, 26, 20, 2, at => at.X > -20 ? 1 : 0), white);
        p.Flat("-176,12* -80,22 20,30* -60,58 -156,50*", Mouth);
        p.Flat("-172,12* -166,40 -154,14* | -144,14* -136,32 -128,16* | -152,50* -144,24 -134,48*", pale);
        var head = Shape.Closed("""
            -200,-8 -200,-38 -170,-54 -110,-64 -76,-88 -40,-122 30,-138 100,-110 140,-30 120,50 50,70* -10,40 -90,24 -156,16 -190,10
            """);
        p.Part(Shape.Fur(head, 44, 32, 10, 4, at => at.X > 40 ? 1 : 0),
            white with { Lift = .22f, Crease = "-170,-4 -110,-10 -50,-40", CreaseWidth = 7 });
        p.Part("-210,-14 -206,-42 -178,-52 -160,-34 -172,-8 -196,0", new Cut { Halo = 3, Period = 9, Gain = .5f });
        p.Part("50,-110* 96,-170 160,-206* 164,-130 130,-50*", white with { Lift = .2f });
        p.Flat("-84,-46* -50,-72 -4,-62* -30,-40 -60,-36", Ink);
        p.Flat("-70,-47* -46,-62 -16,-58* -34,-45", Eyes);
    }
}
