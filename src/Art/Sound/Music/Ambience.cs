namespace Movra.Art.Sound;

/// <summary>What is always there: the camp fire and the night around it. Both go on without a seam.</summary>
static class Ambience
{
    const double Overlap = 3;

    public static StereoWave CampFire()
    {
        const double Seconds = 75;
        var chance = new Chance(101);
        var stage = new Stage(Seconds + Overlap, Reverb.Clearing)
            .Put(BurningWood.Flames(Seconds + Overlap, chance), 0, .2, -.35, .15)
            .Put(BurningWood.Flames(Seconds + Overlap, chance), 0, .2, .35, .15);
        foreach (var side in (double[])[-.4, 0, .35])
            stage.Put(BurningWood.Snaps(Seconds + Overlap, 18, chance), 0, .9, side, .12);
        return stage.Listen().AsLoop(Seconds, Loud.CampFire);
    }

    /// <summary>Wind in the firs, crickets far off, and now and then an owl.</summary>
    public static StereoWave Night()
    {
        const double Seconds = 128;
        var chance = new Chance(102);
        var stage = new Stage(Seconds + Overlap, Reverb.Valley);
        foreach (var side in (double[])[-.8, .8])
        {
            stage.Put(SoundWave.Hiss(Seconds + Overlap, chance, _ => 1, Filter.LowPass(420), Filter.HighPass(90)), 0, .035, side);
            for (double at = 0; at < Seconds; at += chance.Between(4, 8))
            {
                var gust = Air.Rush(chance.Between(6, 10), chance.Between(260, 420), chance.Between(260, 520), 1.6, chance);
                stage.Put(gust, at, .25, side * chance.Next(), .4);
            }
        }
        foreach (var (pitch, side, rhythm) in new[] { (2350.0, -.7, .92), (2610.0, .8, 1.13), (2480.0, .3, 1.41) })
            for (var at = chance.Next(); at < Seconds; at += rhythm * chance.Between(.96, 1.04))
            {
                stage.Put(Chirp(pitch), at, .03, side, .7);
                if (chance.Next() < .12)
                    at += chance.Between(2, 5);
            }
        stage.Play(new BoneFlute(.5), "G4", chance, 21, 0, .5, .3, .11, -.5, .85)
            .Play(new BoneFlute(.5), "G4 G4", chance, 23.1, .32, .12, .25, .11, -.5, .85)
            .Play(new BoneFlute(.5), "G4", chance, 23.8, 0, .9, .3, .11, -.5, .85)
            .Play(new BoneFlute(.5), "A4", chance, 86, 0, .45, .25, .1, .6, .92);
        return stage.Listen().AsLoop(Seconds, Loud.Night);
    }

    /// <summary>A cricket: three short rubs of a wing.</summary>
    static float[] Chirp(double pitch)
    {
        var wave = SoundWave.Silence(.16);
        for (var i = 0; i < wave.Length; i++)
            wave[i] = (float)Math.Sin(2 * Math.PI * pitch * i / SoundWave.Rate);
        return wave.Times(time => Math.Pow(Math.Sin(Math.PI * time / .16 * 3), 2) * Math.Sin(Math.PI * time / .16));
    }
}
