namespace Movra.Logic;

public interface IDiceResultProvider
{
    /// <summary>The face a die is to show this round, if one is set.</summary>
    bool TryGetDiceResult(Dice dice, out int result);
}
