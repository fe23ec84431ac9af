namespace Movra.Logic.ObjectCore;

/// <summary>The SplitMix64 generator. It must never change: a seed gives the same numbers on every machine, in every version.</summary>
public sealed class SeededRandom(int seed)
{
    const ulong Step = 0x9E3779B97F4A7C15;

    ulong _state = (uint)seed;

    /// <summary>A value from the minimum up to, but without, the maximum; the minimum when there is no such value.</summary>
    public int Next(int minimum, int maximum)
    {
        Skip(1);
        var range = (ulong)Math.Max(0, (long)maximum - minimum);
        return (int)(minimum + (long)((Mix(_state) >> 32) * range >> 32));
    }

    public void Skip(int count) => _state += (ulong)count * Step;

    static ulong Mix(ulong bits)
    {
        bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
        return bits ^ (bits >> 31);
    }
}
