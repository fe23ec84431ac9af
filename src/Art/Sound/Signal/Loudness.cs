namespace Movra.Art.Sound;

/// <summary>How loud a sound seems (ITU-R BS.1770): the ear hears treble more than bass, and takes in about 0.4 s at once.</summary>
public static class Loudness
{
    const double Window = .4, Step = .1, SilenceBelow = -70, QuietPartsBelow = -10;

    /// <summary>The loudest moment, in LUFS: what counts for a short sound.</summary>
    public static double Peak(StereoWave sound) => Moments(sound).Max();

    /// <summary>The whole of a long sound, in LUFS, without its pauses.</summary>
    public static double Average(StereoWave sound)
    {
        var heard = Moments(sound).Where(moment => moment > SilenceBelow).ToList();
        double threshold = Mean(heard) + QuietPartsBelow;
        return Mean(heard.Where(moment => moment > threshold));

        static double Mean(IEnumerable<double> moments) => 10 * Math.Log10(moments.Average(moment => Math.Pow(10, moment / 10)));
    }

    /// <summary>The highest point that the wave reaches between its samples too, in decibels below full scale.</summary>
    public static double TruePeak(StereoWave sound)
    {
        double highest = 1e-9;
        foreach (var side in sound.Sides)
            for (int i = 0; i < side.Length; i++)
            {
                highest = Math.Max(highest, Math.Abs(side[i]));
                if (i < Reach || i + Reach >= side.Length || Math.Abs(side[i]) < highest * .5) continue;
                foreach (var weights in Between)
                {
                    double value = 0;
                    for (int n = 0; n < weights.Length; n++) value += weights[n] * side[i + n - Reach + 1];
                    highest = Math.Max(highest, Math.Abs(value));
                }
            }
        return 20 * Math.Log10(highest);
    }

    /// <summary>The loudness of each moment; a sound shorter than a moment is followed by silence.</summary>
    public static IEnumerable<double> Moments(StereoWave sound)
    {
        int step = SoundWave.Samples(Step), count = Math.Max(1, (int)Math.Ceiling((double)sound.Length / step));
        var energy = new double[count];
        foreach (var side in sound.Sides)
        {
            Filter head = Filter.HighShelf(1499, .7072, 4), low = Filter.HighPass(38.14, .5003);
            for (int i = 0; i < side.Length; i++)
            {
                double sample = low.Pass(head.Pass(side[i]));
                energy[i / step] += sample * sample;
            }
        }
        int span = (int)Math.Round(Window / Step);
        for (int i = 0; i <= Math.Max(0, count - span); i++)
            yield return -.691 + 10 * Math.Log10(energy.Skip(i).Take(span).Sum() / (step * span) + 1e-12);
    }

    const int Reach = 8;

    /// <summary>Weights that find the wave at a quarter, half and three quarters of the way to the next sample.</summary>
    static readonly double[][] Between = [.. new[] { .25, .5, .75 }.Select(part =>
        Enumerable.Range(1 - Reach, 2 * Reach).Select(n => Sinc(n - part) * Fading(n - part)).ToArray())];

    static double Fading(double x) => Math.Pow(Math.Cos(Math.PI * x / (2 * Reach + 1)), 2);

    static double Sinc(double x) => x == 0 ? 1 : Math.Sin(Math.PI * x) / (Math.PI * x);
}
