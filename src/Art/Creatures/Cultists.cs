using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Cultists
{
    static readonly Cut Cloth = new() { Bend = .4f, Solid = 1.1f, Rim = 1.8f, Gain = .85f };
    static readonly Cut Skin = new() { Lift = .3f, Solid = .65f, Rim = 1.5f };

    [Creature]
    static void Acolyte(Print p)
    {
        p.Backdrop(Inks.Goblin, 320, 190, 172);

        // robe with its hood thrown back
        p.Part("100,420 180,350 320,330 460,350 540,420 560,500 320,540 80,500", Cloth with { Gain = .5f });
        p.Part("250,340 390,340 400,470 320,520 240,470", Skin with { Lift = .1f });

        // ears, shaven head
        p.Part("200,210* 168,200 160,240 176,290 208,300*", Skin);
        p.Part("440,210* 472,200 480,240 464,290 432,300*", Skin with { Lift = .1f, Rim = 2 });
        p.Part("320,54 400,72 444,130 448,210 432,290 400,360 360,404 320,414 280,404 240,360 208,290 192,210 196,130 240,72",
            Skin with { Crease = "214,280 250,320 262,370 | 426,280 390,320 378,370", CreaseWidth = 7 });

        p.Eye(EyeKind.Human, 264, 232, .95f);
        p.Eye(EyeKind.Human, 376, 232, .95f, mirror: true);
        p.Flat("320,220* 350,286 344,310 320,316*", Ink);
        p.Ink("296,306 306,318 322,312", 8);
        p.Ink("276,356 300,350 320,356 342,350 364,356", 11);

        // the sign on its brow, still wet
        p.Flat(Shape.Ring(320, 136, 38, 26), Blood);
        p.Flat("310,84* 330,84* 326,190* 328,206 320,214 312,206 314,190*", Blood);

        // folds of the robe over the shoulders
        p.Part("320,560* 240,500 160,440 90,430 10,520 -20,700* 330,700*", Cloth with { Crease = "160,450 150,540 110,640" });
        p.Part("320,560* 400,500 480,440 550,430 630,520 650,700* 330,700*", Cloth with { Rim = 2, Crease = "480,450 490,540 520,640" });

        // candle
        p.Part("176,480* 232,476* 236,640* 172,640*", new Cut { Lift = .4f, Halo = 6 });
        p.Flame(204, 474, .8f);
    }

    [Creature]
    static void MaskedPreacher(Print p)
    {
        p.Backdrop(Inks.Goblin, 300, 200, 172);
        p.Part("60,700* 90,520 170,420 300,390 430,420 510,520 540,700*", Cloth with { Gain = .6f });

        // pointed hood
        p.Part("300,-30* 336,50 392,140 440,250 466,370 476,440 420,500 300,520 180,500 124,440 134,370 160,250 208,140 264,50",
            Cloth with { Lift = .16f, Crease = "296,0 230,130 166,300" });
        using (p.Place(300, 310)) DrawSmilingMask(p);

        // the book
        p.Part("300,520* 200,490 90,500* 70,640* 300,680*", new Cut { Lift = .4f, Bevel = 30, Halo = 7 });
        p.Part("300,520* 400,490 510,500* 530,640* 300,680*", new Cut { Lift = .2f, Bevel = 30, Halo = 7 });
        foreach (int y in new[] { 540, 566, 592 })
        {
            p.Limb($"60,{y + 10},15 100,{y - 2},14 134,{y},11", Skin with { Halo = 5 });
            p.Limb($"540,{y + 10},15 500,{y - 2},14 466,{y},11", Skin with { Halo = 5 });
        }
    }

    /// <summary>It hangs round (0, 0).</summary>
    static void DrawSmilingMask(Print p)
    {
        p.Part("0,-140 80,-130 108,-76 100,14 66,94 0,136 -66,94 -100,14 -108,-76 -80,-130",
            new Cut { Puff = .4f, Lift = .44f, Solid = .62f, Rim = 1.6f, Halo = 9 });
        p.Flat("-88,-54* -54,-94 -12,-54* -50,-42 | 88,-54* 54,-94 12,-54* 50,-42", Ink);
        p.Flat(Shape.Circle(-48, -62, 14), Eyes);
        p.Flat(Shape.Circle(48, -62, 14), Eyes);
        p.Ink("-96,-94 -54,-120 -14,-98 | 96,-94 54,-120 14,-98", 12);
        p.Ink("4,-54 -14,0 6,8", 10);
        p.Flat(Shape.Circle(-64, 2, 24), Blood);
        p.Flat(Shape.Circle(66, 2, 24), Blood);
        p.Flat("-72,34* -38,56 0,62 38,56 72,34* 44,90 0,104 -44,90", Ink);
    }

    [Creature]
    static void Summons(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 200, 0);

        // a door of light, and who waits behind it
        const string door = "190,350* 190,130 226,44 300,16 374,44 410,130 410,350*";
        p.Flat(door, p.Inks.Glow, 12);
        p.Flat(door, Light);
        p.Flat("""
            300,110 330,118 346,136* 380,110 372,50* 404,110 384,168 350,186* 348,220 330,250* 380,270 410,310* 410,350* 190,350*
            190,310* 220,270 270,250* 252,220 250,186* 216,168 196,110 228,50* 220,110 254,136* 270,118
            """, Ink);
        p.Flat("264,172* 282,176 294,190* 274,190 | 336,172* 318,176 306,190* 326,190", BossEyes);
        var wing = new Cut { Fill = Blood, Light = p.Inks.Glow, Glow = p.Inks.Glow, Bevel = 24, Halo = 8, Rim = 0 };
        p.Part("182,350* 182,130 160,60 80,10* 80,410*", wing);
        p.Part("418,350* 418,130 440,60 520,10* 520,410*", wing);

        foreach (var (x, y, turn) in new[] { (150, 590, -10), (50, 500, -16) })
        {
            p.RaisedArm(x, y, Cloth, .74f, turn);
            p.RaisedArm(600 - x, y, Cloth, .74f, -turn, mirror: true);
        }
        Horn(p);
    }

    static void Horn(Print p)
    {
        var horn = new Cut { Lift = .24f, Halo = 8, Rim = 1.8f, Bend = 1 };
        using var _ = p.Place(42, 130, .86f);
        p.Limb("150,300,62 190,380,52 280,430,40 380,420,27 450,360,16 480,290,9", horn);
        p.Flat(Shape.Oval(146, 288, 62, 32).Turned(-24, 146, 288), Ink);
    }
}
