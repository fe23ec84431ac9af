using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Every change takes effect at once, and is kept.</summary>
public sealed partial class SettingsWindow : WindowWithCategories
{
    /// <summary>What the ends of the sliders for the picture stand for; everything can still be seen there.</summary>
    const float MostSaturation = 100, MostBrightness = 10, MostContrast = 40;

    readonly List<SettingsPage> _pages = [];
    Toggle? _fullScreen;
    Dropdown languageDropdown = null!;
    bool requireCanvasRefresh;

    MainCanvasManager? Canvas => Owner.GetInParents<MainCanvasManager>();

    static GlobalPrefs_core Core => GlobalPrefs_core.Instance;
    static GlobalPrefs Prefs => GlobalPrefs.Instance;
    static List<Language> Languages => LanguageManager.GetSupportedLangugages();

    /// <summary>Shows what is set now, without changing anything.</summary>
    public void RefreshValues()
    {
        _pages.ForEach(page => page.Refresh());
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
        // A key changes it as well.
        _fullScreen?.SetIsOnWithoutNotify(CommonSettings.FullScreen.Get());
        if (!Input.IsDown(MouseButton.Left))
            requestCanvasRefreshIfNeed();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        requestCanvasRefreshIfNeed();
        AnalyticsHelper_core.Instance.RefreshSettingsKeys();
    }

    void SetTextSize(float size)
    {
        CommonSettings.TextSize.Set(size);
        requireCanvasRefresh = true;
    }

    float GetSize(float value) => Canvas is { } canvas ? canvas.GetSize(ScalingHelper.getUIScaleFromNormalizedValue(value, canvas)) : value;

    void SetScale(float value)
    {
        Prefs.UIScalingNormalized = value;
        Core.UIScaleModifer = ScalingHelper.getUIScaleFromNormalizedValue(value, Canvas);
        requireCanvasRefresh = true;
    }

    void requestCanvasRefreshIfNeed()
    {
        if (requireCanvasRefresh)
            MainCanvasManager.RefreshAll();
        requireCanvasRefresh = false;
    }

    static void OnLanguageDropdownSelectedValueChanged(int index) => Core.Language = Languages[index];
}
