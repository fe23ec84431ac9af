using Movra.Logic;

namespace Movra.AchievementsAndStatistics;

/// <summary>Whose an achievement or a statistic is. Moves of other players carry theirs as well.</summary>
public static class Owner
{
    public static bool IsGame(int ownerId) => ownerId is LogicConsts_core.InvalidId or LogicConsts_core.ControllerActionPlayerID;

    /// <summary>What belongs to the game counts for everybody who plays it.</summary>
    public static bool IsMine(int ownerId, int localPlayerId) => ownerId == localPlayerId || IsGame(ownerId);
}
