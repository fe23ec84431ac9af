using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Applies the saved language when the menu starts, and has the player choose one the first time.</summary>
public class LanguageSettingsDetector_core : Component
{
    /// <summary>Both lead from the menu's first screen to a window.</summary>
    public Action? openSelectLanguageWindow;
    public Action? openResolutionSettingsWindow;

    protected override void OnStarted()
    {
        var prefs = GlobalPrefs_core.Instance;
        Localization.language = LanguageManager.GetEnglishLanguageName(prefs.Language);
        if (prefs.IsAnyLanguageSet)
            return;
        if (PlatformVerifier.CanResolutionBeChangedOnCurrentPlatform || TestSettings_core.ForceDeviceType == DeviceType.Handheld)
            openResolutionSettingsWindow?.Invoke();
        else
            openSelectLanguageWindow?.Invoke();
    }
}
