/*
 * Checks and carries out the placing of dice in the camp, with the camp place itself judging
 * whether they fit. A single die goes through the same path as several, as a list of one.
 */
namespace Movra.Logic;

// Moving dice from their adventurers to the shared places of the camp.
public static partial class GameModelHelper
{
    /// <summary>
    /// Only an active die is found here, so a used die and an unknown adventurer both end as
    /// DiceAlreadyUsed.
    /// </summary>
    public static ActionStatus_core IsMovingDicesToCampLegal(IGameModel gameModel, DiceId diceId, CampPlaceType type, int placeIndex)
    {
        var dice = gameModel.AdventurerManager.GetAdventurerById(diceId.AdventurerId)?.GetActiveDice(diceId);
        return dice == null
            ? ActionStatus.DiceAlreadyUsed
            : gameModel.CampManager.GetCampPlace(type)!.IsDicesAssignLegal([new SetDiceToPlaceData(dice, placeIndex)]);
    }

    /// <summary>
    /// The result is null when the place refuses the die, because the list of results is then
    /// empty.
    /// </summary>
    public static ActionStatus_core MoveDiceToCamp(IGameModel gameModel, DiceId diceId, CampPlaceType type, int placeIndex,
        out MoveDiceToCampPlaceRAD? result)
    {
        var dice = gameModel.AdventurerManager.GetDiceById(diceId);
        var status = MoveDicesToCamp(gameModel, [new SetDiceToPlaceData(dice, placeIndex)], type, out var results);
        result = results.FirstOrDefault();
        return status;
    }

    public static ActionStatus_core MoveDicesToCamp(IGameModel gameModel, IReadOnlyList<SetDiceToPlaceData> dices, CampPlaceType type,
        out List<MoveDiceToCampPlaceRAD> results)
    {
        results = [];
        // The place takes all the dice in one call before any leaves its adventurer, so a refusal
        // returns with the active dice untouched and no results.
        var status = gameModel.CampManager.GetCampPlace(type)!.AssignDices(dices);
        if (status != ActionStatus_core.Ok)
        {
            DebugLogger_core.LogError($"MoveDicesToCamp: {status}");
            return status;
        }
        foreach (var (dice, placeIndex) in dices)
        {
            gameModel.AdventurerManager.PullOutFromActive(dice.Id);
            // The results go back to the caller instead of being recorded here, one per die in the
            // order given.
            results.Add(new MoveDiceToCampPlaceRAD(dice.Id, type, placeIndex));
        }
        return status;
    }
}
