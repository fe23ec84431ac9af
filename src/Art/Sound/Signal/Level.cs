namespace Movra.Art.Sound;

/// <summary>Levels that change over time, for use with <see cref="SoundWave.Times"/>.</summary>
public static class Level
{
    /// <summary>Rises softly, then dies away like a struck thing, down to a thousandth after <paramref name="fall"/> seconds.</summary>
    public static Func<double, double> Strike(double rise, double fall) =>
        time => time < rise ? Smooth(time / rise) : Math.Exp(-6.9 * (time - rise) / fall);

    /// <summary>Rises, holds and falls again, all without corners.</summary>
    public static Func<double, double> Swell(double rise, double hold, double fall) =>
        time => Smooth(time / rise) * Smooth((rise + hold + fall - time) / fall);

    /// <summary>Straight lines through points.</summary>
    public static Func<double, double> Line(params (double Time, double Value)[] points) => time =>
    {
        var next = Array.FindIndex(points, point => point.Time > time);
        if (next == 0)
            return points[0].Value;
        if (next < 0)
            return points[^1].Value;
        var (from, to) = (points[next - 1], points[next]);
        return from.Value + (to.Value - from.Value) * (time - from.Time) / (to.Time - from.Time);
    };

    /// <summary>0 to 1 with level ends.</summary>
    public static double Smooth(double part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }
}
