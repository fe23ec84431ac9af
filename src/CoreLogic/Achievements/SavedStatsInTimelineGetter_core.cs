using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Reads what the last moves carry, each move once: many are still there at the next look, and nothing may count twice.</summary>
/// <remarks>Each manager needs one of its own.</remarks>
public sealed class SavedStatsInTimelineGetter_core : IStatsChecker_core
{
    HashSet<(int Game, int Move)> _known = [];

    public List<IStatChange_core> GetStatsChanges(params object?[] args)
    {
        if (args is not [GameModel_core model, PerformedActionData_core last])
            return [];
        var moves = LastMoves.Since(model, last).ToDictionary(move => (model.Randomizer.TimeSeed, move.Id), move => move.PAD!);
        var fresh = moves.Where(move => !_known.Contains(move.Key)).Select(move => move.Value).ToList();
        _known = [.. moves.Keys];
        return [.. fresh.SelectMany(action => action.GetComponentsOfType<StatisticsChangeComponent_core>())
            .Select(component => component.StatChange.GetCopy())];
    }
}
