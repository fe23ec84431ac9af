/*
 * Plays the chat drawer, the news pop-ups and the chat button against scene objects, with players
 * registered on the shared test server. The talk tests go through Open, which binds one player's
 * systems before the window is built and returns the drawer; Write and Read then work on that
 * drawer. Words travel over the network, so the tests wait with Until for what has to arrive, and
 * pull a Cable where a connection must break. The last two tests register nobody and put their
 * panel or button straight on the screen.
 */
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.Online;

namespace Movra.Tests;

/// <summary>Talk and news as players meet them on the screen.</summary>
public sealed class ChatWindowTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    /// <summary>The chat of one player beside a window with its button.</summary>
    SceneObject Open(ISystemsProvider_core device)
    {
        Services.Bind(device);
        var screen = Ui.Screen("Menu");
        ShowChatAndNotificationsButtonManager_core.Build(screen).At(1084, 50, 52, 46);
        var chat = ChatAndNotificationsController_core.Build();
        Frames(2);
        Press<ShowChatAndNotificationsButtonManager_core>();
        return chat.Owner.Find("Chat/Drawer")!;
    }

    static void Press<T>() where T : Component => EventSystem.Submit(Scenes.FindAll<T>()[0].Owner);
    static void Press(SceneObject window, string name) => EventSystem.Submit(Find(window, name)!.Owner);

    static Selectable? Find(SceneObject window, string name) =>
        window.GetAllInChildren<Selectable>().Find(control => control.Owner.Name == name);

    /// <summary>
    /// Puts a line break between labels, so a phrase is found only when it stands within one label.
    /// </summary>
    static string Read(SceneObject window) => string.Join('\n', window.GetAllInChildren<Label>().Select(label => label.Text));

    /// <summary>
    /// Ends the edit as submitted, which is what sends the words. The field has to be in editing
    /// first, hence the wait.
    /// </summary>
    static void Write(SceneObject window, string text)
    {
        var field = window.GetInChildren<InputField>()!;
        Until(() => field.IsEditing);
        field.Text = text;
        field.Deactivate(EndEditReason.Submitted);
    }

    [Fact]
    public void Two_players_talk_and_what_they_type_changes_nothing_but_the_words()
    {
        var (anna, ben) = (Register(NewName("Anna")), Register(NewName("Ben")));
        var window = Open(anna);
        Write(window, "Who <size=300%>plays</size>?");
        Until(() => Read(window).Contains("Who <size=300%>plays</size>?"));
        Until(() => ben.ChatSystem!.GetCachedGlobalChatHistory().Count > 0);
        Assert.Equal("", window.GetInChildren<InputField>()!.Text);

        ben.ChatSystem!.RequestSendGlobalChatMessage("I\n\n\n\u202Edo\u202C " + new string('!', 1000));
        Until(() => Read(window).Contains("I do !!!"));
        Assert.All(window.GetAllInChildren<Label>(), label => Assert.True(label.Text.Length <= PlayerText.LongestMessage + 4));

        anna.UsersSystem!.BlockUser(ben.AuthorizationSystem!.UserID);
        Until(() => !Read(window).Contains("I do !!!"));
    }

    [Fact]
    public void What_is_being_written_outlives_a_lost_connection()
    {
        using var cable = new Cable(Server.Port);
        var anna = Register(NewName("Anna"), cable.Port);
        var window = Open(anna);
        var field = window.GetInChildren<InputField>()!;
        cable.PullOut();
        // Once the loss is known, submitted words stay in the field; the next test submits before
        // that and gets them back later.
        Until(() => anna.RenewSessionSystem!.IsTryingToRenewSession);
        Write(window, "Still here?");
        Frames(1);
        Assert.Equal((true, "Still here?"), (window.ActiveInHierarchy, field.Text));

        cable.PlugIn();
        Until(() => anna.ClientStateSystem!.IsConnected());
        Write(window, field.Text);
        Until(() => Read(window).Contains("Still here?") && field.Text == "");

        // The draft must outlive its window: the old chat is destroyed at once and Open builds
        // another.
        field.Text = "Where were we?";
        Scenes.FindAll<ChatAndNotificationsController_core>().Single().Owner.DestroyNow();
        Assert.Equal("Where were we?", Open(anna).GetInChildren<InputField>()!.Text);
    }

    [Fact]
    public void Nothing_is_lost_that_was_said_while_the_line_was_dead()
    {
        using var cable = new Cable(Server.Port);
        var (anna, ben) = (Register(NewName("Anna"), cable.Port), Register(NewName("Ben")));
        ben.LobbySystem!.JoinToRoom(OpenRoom(anna), null, RoomCreationType.CreatedByUser);
        Until(() => ben.RoomSystem!.GetRoomLabel() != null);
        var window = Open(anna);
        var field = window.GetInChildren<InputField>()!;
        Until(() => field.IsEditing);
        cable.PullOut();
        Write(window, "Who begins?");
        // The loss isn't noticed yet, so the field empties as after a message that was sent, and
        // is filled again when sending has failed.
        Assert.Equal("", field.Text);
        Until(() => field.Text == "Who begins?");

        // Anna is cut off when Ben speaks, so she can only get this by catching up.
        ben.ChatSystem!.RequestSendRoomChatMessage("Not me!");
        cable.PlugIn();
        Until(() => Read(window).Contains("Not me!"));
    }

    [Fact]
    public void News_go_on_after_they_were_hidden_for_a_moment()
    {
        var panel = PopUpNotificationsPanel_core.Build<PopUpNotificationsPanel_core>(Screen);
        panel.RequestShowNotification(new MessageParameters(null, "Seen", ""));
        Frames(1);
        panel.Owner.SetActive(false);
        // Asked for while the panel is inactive: the news must wait its turn and then replace the
        // first one.
        panel.RequestShowNotification(new MessageParameters(null, "Next", ""));
        panel.Owner.SetActive(true);
        Frames(10, 0.1f);
        Assert.Equal("Next", Assert.Single(Scenes.FindAll<PopUpNotificationView_core>()).Parameters!.Title);
    }

    [Fact]
    public void The_button_can_be_pressed_until_it_is_gone()
    {
        var button = ShowChatAndNotificationsButtonManager_core.Build(Screen).At(1084, 50, 52, 46);
        var presses = 0;
        button.OnShowChatAndNotificationsButtonClicked += () => presses++;
        button.SwitchToState(ShowChatAndNotificationsButtonManager_core.ButtonContentState.VISIBLE);
        Frames(30);
        button.SwitchToState(ShowChatAndNotificationsButtonManager_core.ButtonContentState.HIDDEN);
        // Hiding takes some frames, and a press during them still counts. After 30 frames it no
        // longer does.
        Click(button);
        Assert.Equal(1, presses);
        Frames(30);
        Click(button);
        Assert.Equal(1, presses);
    }
}
