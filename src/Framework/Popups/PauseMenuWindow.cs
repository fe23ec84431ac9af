using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The pause menu that any game can have. It decides nothing: it closes, and tells which way was chosen.</summary>
public partial class PauseMenuWindow : PopUpWindow<PauseMenuWindow>
{
    public delegate void OnGameplayMenuButtonClickedHandler();

    public event OnGameplayMenuButtonClickedHandler? OnCancelClicked, OnMainMenuClicked, OnStartAgainClicked, OnLobbyClicked,
        OnReplayClicked, OnAchievementsClicked, OnRulebookClicked, OnFeedbackClicked, OnSettingsClicked, OnRankingClicked, OnExitClicked;

    public event OnGameplayMenuButtonClickedHandler? OnMenuClosed, OnShowed;

    public static PauseMenuWindow? Instance => IsAnyInstanceLive ? instance : null;

    public Button? mainMenuButton { get; set; }
    public Button? startAgainButton { get; set; }
    public Button? lobbyButton { get; set; }
    public Button? replayButton { get; set; }
    public Button? achievementsButton { get; set; }
    public Button? rulebookButton { get; set; }
    public Button? feedbackButton { get; set; }
    public Button? settingsButton { get; set; }
    public Button? rankingButton { get; set; }
    public Button? exitButton { get; set; }

    /// <summary>Else Continue has the focus.</summary>
    public SelectableComponent? defaultSelectableComponent { get; set; }

    /// <summary>They would be seen beside the menu.</summary>
    public List<Canvas> canvasesToHideWhenPauseIsActive { get; } = [];

    /// <param name="startAgainAvailable">Whoever plays alone can always start again.</param>
    public void Show(bool multiplayerGame, bool replayAvailable, bool startAgainAvailable)
    {
        replayButton?.Owner.SetActive(replayAvailable);
        lobbyButton?.Owner.SetActive(multiplayerGame);
        mainMenuButton?.Owner.SetActive(!multiplayerGame);
        startAgainButton?.Owner.SetActive(!multiplayerGame);
        canvasesToHideWhenPauseIsActive.ForEach(canvas => canvas.Enabled = false);
        showWindow(defaultAnchorPosition);
        OnShowed?.Invoke();
    }

    public override void Close()
    {
        if (!IsVisbile || IsClosing)
            return;
        canvasesToHideWhenPauseIsActive.ForEach(canvas => canvas.Enabled = true);
        base.Close();
        OnMenuClosed?.Invoke();
    }

    public override void OnCancelButtonClicked()
    {
        if (!IsClosing)
            OnCancelClicked?.Invoke();
        base.OnCancelButtonClicked();
    }

    public void SetRankingButtonInteractable(bool isInteractable)
    {
        rankingButton?.Interactable = isInteractable;
        (rankingButton as CustomInteractabilityButton_core)?.CustomInteractable = isInteractable;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Bind(mainMenuButton, () => OnMainMenuClicked);
        Bind(startAgainButton, () => OnStartAgainClicked);
        Bind(lobbyButton, () => OnLobbyClicked);
        Bind(replayButton, () => OnReplayClicked);
        Bind(achievementsButton, () => OnAchievementsClicked);
        Bind(rulebookButton, () => OnRulebookClicked);
        Bind(feedbackButton, () => OnFeedbackClicked);
        Bind(settingsButton, () => OnSettingsClicked);
        Bind(rankingButton, () => OnRankingClicked);
        Bind(exitButton, () => OnExitClicked);
        exitButton?.Owner.SetActive(!PlatformVerifier.IsCurrentPlatformAnyConsolePlatform);
    }

    protected override void SelectDefaultSelectable()
    {
        if (RewiredMovraInputManager.Instance.CurrentControllType != ControllType.MOUSE_OR_TOUCH)
            (defaultSelectableComponent ?? CancelButton?.Owner.Get<SelectableComponent>())?.Enter(NavigationDirection.DOWN, true);
    }

    protected override void onControllerButtonDown(ActionType button, int controllerId)
    {
        var pressed = button switch
        {
            ActionType.NavigationRight => settingsButton,
            ActionType.Back or ActionType.Settings => CancelButton,
            _ => null,
        };
        if (IsVisbile && !IsClosing && IsInFront && pressed is { IsUsable: true })
            EventSystem.Submit(pressed.Owner);
    }

    /// <param name="listeners">Asked when the button is pressed: they may come later than the menu.</param>
    void Bind(Button? button, Func<OnGameplayMenuButtonClickedHandler?> listeners) => button?.Clicked.Add(() =>
    {
        Close();
        listeners()?.Invoke();
    });
}
