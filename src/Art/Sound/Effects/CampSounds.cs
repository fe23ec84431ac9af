namespace Movra.Art.Sound;

/// <summary>What is done by the fire: wood is laid on, wounds are bound, runes wake, maps are unrolled.</summary>
static class CampSounds
{
    static readonly PluckedString Lyre = new();
    static readonly WoodBars Bars = new();

    /// <summary>Logs are laid on logs, and the flames take them.</summary>
    public static StereoWave MoreFirewood()
    {
        var chance = new Chance(41);
        var stage = new Stage(2.2, Reverb.Clearing)
            .Put(Air.Rustle(.22, 900, 1600, chance), 0, .8, -.1)
            .Put(BurningWood.Flames(1.4, chance).Times(Level.Swell(.25, .2, .9)), .4, .35);
        foreach (var (at, pitch, force, side) in new[] { (.08, 310.0, 1.2, .0), (.3, 410, 1, .1), (.42, 350, .6, -.1) })
            stage.Put(Struck.Cup(pitch).Strike(force, 1.1, chance), at, 1.3, side)
                .Put(Struck.Wood(pitch * 2.3).Strike(force, .7, chance), at, .5, side)
                .Put(Struck.Earth(pitch / 2).Strike(force, 4, chance), at, .6, side);
        for (var at = .45; at < 1.5; at += chance.Wait(24 * (1.7 - at)))
            stage.Put(BurningWood.Snap(.6 * Math.Pow(chance.Next(), 2.5), chance), at, 1.2, chance.Spread() * .4);
        return stage.Listen().AsEffect(Loud.Deed);
    }

    /// <summary>Burnt wood breaks and sinks into the ash.</summary>
    public static StereoWave LessFirewood()
    {
        var chance = new Chance(42);
        var stage = new Stage(1.9, Reverb.Clearing)
            .Put(BurningWood.Snap(.9, chance), gain: 1.4)
            .Put(Struck.Log(262).Strike(.7, 2.6, chance), .06)
            .Put(Struck.Log(208).Strike(.5, 3, chance), .13)
            .Put(Struck.Earth(130).Strike(.5, 6, chance), .1)
            .Put(Air.Rush(.9, 900, 260, .5, chance), .09, .08);
        for (var at = .05; at < .8; at += chance.Wait(45 * (1 - at)))
            stage.Put(BurningWood.Snap(.5 * Math.Pow(chance.Next(), 2), chance), at, 1.6, chance.Spread() * .3);
        return stage.Listen().AsEffect(Loud.Board);
    }

    /// <summary>A die is set down on its place, and two bars answer, always upwards.</summary>
    public static StereoWave Action(Chance chance)
    {
        string[] answers = ["D4 A4", "E4 A4", "D4 G4", "G4 D5"];
        return new Stage(1.2, Reverb.Clearing)
            .Play(Bars, answers[(int)(answers.Length * chance.Next())], chance, .03, .085, force: .45, gain: .7)
            .Put(Struck.Bone(1250).Strike(.6, .8, chance))
            .Put(Struck.Log(294).Strike(.8, 1.5, chance))
            .Listen().AsEffect(Loud.Board);
    }

    public static StereoWave SpecialAction()
    {
        var chance = new Chance(44);
        return new Stage(2.6, Reverb.Clearing)
            .Put(Struck.Log(294).Strike(.7, 1.5, chance))
            .Put(Air.Rush(.7, 300, 800, .7, chance), gain: .13)
            .Play(Lyre, "D3 A3 D4 E4", chance, .03, .06, 1.6, .55)
            .Play(Bars, "A4", chance, .27, force: .45, gain: .5)
            .Listen().AsEffect(Loud.Deed);
    }

    /// <summary>Three stones answer each other over a low hum.</summary>
    public static StereoWave Runes()
    {
        var chance = new Chance(45);
        var stage = new Stage(4, Reverb.Valley)
            .Play(new BowedStrings(2, .5), "D3 A3", chance, 0, 0, 1.1, .4, .13)
            .Play(Bars, "D4 A4 E5", chance, .01, .17, force: .45, gain: .45, distance: .4);
        foreach (var (number, pitch) in new[] { 587.0, 880, 1318 }.Index())
            stage.Put(Struck.RingingStone(pitch).Strike(.6, 1.1, chance), .01 + .17 * number, .6, .35 * (number - 1), .35);
        return stage.Listen().AsEffect(Loud.Deed);
    }

    public static StereoWave Heal()
    {
        var chance = new Chance(46);
        return new Stage(2.4, Reverb.Clearing)
            .Put(Air.Throat(.8, 110, 0, chance), gain: .09)
            .Play(new BoneFlute(1.2), "A4 D5", chance, .02, .2, .36, .45, 1, distance: .4)
            .Play(Lyre, "D3 A3 F4", chance, .02, .05, .9, .4, .6)
            .Listen().AsEffect(Loud.Board);
    }

    public static StereoWave Good()
    {
        var chance = new Chance(47);
        return new Stage(1.8, Reverb.Clearing)
            .Play(Bars, "D4 G4 A4", chance, 0, .085, force: .55, distance: .3)
            .Play(Lyre, "D3 D4", chance, .17, .03, .9, .4, .6)
            .Listen().AsEffect(Loud.Board);
    }

    public static StereoWave Bad()
    {
        var chance = new Chance(48);
        return new Stage(2.4, Reverb.Clearing)
            .Play(new SkinDrum(.6), "A2", chance, force: .5, gain: .5)
            .Play(new PluckedString(1.6, .6), "F3 E3", chance, 0, .2, .8, .6)
            .Play(new PluckedString(1.2, .4), "F4 E4", chance, 0, .2, .6, .5, .6)
            .Play(new BowedStrings(2, .12), "F3 E3", chance, 0, .2, .3, .4, .2)
            .Listen().AsEffect(Loud.Board);
    }

    /// <summary>The map is unrolled, and the land lies open.</summary>
    public static StereoWave NewPlace()
    {
        var chance = new Chance(49);
        return new Stage(4.4, Reverb.Valley)
            .Put(Air.Rustle(.4, 400, 1500, chance), gain: .5)
            .Put(Air.Rush(2.4, 320, 520, 3, chance), .2, .16, -.3, .6)
            .Play(new SkinDrum(1), "D2", chance, .22, force: .45, gain: .6)
            .Play(Lyre, "G2 D3 A3 E4 A4", chance, .22, .085, 2, .5)
            .Listen().AsEffect(Loud.Deed);
    }
}
