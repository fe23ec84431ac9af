namespace Movra.Art.Adventurers;

static class ClericPictures
{
    public static readonly Person Self = new(Inks.Cleric) { Body = Habit, Head = Head, Emblem = Hammer };

    [Adventurer(480, 640)] static void ClericImage(Print p) => p.Stand(Self);
    [Adventurer(480, 640)] static void ClericVictory(Print p) => p.Cheer(Self);
    [Adventurer(480, 640)] static void ClericDefeated(Print p) => p.Despair(Self);
    [Adventurer(640, 240)] static void ClericHorizontal(Print p) => p.Charge(Self);
    [Adventurer] static void ClericDeadPortrait(Print p) => p.Rest(Self);

    [Adventurer]
    static void ClericPortrait(Print p)
    {
        p.Backdrop(Inks.Cleric, 270, 184, 160);
        using (p.Place(100, 256, .92f, -6))
            Hammer(p);
        p.Place(26, 0);
        Habit(p);
        Head(p, Mood.Watchful);
    }

    static void Hammer(Print p)
    {
        p.Limb("0,260,13 0,-120,13", new Cut { Lift = .14f, Rim = 1.8f, Halo = 6 });
        p.Part("-80,-200* -54,-212* 54,-212* 80,-200* 80,-122* 54,-110* -54,-110* -80,-122*",
            new Cut { Bevel = 22, Lift = .3f, Rim = 2, Solid = .75f, Halo = 6 });
        p.Ink("-50,-212 -48,-160 -50,-110 | 50,-212 48,-160 50,-110", 9);
    }

    static void Habit(Print p)
    {
        p.Part("90,420 150,370 250,350 340,370 400,420 440,560 450,800* 30,800* 56,540",
            new Cut { Gain = .7f, Rim = 1.6f, Solid = 1.2f, Bend = .4f, Crease = "200,380 180,460 140,780" });
        var sun = Shape.Closed("0,-40* 10,-14 34,-20* 18,0 34,20* 10,14 0,40* -10,14 -34,20* -18,0 -34,-20* -10,-14").Moved(316, 456);
        p.Inked(sun, p.Inks.Glow, 6);
    }

    static void Head(Print p, Mood mood)
    {
        var cloth = new Cut { Rim = 1.8f, Solid = 1.1f, Bend = .4f };
        p.Part("250,60 180,70 126,120 110,200 112,290 90,380 76,470* 190,440 270,400 290,200",
            cloth with { Crease = "170,120 160,260 120,430" });

        // white cloth round face and throat
        p.Part("240,110 310,96* 300,160 270,240 286,300 330,330* 352,360 340,406 280,430 200,410 180,300 196,180",
            cloth with { Lift = .3f, Solid = .8f, Period = 14, Crease = "344,366 280,360 200,300 | 330,400 260,396 196,360" });
        p.Part("""
            258,150 318,138* 326,166 322,188 340,214 356,238 346,250 334,254* 344,266 336,276* 342,288
            330,302 328,316 306,326 276,306 254,260 248,200
            """, new Cut { Lift = .26f, Solid = .58f, Halo = 8 });
        p.Glance(302, 202, mood);
        p.Ink(mood == Mood.Glad ? "306,268 322,278 340,272" : "314,276 326,274 340,276", 6);
        p.Part("328,134* 324,100 290,66 250,56 190,64 150,96 160,140 230,126 290,122", cloth with { Lift = .1f });
    }
}
