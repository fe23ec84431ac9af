using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class RangerAbilities
{
    [Ability]
    static void ElfSenses(Print p)
    {
        p.Backdrop(Inks.Ranger, 140, 160, 138);

        // a face that listens with its eyes shut
        p.Part("230,440* 250,300 340,290 350,440*", new Cut { Gain = .5f });
        p.Part("""
            250,20 350,20 384,80 382,112 400,140 424,174 416,186 394,190* 406,204 396,214* 404,226
            392,240 396,262 382,282 346,292 296,276 256,220 236,120
            """, new Cut { Lift = .26f, Solid = .6f, Halo = 6 });
        p.Ink("318,112 344,132 384,122", 12);
        p.Ink("310,84 344,66 390,84", 13);
        p.Ink("372,215 390,214 404,216", 7);

        var hair = Shape.Closed("350,30* 380,0 300,-60 220,0 200,100 210,220 170,300 90,440* 260,440* 280,330 262,250 290,170 310,90");
        p.Part(Shape.Fur(hair, 30, 36, 110, 3, at => at.X < 200 && at.Y > 250 ? 1 : 0),
            new Cut { Angle = 72, Bend = .3f, Solid = 1.3f, Rim = 1.2f, Gain = .8f, Period = 15 });

        // the ear
        var skin = new Cut { Lift = .3f, Solid = .6f, Rim = 1.6f, Halo = 8 };
        p.Part("276,250* 290,200 270,140 210,104 130,70 10,10* 50,100 100,170 160,226 210,276 244,294 270,284", skin);
        p.Part("10,10* 60,90 110,150 170,200 216,244 248,254 276,240 270,284 244,294 210,276 160,226 100,170 50,100",
            skin with { Lift = .6f, Halo = 0, Rim = 0 });
        p.Part("240,224 242,190 220,160 170,134* 186,166 212,196", skin with { Lift = .5f, Halo = 0, Rim = 0 });
    }

    [Ability]
    static void LongShot(Print p)
    {
        p.Backdrop(Inks.Ranger, 300, 150, 128);

        // tree tops far below, flight lines
        for (var i = 0; i < 15; i++)
            p.Flat(Trees.Pine(i * 36 - 10, 430, 90 + 46 * MathF.Abs(MathF.Sin(i * 2.3f)), i), Ink);
        p.Flat(Shape.Gouges("-20,392,190,244,7,5 -10,330,150,226,5,4 60,400,214,290,5,-4"), p.Inks.Glow);

        using var _ = p.Place(240, 200, 1, -33);
        Arrow(p);
    }

    [Ability]
    static void FarSight(Print p)
    {
        p.Backdrop(Inks.Ranger, 244, 190, 180);
        p.Eye(EyeKind.Wide, 244, 206, 4);
    }

    [Ability]
    static void Slumber(Print p)
    {
        p.Backdrop(Inks.Ranger, 240, 170, 160);
        p.GoblinHead(GoblinMood.Asleep, 210, 200, 1.12f, -12);
        var blanket = Shape.Closed("-20,300* 80,286 180,310 300,296 400,250 500,240* 500,420* -20,420*");
        p.Part(blanket, new Cut
        {
            Bevel = 50, Bend = .4f, Lift = .1f, Solid = 1.1f, Halo = 8, Crease = "160,310 190,360 180,420 | 330,290 350,350 330,420",
        });
        foreach (var (x, y, size) in new[] { (346, 112, 84), (414, 84, 124) })
        {
            var letter = Lettering.Word("Z", x, y, size);
            p.Inked(letter, p.Inks.Light, 8);
        }
    }

    [Ability]
    static void Sharpshooter(Print p)
    {
        p.Backdrop(Inks.Ranger, 220, 170, 150);
        using (p.Place(248, 200, 1.06f, 34))
            Arrow(p);
        p.Die(250, 206, 1, -14);
    }

    /// <summary>An arrow that flies to the right, 480 long, its middle at (0, 0).</summary>
    static void Arrow(Print p)
    {
        p.Part("-220,-9* 170,-8* 170,8* -220,9*", new Cut { Angle = 0, Lift = .24f, Halo = 6, Solid = .8f });
        p.Part("246,0* 146,-46* 164,0*", new Cut { Lift = .1f, Halo = 6, Rim = 2 });
        p.Part("246,0* 146,46* 164,0*", new Cut { Lift = .3f, Halo = 6 });
        var feather = new Cut { Puff = .5f, Halo = 6, Period = 12 };
        p.Part("-196,-9* -238,-54* -200,-50* -192,-58* -144,-52* -136,-60* -124,-52* -84,-9*", feather with { Rim = 2.2f, Lift = .12f });
        p.Part("-196,9* -238,54* -200,50* -192,58* -144,52* -136,60* -124,52* -84,9*", feather with { Lift = .26f, Solid = .85f });
    }
}
