/*
 * Sends the player's wishes to the room: a seat, the start of the game, moves, saves, votes and
 * changed room data. Each public method checks its own conditions, builds the request and hands it
 * to send, which reports through callbacks whether the message went out. The room's answers come
 * back separately, through the match state operators. Some methods also write to the shared
 * RoomState, either before sending or only once the message is out, so that order matters when
 * changing them.
 */
using Movra.Logic;
using Movra.Online.Events;
using Movra.Online.Events.Room;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.V1.Room;

// What this client asks of the room.
public abstract partial class RoomSystem_core
{
    public event SimpleOnlineEvent_core? OnGameSaveSent;
    public event OnSuccesfullyVotedForDecisionOfIDEvent_core? OnSuccesfullyVotedForDecisionOfID;

    public bool JoinGame(string? displayName, ActorCustomData_Core? actorCustomData)
    {
        // The default name is a constant that isn't empty, so First finds a name even when the
        // other two are null or empty.
        var name = new[] { displayName, authorizationSystem.GetLocalUsername(), ServerConsts.DefaultPlayerName }
            .First(name => !string.IsNullOrEmpty(name))!;
        // An account may have a longer name than a room takes.
        const int longest = ServerConsts.LongestActorName;
        // A character outside the basic plane takes two chars, and a cut between them would leave
        // half of it. If such a pair stands at 63 and 64, name[64] is the low half and the name is
        // cut to 63 chars instead of 64.
        if (name.Length > longest)
            name = name[..(char.IsLowSurrogate(name[longest]) ? longest - 1 : longest)];
        // Matched players skip the legality check, but they too need custom data.
        if (actorCustomData == null
            || (!CheckIfActorCustomDataIsLegalToJoin(actorCustomData) && GetRoomCreationType() != RoomCreationType.Automatchmaking))
            return false;
        // A repeated call counts as asked and sends nothing.
        if (_isAskingForSeat)
            return true;
        // Set before send, because without a connection send runs onFailed before it returns. Set
        // afterwards, the flag would stay up and block later attempts.
        _isAskingForSeat = true;
        DebugLogger_core.Log($"Trying to join game in room of id: {currentRoomID} as {name}", DebugLogType.OnlineLogic);
        send(RoomOpCode.JOIN_GAME, new JoinGameOpData
        {
            actorName = name, actorCustomData = actorCustomData, actorUniques = GetUniqueValuesDict(actorCustomData),
        }, onFailed: () => _isAskingForSeat = false);
        // Says only that the seat was asked for. OnJoinedGame or OnErrorOccured brings the
        // outcome.
        return true;
    }

    /// <summary>The game starts when the room answers.</summary>
    public void StartGameInCurrentRoom(string save, Dictionary<int, int> inGameIds, List<ActorInGameOrder> playersOrder, Action? onSuccesfullyFinished)
    {
        // On this way out onSuccesfullyFinished isn't called.
        if (save == "" || RoomState == null)
        {
            DebugLogger_core.LogError("Podane wartosci dla starty gry sa nullem");
            return;
        }
        RoomState.save = save;
        send(RoomOpCode.START_GAME, new StartGameOpData { save = save, actorsInGameId = inGameIds }, () =>
        {
            // Asked again here because the master client can change while the message is under
            // way. The order goes out only after the start was sent.
            if (IsLocalPlayerMasterClient())
                UpdatePlayersOrder(playersOrder, updateTimeLimitTimestamp: true);
            onSuccesfullyFinished?.Invoke();
        });
    }

    public void SendMoveInfoToServer(string moveInfo, Action? onSuccesfullyFinished, Action? onFailed) =>
        send(RoomOpCode.MOVE_INFO, new MoveInfoOpData { move = moveInfo, stay = gameplaySystem.Stay }, onSuccesfullyFinished, onFailed);

    public void SendNewSaveToServer(string save, Action? onSuccesfullyFinished)
    {
        // Only the master client's save counts for the room; others leave here without a callback.
        if (!IsLocalPlayerMasterClient())
        {
            DebugLogger_core.LogError("User nie jest master clientem. Nie moze wyslac nowego save'a na serwer");
            return;
        }
        if (save == "")
        {
            DebugLogger_core.LogError("Pusty save lub match id");
            return;
        }
        send(RoomOpCode.SAVE_GAME, new SaveGameOpData { save = save, lastMoveId = gameplaySystem.LastMadeMoveId, stay = gameplaySystem.Stay }, () =>
        {
            // The player can leave while the save is being sent, and then there is no state to
            // write to and nobody is told.
            if (RoomState == null)
                return;
            // Taken over only after sending, so a failed send leaves the old save. Parts of a save
            // still coming in are dropped with it, which makes IsSaveFilled true again.
            RoomState.save = save;
            (saveParts, GameSaveReceivedAtLeastOnce) = (null, true);
            OnGameSaveSent?.Invoke();
            onSuccesfullyFinished?.Invoke();
        });
    }

    public void UpdatePlayersOrder(List<ActorInGameOrder> playersOrder, bool updateTimeLimitTimestamp) =>
        send(RoomOpCode.UPDATE_ACTORS_IN_GAME_ORDER, new UpdateActorsInGameOrderOpData
        {
            humanActorsOrder = playersOrder, updateTimeLimitTimestamp = updateTimeLimitTimestamp,
        });

    public void UpdateAIActorsList(List<int> aiActors, Action? onSuccesfullyFinished) =>
        send(RoomOpCode.UPDATE_AI_ACTORS_LIST, new UpdateAIActorsListOpData { actorIds = aiActors }, onSuccesfullyFinished);

    public void SendGameEndedEvent(List<EndGamePlace> endGamePlaces, Action? onSuccesfullyFinished) =>
        send(RoomOpCode.END_GAME, new EndGameOpData { endGameActorPlaces = endGamePlaces }, onSuccesfullyFinished);

    public bool UpdateRoomPublicCustomData(RoomPublicCustomData_Core? roomPublicCustomData)
    {
        if (roomPublicCustomData == null || lobbySystem is not { IsInRoom: true })
            return false;
        send(RoomOpCode.UPDATE_CUSTOM_PUBLIC_ROOM_DATA, new UpdateCustomPublicRoomDataOpData { customData = roomPublicCustomData });
        return true;
    }

    public bool UpdateRoomCustomData(RoomCustomData_Core? roomCustomData)
    {
        if (roomCustomData == null || lobbySystem is not { IsInRoom: true } || RoomState == null)
            return false;
        // Changed here at once, without waiting for the room, while UpdateRoomPublicCustomData
        // leaves the local state alone.
        RoomState.customData = roomCustomData;
        send(RoomOpCode.UPDATE_CUSTOM_ROOM_DATA, new UpdateCustomRoomDataOpData { customData = roomCustomData });
        return true;
    }

    public void RequestSendVoteForDecisionOfId(int decisionId, DecisionVote_core? decisionVote)
    {
        // A vote counts only for the decision that is open now: with decision 4 open, a vote on 3
        // is dropped without an event.
        if (decisionVote != null && GetCurrentDecisionData()?.decisionId == decisionId)
            send(RoomOpCode.VOTE_ON_DECISION, new VoteOnDecisionOpData { decisionId = decisionId, vote = decisionVote },
                () => OnSuccesfullyVotedForDecisionOfID?.Invoke(decisionId, decisionVote));
    }

    /// <param name="onSent">The room may still refuse it.</param>
    async void send(RoomOpCode code, object request, Action? onSent = null, Action? onFailed = null)
    {
        // Starts as the message for a missing connection and becomes null only when the send has
        // gone through, so null means success below.
        var error = "User nie jest polaczony z gra lub nie jest w zadnym pokoju.";
        if (isConnectedAndInRoom())
            try
            {
                // The room may already talk under a new id, of which the player hears only with the answer to coming in.
                await socket!.SendToRoomAsync(_roomIdOfState ?? currentRoomID, code, request);
                error = null;
            }
            catch (Exception failure)
            {
                error = failure.Message;
            }
        // The callbacks run outside the try, so an exception thrown by onSent isn't taken for a
        // failed send.
        if (error == null)
        {
            onSent?.Invoke();
            return;
        }
        DebugLogger_core.LogError($"Wyjątek podczas wysyłania {code} na serwer. Message: {error}");
        onFailed?.Invoke();
    }
}
