namespace Movra.Art.Adventurers;

static class RoguePictures
{
    static readonly Person Self = new(Inks.Rogue) { Body = Coat, Head = Head, Emblem = Dagger };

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
        using (p.Place(410, 360, 1, 8)) Dagger(p);
        p.Grip(410, 372, 8);
    }

    static void Dagger(Print p) => p.Blade(BladeKind.Dagger, 0, -14, 1.16f);

    static void Coat(Print p) => p.Part("90,420 160,370 250,360 330,380 390,430 430,580 440,800* 30,800* 60,540",
        new Cut { Gain = .7f, Rim = 1.6f, Solid = 1.2f, Bend = .4f, Crease = "200,380 180,460 150,780" });

    static void Head(Print p, Mood mood)
    {
        // a horse tail, tied high
        var hair = new Cut { Bend = .25f, Solid = 1.2f, Rim = 1.8f };
        p.Part("176,74* 120,30 56,44 16,110 6,200 20,300* 40,250 44,230* 50,270 70,310* 66,220 90,160 130,136 184,130*", hair);
        p.Part("150,64* 176,52* 206,118* 178,136*", new Cut { Light = p.Inks.Accent, Glow = p.Inks.Accent, Lift = .4f });
        p.Part("""
            214,110 300,104 322,140 326,166 322,188 338,214 354,236 346,248 330,250* 340,262 332,272* 338,284
            328,296 330,314 314,332 286,336 240,310 200,250 190,180
            """, new Cut { Lift = .24f, Solid = .6f });
        p.Glance(300, 200, mood, 9);
        p.Part("""
            326,150* 316,90 270,56 210,56 160,90 140,160 150,240
            166,310* 186,270 196,300* 210,250 236,262* 240,200 266,204* 268,160 300,170*
            """, hair);

        // a scarf over mouth and neck
        p.Part("340,236* 352,262 340,310 310,346 330,380 270,410 190,400 150,360 170,300 230,290 290,270", new Cut
        {
            Light = p.Inks.Accent, Glow = p.Inks.Accent, Bend = .5f, Solid = 1, Halo = 6,
            Crease = "320,280 260,310 180,330 | 316,350 250,370 170,370",
        });
    }
}
