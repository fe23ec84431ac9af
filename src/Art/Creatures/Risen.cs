using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

/// <summary>The dead that still have their flesh.</summary>
static class Risen
{
    static readonly Cut Flesh = new() { Lift = .2f, Rim = 1.6f, Solid = .75f };

    [Creature]
    static void ZombieHorde(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 190, 176);

        // those behind
        var arm = Flesh with { Lift = .1f, Halo = 6 };
        p.RaisedArm(60, 330, arm, .8f, -30);
        p.RaisedArm(540, 330, arm, .8f, 30, mirror: true);

        // one slack face, its head fallen to a side
        using (p.Place(300, 270, 1.05f, 12)) DrawSlackFace(p);

        // hands that reach for the fire
        p.RaisedArm(92, 566, arm, 1, -26);
        p.RaisedArm(512, 576, arm, 1, 26, mirror: true);
    }

    /// <summary>Its nose is at (0, 50).</summary>
    static void DrawSlackFace(Print p)
    {
        p.Part("-130,420* -120,230 -60,170 60,170 130,230 140,420*", Flesh with { Gain = .5f });
        p.Part("0,-170 80,-150 118,-80 112,10 96,90 70,190 10,226 -50,196 -90,96 -112,10 -118,-80 -80,-150",
            Flesh with { Lift = .32f, Crease = "-96,40 -60,90 -56,150 | 96,40 62,90 58,150" });

        // white eyes under heavy lids
        p.Flat("-90,-10 -60,-36 -20,-20 -20,16 -54,28 -86,16 | 86,-10 58,-36 20,-20 20,16 52,28 82,16", Ink);
        p.Flat(Shape.Oval(-54, 0, 24, 17), p.Inks.Light);
        p.Flat(Shape.Oval(52, 2, 24, 17), p.Inks.Light);
        p.Part("-100,-16* -64,-44 -14,-24* -20,-2 -60,-14 -92,8", Flesh with { Lift = .3f, Halo = 3 });
        p.Part("98,-10* 62,-44 16,-24* 22,-2 56,-12 90,12", Flesh with { Halo = 3 });
        p.Flat("0,30* 14,64 0,72 -16,62", Ink);

        // a mouth that nobody closes any more
        p.Flat("-52,124* -20,104 26,102 62,136* 60,180 24,206 -16,194 -42,160", Mouth);
        p.Flat("-34,116* -26,138 -14,108* | 30,106* 40,132 48,116* | -10,194* 2,166 16,204*", p.Inks.Light);

        // what is left of its hair
        var hair = Shape.Closed("-6,-184* -70,-176 -120,-110 -128,-30* -100,-84 -50,-120");
        p.Part(Shape.Fur(hair, 30, 26, 110, 3), Flesh with { Angle = 70, Solid = 1.2f });
    }

    [Creature]
    static void GraveShifter(Print p)
    {
        p.Backdrop(Inks.Undead, 310, 190, 172);

        // gravestone, shoulders
        p.Part("470,600* 476,330 510,286 570,290 610,340 620,600*", new Cut { Bevel = 30, Lift = .24f, Rim = 2.2f, Solid = 1 });
        p.Part("100,700* 130,540 230,460 390,460 490,540 530,700*", Flesh with { Gain = .5f, Solid = 1 });

        // its own head, lit more from the front, as it lies in the shadow of the other
        float fireHeight = p.FireHeight;
        p.FireHeight = .62f;
        p.Skull(366, 222, .98f, 10);
        p.FireHeight = fireHeight;

        // the face of somebody else, half over it
        using (p.Place(222, 264, 1, -10)) DrawStolenFace(p);

        // fingers round its edges
        foreach (int y in new[] { 324, 360, 396 }) p.Limb($"54,{y + 6},17 108,{y - 2},16 150,{y + 6},12", Flesh with { Halo = 5 });
        p.Part("-30,560* -20,400 30,310 80,320 84,400 70,470 80,560*", Flesh with { Halo = 5 });

        // earth of the grave
        p.Part(Shape.Fur(Shape.Closed("-20,700* -20,560 120,540 300,580 460,540 620,560 620,700*"), 20, 40, -90, 3),
            new Cut { Lift = .16f, Solid = 1, Rim = 1.4f });
    }

    /// <summary>Its brow is at (0, -50); other eyes look through its own.</summary>
    static void DrawStolenFace(Print p)
    {
        p.Part("-10,-170* 60,-150 84,-60 70,40 84,120 40,200 -10,216* -66,190 -100,110 -112,10 -108,-90 -70,-150",
            Flesh with { Lift = .44f, Rim = 2, Halo = 8, Crease = "-92,50 -62,90 -60,130" });
        p.Flat("-92,-14* -60,-42 -22,-16* -56,8 | 16,-18* 44,-44 76,-14* 46,6", Ink);
        p.Flat(Shape.Circle(-54, -16, 11), Eyes);
        p.Flat(Shape.Circle(46, -18, 11), Eyes);
        p.Ink("-98,-50 -60,-74 -18,-52 | 10,-52 44,-74 76,-52", 11);
        p.Ink("-8,-10 -22,50 -4,62", 9);
        p.Flat("-56,112* -30,100 -8,106 14,100 42,110* 10,134 -28,134", Mouth);
        p.Ink("-56,112 -8,118 42,110", 7);
    }

    [Creature]
    static void Ghoul(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 180, 172);

        // hunched back
        p.Part("80,700* 90,400 180,270 300,230 420,270 510,400 530,700*", Flesh with { Gain = .5f, Rim = 2, Solid = 1 });

        // bat ears
        p.Part("222,220* 150,190 90,110 76,10* 150,50 220,100 262,160*", Flesh with { Crease = "230,190 160,130 96,40" });
        p.Part("378,220* 450,190 510,110 524,10* 450,50 380,100 338,160*",
            Flesh with { Lift = .1f, Rim = 2, Crease = "370,190 440,130 504,40" });

        // narrow skull with a long jaw
        p.Part("300,100 366,120 400,180 396,250 410,320 390,400 350,460 300,480 250,460 210,400 190,320 204,250 200,180 234,120",
            Flesh with { Lift = .3f, Crease = "206,260 240,310 236,360 | 394,260 360,310 364,360" });
        foreach (var (x, y) in new[] { (248, 212), (352, 212) })
        {
            p.Flat(Shape.Oval(x, y, 44, 38), Ink);
            p.Flat(Shape.Circle(x, y + 4, 20), Eyes);
            p.Flat(Shape.Circle(x - 3, y + 6, 7), Ink);
        }
        p.Part("196,196 226,160 280,180 300,214 320,180 374,160 404,196 360,192 326,214 300,240 274,214 240,192", Flesh with { Halo = 5 });
        p.Flat("300,250* 318,290 308,300* 300,290* 292,300* 282,290", Ink);

        // the bone across its mouth
        p.Flat("206,330* 300,312 394,330* 380,410 300,440 220,410", Mouth);
        p.Bone(300, 376, 1, -4);
        p.Flat(Shape.Teeth("210,330 300,314 390,330", 8, 44, .8f, 3), p.Inks.Light);
        p.Flat(Shape.Teeth("376,410 300,436 224,410", 7, 34, .8f, 5), p.Inks.Light);

        p.Hand(HandPose.Claw, 180, 600, .9f, -30);
        p.Hand(HandPose.Claw, 430, 600, .9f, 30, true);
    }

}
