namespace Movra.Art.Sound;

/// <summary>Random numbers that come out the same for the same seed, so a sound is always made alike.</summary>
public sealed class Chance(int seed)
{
    ulong _state = (ulong)seed * 0x9E3779B97F4A7C15 + 0x632BE59BD9B4E019;

    /// <summary>From 0 to 1.</summary>
    public double Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 7;
        _state ^= _state << 17;
        return (_state >> 11) * (1.0 / (1UL << 53));
    }

    /// <summary>From -1 to 1: one sample of white noise.</summary>
    public double Spread() => Next() * 2 - 1;

    public double Between(double low, double high) => low + (high - low) * Next();

    /// <summary>The wait for the next of many unrelated events, of which so many happen each second.</summary>
    public double Wait(double perSecond) => -Math.Log(1 - Next()) / perSecond;
}
