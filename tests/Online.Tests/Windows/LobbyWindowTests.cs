/*
 * Walks through the lobby's windows as a player would: rooms, seats, passwords, players' cards,
 * searches and the ranking, up to the table and back. EnterLobby signs a fresh player in and ends
 * in the lobby; from there Press, Click and the keyboard helpers Steer and Confirm act on the open
 * window, while the other players act through their systems alone. Answers take time, so the steps
 * wait with Until for the state the next one needs. Tests that break a connection sign in through
 * a Cable, and a few start a server of their own.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.RoomCreation;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Online.Sample;
using Movra.Server;

namespace Movra.Tests;

/// <summary>From the lobby into a room and to the table. The others have devices of their own.</summary>
public sealed class LobbyWindowTests(OnlineTest.ServerFixture server) : WindowTest(server)
{
    List<UserInRoomSlot_core> Seats => Window.Owner.GetAllInChildren<UserInRoomSlot_core>();
    /// <summary>
    /// Free seats have a slot too, but no ActorData, so they are not counted.
    /// </summary>
    int Taken => Seats.Count(seat => seat.ActorData != null);

    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new SampleSystemsInstaller(settings);

    [Fact]
    public void A_host_invites_a_friend_and_fills_the_other_seats()
    {
        var guest = new OnlinePlayer(Register(NewName("Ben")));
        EnterLobby("Anna");
        OpenRoom();
        Until(() => Taken == 1);
        var row = RowOf(guest);
        Until(() => row.IsInviteEnabled);
        Click(row.Owner.GetAllInChildren<Button>().Last());
        Until(() => guest.Device.InvitationsSystem!.IsLocalPlayerInvitedToRoom(Device.LobbySystem!.CurrentRoomID));
        guest.Lobby.JoinToRoom(Device.LobbySystem!.CurrentRoomID, null, RoomCreationType.CreatedByUser);
        // Arriving gives no seat yet; Taken grows only when JoinGame is called below.
        Until(() => guest.Seen.Contains("arrived"));
        guest.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
        Until(() => Taken == 2);

        Press(Texts.Lobby.Computer);
        Until(() => Taken == 3);
        // Closes the seat of the computer: the count goes from 3 to 2, and the next press brings
        // it back to 3.
        Press("Close");
        Until(() => Taken == 2);
        Press(Texts.Lobby.Computer);
        Until(() => Taken == 3);
        // Three taken seats aren't enough to begin. The fourth is filled by the next press, and
        // only then does the button work.
        Assert.False(Window.confirmButton!.Interactable);
        Press(Texts.Lobby.Computer);
        Until(() => Window.confirmButton.Interactable);
        // The room's window is kept in a variable because Window may already be another one after
        // the click. Confirming twice, by click and by call, must bring one table and no error.
        var (room, errors) = (Window, new List<string>());
        Device.RoomSystem!.OnErrorOccured += errors.Add;
        Settle();
        Click(room.confirmButton!);
        room.OnConfirmButtonClicked();
        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1 && guest.Seen.Contains("started"));
        Assert.Empty(errors);
    }

    [Fact]
    public void A_locked_room_is_given_up_only_when_the_host_is_sure()
    {
        EnterLobby("Anna");
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        Press(Texts.Lobby.WithPassword);
        Write("ember");
        Press(Texts.Core.CreateRoomKey);
        WaitFor<SampleRoomWindow>();
        Until(() => Taken == 1);
        Assert.True(Device.RoomSystem!.GetRoomLabel()!.IsPasswordProtected());

        // Counts how often the room is given up. Leaving it and the pop-up that is cancelled must
        // not count, so one is left for the pop-up that is confirmed.
        var (lobby, given) = (Device.LobbySystem!, 0);
        lobby.OnRoomAbandoned += _ => given++;
        lobby.LeaveRoom(lobby.CurrentRoomID);
        WaitFor<SampleLobby>();
        Press(Texts.Core.SavedGames);
        Until(() => Window.Owner.GetInChildren<RoomListElement_core>() != null);
        Click(Window.Owner.GetInChildren<RoomListElement_core>()!);
        Press("Close");
        Use(PopUp!.CancelButton!);
        Press("Close");
        Use(PopUp!.ConfirmButton!);
        Until(() => lobby.GetUserRoomsCount() == 0);
        Assert.Equal(1, given);
    }

    [Fact]
    public void The_button_on_the_players_own_seat_leads_out_of_the_room()
    {
        EnterLobby("Anna");
        OpenRoom();
        Until(() => Taken == 1 && Device.LobbySystem!.GetCachedUserRoomsList().Count == 1);
        Press("Quit");
        Use(PopUp!.ConfirmButton!);
        WaitFor<SampleLobby>();

        // The tab that is on tells which rooms are seen.
        var tab = Window.Owner.GetAllInChildren<Toggle>().Single(tab => tab.IsOn && tab.Owner.Name != $"{Texts.Core.Players}");
        var rooms = Window.Owner.GetInChildren<MultiplayerRoomsListPanel_core>()!;
        Assert.Equal(tab.Owner.Name == $"{Texts.Core.SavedGames}", rooms.Owner.Name == "SavedGamesPanel");
        Assert.Equal($"{Texts.Core.OpenRooms}", tab.Owner.Name); // no game is left
    }

    /// <summary>
    /// With 0 the table is loaded straight from the lobby. With 5 the way to the menu has begun and
    /// runs for five frames before the table is asked for, so the two loads meet. Both must end in
    /// the lobby with no table left, for the game was made here and Anna sits in no room.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void Who_has_left_before_the_table_stands_comes_back_to_the_lobby(int framesOnTheWay)
    {
        EnterLobby("Anna");
        var game = new SampleGameModel(new() { PlayersData = [new("Anna", PlayerType.Human), new("Ben", PlayerType.Human)] });
        game.StartGame();
        if (framesOnTheWay > 0)
        {
            SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false, Device, (int)WindowToLoad.Lobby);
            Frames(framesOnTheWay, 0.1f);
        }
        SceneLoader_core.Instance.ReloadGameplayScene(game, Device);
        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1);
        WaitFor<SampleLobby>();
        Assert.Empty(Scenes.FindAll<SampleGameplayController>());
    }

    [Fact]
    public void The_throw_that_ends_a_round_is_seen_until_all_have_chosen_again()
    {
        var game = new SampleGameModel(new() { PlayersData = [new("Anna", PlayerType.Human), new("Ben", PlayerType.Human)] });
        game.StartGame();
        var table = SampleTable.Build(Ui.Screen("Table"));
        // Makes the moves, each of which must be allowed, then shows the game and looks on Ben's
        // seat for the gain of his last throw. Ben is player 1.
        bool IsBensThrowSeenAfter(params PerformedActionData_core[] moves)
        {
            Assert.All(moves, move => Assert.Equal(ActionStatus_core.Ok, game.PerformAction(move)));
            table.Show(game);
            Frames(1);
            var gain = $"{Texts.Kindling.Won(game.Hand(1).LastGain)}";
            return table.Owner.Find("Seats/Ben")!.GetAllInChildren<Label>().Exists(label => label.Text == gain);
        }
        Assert.True(IsBensThrowSeenAfter(new ChooseWoodPAD(0, Wood.Twig), new ChooseWoodPAD(1, Wood.Twig),
            new ThrowDicePAD(0), new ThrowDicePAD(1)));
        // Ben alone has chosen, so the throw stays. With Anna's choice below all have, and it
        // goes.
        Assert.True(IsBensThrowSeenAfter(new ChooseWoodPAD(1, Wood.Log)));
        Assert.False(IsBensThrowSeenAfter(new ChooseWoodPAD(0, Wood.Log)));
    }

    [Fact]
    public void The_computer_has_its_own_face_on_a_seat_that_somebody_gave_up()
    {
        var game = new SampleGameModel(new() { PlayersData = [new("Anna", PlayerType.Human), new("Ben", PlayerType.Human)] });
        game.StartGame();
        var table = SampleTable.Build(Ui.Screen("Table"));
        table.Portraits[1] = Faces.PortraitOf("b");
        Assert.True(IsSeen(Faces.PortraitOf("b")));
        // The portrait set for seat 1 isn't changed here. Once the seat belongs to a computer, the
        // face that follows from the name "Ben" must be shown instead.
        game.PerformAction(new ChangePlayerTypePAD_core(1, PlayerType.AIHard));
        Assert.True(IsSeen(Faces.PortraitOf("Ben")));

        // The portrait is found by the file name of its picture, so the table has to be drawn
        // first.
        bool IsSeen(string face)
        {
            table.Show(game);
            Frames(1);
            return table.Owner.Find($"Seats/Ben/Portrait/Window/{Path.GetFileName(face)}") != null;
        }
    }

    [Fact]
    public void A_game_that_begins_calls_away_from_whatever_was_opened_in_its_room()
    {
        var guest = new OnlinePlayer(Register(NewName("Ben")));
        EnterLobby("Anna");
        OpenRoom(seats: 2);
        Until(() => Taken == 1);
        var room = Device.LobbySystem!.CurrentRoomID;
        // A window and a pop-up are laid over the room. The guest then fills the second of two
        // seats and is ready at once, so the game begins without a press by the host.
        Press("Account");
        PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
        guest.Room.OnJoinedToRoom += _ => guest.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
        guest.Lobby.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1);
        Settle();
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());
    }

    [Fact]
    public void Wood_that_is_chosen_right_before_leaving_reaches_the_others()
    {
        var (guest, isHeard) = (new OnlinePlayer(Register(NewName("Ben"))), false);
        EnterLobby("Anna");
        OpenRoom(seats: 2);
        guest.Room.OnJoinedToRoom += _ => guest.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
        guest.Room.GameplaySystem!.OnOtherPlayerMadeMove += (_, _) => isHeard = true;
        guest.Lobby.JoinToRoom(Device.LobbySystem!.CurrentRoomID, null, RoomCreationType.CreatedByUser);
        Until(() => Scenes.FindAll<SampleGameplayController>() is [{ IsWaitingForPlayer: true }] && guest.Seen.Contains("started"));
        Settle();
        var table = Scenes.FindAll<SampleGameplayController>()[0];
        table.PerformAction(new ChooseWoodPAD(table.LocalPlayerId, Wood.Log));
        table.LeaveIfSure();
        // Only a moment passes between the choice and the leaving, so the choice may still be on
        // its way when the table closes. The guest must hear of it all the same.
        Frames(10, 0.05f);
        Click(PopUp!.ConfirmButton!);
        WaitFor<SampleLobby>();
        Until(() => isHeard);
    }

    [Fact]
    public void A_name_of_any_length_gets_a_seat()
    {
        var host = new OnlinePlayer(Register(NewName("Ben")));
        // Each flame takes two chars, so the name has 1 + 60 * 2 = 121. The single B shifts the
        // pairs to odd places, where a cut at an even length would split one; the last check sees
        // that the name ends in a whole flame.
        host.Room.OnJoinedToRoom += _ => host.Room.JoinGame("B" + string.Concat(Enumerable.Repeat("🔥", 60)), new SampleActorCustomData());
        OpenRoom(host.Device);
        Until(() => host.Seen.Count > 1);
        Assert.Equal(["arrived", "seated"], host.Seen);
        Assert.EndsWith("🔥", host.Room.ActorsSystem.GetLocalPlayerActorData()!.ActorName);
    }

    [Fact]
    public void Who_comes_too_late_is_told_so_and_stays_in_the_lobby()
    {
        var host = new OnlinePlayer(Register(NewName("Ben")));
        host.Room.OnJoinedToRoom += _ => host.Room.JoinGame(null, new SampleActorCustomData());
        var room = OpenRoom(host.Device);
        EnterLobby("Anna");
        RoomListElement_core? Room() => Window.Owner.GetAllInChildren<RoomListElement_core>().Find(row => row.RoomID == room);
        Until(() => Room() != null);
        // Without the loops Anna's list stays as it is and goes on offering a seat that is about
        // to be taken.
        Device.LobbySystem!.RequestStopSystemLoops();

        // The last seat is taken, then the game begins. Anna's list is from before.
        host.Room.ActorsSystem.AddAIPlayerToRoom(PlayerType.AIEasy, "Computer", new SampleActorCustomData { isReady = true });
        Until(() => host.Room.GetNumberOfPlayersInRoom() == 2);
        Join();
        // The host sees somebody go: Anna got into the room, found no seat and was led out again.
        Until(() => host.Seen.Exists(seen => seen.EndsWith(" went")));
        Answer($"{Texts.Core.CantJoin}");
        WaitFor<SampleLobby>();

        // The host isn't ready yet, and until then the game can't be started.
        host.Room.ActorsSystem.ModifyHumanPlayerInRoom(
            host.Room.ActorsSystem.GetLocalPlayerActorData()!.ActorID, new SampleActorCustomData { isReady = true }, changeCustomData: true);
        Until(host.Room.CanGameBeStarted);
        host.Room.GameplaySystem.StartGameInCurrentRoom();
        Until(() => host.Seen.Contains("started"));
        Join();
        Answer($"{Texts.Core.CantJoin}");
        Assert.IsType<SampleLobby>(Window);

        void Join()
        {
            if (!Room()!.IsOn)
                Click(Room()!);
            Press(Texts.Core.Load_Game);
        }
    }

    [Fact]
    public void A_seat_doesnt_go_on_showing_a_choice_of_which_the_room_never_heard()
    {
        using var cable = new Cable(Server.Port);
        EnterLobby("Anna", cable.Port);
        OpenRoom();
        Until(() => Taken == 1);
        Press(Texts.Lobby.Computer);
        Until(() => Taken == 2);
        Dropdown Level() => Window.Owner.GetInChildren<Dropdown>()!;
        cable.PullOut();
        // The cable is out already, so the room doesn't hear of level 2. The seat shows it while
        // the connection is being renewed and must return to the room's own 0 afterwards.
        Level().Value = 2;
        Until(() => Device.RenewSessionSystem!.IsTryingToRenewSession);
        Assert.Equal(2, Level().Value);
        cable.PlugIn();
        Until(() => Level().Value == 0);
    }

    [Fact]
    public void A_guest_keeps_the_seat_while_the_connection_is_lost_until_they_leave()
    {
        var host = new OnlinePlayer(Register(NewName("Anna")));
        // One event leads to the next: created, then joined with the password, then seated. The
        // handlers must be there before the room is asked for.
        host.Lobby.OnRoomCreated += id => host.Lobby.JoinToRoom(id, "ember", RoomCreationType.CreatedByUser);
        host.Room.OnJoinedToRoom += _ => host.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
        host.Lobby.RequestCreateRoom(new() { displayName = "<b>Camp", maxPlayers = 3, passwordProtected = true, password = "ember" }, null);
        Until(() => host.Seen.Contains("seated"));
        using var cable = new Cable(Server.Port);
        EnterLobby("Ben", cable.Port);

        Press($"{Texts.Core.OpenRooms}");
        RoomListElement_core? Room() => Window.Owner.GetAllInChildren<RoomListElement_core>().Find(row => row.RoomID == host.Lobby.CurrentRoomID);
        Until(() => Room() != null);
        Click(Room()!);
        Device.LobbySystem!.RefreshLobbyLoop();
        Frames(100);
        // The list has been read again, and the chosen row must still be chosen, or the next press
        // would have no room to join.
        Assert.True(Room()!.IsOn);
        Press(Texts.Core.Load_Game);
        InputPopUpWindow_core.Instance.inputField.Text = "ember";
        Press(Texts.Core.OK);
        WaitFor<SampleRoomWindow>();
        Until(() => Taken == 2);

        cable.PullOut();
        Until(() => Device.RenewSessionSystem!.IsTryingToRenewSession);
        Settle();
        // Neither the loss nor the return of the connection may empty a seat, so the count is
        // checked after both.
        Assert.Equal(2, Taken);
        cable.PlugIn();
        Until(() => !Device.RenewSessionSystem!.IsTryingToRenewSession);
        Settle();
        Assert.Equal(2, Taken);
        Assert.IsType<SampleRoomWindow>(Window);

        Press(Texts.Core.Abandon);
        WaitFor<SampleLobby>();
        Assert.False(Device.LobbySystem.IsInRoom);
    }

    [Fact]
    public void A_guest_who_is_not_ready_is_asked_before_leaving_and_keeps_the_seat()
    {
        var host = new OnlinePlayer(Register(NewName("Anna")));
        var room = OpenRoom(host.Device);
        EnterLobby("Ben");
        Device.RoomSystem!.OnJoinedToRoom += _ => Device.RoomSystem.JoinGame(null, new SampleActorCustomData { isReady = false });
        Device.LobbySystem!.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        Until(() => Device.RoomSystem.ActorsSystem!.GetLocalPlayerActorData() != null);
        Menu.SwitchToWindow(WindowToLoad.OnlineRoomWindow, Window);
        WaitFor<SampleRoomWindow>();

        Press(Texts.Core.Abandon);
        Answer($"{Texts.Core.ConfirmLeaveRoom}");
        Until(() => host.Seen.Exists(seen => seen.EndsWith(" went")));
        // The host has taken no seat, so the one player still counted is the guest who went.
        Assert.Equal(1, host.Room.GetNumberOfPlayersInRoom());
    }

    [Fact]
    public void Whoever_gives_up_a_seat_isnt_said_to_have_left_only_for_now()
    {
        // A server of its own, with Ticks on. Being a plain local and no fixture, it is stopped by
        // hand in the last line, which waits because the test isn't async.
        var server = LocalServer.Start(options: new() { Ticks = true });
        var host = Register(NewName("Anna"), server.Port);
        var heard = new List<string>();
        // Both kinds of leaving are written down, so Assert.Single below fails if giving up is
        // also told as leaving for now.
        host.RoomSystem!.OnOtherActorLeft += _ => heard.Add("left for now");
        host.RoomSystem.OnOtherActorAbandoned += (_, _) => heard.Add("gave up");
        var room = OpenRoom(host);
        EnterLobby("Ben", server.Port);
        Device.LobbySystem!.JoinRoomTriggerType = JoinRoomTriggerType.Lobby;
        Device.LobbySystem.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        WaitFor<SampleRoomWindow>();
        Until(() => Taken == 1);
        Press("Quit");
        Use(PopUp!.ConfirmButton!);
        WaitFor<SampleLobby>();
        Until(() => heard.Contains("gave up"));
        Assert.Single(heard);
        Task.Run(async () => await server.DisposeAsync()).Wait();
    }

    [Fact]
    public void A_guest_who_leaves_for_good_before_the_seat_has_come_doesnt_keep_it()
    {
        using var cable = new Cable(Server.Port);
        var host = new OnlinePlayer(Register(NewName("Anna")));
        var room = OpenRoom(host.Device);
        EnterLobby("Ben", cable.Port);
        // From the moment the guest is in the room, answers are held back. The request for a seat
        // still gets through, so the host counts one player while the guest's own device has no
        // answer yet.
        Device.RoomSystem!.OnJoinedToRoom += _ => cable.HoldAnswers();
        Device.LobbySystem!.JoinRoomTriggerType = JoinRoomTriggerType.Lobby;
        Device.LobbySystem.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        WaitFor<SampleRoomWindow>();
        Until(() => host.Room.GetNumberOfPlayersInRoom() == 1);
        Press(Texts.Core.Abandon);
        Answer($"{Texts.Core.ConfirmLeaveRoom}");
        // Leaving must take back a seat that the guest hasn't been told of: the host's count falls
        // from 1 to 0.
        Until(() => host.Room.GetNumberOfPlayersInRoom() == 0);
    }

    /// <summary>
    /// Once from the room's window and once from the table. The cable isn't plugged in again, so
    /// the attempts to reconnect must come to an end.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_connection_that_stays_lost_leads_from_the_room_to_the_main_menu(bool isAtTable)
    {
        using var cable = new Cable(Server.Port);
        EnterLobby("Ben", cable.Port);
        if (isAtTable)
        {
            BeginAgainstComputer();
            Settle();
        }
        else
        {
            Device.LobbySystem!.JoinRoomTriggerType = JoinRoomTriggerType.Lobby;
            OpenRoom(Device);
            WaitFor<SampleRoomWindow>();
        }
        cable.PullOut();
        // The condition moves the program on itself, ten frames of 0.2 at each look, so that the
        // long time until the client gives up passes quickly.
        Until(() =>
        {
            Frames(10, 0.2f);
            return PopUpWindow.IsAnyPopupInstanceVisible();
        });
        Answer("The connection was lost.");
        WaitFor<MainMenu_core>();
        Assert.IsType<MainMenu_core>(Window);
    }

    /// <summary>
    /// Two moments are tried. With true the line goes dead as the room's match is joined; with
    /// false the answers are held back first, so the window that makes the room is still waiting
    /// when the cable is pulled.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_connection_that_is_lost_while_a_room_is_made_is_told_once(bool isLetIn)
    {
        using var cable = new Cable(Server.Port);
        EnterLobby("Ben", cable.Port);
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        if (isLetIn)
            ((LobbySystem_core)Device.LobbySystem!).OnJoinedMatchAsync += _ => PullOut();
        else
            cable.HoldAnswers();
        Click(Window.confirmButton!);
        if (!isLetIn)
        {
            Until(() => Scenes.FindAll<RoomAutoCreatorWindow_core>().Count > 0);
            PullOut();
        }
        Answer($"{Texts.Core.CouldNotConnect}");
        // The one message has been answered; a second one for the same loss would be found here.
        Assert.Null(PopUp);
        Assert.False(Device.LobbySystem!.IsInRoom);

        // The program hears of it with the next frame.
        void PullOut()
        {
            cable.PullOut();
            // No frame runs while the thread sleeps, so the loss has time to arrive before the
            // program looks.
            Thread.Sleep(300);
        }
    }

    [Fact]
    public void Whoever_goes_back_before_a_room_has_opened_isnt_in_it()
    {
        var host = new OnlinePlayer(Register(NewName("Ben")));
        var room = OpenRoom(host.Device);
        host.Room.JoinGame(null, new SampleActorCustomData());
        EnterLobby("Anna");
        RoomListElement_core? Row() => Window.Owner.GetAllInChildren<RoomListElement_core>().Find(row => row.RoomID == room);
        Until(() => Row() != null);
        Click(Row()!);
        // Confirm and back follow without a frame between them, so the joining has begun but not
        // ended. The host must see somebody go, and Anna must not be left in the room.
        Window.OnConfirmButtonClicked();
        Window.OnBackButtonClicked();
        Until(() => host.Seen.Exists(news => news.EndsWith(" went")));
        Press(Texts.Online.PlayOnline);
        WaitFor<SampleLobby>();
        Assert.False(Device.LobbySystem!.IsInRoom);
    }

    [Fact]
    public void Who_has_too_many_rooms_is_told_why_there_is_no_new_one()
    {
        EnterLobby("Anna");
        var (lobby, rooms) = (Device.LobbySystem!, 0);
        lobby.OnRoomCreated += _ => rooms++;
        // Waits for each room before asking for the next, so exactly ten exist when the window
        // asks for the eleventh.
        for (var room = 1; room <= 10; room++)
        {
            lobby.RequestCreateRoom(new RoomCreationData { displayName = "Camp", maxPlayers = 2 }, null);
            Until(() => rooms == room);
        }
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        Press(Texts.Core.CreateRoomKey);
        Answer($"{Texts.Core.TooManyGames}");
        Assert.Null(PopUp);
    }

    [Fact]
    public void Whatever_is_done_reaches_the_player_whose_card_is_open()
    {
        var (ben, cleo) = (new OnlinePlayer(Register(NewName("Ben"))), new OnlinePlayer(Register(NewName("Cleo"))));
        EnterLobby("Anna");
        // Ben's card is overtaken by Cleo's before it can open. From here on everything must reach
        // Cleo, which the single friend and the last two checks prove.
        Choose(ben);
        Choose(cleo);
        var card = Scenes.FindAll<UserDetailsPanel_core>().Single();
        Until(() => card.IsVisible);
        Settle();
        Press(Texts.Core.AddFriend);
        Until(() => Device.UsersSystem!.GetCachedFriendList().Count > 0);
        Assert.Equal(IdOf(cleo), Assert.Single(Device.UsersSystem!.GetCachedFriendList()).GetUserID());
        Press(Texts.Core.Report);
        Answer($"{Texts.Popups.NowhereToSend}");
        Choose(cleo);
        Until(() => card.IsVisible);
        Settle();
        // The button is clicked on a card that is already closing and must still act for Cleo.
        card.Close();
        Click(card.Owner.GetAllInChildren<Button>().Find(button => button.Owner.Name == $"{Texts.Core.RemoveFriend}")!);
        Until(() => Device.UsersSystem.GetCachedFriendList().Count == 0);
        Settle();
        Choose(cleo);
        Until(() => card.IsVisible);
        // With some address set, the report gets as far as its question. The setting is shared, so
        // it is put back as soon as the question is open.
        ServicesSettings.Current = new() { Address = "http://127.0.0.1:1" };
        Press(Texts.Core.Report);
        ServicesSettings.Current = new();
        Assert.Contains(PopUpWindow.GetFirstActivePopupInstance()!.Owner.GetAllInChildren<Label>(), label => label.Text.Contains("Cleo"));
        Press(Texts.Core.Cancel);
        Choose(cleo);
        Until(() => card.IsVisible);
        Press(Texts.Core.Block);
        Answer("Cleo");
        Until(() => Device.UsersSystem.IsUserBlocked(IdOf(cleo)));
        Assert.False(Device.UsersSystem.IsUserBlocked(IdOf(ben)));

        // Others come online meanwhile, and push the rows away.
        void Choose(OnlinePlayer player) => RowOf(player).Owner.Get<Button>()!.Clicked.Raise();
    }

    [Fact]
    public void The_card_stays_beside_a_player_who_becomes_a_friend_and_is_none_again()
    {
        // On a server of its own nobody else comes online, so the rows move only through what Anna
        // does.
        var server = LocalServer.Start();
        var ben = new OnlinePlayer(Register(NewName("Ben"), server.Port));
        EnterLobby("Anna", server.Port);
        Click(RowOf(ben));
        var card = Scenes.FindAll<UserDetailsPanel_core>().Single();
        Until(() => card.IsVisible);
        Press(Texts.Core.AddFriend);
        Until(() => Device.UsersSystem!.GetCachedFriendList().Count == 1);
        Press(Texts.Core.RemoveFriend);
        Until(() => Device.UsersSystem!.GetCachedFriendList().Count == 0);
        // Ben's row went to the friends and back. The tip must still be there, so the card hasn't
        // lost its row.
        Assert.True(card.Owner.Find("Content/CardTip")!.ActiveInHierarchy);
        Task.Run(async () => await server.DisposeAsync()).Wait();
    }

    [Fact]
    public void A_double_click_on_a_player_opens_the_card_and_doesnt_close_it_again()
    {
        var ben = new OnlinePlayer(Register(NewName("Ben")));
        EnterLobby("Anna");
        var (row, card) = (RowOf(ben), Scenes.FindAll<UserDetailsPanel_core>().Single());
        Click(row);
        Until(() => card.IsVisible);
        // Where the card lies over the list, as in the ranking, the second click comes upon what is behind the card.
        card.Show(card.multiplayerUserInfo!, row);
        Click(Window.confirmButton!);
        Settle();
        Assert.True(card.IsVisible);
        // The same call as above, but the card is at rest now: asking again for the player it
        // shows closes it.
        card.Show(card.multiplayerUserInfo!, row);
        Settle();
        Assert.False(card.IsVisible);
    }

    [Fact]
    public void A_player_is_found_by_name_and_a_search_that_was_stopped_stays_without_effect()
    {
        var name = NewName("Dora");
        var dora = new OnlinePlayer(Register(name));
        EnterLobby("Anna");
        var card = Scenes.FindAll<UserDetailsPanel_core>().Single();
        Search($"{name} the Bold");
        // The search is stopped right after it was started. The 300 frames give a late answer time
        // to come, and the card must stay closed.
        SearchPlayerPopupWindow_core.Instance.Owner.GetAllInChildren<Button>().Find(button => button.Owner.Name == $"{Texts.Lobby.StopSearching}")!.Clicked.Raise();
        Frames(300);
        Assert.False(card.IsVisible);

        Search("nobody of this name");
        Answer("Nobody");
        // The very search that was stopped above now succeeds, so there it was the stopping that
        // kept the card away.
        Search($"{name} the Bold");
        Until(() => card.IsVisible);
        Assert.Equal(IdOf(dora), card.multiplayerUserInfo!.GetUserID());

        void Search(string text)
        {
            // The pop-up may still be open from the search before, and then the lobby's button
            // isn't pressed.
            if (PopUpWindow.GetFirstActivePopupInstance() == null)
                Press(Texts.Core.FindPlayer);
            SearchPlayerPopupWindow_core.Instance.Owner.GetInChildren<InputField>()!.Text = text;
            Settle();
            SearchPlayerPopupWindow_core.Instance.ConfirmButton!.Clicked.Raise();
        }
    }

    [Fact]
    public void A_search_that_the_server_doesnt_hear_doesnt_say_that_there_is_nobody()
    {
        using var cable = new Cable(Server.Port);
        EnterLobby("Anna", cable.Port);
        Press(Texts.Core.FindPlayer);
        Write("Ben");
        // Order matters: answers are held before the search is sent, and the cable is pulled while
        // it waits. The player must hear of the connection and not that nobody was found.
        cable.HoldAnswers();
        Push(Key.Enter);
        cable.PullOut();
        Answer($"{Texts.Core.CouldNotConnect}");
    }

    [Fact]
    public void The_ranking_grows_at_both_ends_and_is_read_again_after_a_lost_connection()
    {
        const int places = 80;
        using var cable = new Cable(Server.Port);
        EnterLobby("Anna", cable.Port);
        var season = Device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0)[0]!;
        Until(season.IsControllerInitializedAndReady);
        // Puts Anna on the last of 80 places, so the top and her own place lie at opposite ends of
        // the list.
        Rank(season.GetControlledLeaderboardId(), places, last: Device.AuthorizationSystem!.UserID);
        Press(Texts.Lobby.Season);
        Press(Texts.Core.Leaderboard);
        WaitFor<SeasonRankingWindow>();
        List<SeasonRankingRow> Rows() => Window.Owner.GetAllInChildren<SeasonRankingRow>();
        Until(() => Rows().Count > 0);
        Assert.Equal(Stranger(0), Rows()[0].UserId);
        var list = Window.Owner.GetInChildren<ScrollView>()!;
        // 0 is the lower end. Scrolling there again at each look asks for further pages until all
        // 80 rows are there.
        Until(() =>
        {
            list.VerticalNormalizedPosition = 0;
            return Rows().Count == places;
        });
        Assert.True(Rows()[^1].IsOwn);

        Press(Texts.Lobby.AroundYou);
        Until(() => Rows().Exists(row => row.IsOwn));
        // The list around Anna begins with a part only, or the growing at the upper end below
        // would prove nothing.
        Assert.True(Rows().Count < places);
        Settle();
        Steer(Key.Down, control => control.Get<SeasonRankingRow>() is { IsOwn: true });
        Confirm();
        var card = Scenes.FindAll<UserDetailsPanel_core>().Find(card => card.IsVisible)!;
        Assert.Equal(Device.AuthorizationSystem.UserID, card.multiplayerUserInfo!.GetUserID());
        Push(Key.Escape);
        Settle();
        Assert.True(Focused!.Get<SeasonRankingRow>() is { IsOwn: true } && !card.IsVisible);

        Until(() =>
        {
            list.VerticalNormalizedPosition = 1;
            return Rows().Count == places;
        });
        Assert.Equal(Stranger(0), Rows()[0].UserId);

        cable.PullOut();
        Until(() => Device.RenewSessionSystem!.IsTryingToRenewSession);
        // Without a connection the list is empty. It must fill by itself after the cable is back,
        // as nothing is pressed in between.
        Press(Texts.Lobby.TheBest);
        Assert.Empty(Rows());
        cable.PlugIn();
        Until(() => Rows().Count > 0);
        Press(Texts.Core.Back);
        WaitFor<SampleLobby>();
    }

    [Fact]
    public void The_ranking_doesnt_take_pages_for_its_own_that_were_asked_for_before_it_opened()
    {
        using var server = new ServerFixture();
        EnterLobby("Anna", server.Server.Port);
        var season = Device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0)[0]!;
        Until(season.IsControllerInitializedAndReady);
        Rank(season.GetControlledLeaderboardId(), players: 20, last: Device.AuthorizationSystem!.UserID, server.Server);
        Press(Texts.Lobby.Season);
        // Thirty pages of at most five rows are asked for just before the window opens. Had it
        // taken one for its own, the first rows to appear would be fewer than the 20 that are
        // expected.
        for (var i = 0; i < 30; i++)
            season.RequestLoadOrRefreshRecordsFromScore(2000, limit: 5, offset: 0);
        Press(Texts.Core.Leaderboard);
        Until(() => Scenes.FindAll<SeasonRankingRow>().Count > 0);
        Assert.True(Scenes.FindAll<SeasonRankingRow>().Count >= 20);
    }

    [Fact]
    public void Whoever_has_as_many_points_as_many_others_still_finds_their_own_place()
    {
        using var server = new ServerFixture();
        EnterLobby("Anna", server.Server.Port);
        var season = Device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0)[0]!;
        Until(season.IsControllerInitializedAndReady);
        // With step 0 all 50 have the same points, so points alone don't tell Anna's place.
        Rank(season.GetControlledLeaderboardId(), players: 50, last: Device.AuthorizationSystem!.UserID, server.Server, step: 0);
        Press(Texts.Lobby.Season);
        Press(Texts.Core.Leaderboard);
        WaitFor<SeasonRankingWindow>();
        Until(() => season.GetCachedLocalLeaderboardRecord() != null);
        Press(Texts.Lobby.AroundYou);
        Until(() => Scenes.FindAll<SeasonRankingRow>().Exists(row => row.IsOwn));
    }

    [Fact]
    public void The_keyboard_reaches_a_card_a_room_and_its_seats()
    {
        var ben = new OnlinePlayer(Register(NewName("Ben")));
        EnterLobby("Anna");
        var row = RowOf(ben);
        Steer(Key.Left, control => control.GetInParents<UserListPanelBase_core>() != null);
        Steer(Key.Down, control => control == row.Owner);
        Confirm();
        var card = Scenes.FindAll<UserDetailsPanel_core>().Single();
        Until(() => card.IsVisible);
        Settle();
        Assert.True(card.Owner.Contains(Focused!));
        Push(Key.Escape);
        Until(() => !card.IsVisible);
        Assert.Equal(row.Owner, Focused);
        Assert.IsType<SampleLobby>(Window);

        // Beside the people there may be open games of others.
        Steer(Key.Up, control => control.Name == $"{Texts.Core.Players}");
        Steer(Key.Right, control => control.Name == $"{Texts.Core.CreateRoomKey}");
        Confirm();
        WaitFor<NewRoomWindow>();
        Push(Key.Enter);
        WaitFor<SampleRoomWindow>();
        Until(() => Taken == 1 && RowOf(ben).IsInviteEnabled);
        var (invite, isListRead) = (RowOf(ben).Owner.GetAllInChildren<Button>().Last().Owner, false);
        // The focus is put on the invitation directly. The list of people is then read again, and
        // the focus must stay on the same button.
        invite.Get<SelectableComponent>()!.Enter(NavigationDirection.LEFT, true);
        Device.UsersSystem!.OnLastOnlineUsersListReceived += _ => isListRead = true;
        Device.UsersSystem.RequestRefreshLastOnlineUsers();
        Until(() => isListRead);
        Assert.Equal(invite, Focused);
        Steer(Key.Right, control => control.Name == $"{Texts.Lobby.Computer}");
        Confirm();
        Until(() => Taken == 2);
        Push(Key.Escape);
        Settle();
        // Escape has asked whether to leave; Right moves to the button that confirms.
        Push(Key.Right);
        Confirm();
        WaitFor<SampleLobby>();
    }

    [Fact]
    public void A_room_that_waits_for_players_opens_again_by_keyboard()
    {
        EnterLobby("Anna");
        OpenRoom();
        Until(() => Taken == 1);
        Press("Account");
        Push(Key.Escape);
        WaitFor<SampleRoomWindow>();
        Assert.Equal($"{Texts.Lobby.Computer}", Focused?.Name);
        Confirm();
        Until(() => Taken == 2);

        // However quickly the others are called, they have names of their own.
        var call = Window.Owner.GetAllInChildren<Button>().Find(button => button.Owner.Name == $"{Texts.Lobby.Computer}")!;
        // Two calls without waiting: the seats go from 2 to 4, and all four names must differ.
        call.Clicked.Raise();
        call.Clicked.Raise();
        Until(() => Taken == 4);
        Assert.Equal(4, Seats.Select(seat => seat.ActorData!.ActorName).Distinct().Count());
    }

    [Fact]
    public void A_password_is_left_out_and_the_window_still_works_by_keyboard()
    {
        EnterLobby("Anna");
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        Press("2");
        Steer(Key.Down, control => control.Name == $"{Texts.Lobby.WithPassword}");
        Confirm();
        // The password was asked for but left empty. After going back, the same control must be
        // reachable again in a new window.
        Push(Key.Escape);
        WaitFor<SampleLobby>();
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        Settle();
        Steer(Key.Down, control => control.Name == $"{Texts.Lobby.WithPassword}");
    }

    static SceneObject? Focused => RewiredMovraInputManager.Instance.CurrentSelectedComponent?.Owner;

    /// <summary>
    /// Pushes one key until isThere accepts the focus, at most 20 times; no push is made if it is
    /// there already. The names passed on the way become the message of a failure, with a dash
    /// where nothing had the focus.
    /// </summary>
    void Steer(Key key, Func<SceneObject, bool> isThere)
    {
        var way = new List<string>();
        for (var i = 0; i < 20 && (Focused == null || !isThere(Focused)); i++)
        {
            Push(key);
            Frames(10);
            way.Add(Focused?.Name ?? "-");
        }
        Assert.True(Focused != null && isThere(Focused), string.Join(", ", way));
    }

    void Confirm()
    {
        Push(Key.Enter);
        Settle();
    }

    static string IdOf(OnlinePlayer player) => player.Device.AuthorizationSystem!.UserID;

    /// <summary>
    /// Waits for the row and looks it up once more, since rows can be replaced. Fetch it again
    /// after the list changes instead of keeping it.
    /// </summary>
    UserListElement_core RowOf(OnlinePlayer player)
    {
        UserListElement_core? Row() => Window.Owner.GetAllInChildren<UserListElement_core>().Find(row => row.UserId == IdOf(player));
        Until(() => Row() != null);
        return Row()!;
    }

    void EnterLobby(string name, int? port = null)
    {
        OpenMenu(port);
        // One fresh name serves for the mail, the sign-in and the display, so players of other
        // tests don't get in the way.
        name = NewName(name);
        Device.AuthorizationSystem!.CreateAccount(EmailOf(name), Password, name, name);
        Until(() => Device.AuthorizationSystem.IsConnectedAndSignedIn);
        Press(Texts.Online.PlayOnline);
        WaitFor<SampleLobby>();
        // The lobby counts as entered only when no loading window is left, so callers can press at
        // once.
        Until(() => !LoadingPopUpWindow_core.IsAnyInstanceVisible);
    }
}
