using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Reads what the last moves carry, each move once: many are still there at the next look, and nothing may count twice.</summary>
/// <remarks>Each manager needs one of its own.</remarks>
public sealed class SavedStatsInTimelineGetter_core : IStatsChecker_core
{
    const string knownKey = "S_Known";

    /// <summary>Moves with what they carry: one that replaces an undone one has its number. Kept for the next start.</summary>
    HashSet<string> _known = [.. SaveDataHandler_core.GetString(knownKey).Split(' ')];

    public List<IStatChange_core> GetStatsChanges(params object?[] args)
    {
        if (args is not [GameModel_core model, PerformedActionData_core last])
            return [];
        var moves = LastMoves.Since(model, last)
            .ToDictionary(move => $"{model.Randomizer.TimeSeed}:{move.Id}:{Describe(move.PAD!)}", move => move.PAD!);
        var fresh = moves.Where(move => !_known.Contains(move.Key)).SelectMany(move => ChangesOf(move.Value)).ToList();
        _known = [.. moves.Keys];
        SaveDataHandler_core.SetString(knownKey, string.Join(' ', _known));
        return fresh.ConvertAll(change => change.GetCopy());
    }

    static IEnumerable<IStatChange_core> ChangesOf(PerformedActionData_core action) =>
        action.GetComponentsOfType<StatisticsChangeComponent_core>().Select(component => component.StatChange);

    static string Describe(PerformedActionData_core action) =>
        string.Join(',', ChangesOf(action).Select(change => $"{change.statId}/{change.ownerId}/{change.deltaValue}"));
}
