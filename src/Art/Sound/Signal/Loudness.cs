namespace Movra.Art.Sound;

/// <summary>How loud a sound seems (ITU-R BS.1770): the ear hears treble more than bass, and takes in some time at once.</summary>
public static class Loudness
{
    const double Window = .4, ShortWindow = .2, Step = .1, SilenceBelow = -70, QuietPartsBelow = -10;

    /// <summary>The loudest moment, in LUFS: what counts for a short sound.</summary>
    public static double Peak(StereoWave sound) => Moments(sound, ShortWindow).Max();

    /// <summary>The whole of a long sound, in LUFS, without its pauses.</summary>
    public static double Average(StereoWave sound)
    {
        var heard = Moments(sound).Where(moment => moment > SilenceBelow).ToList();
        var threshold = Mean(heard) + QuietPartsBelow;
        return Mean(heard.Where(moment => moment > threshold));

        static double Mean(IEnumerable<double> moments) => 10 * Math.Log10(moments.Average(moment => Math.Pow(10, moment / 10)));
    }

    /// <summary>The loudness of each moment; a sound shorter than a moment is followed by silence.</summary>
    public static IEnumerable<double> Moments(StereoWave sound, double window = Window)
    {
        int step = SoundWave.Samples(Step), count = Math.Max(1, (int)Math.Ceiling((double)sound.Length / step));
        var energy = new double[count];
        foreach (var side in sound.Sides)
        {
            Filter head = Filter.HighShelf(1499, .7072, 4), low = Filter.HighPass(38.14, .5003);
            for (var i = 0; i < side.Length; i++)
            {
                var sample = low.Pass(head.Pass(side[i]));
                energy[i / step] += sample * sample;
            }
        }
        var span = (int)Math.Round(window / Step);
        for (var i = 0; i <= Math.Max(0, count - span); i++)
            yield return -.691 + 10 * Math.Log10(energy.Skip(i).Take(span).Sum() / (step * span) + 1e-12);
    }
}
