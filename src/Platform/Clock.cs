namespace Movra.Platform;

/// <summary>The wall clock. Tests set <see cref="Source"/>.</summary>
public static class Clock
{
    public static Func<DateTime> Source { get; set; } = () => DateTime.UtcNow;

    public static DateTime UtcNow => Source();
}
