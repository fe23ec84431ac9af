/*
 * Counts statistics for the local player in two steps. AddComponents attaches the checker's
 * changes to the finished move. ChangeStatsBasedOnComponentsInGameModel takes changes from the
 * getter, drops those of other players and hands the rest to Increase, which stores new totals,
 * follows dependent statistics and passes the totals on to the receivers.
 */
using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

/// <summary>Attaches changes of statistics to the moves that caused them, and adds up those that moves carry.</summary>
/// <param name="slaves">Hear the new values.</param>
public sealed class LocalStatsManager_core(
    IStatsChecker_core checker, IStatsChecker_core getter, IStatsStorage_core storage,
    IStatsDependentOnOtherStatsManager_core? dependentStats = null, params IStatsReceiver_core[] slaves)
    : ILocalStatisticsManager_core, IStatsReceiver_core
{
    public void AddComponents(GameModel_core model, TimelineElement_core doneElement, int localPlayerId) =>
        model.AddStatOrAchievementComponentToPAD(doneElement.PAD, checker.GetStatsChanges(model, doneElement, localPlayerId)
            .ConvertAll(Component_core (change) => new StatisticsChangeComponent_core(change)));

    public void ChangeStatsBasedOnComponentsInGameModel(GameModel_core model, TimelineElement_core lastDoneElement, int localPlayerId) =>
        Increase(getter.GetStatsChanges(model, lastDoneElement.PAD).FindAll(change => Owner.IsMine(change.ownerId, localPlayerId)));

    public void ReceiveNewStatValues(List<IStatValue_core> values)
    {
        foreach (var slave in slaves)
            slave.ReceiveNewStatValues(values);
    }

    void Increase(List<IStatChange_core> changes)
    {
        if (changes.Count == 0)
            return;
        var values = new List<IStatValue_core>();
        foreach (var change in changes)
        {
            // The total is read anew for each change, so two changes of one statistic add up: a
            // stored 10 with +2 and +3 is saved as 12, then as 15, and both values are reported.
            var value = storage.GetStatValue(change.statId) + change.deltaValue;
            storage.SaveStatValue(change.statId, value);
            values.Add(new StatValue_core(change.statId, value));
            // The nested call stores and reports the dependents before the outer list is reported.
            // It ends when no dependent changes, so dependencies must not form a circle that keeps
            // yielding changes.
            if (dependentStats != null)
                Increase(dependentStats.GetDependendendStatChanges(change, value));
        }
        ReceiveNewStatValues(values);
    }
}
