namespace Movra.Art.Sound;

/// <summary>Blows and what they do. Dull rather than sharp, since a night brings hundreds of them.</summary>
static class FightSounds
{
    static readonly SkinDrum Hide = new(.22);
    static readonly PluckedString Lyre = new();

    /// <summary>A card's power wakes.</summary>
    public static StereoWave Ability()
    {
        var chance = new Chance(61);
        return new Stage(1.8, Reverb.Clearing)
            .Put(Air.Rustle(.12, 700, 1600, chance), gain: .5)
            .Put(Struck.Wood(440).Strike(.7, 1, chance), .05)
            .Play(Lyre, "A3 E4 A4", chance, .055, .035, .5, .6)
            .Listen().AsEffect(Loud.Board);
    }

    /// <summary>A creature does what it is feared for: it growls behind its teeth.</summary>
    public static StereoWave WakePower(Chance chance) => new Stage(1.5, Reverb.Clearing)
        .Put(Beast.Growl(.75, chance.Between(112, 140), chance), 0, 1, .1, .08)
        .Play(Lyre, "A2", chance, .3, force: .3, gain: .3)
        .Listen().AsEffect(Loud.Board);

    /// <summary>A card is turned on its face, and a string is stopped.</summary>
    public static StereoWave Exhaust()
    {
        var chance = new Chance(62);
        return new Stage(1.6, Reverb.Clearing)
            .Put(Air.Rustle(.16, 1500, 600, chance), gain: .9)
            .Put(Struck.Cup(330).Strike(.9, 1.2, chance), .12)
            .Play(new PluckedString(.7, .8), "E4 A3", chance, .12, .09, .2, .5, .6)
            .Listen().AsEffect(Loud.Board);
    }

    /// <summary>A creature comes into the light: its card is turned and lies on the table.</summary>
    public static StereoWave TurnCard(Chance chance) => new Stage(.8, Reverb.Clearing)
        .Put(Air.Rustle(.2, 700, 2200, chance), 0, .6, -.1)
        .Put(Struck.Cup(470).Strike(.8, .9, chance), .19, .8, .1)
        .Put(Struck.Earth(240).Strike(.6, 3, chance), .19, .7, .1)
        .Listen().AsEffect(Loud.Board - 2);

    public static StereoWave Hit(Chance chance) => Blow(chance, "E3").Listen().AsEffect(Loud.Deed);

    /// <summary>A shield of wood takes most of it, the body the rest: it groans, which tells this blow from those that one deals.</summary>
    public static StereoWave Wound(Chance chance) => Blow(chance, "A2")
        .Put(Struck.Log(240).Strike(1, 1, chance), .06, .15)
        .Put(Air.Throat(.18, chance.Between(140, 170), .4, chance), .11, .62, .1, .1)
        .Listen().AsEffect(Loud.Deed);

    public static StereoWave Kill(Chance chance) => Blow(chance, "A2")
        .Put(Beast.Growl(.6, 125, chance), .07, .8, .1, .1)
        .Put(Struck.Earth(88).Strike(1, 7, chance), .42, .8, .15)
        .Put(Struck.Log(130).Strike(.5, 4, chance), .425, 1, .15)
        .Listen().AsEffect(Loud.Deed + 1);

    /// <summary>The bones of the fallen scatter.</summary>
    public static StereoWave OtherKill(Chance chance)
    {
        var stage = Blow(chance, "E3");
        for (double at = .2, force = .7; force > .06; at += chance.Between(.04, .1), force *= .74)
            stage.Put(Struck.Die(chance.Between(1900, 3300)).Strike(force, .9, chance), at, 1, chance.Spread() * .4);
        return stage.Listen().AsEffect(Loud.Deed + 1);
    }

    /// <summary>Something is swung and lands with a smack, which says more of a blow than any drum behind it.</summary>
    static Stage Blow(Chance chance, string hide)
    {
        var smack = SoundWave.Hiss(.1, chance, Level.Strike(.0006, .045), Filter.Band(1300, 2), Filter.LowPass(7000));
        return new Stage(1.4, Reverb.Clearing)
            .Put(Air.Rush(.09, 500, 1800, .9, chance), gain: .35, side: -.3)
            .Put(smack, .06, 1.3)
            .Put(Struck.Earth(170).Strike(1, 4, chance), .06, .6)
            .Put(Struck.Wood(520).Strike(1, 1.2, chance), .06, .25)
            .Play(Hide, hide, chance, .06, force: 1, gain: .25);
    }
}
