using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class WarriorAbilities
{
    [Ability]
    static void Wound(Print p)
    {
        p.Backdrop(Inks.Warrior, 240, 180, 166);
        var heart = Shape.Closed("240,386* 130,290 66,200 70,104 136,54 204,70 240,120* 276,70 344,54 410,104 414,200 350,290");
        var half = Shape.Closed("240,-20* 240,120* 282,176* 218,232* 268,288* 240,420* 700,430* 700,-20*");
        using (p.Place(-34, 24, 1, -5))
            p.Part(heart.Without(half), new Cut { Gain = .3f, Rim = 2.4f, Halo = 9, Solid = 1.2f });
        using (p.Place(34, -18, 1, 5))
            p.Part(heart.Within(half), new Cut { Fill = Blood, Glow = Amber, Halo = 9, Lift = .04f, Rim = 0 });
    }

    /// <summary>A one-eyed head as high as a hill, with an axe in it.</summary>
    [Ability]
    static void GiantsBane(Print p)
    {
        p.Backdrop(Inks.Warrior, 240, 150, 158);
        var skin = new Cut { Lift = .12f, Solid = .8f, Rim = 2, Halo = 7 };
        p.BothSides(240, 210, _ => p.Part("130,-50* 170,-70 186,-30 170,30 130,40*", skin));
        p.Part("240,20 330,40 384,110 392,220 400,330 380,440* 100,440* 80,330 88,220 96,110 150,40", skin);
        p.Eye(EyeKind.Round, 240, 190, 1.5f);
        p.Part("96,150* 150,120 240,140 330,120 384,150* 350,180 290,164 240,170 190,164 130,180", skin with { Lift = .3f });
        p.Flat("136,344* 190,322 290,322 344,344* 300,366 180,366", Mouth, 5);
        p.Flat("150,350* 160,300* 186,356* | 294,356* 320,300* 330,350*", Light, 0);
        p.Part("206,236* 274,236* 300,290 270,310 210,310 180,290", skin with { Lift = .3f });
        using (p.Place(420, -20, 1, -127))
            p.Blade(BladeKind.Axe, 0, 0);

        // firs reach to its chin
        var random = new Random(4);
        for (float x = -6; x < 500; x += 26 + 14 * random.NextSingle())
            p.Flat(Trees.Pine(x, 426, 40 + 40 * random.NextSingle(), random.Next()), Ink);
    }

    [Ability]
    static void ThrowAxe(Print p)
    {
        p.Backdrop(Inks.Warrior, 270, 170, 150);
        p.Ink("70,260 50,150 110,50 220,14 | 150,372 250,392 360,360 430,280", 20, p.Inks.Light);
        p.Ink("120,240 104,160 140,90 200,56 | 180,330 250,346 330,320 384,270", 12, p.Inks.Light);
        p.Blade(BladeKind.Axe, 162, 258, 1.12f, 38, mirror: true);
    }

    /// <summary>One stroke takes off a head and the smaller one at its side.</summary>
    [Ability]
    static void Berserker(Print p)
    {
        p.Backdrop(Inks.Warrior, 300, 170, 156);
        p.Inked("500,-30* 330,-6 120,70 10,250* 60,60 220,-50 400,-60*", Light, 8);
        p.Skull(126, 262, .92f, -16);
        p.Inked("150,196* 210,230 262,200* 236,260 268,300* 214,290 196,350* 180,280 130,270*", Blood, 7);
        p.Blade(BladeKind.Axe, 400, 300, 1.24f, -34);
    }

    [Ability]
    static void Cleave(Print p)
    {
        p.Backdrop(Inks.Warrior, 240, 170, 156);
        // the sword takes a part, the rest of the die stays
        const float slant = -30;
        SKPath above = Shape.Box(-300, -300, 600, 270).Turned(slant, 0, 0), below = Shape.Box(-300, -30, 600, 330).Turned(slant, 0, 0);
        p.Die(220, 148, 1.26f, 0, above);
        p.Die(256, 224, 1.26f, 0, below);
        p.Blade(BladeKind.Sword, 74, 272, 1.2f, 90 + slant);
    }
}
