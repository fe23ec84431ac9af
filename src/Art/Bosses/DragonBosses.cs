using static Movra.Art.Kit.Palette;

namespace Movra.Art.Bosses;

static class DragonBosses
{
    static readonly Cut Hide = new() { Bend = 1, Rim = 1.8f, Solid = .85f };
    static readonly Cut Horn = new() { Bend = 1, Period = 14, Solid = .8f, Rim = 1.8f, Lift = .1f, Halo = 5 };

    [Boss]
    static void AshDragon(Print p)
    {
        p.Backdrop(Inks.Boss, 300, 184, 176);

        // neck with its plates
        p.Part(p.Whole("-10,380* 130,400 190,480 220,600 230,700* -10,700*"), Hide with { Gain = .7f });
        foreach (int y in new[] { 660, 620, 580, 540 })
            p.Part(p.Whole($"-10,{y - 50}* 90,{y - 56}* 96,{y - 10} 0,{y + 16} -10,{y + 16}*"), Horn with { Period = 12 });

        // horns out of the moon, frill of the cheeks
        p.BothSides(() =>
        {
            p.Limb("80,150,44 170,138,38 232,90,26 236,40,14 214,4,0", Horn);
            p.Part("80,190* 168,190 270,170* 222,236 262,290* 204,300 226,370* 166,350 150,410* 90,380",
                new Cut { Bevel = 40, Rim = 2, Lift = .12f, Solid = 1,
                    Crease = "90,230 180,210 262,176 | 90,290 180,280 254,288 | 90,340 160,340 216,362", CreaseWidth = 8 });
        });

        // jaw, fire behind the teeth
        p.Part(p.Whole("-10,420* 110,370* 118,430 84,500 40,530 -10,536*"), Hide with { Lift = .14f });
        p.Flat(p.Whole("-10,380* 112,360* 104,424 70,476 -10,496*"), Blood);
        p.Flat(p.Whole("-10,400* 84,390* 66,450 -10,476*"), Amber);
        p.Flat(Shape.Teeth("396,430 366,480 300,504 234,480 204,430", 8, 32, .76f, 3), p.Inks.Light);

        // skull, broad muzzle that comes at us
        p.Part(p.Whole("-10,84* 50,92 106,140 128,200 124,270 -10,300*"), Hide with { Lift = .1f });
        p.Part(p.Whole("-10,170* 26,180 50,240 84,290 124,320 136,360 122,396* 60,410 -10,416*"), Hide with { Lift = .26f, Halo = 6 });
        p.Flat(Shape.Teeth("180,390 240,406 300,412 360,406 420,390", 9, 34, .74f, 5, fangs: true), p.Inks.Light);
        p.BothSides(() =>
        {
            p.Flat("34,344* 60,316 90,322 92,342 66,356", Ink);
            p.Flat("46,344* 64,326 82,330 80,340 64,348", Amber);
            p.Eye(EyeKind.Slit, 80, 222, .94f, -20, colour: BossEyes);
            p.Part("8,206* 40,170 100,156 160,120* 148,176 80,194 30,240*", Horn with { Lift = .2f });
        });
        p.Part(p.Whole("-10,60* 0,40* 16,90 20,160 0,216* -10,200*"), Horn);

        // ash
        p.Flat(Shape.Gouges("""
            196,520,166,548,15,4 156,448,132,484,12,-4 262,540,240,580,16,5 352,536,326,566,15,-5 430,500,410,536,14,4
            310,590,290,620,14,4 466,430,446,460,11,-4 116,390,100,420,10,3 400,572,378,604,14,4 214,590,196,616,12,-4
            """), p.Inks.Light);
    }

    [Boss]
    static void WyvernRider(Print p)
    {
        p.Backdrop(Inks.Boss, 270, 176, 178);
        p.Wing(WingKind.Leather, 430, 470, 1.3f, -2);
        Rider(p);

        const string neck = "340,470,58 350,530,66 390,600,84 440,680,104";
        p.Limb(neck, Hide with { Bend = 1.1f, Gain = .85f, Period = 15, Halo = 7 });
        p.WyvernHead(330, 460, 1.02f, 4);
    }

    /// <summary>Nobody has seen her without the mask.</summary>
    static void Rider(Print p)
    {
        p.Part("290,260* 350,250 420,290 460,380 500,560 300,560 260,420 260,320",
            new Cut { Rim = 2, Solid = 1, Gain = .8f, Halo = 7 });
        // a braid, and the mask that is a beak too
        p.Limb("340,110,44 396,150,42 420,220,34 470,270,26 480,330,16 510,370,0", new Cut { Rim = 2, Gain = .8f, Halo = 6 });

        p.Profile(296, 190, 1.06f, 6);
        p.Part("""
            262,152* 226,168 176,196 150,236* 200,222 236,226 270,232 320,210 360,160 390,110 410,40* 350,90 300,84 262,100
            """, new Cut { Lift = .4f, Solid = .6f, Rim = 2, Halo = 6, Bend = 1 });
        p.Flat("236,190* 258,172 292,170* 280,190 254,198", Ink);
        p.Flat("246,189* 262,178 284,176* 274,187 258,193", BossEyes);
        Lance(p);
    }

    static void Lance(Print p)
    {
        using (p.Place(330, 350, 1, -66))
        {
            p.Part("-12,-170* 12,-170* 18,400* -18,400*", new Cut { Lift = .3f, Halo = 7, Rim = 1.6f });
            p.Part("0,-330* 36,-210 16,-160* -16,-160* -36,-210", new Cut { Lift = .5f, Solid = .5f, Halo = 7 });
            p.Part("-60,-20* -30,-60* 30,-60* 60,-20* 30,-8* -30,-8*", new Cut { Lift = .3f, Halo = 6 });
        }
        p.Limb("470,420,52 420,440,44 360,376,36", new Cut { Rim = 2, Solid = 1, Halo = 7 });
        using (p.Place(346, 356, .74f, -66)) p.Hand(HandPose.Fist, 0, 50);
    }

    [Boss]
    static void Hydra(Print p)
    {
        p.Backdrop(Inks.Boss, 290, 205, 172);
        Neck(p, "440,720,70 480,610,56 520,520,44 510,440,38 462,380,34 430,350,32", .55f, 24, 10);
        p.SerpentHead(430, 338, .78f, -6, 20, .8f, mirror: true);
        Neck(p, "300,720,60 280,620,50 214,560,42 170,500,36 176,440,33 190,420,32", .85f, 22, 9);
        p.SerpentHead(186, 412, .8f, -10, 20);
        Neck(p, "400,740,90 420,620,74 388,510,60 336,420,52 312,330,46 322,240,42 330,210,40", .9f, 32, 13);
        p.SerpentHead(328, 204, 1.1f, 4, 22);
    }

    /// <summary>A scaly neck with thorns on its back.</summary>
    static void Neck(Print p, string points, float gain, float thorn, int thorns)
    {
        p.Flat(Shape.Teeth(Shape.SideOf(points, inset: 5), thorns, -thorn, .9f, 3, .1f), p.Inks.Ink);
        p.Limb(points, new Cut { Bend = 1.1f, Period = 14, Gain = gain, Solid = .8f });
    }
}
