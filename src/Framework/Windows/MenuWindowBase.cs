using System.Collections;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A window of a menu: its standard buttons, the way back, and what keys and gamepads do. Some also open over the board.</summary>
public abstract class MenuWindowBase : Component
{
    public const string ruleLocalizationKeyParamKey = "RW_RuleLocalizationKey";

    internal const float FadeDuration = AnimationsConsts_core.MainMenuWindowFadeAnimationDuration;
    const float watchDogLimit = 0.25f;

    protected MenuWindowBase? previousWindow;
    protected SelectableComponent? lastSelectableComponent;

    /// <summary>What the window was last shown with.</summary>
    protected IReadOnlyDictionary<string, object>? showParameters;
    float selectionWatchDogCounter;

    public CustomInteractabilityButton_core? confirmButton { get; set; }
    public CustomInteractabilityButton_core? settingsButton { get; set; }
    public CustomInteractabilityButton_core? backButton { get; set; }
    public CustomInteractabilityButton_core? helpButton { get; set; }

    /// <summary>What Help opens for this window; empty opens the first page.</summary>
    public string viewSpecificRuleLocalizationKey { get; set; } = "";

    /// <summary>Else the first control of the window gets the focus.</summary>
    public SelectableComponent? defaultSelectableComponent { get; set; }
    public MenuWindowBase? settingsWindow { get; set; }
    public CanvasGroup windowCanvasGroup { get; private set; } = null!;

    public virtual SelectableComponent? DefaultSelectableComponent => defaultSelectableComponent
        ?? Owner.GetAllInChildren<SelectableComponent>().Find(node => node.IsActive());
    public virtual SelectableComponent? LastSelectableComponent => lastSelectableComponent;

    protected abstract MenuNavigatorBase? Navigator { get; }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    /// <summary>A routine that fades the window out and puts it away.</summary>
    public static IEnumerator HideWindow(MenuWindowBase? window)
    {
        if (!window.Exists())
            yield break;
        window.HideStart();
        var group = window.windowCanvasGroup;
        if (group != null)
        {
            (group.Interactable, group.BlocksPointer) = (false, false);
            if (window.Owner.ActiveInHierarchy)
                yield return group.FadeWindowTo(0, FadeDuration);
            else
                group.Alpha = 0;
        }
        // It may have been opened again meanwhile.
        if (window.Exists() && group is not { Interactable: true })
            window.Owner.SetActive(false);
    }

    /// <summary>A routine that opens the window.</summary>
    public static IEnumerator ShowWindow(MenuWindowBase? window, IReadOnlyDictionary<string, object>? showParameters)
    {
        if (!window.Exists())
            yield break;
        window.showParameters = showParameters;
        // One that is still closing would go on showing what it had before.
        window.Owner.SetActive(false);
        window.Owner.SetActive(true);
        var group = window.windowCanvasGroup;
        (group.Interactable, group.BlocksPointer) = (true, true);
        window.ShowStart(FadeDuration);
        yield return group.FadeWindowTo(1, FadeDuration);
    }

    public virtual void SetPreviousWindow(MenuWindowBase? window) => previousWindow = window;
    public virtual void SetLastSelectableComponent(SelectableComponent? selectable) => lastSelectableComponent = selectable;

    public virtual void BackToPreviousWindow()
    {
        if (previousWindow.Exists())
            backToWindow(previousWindow);
        else
            backToMainMenu();
    }

    public virtual void OnSettingsButtonClicked()
    {
        if (settingsWindow != null)
            switchToWindow(settingsWindow, null);
    }

    public virtual void OnConfirmButtonClicked() { }

    public virtual void OnHelpButtonClicked() => Navigator?.switchToWindow(Navigator.helpWindow, this,
        string.IsNullOrWhiteSpace(viewSpecificRuleLocalizationKey)
            ? null
            : new Dictionary<string, object> { [ruleLocalizationKeyParamKey] = viewSpecificRuleLocalizationKey });

    public virtual void OnBackButtonClicked() => BackToPreviousWindow();

    public virtual void RefreshSelectables() { }

    /// <summary>For gamepad and keyboard, when something behind the window has led the focus there.</summary>
    public void TakeFocus() => SelectDefaultSelectable();

    protected virtual void HideStart() { }
    protected virtual void ShowStart(float duration) { }
    protected virtual void onDirectionSelected(NavigationDirection direction) { }

    protected override void OnCreated()
    {
        windowCanvasGroup = Owner.GetOrAdd<CanvasGroup>();
        backButton?.Clicked.Add(() => OnBackButtonClicked());
        settingsButton?.Clicked.Add(() => OnSettingsButtonClicked());
        settingsButton?.Owner.SetActive(settingsWindow != null);
        confirmButton?.Clicked.Add(() => OnConfirmButtonClicked());
        helpButton?.Clicked.Add(() => OnHelpButtonClicked());
    }

    protected override void OnEnabled()
    {
        Manager.OnButtonDown += onControllerButtonDown;
        Manager.OnDirectionSelected += onDirectionSelected;
        AnalyticsHelper_core.Instance.LogMainMenuWindowEnter(Owner.Name, showParameters);
        Focus.AddTo(Owner);
        SelectDefaultSelectable();
    }

    protected override void OnDisabled()
    {
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
            return;
        Manager.OnButtonDown -= onControllerButtonDown;
        Manager.OnDirectionSelected -= onDirectionSelected;
    }

    protected override void OnUpdate()
    {
        if (!LoadingPopUpWindow_core.IsAnyInstanceLive || !LoadingPopUpWindow_core.Instance!.IsVisbile)
            ObeyEscape();
        KeepSelection();
    }

    /// <summary>Whether this window hears gamepads now: nothing lies over it, and one is in use.</summary>
    protected static bool HearsController =>
        Manager.CanControllerButtonsBeProceededInWindows() && Manager.CurrentControllType == ControllType.CONTROLLER;

    protected virtual void onControllerButtonDown(ActionType button, int controllerId)
    {
        if (!Manager.CanControllerButtonsBeProceededInWindows())
            return;
        switch (button)
        {
            case ActionType.Next:
                forceToClickOnButton(confirmButton);
                break;
            case ActionType.Help:
                forceToClickOnButton(helpButton);
                break;
            case ActionType.Back when Manager.CurrentControllType == ControllType.CONTROLLER:
                forceToClickOnButton(backButton);
                break;
        }
    }

    protected virtual bool SelectDefaultSelectable()
    {
        if (Manager.CurrentControllType == ControllType.MOUSE_OR_TOUCH)
            return false;
        var selectable = lastSelectableComponent.Exists() ? lastSelectableComponent : DefaultSelectableComponent;
        return selectable.Exists()
            && selectable.Enter(selectable is SelectableComponentContainer ? NavigationDirection.INVALID : NavigationDirection.RIGHT, true);
    }

    protected virtual void switchToWindow(MenuWindowBase target, IReadOnlyDictionary<string, object>? parameters)
    {
        // Else the way back would lead in a circle.
        if (target == previousWindow)
            previousWindow = null;
        Navigator?.SwitchFromWindowToWindow(this, target, parameters);
    }

    protected virtual void backToWindow(MenuWindowBase target) => Navigator?.BackFromWindowToWindow(this, target);

    protected virtual void backToMainMenu() => Navigator?.SwitchToDefaultScreenFromWindow(this);

    /// <summary>As if the player had pressed it.</summary>
    protected static void forceToClickOnButton(Button? button)
    {
        if (button.Exists() && button.IsUsable)
            EventSystem.Submit(button.Owner);
    }

    void ObeyEscape()
    {
        var typing = EventSystem.Selected?.Get<InputField>() is { TakesKeys: true } field ? field : null;
        if (!Input.WentDown(Key.Escape) && (typing != null || !Input.WentDown(Key.Backspace)))
            return;
        if (PopUpWindow.GetPopupInstanceInFront() is { } popUp)
            popUp.GoBack();
        else if (Manager.IsDrawerOpen)
            return;
        else if (typing is { TakesEscape: true })
            EventSystem.Select(null);
        else if (Owner.GetAllInChildren<Dropdown>().Find(dropdown => dropdown.TakesKeys) is { } open)
            open.Hide();
        else
            forceToClickOnButton(backButton);
    }

    /// <summary>When what had the focus is gone, something else gets it.</summary>
    protected void KeepSelection()
    {
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive || Manager.CurrentSelectedComponent is { Owner.ActiveInHierarchy: true })
            return;
        selectionWatchDogCounter += Time.UnscaledDelta;
        if (selectionWatchDogCounter <= watchDogLimit)
            return;
        selectionWatchDogCounter = 0;
        SelectDefaultSelectable();
    }
}
