namespace Movra.Art.Sound;

/// <summary>Burning wood: flames that lick and flutter, and fibres that snap.</summary>
public static class BurningWood
{
    /// <summary>One snap. Weak ones are bright and very short, strong ones have the body of the log behind them.</summary>
    public static float[] Snap(double force, Chance chance)
    {
        double pitch = chance.Between(2300, 5200) * (1.25 - .6 * force), length = .002 + .03 * force * chance.Next();
        var snap = SoundWave.Hiss(length * 4 + .01, chance, Level.Strike(.0004, length * 2), Filter.Band(pitch, 1.1), Filter.LowPass(13000));
        var log = Struck.Wood(chance.Between(330, 700)).Strike(.15 * force, .6, chance);
        var wave = SoundWave.Silence(Math.Max(snap.Length, log.Length) / (double)SoundWave.Rate);
        return wave.MixIn(snap, gain: 1.6 * force).MixIn(log, gain: .5 * force);
    }

    /// <summary>The breath of the flames, without snaps.</summary>
    public static float[] Flames(double seconds, Chance chance)
    {
        double flicker = 1, target = 1, slow = 1, slowTarget = 1;
        var body = SoundWave.Hiss(seconds, chance, _ =>
        {
            if (chance.Next() < 11.0 / SoundWave.Rate)
                target = chance.Between(.15, 1.7);
            if (chance.Next() < .7 / SoundWave.Rate)
                slowTarget = chance.Between(.6, 1.3);
            flicker += .0012 * (target - flicker);
            slow += .00004 * (slowTarget - slow);
            return flicker * slow;
        }, Filter.LowPass(210, .6), Filter.HighPass(75), Filter.LowPass(500));
        var hiss = SoundWave.Hiss(seconds, chance, _ => 1, Filter.Band(3200, .4), Filter.LowPass(9000));
        return body.MixIn(hiss, gain: .05);
    }

    /// <summary>Snaps that come in flurries: one often sets off the next.</summary>
    public static float[] Snaps(double seconds, double perSecond, Chance chance)
    {
        var wave = SoundWave.Silence(seconds);
        double slow = perSecond / 6, quick = perSecond * 9;
        for (var time = chance.Wait(slow); time < seconds; time += chance.Wait(chance.Next() < .85 ? quick : slow))
            wave.MixIn(Snap(Math.Min(.5, .07 / Math.Pow(chance.Next() + .04, .85)), chance), time);
        return wave;
    }
}
