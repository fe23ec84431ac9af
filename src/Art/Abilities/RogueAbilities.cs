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
            p.Inked(drop, poison, 6);
        }
    }

    /// <summary>They find what lies face down.</summary>
    [Ability]
    static void ThrowingDaggers(Print p)
    {
        p.Backdrop(Inks.Rogue, 230, 170, 156);
        p.HiddenCard(196, 210, turn: -12);
        foreach (var (x, y, turn) in new[] { (372, 104, -122), (392, 264, -92) })
            p.Blade(BladeKind.Dagger, x, y, 1.16f, turn);
    }

    /// <summary>Somebody with his back to us, and a dagger in it.</summary>
    [Ability]
    static void Backstab(Print p)
    {
        p.Backdrop(Inks.Rogue, 280, 150, 152);
        var hide = new Cut { Solid = .9f, Rim = 2.4f, Lift = .04f, Halo = 7, Gain = .7f };
        p.Part("-20,440* -10,300 50,256 130,244 220,262 310,310 380,360 420,440*", hide);

        using (p.Place(372, 66, 2, 214))
        {
            p.Blade(BladeKind.Dagger, 0, 0);
            p.Flat("-26,-54* 26,-54* 28,-100 0,-170* -28,-100", Light);
            p.Ink("0,-54 0,-90 0,-130", 5);
        }
        const string wound = "110,262* 190,246 250,290* 222,296 214,372* 192,308 176,304 160,390* 146,304";
        p.Inked(wound, Blood, 7);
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
        p.Inked(Shape.Ring(0, -34, 42, 22), Light, 7);
        p.Part("-62,-28* 62,-28* 58,76* -58,76*", new Cut { Bevel = 20, Lift = .6f, Solid = .5f, Halo = 8 });
        p.Flat("0,-8 18,8 9,26 14,54* -14,54* -9,26 -18,8", Ink);
    }

    /// <summary>Puffs "x,y,radius ..." that have run together.</summary>
    static SKPath Cloud(string puffs) => Shape.Join(puffs.Split(' ').Select(puff => Shape.Tube($"{puff} {puff}")));
}
