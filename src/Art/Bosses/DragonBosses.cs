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
        p.Backdrop(Inks.Boss, 300, 170, 166);
        p.Wing(WingKind.Leather, 370, 440, 1.16f, 4);
        p.Wing(WingKind.Leather, 230, 440, 1.16f, -4, mirror: true);

        // shoulders and arms
        var mail = new Cut { Rim = 1.8f, Solid = 1, Gain = .9f, Lift = .06f };
        p.Part(p.Whole("-10,270* 50,290 110,310 136,370 130,470 -10,520*"), mail);
        p.BothSides(() => p.Part("76,296 116,290 150,316 156,360 120,372 84,350", mail with { Lift = .14f, Halo = 6 }));

        // hair, mask
        p.Part(p.Whole("-10,40* 60,48 96,100 100,180 112,260 96,330* 70,300 -10,290*"),
            new Cut { Angle = 88, Bend = .3f, Solid = 1.1f, Rim = 1.8f });
        p.Part(p.Whole("-10,92* 54,98 76,140 70,200 42,256 0,290* -10,280*"), new Cut { Lift = .56f, Solid = .5f, Rim = 1.4f, Halo = 6 });
        p.BothSides(() => p.Flat("8,186* 36,158 70,152* 58,180 34,192", Ink));
        p.Flat("288,92* 312,92* 304,230 300,244* 296,230", Blood);

        Lance(p);
        Mount(p);
    }

    static void Mount(Print p)
    {
        p.BothSides(() => p.Limb("50,440,24 100,410,18 140,370,11 150,330,0", Horn));
        p.Part(p.Whole("-10,400* 60,406 110,450 104,500 60,530 40,580 0,650* -10,640*"),
            Hide with { Lift = .2f, Halo = 8, Crease = "300,410 300,520" });
        p.BothSides(() => p.Eye(EyeKind.Slit, 62, 480, .66f, -24, colour: BossEyes));
        p.BothSides(() => p.Flat("8,596* 20,570 24,590", Ink));
    }

    static void Lance(Print p)
    {
        var wood = new Cut { Lift = .3f, Halo = 6, Rim = 1.4f };
        p.Limb("380,310,34 430,370,32 484,400,26", wood with { Lift = -.06f, Rim = 2 });
        using var _ = p.Place(480, 360, 1, 5);
        p.Part("-12,-220* 12,-220* 17,300* -17,300*", wood);
        p.Part("0,-354* 34,-250 14,-206* -14,-206* -34,-250", wood with { Lift = .5f });
        p.Part("-40,-216* 40,-216* 26,-190* -26,-190*", wood);
        p.Part("-40,16 -24,0 26,2 40,22 38,66 10,80 -26,74 -42,50",
            wood with { Lift = .14f, Crease = "-40,26 0,28 40,32 | -42,50 0,52 38,54" });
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
