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
    public static StereoWave GameWon() => new Piece(bars: 5, beatsInBar: 3, beatsInMinute: 94)
        .Part(Player.Flute, 1, "D4 A4:2 | B4 C5 D5 | E5:2 C#5 | D5:3 | D5:3", .5, .6)
        .Part(Player.Lyre, 1, "D3+A3+D4+F4:3 | G2+D3+G3+B3:3 | A2+E3+A3+E4:3 | D3+A3+D4+F#4:3 | D3+A3+D4+F#4+A4:3", .45)
        .Part(Player.Strings, 1, "D2+A2+F3:3 | G2+D3+B3:3 | A2+E3+C#4:3 | D2+A2+F#3:3 | D2+A2+F#3:3", .5, .6)
        .Part(Player.Drum, 1, "D2:3 | D2:3 | D2:2 D2 | D2:3 | -:3", .4, .5)
        .Perform(82).AsEffect(Loud.Event);

    /// <summary>The fire goes out, and the tune is not finished.</summary>
    public static StereoWave GameLost()
    {
        const double FireDies = 4.2, FireIsOut = 7;
        var chance = new Chance(83);
        var stage = new Stage(10, Reverb.Valley).Put(Air.Rush(2.6, 1100, 240, .5, chance), FireDies, .12);
        new Piece(bars: 3, beatsInBar: 3, beatsInMinute: 77)
            .Part(Player.Cello, 1, "D3 A3:2 | G3:.5 F3:2.5 | E3:3", .62, .4)
            .Part(Player.Cello, 1, "D4 A4:2 | G4:.5 F4:2.5 | E4:3", .4, .28)
            .Part(Player.Strings, 1, "D2+A2:3 | F2+C3:3 | E2+B2:3", .42, .3)
            .Part(Player.Drum, 1, "D2:3", .4)
            .PlayOn(stage, chance);
        for (var at = FireDies; at < FireIsOut; at += chance.Wait(7))
            stage.Put(BurningWood.Snap(.3 * chance.Next(), chance), at, .3, chance.Spread() * .3);
        return stage.Listen().AsEffect(Loud.Event);
    }
}
