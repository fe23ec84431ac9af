/*
 * Plays the sample game without a window, steered by lines on standard input. A background thread
 * only queues those lines; the main loop advances the engine, then takes at most one order,
 * retries the pending wish and acts on whatever menu, window or table it finds. Orders that depend
 * on the server become a wish, a condition with an attempt that is repeated until the condition
 * holds. Handlers set up in the constructor carry the player from room to table and report what
 * happens.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Movra.ControllersAndViews.Online;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online.Nakama.V1.Management;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>A whole client without a window that plays by itself. It takes orders as lines of text and answers with lines.</summary>
public sealed class SimulatedPlayer
{
    /// <summary>Its time goes faster than that of the others: nobody looks.</summary>
    const float Frame = 0.1f;
    /// <summary>
    /// RealFrame is in milliseconds: 250 passes of the loop sleep for at least a second and hand
    /// the engine 25 units of time.
    /// </summary>
    const int RealFrame = 4, FramesUntilNextTry = 250;

    /// <summary>
    /// Shared by the reading thread, which adds, and the main loop, which takes.
    /// </summary>
    readonly ConcurrentQueue<string> _orders = [];
    readonly SampleOpponent _mind = new();
    readonly OnlineManager_core _online;
    /// <summary>
    /// Silence lasts until the next "open", "match" or "enter"; these also allow "over" to be told
    /// again.
    /// </summary>
    bool _isInMenu, _isSilent, _isToVanish, _hasToldEnd;
    int _computers;
    /// <summary>
    /// The newest ticket, kept so that a repeated "match" doesn't ask for another while this one is
    /// active.
    /// </summary>
    IMatchmakingTicketHook_core? _ticket;

    /// <summary>What it has been told, for as long as that hasn't come about: a lost connection takes requests with it.</summary>
    (Func<bool> IsTrue, Action Try)? _wish;
    int _triedAt;

    SimulatedPlayer(OnlineManager_core online)
    {
        _online = online;
        Room.GameplaySystem!.OnlineGameModelManager.OnPerformedAction += TellOfMove;
        Room.OnJoinedGame += FillSeats;
        Lobby.OnRoomCreated += Enter;
        Room.OnJoinedToRoom += id => Tell("in", id);
        online.MatchmakingSystem!.OnMatchmakingTicketCreated += ticket => _ticket = ticket;
        // Accepts the match at once, after withdrawing the tickets so that none goes on searching.
        Room.OnMMTimerToAcceptStarted += (_, _) =>
        {
            online.MatchmakingSystem.RequestCancelAllMatchmakingTickets();
            Room.RequestSendVoteForDecisionOfId(0, new() { voteType = DecisionVoteType.Approve });
        };
        Room.OnPlayerLeftMMRoom += () => online.MatchmakingSystem.RequestLeaveCurrentMatchmakingRoom();
        Room.OnGameHasStarted += () =>
        {
            // No window of a room leads matched players to the table.
            if (Room.GetRoomCreationType() != RoomCreationType.Automatchmaking)
                return;
            Tell("in", Lobby.CurrentRoomID);
            SceneLoader_core.Instance.LoadMultiplayerGame(online);
        };
        // Comes after each new connection, so a player who lost the line is led on from the menu
        // again.
        online.AuthorizationSystem!.OnEstablishConnection += () =>
        {
            Tell("online");
            Scenes.FindAll<OnlineMenu>().ForEach(menu => menu.PlayOnline());
        };
    }

    IRoomSystem_core Room => _online.RoomSystem!;
    ILobbySystem_core Lobby => _online.LobbySystem!;

    /// <summary>Until nobody gives orders any more.</summary>
    public static void Run(OnlineManager_core online)
    {
        var player = new SimulatedPlayer(online);
        // As a background thread it can hang in ReadLine without keeping the process alive once
        // the loop has ended.
        new Thread(player.Listen) { IsBackground = true }.Start();
        while (!Engine.HasQuit)
        {
            Engine.Step(Frame);
            player.Step();
            Thread.Sleep(RealFrame);
        }
    }

    void Listen()
    {
        while (Console.ReadLine() is { } order)
            _orders.Enqueue(order);
        // Closed input counts as "end", but queues behind the orders that came before it.
        _orders.Enqueue("end");
    }

    void Step()
    {
        if (_orders.TryDequeue(out var order))
            Obey(order.Split(' '));
        // Checked before trying: a wish that has already come true is dropped without an attempt.
        if (_wish?.IsTrue() == true)
            _wish = null;
        if (_wish != null && Time.Frame >= _triedAt + FramesUntilNextTry)
        {
            _triedAt = Time.Frame;
            _wish.Value.Try();
        }
        // The comparison with zero binds first; only a change gets in here, and only the arrival
        // is told.
        if (Scenes.FindAll<SampleLobby>().Count > 0 != _isInMenu)
        {
            _isInMenu = !_isInMenu;
            if (_isInMenu)
                Tell("in-menu");
        }
        if (Scenes.FindAll<SampleRoomWindow>().FirstOrDefault() is { confirmButton.Interactable: true } window)
            window.OnConfirmButtonClicked();
        if (Scenes.FindAll<SampleGameplayController>().FirstOrDefault() is not { } table || !Lobby.IsInRoom)
            return;
        if (table.IsWaitingForPlayer && !_isSilent)
        {
            table.PerformAction(_mind.Choose(table.gameModel, table.LocalPlayerId));
            // Ends the process right after handing over its own move, without leaving the room, as
            // a crash would.
            if (_isToVanish)
                Process.GetCurrentProcess().Kill();
        }
        // Whoever leaves before the room knows of the end keeps the game in their list.
        if (table.gameModel.IsOver && Room.GetRoomLabel()?.GetLobbyState() == RoomLobbyState.GameEnded && !_hasToldEnd)
        {
            _hasToldEnd = true;
            Tell("over", table.gameModel.Summary);
        }
    }

    /// <summary>
    /// Cases match by the exact number of words, so no argument may contain a space. An order that
    /// fits none does nothing.
    /// </summary>
    void Obey(string[] order)
    {
        switch (order)
        {
            case ["sign-in", var email, var password, var name, var isNew]:
                if (bool.Parse(isNew))
                    _online.AuthorizationSystem!.CreateAccount(email, password, name, name);
                else
                    _online.AuthorizationSystem!.SignIn(email, password, name);
                break;
            case ["open", var seats, var computers, var limit]:
                (_computers, _isSilent, _hasToldEnd) = (int.Parse(computers), false, false);
                var room = new RoomCreationData { displayName = "Trial", maxPlayers = int.Parse(seats), timeLimit = Enum.Parse<TimeLimit>(limit) };
                // Works in two stages: attempts ask for a room until the player is in one, later
                // ones add the computers still missing. With "open 4 2" and a limit, the wish ends
                // when two computers sit in the room, or when the game has started.
                Wish(() => Lobby.IsInRoom && MissingComputers == 0, () =>
                {
                    if (Lobby.IsInRoom)
                        FillSeats();
                    else
                        Lobby.RequestCreateRoom(room, null);
                });
                break;
            case ["match", var players]:
                (_computers, _isSilent, _hasToldEnd) = (0, false, false);
                // Being in a room isn't enough here, the game must have started. Attempts inside a
                // room or with an active ticket do nothing.
                Wish(() => Room.IsGameStartedInRoomProps(), () =>
                {
                    if (!Lobby.IsInRoom && _ticket is not { TicketStatus: MatchmakingTicketStatus_core.Active })
                        _online.MatchmakingSystem!.RequestCreateMatchmakingTicket(new SampleWishes(int.Parse(players)));
                });
                break;
            case ["enter", var id]:
                (_isSilent, _hasToldEnd) = (false, false);
                Wish(() => Lobby.IsInRoom, () => Enter(id));
                break;
            case ["leave"]:
                Wish(() => !Lobby.IsInRoom, () => Lobby.LeaveRoom(Lobby.CurrentRoomID));
                break;
            case ["give-up"]:
                // The room may have said that the seat is free while nobody heard it.
                Wish(() => !Lobby.IsInRoom, () => _ = Room.ActorsSystem!.GetLocalPlayerActorData() == null
                    ? Lobby.LeaveRoom(Lobby.CurrentRoomID) : Lobby.AbandonRoom(Lobby.CurrentRoomID));
                break;
            case ["be-silent"]:
                _isSilent = true;
                break;
            // Takes effect only after the next move of its own, so a silent player stays.
            case ["vanish"]:
                _isToVanish = true;
                break;
            case ["end"]:
                Engine.Quit();
                break;
        }
    }

    /// <summary>
    /// Dates the last attempt back so that the first comes in the same step: at frame 1000 it is
    /// set to 750, and 750 + 250 is reached. A new wish replaces the old one.
    /// </summary>
    void Wish(Func<bool> isTrue, Action tryIt) => (_wish, _triedAt) = ((isTrue, tryIt), Time.Frame - FramesUntilNextTry);

    /// <summary>
    /// Two wanted and one present gives 1. Zero once the game runs, so nobody is added to it.
    /// </summary>
    int MissingComputers => Room.IsGameStartedInRoomProps() ? 0 : _computers - Room.GetNumberOfAIPlayersInRoom();

    /// <summary>The lobby leads on to a seat and to the table.</summary>
    void Enter(string id)
    {
        Lobby.JoinRoomTriggerType = JoinRoomTriggerType.Lobby;
        Lobby.JoinToRoom(id, password: null, RoomCreationType.CreatedByUser);
    }

    void FillSeats()
    {
        // Counted once before the loop, so the number of requests doesn't depend on how soon the
        // room counts the newcomers.
        for (var missing = MissingComputers; missing > 0; missing--)
            Room.ActorsSystem!.AddAIPlayerToRoom(PlayerType.AIMedium, "Computer", new SampleActorCustomData { isReady = true });
    }

    /// <summary>A move is known by who made it, and as how many-th of its kind. All clients tell of it at the time when they make it.</summary>
    static void TellOfMove(params object?[] gameAndAction)
    {
        if (gameAndAction is not [SampleGameModel game, PerformedActionData_core action] || action is not (ChooseWoodPAD or ThrowDicePAD))
            return;
        // The number is the count of colons in the mover's history. With three of them the key is
        // "ThrowDicePAD/owner/3"; the ticks after the space aren't part of it and aren't a time of
        // day.
        var throws = game.Hand(action.OwnerPlayerId).History.Count(letter => letter == ':');
        Tell("move", $"{action.GetType().Name}/{action.OwnerPlayerId}/{throws} {Stopwatch.GetTimestamp()}");
    }

    /// <summary>
    /// The space stays even without a text, since the listener looks for the word plus a space;
    /// that keeps "in" apart from "in-menu".
    /// </summary>
    static void Tell(string what, string text = "") => Console.WriteLine($"@{what} {text}");
}
