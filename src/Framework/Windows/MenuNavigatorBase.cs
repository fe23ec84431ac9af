using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>What the windows of a menu lie over.</summary>
public enum MenuContext { NoType, MainMenu, Gameplay }

/// <summary>Leads from one window of a menu to the next. One is open at a time.</summary>
public abstract class MenuNavigatorBase : Component
{
    const float mainMenuOverlayTargetAlpha = 0.3f;

    protected MenuWindowBase? currentlyOpenedWindow { get; private set; }

    /// <summary>Raised when the next window is about to show itself.</summary>
    public event Action? OnTransitionBetweenWindows;

    public MenuWindowBase? mainMenu { get; set; }
    public MenuWindowBase? settingsWindow { get; set; }
    public MenuWindowBase? helpWindow { get; set; }
    public MenuWindowBase? feedbackWindow { get; set; }
    public MenuWindowBase? creditsWindow { get; set; }
    public MenuWindowBase? tutorialWindow { get; set; }

    /// <summary>Darkens what is behind every window but the main menu.</summary>
    public CanvasGroup? mainMenuOverlay { get; set; }
    public float customMenuOverlayTargetAlpha { get; set; }
    public MenuContext menuContext { get; set; }

    public virtual void switchToWindow(MenuWindowBase? target, MenuWindowBase? source, IReadOnlyDictionary<string, object>? parameters)
    {
        if (!target.Exists())
            return;
        if (source == null)
            SwitchFromDefaultScreenToWindow(target, parameters);
        else
            SwitchFromWindowToWindow(source, target, parameters);
    }

    public virtual void SwitchFromWindowToWindow(MenuWindowBase? source, MenuWindowBase? target,
        IReadOnlyDictionary<string, object>? parameters)
    {
        if (!IsGiven(target))
            return;
        target!.SetPreviousWindow(source);
        MakeTransition(source, target, parameters);
    }

    public virtual void SwitchFromDefaultScreenToWindow(MenuWindowBase? window, IReadOnlyDictionary<string, object>? parameters)
    {
        if (!IsGiven(window))
            return;
        window!.SetPreviousWindow(null);
        MakeTransition(mainMenu, window, parameters);
    }

    public virtual void SwitchToDefaultScreenFromWindow(MenuWindowBase? window) =>
        MakeTransition(window ?? currentlyOpenedWindow, mainMenu, null);

    /// <summary>The window's own way back stays as it was.</summary>
    public virtual void BackFromWindowToWindow(MenuWindowBase? source, MenuWindowBase? target)
    {
        if (IsGiven(target))
            MakeTransition(source, target, null);
    }

    /// <summary>Hides the window and shows it again with other parameters, if it is the open one.</summary>
    public virtual void RefreshCurrentlyOpenWindow(MenuWindowBase? window, IReadOnlyDictionary<string, object>? parameters)
    {
        if (IsGiven(window) && window == currentlyOpenedWindow)
            MakeTransition(window, window, parameters);
    }

    public void CloseCurrentlyOpenedWindow()
    {
        if (currentlyOpenedWindow != null)
            Run(MenuWindowBase.HideWindow(currentlyOpenedWindow));
        currentlyOpenedWindow = null;
    }

    public virtual MenuContext GetContext() => menuContext;

    public bool IsMainMenuCurrentlyOpened() => mainMenu != null && mainMenu == currentlyOpenedWindow;

    public bool isCertainWindowCurrenltyOpened(MenuWindowBase? window) => IsGiven(window) && window == currentlyOpenedWindow;

    public void SwitchToMainMenu(MenuWindowBase? source) => switchToWindow(mainMenu, source, null);
    public void SwitchToSettings(MenuWindowBase? source) => switchToWindow(settingsWindow, source, null);
    public void SwitchToFeedback(MenuWindowBase? source) => SwitchToFeedbackWindow(source);
    public void SwitchToFeedbackWindow(MenuWindowBase? source) => switchToWindow(feedbackWindow, source, null);
    public void SwitchToCredits(MenuWindowBase? source) => SwitchToCreditsWindow(source);
    public void SwitchToCreditsWindow(MenuWindowBase? source) => switchToWindow(creditsWindow, source, null);
    public void SwitchToTutorialWindow(MenuWindowBase? source) => switchToWindow(tutorialWindow, source, null);
    public void SwitchToHelp(MenuWindowBase? source, IReadOnlyDictionary<string, object>? parameters) =>
        switchToWindow(helpWindow, source, parameters);

    protected override void OnCreated() => currentlyOpenedWindow = mainMenu;

    static bool IsGiven(MenuWindowBase? window)
    {
        if (window.Exists())
            return true;
        DebugLogger_core.LogError("NullParam");
        return false;
    }

    void MakeTransition(MenuWindowBase? source, MenuWindowBase? target, IReadOnlyDictionary<string, object>? parameters)
    {
        // A press that comes while the window still opens has been answered already.
        if (target == currentlyOpenedWindow && source != target)
            return;
        // Whoever asks may have been left meanwhile.
        if (currentlyOpenedWindow.Exists() && currentlyOpenedWindow != source && currentlyOpenedWindow != target)
            Run(MenuWindowBase.HideWindow(currentlyOpenedWindow));
        currentlyOpenedWindow = target;
        // Whoever comes back stands where the way began.
        if (source != null && source == mainMenu)
            source.SetLastSelectableComponent(RewiredMovraInputManager.Instance.CurrentSelectedComponent);
        Run(makeTransitionBetweenWindows(source, target, parameters));
    }

    /// <summary>A routine that leads from one window to the next, which is the opened one already.</summary>
    protected virtual IEnumerator makeTransitionBetweenWindows(MenuWindowBase? source, MenuWindowBase? target,
        IReadOnlyDictionary<string, object>? parameters)
    {
        yield return MenuWindowBase.HideWindow(source);
        // Somebody was quicker: only the window that was asked for last opens.
        if (target != currentlyOpenedWindow)
            yield break;
        ShowOrHideMenuOverlay(target != mainMenu || mainMenu == null, MenuWindowBase.FadeDuration);
        onTransitionsBetweenWindows();
        yield return MenuWindowBase.ShowWindow(target, parameters);
        if (target != currentlyOpenedWindow)
            yield return MenuWindowBase.HideWindow(target);
    }

    protected void onTransitionsBetweenWindows() => OnTransitionBetweenWindows?.Invoke();

    protected virtual void ShowOrHideMenuOverlay(bool visible, float duration)
    {
        if (mainMenuOverlay is not { } overlay)
            return;
        if (visible)
            overlay.Owner.SetActive(true);
        var alpha = !visible ? 0 : customMenuOverlayTargetAlpha > 0 ? customMenuOverlayTargetAlpha : mainMenuOverlayTargetAlpha;
        overlay.FadeTo(alpha, duration).OnComplete(() => overlay.Owner.SetActive(visible)).Real = true;
    }
}
