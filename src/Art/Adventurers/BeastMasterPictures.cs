namespace Movra.Art.Adventurers;

static class BeastMasterPictures
{
    static readonly Person Self = new(Inks.BeastMaster) { Body = Hides, Head = Head, Emblem = Hawk };

    [Adventurer(480, 640)] static void BeastMasterImage(Print p) => p.Stand(Self);
    [Adventurer(480, 640)] static void BeastMasterVictory(Print p) => p.Cheer(Self);
    [Adventurer(480, 640)] static void BeastMasterDefeated(Print p) => p.Despair(Self, 460, 560);
    [Adventurer] static void BeastMasterDeadPortrait(Print p) => p.Rest(Self);

    [Adventurer]
    static void BeastMasterPortrait(Print p)
    {
        p.Backdrop(Inks.BeastMaster, 166, 176, 156);
        using (p.Place(66, 20))
        {
            Hides(p);
            Head(p, Mood.Watchful);
        }
        using (p.Place(118, 340, 1, 0, mirror: true)) Hawk(p);
    }

    [Adventurer(640, 240)]
    static void BeastMasterHorizontal(Print p)
    {
        p.Lead(Self);
        using (p.Place(440, 170, .6f)) Hawk(p);
        p.Limb("180,270,40 320,226,32 420,180,24", Self.Sleeve);
        p.Grip(440, 176, 0, .7f);
    }

    /// <summary>A hawk that sits on whatever is at 0, 0.</summary>
    static void Hawk(Print p)
    {
        var plume = new Cut { Bend = .4f, Solid = .9f, Rim = 1.8f, Halo = 6 };
        p.Part("-20,-190 -60,-130 -74,-30 -60,90* -30,60 10,0 54,-60 64,-140 46,-190",
            plume with { Crease = "-14,-150 -40,-60 -50,60", Lift = .1f });
        p.Part("-36,-250 10,-276 56,-256 78,-226 70,-200 50,-170 0,-164 -40,-190", plume with { Lift = .2f });
        p.Part("52,-254* 90,-242 102,-210 88,-180* 82,-204 54,-214*", plume with { Lift = .4f });
        p.Eye(EyeKind.Round, 28, -232, .36f);
    }

    static void Hides(Print p)
    {
        var coat = Shape.Closed("40,430 110,380 230,360 340,380 420,440 450,600 440,800 10,800 10,600");
        p.Part(Shape.Fur(coat, 30, 34, 85, 3), new Cut { Gain = .7f, Rim = 1.6f, Solid = 1, Bend = .5f });
    }

    static void Head(Print p, Mood mood)
    {
        var fur = new Cut { Bend = .4f, Solid = 1, Rim = 1.8f, Halo = 5 };
        p.Part("220,110 300,106 326,140 330,170 326,190 344,214 362,240 350,252 336,254* 344,268 330,300 300,330 250,320 210,280 196,190",
            new Cut { Lift = .22f, Solid = .6f });
        p.Glance(306, 200, mood, 12);
        p.Part(Shape.Fur(Shape.Closed("230,230 250,270 300,272 340,262 356,290 350,340 320,390 270,400 220,370 206,300"), 22, 22, 70, 3),
            new Cut { Angle = 80, Bend = .3f, Lift = .2f, Solid = 1.1f });
        p.Ink("316,290 332,286 346,288", 6);

        // a cap of fur with its flap, as trappers wear it
        p.Part(Shape.Fur(Shape.Closed("150,180 220,170 236,230 230,300 200,350 160,320 146,250"), 18, 24, 80, 5), fur with { Lift = .06f });
        p.Part("318,120* 320,70 280,34 210,26 150,50 124,110 130,180* 220,150", fur with { Crease = "250,30 210,80 200,140" });
        p.Part(Shape.Fur(Shape.Closed("334,104 340,130 330,152 250,156 180,180 130,214 112,190 120,150 190,118 270,102"), 16, 22, 60, 3),
            fur with { Lift = .26f });
    }
}
