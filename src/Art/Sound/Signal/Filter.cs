namespace Movra.Art.Sound;

/// <summary>A filter of two poles and two zeros. It remembers what passed, so each wave needs its own.</summary>
public sealed class Filter
{
    double _b0, _b1, _b2, _a1, _a2, _memory1, _memory2;

    public static Filter LowPass(double frequency, double q = .707) =>
        new Filter().Tune(frequency, q, (cos, _) => ((1 - cos) / 2, 1 - cos, (1 - cos) / 2));

    public static Filter HighPass(double frequency, double q = .707) =>
        new Filter().Tune(frequency, q, (cos, _) => ((1 + cos) / 2, -1 - cos, (1 + cos) / 2));

    /// <summary>Lets a band pass, unchanged at its middle.</summary>
    public static Filter Band(double frequency, double q) =>
        new Filter().Tune(frequency, q, (_, alpha) => (alpha, 0, -alpha));

    /// <summary>Raises or lowers a band by so many decibels.</summary>
    public static Filter Peak(double frequency, double q, double decibels)
    {
        var gain = Math.Pow(10, decibels / 40);
        var (cos, alpha) = Angle(frequency, q);
        return new Filter().Set(1 + alpha * gain, -2 * cos, 1 - alpha * gain, 1 + alpha / gain, -2 * cos, 1 - alpha / gain);
    }

    /// <summary>Raises or lowers all above a frequency by so many decibels.</summary>
    public static Filter HighShelf(double frequency, double q, double decibels)
    {
        var gain = Math.Pow(10, decibels / 40);
        var (cos, alpha) = Angle(frequency, q);
        double slope = 2 * Math.Sqrt(gain) * alpha, more = gain + 1, less = gain - 1;
        return new Filter().Set(
            gain * (more + less * cos + slope), -2 * gain * (less + more * cos), gain * (more + less * cos - slope),
            more - less * cos + slope, 2 * (less - more * cos), more - less * cos - slope);
    }

    /// <summary>Moves a band filter to another frequency while it runs.</summary>
    public void MoveBand(double frequency, double q) => Tune(frequency, q, (_, alpha) => (alpha, 0, -alpha));

    public double Pass(double sample)
    {
        var result = _b0 * sample + _memory1;
        _memory1 = _b1 * sample - _a1 * result + _memory2;
        _memory2 = _b2 * sample - _a2 * result;
        return result;
    }

    static (double Cos, double Alpha) Angle(double frequency, double q)
    {
        var (sin, cos) = Math.SinCos(2 * Math.PI * Math.Min(frequency, SoundWave.Rate * .49) / SoundWave.Rate);
        return (cos, sin / (2 * q));
    }

    Filter Tune(double frequency, double q, Func<double, double, (double, double, double)> zeros)
    {
        var (cos, alpha) = Angle(frequency, q);
        var (z0, z1, z2) = zeros(cos, alpha);
        return Set(z0, z1, z2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    Filter Set(double z0, double z1, double z2, double p0, double p1, double p2)
    {
        (_b0, _b1, _b2, _a1, _a2) = (z0 / p0, z1 / p0, z2 / p0, p1 / p0, p2 / p0);
        return this;
    }
}
