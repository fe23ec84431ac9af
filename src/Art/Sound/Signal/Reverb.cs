namespace Movra.Art.Sound;

/// <summary>The echo of a place: eight delays that feed each other, duller with every round.</summary>
/// <param name="Size">How far the walls or trees stand: 1 is a hall.</param>
/// <param name="Seconds">How long the echo takes to die away.</param>
/// <param name="Brightness">Above this frequency it dies much sooner.</param>
public sealed record Reverb(double Size, double Seconds, double Brightness)
{
    /// <summary>A clearing between old trees: short, dark, close.</summary>
    public static readonly Reverb Clearing = new(.42, .7, 2600);

    /// <summary>A valley at night, for music and great events.</summary>
    public static readonly Reverb Valley = new(1, 2.6, 3000);

    static readonly double[] Delays = [.0231, .0277, .0313, .0371, .0419, .0473, .0539, .0611];
    static readonly double[] Scatterings = [.0047, .0036, .0127, .0093];

    /// <summary>Adds the echo of one pair of waves to another.</summary>
    public void Echo(StereoWave dry, StereoWave into)
    {
        var lines = Delays.Select((delay, i) => new EchoLine(delay * Size, Seconds, Brightness, i)).ToArray();
        var left = Scatterings.Select(delay => new Scatter(delay * Size)).ToArray();
        var right = Scatterings.Select(delay => new Scatter(delay * Size * 1.07)).ToArray();
        Span<double> heard = stackalloc double[lines.Length];
        for (int i = 0; i < dry.Length; i++)
        {
            double fromLeft = dry.Left[i], fromRight = dry.Right[i], sum = 0;
            foreach (var scatter in left) fromLeft = scatter.Pass(fromLeft);
            foreach (var scatter in right) fromRight = scatter.Pass(fromRight);
            for (int n = 0; n < heard.Length; n++) sum += heard[n] = lines[n].Read();
            for (int n = 0; n < heard.Length; n++)
                lines[n].Write(heard[n] - sum / 4 + (n % 2 == 0 ? fromLeft : fromRight));
            into.Left[i] += (float)(.35 * (heard[0] + heard[2] - heard[4] - heard[6] + .4 * (heard[1] - heard[5])));
            into.Right[i] += (float)(.35 * (heard[1] + heard[3] - heard[5] - heard[7] + .4 * (heard[0] - heard[4])));
        }
    }

    /// <summary>One delay. Its length drifts a little, which keeps long notes from ringing like metal.</summary>
    sealed class EchoLine(double delay, double seconds, double brightness, int number)
    {
        const double Drift = 9;

        readonly float[] ring = new float[SoundWave.Samples(delay) + 2 * (int)Drift + 4];
        readonly double gain = Math.Pow(10, -3 * delay / seconds);
        readonly double dullness = Math.Exp(-2 * Math.PI * brightness / SoundWave.Rate);
        double offset = number - 4, step = (.3 + .07 * number) * 4 * Drift / SoundWave.Rate, low;
        int head;

        public double Read()
        {
            offset += step;
            if (Math.Abs(offset) > Drift) step = -step;
            double back = SoundWave.Samples(delay) + Drift + offset;
            int whole = (int)back;
            int near = head - whole;
            if (near < 0) near += ring.Length;
            int far = near == 0 ? ring.Length - 1 : near - 1;
            double sample = ring[near] + (ring[far] - ring[near]) * (back - whole);
            return low = sample + (low - sample) * dullness;
        }

        public void Write(double sample)
        {
            ring[head] = (float)(sample * gain);
            if (++head == ring.Length) head = 0;
        }
    }

    /// <summary>Smears a sound in time without colouring it.</summary>
    sealed class Scatter(double delay)
    {
        readonly float[] ring = new float[SoundWave.Samples(delay)];
        int head;

        public double Pass(double sample)
        {
            double old = ring[head], fresh = sample + .6 * old;
            ring[head] = (float)fresh;
            if (++head == ring.Length) head = 0;
            return old - .6 * fresh;
        }
    }
}
