/*
 * Follows the chat and news window through the lobby, a room and the table, with keys, mouse and
 * gamepad against a test server. `EnterLobby` brings in the player under test, whose systems are
 * in `Device`; the other players have devices of their own and act directly through their systems.
 * `Chat`, `Said`, `Table` and `Focused` look up the current state at each read, so they can be
 * used inside `Until` and after a change of scene. The invited or followed rooms are opened by a
 * host who then decides, by being ready or not, whether a game can begin there.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Online.Sample;

namespace Movra.Tests;

/// <summary>The chat beside the lobby, a room and the table.</summary>
public sealed class ChatInMenuTests(OnlineTest.ServerFixture server) : WindowTest(server)
{
    /// <summary>
    /// `Single` throws if there is no such window or more than one, so every use also checks that a
    /// change of scene leaves just one.
    /// </summary>
    static ChatAndNotificationsWindow_core Chat => Scenes.FindAll<ChatAndNotificationsWindow_core>().Single();
    static string Said => string.Join('\n', Chat.Owner.GetAllInChildren<Label>().Select(label => label.Text));

    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new SampleSystemsInstaller(settings);

    [Fact]
    public void Keys_are_for_the_chat_until_it_is_closed()
    {
        EnterLobby();
        Push(Key.Right);
        Press("Chat");
        Write("Is anybody here?");
        Push(Key.Enter);
        Until(() => Said.Contains("Is anybody here?"));
        // Tab belongs to the chat while it is open and goes to its next page, here from the global
        // chat to the news.
        Push(Key.Tab);
        Assert.Equal(ChatAndNotificationsWindowState.NOTIFICATIONS, Chat.CurrentState);
        Push(Key.Tab);
        Settle();
        // The first Escape closes only the chat and leaves the lobby open. The second one, when
        // the chat is closed, leads to the main menu.
        Push(Key.Escape);
        Settle();
        Assert.Equal((false, typeof(SampleLobby)), (Chat.IsVisible, Window.GetType()));
        Push(Key.Escape);
        WaitFor<MainMenu_core>();
    }

    [Fact]
    public void A_double_click_opens_the_chat_and_not_what_lies_there_then()
    {
        EnterLobby();
        var button = Scenes.FindAll<ShowChatAndNotificationsButtonManager_core>().Find(button => button.Owner.ActiveInHierarchy)!;
        Click(button);
        // The second click of the pair falls on the same spot, before the opening window has
        // settled.
        Press();
        Release();
        Settle();
        Assert.Equal(ChatAndNotificationsWindowState.GLOBAL_CHAT, Chat.CurrentState);
        // The same press on the same spot now reaches the news page. That proves that the page's
        // button does lie under the pointer, so the check before wasn't passed by clicking beside
        // it.
        Press();
        Release();
        Assert.Equal(ChatAndNotificationsWindowState.NOTIFICATIONS, Chat.CurrentState);
    }

    [Fact]
    public void A_gamepad_opens_the_chat_and_goes_from_the_news_into_the_game()
    {
        var host = new OnlinePlayer(Register(NewName("Ben")));
        // Subscribed before the room is opened, because opening it already raises the event. The
        // host is ready at once, so the game can begin when the invited player arrives.
        host.Room.OnJoinedToRoom += _ => host.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
        var room = OpenRoom(host.Device, password: "ember");
        EnterLobby();
        host.Device.InvitationsSystem!.RequestInvitePlayerToCurrentRoom(Device.AuthorizationSystem!.UserID);
        Until(() => Scenes.FindAll<PopUpNotificationView_core>().Count > 0);

        Hold(new Vector2(0, -1));
        Push(GamepadButton.RightStick);
        Assert.True(Chat.IsVisible);
        Settle();
        Push(GamepadButton.RightShoulder);
        Until(() => Said.Contains($"{Texts.Core.Join}"));
        Settle();
        // At most six steps down, stopping as soon as the button to join has the focus. If it is
        // never reached, the press below does something else and the wait for the room fails.
        for (var i = 0; i < 6 && Focused != $"{Texts.Core.Join}"; i++)
            Hold(new Vector2(0, -1));
        Push(GamepadButton.South);
        WaitFor<SampleRoomWindow>();
        // The invitation led into a room with a password without one being typed, and the chat
        // closed by itself on the way.
        Assert.Equal((room, false), (Device.LobbySystem!.CurrentRoomID, Chat.IsVisible));

        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1);
        Settle();
        host.Device.ChatSystem!.RequestSendRoomChatMessage("Wood first!");
        Until(() => Scenes.FindAll<PopUpNotificationView_core>().Exists(news => news.Parameters!.Words == "Wood first!"));
        Click(Scenes.FindAll<ShowChatAndNotificationsButtonManager_core>().Single());
        Until(() => Said.Contains("Wood first!"));

        Push(Key.Tab);
        Push(Key.Tab);
        // The news page has to be there first. On a chat page the button to join would be absent
        // anyway, and the check below would prove nothing.
        Until(() => Chat.Owner.GetInChildren<NewsView>() != null);
        Assert.DoesNotContain($"{Texts.Core.Join}", Said);
    }

    [Fact]
    public void An_invitation_that_was_declined_leads_no_more_into_a_locked_room()
    {
        var host = Register(NewName("Ben"));
        var room = OpenRoom(host, password: "ember");
        // The host isn't ready, so no game begins and the invitation stays open until it is
        // declined.
        host.RoomSystem!.JoinGame(null, new SampleActorCustomData());
        EnterLobby();
        host.InvitationsSystem!.RequestInvitePlayerToCurrentRoom(Device.AuthorizationSystem!.UserID);
        Press("Chat");
        Push(Key.Tab);
        Until(() => Said.Contains($"{Texts.Core.Join}"));
        // Declined through the system and not with the button, so the open window has to follow
        // the change by itself.
        Device.InvitationsSystem!.RequestRefuseInvitation(room);
        Until(() => !Said.Contains($"{Texts.Core.Join}"));
    }

    [Fact]
    public void What_was_said_right_before_the_game_is_still_marked_as_new_at_the_table()
    {
        var guest = new OnlinePlayer(Register(NewName("Ben")));
        EnterLobby();
        OpenRoom(seats: 2);
        guest.Lobby.JoinToRoom(Device.LobbySystem!.CurrentRoomID, null, RoomCreationType.CreatedByUser);
        Until(() => guest.Seen.Contains("arrived"));
        // Everything said so far counts as seen, so a badge at the table can only come from the
        // message that follows.
        Device.ChatSystem!.SetGlobalChatHistoryAsSeen();
        guest.Device.ChatSystem!.RequestSendRoomChatMessage("Here we go!");
        Until(() => Scenes.FindAll<PopUpNotificationView_core>().Exists(news => news.Parameters!.Words == "Here we go!"));
        guest.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1);
        Settle();
        // The room's chat was never opened, so the change of scene must not mark the message as
        // read. The pattern also fails if there is no badge at all.
        Assert.True(Scenes.FindAll<ShowChatAndNotificationsButtonManager_core>().Single().Owner.Find("Badge") is { ActiveInHierarchy: true });
    }

    [Fact]
    public void Who_follows_the_news_from_a_table_leaves_that_game_saved_and_has_chosen_there()
    {
        var host = Register(NewName("Ben"));
        var room = OpenRoom(host);
        host.RoomSystem!.JoinGame(null, new SampleActorCustomData()); // waits, so no game begins there
        var other = new OnlinePlayer(Register(NewName("Cora")));
        other.Room.OnJoinedToRoom += _ => other.Room.JoinGame(null, new SampleActorCustomData { isReady = true });
        other.Room.GameplaySystem!.OnOtherPlayerMadeMove += (_, _) => { };
        EnterLobby();
        OpenRoom(seats: 2);
        other.Lobby.JoinToRoom(Device.LobbySystem!.CurrentRoomID, null, RoomCreationType.CreatedByUser);
        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1 && !SceneLoader_core.Instance.IsLoadingScreenVisible);
        // This device has to know the host's room as open before it can follow the news there.
        Until(() => Device.LobbySystem!.DoesRoomWithIdExistAndIsOpenGame(room, out _));

        Until(() => Table.IsWaitingForPlayer);
        var (left, save) = (Device.LobbySystem.CurrentRoomID, SaveDataHandler_core.GetPathForFile("SAVE_MULTI.gam"));
        // A save from before would satisfy the check below. With the file gone, its existence
        // proves that leaving the table wrote it.
        File.Delete(save);
        Click(Scenes.FindAll<SampleTable>().Single().Owner.Find("Choices")!.GetInChildren<Button>()!);
        // The choice can still be taken back at this moment, so leaving now tests whether it is
        // kept all the same.
        Assert.True(Table.CanChooseAgain);
        Scenes.FindAll<ChatAndNotificationsController_core>().Single().joinToRoom(room);
        WaitFor<SampleRoomWindow>();
        Assert.Equal((room, true), (Device.LobbySystem.CurrentRoomID, File.Exists(save)));

        Until(() => Device.LobbySystem.IsRoomWithIdUserRoom(left, out _));
        Scenes.FindAll<ChatAndNotificationsController_core>().Single().joinToRoom(left);
        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1);
        Frames(1);
        // Back at the table, the player isn't asked for the wood again, so the choice made before
        // leaving has counted.
        Assert.IsNotType<ChooseWoodEAD>(Table.gameModel.GetExpected(Table.LocalPlayerId));
    }

    /// <summary>
    /// The three cases start from the lobby, from a room of the player's own and from a game
    /// against the computer. All of them end in the lobby.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Who_follows_the_news_too_late_is_told_so_once_and_stands_in_the_lobby(bool isInRoom, bool isAtTable)
    {
        var host = Register(NewName("Ben"));
        var room = OpenRoom(host);
        host.RoomSystem!.JoinGame(null, new SampleActorCustomData { isReady = true });
        EnterLobby();
        Until(() => Device.LobbySystem!.DoesRoomWithIdExistAndIsOpenGame(room, out _));
        if (isInRoom)
            OpenRoom();
        if (isAtTable)
            BeginAgainstComputer();
        // With the loops stopped, this device goes on taking the room for open while the host's
        // game begins. Otherwise it could learn of the start beforehand and wouldn't try to join.
        Device.LobbySystem!.RequestStopSystemLoops();
        host.RoomSystem.ActorsSystem!.AddAIPlayerToRoom(PlayerType.AIEasy, "Computer", new SampleActorCustomData { isReady = true });
        Until(host.RoomSystem.CanGameBeStarted);
        host.RoomSystem.GameplaySystem!.StartGameInCurrentRoom();
        Until(host.RoomSystem.IsGameStartedInRoomProps);

        Scenes.FindAll<ChatAndNotificationsController_core>().Single().joinToRoom(room);
        Answer($"{Texts.Core.CantJoin}");
        WaitFor<SampleLobby>();
        Until(() => !LoadingPopUpWindow_core.IsAnyInstanceVisible);
        // The one message was answered above, so a pop-up here would be a second one.
        Assert.Null(PopUp);
    }

    /// <summary>
    /// The connection is lost before the request to join, after the server has let the player in,
    /// or while the player is still leaving another room.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Who_loses_the_connection_on_the_way_from_the_news_is_told_so(bool isInRoom, bool isLetIn)
    {
        using var cable = new Cable(Server.Port);
        var host = Register(NewName("Ben"));
        var room = OpenRoom(host);
        host.RoomSystem!.JoinGame(null, new SampleActorCustomData());
        // Only this device goes through the cable. The host is connected directly, so the room
        // stays open.
        EnterLobby(cable.Port);
        Until(() => Device.LobbySystem!.DoesRoomWithIdExistAndIsOpenGame(room, out _));
        if (isInRoom)
        {
            OpenRoom();
            // With the answers held back, the change of rooms can't be completed before the cable
            // is pulled.
            cable.HoldAnswers();
        }
        // The program hears of it with the next frame.
        if (isLetIn)
            ((LobbySystem_core)Device.LobbySystem!).OnJoinedMatchAsync += _ =>
            {
                // The loss falls after the server has let the player in and before this handler
                // returns, which takes another 300 ms.
                cable.PullOut();
                Thread.Sleep(300);
            };
        else if (!isInRoom)
            cable.PullOut();
        Scenes.FindAll<ChatAndNotificationsController_core>().Single().joinToRoom(room);
        if (isInRoom)
            cable.PullOut();
        Answer($"{Texts.Core.CouldNotConnect}");
        Assert.False(Device.LobbySystem!.IsInRoom);
    }

    [Fact]
    public void What_was_meant_for_the_party_isnt_said_to_everybody_once_the_room_is_gone()
    {
        EnterLobby();
        OpenRoom();
        Press("Chat");
        Write("Only for us");
        // The room's chat and the global chat share this field, so a draft for the party would be
        // ready to go to everybody if it stayed there.
        var field = Chat.Owner.GetInChildren<InputField>()!;
        Assert.Equal((ChatAndNotificationsWindowState.ROOM_CHAT, "Only for us"), (Chat.CurrentState, field.Text));
        // The room is left through the system while the chat is open, so the chat has to change
        // its page by itself.
        Device.LobbySystem!.LeaveRoom(Device.LobbySystem.CurrentRoomID);
        WaitFor<SampleLobby>();
        Assert.Equal((ChatAndNotificationsWindowState.GLOBAL_CHAT, ""), (Chat.CurrentState, field.Text));
    }

    static SampleGameplayController Table => Scenes.FindAll<SampleGameplayController>().Single();

    /// <summary>
    /// Null if nothing is selected, which the comparison in the loop above takes as not there yet.
    /// </summary>
    static string? Focused => RewiredMovraInputManager.Instance.CurrentSelectedComponent?.Owner.Name;

    /// <summary>
    /// Each button has its own bit: one with the value 3 gives 1 &lt;&lt; 3, which is 8.
    /// </summary>
    void Push(GamepadButton button) => Hold(default, 1u << (int)button);

    void Hold(Vector2 stick, uint buttons = 0)
    {
        // First the given state, then one with everything released, each for two frames. Without
        // the release a second call with the same stick or button would look like one long hold
        // and not like a new press.
        foreach (var state in new[] { new GamepadState(0, "Gamepad", stick, default, 0, 0, buttons), new(0, "Gamepad", default, default, 0, 0, 0) })
        {
            Player.Gamepads.Clear();
            Player.Gamepads.Add(state);
            Frames(2);
        }
    }

    void EnterLobby(int? port = null)
    {
        OpenMenu(port);
        var name = NewName("Anna");
        // The account is made through the system, so pressing for online play finds the player
        // signed in and leads straight to the lobby. The name also serves as the display name.
        Device.AuthorizationSystem!.CreateAccount(EmailOf(name), Password, name, name);
        Until(() => Device.AuthorizationSystem.IsConnectedAndSignedIn);
        Press(Texts.Online.PlayOnline);
        WaitFor<SampleLobby>();
        Until(() => !LoadingPopUpWindow_core.IsAnyInstanceVisible);
    }
}
