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
        for (int i = 0; i < wave.Length; i++)
        {
            if (i % ControlStep == 0) band.MoveBand(from * Math.Pow(to / from, (double)i / wave.Length), narrow);
            wave[i] = (float)band.Pass(chance.Spread());
        }
        return wave.Times(time => Math.Pow(Math.Sin(Math.PI * Math.Pow(time / seconds, .8)), 2)).Through(Filter.LowPass(5000));
    }

    /// <summary>Hide or paper that is moved: a rush made of many small scratches.</summary>
    public static float[] Rustle(double seconds, double from, double to, Chance chance)
    {
        double scratch = 0, target = 0;
        return Rush(seconds, from, to, .7, chance).Through(Filter.LowPass(2800)).Times(_ =>
        {
            if (chance.Next() < 420.0 / SoundWave.Rate) target = Math.Pow(chance.Next(), 3) * 2.6;
            return scratch += .012 * (target - scratch);
        });
    }

    /// <summary>A throat that breathes out or growls: noise and a rough tone through two hollows.</summary>
    /// <param name="voice">0 only breath to 1 a growl.</param>
    public static float[] Throat(double seconds, double pitch, double voice, Chance chance)
    {
        var wave = SoundWave.Silence(seconds);
        double phase = 0, rough = 0;
        for (int i = 0; i < wave.Length; i++)
        {
            double time = (double)i / SoundWave.Rate;
            rough += .004 * (chance.Spread() - rough);
            phase += pitch * (1.12 - .3 * time / seconds) * (1 + 4 * rough) / SoundWave.Rate;
            double pulse = Math.Pow(.5 + .5 * Math.Cos(2 * Math.PI * phase), 14) - .15;
            wave[i] = (float)(voice * pulse + chance.Spread() * (.25 + .5 * (1 - voice)) * (1 - voice * .5 + voice * pulse));
        }
        var mouth = ((float[])wave.Clone()).Through(Filter.Band(1050, 4), Filter.LowPass(2500));
        return wave.Through(Filter.Band(420, 2.2)).MixIn(mouth, gain: 1.1).Times(Level.Swell(seconds * .25, seconds * .1, seconds * .65));
    }
}
