using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;
using Movra.Saves;

namespace Movra.Game;

/// <summary>The menu over the board. From here the player changes settings, reads the rules, begins the phase again or leaves.</summary>
public sealed partial class PauseMenuController : Component
{
    const float RELOAD_PHASE_DELAY = 0.2f;

    [Inject] readonly ISingleSlotSavesManager _saveManager = null!;
    ICameraService _cameraService = null!;
    WorldPositionType _previousWorldPosition = WorldPositionType.Camp;

    SceneObject _view = null!, _repeatPhaseButton = null!;
    Label _repeatPhaseLabel = null!;

    /// <summary>Keeps presses beside the menu from the board, whose buttons are still there though nobody sees them.</summary>
    SceneObject _ground = null!;

    SelectableComponent? _focusOnBoard;
    bool _isAskedToClose;

    public event Action? PauseMenuOpened;

    public HUDFadeHelper _HUDFadeHelper { get; set; } = null!;

    /// <summary>What stays in sight when the game has ended, but not under the menu.</summary>
    public HideUIHelper? HideUIHelper { get; set; }

    public MainMenuWindowTemplate? _settingsView { get; set; }
    public MainMenuWindowTemplate? _rulebookView { get; set; }
    public MainMenuWindowTemplate? _feedbackView { get; set; }

    /// <summary>Whether going back to the last save loses anything.</summary>
    public Func<bool> HasUnsavedMoves { get; set; } = () => false;

    public Func<bool> SavingFails { get; set; } = () => false;

    /// <summary>Also while one of the windows that it opens is seen in its place.</summary>
    public bool IsVisible { get; private set; }

    [Inject]
    public void InjectInitialize(ICameraService cameraService) => _cameraService = cameraService;

    public void Show(bool isTutorial)
    {
        if (IsVisible)
            return;
        IsVisible = true;
        PauseMenuOpened?.Invoke();
        _repeatPhaseButton.SetActive(!isTutorial && _saveManager.SaveExists());
        _repeatPhaseLabel.Words = HasOnlyNightBegun ? Texts.Game.RepeatNight : Texts.Game.RepeatPhase;
        _previousWorldPosition = _cameraService.CurrentWorldPosition;
        _focusOnBoard = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        _ground.SetActive(true);
        // The gamepad's signs look for the focus when they are first seen.
        Focus.AddTo(_view);
        _view.SetActive(true);
        EnterFirstButton();
        _HUDFadeHelper.HideHUD();
        HideUIHelper?.HideHUD();
        _cameraService.CurrentWorldPosition = WorldPositionType.MenuSecondary;
    }

    public void CloseAll()
    {
        if (!IsVisible)
            return;
        IsVisible = false;
        _ground.SetActive(false);
        _view.SetActive(false);
        Windows.ForEach(window => window.Owner.SetActive(false));
        _HUDFadeHelper.ShowHUD();
        HideUIHelper?.ShowHUD();
        _cameraService.CurrentWorldPosition = _previousWorldPosition;
        // In this very moment, the board may have led the focus to what it asks for next.
        if (RewiredMovraInputManager.Instance.CurrentSelectedComponent is var focused && (focused == null || IsInMenu(focused)))
            ReturnFocus();
    }

    /// <summary>The board goes on behind the menu: the camera follows when the menu closes.</summary>
    public void OnCameraMoved(WorldPositionType position)
    {
        if (!IsVisible)
            return;
        _previousWorldPosition = position;
        _cameraService.CurrentWorldPosition = WorldPositionType.MenuSecondary;
    }

    public void OnCloseClicked() => CloseAll();
    public void OnCloseExtraWindowClicked() => CloseAll();

    public void OnMainMenuClicked() => AskIfMovesAreLost(ScriptLocalization.Popups.LKey_LeaveGame_Title, WhatIsLost, LeaveGame);

    string WhatIsLost => GameModelBase_core.Instance is GameModel { IsTutorial: true } ? ScriptLocalization.Popups.LKey_LeaveTutorial_Message
        : SavingFails() ? ScriptLocalization.Popups.LKey_SavingFails_Message
        : HasOnlyNightBegun ? ScriptLocalization.Popups.LKey_LeaveGame_Night_Message
        : ScriptLocalization.Popups.LKey_LeaveGame_Message;

    /// <summary>Whether the last save is from before the camp and the watch of this night.</summary>
    static bool HasOnlyNightBegun =>
        GameModelBase_core.Instance is GameModel { CurrentPhase: GamePhaseType.Preparation, RestingAdventurers.Count: 0 };

    void LeaveGame()
    {
        _view.SetActive(false);
        _cameraService.CurrentWorldPosition = WorldPositionType.MainMenu;
        SceneHelper.ReturnToMenuScene();
    }

    public void OnSettingsClicked() => ShowInstead(_settingsView);
    public void OnRulebookClicked() => ShowInstead(_rulebookView);
    public void OnFeedbackClicked() => ShowInstead(_feedbackView);

    public void OnRepeatPhaseClicked() => AskIfMovesAreLost(
        HasOnlyNightBegun ? ScriptLocalization.Popups.LKey_RepeatNight_Ask_Title : ScriptLocalization.Popups.LKey_RepeatPhase_Ask_Title,
        ScriptLocalization.Popups.LKey_RepeatPhase_Ask_Message, () =>
        {
            _view.SetActive(false);
            Routines.Run(RepeatPhase());
        });

    /// <summary>While another window is open, only Back is meant for the menu. The other buttons work where their signs are seen.</summary>
    public void OnControllerButtonDown(ActionType action)
    {
        if (action == ActionType.Back)
            CloseAll();
        else if (_view.ActiveInHierarchy && RewiredMovraInputManager.Instance.ShouldGamepadIconsBeVisible())
            Choose(action);
    }

    protected override void OnCreated() => Engine.MayClose = MayClose;

    protected override void OnDestroyed()
    {
        if (Engine.MayClose == MayClose)
            Engine.MayClose = null;
    }

    /// <summary>Whoever closes the window although the question is open means it.</summary>
    bool MayClose()
    {
        if (_isAskedToClose || !HasUnsavedMoves())
            return true;
        _isAskedToClose = true;
        Confirmation.Ask(ScriptLocalization.Popups.LKey_LeaveGame_Title, WhatIsLost, ScriptLocalization.Core.LKey_Core_Confirm,
            Engine.Quit, declined: () => _isAskedToClose = false);
        return false;
    }

    /// <summary>
    /// The board goes on behind the menu and may lead the focus to what it asks for next. After it, what had the focus may be out of sight
    /// until the player looks there again.
    /// </summary>
    protected override void OnUpdate()
    {
        if (PopUpWindow.IsAnyPopupInstanceVisible())
            return;
        var focused = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        if (IsInMenu(focused))
        {
            if (!IsVisible)
                ReturnFocus();
        }
        else if (_view.ActiveInHierarchy)
        {
            _focusOnBoard = focused;
            EnterFirstButton();
        }
        else if (IsVisible && focused != null)
        {
            _focusOnBoard = focused;
            Windows.Find(window => window.Owner.ActiveSelf)?.TakeFocus();
        }
    }

    /// <summary>What opens in the place of the menu belongs to it.</summary>
    List<MainMenuWindowTemplate> Windows =>
        [.. new[] { _settingsView, _rulebookView, _feedbackView }.OfType<MainMenuWindowTemplate>()];

    bool IsInMenu(SelectableComponent? focused) => focused != null
        && (Owner.Contains(focused.Owner) || Windows.Exists(window => window.Owner.Contains(focused.Owner)));

    void AskIfMovesAreLost(string title, string message, Action goOn)
    {
        if (HasUnsavedMoves())
            Confirmation.Ask(title, message, ScriptLocalization.Core.LKey_Core_Confirm, goOn);
        else
            goOn();
    }

    void ReturnFocus()
    {
        if (_focusOnBoard.Exists())
            _focusOnBoard.Enter(NavigationDirection.INVALID, true);
    }

    void EnterFirstButton() => _view.GetInChildren<SelectableComponentUI>()!.Enter(NavigationDirection.INVALID, true);

    void Choose(ActionType action)
    {
        switch (action)
        {
            case ActionType.NavigationLeft:
                OnRulebookClicked();
                break;
            case ActionType.NavigationRight:
                OnSettingsClicked();
                break;
            case ActionType.NavigationDown:
                OnFeedbackClicked();
                break;
            case ActionType.Next:
                OnMainMenuClicked();
                break;
        }
    }

    void ShowInstead(MainMenuWindowTemplate? window)
    {
        if (!window.Exists())
            return;
        _view.SetActive(false);
        Run(MainMenuWindowTemplate.ShowWindow(window, null));
    }

    /// <summary>Goes back to the last save, which was made when the phase began. If it can't be opened, the game goes on as it is.</summary>
    IEnumerator RepeatPhase()
    {
        yield return Wait.Seconds(RELOAD_PHASE_DELAY);
        if (LastPhase.Open(_saveManager))
            yield break;
        CloseAll();
        PopUpWindowWithMessage_core.Instance.Show(ScriptLocalization.Popups.LKey_RepeatPhase_Failed_Message);
    }
}
