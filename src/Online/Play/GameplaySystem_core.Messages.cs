/*
 * Turns the room's messages into moves, events and changed seats, and lets the master client turn
 * players who left into computer players. OnMatchStateReceived sorts by op code. A list of AI
 * actors first changes the seats in the room's data; then the master client brings the model into
 * line with an ordinary move that the other clients receive like any other. ActAsMasterClient
 * takes the same path when the master client changes or the waiting moves have been made.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.V1.Gameplay;

// What the room tells of its game, and what it wants of the master client.
public abstract partial class GameplaySystem_core
{
    public virtual void OnMatchStateReceived(long code, string text)
    {
        switch ((RoomOpCode)code)
        {
            case RoomOpCode.SAVE_GAME:
                OnGameSavedOnServer?.Invoke("");
                break;
            case RoomOpCode.END_GAME:
                if (deserializeRoomMessage<EndGameOpData_Response>(text) is { } end)
                    DebugLogger_core.Log($"End game time stamp: {end.roomEndGameTimestamp}");
                break;
            case RoomOpCode.MOVE_INFO:
                Receive(text);
                break;
            case RoomOpCode.ACTOR_KICKED:
                if (deserializeRoomMessage<ActorKickedOpData_Response>(text)?.actorIds is { } kicked)
                    OnActorsKickedOutOfARoom?.Invoke(kicked);
                break;
            case RoomOpCode.UPDATE_AI_ACTORS_LIST:
                if (deserializeRoomMessage<UpdateAIActorsListOpData>(text)?.actorIds is { } actorIds)
                    GiveSeatsToComputer(actorIds);
                break;
            case RoomOpCode.TIME_LIMIT_WARNING:
                if (deserializeRoomMessage<TimeLimitWarningOpData>(text) is { actorIds: { } slow } warning)
                    OnTimeLimitWarningReceived?.Invoke(slow, warning.moveLimitTimestamp);
                break;
            default:
                DebugLogger_core.LogError(
                    $"GameplaySystem_core otrzymał RoomOpCode ({(RoomOpCode)code}), którego nie potrafi przetworzyc");
                break;
        }
    }

    void GiveSeatsToComputer(List<int> actorIds)
    {
        // Only the actor entries of the room's data change here. The model still has these players
        // as human, and that difference is what ConvertPlayersWhoLeft looks for.
        var actors = getActorDataFromRoomProperties();
        foreach (var actorId in actorIds)
            if (actors?.GetValueOrDefault(actorId) is { } actor)
                (actor.userId, actor.playerType) = ("", PlayerTypeToConvertHumanPlayersTo);
            else
                DebugLogger_core.LogWarning($"Brak gracza o wskazanym actor id: {actorId}.");
        if (roomSystem.IsLocalPlayerMasterClient())
            ConvertPlayersWhoLeft();
    }

    /// <summary>Does what the master client before may have left undone. A save must hold all moves that have come.</summary>
    void ActAsMasterClient(ModelOperationResult_core result)
    {
        if (_waitingMoves.Count > 0 || !roomSystem.IsLocalPlayerMasterClient()
            || roomSystem.GetRoomLabel()?.GetLobbyState() != RoomLobbyState.GameStarted)
            return;
        // Comes before the save, so that the saved text already holds the new player types.
        ConvertPlayersWhoLeft();
        SaveGameModelToServerIfAllowed(result, null);
    }

    /// <summary>One client does it for all: the others get it as a move. While the board isn't there, it waits like all moves.</summary>
    void ConvertPlayersWhoLeft()
    {
        // A waiting move may itself be the conversion, sent by an earlier master client.
        // Converting before it is made would do it twice.
        if (OnOtherPlayerMadeMove == null || _waitingMoves.Count > 0 || getActorDataFromRoomProperties() is not { } actors)
            return;
        // Example: the room marks the players 1 and 2 as AI, and the model already has 1 as AI but
        // 2 as human. Then only 2 is left to convert.
        var left = actors.Values.Where(actor => actor.playerType.IsAI()).Select(actor => actor.actorInGameID)
            .Where(id => OnlineGameModelManager.GetPlayerTypeFromInGameId(id) == PlayerType.Human).ToList();
        // With nobody left to convert, the list is still sent. After a failed conversion it isn't,
        // as the model still has those players as human.
        if (left.Count > 0 && !ConvertToComputer(left))
            return;
        updateAIActorsListOnServer();
    }

    bool ConvertToComputer(List<int> left)
    {
        DebugLogger_core.Log($"Przekonwertowano na AI graczy o in game id: {string.Join(", ", left)}");
        var move = OnlineGameModelManager.GetMoveInfoForConvertingPlayerType(left, PlayerTypeToConvertHumanPlayersTo);
        // Copied before the move is made, so that the room and the board get it as it was built,
        // whatever performing does to the object.
        var copy = OnlineGameModelManager.GetMoveInfoCopy(move)!;
        if (!OnlineEnums_core.IsOK(OnlineGameModelManager.MakeMoveOnModel(move)))
        {
            DebugLogger_core.LogError("Błąd podczas konwersji gracza na AI w modelu online'owym");
            return false;
        }
        sendMoveInfoToServerAndSaveGameModelIfAllowed(copy, ModelOperationResult_core.UpdateTimeLimit, null,
            () => Fail("Błąd podczas wysyłania ruchu podczas aktualizowania lsity aktorow"));
        invokeOnOtherPlayerMadeMove(copy);
        return true;
    }

    /// <summary>
    /// Reads the player types from the model and not from the seats, so it gives the new list only
    /// after the conversion was made there.
    /// </summary>
    void updateAIActorsListOnServer() => roomSystem.UpdateAIActorsList(
        [.. getActorsInGameIdsDictionary().Where(actor => OnlineGameModelManager.GetPlayerTypeFromInGameId(actor.Value) != PlayerType.Human)
            .Select(actor => actor.Key)], null);
}
