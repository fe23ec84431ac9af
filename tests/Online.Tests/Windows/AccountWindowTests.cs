/*
 * Plays through registration, signing in and out, account settings, reports and feedback by
 * pressing and typing against a test server, then checks the windows, the stored preferences and
 * what reached the makers' service. Tests that begin with a known player register the account
 * first and then write the autologin preferences, so that pressing for online play signs in
 * without typing. Where the connection matters, a `Cable` lies between device and server, and its
 * port goes to `OpenMenu`. `ServicesSettings.Current` and `Clock.Source` are static, so a test
 * that changes them sets them back at its end.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.SignIn;
using Movra.Core.ControllersAndViews.Menu.Reports;
using Movra.Logic;
using Movra.Managers;
using Movra.Online.Nakama;
using Movra.Online.Sample;
using Movra.Platform;
using Nakama;

namespace Movra.Tests;

public sealed class AccountWindowTests(OnlineTest.ServerFixture server) : WindowTest(server)
{
    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    [Fact]
    public void A_newcomer_creates_an_account_signs_out_and_comes_back()
    {
        var name = NewName("Ida");
        ServicesSettings.Current = new() { PrivacyPolicyAddress = "https://example.org/privacy" };
        OpenMenu();
        Press(Texts.Online.PlayOnline);
        Assert.IsType<SignInWindow_core>(Window);
        Press(Texts.Core.CreateAccount);
        Assert.IsType<RegistrationWindow_core>(Window);
        Fill(EmailOf(name), Password, name, "Ida of the Marsh");
        // The first press is answered with a message about the privacy policy. Only after agreeing
        // does the same press create the account, with the fields still filled.
        Press(Texts.Core.CreateAccount);
        Answer("privacy");
        Press(Texts.Core.AgreeToPrivacyPolicy);
        Press(Texts.Core.CreateAccount);
        WaitForLobby();
        ServicesSettings.Current = new();
        Until(() => !LoadingPopUpWindow_core.IsAnyInstanceVisible);
        // Registration stores the e-mail address for autologin, not the account name.
        Assert.Equal((EmailOf(name), Password), (Prefs.UsernameForAutologin, Prefs.PasswordForAutologin));
        PlayAgainstComputer();
        // The table has to show the display name and not the account name, which is why the two
        // differ here.
        Assert.Contains("Ida of the Marsh", Scenes.FindAll<RankingChangesPopUp>()[0].Owner.GetAllInChildren<Label>().Select(label => label.Text));
        Press(Texts.Core.Abandon);
        WaitForLobby();

        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        // The account window shows the address in lower case, whatever case it was typed in.
        Until(() => Shows("Ida of the Marsh") && Shows(EmailOf(name).ToLowerInvariant()));
        Press(Texts.Core.SignOut);
        WaitFor<MainMenu_core>();
        // Signing out has to forget the credentials, or the next press for online play would sign
        // the same player in again.
        Assert.Equal((false, "", ""), (Prefs.AutoLogin, Prefs.UsernameForAutologin, Prefs.PasswordForAutologin));

        Press(Texts.Online.PlayOnline);
        // Signing in takes the account name as well as the address. The wrong password comes
        // first, to show that the window can be used again after a refusal.
        Fill(name, "wrong password");
        Press(Texts.Core.SignIn);
        Answer("password is wrong");
        Fill(name, Password);
        Push(Key.Enter);
        WaitForLobby();
        // Signing out left `AutoLogin` off and nothing here turns it on, so even a successful
        // sign-in stores no password.
        Assert.Equal("", Prefs.PasswordForAutologin);
    }

    /// <summary>
    /// The helper is the whole test: it fails unless the lobby is reached without a field being
    /// filled.
    /// </summary>
    [Fact]
    public void Whoever_stays_signed_in_types_nothing() => ReturnToLobby();

    /// <summary>As somebody who stays signed in.</summary>
    string ReturnToLobby(int? port = null)
    {
        var name = NewName("Ida");
        // The account has to be on the server before the preferences name it, and the preferences
        // have to be set before online play is pressed.
        Register(name);
        (Prefs.PrivacyPolicy, Prefs.UsernameForAutologin, Prefs.PasswordForAutologin) = (true, name, Password);
        OpenMenu(port);
        Press(Texts.Online.PlayOnline);
        WaitForLobby();
        return name;
    }

    [Fact]
    public void Nobody_waits_for_an_answer_that_was_there_at_once()
    {
        ReturnToLobby();
        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        ((OnlineSystem_core)Device.AccountManagementSystem!).initClient(Fake.Of<IClient>(
            ("RpcAsync", () => Task.FromException<IApiRpc>(new ApiResponseException("No letters today"))),
            ("UpdateAccountAsync", () => Task.FromException(new ApiResponseException("No new names today")))));
        // The client put in above returns tasks that have failed already, so the answer is there
        // before the press has ended. A loading window that opened only afterwards would find
        // nothing left to close it, so its absence is checked after each message.
        foreach (var (button, answer) in new[] { (Texts.Online.NewPassword, "No letters"), (Texts.Core.ChangeName, "No new names") })
        {
            Press(button);
            Answer(answer);
            Assert.False(LoadingPopUpWindow_core.IsAnyInstanceVisible);
        }
    }

    [Fact]
    public void Whoever_signs_in_after_somebody_else_isnt_offered_their_name()
    {
        var ben = NewName("Ben");
        var account = NewDevice().AuthorizationSystem!;
        // Ben gets no display name, so windows have to fall back on his account name. Ida is
        // registered as "the Bold", which tells the two cases apart in the checks below.
        account.CreateAccount(EmailOf(ben), Password, ben, displayname: "");
        Until(() => account.IsConnectedAndSignedIn);
        var ida = ReturnToLobby();
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        Assert.True(Shows($"{ida} the Bold"));
        Press(Texts.Core.Back);
        WaitForLobby();
        Press("Chat");
        // This is typed and never sent. Escape leaves it as a draft, and Ben must not find it when
        // he opens the chat later.
        Write("I am Ida");
        Push(Key.Escape);
        Settle();
        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        Until(() => Shows($"{ida} the Bold"));
        Press(Texts.Core.SignOut);
        WaitFor<MainMenu_core>();

        Press(Texts.Online.PlayOnline);
        Fill(ben, Password);
        Press(Texts.Core.SignIn);
        WaitForLobby();
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        // The new room's name is offered from the player who is signed in now, not from what the
        // window held for Ida.
        Assert.True(Shows(ben));
        Press(Texts.Core.Back);
        WaitForLobby();
        Press("Chat");
        Assert.Equal("", Scenes.FindAll<ChatAndNotificationsWindow_core>().Single().Owner.GetInChildren<InputField>()!.Text);
        Push(Key.Escape);
        Settle();
        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        Until(() => Shows(ben));
        Assert.False(Shows($"{ida} the Bold"));
        Press(Texts.Core.SignOut);
        WaitFor<MainMenu_core>();
        Press(Texts.Online.PlayOnline);
        // Ben typed his name and password into this window earlier, so both fields must have been
        // emptied since.
        Assert.All(Window.Owner.GetAllInChildren<InputField>(), field => Assert.Equal("", field.Text));
    }

    [Fact]
    public void Who_signs_out_without_a_connection_stands_in_the_main_menu()
    {
        using var cable = new Cable(Server.Port);
        ReturnToLobby(cable.Port);
        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        // The sign-out can't reach the server. The player is told of the error, but still has to
        // end up in the main menu.
        cable.PullOut();
        Press(Texts.Core.SignOut);
        Answer(Localization.Get("LKey_Core_ErrorOccured"));
        WaitFor<MainMenu_core>();
    }

    [Fact]
    public void Who_signs_out_and_doesnt_wait_for_the_answer_stands_in_the_main_menu()
    {
        using var cable = new Cable(Server.Port);
        ReturnToLobby(cable.Port);
        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        // Unlike a pulled cable this gives no error: the request is under way and its answer
        // doesn't come, so only the back button leads out.
        cable.HoldAnswers();
        Press(Texts.Core.SignOut);
        Window.OnBackButtonClicked();
        WaitFor<MainMenu_core>();
    }

    [Fact]
    public void Who_wants_to_sign_in_without_a_connection_is_told_once()
    {
        using var cable = new Cable(Server.Port);
        ReturnToLobby(cable.Port);
        // The player is still signed in when going back, so the loss of the connection sets off
        // the renewal that is waited for below.
        GoBack();
        WaitFor<MainMenu_core>();
        cable.PullOut();
        Until(() => Device.RenewSessionSystem!.IsTryingToRenewSession);
        Press(Texts.Online.PlayOnline);
        Answer($"{Texts.Core.CouldNotConnect}");
        // Meanwhile the game tries by itself, again and again.
        var tries = 0;
        // Counted from here on, after the one message was answered. Two more failures have to pass
        // without another pop-up.
        Device.AuthorizationSystem!.OnSignInFailed += _ => tries++;
        Until(() => tries == 2);
        Assert.Null(PopUp);
        // What is being typed when the connection comes back isn't what the player signed in with.
        Press(Texts.Core.SignIn);
        Fill("Id", "half");
        cable.PlugIn();
        WaitForLobby();
        // The connection came back while "half" stood in the field. The stored password must still
        // be the one that worked.
        Assert.Equal(Password, Prefs.PasswordForAutologin);
    }

    [Fact]
    public void Who_loses_the_connection_right_after_signing_in_doesnt_have_to_wait_for_it()
    {
        using var cable = new Cable(Server.Port);
        var name = NewName("Ida");
        Register(name);
        (Prefs.PrivacyPolicy, Prefs.UsernameForAutologin, Prefs.PasswordForAutologin) = (true, name, Password);
        OpenMenu(cable.Port);
        // The cable is pulled inside the sign-in event, so the connection is gone before the lobby
        // has had time to open.
        Device.AuthorizationSystem!.OnSignIn += cable.PullOut;
        Press(Texts.Online.PlayOnline);
        Until(() => Device.RenewSessionSystem!.IsTryingToRenewSession);
        Settle();
        // The renewal is still trying at this point, and the player stands in the lobby all the
        // same, with no pop-up in the way.
        Assert.IsType<SampleLobby>(Window);
        Assert.Null(PopUp);
    }

    [Fact]
    public void A_password_that_was_refused_is_not_tried_again()
    {
        (Prefs.PrivacyPolicy, Prefs.UsernameForAutologin, Prefs.PasswordForAutologin) = (true, "Nobody", Password);
        OpenMenu();
        Press(Texts.Online.PlayOnline);
        Answer("password is wrong");
        // A refusal erases the stored password, so the next press can't repeat it. A lost
        // connection leaves it in place.
        Assert.Equal("", Prefs.PasswordForAutologin);
        Assert.IsType<SignInWindow_core>(Window);
    }

    [Theory]
    [InlineData(true, "This server sends no e-mails.")]
    [InlineData(false, "The server can't be reached.")]
    public void A_new_password_is_asked_for_with_an_address(bool isServerThere, string answer)
    {
        using var cable = new Cable(Server.Port);
        OpenMenu(cable.Port);
        if (!isServerThere)
            cable.PullOut();
        Press(Texts.Online.PlayOnline);
        Press(Texts.Core.ForgotPassword);
        Fill("ida@post");
        Assert.False(Window.confirmButton!.Interactable);
        Push(Key.Enter);
        Write(".example");
        Press(Texts.MainMenu.Feedback_Send);
        Answer(answer);
    }

    [Fact]
    public void While_online_play_is_closed_the_player_is_told_so_once_and_stays_in_the_menu()
    {
        var (name, service) = (NewName("Ida"), new MakersService { OnlineState = (int)OnlineMultiplayerState.Breakdown });
        ServicesSettings.Current = new() { Address = service.Address };
        Register(name);
        (Prefs.PrivacyPolicy, Prefs.UsernameForAutologin, Prefs.PasswordForAutologin) = (true, name, Password);
        OpenMenu();
        // The first answer has to be in before the clock is moved, or the two requests below
        // couldn't be told apart.
        Until(() => !GameVersionManager.Instance.IsOnlinePlayAvailable);
        // The server is asked again while the window is left.
        Clock.Source = () => DateTime.UtcNow.AddHours(1);
        Press(Texts.Online.PlayOnline);
        // One request went out with the menu and the second follows the press, an hour later by
        // the moved clock.
        Until(() => service.Forms.Count(form => form.Path.EndsWith("/version.php")) == 2);
        Answer(LanguageManager.GetLocalized("LKey_Core_OnlineIssueDesc"));
        WaitFor<MainMenu_core>();
        // The answer above closed the only message; a second one would still be visible here.
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());
        Assert.False(Device.AuthorizationSystem!.IsConnectedAndSignedIn);
        (Clock.Source, ServicesSettings.Current) = (() => DateTime.UtcNow, new());
        // The test isn't async, so it waits here. `Task.Run` starts the disposal on a pool thread,
        // where its continuations don't need the thread that is blocked.
        Task.Run(async () => await service.DisposeAsync()).Wait();
    }

    [Fact]
    public void Who_completes_an_account_is_asked_for_no_other_name()
    {
        var name = ReturnToLobby();
        // The window is looked for among the inactive ones too, since it hasn't been opened yet.
        // The parameter makes it complete an existing account instead of creating one.
        Menu.SwitchFromWindowToWindow(Window, Scenes.FindAll<RegistrationWindow_core>(inactive: true).Single(), new Dictionary<string, object>
        {
            [RegistrationWindow_core.RegisterTypeParamKey] = RegistrationWindow_core.RegisterType.SetupMovraAccount,
        });
        Settle();
        // Three values are enough, where a newcomer fills in four with the display name. "short"
        // has five letters, so the complaint about at least 8 shows that the form got as far as
        // the password.
        Fill(EmailOf(name), "short", name);
        Push(Key.Enter);
        Answer("at least 8");
    }

    [Fact]
    public void A_short_loss_of_the_connection_closes_nothing()
    {
        using var cable = new Cable(Server.Port);
        var name = NewName("Ida");
        Register(name);
        (Prefs.PrivacyPolicy, Prefs.UsernameForAutologin, Prefs.PasswordForAutologin) = (true, name, Password);
        OpenMenu(cable.Port);
        Press(Texts.Online.PlayOnline);
        WaitForLobby();
        Menu.SwitchToAccountSettingsWindow(Window);
        Settle();
        // The window itself is remembered, because another window of the same type would also mean
        // that the first one had been closed.
        var (account, session) = (Window, Device.RenewSessionSystem!);
        cable.PullOut();
        // The loss has to be noticed before the cable goes back in. Otherwise the wait for the end
        // of the renewal would be over at once and nothing would have been tested.
        Until(() => session.IsTryingToRenewSession);
        cable.PlugIn();
        Until(() => !session.IsTryingToRenewSession);
        Settle();
        Assert.Same(account, Window);
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());
        // Changing the name needs the server, so this proves that the renewed session works and
        // the window is still usable.
        Click(account.Owner.GetInChildren<InputField>()!);
        Write("Ida the Wet");
        Press(Texts.Core.ChangeName);
        Until(() => Device.AccountManagementSystem!.GetLocalDisplayName() == "Ida the Wet" && !LoadingPopUpWindow_core.IsAnyInstanceVisible);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_report_reaches_the_makers_or_stays_to_be_sent_again(bool isServiceThere)
    {
        var service = new MakersService();
        ServicesSettings.Current = new() { Address = isServiceThere ? service.Address : "" };
        OpenMenu();
        var report = ReportWindow_core.Instance;
        report.InjectSystems(Device);
        report.OpenWindow(Services.Get<IReportsSender_core>()!, "<size=400%>Gravedigger", "the id");
        Assert.Contains("<size=400%>Gravedigger", report.Owner.GetAllInChildren<Label>().Select(label => label.Setting.Text).Single(text => text.Contains("Player")));
        // Three reasons are pressed, but the text that arrives names the first two and not the
        // third.
        Press(Texts.Core.Report_Harassment);
        Press(Texts.Core.Report_HateSpeech);
        Press(Texts.Core.Report_PersonalData);
        // Reasons alone don't unlock the button; the statement of good faith is needed too.
        Assert.False(report.ConfirmButton!.Interactable);
        Press(Texts.Core.Report_GoodFaith);
        // Without a service nobody has to be held up, so the event starts out set. With one, the
        // service waits on it and the first request stays open until the second press is done.
        using var isPatient = new ManualResetEventSlim(!isServiceThere);
        service.FeedbackTaken += (_, _) => isPatient.Wait();
        Press(Texts.Core.Report);
        if (isServiceThere)
        {
            // Who didn't wait for the answer presses once more.
            LoadingPopUpWindow_core.Instance!.OnCancelButtonClicked();
            Press(Texts.Core.Report);
            isPatient.Set();
        }
        Answer(isServiceThere ? "Thank you for your report." : "The server can't be reached. Please check your connection and try again.");
        // The window closes once the report has arrived and stays open if it hasn't, so that it
        // can be sent again.
        Assert.Equal(!isServiceThere, report.IsVisible);
        // `Assert.Single` fails on two forms, so the second press must not have sent the report
        // again.
        if (isServiceThere)
            Assert.StartsWith("Harrasment | HateSpeech | \nID Zgłoszonego gracza: the id\n",
                Assert.Single(service.Forms, form => form.Path.EndsWith("/send"))["additionalInfo"]);
        ServicesSettings.Current = new();
        Task.Run(async () => await service.DisposeAsync()).Wait();
    }

    [Fact]
    public void Feedback_stays_in_its_window_until_it_has_arrived()
    {
        var service = new MakersService { Mood = Mood.Broken };
        ServicesSettings.Current = new() { Address = service.Address };
        OpenMenu();
        Press(Texts.MainMenu.Feedback);
        // The field is kept for the whole test: its text shows after each answer whether the
        // message was held or cleared.
        var message = Window.Owner.GetInChildren<InputField>()!;
        Fill("The dice stick.", "ida@example.org");
        Press(Texts.MainMenu.Feedback_Send);
        Answer("can't be reached");
        Assert.Equal("The dice stick.", message.Text);

        service.Mood = Mood.Well;
        Press(Texts.MainMenu.Feedback_Send);
        Answer("has arrived");
        // The message is cleared only now that it has arrived. The failed attempt left it
        // standing.
        Assert.Equal(("The dice stick.", ""), (service.Forms.Last(form => form.Path.EndsWith("/send"))["desc"], message.Text));

        // Who doesn't wait for the answer writes the next one meanwhile.
        message.Text = "The cards stick.";
        using var isWritten = new ManualResetEventSlim();
        service.FeedbackTaken += (_, _) => isWritten.Wait();
        Press(Texts.MainMenu.Feedback_Send);
        // The service notes the form before it waits, so the text is known to be sent while the
        // answer is still held back.
        Until(() => service.Forms.Last(form => form.Path.EndsWith("/send"))["desc"] == "The cards stick.");
        message.Text = "And the";
        isWritten.Set();
        Answer("has arrived");
        // The arrival of "The cards stick." may clear only that text, not what has been typed
        // since.
        Assert.Equal("And the", message.Text);
        ServicesSettings.Current = new();
        Task.Run(async () => await service.DisposeAsync()).Wait();
    }

    [Theory]
    [InlineData("")]
    [InlineData("another@example.org")]
    public void The_makers_learn_who_wrote_and_from_which_room(string email)
    {
        var (name, service) = (NewName("Ida"), new MakersService());
        ServicesSettings.Current = new() { Address = service.Address };
        Register(name);
        (Prefs.PrivacyPolicy, Prefs.UsernameForAutologin, Prefs.PasswordForAutologin) = (true, name, Password);
        OpenMenu();
        Press(Texts.Online.PlayOnline);
        WaitForLobby();
        // The room has to be open before the message is sent, or there would be no room id to pass
        // on.
        OpenRoom();
        Services.Get<ILogsSender_core>()!.SendLogToServer("The dice stick.", FeedbackType.BugReport, sendLastSave: false, email, includeDiagnosticData: false);
        Form? form = null;
        Until(() => (form = service.Forms.FirstOrDefault(sent => sent.Path.EndsWith("/send"))) != null);
        // Without this check the comparison below would also succeed if the form and the lobby
        // both had no room.
        Assert.NotEqual("", form!["roomID"]);
        Assert.Equal("", form["consoleLogs"]);
        // The address arrives just as it was handed in. An empty one isn't replaced by the address
        // of the account.
        Assert.Equal(
            (Device.LobbySystem!.CurrentRoomID, Device.AuthorizationSystem!.UserID, email),
            (form["roomID"], form["userID"], form["userEmail"]));
        ServicesSettings.Current = new();
        Task.Run(async () => await service.DisposeAsync()).Wait();
    }
}
