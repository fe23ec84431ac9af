namespace Movra.Art.Adventurers;

static class WizardPictures
{
    public static readonly Person Self = new(Inks.Wizard) { Body = Robe, Head = Head, Emblem = Staff };

    [Adventurer(480, 640)] static void WizardImage(Print p) => p.Stand(Self);
    [Adventurer(480, 640)] static void WizardVictory(Print p) => p.Cheer(Self);
    [Adventurer(480, 640)] static void WizardDefeated(Print p) => p.Despair(Self);
    [Adventurer(640, 240)] static void WizardHorizontal(Print p) => p.Charge(Self);
    [Adventurer] static void WizardDeadPortrait(Print p) => p.Rest(Self);

    [Adventurer]
    static void WizardPortrait(Print p)
    {
        p.Backdrop(Inks.Wizard, 230, 176, 160);
        Robe(p);
        Head(p, Mood.Watchful);
        using (p.Place(422, 432))
            Staff(p);
        p.Grip(422, 432);
    }

    static void Robe(Print p) => p.Part("60,400 130,340 230,320 320,350 380,420 420,560 430,800* 10,800* 30,520",
        new Cut { Gain = .7f, Rim = 1.6f, Solid = 1.2f, Bend = .4f, Crease = "160,350 150,420 110,780" });

    /// <summary>A staff with a star that burns on its head.</summary>
    static void Staff(Print p)
    {
        p.Limb("4,340,12 4,90,11 -2,10,10 6,-70,10 4,-112,9", new Cut { Lift = .1f, Halo = 6 });
        var star = Shape.Closed("""
            0,-72* 12,-24* 42,-46* 28,-10* 68,0* 28,12* 42,46* 12,26*
            0,72* -12,26* -42,46* -28,12* -68,0* -28,-10* -42,-46* -12,-24*
            """).Moved(6, -146);
        p.Inked(star, p.Inks.Glow, 7);
        p.Flat(Shape.Circle(6, -146, 20), p.Inks.Light);
    }

    static void Head(Print p, Mood mood)
    {
        // face: brow, nose, cheek
        p.Part("206,180 300,180 322,196 324,216 338,238 360,260 376,282 364,294 340,290* 326,306 270,330 214,300",
            new Cut { Lift = .24f, Solid = .6f });
        p.Glance(294, 228, mood);
        p.Ink("262,250 282,262 296,282 | 334,290 342,278 356,276", 6);

        // beard and moustache
        var beard = Shape.Closed("""
            216,240 236,290 290,296 330,292 350,304 346,330 352,380 330,440 300,500* 220,500* 196,420 190,330 200,270
            """);
        p.Part(Shape.Fur(beard, 24, 26, 75, 3, at => at.X > 300 ? 1 : .3f), new Cut { Angle = 84, Bend = .25f, Lift = .2f, Solid = 1.5f });
        p.Part("330,282* 350,292 368,316 376,350* 340,336 306,318 262,322* 290,292",
            new Cut { Lift = .2f, Period = 10, Halo = 5, Solid = .9f });

        // hat
        p.Part("196,190* 206,120 176,70 110,44 60,62* 90,14 170,-4 250,30 296,100 326,184*",
            new Cut { Rim = 1.8f, Solid = 1, Bend = .4f, Crease = "200,112 240,106 276,90" });
        p.Part("70,214* 130,186 230,170 330,166 420,186* 350,208 250,216 150,222", new Cut { Angle = 90, Lift = .16f, Rim = 1.6f });
    }
}
