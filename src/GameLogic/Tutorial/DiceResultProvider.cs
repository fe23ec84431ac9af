/*
 * Looks up the preset face of a die for the current round, and returns false once the adventurer's
 * list has run out.
 */
namespace Movra.Logic;

/// <summary>Makes the dice of the tutorial show the faces it needs.</summary>
public class DiceResultProvider(DiceResultPresetData presetData, GameModel gameModel) : IDiceResultProvider
{
    public const int DICES_PER_PLAYER = Adventurer.DICE_COUNT;

    [Saved] readonly DiceResultPresetData _presetData = presetData;
    [Saved] readonly GameModel _gameModel = gameModel;

    public bool TryGetDiceResult(Dice dice, out int result)
    {
        var results = _presetData.DiceResults(dice.Id.AdventurerId);
        // With three dice each, the die with index 1 reads entry 1 + 3 * (2 - 1) = 4 in round 2.
        var index = dice.Id.Index + DICES_PER_PLAYER * (_gameModel.RoundNumber - 1);
        var isPreset = index < results.Count;
        result = isPreset ? results[index] : -1;
        return isPreset;
    }
}
