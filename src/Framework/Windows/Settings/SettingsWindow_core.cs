using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The settings of any game. Every change counts at once; a new size of the interface shows when the window is left.</summary>
public sealed partial class SettingsWindow_core : MainMenuWindowTemplate_core
{
    readonly List<SettingsPage> _pages = [];
    MainCanvasManager? mainCanvasManager;
    bool requireCanvasRefresh;

    public MainMenuWindowTemplate_core? languageSelectionWindow { get; set; }
    public ResolutionSettingsWindow_core? resolutionSettingsWindow { get; set; }

    /// <summary>The largest scale, with which the interface is smallest.</summary>
    public float uiScaleMaximumModifier { get; set; } = 1.2f;

    Label languageNameLabel { get; set; } = null!;

    /// <summary>Only where the resolution can be chosen.</summary>
    Label? resolutionLabel { get; set; }

    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    ScaleRange Range => new(uiScaleMaximumModifier, mainCanvasManager is { } manager
        ? manager.minimalCustomHeight / manager.GetReferenceResolution(1, customHeight: false).Y
        : ScaleRange.SmallestWithoutCanvas);

    public void OnLanguageButtonClicked()
    {
        if (languageSelectionWindow != null)
            switchToWindow(languageSelectionWindow, null);
    }

    public void onChangeResoultuionButtonClicked()
    {
        if (resolutionSettingsWindow != null)
            switchToWindow(resolutionSettingsWindow, null);
    }

    public override void OnBackButtonClicked()
    {
        base.OnBackButtonClicked();
        if (requireCanvasRefresh)
            MainCanvasManager.RefreshAll();
        requireCanvasRefresh = false;
    }

    protected override void OnCreated()
    {
        mainCanvasManager = Owner.GetInParents<MainCanvasManager>();
        base.OnCreated();
    }

    protected override void OnEnabled()
    {
        _pages.ForEach(page => page.Refresh());
        languageNameLabel.Words = Texts.Game.LanguageName;
        resolutionLabel?.Text = ResolutionSettingsWindow_core.getResolutionString(Devices.Graphics.Size);
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        AnalyticsHelper_core.Instance.RefreshSettingsKeys();
    }

    void SetScale(float position)
    {
        Prefs.UIScaleModifer = Range.At(position);
        requireCanvasRefresh = true;
    }

    void SetTextSize(float size)
    {
        CommonSettings.TextSize.Set(size);
        requireCanvasRefresh = true;
    }
}
