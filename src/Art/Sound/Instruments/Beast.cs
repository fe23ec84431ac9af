namespace Movra.Art.Sound;

/// <summary>The voice of something large with teeth.</summary>
public static class Beast
{
    const int ControlStep = 32;

    /// <summary>
    /// The cords of the throat never close twice alike, and that is what makes a growl: were they even, it would be an engine. The jaws
    /// open to the middle of it and close again.
    /// </summary>
    /// <param name="pitch">85 a bear, 110 a great cat, 145 a wolf.</param>
    public static float[] Growl(double seconds, double pitch, Chance chance)
    {
        const double Open = .4, Uneven = .25, Breath = .11, Narrow = 6, Rise = .44, Jaws = .3;
        var hollows = new[] { (Pitch: 560.0, Gain: 2.4), (1157, 1.6), (2297, .9) };
        var filters = hollows.Select(hollow => Filter.Band(hollow.Pitch, Narrow)).ToArray();
        var wave = SoundWave.Silence(seconds);
        double phase = 1, speed = 1, strength = 1;
        for (var i = 0; i < wave.Length; i++)
        {
            double part = (double)i / wave.Length, arch = Math.Sin(Math.PI * part);
            phase += pitch * (1 + Rise * arch - .15 * part) * speed / SoundWave.Rate;
            if (phase >= 1)
                (phase, speed, strength) = (phase - 1, chance.Between(1 - Uneven, 1 + Uneven), chance.Between(.4, 1));
            var pulse = phase < Open ? strength * 6.75 * Math.Pow(phase / Open, 2) * (1 - phase / Open) : 0;
            var air = pulse - .2 + chance.Spread() * Breath * (.3 + pulse);
            for (var n = 0; n < hollows.Length; n++)
            {
                if (i % ControlStep == 0)
                    filters[n].MoveBand(hollows[n].Pitch * (1 + Jaws * (arch - .5)), Narrow);
                wave[i] += (float)(hollows[n].Gain * filters[n].Pass(air));
            }
        }
        return wave.Times(Level.Swell(seconds * .15, seconds * .35, seconds * .5));
    }
}
