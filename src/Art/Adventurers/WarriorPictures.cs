namespace Movra.Art.Adventurers;

static class WarriorPictures
{
    public static readonly Person Self = new(Inks.Warrior)
    {
        Body = Furs, Head = Head, Emblem = Axe, Sleeve = new() { Lift = .16f, Solid = .7f, Rim = 1.6f, Halo = 6 },
    };

    [Adventurer(480, 640)] static void WarriorImage(Print p) => p.Stand(Self);
    [Adventurer(480, 640)] static void WarriorVictory(Print p) => p.Cheer(Self);
    [Adventurer(480, 640)] static void WarriorDefeated(Print p) => p.Despair(Self);
    [Adventurer(640, 240)] static void WarriorHorizontal(Print p) => p.Charge(Self);
    [Adventurer] static void WarriorDeadPortrait(Print p) => p.Rest(Self);

    [Adventurer]
    static void WarriorPortrait(Print p)
    {
        p.Backdrop(Inks.Warrior, 236, 180, 160);
        using (p.Place(-22, 0))
        {
            Furs(p);
            Head(p, Mood.Watchful);
        }
        using (p.Place(410, 450, .82f, 3))
            Axe(p);
        p.Grip(410, 444, 3);
    }

    /// <summary>An axe with two blades.</summary>
    static void Axe(Print p)
    {
        p.Limb("0,260,12 0,-236,12", new Cut { Lift = .14f, Rim = 1.8f, Halo = 6 });
        var steel = new Cut { Puff = .4f, Lift = .34f, Solid = .6f, Rim = 2, Halo = 6 };
        p.Part("-10,-196* -34,-204 -72,-254* -88,-166 -72,-78* -34,-128 -10,-136*", steel with { Lift = .1f });
        p.Part("10,-196* 34,-204 72,-254* 88,-166 72,-78* 34,-128 10,-136*", steel);
        p.Ink("-54,-230 -66,-166 -54,-102 | 54,-230 66,-166 54,-102", 8);
    }

    static void Furs(Print p)
    {
        p.Part("40,430 110,380 220,370 330,380 420,430 450,600 440,800* 20,800* 10,600",
            new Cut { Gain = .7f, Rim = 1.6f, Crease = "250,440 260,600 250,780" });
        p.Part(Shape.Fur(Shape.Closed("50,420 110,350 220,340 320,352 400,400 390,450 220,460 90,460"), 34, 44, 80, 3),
            new Cut { Solid = .9f, Rim = 1.6f, Bend = .5f, Lift = .06f });
    }

    static void Head(Print p, Mood mood)
    {
        // a braid as thick as an arm, neck
        var hair = new Cut { Bend = 1, Solid = .9f, Rim = 2, Halo = 6, Lift = .06f, Period = 15 };
        foreach (var (x, y, radius) in new[] { (72, 440, 26), (82, 396, 31), (98, 350, 35), (122, 304, 38), (152, 260, 40) })
            p.Part(Shape.Oval(x, y, radius, radius * .82f).Turned(-50, x, y), hair);
        p.Part("180,260 300,300 300,410 190,410", new Cut { Gain = .8f, Lift = .06f });

        // a face that has been hit, and hit back
        p.Part("""
            214,120 300,116 326,160 326,196 340,222 362,242 354,258 334,262* 346,274 338,284* 346,296
            340,312 346,332 326,354 290,362 240,336 208,280 196,200
            """, new Cut { Lift = .24f, Solid = .6f, Halo = 5 });
        p.Glance(304, 206, mood, 14);
        p.Ink("294,232 284,262 268,286", 8); // an old scar
        p.Ink(mood == Mood.Glad ? "304,276 322,292 346,284" : "312,286 328,282 344,284", 7);
        p.Part("196,190* 240,184 256,230 248,290 226,330* 200,290 180,240", hair with { Angle = 76, Bend = .4f, Gain = .7f });

        // helmet: cap, band, nose guard
        var iron = new Cut { Solid = .7f, Rim = 2, Lift = .12f, Halo = 6 };
        p.Part("146,180* 150,110 190,60 262,8* 316,66 342,120 346,170* 250,176", iron with { Crease = "262,16 256,90 250,170" });
        p.Part("322,170* 348,166* 362,222 360,246* 342,240*", iron with { Lift = .34f, Halo = 5 });
        p.Part("136,176* 250,158 352,144* 356,180* 250,198 142,214*", iron with { Lift = .32f, Bevel = 14 });
    }
}
