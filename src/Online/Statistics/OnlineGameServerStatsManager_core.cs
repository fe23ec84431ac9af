using Movra.AchievementsAndStatistics;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Online.Statistics;

/// <summary>Collects what the moves of a room's game change, and sends it once the server has stored the game with these moves.</summary>
public sealed class OnlineGameServerStatsManager_core(IStatsSender_core sender, IStatsChecker_core statsChecker)
    : IOnlineGameServerStatsManager_core
{
    readonly List<IStatChange_core> cachedStatChanges = [];
    ISystemsProvider_core? _online;

    bool IsMasterClient => _online?.RoomSystem?.IsLocalPlayerMasterClient() == true;

    /// <summary>Once for each way to the online systems.</summary>
    public void Setup(ISystemsProvider_core online)
    {
        if (_online != null || online.RoomSystem?.GameplaySystem is not { } gameplay)
            return;
        _online = online;
        gameplay.OnlineGameModelManager.OnPerformedAction += args =>
        {
            if (args is [GameModel_core model, PerformedActionData_core])
                OnPerformedAction(model);
        };
        gameplay.OnlineGameModelManager.OnPerformActionFailed += cachedStatChanges.Clear;
        gameplay.OnGameSavedOnServer += (_) => OnGameSavedOnServer();
        online.LobbySystem?.OnRoomLeft += _ => cachedStatChanges.Clear(); // in the next room, others have the seats
    }

    /// <summary>What the beginning of a game has changed already.</summary>
    public void OnGameStarted(GameModel_core model)
    {
        if (model.AllLastDoneTimelineElements.Count > 0)
            OnPerformedAction(model);
    }

    void OnPerformedAction(GameModel_core model)
    {
        if (!IsMasterClient || model.Timeline.GetLastDoneTimelineElement() is not { } last)
            return;
        var player = _online!.RoomSystem!.ActorsSystem?.GetLocalPlayerInGameId() ?? LogicConsts_core.InvalidId;
        cachedStatChanges.AddRange(statsChecker.GetStatsChanges(model, last, player));
    }

    void OnGameSavedOnServer()
    {
        if (IsMasterClient && cachedStatChanges.Count > 0)
            sender.SendStats([.. cachedStatChanges]);
        cachedStatChanges.Clear();
    }
}
