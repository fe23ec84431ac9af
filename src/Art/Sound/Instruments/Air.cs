namespace Movra.Art.Sound;

/// <summary>Moving air, and what it moves: breath, a swung blade, a turned page.</summary>
public static class Air
{
    const int ControlStep = 32;

    /// <summary>A rush whose pitch glides from one frequency to another.</summary>
    /// <param name="narrow">.5 a wide rush to 6 a whistle of wind.</param>
    public static float[] Rush(double seconds, double from, double to, double narrow, Chance chance)
    {
        var wave = SoundWave.Silence(seconds);
        var band = Filter.Band(from, narrow);
        for (var i = 0; i < wave.Length; i++)
        {
            if (i % ControlStep == 0)
                band.MoveBand(from * Math.Pow(to / from, (double)i / wave.Length), narrow);
            wave[i] = (float)band.Pass(chance.Spread());
        }
        return wave.Times(time => Math.Pow(Math.Sin(Math.PI * Math.Pow(time / seconds, .8)), 2)).Through(Filter.LowPass(5000));
    }

    /// <summary>Hide or paper that is moved: it strokes the table, and its fibres crackle, most of them softly.</summary>
    public static float[] Rustle(double seconds, double from, double to, Chance chance)
    {
        const double FibresInSecond = 700;
        var wave = Rush(seconds, from, to, .6, chance).Times(_ => .3);
        for (var at = chance.Wait(FibresInSecond); at < seconds; at += chance.Wait(FibresInSecond))
        {
            double part = at / seconds, pitch = from * Math.Pow(to / from, part) * chance.Between(1, 3.2);
            var fibre = SoundWave.Hiss(.006, chance, Level.Strike(.0004, .005), Filter.Band(pitch, 1.2));
            wave.MixIn(fibre, at, 1.6 * Math.Pow(chance.Next(), 4) * Math.Sin(Math.PI * Math.Pow(part, .8)));
        }
        return wave.Through(Filter.LowPass(6000)).FadeOut(.01);
    }

    /// <summary>A throat that breathes out or growls, while the mouth closes: noise and uneven pulses through three hollows.</summary>
    /// <param name="voice">0 only breath to 1 a growl.</param>
    public static float[] Throat(double seconds, double pitch, double voice, Chance chance)
    {
        const double Open = .45;
        var hollows = new[] { (From: 560.0, To: 330.0, Gain: 2.4), (1250, 820, 1.5), (2700, 2300, .7) };
        var filters = hollows.Select(hollow => Filter.Band(hollow.From, 4)).ToArray();
        var wave = SoundWave.Silence(seconds);
        double phase = 1, speed = 1, strength = 1;
        for (var i = 0; i < wave.Length; i++)
        {
            var part = (double)i / wave.Length;
            phase += pitch * (1.15 - .35 * part) * speed / SoundWave.Rate;
            if (phase >= 1)
                (phase, speed, strength) = (phase - 1, chance.Between(.86, 1.14), chance.Between(.3, 1));
            var pulse = phase < Open ? strength * 6.75 * Math.Pow(phase / Open, 2) * (1 - phase / Open) : 0;
            var air = voice * (pulse - .2) + chance.Spread() * (.5 * (1 - voice) + .35 * pulse);
            for (var n = 0; n < hollows.Length; n++)
            {
                var (from, to, gain) = hollows[n];
                if (i % ControlStep == 0)
                    filters[n].MoveBand(from + (to - from) * part, 4);
                wave[i] += (float)(gain * filters[n].Pass(air));
            }
        }
        return wave.Times(Level.Swell(seconds * .2, seconds * .1, seconds * .7));
    }
}
