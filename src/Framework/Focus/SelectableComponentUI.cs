using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The focus node of a control: confirming it presses the button, flips the toggle or begins the writing.</summary>
public class SelectableComponentUI : SelectableComponent
{
    const float ShiftedStick = 0.1f;

    public enum SoundOnEnter { Invalid, Enable, Disable }

    bool _writesLater;

    public SoundOnEnter playSoundOnEnter { get; set; } = SoundOnEnter.Enable;

    /// <summary>Whether the control looks as if the pointer were over it while it has the focus.</summary>
    public bool HoverEventEnabled { get; set; } = true;

    protected Toggle? toggle { get; private set; }
    protected Button? button { get; private set; }
    protected InputField? inputField { get; private set; }

    /// <summary>Controls within this one explain themselves.</summary>
    TextTooltipTrigger? tooltipTrigger => field ??= Owner.GetAllInChildren<TextTooltipTrigger>(inactive: true)
        .Find(trigger => trigger.Owner.GetInParents<SelectableComponentUI>() == this);

    /// <summary>Confirms the control as the player would.</summary>
    public void ForceClick() => onButtonDown(ActionType.Confirm, -1);

    public bool HasFocusedInputField() => inputField is { TakesKeys: true };

    public override bool IsActive() => Owner.ActiveInHierarchy && Owner.Get<Selectable>() is not { Interactable: false };

    protected override void OnCreated()
    {
        (toggle, button, inputField) = (Owner.Get<Toggle>(), Owner.Get<Button>(), Owner.Get<InputField>());
        inputField?.Activated += TakeFocus;
        inputField?.Passed += way => Manager.TellDirection(way == Direction.Up ? NavigationDirection.UP : NavigationDirection.DOWN);
        base.OnCreated();
    }

    /// <summary>The focus stands where the player writes, also after a click or the tabulator.</summary>
    void TakeFocus()
    {
        if (Manager.CurrentSelectedComponent != this)
            Enter(NavigationDirection.INVALID, true);
    }

    protected override void onConfirmClicked(bool autoClick)
    {
        // The focus stays on what is turned off meanwhile.
        if (!canClick || !IsActive() || LoadingPopUpWindow_core.IsAnyInstanceVisible)
            return;
        // What only looks off says so.
        if (Owner.Get<CustomInteractabilityElement_core>() is { CustomInteractable: false })
            FxSingleton_core.Instance.PlayFx(SoundType_core.InactiveClick);
        else
            EventSystem.Submit(Owner);
        onClick(autoClick);
    }

    protected override void onEnter()
    {
        showOrHideTooltipIfNeededOnEnter();
        base.onEnter();
        if (HoverEventEnabled)
            Navigation.Focus = Owner;
        if (Manager.CurrentControllType == ControllType.MOUSE_OR_TOUCH)
            return;
        if (Transform is RectTransform)
            Owner.GetInParents<ScrollView>()?.Reveal(Rect);
        // Whoever comes here can write at once, also with the gamepad in the other hand.
        inputField?.Activate();
        _writesLater = inputField is { IsEditing: false };
        if (playSoundOnEnter == SoundOnEnter.Enable && Manager.CurrentControllType == ControllType.CONTROLLER && leftAnalogIsShifted())
            FxSingleton_core.Instance.PlayFx(SoundType_core.SoundOnEnterInGamepad);
    }

    /// <summary>A window that is about to open takes nothing yet.</summary>
    protected override void OnUpdate()
    {
        if (!_writesLater || inputField is not { IsUsable: true })
            return;
        _writesLater = false;
        inputField.Activate();
    }

    protected override void onExit()
    {
        base.onExit();
        _writesLater = false;
        inputField?.Deactivate();
        if (!Selected && Navigation.Focus == Owner)
            Navigation.Focus = null;
    }

    protected override void onTooltipValueChanged(bool value)
    {
        if (value)
            showOrHideTooltipIfNeededOnEnter();
        else if (tooltipTrigger != null)
            TextTooltip.Instance?.Dismiss();
    }

    /// <summary>While all tooltips are on, that of the control with the focus is seen at once.</summary>
    void showOrHideTooltipIfNeededOnEnter()
    {
        if (!Manager.TooltipsAlwaysVisible)
            return;
        if (tooltipTrigger != null)
            tooltipTrigger.Show();
        else
            TextTooltip.Instance?.Dismiss();
    }

    static bool leftAnalogIsShifted()
    {
        var stick = Vector2.Abs(Manager.NavigationDirectionVector);
        return Math.Max(stick.X, stick.Y) > ShiftedStick;
    }
}
