using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Game;

public class AchievementController : Component
{
    public void Initialize() { }
    public void CheckAchievements(GameModel gameModel, List<TimelineElement_core> allLastDoneTimelineElements) { }
}
