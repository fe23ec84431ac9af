using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Every change takes effect at once, and is kept.</summary>
public sealed partial class SettingsWindow : WindowWithCategories
{
    /// <summary>What the ends of the sliders for the picture stand for; everything can still be seen there.</summary>
    const float MostSaturation = 100, MostBrightness = 10, MostContrast = 40;

    Slider uiScalingSlider = null!, saturationSlider = null!, brightnessSlider = null!, contrastSlider = null!;
    Slider musicSlider = null!, soundFxSlider = null!, ambientSlider = null!;
    Toggle force60FPSToggle = null!, skipAnimationsToggle = null!, colorblindModeToggle = null!, cameraShake = null!;
    Toggle diagnosticDataToggle = null!, analyticsDataToggle = null!;
    Dropdown languageDropdown = null!;
    bool requireCanvasRefresh;

    static GlobalPrefs_core Core => GlobalPrefs_core.Instance;
    static GlobalPrefs Prefs => GlobalPrefs.Instance;
    static List<Language> Languages => LanguageManager.GetSupportedLangugages();

    /// <summary>Shows what is set now, without changing anything.</summary>
    public void RefreshValues()
    {
        musicSlider.SetValueWithoutNotify(Core.MusicVolume);
        soundFxSlider.SetValueWithoutNotify(Core.SoundFxVolume);
        ambientSlider.SetValueWithoutNotify(Prefs.AmbientVolume);
        uiScalingSlider.SetValueWithoutNotify(Prefs.UIScalingNormalized);
        saturationSlider.SetValueWithoutNotify(Prefs.Saturation / MostSaturation);
        brightnessSlider.SetValueWithoutNotify(Prefs.Brightness / MostBrightness);
        contrastSlider.SetValueWithoutNotify(Prefs.Contrast / MostContrast);
        force60FPSToggle.SetIsOnWithoutNotify(Core.Force60FPS);
        skipAnimationsToggle.SetIsOnWithoutNotify(Core.SkipOppnentsAnimations);
        colorblindModeToggle.SetIsOnWithoutNotify(Core.ColorblindModeOn);
        cameraShake.SetIsOnWithoutNotify(Prefs.CameraShakeOn);
        diagnosticDataToggle.SetIsOnWithoutNotify(Core.SendDiagnosticData);
        analyticsDataToggle.SetIsOnWithoutNotify(Core.SendAnalyticsData);
        languageDropdown.SetValueWithoutNotify(Languages.IndexOf(Core.Language));
    }

    protected override void OnEnabled()
    {
        RefreshValues();
        base.OnEnabled();
    }

    /// <summary>While the slider is dragged the window must not change its size under the pointer.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!Input.IsDown(MouseButton.Left))
            requestCanvasRefreshIfNeed();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        requestCanvasRefreshIfNeed();
        AnalyticsHelper_core.Instance.RefreshSettingsKeys();
    }

    void SetScale(float value)
    {
        Prefs.UIScalingNormalized = value;
        Core.UIScaleModifer = ScalingHelper.getUIScaleFromNormalizedValue(value, Owner.GetInParents<MainCanvasManager>());
        requireCanvasRefresh = true;
    }

    void requestCanvasRefreshIfNeed()
    {
        if (!requireCanvasRefresh)
            return;
        requireCanvasRefresh = false;
        foreach (var manager in Scenes.FindAll<MainCanvasManager>(inactive: true))
            manager.RequestRefresh();
    }

    static void SetErrorReports(bool isOn)
    {
        Core.SendDiagnosticData = isOn;
        AnalyticsHelper_core.Instance.UpdateAnalytiscAndDiagnosticPermissions();
    }

    static void SetUsageData(bool isOn)
    {
        Core.SendAnalyticsData = isOn;
        AnalyticsHelper_core.Instance.UpdateAnalytiscAndDiagnosticPermissions();
    }

    static void OnLanguageDropdownSelectedValueChanged(int index) => Core.Language = Languages[index];
}
