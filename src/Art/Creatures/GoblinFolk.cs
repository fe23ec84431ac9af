/*
 * Paints three goblin cards: a grinning one with lurkers behind it, a boar rider, and a thief with
 * a sack. Goblins is put together from private helpers called from the farthest layer to the
 * nearest, while GoblinRaiders relies mostly on ready heads and a blade that Print provides.
 * GoblinSneak is drawn in one run, from the sack on its back to the finger before its mouth.
 * Shapes hide the ends of those beneath them, so moving a call can lay bare a root or a seam.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class GoblinFolk
{
    [Creature]
    static void Goblins(Print p)
    {
        p.Backdrop(Inks.Goblin, 318, 214, 172);

        // The lurkers come first and stay behind everything else. The farther one is smaller, .66
        // against .8, and leans the other way.
        Lurker(p, 508, 392, .8f, 10);
        Lurker(p, 170, 420, .66f, -12);

        // ears
        p.Part("250,200 170,190 96,146 26,70* 36,180 62,222* 92,238 96,262* 150,300 240,322",
            new Cut { Crease = "236,270 150,232 60,124", CreaseWidth = 8 });
        // The ears start inside the outline of the head, which is drawn later and hides their
        // roots.
        p.Part("380,200 450,186 520,138 586,56* 578,170 552,212* 528,226 520,250* 460,300 384,320",
            new Cut { Lift = .12f, Rim = 1.6f, Crease = "400,268 480,226 566,104", CreaseWidth = 8 });

        RaggedShoulders(p);
        GrinningHead(p);
        KnifeInFist(p);
    }

    /// <summary>With a string of teeth.</summary>
    static void RaggedShoulders(Print p)
    {
        var rags = Shape.Closed("40,700* 70,580 150,490 250,440 390,440 486,476 556,560 590,700*");
        p.Part(Shape.Fur(rags, 24, 38, 80, 3), new Cut
        {
            Gain = .62f,
            Rim = 1.4f,
            Bend = .5f,
            Solid = 1,
            Bevel = 60,
            Crease = "180,480 170,560 130,660 | 250,500 256,580 236,680 | 450,490 480,580 486,680",
        });
        p.Ink("170,500 240,566 320,584 400,566 476,498", 7, p.Inks.Accent);
        // The teeth follow the string a little lower, 320,586 under 320,584 for example, so shift
        // both lists together.
        p.Flat(Shape.Teeth("196,524 250,570 320,586 400,568 456,518", 6, 40, .45f, 2), p.Inks.Light);
    }

    static void GrinningHead(Print p)
    {
        // head, grin, lower lip
        p.Part("""
            312,104 386,124 430,180 442,256 428,330 394,404 346,462 306,480
            266,462 222,404 192,330 182,256 196,184 240,124
            """, new Cut { Angle = 60, Solid = .75f, Rim = 1.6f });
        p.Flat("196,346* 250,376 312,384 374,372 432,336* 416,400 368,440 306,452 246,434 208,396", Mouth);
        p.Flat(Shape.Teeth("206,356* 250,378 312,386 374,374 424,346*", 10, 25, .88f, 4, .2f, fangs: true), p.Inks.Light);
        // The lower row is listed from right to left, against the upper row, which makes its teeth
        // stand up and not hang down.
        p.Flat(Shape.Teeth("412,400* 366,436 306,448 248,432 212,398*", 9, 20, .82f, 6, .2f, fangs: true), p.Inks.Light);
        // The upper edge of the lip runs along the line of the lower teeth and covers their roots,
        // so it has to follow them.
        p.Part("208,394* 246,432 306,450 368,438 416,398* 400,448 352,494 304,512 256,492 218,446", new Cut { Halo = 3 });

        // cheeks, eyes, brow
        p.Part("188,300 226,288 266,310 262,350 232,370 198,350", new Cut { Halo = 3 });
        p.Part("438,292 398,286 354,310 362,350 394,366 430,340", new Cut { Halo = 3, Gain = 0, Rim = 2 });
        // One string holds both eyes, parted by the bar. Socket, eye colour and pupil are stacked
        // in that order, and the brow then trims them from above.
        p.Flat("200,256* 236,244 284,284* 250,298 216,288 | 424,252* 388,242 338,284* 372,296 406,284", Ink);
        p.Flat("210,260* 240,254 276,284* 246,288 222,280 | 414,256* 384,252 346,284* 374,287 400,276", Eyes);
        p.Flat("246,258 252,272 246,288 240,272 | 378,256 384,270 378,286 372,270", Ink);
        p.Part("178,232* 206,196 262,208 310,256* 360,206 414,194 444,228* 398,240 346,278 312,300 276,280 226,246",
            new Cut { Lift = .1f });

        // the long nose hangs towards the fire
        p.Part("296,256* 326,254* 342,300 350,344 332,374 296,380 266,398 226,436* 228,392 250,340 280,292",
            new Cut { Angle = -35, Halo = 6, Lift = .2f, Solid = .7f, Rim = 1.4f });
        // A short stroke on the nose, so it must follow the nose.
        p.Ink("304,378 312,360 334,356", 10);
    }

    static void KnifeInFist(Print p)
    {
        // Blade, guard and fist are drawn in this order, so that the guard covers the foot of the
        // blade and the hand closes over the grip.
        p.Part("98,556* 74,470 66,400 84,296* 114,366 106,390* 130,430 118,452* 142,500 142,556*",
            new Cut { Puff = .5f, Lift = .12f, Rim = 1.4f });
        // No Cut is given here, so the guard takes whatever Part uses by default.
        p.Part("64,548* 176,538* 178,566* 68,578*");
        p.Part("70,590 100,568 150,566 184,588 192,640 160,700 90,700 62,640",
            new Cut { Crease = "66,600 110,606 184,598 | 64,634 110,640 188,632", Gain = .8f });
    }

    /// <summary>Ears and eyes in the dark.</summary>
    static void Lurker(Print p, float x, float y, float scale, float turn)
    {
        // Ears and eyes are drawn around 0,0 and so move, shrink and tilt as one. Disposal at the
        // end of the method keeps the second lurker from being placed inside the first.
        using var _ = p.Place(x, y, scale, turn);
        p.Part("-50,-60 0,-84 50,-60 90,-84 130,-150* 124,-70 96,-20 60,10 60,120 -60,120 -60,10 -96,-20 -124,-70 -130,-150* -90,-84",
            new Cut { Gain = 0, Rim = 1.8f });
        p.Eyes(EyeKind.Slit, 0, -8, 28, .54f, -12);
    }

    [Creature]
    static void GoblinRaiders(Print p)
    {
        p.Backdrop(Inks.Goblin, 392, 160, 170);

        // the rider looks over one ear, his spear over the other
        p.Blade(BladeKind.Spear, 232, 262, .86f, -16);
        p.Part("340,330* 360,250 420,190 500,200 570,270 600,420*", new Cut { Gain = .5f, Rim = 1.8f });
        p.GoblinHead(GoblinMood.Sly, 424, 132, .96f, 12);
        p.BoarHead(288, 366, 1.2f);
    }

    [Creature]
    static void GoblinSneak(Print p)
    {
        p.Backdrop(Inks.Goblin, 380, 180, 180);

        // the sack, larger than the thief
        p.Part("250,330 226,220 270,110 360,40 480,44 570,130 604,270 570,420 440,480 300,450",
            new Cut
            {
                Fill = p.Inks.Ground, Bend = .45f, Solid = 1, Rim = 2, Gain = .9f, Halo = 6,
                Crease = "300,150 290,230 270,300 | 480,70 530,200 520,380",
            });
        // A patch filled with the same Ground as the sack, so only its edge, lift and stitches set
        // it apart.
        p.Part("376,110* 470,100* 480,190* 386,200*", new Cut { Fill = p.Inks.Ground, Bevel = 14, Halo = 5, Lift = .1f });
        // Stitches must straddle the edges of the patch: the first runs from x 366 to 392 across
        // the left edge near 376. The next call does the same for top and bottom.
        p.Ink("366,130 392,132 | 364,174 394,172 | 466,122 492,120 | 468,168 496,166", 8);
        p.Ink("404,96 404,120 | 444,92 446,118 | 412,190 412,214 | 452,184 454,208", 8);
        p.Part("110,700* 150,560 250,450 420,420 540,500 600,700*",
            new Cut { Gain = .65f, Rim = 1.6f, Solid = 1, Crease = "330,470 300,570 280,690" });

        // ear laid back, head stuck forward
        p.Part("280,280 350,240 440,220 574,250* 520,300 480,316* 470,340* 400,386 310,400",
            new Cut { Lift = .2f, Rim = 1.6f, Halo = 6, Crease = "310,340 400,300 540,262", CreaseWidth = 8 });
        // The head covers the root of the ear laid back behind it.
        p.Part("226,190 300,206 346,270 350,350 316,430 250,480 180,474 130,420 116,330 150,236",
            new Cut { Solid = .75f, Halo = 6, Lift = .1f, Rim = 1.6f });
        p.Flat("126,404* 180,420 270,392* 240,446 180,458", Mouth);
        p.Flat(Shape.Teeth("136,408 180,422 262,398", 6, 20, .8f, 3), p.Inks.Light);
        // The far eye is mirrored and drawn at .84 against 1 for the near one, which turns the
        // head away a little.
        p.Eye(EyeKind.Slit, 158, 300, .84f, 16, mirror: true);
        p.Eye(EyeKind.Slit, 272, 292, 1, -12);
        p.Part("124,268* 160,246 206,290 250,256 316,246* 270,276 230,306 206,320 180,300", new Cut { Lift = .16f, Halo = 4 });
        p.Part("190,290* 222,290* 238,340 236,376 200,394 160,400 130,430 96,470* 92,420 120,370 160,330",
            new Cut { Angle = -35, Halo = 6, Lift = .24f, Solid = .7f });

        // hush
        p.Limb("250,720,46 226,620,38 214,560,34", new Cut { Gain = .8f });
        // The fist sits at the end of the arm, at 212,568 over 214,560, and hides the cut end of
        // the limb.
        p.Hand(HandPose.Fist, 212, 568, .7f);
        // The raised finger is a limb of its own. It comes after mouth, teeth and nose because it
        // has to cross the lips, around 216,440.
        p.Limb("222,500,17 216,440,16 206,392,13", new Cut { Lift = .26f, Halo = 6, Solid = .7f });
    }
}
