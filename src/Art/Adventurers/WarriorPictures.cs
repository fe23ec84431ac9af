namespace Movra.Art.Adventurers;

static class WarriorPictures
{
    static readonly Person Self = new(Inks.Warrior)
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
        using (p.Place(410, 450, .82f, 3)) Axe(p);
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
        // neck, crest, shaven head, ear
        p.Part("170,270 290,300 300,400 180,400", new Cut { Gain = .8f, Lift = .1f });
        var crest = Shape.Closed("322,110* 300,56 240,30 176,40 130,84 112,160 116,240 140,290* 146,220 160,140 220,90 280,96");
        p.Part(Shape.Fur(crest, 26, 26, 200, 3, at => at.Y < 280 ? 1 : .3f), new Cut { Bend = .3f, Solid = 1.1f, Rim = 1.8f });
        p.Part("""
            210,88 290,92 326,130 334,166 330,184 350,206 366,240 352,254 336,256* 344,272 338,284* 346,298
            340,316 346,340 324,362 280,364 220,330 170,290 140,220 154,140
            """, new Cut { Lift = .2f, Solid = .6f });
        p.Part("190,200 214,190 226,214 216,250 196,254 184,230", new Cut { Lift = .2f, Halo = 4 });
        p.Glance(306, 200, mood, 15);
        p.Ink("302,140 288,190 272,236", 7); // an old scar
        p.Ink(mood == Mood.Glad ? "300,278 318,296 346,288" : "310,300 324,290 346,286", 8);
        p.Ink("300,262 288,278 290,296", 6);
    }
}
