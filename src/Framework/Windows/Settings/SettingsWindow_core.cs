using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The settings of any game. Every change counts at once; a new size of the interface shows when the window is left.</summary>
public partial class SettingsWindow_core : MainMenuWindowTemplate_core
{
    readonly List<SettingsPage> _pages = [];
    readonly List<Toggle> _tabs = [];
    ToggleGroup _tabGroup = null!;
    MainCanvasManager? mainCanvasManager;
    bool requireCanvasRefresh;

    public MainMenuWindowTemplate_core? languageSelectionWindow { get; set; }
    public ResolutionSettingsWindow_core? resolutionSettingsWindow { get; set; }

    /// <summary>Only games that let players choose their keys have one, and a way to it.</summary>
    public MainMenuWindowTemplate_core? keyBindingsWindow { get; set; }

    /// <summary>The largest scale, with which the interface is smallest.</summary>
    public float uiScaleMaximumModifier { get; set; } = 1.2f;

    Label languageNameLabel { get; set; } = null!;

    /// <summary>Only where the resolution can be chosen.</summary>
    Label? resolutionLabel { get; set; }

    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    ScaleRange Range => new(uiScaleMaximumModifier, mainCanvasManager is { } manager
        ? manager.minimalCustomHeight / manager.GetReferenceResolution(1, customHeight: false).Y
        : ScaleRange.SmallestWithoutCanvas);

    public virtual void OnLanguageButtonClicked() => Open(languageSelectionWindow);
    public virtual void onChangeResoultuionButtonClicked() => Open(resolutionSettingsWindow);
    public virtual void onHotKeysButtonClicked() => Open(keyBindingsWindow);

    /// <summary>Begins as on the first start. There is no button for it: a game that wants one adds it.</summary>
    public virtual void OnResetSettingsClicked()
    {
        Prefs.DeleteAll();
        QualitySettings_core.Instance.ResetQualitySetting();
        RewiredMovraInputManager.Instance.SetDefaultMaps();
        MainCanvasManager.RefreshAll();
        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false, Services.Get<ISystemsProvider_core>());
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
        updateControls();
        base.OnEnabled();
    }

    /// <summary>Shows what holds now, without changing anything.</summary>
    protected virtual void updateControls()
    {
        _pages.ForEach(page => page.Refresh());
        languageNameLabel.Words = Texts.Game.LanguageName;
        resolutionLabel?.Text = ResolutionSettingsWindow_core.getResolutionString(Devices.Graphics.Size);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        AnalyticsHelper_core.Instance.RefreshSettingsKeys();
    }

    // A game may have more to say of what it does with the data.
    protected virtual void onDiagnosticDataInfoButton() => CommonSettings.ErrorReports.Explain!();
    protected virtual void onAnalyticsDataInfoButton() => CommonSettings.UsageData.Explain!();

    void Open(MainMenuWindowTemplate_core? window)
    {
        if (window != null)
            switchToWindow(window, null);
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
