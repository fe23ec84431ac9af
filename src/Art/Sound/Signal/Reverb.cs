namespace Movra.Art.Sound;

/// <summary>The echo of a place: eight delays that feed each other, duller with every round.</summary>
/// <param name="Size">How far the walls or trees stand: 1 is a hall.</param>
/// <param name="Seconds">How long the echo takes to die away.</param>
/// <param name="Brightness">Above this frequency it dies much sooner.</param>
public sealed record Reverb(double Size, double Seconds, double Brightness)
{
    /// <summary>A clearing between old trees: short, dark, close.</summary>
    public static readonly Reverb Clearing = new(.42, .7, 3800);

    /// <summary>A valley at night, for music and great events.</summary>
    public static readonly Reverb Valley = new(1, 2.6, 4200);

    static readonly double[] Delays = [.0231, .0277, .0313, .0371, .0419, .0473, .0539, .0611];
    static readonly double[] Scatterings = [.0047, .0036, .0127, .0093];

    /// <summary>Adds the echo of one pair of waves to another.</summary>
    public void Echo(StereoWave dry, StereoWave into)
    {
        var lines = Delays.Select((delay, i) => new EchoLine(delay * Size, Seconds, Brightness, i)).ToArray();
        var left = Scatterings.Select(delay => new Scatter(delay * Size)).ToArray();
        var right = Scatterings.Select(delay => new Scatter(delay * Size * 1.07)).ToArray();
        Span<double> heard = stackalloc double[lines.Length];
        for (var i = 0; i < dry.Length; i++)
        {
            double fromLeft = dry.Left[i], fromRight = dry.Right[i], sum = 0;
            foreach (var scatter in left)
                fromLeft = scatter.Pass(fromLeft);
            foreach (var scatter in right)
                fromRight = scatter.Pass(fromRight);
            for (var n = 0; n < heard.Length; n++)
                sum += heard[n] = lines[n].Read();
            for (var n = 0; n < heard.Length; n++)
                lines[n].Write(heard[n] - sum / 4 + (n % 2 == 0 ? fromLeft : fromRight));
            into.Left[i] += (float)(.35 * (heard[0] + heard[2] - heard[4] - heard[6] + .4 * (heard[1] - heard[5])));
            into.Right[i] += (float)(.35 * (heard[1] + heard[3] - heard[5] - heard[7] + .4 * (heard[0] - heard[4])));
        }
    }

    /// <summary>One delay. Its length drifts a little, which keeps long notes from ringing like metal.</summary>
    sealed class EchoLine(double delay, double seconds, double brightness, int number)
    {
        const double Drift = 9;

        readonly float[] _ring = new float[SoundWave.Samples(delay) + 2 * (int)Drift + 4];
        readonly double _gain = Math.Pow(10, -3 * delay / seconds);
        readonly double _dullness = Math.Exp(-2 * Math.PI * brightness / SoundWave.Rate);
        double _offset = number - 4, _step = (.3 + .07 * number) * 4 * Drift / SoundWave.Rate, _low;
        int _head;

        public double Read()
        {
            _offset += _step;
            if (Math.Abs(_offset) > Drift)
                _step = -_step;
            var back = SoundWave.Samples(delay) + Drift + _offset;
            var whole = (int)back;
            var near = _head - whole;
            if (near < 0)
                near += _ring.Length;
            var far = near == 0 ? _ring.Length - 1 : near - 1;
            var sample = _ring[near] + (_ring[far] - _ring[near]) * (back - whole);
            return _low = sample + (_low - sample) * _dullness;
        }

        public void Write(double sample)
        {
            _ring[_head] = (float)(sample * _gain);
            if (++_head == _ring.Length)
                _head = 0;
        }
    }

    /// <summary>Smears a sound in time without colouring it.</summary>
    sealed class Scatter(double delay)
    {
        readonly float[] _ring = new float[SoundWave.Samples(delay)];
        int _head;

        public double Pass(double sample)
        {
            double old = _ring[_head], fresh = sample + .6 * old;
            _ring[_head] = (float)fresh;
            if (++_head == _ring.Length)
                _head = 0;
            return old - .6 * fresh;
        }
    }
}
