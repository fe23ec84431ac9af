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
        using (p.Place(-34, 24, 1, -5)) p.Part(heart.Without(half), new Cut { Gain = .3f, Rim = 2.4f, Halo = 9, Solid = 1.2f });
        using (p.Place(34, -18, 1, 5)) p.Part(heart.Within(half), new Cut { Fill = Blood, Glow = Amber, Halo = 9, Lift = .04f, Rim = 0 });
    }

    [Ability]
    static void GiantsBane(Print p)
    {
        p.Backdrop(Inks.Warrior, 240, 170, 158);

        // a skull as high as a hill, with an axe in it
        p.Skull(236, 226, 1.06f, -6, sparks: false);
        using (p.Place(402, -8, .92f, -127)) p.Blade(BladeKind.Axe, 0, 0);

        // firs stand to its teeth
        var random = new Random(4);
        for (float x = -6; x < 500; x += 26 + 14 * random.NextSingle())
            p.Flat(Trees.Pine(x, 420, 70 + 44 * random.NextSingle(), random.Next()), Ink);
    }

    [Ability]
    static void ThrowAxe(Print p)
    {
        p.Backdrop(Inks.Warrior, 270, 170, 150);
        p.Ink("70,260 50,150 110,50 220,14 | 150,372 250,392 360,360 430,280", 20, p.Inks.Light);
        p.Ink("120,240 104,160 140,90 200,56 | 180,330 250,346 330,320 384,270", 12, p.Inks.Light);
        p.Blade(BladeKind.Axe, 162, 258, 1.12f, 38, mirror: true);
    }

    /// <summary>One stroke fells a beast and the smaller one at its side.</summary>
    [Ability]
    static void Berserker(Print p)
    {
        p.Backdrop(Inks.Warrior, 250, 170, 160);
        Beheaded(p, 136, 172, 1.05f);
        Beheaded(p, 366, 222, .8f);
        const string stroke = "-40,196* 140,230 330,270 530,370* 320,304 130,262";
        p.Flat(stroke, Ink, 7);
        p.Flat(stroke, Light);
    }

    static void Beheaded(Print p, float x, float y, float size)
    {
        using var _ = p.Place(x, y, size);
        var hide = new Cut { Lift = .06f, Rim = 2, Halo = 7, Gain = .8f };
        p.Part("-120,340* -110,170 -50,110 50,96 110,150 120,340*", hide);
        using var __ = p.Place(8, -30, 1, 12);
        p.Part("-84,30 -86,-30 -120,-130* -50,-86 0,-92 50,-86 120,-130* 86,-30 84,30 50,70 0,80 -50,70", hide with { Gain = .6f });
        foreach (int eye in new[] { -38, 34 }) p.Ink($"{eye - 20},-34 {eye + 20},6 | {eye + 20},-34 {eye - 20},6", 14, Light);
    }

    [Ability]
    static void Cleave(Print p)
    {
        p.Backdrop(Inks.Warrior, 250, 170, 156);
        // the sword takes a corner, the rest of the die stays
        var corner = Shape.Closed("-160,-60* 160,-60* 160,-200* -160,-200*").Turned(40, 0, 0);
        var rest = Shape.Closed("-200,-60* 200,-60* 200,300* -200,300*").Turned(40, 0, 0);
        p.Die(170, 240, 1.3f, 0, rest);
        p.Die(230, 180, 1.3f, 12, corner);
        p.Blade(BladeKind.Sword, 380, 330, 1, -50);
    }
}
