namespace Movra.Art.Sound;

/// <summary>How it ends: a watch, or the whole journey.</summary>
static class FateSounds
{
    static readonly PluckedString Lyre = new(3.2);
    static readonly SkinDrum Drum = new(1.2);
    static readonly BoneFlute Flute = new();

    /// <summary>The night is quiet again.</summary>
    public static StereoWave FightWon()
    {
        var chance = new Chance(81);
        return new Stage(6, Reverb.Valley)
            .Play(Drum, "D2", chance, 0, force: .7, gain: .7)
            .Play(Drum, "A2 D2", chance, .28, .3, force: .5, gain: .5)
            .Play(new BowedStrings(3, .3), "G2 D3", chance, 0, 0, .5, .5, .35)
            .Play(new BowedStrings(3, .3), "D2 A2", chance, .58, 0, 1.6, .55, .35)
            .Play(Lyre, "G3 B3", chance, 0, .14, 1, .5)
            .Play(Lyre, "D3 A3 D4 E4 A4", chance, .58, .05, 2.2, .6)
            .Play(Flute, "B4", chance, .28, 0, .2, .4, .5, .2, .5)
            .Play(Flute, "A4", chance, .58, 0, 1.3, .45, .5, .2, .5)
            .Listen().AsEffect(Loud.Event);
    }

    /// <summary>Morning: the old tune comes home, for once in the major key.</summary>
    public static StereoWave GameWon()
    {
        const double Beat = .62;
        var chance = new Chance(82);
        var low = new BowedStrings(3, .3);
        var stage = new Stage(11.5, Reverb.Valley);
        foreach (var (beat, chord, strum) in new[] { (0, "D2 A2 F3", "D3 A3 D4 F4"), (3, "G2 D3 B3", "G2 D3 G3 B3"), (6, "A2 E3 C#4", "A2 E3 A3 E4"), (9, "D2 A2 F#3", "D3 A3 D4 F#4 A4") })
        {
            double length = beat == 9 ? 4 : 2.9 * Beat;
            stage.Play(low, chord, chance, beat * Beat, 0, length, .5 + .012 * beat, .22)
                .Play(Lyre, strum, chance, beat * Beat, .09, 2.5, .5, .8, -.2)
                .Play(Drum, "D2", chance, beat * Beat, force: .4 + .02 * beat, gain: .5);
        }
        foreach (var (beat, note, length) in new[] { (0, "D4", 1.0), (1, "A4", 2.0), (3, "B4", 1.0), (4, "C5", 1.0), (5, "D5", 1.0), (6, "E5", 2.0), (8, "C#5", 1.0), (9, "D5", 4.5) })
            stage.Play(Flute, note, chance, beat * Beat, 0, length * Beat * .95, .55, .85, .25, .4);
        return stage.Listen().AsEffect(Loud.Event);
    }

    /// <summary>The fire goes out, and the tune is not finished.</summary>
    public static StereoWave GameLost()
    {
        const double Beat = .78;
        var chance = new Chance(83);
        var low = new BowedStrings(3, .4);
        var stage = new Stage(10, Reverb.Valley)
            .Play(Drum, "D2", chance, 0, force: .7, gain: .7)
            .Play(low, "D2 A2", chance, 0, 0, 3 * Beat, .5, .35)
            .Play(low, "F2 C3", chance, 3 * Beat, 0, 1.9 * Beat, .42, .35)
            .Play(low, "E2 B2", chance, 5 * Beat, 0, 3 * Beat, .34, .35);
        foreach (var (beat, note, length) in new[] { (.0, "D3", 1.0), (1.0, "A3", 2.0), (3.0, "G3", .5), (3.5, "F3", 1.5), (5.0, "E3", 3.0) })
            stage.Play(new BowedStrings(1, .16), note, chance, beat * Beat, 0, length * Beat, .62 - .04 * beat, .5, .15);
        stage.Put(Air.Rush(2.6, 1100, 240, .5, chance), 5.4 * Beat, .12);
        for (double at = 5 * Beat; at < 8.5 * Beat; at += chance.Wait(7))
            stage.Put(BurningWood.Snap(.3 * chance.Next(), chance), at, .3, chance.Spread() * .3);
        return stage.Listen().AsEffect(Loud.Event);
    }
}
