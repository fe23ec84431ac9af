using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// How a gamepad plays on a board. Its turns are confirmed and skipped by a button that is held until a ring has filled; what else buttons do
/// is the board's own affair.
/// </summary>
public abstract class GamepadSelectableController_core : Component
{
    /// <summary>Seconds until a ring empties after the button was let go.</summary>
    const float TimeToForget = 0.05f;

    float currentPressedTime;

    public Button? pauseButton { get; set; }
    public Button? skipButton { get; set; }
    public Button? confirmButton { get; set; }

    public SceneObject? confirmGamepadIcon { get; set; }
    public Image? confirmPressBackgroundImage { get; set; }
    public Image? confirmPressFillImage { get; set; }
    public Image? confirmPressArrowImage { get; set; }

    public SceneObject? skipGamepadIcon { get; set; }
    public Image? skipPressBackgroundImage { get; set; }
    public Image? skipPressFillImage { get; set; }
    public Image? skipPressArrowImage { get; set; }

    public SceneObject? cardsGamepadIcon { get; set; }
    public SceneObject? upperPanelGamepadIcon { get; set; }

    /// <summary>Where the focus enters the panel above the board.</summary>
    public SelectableComponent? upperPanelSelectableComponent { get; set; }

    /// <summary>Seconds that a button is held.</summary>
    public float timeToAction { get; set; } = 1;

    /// <summary>Whether the board was entered to do something on it.</summary>
    public bool ActionOnMap { get; protected set; }

    /// <summary>What had the focus before the board.</summary>
    protected SelectableComponent? lastSelectableComponent { get; set; }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    public virtual void ShowGamepadConfrimButtonPressedImage() => ShowConfirmRing(true);
    public virtual void HideGamepadConfrimButtonPressedImage() => ShowConfirmRing(false);

    /// <summary>Gives the sticks to the board.</summary>
    public abstract void FocusAtMap(bool saveLastState, bool actionOnMap, bool allowWindowArea);

    /// <summary>Takes them from it.</summary>
    public abstract void ResetSelection(bool loadLastStae, bool actionOnMap);
    public abstract void SelectDefaultSelectable();

    /// <param name="area">One of the parts that the board has for it.</param>
    public abstract void focusOnArea(Enum area);
    public abstract bool IsFocusedOnMap();

    /// <summary>To be called in every frame in which the button for it is held.</summary>
    protected virtual void processConfirmTurn() => Hold(confirmButton, refreshConfirmIcon);

    /// <inheritdoc cref="processConfirmTurn"/>
    protected virtual void processSkipTurn() => Hold(skipButton, refreshSkipIcon);

    protected virtual IEnumerator resetTimer()
    {
        yield return Wait.RealSeconds(TimeToForget);
        EmptyRings();
    }

    protected virtual void refreshConfirmIcon(float fill) => confirmPressFillImage?.FillAmount = fill;
    protected virtual void refreshSkipIcon(float fill) => skipPressFillImage?.FillAmount = fill;
    protected virtual void setVisableCardsGamepadIcon(bool visable) => cardsGamepadIcon?.SetActive(visable);
    protected virtual void setVisableUpperPanelGamepadIcon(bool visable) => upperPanelGamepadIcon?.SetActive(visable);

    protected virtual void onControllTypeChanged(ControllType newControllType)
    {
        confirmGamepadIcon?.SetActive(newControllType == ControllType.CONTROLLER);
        skipGamepadIcon?.SetActive(newControllType == ControllType.CONTROLLER);
    }

    protected abstract void onControllerButtonDown(ActionType buttonType, int controllerId);
    protected abstract void onNotCurrentControllerButtonDown(ActionType buttonType, int controllerId);

    /// <summary>In every frame in which it is held.</summary>
    protected abstract void onControllerButtonPressed(ActionType buttonType, int controllerId);
    protected abstract void onDirectionSelected(NavigationDirection navigationDirection);

    protected override void OnEnabled()
    {
        Manager.OnButtonDown += onControllerButtonDown;
        Manager.OnNotCurrentControllerButtonDown += onNotCurrentControllerButtonDown;
        Manager.OnButtonPressed += onControllerButtonPressed;
        Manager.OnDirectionSelected += onDirectionSelected;
        Manager.OnControllTypeChanged += onControllTypeChanged;
        Show(true, skipPressBackgroundImage, skipPressFillImage, skipPressArrowImage);
        onControllTypeChanged(Manager.CurrentControllType);
    }

    protected override void OnDisabled()
    {
        EmptyRings();
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
            return;
        Manager.OnButtonDown -= onControllerButtonDown;
        Manager.OnNotCurrentControllerButtonDown -= onNotCurrentControllerButtonDown;
        Manager.OnButtonPressed -= onControllerButtonPressed;
        Manager.OnDirectionSelected -= onDirectionSelected;
        Manager.OnControllTypeChanged -= onControllTypeChanged;
    }

    void EmptyRings()
    {
        currentPressedTime = 0;
        refreshConfirmIcon(0);
        refreshSkipIcon(0);
    }

    void ShowConfirmRing(bool shown) => Show(shown, confirmPressBackgroundImage, confirmPressFillImage, confirmPressArrowImage);

    static void Show(bool shown, params ReadOnlySpan<Image?> ring)
    {
        foreach (var image in ring)
            image?.Owner.SetActive(shown);
    }

    /// <summary>Who holds on presses the button again and again.</summary>
    void Hold(Button? button, Action<float> refreshRing)
    {
        if (!IsActiveAndEnabled)
            return;
        StopRoutines();
        currentPressedTime += Time.UnscaledDelta;
        refreshRing(Math.Min(currentPressedTime / timeToAction, 1));
        if (currentPressedTime >= timeToAction)
        {
            currentPressedTime = 0;
            if (button != null)
                Routines.Run(PressInNextFrame(button), linkedTo: Owner);
        }
        Run(resetTimer());
    }

    static IEnumerator PressInNextFrame(Button button)
    {
        yield return null;
        EventSystem.Submit(button.Owner);
    }
}
