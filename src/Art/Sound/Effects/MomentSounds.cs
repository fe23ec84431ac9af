namespace Movra.Art.Sound;

/// <summary>The great moments of a game. Their blows fall when the card does.</summary>
static class MomentSounds
{
    static readonly SkinDrum Drum = new(1.4);
    static readonly BowedStrings Choir = new(3, .5, .6);

    /// <summary>The fire ducks, it roars in the light, and the table shakes where its card lands.</summary>
    public static StereoWave BossComes()
    {
        const double Appears = .55, Lands = 1.55;
        var chance = new Chance(91);
        return new Stage(5, Reverb.Valley)
            .Put(Beast.Growl(.7, 125, chance), 0, 1.2, .3, .3)
            .Put(Beast.Growl(1.2, 104, chance), Appears, 3, 0, .05)
            .Put(Struck.Earth(80).Strike(1, 7, chance), Lands, 1.6)
            .Put(Struck.Log(120).Strike(1, 3, chance), Lands, 1)
            .Play(Drum, "D2", chance, Lands, force: 1, gain: 1.2)
            .Put(Beast.Growl(1.1, 90, chance), Lands + .1, 1.6, .1, .25)
            .Play(Choir, "D2 A2 F3", chance, Lands, 0, 1.5, .6, .2)
            .Listen().AsEffect(Loud.Event);
    }

    /// <summary>It staggers and falls on its back, the fire leaps up, and the strings breathe again.</summary>
    public static StereoWave BossFalls()
    {
        const double Falls = .7;
        var chance = new Chance(92);
        var stage = new Stage(5, Reverb.Valley)
            .Put(Beast.Growl(.9, 112, chance), 0, 3, 0, .06)
            .Put(Struck.Earth(70).Strike(1, 8, chance), Falls, 1.8)
            .Put(Struck.Log(105).Strike(1, 4, chance), Falls + .01, 1.2)
            .Play(Drum, "D2 A2", chance, Falls, .26, force: .9)
            .Put(Air.Rush(1, 260, 700, .6, chance), Falls + .05, .3)
            .Play(Choir, "G2 D3 B3", chance, Falls + .3, 0, .7, .5, .24)
            .Play(Choir, "D2 A2 D3 A3", chance, Falls + 1, 0, 1.4, .55, .24)
            .Play(new PluckedString(3), "D3 A3 D4 A4", chance, Falls + 1, .06, 1.8, .6);
        for (var at = Falls + .05; at < Falls + 1.6; at += chance.Wait(7))
            stage.Put(BurningWood.Snap(.5 * chance.Next(), chance), at, .6, chance.Spread() * .5);
        return stage.Listen().AsEffect(Loud.Event);
    }

    /// <summary>A horn from the hills, another one that answers, and all that ever fell gets up again.</summary>
    public static StereoWave LastNight()
    {
        var chance = new Chance(93);
        var horn = new BowedStrings(2, .25, .9);
        var stage = new Stage(5, Reverb.Valley)
            .Play(horn, "D3 D2", chance, 0, 0, .45, .8, .3, -.5, .5)
            .Play(horn, "A3 A2", chance, .5, 0, 1.3, .9, .32, -.5, .5)
            .Play(horn, "E3 E2", chance, 1.7, 0, 1.4, .7, .26, .6, .65);
        foreach (var (at, pitch, side) in new[] { (.9, 143.0, .6), (1.5, 108, -.5), (2.1, 125, .1) })
            stage.Put(Beast.Growl(1, pitch, chance), at, 1.8, side, .12);
        for (var step = 0; step < 4; step++)
            stage.Play(Drum, step % 2 == 0 ? "D2" : "A2", chance, .25 + .75 * step, force: .5 + .12 * step);
        return stage.Listen().AsEffect(Loud.Event);
    }
}
