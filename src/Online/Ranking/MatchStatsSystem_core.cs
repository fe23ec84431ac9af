/*
 * Sends statistics to the server in two ways. When a game starts or a save is sent, the master
 * client lets the fill hooks collect data and sends it as a room message. Offline statistics go
 * through a server function instead, and their outcome is told by the two events. initSystem has
 * to run first, since it sets the room and lobby systems and hooks the room's events.
 */
using Movra.Logic;
using Movra.Online.Events;
using Movra.Online.Nakama.Messages;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.MatchStats;

/// <summary>Hands in what players did. A game that counts something derives its own and fills in what is new.</summary>
public class MatchStatsSystem_core : OnlineSystem_core, IMatchStatsSystem_core
{
    IRoomSystem_core roomSystem = null!;
    ILobbySystem_core lobbySystem = null!;

    public event SimpleOnlineEvent_core? OnSumbitLocalStatisticsFailed;
    public event SimpleOnlineEvent_core? OnSumbitLocalStatisticsSuccesfullyFinished;

    public void initSystem(IRoomSystem_core roomSystem, ILobbySystem_core lobbySystem)
    {
        this.roomSystem = roomSystem;
        this.lobbySystem = lobbySystem;
        roomSystem.OnGameHasStarted += () => submitAsMasterClient(fillStatisticDataOnGameStart);
        roomSystem.OnGameSaveSent += () => submitAsMasterClient(fillStatisticsDataOnNewGameSaveSent);
    }

    /// <summary>
    /// Without a connection or a room, or with null or another type of data, nothing is sent and
    /// the callback isn't called.
    /// </summary>
    public virtual void SubmitOnlineGameStatistics(ISubmitStatisticsOpData? data, Action? onSuccesfullyFinished = null)
    {
        if (data is SubmitStatisticsOpData statistics && isConnected() && lobbySystem.IsInRoom)
            start(submit(statistics, onSuccesfullyFinished));
    }

    public virtual void SubmitOfflineGameStatistics(CustomLocalGameStatistics? data) => start(submit(data));

    protected virtual void fillStatisticDataOnGameStart(SubmitStatisticsOpData data) { }
    protected virtual void fillStatisticsDataOnNewGameSaveSent(SubmitStatisticsOpData data) { }
    protected virtual void invokeOnSubmitLocalStatisticsFailed() => OnSumbitLocalStatisticsFailed?.Invoke();
    protected virtual void invokeOnSubmitLocalStatisticsSuccesfullyFinished() => OnSumbitLocalStatisticsSuccesfullyFinished?.Invoke();

    /// <summary>
    /// Only the master client goes on, so the players of a room don't each hand in the same data.
    /// </summary>
    void submitAsMasterClient(Action<SubmitStatisticsOpData> fill)
    {
        if (!roomSystem.IsLocalPlayerMasterClient())
            return;
        var data = new SubmitStatisticsOpData { gameStatistics = [], actorsStatistics = [] };
        fill(data);
        // The hooks here add nothing, so unless a derived class fills one of the lists no message
        // goes out.
        if (data.gameStatistics.Count + data.actorsStatistics.Count > 0)
            SubmitOnlineGameStatistics(data);
    }

    /// <summary>
    /// A send that throws skips the callback, and neither of the two events is raised here.
    /// </summary>
    async Task submit(SubmitStatisticsOpData data, Action? onSuccesfullyFinished)
    {
        await socket!.SendToRoomAsync(lobbySystem.CurrentRoomID, RoomOpCode.SUBMIT_STATISTICS, data);
        onSuccesfullyFinished?.Invoke();
    }

    async Task submit(CustomLocalGameStatistics? data)
    {
        try
        {
            // Thrown into the catch below, so that missing data, no connection and a failed call
            // all end in the same failure event.
            if (data == null || !isConnected())
                throw new InvalidOperationException("Not connected");
            await socket!.RpcAsync(
                "update_user_offline_statistics", JsonConvert.SerializeObject(data, ServerConsts.GetJsonSerializerSettingsForRoomOpMessages()));
        }
        catch (Exception error)
        {
            DebugLogger_core.LogWarning($"Something went wrong when trying to send stats. {error.Message}");
            invokeOnSubmitLocalStatisticsFailed();
            return;
        }
        // Stands outside the try, so an exception from a success handler isn't reported as a
        // failed submission.
        invokeOnSubmitLocalStatisticsSuccesfullyFinished();
    }
}
