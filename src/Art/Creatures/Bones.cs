using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Bones
{
    static readonly Cut Bone = new() { Lift = .16f, Period = 12, Halo = 5, Rim = 1.4f };

    [Creature]
    static void Skeletons(Print p)
    {
        p.Backdrop(Inks.Undead, 340, 186, 172);

        // chest, ribs, spine, shoulders
        p.Part("150,660* 200,520 280,470 400,470 480,520 520,660*", new Cut { Gain = .2f });
        foreach (var (y, width) in new[] { (524, 120), (568, 136), (612, 140) })
            foreach (var side in new[] { -1, 1 })
                p.Part(Shape.Tube($"""
                    {340 + side * 16},{y - 16},10 {340 + side * width * .7f},{y - 20},12
                    {340 + side * width},{y + 16},10 {340 + side * width * .8f},{y + 44},5
                    """), Bone);
        p.Limb("340,430,17 336,540,16 340,680,16 | 328,486,13 250,470,14 190,490,20 150,580,17 110,640,15", Bone);
        p.Limb("352,486,13 430,470,14 510,480,20 570,570,17 590,680,14", Bone with { Rim = 2 });

        p.Skull(340, 256, .96f);
        Helmet(p);
        NotchedSword(p);
    }

    static void Helmet(Print p)
    {
        var iron = new Cut { Lift = .12f, Rim = 1.9f, Solid = .9f, Halo = 6 };
        p.Part("204,226* 206,130 250,66 340,30* 430,66 474,130 476,226* 340,204", iron);
        p.Part("186,190* 340,160 494,190* 500,232* 340,206 180,232*", iron with { Bevel = 12, Lift = .24f });
        p.Part("324,176* 356,176* 354,286* 340,310* 326,286*", iron with { Puff = .5f, Lift = .34f });
    }

    static void NotchedSword(Print p)
    {
        var steel = new Cut { Puff = .3f, Lift = .5f, Solid = .5f, Rim = 0, Halo = 6 };
        p.Part("96,40* 126,84* 126,160* 112,172* 128,188* 130,270* 114,278* 132,300* 134,400* 96,400*",
            steel with { Gain = .3f, Rim = 2.2f });
        p.Part("96,40* 66,90* 62,140* 80,160* 60,170* 58,250* 74,268* 58,284* 58,400* 96,400*", steel);
        p.Part("20,396* 172,388* 176,420* 18,428*", new Cut { Lift = .2f, Halo = 6 });
        p.Limb("96,424,13 98,540,13", new Cut { Lift = .1f });
        foreach (var y in new[] { 446, 470, 494, 518 })
            p.Limb($"146,{y - 4},13 100,{y - 8},12 60,{y},13", Bone);
    }

    [Creature]
    static void BoneArchers(Print p)
    {
        p.Backdrop(Inks.Undead, 340, 170, 176);

        // quiver, neck, shoulders
        foreach (var (x, y) in new[] { (520, 130), (556, 170), (586, 116) })
            ArrowEnd(p, x, y);
        p.Part("480,270* 620,250* 640,520* 500,520*", new Cut { Lift = .1f, Rim = 2, Solid = 1 });
        p.Limb("410,260,22 430,400,20 440,560,22", Bone);
        p.Part("230,720* 260,540 340,470 460,450 560,490 620,580 630,720*", new Cut { Gain = .5f, Solid = 1, Rim = 2 });

        // the string runs along the far cheek
        p.Ink("190,0 330,190 450,400 | 450,400 330,510 200,620", 8, p.Inks.Light);
        var fireHeight = p.FireHeight;
        p.FireHeight = .56f;
        using (p.Place(52, -8, .9f))
            ProfileSkull(p);
        p.FireHeight = fireHeight;

        // bow and arrow
        p.Limb("190,0,7 120,60,15 70,180,20 56,320,20 80,450,20 130,560,15 200,620,7", new Cut { Lift = .18f, Rim = 1.8f, Halo = 7 });
        p.Limb("-20,356,9 200,380,9 450,404,9", new Cut { Lift = .4f, Halo = 7 });

        // hands
        foreach (var i in new[] { 0, 1, 2, 3 })
            p.Limb($"106,{346 + i * 27},13 64,{338 + i * 27},14 26,{352 + i * 27},12", Bone);
        p.Limb("650,500,24 580,460,20 510,426,20", Bone);
        foreach (var i in new[] { 0, 1, 2 })
            p.Limb($"514,{394 + i * 28},15 470,{378 + i * 27},14 430,{392 + i * 24},12", Bone);
    }

    static void ArrowEnd(Print p, float x, float y)
    {
        using var _ = p.Place(x, y);
        p.Part("-6,200* -4,60 -24,50* -16,0* 0,16 16,0* 24,50* 6,60 8,200*", Bone);
    }

    /// <summary>A skull that looks left along the arrow.</summary>
    static void ProfileSkull(Print p)
    {
        var pale = new Cut { Lift = .34f, Solid = .7f, Rim = 1.6f };
        p.Part("420,270* 416,350 380,390 300,408 232,404 220,380* 300,366 356,330 376,270*", pale);
        p.Flat(Shape.Teeth("352,344 300,368 228,378", 7, -22, .84f, 3, .3f), p.Inks.Light);
        p.Part("""
            230,150 262,84 340,44 430,56 490,120 496,210 450,280 400,300 370,300 356,330 290,346 222,340*
            218,300 206,270* 196,250 226,214* 218,186
            """, pale with { Angle = 55, Crease = "470,250 420,250 370,260" });
        p.Flat(Shape.Teeth("224,338 290,344 352,328", 7, 24, .84f, 5, .3f), p.Inks.Light);
        p.Flat("240,196 270,176 320,184 336,222 310,256 264,252 240,230", Ink);
        p.Flat("206,268* 226,252 236,280* 222,296*", Ink);
        p.Flat(Shape.Circle(272, 218, 15), p.Inks.Accent);
        p.Flat(Shape.Circle(272, 218, 11), p.Inks.Light);
    }
}
