namespace Movra.Art.Sound;

/// <summary>Brings finished sounds to their loudness, so that none jumps at the player.</summary>
public static class Finish
{
    const double Ceiling = -1.5, Inaudible = .0006;

    /// <summary>A short sound: begins at once, ends when it can't be heard any more.</summary>
    public static StereoWave AsEffect(this StereoWave sound, double loudness)
    {
        sound.Through(() => Filter.HighPass(35));
        float threshold = (float)(Inaudible * sound.Sides.Max(side => side.Max(Math.Abs)));
        int first = sound.Sides.Min(side => Array.FindIndex(side, value => Math.Abs(value) > threshold));
        int last = sound.Sides.Max(side => Array.FindLastIndex(side, value => Math.Abs(value) > threshold));
        int start = Math.Max(0, first - 8);
        return sound.Part(start, last + 1 - start).WithSoftEnds(.0003, Math.Min(.08, .25 * (last - start) / Wave.Rate))
            .Scaled(loudness - Loudness.Peak(sound));
    }

    /// <summary>A piece of music: its pauses don't count.</summary>
    public static StereoWave AsMusic(this StereoWave sound, double loudness)
    {
        sound.Through(() => Filter.HighPass(35));
        return sound.WithSoftEnds(.01, 2).Scaled(loudness - Loudness.Average(sound));
    }

    /// <summary>A sound without end: what lies beyond the given length fades over into the beginning.</summary>
    public static StereoWave AsLoop(this StereoWave sound, double seconds, double loudness)
    {
        sound.Through(() => Filter.HighPass(35));
        int length = Wave.Samples(seconds), overlap = sound.Length - length;
        var loop = sound.Part(0, length);
        foreach (var (side, whole) in loop.Sides.Zip(sound.Sides))
            for (int i = 0; i < overlap; i++)
            {
                var (rising, falling) = Math.SinCos(Math.PI / 2 * i / overlap);
                side[i] = (float)(whole[i] * rising + whole[length + i] * falling);
            }
        return loop.Scaled(loudness - Loudness.Average(loop));
    }

    static StereoWave WithSoftEnds(this StereoWave sound, double rise, double fall) => sound.Times(time =>
        Level.Smooth(time / rise) * Level.Smooth((sound.Seconds - 1.0 / Wave.Rate - time) / fall));

    /// <summary>Changes the level by so many decibels, or less if the wave would reach the ceiling.</summary>
    static StereoWave Scaled(this StereoWave sound, double decibels)
    {
        double gain = Math.Pow(10, Math.Min(decibels, Ceiling - Loudness.TruePeak(sound)) / 20);
        return sound.Times(_ => gain);
    }
}
