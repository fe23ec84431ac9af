using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

/// <summary>The dead that still have their flesh.</summary>
static class Risen
{
    static readonly Cut Flesh = new() { Lift = .2f, Rim = 1.6f, Solid = .75f };

    [Creature]
    static void ZombieHorde(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 150, 184);

        // those behind, no more than heads and eyes
        Follower(p, 120, 330, .8f, -12);
        Follower(p, 490, 320, .86f, 10);

        // hands that reach over them, as from a grave
        Reach(p, 164, 210, .84f, -10);
        Reach(p, 424, 190, .84f, 8);

        p.Part("130,720* 150,600 210,520 270,490 370,490 430,520 500,600 520,720*", Flesh with { Gain = .5f });
        using (p.Place(304, 380, .98f, 12))
            SlackFace(p);
    }

    static void Follower(Print p, float x, float y, float scale, float turn)
    {
        using var _ = p.Place(x, y, scale, turn);
        p.Part("-150,420* -130,200 -60,120 60,120 130,200 150,420*", Flesh with { Gain = .3f, Rim = 2.2f });
        p.Part("0,-120 66,-104 92,-40 84,40 60,110 20,160 -20,160 -60,110 -84,40 -92,-40 -66,-104", Flesh with { Gain = .45f, Rim = 2.2f });
        p.Flat(Shape.Oval(-36, -4, 13, 9).With(Shape.Oval(36, -4, 13, 9)), p.Inks.Light);
        p.Flat("-28,80 0,70 28,80 24,120 -24,120", Ink);
    }

    /// <summary>What is left of somebody. The nose is at (0, 20).</summary>
    static void SlackFace(Print p)
    {
        // the jaw hangs by one side
        p.Part("-70,80* -78,150 -50,214 0,232 50,216 78,160 84,70* 40,140 -30,140", Flesh with { Lift = .3f });
        p.Flat("-60,70* 0,60 70,60* 66,140 40,186 0,194 -36,180 -58,130", Ink);
        p.Flat(Shape.Teeth("52,176 0,196 -44,174", 5, 22, .62f, 2, .2f), p.Inks.Light);

        p.Part("""
            0,-178 72,-162 116,-100 118,-20 96,30 94,80 62,104 30,92 0,96 -34,92 -68,100 -92,70 -98,24 -120,-30 -114,-104 -74,-160
            """, Flesh with { Lift = .36f, Solid = .66f, Rim = 2, Crease = "-104,30 -70,54 -64,92", CreaseWidth = 8 });
        p.Flat(Shape.Teeth("-58,92 -20,88 10,92 54,94", 6, 20, .7f, 4, .2f), p.Inks.Light);

        // one eye has sunk in, the other hangs on
        p.Flat("-102,-30 -70,-58 -24,-44 -10,-6 -40,26 -84,20", Ink);
        p.Flat(Shape.Circle(-54, -12, 22), p.Inks.Light);
        p.Flat(Shape.Circle(-60, -4, 6), Ink);
        p.Flat("12,-44 58,-58 96,-30 82,18 40,28 10,-4", Ink);
        p.Flat(Shape.Circle(52, -8, 10), p.Inks.Accent);
        p.Flat("0,-4* 18,44 8,56* 0,44* -10,56* -18,42", Ink);
        p.Ink("-112,-46 -70,-78 -16,-56 | 14,-58 60,-80 106,-46", 13);

        // skin has come off the skull
        p.Flat("20,-176* 40,-140 26,-116* 60,-104 84,-130* 74,-160", Ink);
        p.Flat(Shape.Gouges("30,-160,66,-120,7 46,-164,78,-132,6"), p.Inks.Accent);
        var hair = Shape.Closed("0,-184* -70,-176 -122,-110 -128,-20* -104,-80 -50,-130");
        p.Part(Shape.Fur(hair, 34, 22, 110, 3), Flesh with { Angle = 70, Solid = 1.2f, Gain = .5f });
    }

    /// <summary>An arm that comes straight at us, its fingers bent.</summary>
    static void Reach(Print p, float x, float y, float scale, float turn)
    {
        using var _ = p.Place(x, y, scale, turn);
        var finger = Flesh with { Lift = .24f, Halo = 7, Bend = .9f, Solid = .7f };
        p.Limb("50,330,60 30,180,48 10,60,40", Flesh with { Lift = .12f, Halo = 7 });
        p.Limb("""
            -40,-10,20 -80,-70,20 -84,-120,17 -60,-150,11 | -14,-30,21 -34,-110,21 -26,-166,18 0,-190,11 |
            20,-30,21 22,-112,21 40,-160,18 66,-176,11 | 48,-10,20 76,-70,19 100,-110,16 122,-116,10
            """, finger);
        p.Part("-62,0 -40,-44 10,-58 60,-40 72,10 50,62 0,80 -44,56", finger);
        p.Limb("-40,40,21 -90,20,19 -116,-24,15 -106,-54,10", finger);
    }

    [Creature]
    static void GraveShifter(Print p)
    {
        p.Backdrop(Inks.Undead, 460, 250, 170);

        // a cross that leans, shoulders out of the ground
        p.Part("500,720* 508,300* 440,296* 442,250* 512,252* 516,180* 564,182* 562,256* 626,260* 624,306* 560,304* 556,720*",
            new Cut { Bevel = 16, Lift = .16f, Rim = 2.4f, Solid = 1 });
        p.Part("110,720* 130,560 220,470 300,440 410,446 490,520 520,720*", Flesh with { Gain = .4f, Solid = 1, Rim = 2 });

        // its own head stays in the shadow of the other
        p.Skull(386, 226, 1.06f, 12);

        // the face of somebody else, peeled on like a glove
        using (p.Place(200, 262, 1.2f, -14))
            StolenFace(p);
        p.Limb("-30,700,70 20,560,56 60,440,44", Flesh with { Halo = 7, Lift = .06f });
        foreach (var i in new[] { 0, 1, 2, 3 })
            p.Limb($"{56 + i * 3},{350 + i * 30},19 {96 + i * 5},{338 + i * 30},18 {132 + i * 5},{350 + i * 29},13",
                Flesh with { Halo = 6, Lift = .26f });

        // earth of the grave
        p.Part(Shape.Fur(Shape.Closed("-20,720* -20,590 120,570 300,600 460,570 620,590 620,720*"), 26, 40, -90, 3),
            new Cut { Lift = .16f, Solid = 1, Rim = 1.4f });
    }

    /// <summary>A mask of skin, its eyes empty, its mouth still surprised. The nose is at (0, 30).</summary>
    static void StolenFace(Print p)
    {
        p.Part("""
            0,-180* 60,-160 100,-90 96,0 90,80 60,160 30,196* 10,230 -10,200* -50,180 -90,110 -108,20 -104,-90 -66,-160
            """, Flesh with { Lift = .46f, Rim = 2, Halo = 9, Solid = .58f, Crease = "-96,40 -70,80 -66,130" });
        p.Flat("-84,-20* -50,-56 -12,-24* -26,14 -60,16 | 20,-26* 52,-58 86,-22* 66,14 34,12", Ink);
        p.Ink("-96,-50 -54,-92 -10,-60 | 14,-62 54,-94 92,-54", 11);
        p.Ink("4,-30 -12,34 8,44", 9);
        p.Flat("-30,100 0,82 34,98 40,130 4,156 -28,136", Ink);
        p.Flat("-38,100* -20,82 0,88 22,80 42,98* 30,94 0,98 -24,94", Blood);

        // stitches where it was cut loose
        p.Ink("60,-158 84,-178 | 92,-110 120,-118 | 98,-50 126,-50 | 94,20 122,28 | 84,90 110,104", 9);
    }

    [Creature]
    static void Ghoul(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 180, 176);

        // hunched shoulders higher than its head is long
        p.Part("20,720* 40,480 110,330 210,260 390,260 490,330 560,480 580,720*", Flesh with { Gain = .4f, Rim = 2.2f, Solid = 1 });

        // bat ears
        p.Part("222,220* 150,190 90,110 76,10* 150,50 220,100 262,160*", Flesh with { Crease = "230,190 160,130 96,40" });
        p.Part("378,220* 450,190 510,110 524,10* 450,50 380,100 338,160*",
            Flesh with { Lift = .1f, Rim = 2, Crease = "370,190 440,130 504,40" });

        // cheeks fall in, the snout pushes out
        p.Part("300,96 366,112 404,170 398,240 420,310 400,400 350,470 300,490 250,470 200,400 180,310 202,240 196,170 234,112",
            Flesh with { Lift = .32f, Solid = .66f, Crease = "200,270 236,300 226,350 | 400,270 364,300 374,350", CreaseWidth = 8 });
        p.BothSides(() =>
        {
            p.Flat("12,226* 30,186 76,170 104,190* 98,236 60,256 26,250", Ink);
            p.Flat(Shape.Circle(58, 216, 19), Eyes);
            p.Flat(Shape.Circle(54, 218, 6), Ink);
            p.Flat("4,232* 50,206 112,190* 110,150 40,156", Ink);
            p.Ink("6,222 40,190 104,172", 8, p.Inks.Glow);
            p.Flat("6,262* 22,300 12,306 4,294*", Ink);
        });

        // the bone across its mouth
        p.Flat("196,330* 300,308 404,330* 392,410 300,450 208,410", Mouth, 3);
        p.Flat(Shape.Teeth("384,412 300,444 216,412", 7, 38, .74f, 5, fangs: true), p.Inks.Light);
        p.Bone(300, 376, 1.1f, -5);
        p.Flat(Shape.Teeth("200,328 300,310 400,328", 8, 38, .74f, 3, fangs: true), p.Inks.Light);

        p.BothSides(mirror => Talons(p, mirror));
    }

    /// <summary>Fingers hooked over something it won't share.</summary>
    static void Talons(Print p, bool mirror)
    {
        p.Part("110,720* 120,580 170,520 240,530 270,600 280,720*", Flesh with { Halo = 7, Lift = .04f });
        foreach (var (x, y) in new[] { (110, 540), (158, 510), (208, 508), (254, 534) })
        {
            p.Limb($"{x + 12},{y + 60},21 {x + 6},{y},21 {x - 8},{y - 8},19 {x - 14},{y + 40},15", Flesh with { Halo = 6, Bend = .9f });
            p.Part($"{x - 28},{y + 34}* {x},{y + 34}* {x - 4},{y + 74} {x - 20},{y + 104}* {x - 32},{y + 70}",
                new Cut { Lift = .6f, Solid = .4f, Rim = 0 });
        }
    }
}
