using Movra.AchievementsAndStatistics;

namespace Movra.Online.Statistics;

public enum StatSendResult_core { Invalid = 0, Success = 1, Fail = 2 }

/// <summary>Hands changes of statistics in at the game server.</summary>
public interface IStatsSender_core
{
    StatSendResult_core SendStats(List<IStatChange_core>? changes);
}
