namespace Movra.Art.Sound;

/// <summary>A wave is sound from one point: an array of samples.</summary>
public static class SoundWave
{
    public const int Rate = 44100;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    public static float[] Silence(double seconds) => new float[Samples(seconds)];

    /// <summary>Passes white noise, shaped by a level over time, through filters.</summary>
    public static float[] Hiss(double seconds, Chance chance, Func<double, double> level, params Filter[] filters)
    {
        var wave = Silence(seconds);
        for (var i = 0; i < wave.Length; i++)
            wave[i] = (float)(chance.Spread() * level((double)i / Rate));
        return wave.Through(filters);
    }

    public static float[] Through(this float[] wave, params Filter[] filters)
    {
        foreach (var filter in filters)
            for (var i = 0; i < wave.Length; i++)
                wave[i] = (float)filter.Pass(wave[i]);
        return wave;
    }

    public static float[] Times(this float[] wave, Func<double, double> level)
    {
        for (var i = 0; i < wave.Length; i++)
            wave[i] *= (float)level((double)i / Rate);
        return wave;
    }

    /// <summary>Lets the end of the wave die away, so that it doesn't click.</summary>
    public static float[] FadeOut(this float[] wave, double seconds)
    {
        var end = (double)wave.Length / Rate;
        return wave.Times(time => Level.Smooth((end - time) / seconds));
    }

    /// <summary>Lays another wave over this one, as far as there is room.</summary>
    public static float[] MixIn(this float[] wave, float[] other, double at = 0, double gain = 1)
    {
        int start = Samples(at), count = Math.Min(other.Length, wave.Length - start);
        for (var i = 0; i < count; i++)
            wave[start + i] += (float)(other[i] * gain);
        return wave;
    }
}
