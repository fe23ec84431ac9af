using Movra.Art.Adventurers;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class RogueAbilities
{
    [Ability]
    static void PoisonBlade(Print p)
    {
        p.Backdrop(Inks.Rogue, 210, 160, 146);
        SKColor poison = Inks.Undead.Accent;
        using (p.Place(120, 92, 1.8f, 126))
        {
            p.Blade(BladeKind.Dagger, 0, 0);
            p.Flat("0,-174* -30,-100 -22,-88 -12,-100 -2,-80 8,-98 18,-84 30,-100", Ink, 1);
            p.Flat("0,-170* -26,-102 -21,-94 -12,-106 -2,-86 8,-104 18,-90 26,-102", poison);
        }
        foreach (var (x, y, size) in new[] { (330, 340, 1.2f), (410, 350, .8f) })
        {
            var drop = Shape.Closed("0,-50* 14,-14 24,10 0,32 -24,10 -14,-14").Scaled(size).Moved(x, y);
            p.Flat(drop, Ink, 6);
            p.Flat(drop, poison);
        }
    }

    [Ability]
    static void ThrowingDaggers(Print p)
    {
        p.Backdrop(Inks.Rogue, 300, 160, 150);
        foreach (var (x, y) in new[] { (150, 120), (236, 214), (330, 300) })
        {
            using var _ = p.Place(x, y, 1.1f, 48);
            p.Flat(Shape.Gouges("-20,110,-20,230,6 20,110,20,230,6"), p.Inks.Glow);
            Knife(p);
        }
    }

    [Ability]
    static void Backstab(Print p)
    {
        p.Backdrop(Inks.Rogue, 180, 170, 150);

        // a goblin that looks the other way
        using (p.Place(-8, 56))
        {
            var hide = new Cut { Solid = .8f, Rim = 1.8f, Lift = .14f };
            p.Part("230,420* 236,330 290,270 350,250 420,280 470,340 500,440*", hide with { Gain = .8f });
            p.Part("336,160* 296,110 280,40 304,-50* 360,10 392,60 400,110*", hide);
            p.Part("310,110 350,70 410,70 446,100 452,130 500,170 506,196* 470,190 452,194 460,220 440,250 390,270 340,250 310,200", hide);
            p.Eye(EyeKind.Slit, 420, 134, .5f, 0, mirror: true);
            p.Ink("400,226 430,232 452,218", 8);
        }

        p.Place(54, 84, 1, 126);
        p.Limb("0,200,50 0,20,38", new Cut { Gain = .6f, Rim = 2 });
        p.Blade(BladeKind.Dagger, 0, -66, 1.36f);
        p.Grip(0, -54, scale: 1.1f);
    }

    [Ability]
    static void SmokeBomb(Print p)
    {
        p.Backdrop(Inks.Rogue, 230, 150, 140);
        var smoke = new Cut { Fill = p.Inks.Accent, Glow = Light, Bevel = 50, Solid = .9f, Rim = 0, Halo = 8 };
        p.Part(Cloud("60,210,54 20,280,70 110,270,60 440,230,50 460,300,70 380,280,60"), smoke);

        p.Part(Shape.Circle(220, 210, 108), new Cut { Rim = 2, Halo = 7 });
        p.Limb("274,118,30 294,86,28", new Cut { Lift = .2f });
        p.Limb("298,82,9 338,46,9 380,60,8", new Cut { Lift = .3f });
        p.Flame(384, 70, .42f, 20);

        p.Part(Cloud("40,370,70 130,350,56 210,376,60 300,346,60 390,370,66 470,380,60"), smoke);
        p.Ink("20,350 60,326 84,356 58,376 | 182,376 216,342 250,372 222,392 | 360,370 396,330 430,362 400,384", 11);
    }

    [Ability]
    static void StayDead(Print p)
    {
        p.Backdrop(Inks.Rogue, 270, 170, 150);
        p.Place(236, 200, 1, 30);
        var wood = new Cut { Angle = 86, Bevel = 26, Lift = .12f, Rim = 2, Halo = 8, Solid = 1.2f, Period = 15 };
        p.Part("-60,-210* 60,-210* 116,-90* 64,210* -64,210* -116,-90*", wood with { Lift = .3f, Solid = .7f });
        p.Part("-44,-186* 44,-186* 88,-86* 46,184* -46,184* -88,-86*", wood with { Halo = 6, Gain = .6f });

        // nobody opens this again
        var iron = new Cut { Bevel = 14, Lift = .3f, Halo = 6, Rim = 1.8f };
        p.Part("-118,-96* 118,-96* 110,-56* -110,-56*", iron);
        p.Part("-94,56* 94,56* 88,94* -88,94*", iron);
        p.Flat(Shape.Ring(0, -34, 42, 22), Ink, 7);
        p.Flat(Shape.Ring(0, -34, 42, 22), Light);
        p.Part("-62,-28* 62,-28* 58,76* -58,76*", new Cut { Bevel = 20, Lift = .6f, Solid = .5f, Halo = 8 });
        p.Flat("0,-8 18,8 9,26 14,54* -14,54* -9,26 -18,8", Ink);
    }

    /// <summary>A knife for throwing that points up, 250 long, its middle at (0, 0).</summary>
    static void Knife(Print p)
    {
        var steel = new Cut { Puff = .3f, Lift = .5f, Solid = .5f, Rim = 0, Halo = 6 };
        p.Limb("0,90,10 0,10,12", new Cut { Rim = 1.6f, Halo = 6 });
        p.Flat(Shape.Ring(0, 106, 26, 11), Ink, 5);
        p.Flat(Shape.Ring(0, 106, 22, 12), p.Inks.Light);
        p.Part("0,20* -16,20* -36,-50 0,-150*", steel with { Gain = .3f, Rim = 2.2f });
        p.Part("0,20* 16,20* 36,-50 0,-150*", steel);
    }

    /// <summary>Puffs "x,y,radius ..." that have run together.</summary>
    static SKPath Cloud(string puffs) => Shape.Join(puffs.Split(' ').Select(puff => Shape.Tube($"{puff} {puff}")));
}
