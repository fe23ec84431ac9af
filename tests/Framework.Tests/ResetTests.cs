/*
 * Moves preferences, quality and keyboard map away from their defaults, resets them through the
 * settings window and checks what is left. The reset acts at once on the values, while the menu it
 * opens needs frames to load, so the test checks the values first and then waits for the scene.
 */
using Movra.ControllersAndViews;
using Movra.Logic;

namespace Movra.Tests;

/// <summary>A game whose settings have a button to forget everything.</summary>
public sealed class ResetTests : InterfaceTest
{
    readonly PlayerFiles _files = new();

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void After_a_reset_the_menu_opens_as_on_the_first_start()
    {
        var (prefs, menus, heard) = (GlobalPrefs_core.Instance, 0, new List<object>());
        Scenes.Register("Menu", () => menus++);
        (prefs.MusicVolume, prefs.Force60FPS, prefs.SendDiagnosticData, prefs.SendAnalyticsData) = (0.1f, false, false, true);
        QualitySettings_core.Instance.SetQualitySetting(QualitySettings_core.QualitySetting_core.LOW);
        var keys = RewiredMovraInputManager.Instance;
        Frames(1);
        keys.SetNewKeyboardMap(keys.GetCurrentKeyboardMap());
        var window = Builders.Build(() => SettingsWindow_core.Build(Screen));
        // The handlers come after the changes above, so `heard` holds just what the reset raises:
        // first the volume 0.5, then the frame limit.
        prefs.OnMusicOnPrefsChanged += HearVolume;
        prefs.OnForce60FPSPrefsChanged += HearFrames;
        window.OnResetSettingsClicked();
        prefs.OnMusicOnPrefsChanged -= HearVolume;
        prefs.OnForce60FPSPrefsChanged -= HearFrames;

        Assert.Equal((0.5f, true, true, false, Language.English),
            (prefs.MusicVolume, prefs.Force60FPS, prefs.SendDiagnosticData, prefs.SendAnalyticsData, prefs.Language));
        Assert.Equal([0.5f, true], heard);
        Assert.Equal((QualitySettings_core.QualitySetting_core.HIGH, false),
            (QualitySettings_core.Instance.QualitySetting, keys.CustomKeyboardMapIsBeingUsed));
        FramesUntil(() => menus > 0);
        // The scene's factory counts its calls, so a reset that loaded the menu twice would show
        // here as 2.
        Assert.Equal(1, menus);

        void HearVolume(float volume) => heard.Add(volume);
        void HearFrames(bool isOn) => heard.Add(isOn);
    }
}
