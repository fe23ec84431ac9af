namespace Movra.Art.Board;

/// <summary>The party at the fire, which burns to their right: black shapes with a rim in each one's colour.</summary>
static class PartyAtFire
{
    const float Width = 190, Height = 210;

    static Cut Dark(Inks whose, float gain = .5f) => new() { Gain = gain, Rim = 2.6f, Accent = whose.Accent, Period = 12, Solid = 1, Halo = 3 };
    static readonly Cut Wood = new() { Period = 10, Halo = 3, Rim = 0, Gain = .7f };
    static readonly Cut Skin = new() { Gain = 1, Rim = 0, Period = 9, Solid = .5f, Halo = 2, Lift = .1f };

    static readonly Cut Steel = new() { Gain = 1, Period = 10, Solid = .6f, Lift = .2f, Rim = 1, Accent = Palette.PaperEdge };
    static readonly Cut Scarf = new() { Light = Inks.Rogue.Accent, Glow = Inks.Rogue.Accent, Period = 10, Lift = .3f, Halo = 3, Rim = 1 };

    [Sprite("Board", Width, Height)] static void SeatedRanger(Print p)
    {
        using var _ = Sit(p);
        p.Limb("150,176,2 168,140,4 172,96,4.5 162,52,4 142,22,2", Wood);
        Body(p, Inks.Ranger);
        p.Part("70,34 98,36 107,50 98,58 94,72 70,76", Skin);
        p.Part("48,84* 38,54 46,22 72,6* 96,14 104,32* 88,32 82,48 86,70 76,86", Dark(Inks.Ranger));
    }

    [Sprite("Board", Width, Height)] static void SeatedWizard(Print p)
    {
        using var _ = Sit(p);
        p.Limb("158,176,4 160,100,4 158,20,4", Wood);
        p.Flat("158,-6* 163,8 176,12* 163,18 158,34* 153,18 140,12* 153,8", Palette.Amber);
        Body(p, Inks.Wizard);
        p.Part("60,40 98,38 108,52 100,60 104,80 96,108* 80,92 64,76", Skin with { Solid = 1.2f });
        p.Part("46,44* 54,16 44,-8 26,-14* 58,-22 82,-6 96,38*", Dark(Inks.Wizard));
        p.Part("22,48* 60,32 100,30 128,40* 100,46 60,50", Dark(Inks.Wizard));
    }

    [Sprite("Board", Width, Height)] static void SeatedWarrior(Print p)
    {
        using var _ = Sit(p);
        p.Limb("126,112,4 84,60,4 34,2,4", Wood);
        p.Part("22,-12* 50,-14* 66,4* 44,12 34,26 38,48* 14,36* 4,8*", new Cut { Gain = .9f, Period = 10, Solid = 1, Rim = 1, Accent = Palette.PaperEdge });
        Body(p, Inks.Warrior);
        p.Part("62,38 98,38 107,52 98,60 94,72 66,78", Skin);
        p.Part("46,48* 52,22 74,0* 96,20 104,42* 76,40", Dark(Inks.Warrior, .8f));
        p.Limb("56,54,8 46,78,8 44,108,5", Dark(Inks.Warrior));
    }

    [Sprite("Board", Width, Height)] static void SeatedCleric(Print p)
    {
        using var _ = Sit(p);
        p.Limb("156,176,4 156,90,4", Wood);
        p.Part("132,70* 180,68* 182,98* 132,98*", new Cut { Gain = 1, Period = 10, Solid = 1, Rim = 1, Accent = Palette.PaperEdge });
        Body(p, Inks.Cleric);
        p.Part("70,32 98,34 106,48 98,56 94,70 70,76", Skin);
        p.Part("34,116* 42,60 46,26 68,10 92,14 100,30* 84,34 80,60 82,88 64,120*", Dark(Inks.Cleric));
    }

    [Sprite("Board", Width, Height)] static void SeatedRogue(Print p)
    {
        using var _ = Sit(p);
        Body(p, Inks.Rogue);
        p.Part("66,26 96,30 107,46 98,54 96,60 70,66", Skin);
        p.Part("34,70* 22,52* 36,48 28,26* 42,28 44,4* 58,14 76,-4* 80,12 104,8* 98,24 110,36* 92,34 82,44 76,62 56,74", Dark(Inks.Rogue));
        p.Part("46,62 74,64 102,56* 106,72 92,88 62,94 44,84", Scarf);
        p.Part("52,74* 26,78 4,66* 8,92 -2,104* 28,104 54,92*", Scarf);
        p.Part("128,84* 118,50 129,6* 140,50 136,84*", Steel);
        p.Limb("112,86,5 146,84,5", Wood);
        p.Limb("130,88,6 131,106,7", Skin with { Solid = .8f });
    }

    [Sprite("Board", Width, Height)] static void SeatedBeastMaster(Print p)
    {
        using var _ = Sit(p);
        Body(p, Inks.BeastMaster);
        p.Part("66,34 96,36 106,50 98,58 98,80 84,96* 68,76", Skin);

        // the wolf whose skin is a hood, its snout over his brow
        p.Part("52,16* 46,-22* 70,2*", Dark(Inks.BeastMaster));
        p.Part("24,120* 30,70 36,30 52,6 76,-2 96,8 124,20* 122,34 100,38 82,40 78,62 84,84 62,116*", Dark(Inks.BeastMaster, .8f));
        p.Part("66,8* 70,-26* 88,6*", Dark(Inks.BeastMaster));
        p.Flat("86,16* 96,12 104,20*", Palette.Amber);

        // a hawk on his knee
        p.Part("134,108* 120,84 122,56 136,36 152,30 164,38 172,50* 160,52 162,74 150,96*", Dark(Inks.BeastMaster, 1));
        p.Flat(Shape.Circle(153, 42, 4), Palette.Eyes);
    }

    static IDisposable Sit(Print p)
    {
        p.Fire = new(Width * 1.4f, Height * .85f);
        p.Cold = new(-.8f, -.6f);
        p.Reach = 300;
        return p.Place(4, 28);
    }

    /// <summary>Somebody who sits with the knees drawn up.</summary>
    static void Body(Print p, Inks whose)
    {
        p.Part("94,176* 100,120 128,92 146,104 146,136 142,156 164,164 166,177*", Dark(whose, .6f));
        p.Part("12,177* 16,128 30,92 52,72 78,70 92,88 98,124 104,150 100,177*", Dark(whose));
        p.Limb("62,96,12 88,126,10 126,110,7", Dark(whose, .6f));
    }
}
