using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// Stands between the board and the room: collects what the local player does until it can't be taken back and then sends it as one
/// move, and keeps the moves of others until the board shows them.
/// </summary>
public class MoveInfoManager_core(int localPlayerId, bool isOnlineGame)
{
    readonly Queue<MoveInfo_core> movesToProceed = [];
    readonly MoveInfo_core movesToSend = new() { PlayerID = localPlayerId, MoveInfoType = MoveInfo_core.MoveInfoType_core.Local };
    readonly ISystemsProvider_core? onlineSystemsProvider = Services.Get<ISystemsProvider_core>();

    /// <summary>A move could not be sent. What was collected is lost.</summary>
    public event Action? OnErrorOccured;

    public int localPlayerId => movesToSend.PlayerID;

    IRoomSystem_core? Room => onlineSystemsProvider?.RoomSystem;

    // ---------------------------------------------------------------------------------------------------------- the moves to show

    public bool AnyMovesToDoLeft() => movesToProceed.Count > 0;
    public MoveInfo_core? PeekFirstMoveInfo() => movesToProceed.TryPeek(out var move) ? move.GetCopy() : null;
    public MoveInfo_core? GetNextMoveToDo() => movesToProceed.TryDequeue(out var move) ? move : null;
    public void AddMoveToQueue(MoveInfo_core move) => movesToProceed.Enqueue(move);

    public MoveInfo_core.MoveInfoType_core PeekFirstMoveInfoType() =>
        movesToProceed.TryPeek(out var move) ? move.MoveInfoType : MoveInfo_core.MoveInfoType_core.Invalid;

    // ---------------------------------------------------------------------------------------------------------- the moves to send

    public bool HasLocalPlayerAnyMoveToSent() => movesToSend.Actions.Count > 0;
    public MoveInfo_core GetMoveInfoToSend() => movesToSend;
    public void ClearPADsToSend() => movesToSend.Actions.Clear();

    /// <summary>For an action that the player has taken back.</summary>
    public void RemoveLastPADForLocalPlayer()
    {
        if (HasLocalPlayerAnyMoveToSent())
            movesToSend.Actions.RemoveAt(movesToSend.Actions.Count - 1);
    }

    /// <summary>To be called after every action on the board.</summary>
    public void SendMoveIfNeeded(ExpectedActionData_core? expected, PerformedActionData_core? performed, bool canBeUndone)
    {
        if (performed == null || !isOnlineGame)
        {
            DebugLogger_core.LogError("Podano puste pad do wyslania.");
            invokeOnErrorOccured();
            return;
        }
        var isLocal = performed.OwnerPlayerId == localPlayerId;
        if (!isLocal && !IsOursToSend(performed.OwnerPlayerId))
            return;
        movesToSend.Actions.Add(performed);
        if (isLocal && canBeUndone || SendCachedLocalPlayerMoveInfoIfNeeded(out _))
            return;
        DebugLogger_core.LogError("Błąd podczas wysyłania ruchów.");
        invokeOnErrorOccured();
    }

    /// <returns>Whether there was something to send, and it went out.</returns>
    public bool SendCachedLocalPlayerMoveInfoIfNeeded(out bool errorOccured)
    {
        errorOccured = false;
        var isSent = false;
        if (HasLocalPlayerAnyMoveToSent() && Room?.GameplaySystem is { } gameplay)
        {
            isSent = gameplay.SendMoveInfo(movesToSend);
            errorOccured = !isSent;
        }
        ClearPADsToSend();
        return isSent;
    }

    /// <summary>For a whole move of a computer player that was made here. What the local player did before goes first.</summary>
    public void SendAIMoves(MoveInfo_core? move)
    {
        if (move == null || !isOnlineGame || !IsComputer(move.PlayerID) || Room?.IsLocalPlayerMasterClient() != true)
            return;
        if (HasLocalPlayerAnyMoveToSent())
        {
            if (Room.GameplaySystem?.SendMoveInfo(movesToSend) != true)
            {
                invokeOnErrorOccured();
                return;
            }
            ClearPADsToSend();
        }
        if (Room.GameplaySystem?.SendMoveInfo(move) != true)
            invokeOnErrorOccured();
    }

    protected void invokeOnErrorOccured() => OnErrorOccured?.Invoke();

    /// <summary>The master client sends what the computer players and the game itself do.</summary>
    bool IsOursToSend(int playerId) =>
        (playerId == LogicConsts_core.ControllerActionPlayerID || IsComputer(playerId)) && Room?.IsLocalPlayerMasterClient() == true;

    bool IsComputer(int playerId) => Room?.GameplaySystem?.OnlineGameModelManager.GetPlayerTypeFromInGameId(playerId).IsAI() == true;
}
