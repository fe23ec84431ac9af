namespace Movra.Art.Adventurers;

static class BeastMasterPictures
{
    public static readonly Person Self = new(Inks.BeastMaster) { Body = Hides, Head = Head, Emblem = Hawk };

    [Adventurer(480, 640)] static void BeastMasterImage(Print p) => p.Stand(Self);
    [Adventurer(480, 640)] static void BeastMasterVictory(Print p) => p.Cheer(Self);
    [Adventurer(480, 640)] static void BeastMasterDefeated(Print p) => p.Despair(Self, 460, 560);
    [Adventurer] static void BeastMasterDeadPortrait(Print p) => p.Rest(Self);

    [Adventurer]
    static void BeastMasterPortrait(Print p)
    {
        p.Backdrop(Inks.BeastMaster, 250, 180, 164);
        using (p.Place(54, 30, .96f))
        {
            Hides(p);
            Head(p, Mood.Watchful);
        }
        using (p.Place(118, 340, 1, 0, mirror: true))
            Hawk(p);
    }

    [Adventurer(640, 240)]
    static void BeastMasterHorizontal(Print p)
    {
        p.Lead(Self);
        using (p.Place(440, 170, .6f))
            Hawk(p);
        p.Limb("180,270,40 320,226,32 420,180,24", Self.Sleeve);
        p.Grip(440, 176, 0, .7f);
    }

    /// <summary>A hawk that sits on whatever is at 0, 0.</summary>
    static void Hawk(Print p)
    {
        var plume = new Cut { Bend = .4f, Solid = .9f, Rim = 1.8f, Halo = 6 };
        p.Part("-40,-60* -70,20 -76,110* -50,90 -40,120* -10,40 0,-20*", plume with { Gain = .6f });
        p.Part("-10,-220 40,-210 66,-150 60,-70 30,0 -10,20 -50,-40 -60,-130",
            plume with { Lift = .26f, Angle = 80, Period = 15, Solid = 1.2f });
        p.Part("-20,-200* -64,-160 -84,-70 -80,40* -40,-10 0,-80 6,-160", plume with { Crease = "-30,-170 -56,-90 -72,10" });
        p.Part("-40,-214 -34,-258 10,-280 56,-268 74,-240 60,-206 20,-190 -16,-192", plume with { Lift = .14f });
        p.Part("56,-262* 90,-256 104,-228 96,-200* 84,-220 60,-222*", plume with { Lift = .44f, Solid = .5f });
        p.Flat(Shape.Circle(40, -238, 14), Palette.Ink);
        p.Flat(Shape.Circle(41, -237, 9), Palette.Eyes);
        p.Flat(Shape.Circle(44, -237, 4), Palette.Ink);
        p.Ink("10,-258 40,-256 66,-242", 9);
    }

    static void Hides(Print p)
    {
        var coat = Shape.Closed("40,430 110,380 230,360 340,380 420,440 450,600 440,800 10,800 10,600");
        p.Part(Shape.Fur(coat, 30, 34, 85, 3), new Cut { Gain = .7f, Rim = 1.6f, Solid = 1, Bend = .5f });
    }

    static void Head(Print p, Mood mood)
    {
        var fur = new Cut { Bend = .5f, Solid = 1, Rim = 2, Halo = 6 };
        p.Part("""
            214,140 300,130 322,170 322,196 336,220 356,244 348,256 330,260* 340,272 332,281* 338,292
            328,306 332,326 316,342 284,350 246,332 212,280 200,200
            """, new Cut { Lift = .26f, Solid = .6f });
        p.Glance(300, 208, mood, 12);
        var beard = Shape.Closed("226,250 262,286 300,276 334,270* 342,300 334,350 300,400* 260,390 226,350 210,300");
        p.Part(Shape.Fur(beard, 20, 22, 80, 3, at => at.Y > 330 ? 1 : 0), new Cut { Angle = 80, Bend = .3f, Lift = .16f, Solid = 1.1f });
        p.Ink("312,282 326,280 338,282", 7);

        // the wolf whose skin is a hood now
        p.Part("150,96* 116,40 120,-24* 176,16 208,70*", fur with { Lift = .06f });
        var skin = Shape.Closed("""
            180,60 240,48 300,66 350,96 400,112 414,134 402,156* 350,164 310,160 270,176* 246,230 240,300 220,370 170,430
            110,440* 96,360 92,260 104,160 130,96
            """);
        p.Part(Shape.Fur(skin, 34, 30, 120, 5, at => at.X < 250 && at.Y > 90 ? 1 : 0),
            fur with { Gain = .6f, Crease = "280,112 330,130 396,142" });
        p.Flat(Shape.Teeth("396,158 350,164 306,162 280,170", 6, -22, .6f, 3), p.Inks.Light);
        p.Part("392,104* 412,106 422,126 410,140 394,132", fur with { Halo = 4, Gain = .5f });
        p.Part("180,100* 176,40 206,-24* 244,24 248,80*", fur with { Lift = .1f, Crease = "212,80 210,40 208,6" });
        p.Flat("262,106* 282,92 308,104* 288,114", Palette.Ink, 3);
        p.Flat("268,106* 283,97 300,104* 287,110", p.Inks.Glow);
    }
}
