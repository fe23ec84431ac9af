using Movra.Logic.ObjectCore;

namespace Movra.Online.Statistics;

/// <summary>Has the server count what happens in the games of rooms.</summary>
public interface IOnlineGameServerStatsManager_core
{
    void Setup(ISystemsProvider_core online);
    void OnGameStarted(GameModel_core model);
}
