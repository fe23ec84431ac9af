/*
 * Leads one player, Anna, through the windows from a new account to a finished game and a second
 * sign-in, while Ben acts through a device without windows. What Anna does is mostly pressed and
 * typed; what Ben does is called on his systems, and the test waits with Until for the doings of
 * one to reach the other. The steps build on one another: the room leads to the table, ChooseAgain
 * and PlayToTheEnd need that table, and the friendship made at the start is looked for again at
 * the end. The shorter second test checks where the way leads after a ranked game.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Sample;

namespace Movra.Tests;

/// <summary>A whole evening online as one of two players sees it. The other has a device of their own.</summary>
public sealed class EveningTests(OnlineTest.ServerFixture server) : WindowTest(server)
{
    /// <summary>
    /// Thinks for Ben, who has nobody at his device.
    /// </summary>
    readonly SampleOpponent _mind = new();

    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new SampleSystemsInstaller(settings);

    [Theory]
    [InlineData(ControllType.MOUSE_OR_TOUCH)]
    [InlineData(ControllType.KEYBOARD)]
    [InlineData(ControllType.CONTROLLER)]
    public void Two_strangers_become_friends_and_play_a_game_to_its_end(ControllType hand)
    {
        Hand = hand;
        var (name, other) = (NewName("Anna"), NewName("Ben"));
        var (shown, otherShown) = ($"{name} of the Marsh", $"{other} the Bold");
        var ben = new OnlinePlayer(Register(other));
        // Being in the room and having a seat are two steps. The handler must be there before Ben
        // joins, as it takes his seat.
        ben.Room.OnJoinedToRoom += _ => ben.Room.JoinGame(otherShown, new SampleActorCustomData { isReady = true });
        // Moves of others are made while somebody looks on.
        ben.Room.GameplaySystem!.OnOtherPlayerMadeMove += (_, _) => { };

        CreateAccount(name, shown);
        WaitForLobby();
        Befriend(otherShown);
        Assert.DoesNotContain(Rows, row => row.UserId == Device.AuthorizationSystem!.UserID);
        TalkToEverybody(ben);

        OpenRoom();
        var friend = Found(() => Rows.Find(row => row.UserId == ben.Device.AuthorizationSystem!.UserID && row.IsInviteEnabled));
        Use(friend.Owner.GetAllInChildren<Button>().Last());
        Until(() => ben.Device.NotificationsSystem!.HasAnyUnseenNotifications());
        ben.Lobby.JoinToRoom(Device.LobbySystem!.CurrentRoomID, null, RoomCreationType.CreatedByUser);
        Until(() => Shows(shown) && Shows(otherShown) && Shows(shown.ToUpperInvariant()));
        // Anna and Ben have two seats, so the first computer makes three. Waiting after each press
        // keeps the count exact: with room for four, two presses are made.
        for (var seats = 3; seats <= SampleGameModel.MostPlayers; seats++)
        {
            Press(Texts.Lobby.Computer);
            Until(() => Device.RoomSystem!.ActorsSystem!.GetActorsDataList().Count == seats);
        }
        Press(Texts.Core.StartGame);

        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1);
        Settle();
        ben.Device.ChatSystem!.RequestSendRoomChatMessage("Wood first!");
        Until(() => Scenes.FindAll<PopUpNotificationView_core>().Exists(news => news.Parameters!.Words == "Wood first!") && IsSomethingNew);
        // The server's clock is moved on instead of waiting; 4.1 minutes are enough to bring the
        // news.
        Server.Advance(TimeSpan.FromMinutes(4.1));
        Until(() => Scenes.FindAll<PopUpNotificationView_core>().Exists(news => news.Parameters!.Title == "Hurry up"));
        Scenes.FindAll<SampleGameplayController>()[0].LeaveIfSure();
        Settle();
        // Cancelling keeps Anna at the table, which the next steps need.
        Use(PopUp!.CancelButton!);
        Settle();
        ChooseAgain(ben);
        PlayToTheEnd(others: () => Move(ben));
        Assert.Contains(shown, Scenes.FindAll<RankingChangesPopUp>()[0].Owner.GetAllInChildren<Label>().Select(label => label.Text));
        Press(Texts.Core.Abandon);
        WaitForLobby();

        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        Press(Texts.Core.SignOut);
        WaitFor<MainMenu_core>();
        Press(Texts.Online.PlayOnline);
        Fill(name, Password);
        Push(Key.Enter);
        WaitForLobby();
        // The friendship must have outlasted signing out and in again.
        Found(() => Rows.Find(row => row.UserId == ben.Device.AuthorizationSystem!.UserID && row.ListType == UserListPanelBase_core.ListType.FRIENDS));
    }

    [Fact]
    public void After_a_ranked_game_the_way_leads_to_the_main_menu_and_from_there_not_back_to_the_table()
    {
        var name = NewName("Anna");
        CreateAccount(name, name);
        WaitForLobby();
        PlayAgainstComputer();
        Press(Texts.Game.MainMenu);
        WaitFor<MainMenu_core>();
        Press(Texts.Online.PlayOnline);
        WaitForLobby();
        // A late way back to the table would show itself in this time.
        Settle();
        Assert.IsType<SampleLobby>(Window);
    }

    /// <summary>
    /// Looked up anew at each use, so it follows the window that is open and rows that were
    /// replaced.
    /// </summary>
    List<UserListElement_core> Rows => Window.Owner.GetAllInChildren<UserListElement_core>();

    /// <summary>Whether the ember lies on the button of the chat.</summary>
    static bool IsSomethingNew => Scenes.FindAll<ShowChatAndNotificationsButtonManager_core>().Exists(button => button.Owner.Find("Badge") is { ActiveInHierarchy: true });

    /// <summary>With the keyboard alone, once the window is open.</summary>
    void CreateAccount(string name, string shown)
    {
        OpenMenu();
        Press(Texts.Online.PlayOnline);
        Press(Texts.Core.CreateAccount);
        // The order is that in which Tab goes through the fields.
        foreach (var text in new[] { EmailOf(name), Password, name, shown })
        {
            var field = Window.Owner.GetAllInChildren<InputField>().Find(field => field.IsEditing)!;
            // The field that takes the typing must also be the one the input manager holds as
            // selected, or Tab would start elsewhere.
            Assert.Equal(field.Owner, RewiredMovraInputManager.Instance.CurrentSelectedComponent!.Owner);
            Write(text);
            Assert.Equal(text, field.Text);
            Push(Key.Tab);
        }
        Press(Texts.Core.CreateAccount);
    }

    void Befriend(string player)
    {
        Press(Texts.Core.FindPlayer);
        Write(player);
        Push(Key.Enter);
        Until(() => Scenes.FindAll<UserDetailsPanel_core>().Exists(card => card.IsVisible));
        Press(Texts.Core.AddFriend);
        Until(() => Rows.Exists(row => row.ListType == UserListPanelBase_core.ListType.FRIENDS));
        GoBack();
        Settle();
    }

    void TalkToEverybody(OnlinePlayer ben)
    {
        Press("Chat");
        // Other evenings have been talked about as well.
        var question = NewName("Who wants to play? ");
        Write(question);
        Push(Key.Enter);
        // Anna's own device must have the question too, or its late arrival could light the ember
        // that is checked below.
        Until(() => HasRead(ben.Device, question) && HasRead(Device, question));
        GoBack();
        Settle();
        Assert.False(IsSomethingNew);
        ben.Device.ChatSystem!.RequestSendGlobalChatMessage("I do!");
        Until(() => IsSomethingNew);
    }

    /// <summary>
    /// True as soon as the message is in the device's history, whether or not a window has shown
    /// it.
    /// </summary>
    static bool HasRead(ISystemsProvider_core device, string message) =>
        device.ChatSystem!.GetCachedGlobalChatHistory().Exists(said => said.Message == message);

    /// <summary>The others don't hear of a choice that is taken back at once.</summary>
    void ChooseAgain(OnlinePlayer ben)
    {
        // Log is chosen, taken back and replaced by Twig. Ben's copy is watched until it holds any
        // wood at all; that must be Twig, for had Log been sent it would have come first.
        var table = Scenes.FindAll<SampleGameplayController>().Single();
        table.PerformAction(new ChooseWoodPAD(table.LocalPlayerId, Wood.Log));
        Use(Found(() => Scenes.FindAll<Button>().Find(button => button.Owner.Name == $"{Texts.Kindling.ChooseAgain}")));
        Assert.IsType<ChooseWoodEAD>(table.gameModel.GetExpected(table.LocalPlayerId));
        table.PerformAction(new ChooseWoodPAD(table.LocalPlayerId, Wood.Twig));
        SampleGameModel Heard() => (SampleGameModel)ben.Room.GameplaySystem!.OnlineGameModelManager.GetOnlineGameModelCopy()!;
        Until(() => Heard().Hand(table.LocalPlayerId).Wood != Wood.None);
        Assert.Equal(Wood.Twig, Heard().Hand(table.LocalPlayerId).Wood);
    }

    void Move(OnlinePlayer player)
    {
        var game = (SampleGameModel?)player.Room.GameplaySystem!.OnlineGameModelManager.GetOnlineGameModelCopy();
        var seat = player.Room.ActorsSystem!.GetLocalPlayerInGameId();
        // No game yet, or nothing expected of this seat, means no move, so a call out of turn does
        // nothing.
        if (game?.GetExpected(seat) != null)
            player.Room.GameplaySystem.SendMoveInfo(new MoveInfo_core { PlayerID = seat, Actions = [_mind.Choose(game, seat)] });
    }

    /// <summary>
    /// Calls find once more after the wait, so find must only look and change nothing.
    /// </summary>
    static T Found<T>(Func<T?> find) where T : class
    {
        Until(() => find() != null);
        return find()!;
    }
}
