using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

/// <summary>The dead that still have their flesh.</summary>
static class Risen
{
    static readonly Cut Flesh = new() { Lift = .2f, Rim = 1.6f, Solid = .75f };

    [Creature]
    static void ZombieHorde(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 184, 184);
        Walker(p, 122, 196, .44f, .5f);
        Walker(p, 262, 150, .56f, .6f);
        Walker(p, 410, 190, 1, 1);
    }

    /// <summary>One who walks to the left with outstretched arms. The middle of the head is at (x, y).</summary>
    /// <param name="gain">Strength of the firelight.</param>
    static void Walker(Print p, float x, float y, float scale, float gain)
    {
        using var _ = p.Place(x, y, scale);
        var rags = Flesh with { Gain = gain - .4f, Lift = 0, Solid = 1.1f, Halo = 6 };
        Arm(p, -10, 166, Flesh with { Gain = gain * .7f, Halo = 6 });
        var coat = Shape.Closed("-40,110* 50,100 130,150 180,260 200,420 230,900* -110,900* -80,420 -100,240 -80,150");
        p.Part(Shape.Fur(coat, 26, 40, 100, 3, at => at.Y > 160 ? 1 : 0), rags with { Crease = "20,330 0,460 -20,640" });
        p.Limb("30,140,46 10,60,44", rags);
        SlackHead(p, Flesh with { Gain = gain, Lift = .26f, Halo = 6 });
        Arm(p, 44, 222, Flesh with { Gain = gain, Halo = 7 });
    }

    /// <summary>The jaw hangs by what is left of a cheek.</summary>
    static void SlackHead(Print p, Cut flesh)
    {
        p.Flat("-84,20* 40,10 60,80 0,120 -70,120*", Ink);
        p.Part("-92,112* -60,120 -10,104 30,60 60,20* 84,60 60,120 10,150 -50,154 -88,140", flesh);
        p.Flat(Shape.Teeth("-20,110 -56,120 -88,114", 3, 24, .7f, 3), p.Inks.Light);
        p.Flat(Shape.Teeth("-88,34 -50,40 -10,40", 4, 24, .76f, 5), p.Inks.Light);
        p.Part("20,-136 -44,-128 -86,-86 -84,-50 -94,-34 -116,4* -96,14 -94,40* -50,46 0,40 24,64 70,54 100,10 108,-56 80,-112", flesh with
        {
            Solid = .66f,
            Crease = "-20,40 10,10 60,10",
            CreaseWidth = 8,
        });
        p.Flat("-76,-44* -40,-66 0,-50 4,-20 -24,-4 -62,-12", Ink);
        p.Flat(Shape.Circle(-38, -32, 15), p.Inks.Light);
        p.Ink("-92,-58 -50,-80 4,-62", 14);
        p.Flat("-100,2* -84,-10 -80,4*", Ink);
        var hair = Shape.Closed("-30,-132* 20,-146 90,-120 122,-50 110,20* 84,-40 40,-90");
        p.Part(Shape.Fur(hair, 40, 20, 100, 3), flesh with { Angle = 80, Solid = 1.2f, Gain = .4f, Lift = 0 });
    }

    /// <summary>It reaches to the left, the hand limp.</summary>
    static void Arm(Print p, float x, float y, Cut flesh)
    {
        using var _ = p.Place(x, y);
        foreach (var (fromY, toX) in new[] { (-16, -394), (-4, -376), (10, -356), (18, -334) })
            p.Limb($"-300,{fromY},16 {toX + 14},{fromY - 4},16 {toX},{fromY + 36},14 {toX + 6},{fromY + 76},9", flesh with { Lift = .28f, Halo = 5, Bend = .9f });
        p.Limb("40,10,56 -90,16,42 -220,0,30 -310,-2,30", flesh with { Lift = .24f });
        p.Part(Shape.Fur(Shape.Closed("70,-50* 0,-44 -90,-32 -130,-26* -140,10 -124,66* -60,74 60,70*"), 26, 30, 120, 5, at => at.X < -60 ? 1 : 0),
            flesh with { Lift = 0, Solid = 1.1f, Bevel = 30 });
    }

    [Creature]
    static void GraveShifter(Print p)
    {
        p.Backdrop(Inks.Undead, 430, 190, 176);

        // the cross under which it lay, and its own head, which stays in the dark
        p.Part("436,720* 444,270* 352,262* 356,196* 446,202* 450,90* 516,94* 514,208* 604,214* 600,280* 512,274* 508,720*",
            new Cut { Bevel = 20, Lift = .2f, Rim = 2.6f, Solid = .9f });
        p.Part("0,720* 40,520 110,420 130,300 150,150 220,70 310,90 352,190 344,320 320,430 400,500 450,600 460,720*",
            Flesh with { Gain = 0, Rim = 2.4f });

        // the face of somebody else, peeled on like a glove
        using (p.Place(212, 262, 1.24f, -10))
            StolenFace(p);
        p.Limb("-30,700,70 20,560,56 60,440,44", Flesh with { Halo = 7, Lift = .06f });
        foreach (var i in new[] { 0, 1, 2, 3 })
            p.Limb($"{56 + i * 3},{350 + i * 30},19 {96 + i * 5},{338 + i * 30},18 {132 + i * 5},{350 + i * 29},13",
                Flesh with { Halo = 6, Lift = .26f });

        // earth of the grave
        p.Part(Shape.Fur(Shape.Closed("-20,720* -20,590 120,570 300,600 460,570 620,590 620,720*"), 26, 40, -90, 3),
            new Cut { Lift = .16f, Solid = 1, Rim = 1.4f });
    }

    /// <summary>A mask of skin, its mouth still surprised. Only its eyes show who wears it now. The nose is at (0, 30).</summary>
    static void StolenFace(Print p)
    {
        p.Part("""
            0,-180* 60,-160 100,-90 96,0 90,80 60,160 30,196* 10,230 -10,200* -50,180 -90,110 -108,20 -104,-90 -66,-160
            """, Flesh with { Lift = .46f, Rim = 2, Halo = 9, Solid = .58f, Crease = "-96,40 -70,80 -66,130" });
        p.Flat("-92,-20* -52,-66 -8,-24* -24,26 -62,28 | 16,-26* 54,-68 94,-22* 70,26 32,22", Ink);
        foreach (var eye in new[] { -50, 54 })
        {
            p.Flat(Shape.Circle(eye, -14, 13), p.Inks.Accent, 5);
            p.Flat(Shape.Circle(eye, -14, 13), Light);
        }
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
