namespace Movra.Art.Adventurers;

static class RoguePictures
{
    public static readonly Person Self = new(Inks.Rogue) { Body = Coat, Head = Head, Emblem = Dagger };

    [Adventurer(480, 640)] static void RogueImage(Print p) => p.Stand(Self);
    [Adventurer(480, 640)] static void RogueVictory(Print p) => p.Cheer(Self);
    [Adventurer(480, 640)] static void RogueDefeated(Print p) => p.Despair(Self);
    [Adventurer(640, 240)] static void RogueHorizontal(Print p) => p.Charge(Self);
    [Adventurer] static void RogueDeadPortrait(Print p) => p.Rest(Self);

    [Adventurer]
    static void RoguePortrait(Print p)
    {
        p.Backdrop(Inks.Rogue, 220, 180, 160);
        Coat(p);
        Head(p, Mood.Watchful);
        using (p.Place(410, 360, 1, 8))
            Dagger(p);
        p.Grip(410, 372, 8);
    }

    static void Dagger(Print p) => p.Blade(BladeKind.Dagger, 0, -14, 1.16f);

    static void Coat(Print p) => p.Part("90,420 160,370 250,360 330,380 390,430 430,580 440,800* 30,800* 60,540",
        new Cut { Gain = .7f, Rim = 1.6f, Solid = 1.2f, Bend = .4f, Crease = "200,380 180,460 150,780" });

    static void Head(Print p, Mood mood)
    {
        var scarf = new Cut { Light = p.Inks.Accent, Glow = p.Inks.Accent, Bend = .5f, Solid = 1, Halo = 6 };
        p.Part("170,330* 110,300 70,316 6,270* 16,310* -10,340* 60,372 110,360 180,390*", scarf with { Lift = .2f });

        // a wild mop of hair, its far side first
        var hair = new Cut { Bend = .3f, Solid = 1.2f, Rim = 1.8f, Halo = 5, Gain = .7f };
        p.Part("""
            290,70 240,40 170,46 116,80 84,140 60,190 20,210* 60,224 70,226 44,262 10,276* 70,290 96,280 90,320* 130,310 160,340*
            240,320 280,200
            """, hair with { Angle = 60 });
        p.Part("""
            230,110 300,104 322,140 326,166 322,188 338,214 354,236 346,248 330,250* 340,262 332,272* 338,284
            328,296 330,314 314,332 286,336 240,310 216,250 210,180
            """, new Cut { Lift = .24f, Solid = .6f });
        p.Glance(300, 200, mood, 9);
        p.Part("""
            180,80* 250,56 306,76 334,116 340,160* 312,136 290,128 292,156 280,178* 262,156 252,160 258,220 240,284* 222,250 210,310*
            180,250 160,160
            """, hair with { Gain = .16f });

        // mouth and neck stay hidden
        p.Part("340,236* 352,262 340,310 310,346 330,380 270,410 190,400 150,360 170,300 230,290 290,270",
            scarf with { Crease = "320,280 260,310 180,330 | 316,350 250,370 170,370" });
    }
}
