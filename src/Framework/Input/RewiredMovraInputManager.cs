using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The one input layer: tells what the player does with gamepad and keyboard, and holds what has the focus.</summary>
/// <remarks>It exists once and outlives the scenes. Nobody else reads the devices to steer the interface.</remarks>
public partial class RewiredMovraInputManager : Component
{
    public const string TemplatePath = "Prefabs/Rewired Input Manager";

    const float WATCHDOG_THRESHOLD = 0.1f;

    static RewiredMovraInputManager? _instance;

    readonly ActionType[] allButtons = [.. Enum.GetValues<ActionType>().Where(action => action != ActionType.INVALID)];
    readonly string[] allButtonsStrings;
    InputPlayer? player;
    SelectableComponent? _currentSelected, focusedAtPress;
    bool isTellingDirection;
    bool watchdogTimerRunning;
    float watchdogTimer;

    public RewiredMovraInputManager() => allButtonsStrings = [.. allButtons.Select(action => action.ToString())];

    public static RewiredMovraInputManager Instance => CreateInputManagerSingletonIfNotExist();

    /// <summary>Whether there is one, without creating it: a scene that is torn down only unsubscribes.</summary>
    public static bool IsInputManagerInstanceActive => _instance.Exists();

    public ControllType CurrentControllType { get; private set; } = ControllType.MOUSE_OR_TOUCH;

    /// <summary>What gamepad and keyboard act on.</summary>
    public SelectableComponent? CurrentSelectedComponent => _currentSelected.Exists() ? _currentSelected : null;

    public bool ShouldShowSelection { get; set; }

    /// <summary>That of the board, if it has one.</summary>
    public GamepadMapCursorController_core? GamepadMapCursorController { get; set; }

    /// <summary>Tooltips show at once and stay.</summary>
    public bool TooltipsAlwaysVisible { get; set; }
    public bool CanChangeTooltipsVisabilityOnGamepad { get; set; } = true;

    /// <summary>Keeps the gamepad's signs on the screen: a keyboard then doesn't take over.</summary>
    public bool GamepadIconsAlwaysVisible { get; set; }
    public PlatformVerifier.PlatformType ForcedPlatformTypeForGamepadIcons { get; set; }

    /// <summary>The action that turns all tooltips on and off.</summary>
    public ActionType tooltipToggleButton { get; set; } = ActionType.Help;

    /// <summary>Whether somebody has moved the focus with the press that is being told: one press moves it once.</summary>
    public bool HasPressMovedFocus => isTellingDirection && CurrentSelectedComponent != focusedAtPress;

    public static RewiredMovraInputManager CreateInputManagerSingletonIfNotExist() => _instance.Exists() ? _instance
        : _instance = (Templates.Create(TemplatePath) ?? Builders.Build(Build<RewiredMovraInputManager>)).Get<RewiredMovraInputManager>()!;

    /// <summary>The template: an object with nothing but the manager.</summary>
    public static SceneObject Build<T>() where T : RewiredMovraInputManager, new()
    {
        var thing = new SceneObject("Rewired Input Manager");
        thing.Add<T>();
        return thing;
    }

    public bool ShouldGamepadIconsBeVisible() => player != null && CurrentControllType == ControllType.CONTROLLER;
    public void SetGamepadIconsAlwaysVisible(bool val) => GamepadIconsAlwaysVisible = val;

    public void SetForcedPlatformTypeForGamepadIcons(PlatformVerifier.PlatformType platformType) =>
        ForcedPlatformTypeForGamepadIcons = platformType;

    /// <summary>Focus nodes call it when they are entered; the one before is left.</summary>
    public void SetCurrentSelected(SelectableComponent? selectableComponent)
    {
        var before = CurrentSelectedComponent;
        // Whoever hears that the one before is left may lead the focus on.
        _currentSelected = selectableComponent;
        if (before != selectableComponent)
            before?.Exit(true);
        if (CurrentControllType == ControllType.KEYBOARD)
            ShouldShowSelection = true;
        OnCurrentSelectableComponentChanged?.Invoke();
    }

    /// <summary>Lies beside the windows, as the chat does. While it is open, keys and buttons are meant for it.</summary>
    public SceneObject? Drawer { get; set; }

    public bool IsDrawerOpen => Drawer.Exists() && Drawer.ActiveInHierarchy;

    /// <summary>Whether windows may act on a button, or something above them has it.</summary>
    /// <param name="asker">A part of the drawer hears what the windows don't.</param>
    public virtual bool CanControllerButtonsBeProceededInWindows(SceneObject? asker = null) =>
        CurrentSelectedComponent is not SelectableDropdownListElement
        && (!IsDrawerOpen || asker != null && Drawer!.Contains(asker))
        && !PopUpWindow.IsAnyPopupInstanceVisible() && !IsLoadingScreenVisible();

    public virtual bool IsLoadingScreenVisible() => SceneLoader_core.IsInstanceActive && SceneLoader_core.Instance.IsLoadingScreenVisible;

    protected override void OnCreated()
    {
        if (IsInputManagerInstanceActive && _instance != this)
        {
            Owner.Destroy();
            return;
        }
        _instance = this;
        Owner.Persist();
        Controllers.Connected += onControllerConnected;
        Controllers.Disconnected += onControllerDisconnected;
        Navigation.Enabled = false;
    }

    protected override void OnDestroyed()
    {
        if (_instance != this)
            return;
        _instance = null;
        Controllers.Connected -= onControllerConnected;
        Controllers.Disconnected -= onControllerDisconnected;
        Navigation.Enabled = true;
    }

    protected override void OnUpdate()
    {
        // What is gone would hold the whole scene that it stood in.
        _currentSelected = CurrentSelectedComponent;
        Drawer = Drawer.Exists() ? Drawer : null;
        GamepadMapCursorController = GamepadMapCursorController.Exists() ? GamepadMapCursorController : null;
        if (_instance != this)
            return;
        var player = getPlayerIfNeeded();
        if (CurrentControllType == ControllType.CONTROLLER)
            Read(player);
        currentSelectedComponentWatchdog();
        checkForControllerTypeChange(player);
        if (CurrentControllType == ControllType.CONTROLLER)
            return;
        if (CurrentControllType == ControllType.KEYBOARD && ShouldInputBeHandled())
        {
            Read(player);
            return;
        }
        LetGoOfSticks();
        if (CurrentControllType == ControllType.KEYBOARD)
            RestartClock(DirectionsOf(getStickValue(player, StickType.Left)).Length == 0); // an arrow may have led into the text or out of it
    }

    void Read(InputPlayer player)
    {
        checkForDirectionalInput(player);
        checkForRightStickInput(player);
        checkForButtonInput(player);
    }

    /// <summary>Whoever writes needs the keys for the text.</summary>
    bool ShouldInputBeHandled() =>
        !(CurrentSelectedComponent is SelectableComponentUI node && node.HasFocusedInputField())
        && EventSystem.Selected?.Get<InputField>() is not { TakesKeys: true };

    InputPlayer getPlayerIfNeeded()
    {
        if (player != null)
            return player;
        player = new InputPlayer(DefaultMaps.Keyboard, DefaultMaps.Gamepad);
        loadKeyboardMapIfExists();
        if (GetNumerOfConnectedControllers() >= 2)
            CurrentControllerId = MasterControllerId;
        GetConnectedControllers();
        return player;
    }

    /// <summary>Finds a new place for the focus when what had it is gone from the screen.</summary>
    void currentSelectedComponentWatchdog()
    {
        if (!watchdogTimerRunning)
        {
            if (CurrentControllType == ControllType.MOUSE_OR_TOUCH || CurrentSelectedComponent is not { Owner.ActiveInHierarchy: false })
                return;
            (watchdogTimerRunning, watchdogTimer) = (true, 0);
        }
        watchdogTimer += Time.RealDelta;
        if (watchdogTimer <= WATCHDOG_THRESHOLD)
            return;
        watchdogTimerRunning = false;
        if (CurrentSelectedComponent is { Owner.ActiveInHierarchy: false } gone
            && !gone.Enter(NavigationDirection.DOWN, true) && !gone.Enter(NavigationDirection.UP, true)
            && !gone.Enter(NavigationDirection.LEFT, true) && !gone.Enter(NavigationDirection.RIGHT, true))
            PopUpWindow.GetPopupInstanceInFront()?.TakeFocus();
    }
}
