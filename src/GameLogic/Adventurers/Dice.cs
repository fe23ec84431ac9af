namespace Movra.Logic;

public class Dice(DiceId id, int maxValue, Randomizer_core randomizer, IDiceResultProvider? provider)
{
    public readonly DiceId Id = id;

    /// <summary>The highest face; the lowest is 1.</summary>
    public readonly int MaxValue = maxValue;

    [Saved] int _value;
    [Saved] readonly Randomizer_core _randomizer = randomizer;
    [Saved] readonly IDiceResultProvider? _diceResultProvider = provider;

    /// <summary>The face that shows; 0 before the first roll.</summary>
    public int Value => _value;

    public void Roll() => _value = _diceResultProvider != null && _diceResultProvider.TryGetDiceResult(this, out var preset)
        ? preset
        : RandomFace();

    /// <summary>Rolls once more in the same round. Nobody has set a face for that.</summary>
    public void RollAgain() => _value = RandomFace();

    public void UpgradeValue() => _value = Math.Min(_value + 1, MaxValue);

    public void DecreaseValue(int amount) => _value -= amount;

    public void SetToMaxValue() => _value = MaxValue;

    int RandomFace() => _randomizer.RandomValueInRange(1, MaxValue + 1, 0);
}
