namespace Movra.Art.Sound;

/// <summary>Brings finished sounds to their loudness, so that none jumps at the player.</summary>
public static class Finish
{
    const double Straight = .35, Ceiling = .56, Inaudible = .0006, PauseAfterMusic = 2;

    /// <summary>A short sound: begins at once, ends when it can't be heard any more.</summary>
    public static StereoWave AsEffect(this StereoWave sound, double loudness)
    {
        sound.Through(() => Filter.HighPass(35));
        var threshold = Threshold(sound);
        var first = sound.Sides.Min(side => Array.FindIndex(side, value => Math.Abs(value) > threshold));
        int start = Math.Max(0, first - 8), last = LastHeard(sound);
        return sound.Part(start, last + 1 - start).WithSoftEnds(.0003, Math.Min(.08, .25 * (last - start) / SoundWave.Rate))
            .Amplified(loudness - Loudness.Peak(sound));
    }

    /// <summary>A piece of music: its pauses don't count, and its loud and soft parts come a little closer.</summary>
    public static StereoWave AsMusic(this StereoWave sound, double loudness)
    {
        sound.Through(() => Filter.HighPass(35));
        var length = Math.Min(sound.Length, LastHeard(sound) + SoundWave.Samples(PauseAfterMusic));
        var music = sound.Part(0, length).Evened().WithSoftEnds(.01, 2);
        return music.Amplified(loudness - Loudness.Average(music));
    }

    /// <summary>A sound without end: what lies beyond the given length fades over into the beginning.</summary>
    public static StereoWave AsLoop(this StereoWave sound, double seconds, double loudness)
    {
        sound.Through(() => Filter.HighPass(35));
        int length = SoundWave.Samples(seconds), overlap = sound.Length - length;
        var loop = sound.Part(0, length);
        foreach (var (side, whole) in loop.Sides.Zip(sound.Sides))
            for (var i = 0; i < overlap; i++)
            {
                var (rising, falling) = Math.SinCos(Math.PI / 2 * i / overlap);
                side[i] = (float)(whole[i] * rising + whole[length + i] * falling);
            }
        return loop.Amplified(loudness - Loudness.Average(loop));
    }

    /// <summary>Moves each few seconds by a third towards the average, as a listener's hand on the knob would.</summary>
    static StereoWave Evened(this StereoWave sound)
    {
        const int Span = 25;
        const double Share = .35, MostDecibels = 3.5, Quiet = 12, MomentsInSecond = 10;
        var average = Loudness.Average(sound);
        var moments = Loudness.Moments(sound).ToArray();
        var gains = Enumerable.Range(0, moments.Length).Select(i =>
        {
            var around = moments[Math.Max(0, i - Span)..Math.Min(moments.Length, i + Span)];
            var now = around.Average(moment => Math.Max(moment, average - Quiet));
            return Math.Pow(10, Math.Clamp(Share * (average - now), -MostDecibels, MostDecibels) / 20);
        }).ToArray();
        return sound.Times(time =>
        {
            var place = Math.Min(time * MomentsInSecond, moments.Length - 1.001);
            return gains[(int)place] + (gains[(int)place + 1] - gains[(int)place]) * (place - (int)place);
        });
    }

    static double Threshold(StereoWave sound) => Inaudible * sound.Sides.Max(side => side.Max(Math.Abs));

    static int LastHeard(StereoWave sound)
    {
        var threshold = Threshold(sound);
        return sound.Sides.Max(side => Array.FindLastIndex(side, value => Math.Abs(value) > threshold));
    }

    static StereoWave WithSoftEnds(this StereoWave sound, double rise, double fall) => sound.Times(time =>
        Level.Smooth(time / rise) * Level.Smooth((sound.Seconds - 1.0 / SoundWave.Rate - time) / fall));

    /// <summary>
    /// Changes the level by so many decibels. The tips of the wave are rounded off below a ceiling, which isn't heard in a
    /// hard blow, so that several sounds and music have room at once.
    /// </summary>
    static StereoWave Amplified(this StereoWave sound, double decibels)
    {
        var gain = Math.Pow(10, decibels / 20);
        foreach (var side in sound.Sides)
            for (var i = 0; i < side.Length; i++)
            {
                double value = side[i] * gain, over = Math.Abs(value) - Straight, room = Ceiling - Straight;
                side[i] = (float)(over < 0 ? value : Math.CopySign(Straight + room * Math.Tanh(over / room), value));
            }
        return sound;
    }
}
