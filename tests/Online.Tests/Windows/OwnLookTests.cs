/*
 * Plays the part of a second game built on the `_core` windows: the nested classes override
 * factory and display hooks, and the tests check that what then stands on the screen is theirs.
 * Factories chain, so a window makes its own panels and a panel its own rows, and a test finds the
 * result by searching for the subclass type. Tests that need a device bind it through
 * `Services.Bind` before they build the window, because the view takes its side. State from the
 * server arrives later, so checks poll with `Until` instead of asserting at once.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.SignIn;
using Movra.ControllersAndViews.Views.Popups;
using Movra.Core.ControllersAndViews.Popup;
using Movra.Game;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Data.Users;
using Movra.Online.Nakama;
using Movra.Online.Sample;

namespace Movra.Tests;

/// <summary>A game that shows its players and what they say in its own way, in the windows of all games.</summary>
public sealed class OwnLookTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    /// <summary>
    /// Has more seats than the opened room uses, so a test can tell seats in play from spare ones:
    /// with six seats and a room for two, the first two are active and four are hidden.
    /// </summary>
    sealed class OwnRoom : OnlineRoomWindow_core
    {
        protected override int MostSeats => 6;
        protected override ActorCustomData_Core NewSeat(PlayerType playerType) => new SampleActorCustomData { isReady = true };
        protected override UserInRoomSlot_core AddSlot(SceneObject place) => place.Add<OwnSeat>();
    }

    /// <summary>
    /// Leaves `AddSlot` alone, so the seats are the `RoomSeat` of the sample game, which is the
    /// type its test searches for.
    /// </summary>
    sealed class RoomForEight : OnlineRoomWindow_core
    {
        protected override int MostSeats => 8;
        protected override ActorCustomData_Core NewSeat(PlayerType playerType) => new SampleActorCustomData { isReady = true };
    }

    sealed class OwnSeat : UserInRoomSlot_core
    {
        /// <summary>
        /// Put together by several overrides in turn: the state replaces the text and the others
        /// append. For the host that gives "PlayerHost", then ", Human", then "!"; for a free seat
        /// "EmptySlot", then ", free".
        /// </summary>
        public string Shown { get; private set; } = "";

        /// <summary>
        /// Opens the protected button handlers to the test, which can then act on a seat without a
        /// mouse.
        /// </summary>
        public void AddComputer() => OnAddAIClicked();
        public void Choose(PlayerType level) => OnAITypeChange(level);
        public void Remove() => OnDeleteClicked();

        public override void SetWholeSlotActive(bool active) => Owner.SetActive(active);
        /// <summary>
        /// Assigns where the other overrides append, so each update begins anew. With `+=` the text
        /// would grow at every refresh and no exact comparison would hold.
        /// </summary>
        protected override void switchActiveModulesBasedOnUserInSlot(UserInRoomSlotState state, bool isHosted) => Shown = $"{state}";
        protected override void setButtonsOrStatusIcons(UserInRoomSlotState state) => setStatusDescription(state);
        /// <summary>
        /// Needs `ActorData` to be set, since the player type is read from it. The text expected of
        /// a free seat has no such part.
        /// </summary>
        protected override void setStatusDescription(UserInRoomSlotState state) => Shown += $", {ActorData!.PlayerType}";
        /// <summary>
        /// The mark follows `isHosted`, not the player type, which is why the test expects it on
        /// the host's computer players as well: "PlayerAI, AIEasy!".
        /// </summary>
        protected override void setupGameSpecificPlayerInfo(IActorData_core actor, bool isHosted) => Shown += isHosted ? "!" : "";
        protected override void nullMPIGameSpecificHandle() => Shown += ", free";
    }

    sealed class OwnLobby : LobbyWindow_core
    {
        protected override void onCreateNewGameButtonClicked() { }
        /// <summary>
        /// Passes the type on unchanged, so the same filter works in whichever panel the lobby asks
        /// for. The test therefore looks through a list of panels, not a single one.
        /// </summary>
        protected override MultiplayerRoomsListPanel_core AddRoomsPanel(SceneObject place, MultiplayerRoomsListPanel_core.RoomListPanelType type) =>
            MultiplayerRoomsListPanel_core.Build<RoomsForEverybody>(place, type, AddRoomView);
        protected override UserListRankedPanel_core AddUserListPanel(SceneObject window, float x, float y, float height) =>
            UserListRankedPanel_core.Build<OwnPeople>(window, x, y, height, userDetailsPanel);
    }

    sealed class OwnPeople : UserListRankedPanel_core
    {
        /// <summary>
        /// Second link of the chain from lobby to row: an `OwnPlayer` appears only if the lobby
        /// used `AddUserListPanel` and the panel used this method.
        /// </summary>
        protected override UserListElement_core createNewUserListElement(SceneObject list) =>
            UserListElement_core.Build<OwnPlayer>(list, systemsProvider);
    }

    sealed class OwnPlayer : UserListElement_core
    {
        public string Name { get; private set; } = "";

        public override void SetupInRoomList(IOnlineUser_core user, UserListPanelBase_core.ListType listType)
        {
            base.SetupInRoomList(user, listType);
            Name = user.GetDisplayName();
        }
    }

    sealed class OwnMenu : OnlineMenu
    {
        protected override SettingsWindow_core AddSettingsWindow(SceneObject stage) => SettingsWindow_core.Build<OwnSettings>(stage);
        protected override RegistrationWindow_core AddRegistrationWindow(SceneObject stage) => RegistrationWindow_core.Build<OwnRegistration>(stage);
    }

    /// <summary>
    /// Empty on purpose: the type alone shows which factory made the window.
    /// </summary>
    sealed class OwnSettings : SettingsWindow_core;
    sealed class OwnRegistration : RegistrationWindow_core;

    sealed class RoomsForEverybody : MultiplayerRoomsListPanel_core
    {
        /// <summary>
        /// Drops rooms with a password from the first list only; `additionalRooms` reaches the base
        /// as it came.
        /// </summary>
        public override void UpdateDisplayingList(IReadOnlyList<IRoomLabel_core> rooms, IReadOnlyList<IRoomLabel_core> additionalRooms) =>
            base.UpdateDisplayingList([.. rooms.Where(room => !room.IsPasswordProtected())], additionalRooms);
    }

    sealed class OwnChat : ChatAndNews
    {
        /// <summary>
        /// Null means that no pop-up appears for the message. Anything but "psst" gets a title and
        /// capitals, so "wolves" ends up as "From the fire: WOLVES" once `OwnPopUp` has joined the
        /// two.
        /// </summary>
        protected override MessageParameters? GetPopupNotificationSetupParametersForRoomChatMessage(ChatMessageInfo_core message) =>
            message.Message == "psst" ? null : new(message, "From the fire", message.Message.ToUpperInvariant());

        protected override PopUpNotificationsPanel_core AddPopUps(SceneObject stage) => PopUpNotificationsPanel_core.Build<OwnPopUps>(stage);
        protected override ChatAndNotificationsWindow_core AddWindow(SceneObject stage) => ChatAndNotificationsWindow_core.Build<OwnDrawer>(stage, AddList);
    }

    sealed class OwnPopUps : PopUpNotificationsPanel_core
    {
        protected override PopUpNotificationView_core AddView(SceneObject place) => place.Add<OwnPopUp>();
    }

    sealed class OwnPopUp : PopUpNotificationView_core
    {
        protected override void setupView(MessageParameters news) => Ui.Text(Owner, $"{news.Title}: {news.Words}");
    }

    sealed class OwnDrawer : ChatAndNotificationsWindow_core
    {
        /// <summary>
        /// Changes the text before the base sends it, so the others in the room receive the longer
        /// sentence, not just the writer.
        /// </summary>
        protected override void OnInputFieldSubmitted(string text) => base.OnInputFieldSubmitted($"{text}, my friends");
    }

    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new SampleSystemsInstaller(settings);

    [Fact]
    public void Seats_of_another_game_tell_who_sits_there_and_do_what_their_buttons_say()
    {
        var seats = SeatsOf<OwnRoom, OwnSeat>();
        Until(() => seats[0].Shown == "PlayerHost, Human!" && seats[1].Shown == "EmptySlot, free");
        Assert.Equal([true, true, false, false, false, false], seats.Select(seat => seat.Owner.ActiveSelf));

        seats[1].AddComputer();
        Until(() => seats[1].Shown == "PlayerAI, AIEasy!");
        seats[1].Choose(PlayerType.AIHard);
        Until(() => seats[1].Shown == "PlayerAI, AIHard!");
        seats[1].Remove();
        Until(() => seats[1].Shown == "EmptySlot, free");
    }

    [Fact]
    public void In_a_room_for_eight_the_seats_have_room_for_their_words()
    {
        var seats = SeatsOf<RoomForEight, RoomSeat>();
        // The host's data must be there first, or the labels would be measured before they hold
        // their words.
        Until(() => seats[0].ActorData != null);
        // Compares the width of the set text with that of its label and allows less than one unit
        // of excess. The text is handed over as the message, so a failure names the label that is
        // too narrow.
        Assert.All(seats.SelectMany(seat => seat.Owner.GetAllInChildren<Label>()),
            label => Assert.True(label.Setting.Size.X < label.Rect.Width + 1, label.Text));
    }

    /// <summary>In a room for two, where only the host sits so far.</summary>
    List<TSeat> SeatsOf<TRoom, TSeat>() where TRoom : OnlineRoomWindow_core, new() where TSeat : UserInRoomSlot_core
    {
        var device = Register(NewName("Anna"));
        OpenRoom(device);
        Services.Bind(device);
        // Hidden seats are included, since spare ones are switched off as a whole and would
        // otherwise be missing from the list.
        return OnlineRoomWindow_core.Build<TRoom>(Ui.Screen("Room")).Owner.GetAllInChildren<TSeat>(inactive: true);
    }

    [Fact]
    public void Another_game_chooses_which_rooms_its_lobby_lists()
    {
        var (open, locked) = (Host("Anna", password: ""), Host("Ben", password: "ember"));
        var device = Register(NewName("Cora"));
        Services.Bind(device);
        var lists = LobbyWindow_core.Build<OwnLobby>(Ui.Screen("Lobby")).Owner.GetAllInChildren<RoomsForEverybody>(inactive: true);
        // Waits for both rooms: the open one in a panel, the locked one in the lobby's data.
        // Without the second condition, the locked room might be missing only because news of it
        // had yet to arrive.
        Until(() => lists.Exists(list => list.GetRoomListElementWithRoomId(open) != null)
            && device.LobbySystem!.DoesRoomWithIdExistAndIsOpenGame(locked, out _));
        // Gives the panels a few more frames in which a locked room could still turn up.
        Frames(5);
        Assert.DoesNotContain(lists, list => list.GetRoomListElementWithRoomId(locked) != null);

        string Host(string name, string password)
        {
            var host = Register(NewName(name));
            var room = OpenRoom(host, password);
            host.RoomSystem!.JoinGame(null, new SampleActorCustomData());
            return room;
        }
    }

    [Fact]
    public void Another_game_tells_more_of_the_people_in_its_lobby()
    {
        var name = NewName("Dora");
        Register(name);
        Services.Bind(Register(NewName("Cora")));
        var lobby = LobbyWindow_core.Build<OwnLobby>(Ui.Screen("Lobby"));
        // Compares only the beginning, so the display name may carry more after the registered
        // name.
        Until(() => lobby.Owner.GetAllInChildren<OwnPlayer>().Exists(row => row.Name.StartsWith(name)));
    }

    [Fact]
    public void The_ways_through_the_menu_of_another_game_lead_to_its_own_windows()
    {
        Services.Bind(NewDevice());
        var menu = Builders.Build(() => OnlineMenu.Build<OwnMenu>(Ui.Screen("Menu")));
        menu.PlayOnline();
        Until(() => menu.signInWindow!.Owner.ActiveSelf);
        ((SignInWindow_core)menu.signInWindow!).OnSignUpClicked();
        // Searches again at every poll, because the registration window may not exist yet when the
        // waiting begins.
        Until(() => menu.isCertainWindowCurrenltyOpened(Scenes.FindAll<OwnRegistration>().FirstOrDefault()));
        menu.SwitchToSettings(null);
        Until(() => Scenes.FindAll<OwnSettings>().Count == 1);
    }

    [Theory]
    [InlineData(MultiplayerRoomSlotView_core.MultiplayerRoomSlotType.OpenRoom, false)]
    [InlineData(MultiplayerRoomSlotView_core.MultiplayerRoomSlotType.Invitation, true)]
    public void The_status_of_a_room_is_told_only_where_it_concerns_the_player(MultiplayerRoomSlotView_core.MultiplayerRoomSlotType type, bool isTold)
    {
        var status = Ui.Row(Ui.Screen("Rooms"), "Status").Add<RoomStatus>();
        status.SetupMessage(type, default, "");
        // Looks for the label among inactive objects too, so false means that there is none at
        // all, not merely a hidden one.
        Assert.Equal((isTold, isTold), (status.Owner.ActiveSelf, status.Owner.GetInChildren<Label>(inactive: true) != null));
    }

    [Fact]
    public void After_a_game_for_eight_the_ways_on_are_on_the_screen()
    {
        Services.Bind(NewDevice());
        PopUpTemplates.Register();
        RankingChangesPopUp.Register();
        // Read only after the registrations above, as the test relies on an instance being there.
        var popUp = PopUpWithRankingChanges_core.Instance!;
        // The ids 0 to 7 are the keys of both dictionaries, so each change in ranking finds its
        // actor.
        var players = Enumerable.Range(0, 8).ToList();
        popUp.Show(new Dictionary<string, object>
        {
            [PopUpWithRankingChanges_core.RankedChangesDictParamKey] = players.ToDictionary(id => id, _ => Fake.Of<IPlayerLeaderboardScoringChange_core>()),
            [PopUpWithRankingChanges_core.ActorDatasDictParamKey] = players.ToDictionary(id => id, _ => Fake.Of<IActorData_core>()),
            [PopUpWithRankingChanges_core.ContinuationHandlerParamKey] = Fake.Of<IRankedChangesContinuationHandler_core>(),
        });
        // Thirty steps of 0.05, 1.5 in all, let the pop-up come to rest before the button's place
        // is measured.
        Frames(30, 0.05f);
        Assert.True(popUp.ConfirmButton!.Rect.ToWorld(0, 0).Y > 0);
    }

    [Fact]
    public void Another_game_chooses_what_pops_up_and_how_it_talks()
    {
        var (anna, ben) = (Register(NewName("Anna")), Register(NewName("Ben")));
        var room = OpenRoom(anna);
        ben.LobbySystem!.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        // Ben has to be in the room before he can speak there.
        Until(() => ben.RoomSystem!.GetRoomLabel() != null);
        Services.Bind(anna);
        var chat = ChatAndNotificationsController_core.Build<OwnChat>();
        Frames(2);
        ben.ChatSystem!.RequestSendRoomChatMessage("psst");
        // Sent after "psst", so that once this one has popped up, the absence of the first means
        // it was held back and not that it is still on its way.
        ben.ChatSystem.RequestSendRoomChatMessage("wolves");
        List<string> PopUps() => [.. chat.Owner.GetAllInChildren<OwnPopUp>().Select(popUp => popUp.Owner.GetInChildren<Label>()!.Text)];
        Until(() => PopUps().Count > 0);
        // Compares the whole list, so a second pop-up would fail the test as well.
        Assert.Equal(["From the fire: WOLVES"], PopUps());

        var heard = "";
        // Listens on Ben's side, so the sentence counts only once it has travelled from Anna's
        // input field to another player.
        ben.ChatSystem.OnRoomChatMessageArrived += message => heard = message.Message;
        chat.OnShowChatAndNotificationsButtonClicked();
        Frames(30, 0.05f);
        Write("Run");
        Push(Key.Enter);
        Until(() => heard == "Run, my friends");
    }
}
