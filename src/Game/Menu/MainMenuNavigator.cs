using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Leads from one window of the menu to the next. One is open at a time.</summary>
public sealed class MainMenuNavigator : Component
{
    public enum WindowType { MainMenu, LocalGameSettings, LocalGameSelectAdventurers, LocalGameSummary }

    /// <summary>What the windows lie over.</summary>
    public enum MenuContext { NoType, MainMenu, Gameplay }

    const float mainMenuOverlayTargetAlpha = 0.3f, FadeDuration = 0.2f;

    MainMenuWindowTemplate? currentlyOpenedWindow;

    /// <summary>Raised when the next window is about to show itself.</summary>
    public event Action? OnTransitionBetweenWindows;

    public MainMenuWindowTemplate? mainMenu { get; set; }
    public MainMenuWindowTemplate? settingsWindow { get; set; }
    public MainMenuWindowTemplate? rulebookWindow { get; set; }
    public MainMenuWindowTemplate? helpWindow { get; set; }
    public MainMenuWindowTemplate? feedbackWindow { get; set; }
    public MainMenuWindowTemplate? creditsWindow { get; set; }
    public MainMenuWindowTemplate? tutorialWindow { get; set; }
    public MainMenuWindowTemplate? localGameSettingsWindow { get; set; }
    public MainMenuWindowTemplate? localGameSelectAdventurersWindow { get; set; }
    public MainMenuWindowTemplate? localGameSummaryWindow { get; set; }

    /// <summary>Darkens the camp behind every window but the main menu.</summary>
    public CanvasGroup? mainMenuOverlay { get; set; }
    public float customMenuOverlayTargetAlpha { get; set; }
    public MenuContext menuContext { get; set; }

    public void SwitchToWindow(WindowType type, MainMenuWindowTemplate? source, IReadOnlyDictionary<string, object>? parameters) =>
        switchToWindow(type switch
        {
            WindowType.MainMenu => mainMenu,
            WindowType.LocalGameSettings => localGameSettingsWindow,
            WindowType.LocalGameSelectAdventurers => localGameSelectAdventurersWindow,
            WindowType.LocalGameSummary => localGameSummaryWindow,
            _ => null,
        }, source, parameters);

    public void switchToWindow(MainMenuWindowTemplate? target, MainMenuWindowTemplate? source, IReadOnlyDictionary<string, object>? parameters)
    {
        if (!target.Exists())
            return;
        if (source == null)
            SwitchFromDefaultScreenToWindow(target, parameters);
        else
            SwitchFromWindowToWindow(source, target, parameters);
    }

    public void SwitchFromWindowToWindow(MainMenuWindowTemplate? source, MainMenuWindowTemplate? target,
        IReadOnlyDictionary<string, object>? parameters)
    {
        if (!IsGiven(target))
            return;
        target!.SetPreviousWindow(source);
        MakeTransition(source, target, parameters);
    }

    public void SwitchFromDefaultScreenToWindow(MainMenuWindowTemplate? window, IReadOnlyDictionary<string, object>? parameters)
    {
        if (!IsGiven(window))
            return;
        window!.SetPreviousWindow(null);
        MakeTransition(mainMenu, window, parameters);
    }

    public void SwitchToDefaultScreenFromWindow(MainMenuWindowTemplate? window) =>
        MakeTransition(window ?? currentlyOpenedWindow, mainMenu, null);

    /// <summary>The window's own way back stays as it was.</summary>
    public void BackFromWindowToWindow(MainMenuWindowTemplate? source, MainMenuWindowTemplate? target)
    {
        if (IsGiven(target))
            MakeTransition(source, target, null);
    }

    /// <summary>Hides the window and shows it again with other parameters, if it is the open one.</summary>
    public void RefreshCurrentlyOpenWindow(MainMenuWindowTemplate? window, IReadOnlyDictionary<string, object>? parameters)
    {
        if (IsGiven(window) && window == currentlyOpenedWindow)
            MakeTransition(window, window, parameters);
    }

    public void CloseCurrentlyOpenedWindow()
    {
        if (currentlyOpenedWindow != null)
            Run(MainMenuWindowTemplate.HideWindow(currentlyOpenedWindow));
        currentlyOpenedWindow = null;
    }

    public MenuContext GetContext() => menuContext;

    public bool IsMainMenuCurrentlyOpened() => mainMenu != null && mainMenu == currentlyOpenedWindow;

    public bool isCertainWindowCurrenltyOpened(MainMenuWindowTemplate? window) => IsGiven(window) && window == currentlyOpenedWindow;

    public void SwitchToMainMenu(MainMenuWindowTemplate? source) => switchToWindow(mainMenu, source, null);
    public void SwitchToFeedback(MainMenuWindowTemplate? source) => switchToWindow(feedbackWindow, source, null);
    public void SwitchToCredits(MainMenuWindowTemplate? source) => switchToWindow(creditsWindow, source, null);
    public void SwitchToSettings(MainMenuWindowTemplate? source) => switchToWindow(settingsWindow, source, null);
    public void SwitchToRulebook(MainMenuWindowTemplate? source) => switchToWindow(rulebookWindow, source, null);
    public void SwitchToHelp(MainMenuWindowTemplate? source, IReadOnlyDictionary<string, object>? parameters) =>
        switchToWindow(helpWindow, source, parameters);
    public void SwitchToTutorialWindow(MainMenuWindowTemplate? source) => switchToWindow(tutorialWindow, source, null);

    protected override void OnCreated() => currentlyOpenedWindow = mainMenu;

    static bool IsGiven(MainMenuWindowTemplate? window)
    {
        if (window.Exists())
            return true;
        DebugLogger_core.LogError("NullParam");
        return false;
    }

    void MakeTransition(MainMenuWindowTemplate? source, MainMenuWindowTemplate? target, IReadOnlyDictionary<string, object>? parameters)
    {
        // A press that comes while the window still opens has been answered already.
        if (target == currentlyOpenedWindow && source != target)
            return;
        currentlyOpenedWindow = target;
        // Whoever comes back stands where the way began.
        if (source != null && source == mainMenu)
            source.SetLastSelectableComponent(RewiredMovraInputManager.Instance.CurrentSelectedComponent);
        Run(makeTransitionBetweenWindows(source, target, parameters));
    }

    IEnumerator makeTransitionBetweenWindows(MainMenuWindowTemplate? source, MainMenuWindowTemplate? target,
        IReadOnlyDictionary<string, object>? parameters)
    {
        yield return MainMenuWindowTemplate.HideWindow(source);
        // Somebody was quicker: only the window that was asked for last opens.
        if (target != currentlyOpenedWindow)
            yield break;
        ShowOrHideMenuOverlay(target != mainMenu || mainMenu == null);
        OnTransitionBetweenWindows?.Invoke();
        yield return MainMenuWindowTemplate.ShowWindow(target, parameters);
        if (target != currentlyOpenedWindow)
            yield return MainMenuWindowTemplate.HideWindow(target);
    }

    void ShowOrHideMenuOverlay(bool visible)
    {
        if (mainMenuOverlay is not { } overlay)
            return;
        if (visible)
            overlay.Owner.SetActive(true);
        var alpha = !visible ? 0 : customMenuOverlayTargetAlpha > 0 ? customMenuOverlayTargetAlpha : mainMenuOverlayTargetAlpha;
        Tweens.Kill(overlay);
        Tween.To(() => overlay.Alpha, value => overlay.Alpha = value, alpha, FadeDuration, overlay)
            .OnComplete(() => overlay.Owner.SetActive(visible));
    }
}
