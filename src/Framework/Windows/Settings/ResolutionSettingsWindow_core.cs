using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Where the player chooses how large the picture is, and whether it has a window. On the first start it leads on to the languages.</summary>
public partial class ResolutionSettingsWindow_core : MainMenuWindowTemplate_core
{
    const int MninimalResolutionHeight = 720, defaultWidth = 1920, defaultHeight = 1080;
    const float DefaultDPI = 120;

    List<(int Width, int Height)> _offered = [];
    protected Dropdown resolutionDropdown = null!;

    /// <summary>On for a window, off for the whole screen.</summary>
    protected Toggle modeToggle = null!;
    protected Button applyButton = null!;
    (int Resolution, bool IsWindow) _applied;

    public MainMenuWindowTemplate_core? languageSelectionWindow { get; set; }

    static IDisplay Display => Devices.Display;

    (int Resolution, bool IsWindow) Chosen => (resolutionDropdown.Value, modeToggle.IsOn);

    /// <summary>What the screen has room for. Sharp screens need more pixels for the same texts.</summary>
    public static List<(int Width, int Height)> GetLegalResolutions()
    {
        var lowest = MathF.Max(1, Display.DotsPerInch / DefaultDPI) * MninimalResolutionHeight;
        var all = Display.Resolutions;
        List<(int Width, int Height)> legal = [.. all.Where((size, i) => i == all.Count - 1 || size.Height >= MathF.Ceiling(lowest)).Distinct()];
        if (legal.Count > 0)
            return legal;
        const string message = "Lista rozdzieloczości jest pusta.";
        DebugLogger_core.LogError(message);
        if (GlobalPrefs_core.Instance.SendDiagnosticData)
            Scenes.FindAll<ILogsSender_core>().FirstOrDefault()?.SendLogToServer(message, FeedbackType.AutoLog, false, "", true);
        return [(defaultWidth, defaultHeight)];
    }

    public static string getResolutionString((int Width, int Height) size) => $"{size.Width}x{size.Height}";

    /// <summary>The next step of the first start.</summary>
    public override void OnConfirmButtonClicked()
    {
        onApplyButtonClicked();
        if (languageSelectionWindow != null)
            switchToWindow(languageSelectionWindow, null);
    }

    protected override void switchToWindow(MenuWindowBase target, IReadOnlyDictionary<string, object>? parameters)
    {
        base.switchToWindow(target, parameters);
        // There is no way back to what was the first step.
        target.SetPreviousWindow(null);
    }

    protected override void OnEnabled()
    {
        populateResolutionDropdown();
        selectCurrentResolutionDropdownItem();
        selectCurrentFullscreenModeForToggle();
        // Whoever has pulled at the edge of the window can still choose each size.
        _applied = Chosen with { Resolution = _offered.IndexOf(Devices.Graphics.Size) };
        updateButtonInteractability();
        var isFirstStart = !GlobalPrefs_core.Instance.IsAnyLanguageSet;
        confirmButton!.Owner.SetActive(isFirstStart);
        backButton!.Owner.SetActive(!isFirstStart);
        applyButton.Owner.SetActive(!isFirstStart);
        base.OnEnabled();
    }

    protected virtual void populateResolutionDropdown()
    {
        _offered = GetLegalResolutions();
        resolutionDropdown.Options = _offered.ConvertAll(size => (Text)getResolutionString(size));
    }

    protected virtual void selectCurrentResolutionDropdownItem()
    {
        var current = _offered.IndexOf(Devices.Graphics.Size);
        resolutionDropdown.SetValueWithoutNotify(current >= 0 ? current : _offered.Count - 1);
    }

    protected virtual void selectCurrentFullscreenModeForToggle() =>
        modeToggle.SetIsOnWithoutNotify(Display.Mode is ScreenMode.Windowed or ScreenMode.Maximized);

    /// <summary>What holds already can't be applied.</summary>
    protected virtual void updateButtonInteractability() => applyButton.Interactable = Chosen != _applied;

    protected virtual void onApplyButtonClicked()
    {
        _applied = Chosen;
        updateResolutionAndMode();
        updateButtonInteractability();
    }

    protected virtual void updateResolutionAndMode()
    {
        var (width, height) = getSelectedResolution();
        Display.Set(width, height, getSelectedFullScreenMode());
    }

    protected virtual (int Width, int Height) getSelectedResolution() => _offered[resolutionDropdown.Value];
    protected virtual ScreenMode getSelectedFullScreenMode() => modeToggle.IsOn ? ScreenMode.Windowed : ScreenMode.Borderless;
}
