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
        p.Backdrop(Inks.Warrior, 300, 200, 150);
        using (p.Place(296, 424, .86f)) p.Blade(BladeKind.Sword, 0, 0);

        // foot, toe, nail
        var skin = new Cut { Lift = .14f, Rim = 1.8f, Solid = .75f, Halo = 6 };
        p.Part("70,-40* 86,70 56,150 70,206 120,232 190,214 280,230 360,236 400,200 370,150 300,110 250,50 240,-40*",
            skin with { Crease = "100,190 160,160 200,110" });
        p.Part("350,150 384,132 430,150 456,186 440,224 396,240 350,230 336,190", skin with { Lift = .2f });
        p.Part("410,146* 450,150 470,182* 446,186 420,176", new Cut { Lift = .5f, Halo = 4 });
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
        p.Backdrop(Inks.Warrior, 300, 180, 150);
        p.Place(226, 176, 1.04f, -16);

        // neck, open mouth
        p.Part("-130,60* -40,100 40,150 60,340* -260,340*", new Cut { Gain = .6f, Rim = 1 });
        p.Flat("100,14* 10,20 -20,70 30,130 90,130*", Mouth, 5);
        p.Flat("98,16* 96,42 82,44* 80,22* | 78,20* 74,44 58,44* 58,22* | 56,20* 50,42 36,42* 38,22*", Light);
        p.Flat("92,128* 88,104 74,104* 72,126* | 70,126* 64,102 50,104* 52,126*", Light);

        var skin = new Cut { Lift = .22f, Solid = .62f };
        p.Part("-30,60* 10,100 40,120 92,120* 104,136 98,164 60,178 10,170 -50,130 -80,70", skin);
        p.Part("""
            -60,-120 30,-126 74,-90 88,-56* 78,-40 104,-14 112,4 96,16 104,30* 60,24 24,30 0,60 -20,90 -70,80 -110,0
            """, skin with { Crease = "84,10 50,0 20,40 | 78,-34 50,-26 30,-40" });

        // eye, brow
        p.Flat("30,-44* 50,-66 82,-52* 70,-34 46,-30", Ink);
        p.Flat("40,-46* 54,-58 78,-50* 66,-39 50,-38", Light);
        p.Flat(Shape.Circle(66, -48, 7), Ink);
        p.Ink("14,-78 50,-76 96,-48", 17);

        // hair and beard fly behind the shout
        var hair = new Cut { Angle = 12, Bend = .3f, Solid = 1, Rim = 1.4f, Lift = .06f };
        foreach (var strand in new[]
        {
            "70,-100,20 -20,-140,34 -120,-170,26 -230,-190,0", "0,-90,30 -100,-110,40 -180,-90,26 -270,-100,0",
            "-30,-40,34 -120,-40,44 -200,0,26 -280,0,0", "-50,20,30 -120,40,40 -190,90,26 -260,110,0",
            "-60,80,24 -110,110,34 -160,170,24 -220,210,0",
        }) p.Part(Shape.Tube(strand), hair);
        var beard = Shape.Closed("-70,80* -30,120 20,150 70,152 106,140* 112,170 80,206 10,214 -70,180 -110,120");
        p.Part(Shape.Fur(beard, 70, 40, 140, 4, at => at.Y > 140 ? 1 : 0), hair with { Angle = 50, Gain = .8f });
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
