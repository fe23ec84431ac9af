using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Cultists
{
    static readonly Cut Cloth = new() { Bend = .4f, Solid = 1.1f, Rim = 1.8f, Gain = .85f };
    static readonly Cut Skin = new() { Lift = .3f, Solid = .65f, Rim = 1.5f };

    [Creature]
    static void Acolyte(Print p)
    {
        p.Backdrop(Inks.Goblin, 420, 200, 172);
        p.Place(70, 4, .97f);
        p.Part("60,720* 90,560 170,470 260,420 380,420 470,470 550,560 580,720*",
            Cloth with { Gain = .6f, Crease = "420,470 470,560 480,690" });

        // the candle lights him from below
        p.Fire = new(90, 420);
        p.Part("250,350 390,350 400,460 320,520 240,460", Skin with { Lift = .1f });
        p.Part("204,190* 172,176 158,216 172,270 206,290*", Skin);
        p.Part("436,190* 468,176 482,216 468,270 434,290*", Skin with { Rim = 2.4f });
        p.Part("320,44 396,58 442,116 448,196 430,270 410,330 372,390 336,416 304,416 268,390 230,330 210,270 192,196 198,116 244,58",
            Skin with { Lift = .34f, Rim = 2 });
        p.Flat("326,214* 372,250 420,240 444,200 432,266 412,326 376,384 340,410* 350,340 344,296 330,290*", Ink);

        // eyes that have not slept for days
        p.BothSides(320, 0, mirror =>
        {
            p.Flat("14,226* 34,194 80,184 104,206* 96,244 60,262 28,252", Ink);
            p.Flat("26,226* 48,206 76,202 92,212* 82,236 56,244 38,240", mirror ? p.Inks.Light : p.Inks.Glow);
            p.Flat(Shape.Circle(58, 222, 10), Ink);
            p.Ink("6,206 40,172 108,170", 15);
        });
        p.Part("308,206* 330,206* 340,262 346,292 322,306 296,296 300,262", Skin with { Lift = .3f, Halo = 4 });
        p.Ink("280,354 302,346 320,352 340,346 362,354", 13);
        p.Ink("300,374 320,378 342,374", 7);
        p.Ink("226,284 248,310 262,352", 10);

        // the sign on its brow, still wet
        p.Flat(Shape.Ring(320, 116, 36, 23), Blood);
        p.Flat("309,64* 331,64* 328,160* 330,186 320,196 310,186 312,160*", Blood);

        CandleInHands(p);
    }

    /// <summary>He holds it beside his temple, so that half of him is light.</summary>
    static void CandleInHands(Print p)
    {
        p.Part("54,196* 128,190* 134,420* 60,420*", new Cut { Lift = .5f, Halo = 7, Solid = .5f });
        p.Part("46,200* 90,184 136,196* 132,246 116,226 106,280 92,230 76,240 62,252*", new Cut { Lift = .6f, Solid = .4f, Halo = 3 });
        p.Flame(94, 196, .86f, 6);
        p.Limb("120,760,84 110,600,62 98,450,44", Cloth with { Halo = 7, Lift = .06f });
        p.Hand(HandPose.Fist, 98, 420, .82f);
    }

    [Creature]
    static void MaskedPreacher(Print p)
    {
        p.Backdrop(Inks.Goblin, 320, 196, 180);
        p.Place(6, 24, .96f);

        // robe, and a hood as tall as a steeple
        p.Part("20,720* 50,580 130,490 230,440 400,440 490,490 560,580 590,720*",
            Cloth with { Gain = .7f, Crease = "170,500 140,600 120,700 | 450,500 480,600 490,700" });
        p.Part("372,-30* 330,30 420,150 462,270 470,380 430,470 320,510 210,470 166,380 176,270 220,150 290,40",
            Cloth with { Crease = "350,10 410,160 450,330 | 330,30 230,180 190,340" });
        p.Flat("320,120 390,180 426,280 420,380 370,450 320,466 270,450 218,380 214,280 250,180", Ink);
        SmilingMask(p);
        OpenBook(p);
    }

    /// <summary>Carved by somebody who had heard of joy.</summary>
    static void SmilingMask(Print p)
    {
        using var _ = p.Place(320, 290, 1.06f, 5);
        p.Part("0,-150 66,-136 96,-80 94,0 74,80 40,140 0,162 -40,140 -74,80 -94,0 -96,-80 -66,-136",
            new Cut { Angle = 84, Bend = .5f, Lift = .4f, Solid = .66f, Rim = 1.8f, Halo = 6, Puff = .8f });

        // eyes bent with laughter, and something behind them that does not laugh
        foreach (var side in new[] { -1, 1 })
        {
            p.Flat(Shape.Closed("12,-34* 30,-66 56,-72 84,-44* 58,-50 34,-44").Stretched(side, 1), Ink, 5);
            p.Flat(Shape.Oval(side * 46, -58, 9, 6), Eyes);
            p.Ink($"{side * 12},-88 {side * 44},-110 {side * 86},-78", 11);
            p.Ink($"{side * 74},20 {side * 62},62 {side * 48},92", 8);
        }
        p.Part("-12,-70* 12,-70* 16,-10 26,18 0,30 -26,18 -16,-10", new Cut { Lift = .4f, Halo = 5, Solid = .6f, Rim = 0 });
        p.Flat("-66,34* -38,62 0,70 38,62 66,34* 50,92 0,114 -50,92", Ink);
        p.Flat(Shape.Teeth("-54,52 -34,66 0,74 34,66 54,52", 6, 19, .9f, 3, .1f), p.Inks.Light);
        p.Ink("30,-146 22,-112 38,-92 30,-76", 8);
    }

    static void OpenBook(Print p)
    {
        var page = new Cut { Lift = .42f, Solid = .55f, Halo = 7, Rim = 0 };
        p.Part("300,540* 220,500 110,516* 84,700* 300,700*", page);
        p.Part("300,540* 380,500 490,516* 516,700* 300,700*", page with { Lift = .2f });
        p.Flat(Shape.Ring(204, 580, 30, 20).With(Shape.Box(199, 536, 10, 88)), Blood);
        p.Ink("340,546 400,532 460,538 | 342,572 402,558 462,564 | 344,598 404,584 464,590", 9);
        var finger = Skin with { Halo = 5 };
        foreach (var y in new[] { 540, 566, 592 })
        {
            p.Limb($"60,{y + 12},15 96,{y - 2},15 136,{y},12", finger);
            p.Limb($"540,{y + 12},15 504,{y - 2},15 464,{y},12", finger);
        }
    }

    [Creature]
    static void Summons(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 200, 0);

        // a door of light, and who waits behind it
        const string door = "160,520* 160,170 200,60 300,10 400,60 440,170 440,520*";
        p.Flat(door, Ink, 22);
        p.Flat(door, p.Inks.Glow, 11);
        p.Flat(door, Light);
        p.Flat("""
            300,128 326,132 340,148* 366,128 378,92 366,46* 404,92 396,158 350,184* 344,212 330,232* 380,250 412,300 420,360* 420,520*
            180,520* 180,360* 188,300 220,250 270,232* 256,212 250,184* 204,158 196,92 234,46* 222,92 234,128 260,148* 274,132
            """, Ink);
        p.Flat("264,170* 284,172 296,190* 274,192 | 336,170* 316,172 304,190* 326,192", BossEyes);

        // its wings stand open towards us
        var wing = new Cut
        {
            Fill = Blood, Light = p.Inks.Glow, Glow = p.Inks.Glow, Bevel = 26, Halo = 8, Rim = 0, Period = 15, Gain = .8f,
        };
        p.BothSides(() => p.Part("146,520* 146,170 158,90* 270,-20* 320,-20* 320,620*", wing));

        // black hands before the light, and the horn that called it
        p.Reach = 260;
        foreach (var (x, y, turn, scale) in new[] { (210, 520, -4, .62f), (110, 470, -12, .8f), (20, 540, -18, 1f) })
        {
            p.RaisedArm(x, y, Cloth, scale, turn);
            p.RaisedArm(600 - x, y, Cloth, scale, -turn, mirror: true);
        }
        p.Reach = 900;
        Horn(p);
    }

    static void Horn(Print p)
    {
        var horn = new Cut { Lift = .34f, Halo = 10, Rim = 1.8f, Bend = 1, Solid = .7f };
        p.Limb("206,400,62 240,476,54 320,530,42 400,510,28 450,440,15 460,380,7", horn);
        p.Part(Shape.Oval(200, 388, 66, 34).Turned(-22, 200, 388), horn with { Lift = .5f, Halo = 6 });
        p.Flat(Shape.Oval(198, 384, 50, 21).Turned(-22, 198, 384), Ink);
    }
}
