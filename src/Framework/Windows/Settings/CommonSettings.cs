using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The settings that any game can have. Every change counts at once, and is kept.</summary>
public static class CommonSettings
{
    public const float LargestText = 1.4f;

    public static readonly SliderSetting Music =
        new("Music", Texts.MainMenu.Settings_Music, () => Prefs.MusicVolume, value => Prefs.MusicVolume = value);

    public static readonly SliderSetting SoundFx =
        new("Sound", Texts.MainMenu.Settings_SoundFx, () => Prefs.SoundFxVolume, value => Prefs.SoundFxVolume = value);

    /// <summary>Canvases follow when they are refreshed.</summary>
    public static readonly SliderSetting TextSize =
        new("Letters", Texts.MainMenu.Settings_TextSize, () => Prefs.TextSize, value => Prefs.TextSize = value, 1, LargestText);

    public static readonly TickSetting FullScreen = new(Texts.Core.Fullscreen, () => IsFullScreen, isOn =>
    {
        if (isOn != IsFullScreen)
            Devices.Display.ToggleFullScreen();
    });

    public static readonly TickSetting Frames =
        new(Texts.MainMenu.Settings_Frames, () => Prefs.Force60FPS, isOn => Prefs.Force60FPS = isOn);

    public static readonly TickSetting ColourBlind =
        new(Texts.MainMenu.Settings_ColourBlind, () => Prefs.ColorblindModeOn, isOn => Prefs.ColorblindModeOn = isOn);

    public static readonly TickSetting SkipAnimations =
        new(Texts.MainMenu.Settings_SkipAnimations, () => Prefs.SkipOppnentsAnimations, isOn => Prefs.SkipOppnentsAnimations = isOn);

    public static readonly TickSetting FollowOthers = new(Texts.MainMenu.Settings_FollowOthers,
        () => Prefs.FollowOpponentsCameraMovement, isOn => Prefs.FollowOpponentsCameraMovement = isOn);

    public static readonly TickSetting MapBorderScrolling =
        new(Texts.MainMenu.Settings_MapBorderScrolling, () => Prefs.MapBorderScrolling, isOn => Prefs.MapBorderScrolling = isOn);

    public static readonly TickSetting BetaContent =
        new(Texts.MainMenu.Settings_BetaContent, () => Prefs.BetaModeEnabled, isOn => Prefs.BetaModeEnabled = isOn);

    public static readonly TickSetting ErrorReports = new(Texts.Core.DataDiagnostics, () => Prefs.SendDiagnosticData, isOn =>
    {
        Prefs.SendDiagnosticData = isOn;
        AnalyticsHelper_core.Instance.UpdateAnalytiscAndDiagnosticPermissions();
    }, PopUpWindowWithMessage_core.ShowDiagnosticDataInfoPopUp);

    public static readonly TickSetting UsageData = new(Texts.Core.DataAnalytics, () => Prefs.SendAnalyticsData, isOn =>
    {
        Prefs.SendAnalyticsData = isOn;
        AnalyticsHelper_core.Instance.UpdateAnalytiscAndDiagnosticPermissions();
    }, PopUpWindowWithMessage_core.ShowAnalyticscDataInfoPopUp);

    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;
    static bool IsFullScreen => Devices.Display.Mode is ScreenMode.FullScreen or ScreenMode.Borderless;
}
