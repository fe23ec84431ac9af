using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The random source of a game. A draw depends on nothing but the stored seed and the modifier given with it.</summary>
public class Randomizer_core
{
    protected SeededRandom? rand;

    /// <summary>Takes the seed from the clock.</summary>
    public Randomizer_core()
    {
        var now = Clock.UtcNow;
        TimeSeed = ((now.Month * 100 + now.Day + now.Hour) * 100 + now.Minute) * 100 + now.Second;
    }

    public Randomizer_core(Randomizer_core objectToCopy) => TimeSeed = objectToCopy.TimeSeed;

    [Saved] public int TimeSeed { get; set; }

    public virtual Randomizer_core GetCopy() => new(this);

    public virtual int RandomValueInRange(int minValue, int maxValue, int seedModifier) =>
        startGenerator(seedModifier).Next(minValue, maxValue);

    public virtual int getCurrentSeed(int seedModifier) => TimeSeed + seedModifier;

    public virtual void SetSeed(int seed) => TimeSeed = seed;

    public List<int> RandomListInRange(int minValue, int maxValue, int count, int seedModifier)
    {
        var generator = startGenerator(seedModifier);
        var values = new List<int>(count);
        for (var i = 0; i < count; i++)
            values.Add(generator.Next(minValue, maxValue));
        return values;
    }

    /// <summary>A new list with the elements in another order.</summary>
    public List<T> Shuffle<T>(List<T>? list, int seedModifier)
    {
        if (list == null)
        {
            DebugLogger_core.LogError(DebugLoggerErrorType.NullParam);
            return [];
        }
        var generator = startGenerator(seedModifier);
        List<T> rest = [.. list], shuffled = new(list.Count);
        while (rest.Count > 1)
        {
            var index = generator.Next(0, rest.Count);
            shuffled.Add(rest[index]);
            rest.RemoveAt(index);
        }
        shuffled.AddRange(rest);
        return shuffled;
    }

    /// <summary>The generator that every draw begins with.</summary>
    protected virtual SeededRandom startGenerator(int seedModifier) => rand = new(getCurrentSeed(seedModifier));
}
