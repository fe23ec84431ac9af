using static Movra.Art.Kit.Palette;

namespace Movra.Art.Adventurers;

static class RangerPictures
{
    public static readonly Person Self = new(Inks.Ranger) { Body = Cloak, Head = Head, Emblem = Bow };

    [Adventurer(480, 640)] static void RangerImage(Print p) => p.Stand(Self);
    [Adventurer(480, 640)] static void RangerVictory(Print p) => p.Cheer(Self);
    [Adventurer(480, 640)] static void RangerDefeated(Print p) => p.Despair(Self);
    [Adventurer] static void RangerDeadPortrait(Print p) => p.Rest(Self);

    [Adventurer]
    static void RangerPortrait(Print p)
    {
        p.Backdrop(Inks.Ranger, 236, 190, 160);
        p.Limb("96,20,4 40,90,8 14,200,10 30,330,8 90,440,5", new Cut { Period = 12, Rim = 2 });
        p.Ink("96,20 92,230 90,440", 4, p.Inks.Accent);
        Arrow(p, 104, 66);
        Arrow(p, 146, 36);
        Cloak(p);
        Head(p, Mood.Watchful);
    }

    [Adventurer(640, 240)]
    static void RangerHorizontal(Print p)
    {
        p.Lead(Self);
        p.Ink("414,-30 330,128 414,270", 5, p.Inks.Accent);
        p.Limb("420,-40,5 480,30,9 496,128,11 480,220,9 420,280,5", new Cut { Period = 12, Lift = .1f, Rim = 2, Halo = 6 });
        p.Part("330,123* 580,122* 580,134* 330,134*", new Cut { Lift = .4f, Halo = 5 });
        p.Part("626,128* 570,106* 582,128* 570,150*", new Cut { Lift = .4f, Halo = 5 });
        p.Limb("180,270,40 330,200,32 480,134,24", Self.Sleeve);
        p.Grip(492, 130, 0, .7f);
    }

    static void Arrow(Print p, float x, float y)
    {
        using var _ = p.Place(x, y);
        p.Flat("-3,0* 4,0* 60,200* 52,200*", Ink);
        p.Part("-4,-14* 20,6 26,56* 8,44 -12,52* -18,4", new Cut { Period = 9, Rim = 2.5f, Lift = .1f });
    }

    static void Bow(Print p)
    {
        p.Ink("-60,-240 -62,0 -60,240", 6, p.Inks.Accent);
        p.Limb("-64,-250,6 -12,-190,13 12,-90,16 0,0,14 12,90,16 -12,190,13 -64,250,6",
            new Cut { Period = 12, Lift = .1f, Rim = 2, Halo = 6 });
    }

    static void Cloak(Print p) => p.Part("140,330 230,350 310,366 370,400 420,460 450,620 460,800* 20,800* 40,540 70,390",
        new Cut { Gain = .7f, Rim = 1.5f, Solid = 1.2f, Crease = "262,380 210,430 160,560 150,780", Bend = .4f });

    static void Head(Print p, Mood mood)
    {
        p.Part("""
            214,130 300,120 322,168 320,196 334,220 352,246 346,256 328,260* 338,272 330,280* 336,290
            326,302 330,320 318,338 290,346 250,330 214,280 200,200
            """, new Cut { Lift = .22f, Solid = .6f });
        p.Glance(299, 201, mood);
        p.Ink(mood == Mood.Glad ? "300,272 318,284 338,278" : "308,281 322,279 336,280", 5);
        p.Ink("330,252 338,250 342,246", 5);

        // a lock of hair along the cheek, hood, clasp
        p.Part("268,120 300,120* 284,168 262,214 258,262 272,306 268,350 240,330 224,260 232,180",
            new Cut { Angle = 82, Bend = .3f, Period = 11, Solid = 1.4f, Halo = 5 });
        p.Part("""
            320,166* 322,124 298,82 246,52 184,58 132,100 106,166 104,250 122,320 150,356 220,386 296,392 324,372
            312,344* 266,322 240,276 236,220 258,166 292,142
            """, new Cut { Rim = 1.8f, Solid = 1.1f, Bend = .4f, Period = 14 });
        p.Part("296,366* 318,352 334,372 316,396*", new Cut { Lift = .3f });
    }
}
