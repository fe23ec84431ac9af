using Movra.Logic.ObjectCore;

namespace Movra.AchievementsAndStatistics;

static class LastMoves
{
    const int Most = 30;

    /// <summary>The newest moves, newest first: back to a certain one, and on as long as they can still be undone.</summary>
    public static IEnumerable<TimelineElement_core> Since(GameModel_core model, PerformedActionData_core last)
    {
        var isPassed = false;
        for (var offset = 0; offset < Most; offset++)
        {
            var element = model.Timeline.GetLastDoneTimelineElement(-1, offset);
            if (element?.PAD == null || isPassed && model.CanActionBeUndo(element) != ActionStatus_core.Ok)
                yield break;
            yield return element;
            isPassed |= element.PAD == last;
        }
    }
}
