namespace Movra.Logic;

/// <summary>
/// The game's random source. Every draw's seed mixes in how far the game has come, so the same moves bring the same luck, and other
/// moves another.
/// </summary>
public class Randomizer : Randomizer_core
{
    const int LongestDraw = 1000;

    [Saved] GameModel? _gameModel;
    [Saved] long _cachedTimeSeed = -1;
    [Saved] int _internalSeedModifer;

    public Randomizer() { }

    public Randomizer(Randomizer objectToCopy) : base(objectToCopy) { }

    public void InjectGameModel(GameModel gameModel) => _gameModel = gameModel;

    public override Randomizer GetCopy() => new(this);

    /// <summary>Draws at one moment of the game share a seed; each takes the next value.</summary>
    public override int RandomValueInRange(int minValue, int maxValue, int seedModifier)
    {
        rand = new SeededRandom(getCurrentSeed(seedModifier));
        rand.Skip(_internalSeedModifer);
        return rand.Next(minValue, maxValue);
    }

    public override int getCurrentSeed(int seedModifier)
    {
        if (seedModifier != 0)
            DebugLogger_core.LogWarning("external seedModifier isn't set as 0. In this game always use value 0, "
                + "as it's overrided by internalSeedModifer");

        long seed = base.getCurrentSeed(0);
        if (_gameModel?.Timeline is { } timeline)
            seed = seed * ((timeline.DoneActions.Count + 1) * 73) * ((timeline.ExpectedActions.Count + 1) * 131);

        _internalSeedModifer = seed == _cachedTimeSeed ? _internalSeedModifer + 1 : 0;
        _cachedTimeSeed = seed;
        return (int)(seed % int.MaxValue);
    }

    /// <summary>Lists and shuffles take many values: each begins beyond those of all other draws.</summary>
    protected override SeededRandom startGenerator(int seedModifier)
    {
        rand = new SeededRandom(getCurrentSeed(seedModifier));
        rand.Skip((_internalSeedModifer + 1) * LongestDraw);
        return rand;
    }
}
