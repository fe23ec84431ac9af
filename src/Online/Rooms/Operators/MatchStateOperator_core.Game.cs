/*
 * Handles the messages about seats, the start of the game, surrender and results, which
 * ProcessReceivedMatchState passes on by their code. Each handler reads its text, changes the
 * shared room state and then raises an event or calls another system. Before the game starts, a
 * change of seats also updates the label's count and, at the master client, the public data. The
 * start itself waits in a routine until the save has come.
 */
using System.Collections;
using Movra.Extensions;
using Movra.Logic;
using Movra.Online.Data.Actors;
using Movra.Online.Events;
using Movra.Online.Events.Room;
using Movra.Online.Nakama.Messages;
using Movra.Runtime;

namespace Movra.Online.Nakama;

// Seats, the start of the game, and what comes of it.
public abstract partial class MatchStateOperator_core
{
    /// <summary>
    /// Bounds the array that an id in a message can ask for; 999 is the last id accepted.
    /// </summary>
    const int MostGameResults = 1000;

    public event SimpleOnlineEvent_core? OnJoinedGame;
    public event SimpleOnlineEvent_core? OnGameHasStarted;
    public event OnOtherActorAbandonedEvent_core? OnOtherActorAbandoned;
    public event OnPlayersLeaderboardScoringChangesReceivedEventHandler_core? OnPlayersLeaderboardScoringChangesReceived;

    protected virtual void onJoinedGame(string text)
    {
        // Matched rooms override this to ask for a vote instead of starting.
        if (takeSeat(text))
            startGameIfNeededWhenActorJoinedGame();
    }

    /// <returns>Whether the message was one of a seat taken.</returns>
    protected bool takeSeat(string text)
    {
        if (read<JoinGameOpData_Response>(text)?.actorData is not { } actor)
            return false;
        // A seat already known stays as it is and causes no update, but the message still counts
        // as a seat taken.
        if (actors.TryAdd(actor.actorId, actor))
        {
            replaceProfanityInNames([actor]);
            onActorsDataChanged();
        }
        if (isLocal(actor.userId))
            InvokeOnJoinedGame();
        return true;
    }

    public void InvokeOnJoinedGame() => OnJoinedGame?.Invoke();

    protected virtual void startGameIfNeededWhenActorJoinedGame()
    {
        // Every client gets the message, so the start is left to the master client.
        if (room.IsLocalPlayerMasterClient() && room.CanGameBeStarted())
            systems.Gameplay.StartGame();
    }

    void onActorsDataChanged()
    {
        // The count has to be right before the public data goes out. Once the game has started, no
        // such update is sent from here.
        state.label.actorsCount = actors.Count;
        if (room.IsLocalPlayerMasterClient() && !room.IsGameStartedInRoomProps())
            room.UpdateRoomPublicCustomData();
    }

    protected virtual void onGameStarted(string text)
    {
        if (read<StartGameOpData_Response>(text) is not { actorsInGameId: { } ids })
            return;
        // The ids go in before the routine starts, so the seats have them when the game model is
        // loaded.
        fillRoomDataWithActorsInGameIDs(ids);
        Routines.Run(StartWithSave());

        IEnumerator StartWithSave()
        {
            // The save comes in a message of its own. The wait also ends when the room state is
            // gone, as the save would then never fill.
            yield return Wait.While(() => room.RoomState != null && !room.IsSaveFilled());
            // Null means that the room was left meanwhile. If two start messages each left a
            // routine waiting, the second finds GameStarted, set by the first, and does nothing.
            if (room.RoomState?.label.lobbyState is not (null or RoomLobbyState.GameStarted or RoomLobbyState.GameEnded))
                onGameHasStarted();
        }
    }

    protected virtual void fillRoomDataWithActorsInGameIDs(Dictionary<int, int> actorsInGameId)
    {
        // Maps a seat's actorId to its id in the game: 5 → 0 gives actor 5 the actorInGameID 0.
        // Ids without a seat are skipped.
        foreach (var (actorId, inGameId) in actorsInGameId)
            if (actors.TryGetValue(actorId, out var actor))
                actor.actorInGameID = inGameId;
    }

    protected virtual void onGameHasStarted()
    {
        systems.Gameplay.LoadGameModelFromServer();
        state.label.lobbyState = RoomLobbyState.GameStarted;
        invokeOnGameHasStarted();
    }

    protected virtual void invokeOnGameHasStarted() => OnGameHasStarted?.Invoke();

    protected virtual void onActorsOrderUpdated(string text)
    {
        // Order and time limit change together; a message without an order empties the list.
        if (read<UpdateActorsInGameOrderOpData_Response>(text) is { } update)
            (state.humanActorsOrder, state.moveLimitTimestamp) = (update.humanActorsOrder ?? [], update.moveLimitTimestamp);
    }

    /// <summary>In a running game a computer player goes on in the place of whoever gave up.</summary>
    protected virtual void onAbandonedGame(string text)
    {
        if (JsonConverter_core.DeserializeDirectly<AbandonGameOpData_Response>(text) is not { userId: { Length: > 0 } userId, actorId: not -1 } abandoned)
        {
            DebugLogger_core.LogError("Błąd podczas dołączania do gry. Otrzymano puste lub nieprawidłowe dane.");
            return;
        }
        // Fetched before the removal, because the event below still needs the actor.
        var actor = actors.GetValueOrDefault(abandoned.actorId);
        // In a started game the seat is not removed here, hadSeat stays false and
        // OnOtherActorAbandoned is not raised.
        var hadSeat = !room.IsGameStartedInRoomProps() && actors.Remove(abandoned.actorId);
        if (hadSeat)
            onActorsDataChanged();
        if (isLocal(userId))
        {
            systems.Lobby.LeaveRoom(systems.Lobby.CurrentRoomID);
            room.ClearRoomData();
        }
        else if (hadSeat)
            OnOtherActorAbandoned?.Invoke(new ActorData_core(actor), AbandonReason_core.Surrender);
    }

    protected virtual void onNewGameResultEstablished(string text)
    {
        if (JsonConverter_core.DeserializeDirectly<NewGameResultEstablishedOpData>(text) is not { gameResult: { } result } established
            || !addGameResult(established.gameResultId, result))
            return;
        // The result is stored by now, even if it changes nothing for the players and no event
        // follows.
        var changes = result.ByPlayer(systems.Gameplay.GetActorInGameID);
        if (changes.Count > 0)
            OnPlayersLeaderboardScoringChangesReceived?.Invoke(changes, established.gameResultId);
    }

    protected virtual bool addGameResult(int id, GameResult result)
    {
        if (id is < 0 or >= MostGameResults)
            return false;
        // The id is the index, so result 3 needs an array of at least 4 places.
        state.gameResults = state.gameResults.ResizeArray(id + 1) ?? state.gameResults;
        state.gameResults[id] = result;
        return true;
    }

    protected virtual void onGameResultAcknowledgment(string text)
    {
        // ElementAtOrDefault gives null for an id outside the array, so an acknowledgement of an
        // unknown result is dropped. A later one from the same user replaces the time.
        if (JsonConverter_core.DeserializeDirectly<GameResultAcknowledgementOpData_Response>(text) is { userId: { } userId } seen
            && state.gameResults.ElementAtOrDefault(seen.gameResultId) is { } result)
            (result.acknowledgements ??= [])[userId] = seen.ackTimestamp;
    }
}
