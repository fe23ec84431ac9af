using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>The windows that any game can have, as players use them with each device.</summary>
public sealed class MenuWindowTests : FocusTest
{
    readonly MainMenuNavigator_core _menu;
    readonly MainMenu_core _main;
    readonly SettingsWindow_core _settings;
    readonly ResolutionSettingsWindow_core _resolution;
    readonly SelectLanguageWindow_core _languages;

    public MenuWindowTests()
    {
        Devices.Display = new NoDisplay { Resolutions = [(800, 600), (1280, 720), (1600, 900), (1920, 1080)] };
        GlobalPrefs_core.Instance.Language = Language.English;
        Time.Scale = 0; // they also open over a game that stands still
        (_menu, _main, _settings, _resolution, _languages) = Builders.Build(() =>
        {
            var screen = MainCanvasManager.BuildScreen("Menu");
            var menu = new SceneObject("Camera").Add<Camera>().Owner.Add<MainMenuNavigator_core>();
            var main = MainMenu_core.Build(screen, "Title/Logo");
            main.Add("Settings", "Settings", () => menu.SwitchToSettings(main));
            return (menu, main, SettingsWindow_core.Build(screen).Closed(), ResolutionSettingsWindow_core.Build(screen).Closed(),
                SelectLanguageWindow_core.Build(screen).Closed());
        });
        (_menu.mainMenu, _menu.settingsWindow) = (_main, _settings);
        (_settings.resolutionSettingsWindow, _settings.languageSelectionWindow) = (_resolution, _languages);
        _resolution.languageSelectionWindow = _languages;
        Time.Scale = 0; // a game may stand still behind them
        Frames(3);
    }

    [Fact]
    public void A_mouse_gives_the_window_another_size_which_counts_only_when_applied()
    {
        Click(Button(_main, "Settings"));
        Frames(40);
        Click(Toggle(_settings, "Picture"));
        Click(Button(_settings, "-"));
        Frames(40);
        var list = _resolution.Owner.GetInChildren<Dropdown>()!;
        Assert.Equal(["1280x720", "1600x900", "1920x1080"], list.Options.Select(option => $"{option}"));
        list.Value = 1;
        Click(_resolution.backButton!);
        Frames(40);
        Assert.Equal((1280, 720), Devices.Graphics.Size);

        _settings.onChangeResoultuionButtonClicked();
        Frames(40);
        var apply = Button(_resolution, "Apply");
        Assert.False(apply.IsUsable);
        list.Value = 2;
        Click(apply);
        Assert.Equal(((1920, 1080), ScreenMode.Windowed, false), (Devices.Graphics.Size, Devices.Display.Mode, apply.IsUsable));
        Frames(2);
        Click(Toggle(_resolution, "In a window"));
        Click(apply);
        Assert.Equal(ScreenMode.Borderless, Devices.Display.Mode);
    }

    [Fact]
    public void A_window_that_was_pulled_to_a_size_of_its_own_can_have_the_largest_one()
    {
        Devices.Display.Set(1300, 731, ScreenMode.Windowed);
        _menu.switchToWindow(_resolution, _main, null);
        Frames(40);
        Click(Button(_resolution, "Apply"));
        Assert.Equal((1920, 1080), Devices.Graphics.Size);
    }

    [Fact]
    public void Keys_and_gamepads_go_into_the_windows_and_back()
    {
        Push(Key.Down);
        Push(Key.Enter);
        Frames(40);
        Assert.True(_menu.isCertainWindowCurrenltyOpened(_settings));
        Assert.True(_settings.Owner.Contains(Focused!.Owner));
        Push(Key.Escape);
        Frames(40);
        Assert.True(_menu.IsMainMenuCurrentlyOpened());

        TakeGamepad();
        Push(GamepadButton.South);
        Frames(40);
        _settings.OnLanguageButtonClicked();
        Frames(40);
        Assert.Equal("English", Focused!.Owner.GetInChildren<Label>()!.Text);
        Push(GamepadButton.East);
        Frames(40);
        Assert.True(_menu.isCertainWindowCurrenltyOpened(_settings));
    }

    [Fact]
    public void However_quickly_the_player_goes_to_and_fro_one_window_stays()
    {
        for (var first = 1; first < 8; first++)
            for (var second = 1; second < 8; second++)
            {
                _menu.SwitchToSettings(_main);
                Frames(20, 0.05f);
                _settings.OnBackButtonClicked();
                Frames(first, 0.05f);
                _menu.SwitchToSettings(_main);
                Frames(second, 0.05f);
                _settings.OnBackButtonClicked();
                Frames(20, 0.05f);
                Assert.Equal((first, second, true, 1, false), (first, second, _main.IsActiveAndEnabled, _main.windowCanvasGroup.Alpha, _settings.IsActiveAndEnabled));
            }
    }

    [Fact]
    public void A_window_that_is_called_back_while_it_closes_shows_what_it_is_called_with()
    {
        var notice = Builders.Build(() => Ui.Node(_main.Owner.Parent!, "Notice").Add<Notice>().Closed());
        _menu.SwitchFromDefaultScreenToWindow(notice, new Dictionary<string, object> { ["Text"] = "first" });
        Frames(40);
        _menu.SwitchToDefaultScreenFromWindow(notice);
        Frames(5);
        _menu.SwitchFromDefaultScreenToWindow(notice, new Dictionary<string, object> { ["Text"] = "second" });
        Frames(40);
        Assert.Equal(("second", true), (notice.Text, notice.IsActiveAndEnabled));
    }

    [Fact]
    public void When_the_window_before_is_gone_the_way_back_leads_to_the_menu()
    {
        _menu.SwitchToSettings(_main);
        Frames(40);
        _settings.OnLanguageButtonClicked();
        Frames(40);
        _settings.Owner.Destroy();
        Frames(1);
        Click(_languages.backButton!);
        Frames(40);
        Assert.True(_menu.IsMainMenuCurrentlyOpened() && _main.IsActiveAndEnabled);
    }

    [Fact]
    public void On_the_first_start_the_resolution_leads_on_to_the_languages()
    {
        Preferences.DeleteKey("languageNumber");
        _menu.switchToWindow(_resolution, null, null);
        Frames(40);
        Assert.False(_resolution.backButton!.Owner.ActiveSelf);
        Click(_resolution.confirmButton!);
        Frames(40);
        Assert.True(_menu.isCertainWindowCurrenltyOpened(_languages));
        Assert.False(_languages.backButton!.Owner.ActiveSelf);
        Click(_languages.confirmButton!);
        Frames(40);
        Assert.True(GlobalPrefs_core.Instance.IsAnyLanguageSet && _menu.IsMainMenuCurrentlyOpened());
    }

    [Fact]
    public void Other_games_are_paged_through_and_lead_to_the_store()
    {
        var (browser, pages) = (WebOpener.Browser, new List<Uri>());
        WebOpener.Browser = pages.Add;
        var window = Builders.Build(() => PromotionWindow_core.Build(_settings.Owner.GetInParents<MainCanvasManager>()!.Owner).Closed());
        _menu.switchToWindow(window, null, null);
        Frames(40);
        var picker = window.Owner.GetInChildren<HorizontalPicker>()!;
        var cards = window.Owner.GetAllInChildren<PromotionalListElement>();
        Assert.Equal((4, 0), (cards.Count, picker.ElementsCount)); // there are no pictures yet
        cards.ForEach(card => card.mainImage.SetSprite(Sprites.Get("Title/Logo")));
        Frames(100);
        Assert.Equal((4, 0), (picker.ElementsCount, picker.CurrentElementID));
        Click(cards[1].mainImage);
        Frames(100);
        Assert.Equal((1, 0), (picker.CurrentElementID, pages.Count));
        Click(cards[1].openURLButton);
        Assert.Single(pages);

        TakeGamepad();
        Frames(20);
        PushStick(1, 0);
        Frames(100);
        Push(GamepadButton.South);
        Assert.Equal(2, picker.CurrentElementID);
        Assert.Equal(2, pages.Distinct().Count());
        WebOpener.Browser = browser;
    }

    [Fact]
    public void Escape_closes_only_what_lies_in_front()
    {
        PopUpTemplates.Register();
        var pause = Builders.Build(PauseMenuWindow.Build);
        pause.Show(multiplayerGame: false, replayAvailable: false, startAgainAvailable: true);
        var message = PopUpWindowWithMessage_core.Instance;
        message.Show("The others have left.");
        Frames(40);
        Push(Key.Escape);
        Frames(40);
        Assert.Equal((false, true), (message.IsVisbile, pause.IsVisbile));
        Push(Key.Escape);
        Frames(40);
        Assert.False(pause.IsVisbile);
    }

    [Fact]
    public void The_pause_closes_before_it_tells_what_was_chosen()
    {
        PopUpTemplates.Register();
        var told = new List<string>();
        var menu = Builders.Build(PauseMenuWindow.Build);
        var board = Ui.Screen("Board").Get<Canvas>()!;
        menu.canvasesToHideWhenPauseIsActive.Add(board);
        menu.OnMenuClosed += () => told.Add("closed");
        menu.OnReplayClicked += () => told.Add("replay");
        menu.Show(multiplayerGame: true, replayAvailable: true, startAgainAvailable: true);
        Frames(40);
        Assert.False(board.Enabled || menu.startAgainButton!.Owner.ActiveSelf || menu.mainMenuButton!.Owner.ActiveSelf);
        Click(menu.replayButton!);
        Assert.Equal(["closed", "replay"], told);
        Assert.True(board.Enabled);
        Frames(40);

        TakeGamepad();
        menu.Show(multiplayerGame: false, replayAvailable: false, startAgainAvailable: false);
        Frames(40);
        Assert.True(menu.startAgainButton!.Owner.ActiveSelf);
        Assert.Same(menu.CancelButton, Focused!.Owner.Get<Button>());
        Push(GamepadButton.East);
        Frames(40);
        Assert.False(menu.IsVisbile);

        menu.defaultSelectableComponent = menu.settingsButton!.Owner.Get<SelectableComponent>();
        menu.Show(multiplayerGame: false, replayAvailable: false, startAgainAvailable: false);
        Frames(40);
        Assert.Same(menu.settingsButton, Focused!.Owner.Get<Button>());
    }

    sealed class Notice : MainMenuWindowTemplate_core
    {
        public object? Text { get; private set; }

        protected override void OnEnabled()
        {
            base.OnEnabled();
            Text = showParameters!["Text"];
        }
    }

    static Button Button(Component window, string name) => window.Owner.GetAllInChildren<Button>().First(it => it.Owner.Name == name);
    static Toggle Toggle(Component window, string name) => window.Owner.GetAllInChildren<Toggle>().First(it => it.Owner.Name == name);
}
