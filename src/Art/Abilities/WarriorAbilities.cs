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

    [Ability]
    static void Berserker(Print p)
    {
        p.Backdrop(Inks.Warrior, 290, 180, 156);
        p.Place(224, 178, 1.08f, -18);

        // neck, open mouth
        p.Part("-130,60* -40,100 10,150 30,340* -280,340*", new Cut { Gain = .6f, Rim = 1 });
        p.Flat("100,14* 10,20 -20,70 20,126 84,136*", Mouth, 5);
        p.Flat("98,16* 96,44 80,46* 78,22* | 76,20* 72,46 56,46* 56,22* | 54,20* 48,44 34,44* 36,22*", Light);
        p.Flat("84,136* 80,108 64,108* 62,134* | 60,134* 54,108 38,106* 38,130*", Light);

        var skin = new Cut { Lift = .24f, Solid = .62f };
        p.Part("""
            -60,-120 30,-126 74,-90 88,-56* 78,-40 104,-14 112,4 96,16 104,30* 60,24 24,30 0,60 -10,90 -50,110 -100,60 -110,0
            """, skin with { Crease = "84,10 50,0 20,40 | 78,-34 50,-26 30,-40" });

        // eye, brow
        p.Flat("30,-44* 50,-66 82,-52* 70,-34 46,-30", Ink);
        p.Flat("40,-46* 54,-58 78,-50* 66,-39 50,-38", Light);
        p.Flat(Shape.Circle(66, -48, 7), Ink);
        p.Ink("14,-78 50,-76 96,-48", 17);

        // the beard runs from the ear to a point before the chin
        var hair = new Cut { Bend = .4f, Solid = .9f, Rim = 1.4f, Lift = .14f };
        var beard = Shape.Closed("-90,20* -50,70 -10,110 40,132 96,134* 130,166 150,214* 90,210 10,200 -70,160 -110,90");
        p.Part(Shape.Fur(beard, 34, 34, 70, 4, at => at.Y > 150 ? 1 : 0), hair with { Angle = -50 });

        // hair flies behind the shout
        var mane = Shape.Closed("""
            76,-106* 30,-150 -60,-164 -180,-150 -200,-40 -190,80 -150,170 -90,150 -70,80 -96,30 -60,-10 -50,-60 0,-96
            """);
        p.Part(Shape.Fur(mane, 110, 54, 176, 7, at => at.X < -130 ? 1 : at.X < -80 ? .3f : 0),
            hair with { Angle = 8, Solid = 1.1f, Crease = "20,-110 -100,-100 -220,-90 | -60,-20 -140,0 -220,20", CreaseWidth = 9 });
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
