/*
 * Plays the way of a player's message from the feedback window to a test service that records the
 * forms it receives, and the way back, where a sent game is fetched and opened. Save leaves a
 * saved game behind without a current one, Open walks through the menu to the window, Write types
 * into it, and Send submits and waits until the connection is done. The service's mood decides
 * whether a request succeeds. Service settings and the current game are static, so Dispose resets
 * them.
 */
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Support;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>What a player writes in the menu, and what the makers get of it.</summary>
public sealed class FeedbackTests : EngineTest, IAsyncLifetime
{
    /// <summary>
    /// Field initialisers run before the base constructor, and Dispose releases this after the base
    /// class, so the files outlast the engine's use of them.
    /// </summary>
    readonly PlayerFiles _files = new(withContent: true);
    readonly FakeInput _player = new();
    readonly MakersService _service = new();

    public FeedbackTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = _player;
        ServicesSettings.Current = new() { Address = _service.Address, FeedbackAccessToken = MakersService.AccessToken };
    }

    Task IAsyncLifetime.InitializeAsync() => Task.CompletedTask;

    /// <summary>
    /// xUnit awaits this before it calls Dispose, so the service has stopped by the time its
    /// address is taken out of the settings.
    /// </summary>
    async Task IAsyncLifetime.DisposeAsync() => await _service.DisposeAsync();

    public override void Dispose()
    {
        GameModelBase_core.CleanInstance();
        ServicesSettings.Current = new();
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void A_message_arrives_with_the_saved_game()
    {
        var game = Save();
        var window = Open();
        // The characters &, =, %, + and the line break have a meaning in encoded forms, and ä
        // isn't ASCII. They must arrive exactly as typed.
        Write("Eule & Mond = 100 %\n+ ä");
        window.mailInputField.Text = "mira@example.org";
        Send(window);

        // Picks the message by its path, so other requests to the service don't disturb the count.
        var form = Assert.Single(_service.Forms, form => form.Path.EndsWith("/send"));
        // Compares the names in their order as well, so a field that is added, dropped or moved
        // fails here.
        Assert.Equal(
            ["desc", "log", "game", "title", "platform", "clientVersion", "device", "networkMode", "userID", "userEmail", "roomID",
                "consoleLogs", "additionalInfo", "feedbackType"],
            form.Fields.Select(field => field.Name));
        Assert.Equal(
            ["Eule & Mond = 100 %\n+ ä", "emberline", "[BugReport]", "GooglePlay", AppVersion.Text, "Local", "", "mira@example.org", "", "2"],
            ((string[])["desc", "game", "title", "platform", "clientVersion", "networkMode", "userID", "userEmail", "roomID", "feedbackType"])
                .Select(name => form[name]));
        Assert.Contains("Keys: ", form["additionalInfo"]);
        Assert.Contains("Errors: ", form["consoleLogs"]);
        Assert.Equal("Feedback number: 1", Message);
        // The text is cleared after a success so that it isn't sent twice, but the address stays
        // for the next message.
        Assert.Equal(("", "mira@example.org"), (window.descriptionInputField.Text, window.mailInputField.Text));
        Assert.Equal(SaveControllerInstaller.CreateSaveManager().GetStringForSave(game), form["log"]);
    }

    [Fact]
    public void A_server_that_takes_no_logs_gets_none()
    {
        new GameModel(new NewGameData(GameData.Tutorial)).SetThisInstanceAsCurrent();
        var sender = new SceneObject("Sender").Add<LogsSender>();
        sender.SendLogToServer("It is fun.", FeedbackType.Feedback, sendLastSave: false, "", includeDiagnosticData: true);
        FramesUntil(() => !sender.InConnection);
        var form = Assert.Single(_service.Forms);
        Assert.Equal(("It is fun.", "", "1"), (form["desc"], form["title"], form["feedbackType"]));
        // Diagnostic data was asked for, yet this sender must leave both fields out altogether,
        // not send them empty.
        Assert.DoesNotContain(form.Fields, field => field.Name is "consoleLogs" or "additionalInfo");
    }

    [Theory]
    [InlineData("Fetch and open")]
    [InlineData("Open the last one again")]
    [InlineData("The same, without the loading picture")]
    public void A_sent_game_is_opened_as_it_was(string way)
    {
        var game = Save();
        FeedbackSavesScene.Open();
        Frames(10);
        // The first way needs a game on the service, so the save is sent there. The other two open
        // a file fetched earlier, which a copy of the local save stands for.
        if (way == "Fetch and open")
        {
            LogSender.Instance.SendLogToServer("", FeedbackType.Feedback, sendLastSave: true, "", includeDiagnosticData: false);
            FramesUntil(() => !LogSender.Instance.InConnection);
        }
        else
            File.Copy(Path.Combine(DataFolder.Path, "save_0"), Path.Combine(DataFolder.Path, "FEEDBACKSAVE.gam"));
        var window = Scenes.FindAll<LoadSavesFromFeedbackWindow>().Single();
        // The number under which the service filed the first message. The spaces around it must do
        // no harm.
        window.loadSaveInputField.Text = " 1 ";
        // The name of the way is also the text on the button, so the label leads to its button.
        EventSystem.Submit(window.Owner.GetAllInChildren<Label>().Single(label => label.Text == way).Owner.GetInParents<Button>()!.Owner);
        // Save left no current game, so the first instance to appear is the opened one.
        FramesUntil(() => GameModelBase_core.Instance != null);
        var saves = SaveControllerInstaller.CreateSaveManager();
        // Compared as save strings, because the opened game is another object than the one that
        // was saved.
        Assert.Equal(saves.GetStringForSave(game), saves.GetStringForSave((GameModel)GameModelBase_core.Instance!));
        FramesUntil(() => Scenes.FindAll<GameplayController>().Count == 1);
        Assert.Empty(Scenes.FindAll<LoadSavesFromFeedbackWindow>());
    }

    [Fact]
    public void The_saved_game_stays_at_home_if_the_player_likes()
    {
        Save();
        var window = Open();
        window.sendSaveToggle.IsOn = false;
        Write("It is fun.");
        Send(window);
        // The field is still sent, but empty.
        Assert.Equal("", _service.Forms.Last()["log"]);
    }

    [Theory]
    [InlineData(Mood.Broken)]
    [InlineData(Mood.Confused)]
    [InlineData(Mood.Astray)]
    [InlineData(Mood.Wordy)]
    public void What_did_not_arrive_can_be_sent_again(Mood mood)
    {
        _service.Mood = mood;
        var window = Open();
        Write("The owl fell silent.");
        Send(window);
        Assert.Equal(LanguageManager.GetLocalized(PopUpWindowWithMessage_core.CouldNotConnectLocalizationKey), Message);
        // The text must survive a failure, since the second attempt below sends it without typing
        // it again.
        Assert.Equal("The owl fell silent.", window.descriptionInputField.Text);

        _service.Mood = Mood.Well;
        // The message about the failure is closed first, and a second of frames lets it go before
        // the window is used again.
        PopUpWindow.GetFirstActivePopupInstance()!.OnCancelButtonClicked();
        Frames(20, 0.05f);
        Send(window);
        Assert.Equal("", window.descriptionInputField.Text);
    }

    [Fact]
    public void A_game_that_cant_be_saved_can_be_reported()
    {
        var game = Save();
        // Bell holds a delegate, which can't be saved. The game is made current again because Save
        // had cleared it.
        game.GetFirstExpected()!.AddComponent(new Bell());
        game.SetThisInstanceAsCurrent();
        var window = Open();
        Write("It isn't saved any more.");
        Send(window);
        Assert.Equal("Feedback number: 1", Message);
        // The report gets through in spite of the failed save, and its console log names the
        // component to blame.
        Assert.Contains(nameof(Bell), _service.Forms.Last()["consoleLogs"]);
    }

    [Fact]
    public void Where_nothing_can_be_sent_there_is_nothing_to_write()
    {
        // Replaces the address set by the constructor, and must do so before the window is built.
        ServicesSettings.Current = new();
        var window = Open();
        Assert.Contains($"{Texts.Popups.NowhereToSend}", window.Owner.GetAllInChildren<Label>().Select(label => label.Text));
        Assert.Empty(window.Owner.GetAllInChildren<InputField>());
    }

    /// <summary>Nothing that a save could hold.</summary>
    sealed class Bell : Component_core
    {
        public Action Rung = delegate { };
    }

    /// <summary>
    /// Finds the one label that ends in 1 or in a full stop, as "Feedback number: 1" and the
    /// connection error do. Single throws if another label of the pop-up ends that way, or if none
    /// does.
    /// </summary>
    static string Message => Scenes.FindAll<PopUpWindowWithMessage_core>().Single().Owner.GetAllInChildren<Label>()
        .Select(label => label.Text).Single(text => text.Length > 0 && text.EndsWith('1') || text.EndsWith('.'));

    static GameModel Save()
    {
        var game = new GameModel(new NewGameData(GameData.Tutorial));
        game.StartGame();
        SaveControllerInstaller.CreateSaveManager().MakeSave(game);
        // Cleared so that the menu starts without a running game. The caller keeps the model for
        // comparison.
        GameModelBase_core.CleanInstance();
        return game;
    }

    static FeedbackWindow Open()
    {
        EnviroSceneLoader.Begin();
        Frames(20, 0.1f);
        var navigator = Scenes.FindAll<MainMenuNavigator>().Single();
        navigator.SwitchToFeedback(navigator.mainMenu);
        Frames(20, 0.05f);
        return Scenes.FindAll<FeedbackWindow>().Single();
    }

    static void Send(FeedbackWindow window)
    {
        EventSystem.Submit(window.sendButton.Owner);
        Frames(20, 0.05f);
        FramesUntil(() => !LogSender.Instance.InConnection);
        // Another second of frames after the answer, for the message to come up and the window to
        // settle.
        Frames(20, 0.05f);
    }

    void Write(string text)
    {
        // Typed for one frame only. Without the reset, each later frame would type the text again.
        _player.TypedText = text;
        Frames(1);
        _player.TypedText = "";
    }
}
