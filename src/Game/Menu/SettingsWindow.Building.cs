using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

public sealed partial class SettingsWindow
{
    const float Width = 700, Height = 590, Left = 50, Inner = 600;

    public static SettingsWindow Build(SceneObject stage)
    {
        var place = MenuLook.Sheet(stage, "Settings", side: 1);
        var window = MenuLook.Window(place, Texts.MainMenu.Settings, 1280 - 48 - Width, 60, Width, Height);
        var settings = place.Add<SettingsWindow>();
        var group = window.Add<ToggleGroup>();

        var sound = AddTab(Texts.MainMenu.Settings_Sound);
        sound.Add(CommonSettings.Music);
        sound.Add(CommonSettings.SoundFx);
        sound.Add(new SliderSetting("Ambient", Texts.MainMenu.Settings_Ambience, () => Prefs.AmbientVolume, value => Prefs.AmbientVolume = value));

        var picture = AddTab(Texts.MainMenu.Settings_Picture);
        picture.Add(Balance("Brightness", Texts.MainMenu.Settings_Brightness, MostBrightness,
            () => Prefs.Brightness, value => Prefs.Brightness = value));
        picture.Add(Balance("Contrast", Texts.MainMenu.Settings_Contrast, MostContrast,
            () => Prefs.Contrast, value => Prefs.Contrast = value));
        picture.Add(Balance("Saturation", Texts.MainMenu.Settings_Saturation, MostSaturation,
            () => Prefs.Saturation, value => Prefs.Saturation = value));
        if (!Devices.Display.IsHandheld)
            settings._fullScreen = picture.Add(CommonSettings.FullScreen);
        picture.Add(CommonSettings.Frames);

        var comfort = AddTab(Texts.MainMenu.Settings_Ease);
        comfort.Add(new SliderSetting("Search", Texts.MainMenu.Settings_Size, () => Prefs.UIScalingNormalized, settings.SetScale,
            Meaning: settings.GetSize));
        comfort.Add(CommonSettings.TextSize with { Set = settings.SetTextSize });
        comfort.Add(CommonSettings.SkipAnimations);
        comfort.Add(CommonSettings.ColourBlind);
        comfort.Add(new TickSetting(Texts.MainMenu.Settings_CameraShake, () => Prefs.CameraShakeOn, isOn => Prefs.CameraShakeOn = isOn));

        var data = AddTab(Texts.MainMenu.Settings_Data);
        data.Add(CommonSettings.ErrorReports);
        data.Add(CommonSettings.UsageData);

        // Whoever can't read the window still finds the globe.
        Ui.Sign(window, "Language", Colours.Amber).At(Left + 242, Height - 84, 34, 34);
        var names = Languages.Select(language => (Text)LanguageManager.GetLanguageNativeName(language)).ToList();
        settings.languageDropdown = Ui.Dropdown<SelectableDropdown>(window, names, 0, OnLanguageDropdownSelectedValueChanged)
            .At(Left + 304, Height - 90, Inner - 304, 46);
        settings.backButton = MenuLook.BackButton(window, Left, Height - 90, 210, 46);
        return settings;

        SettingsPage AddTab(Text name)
        {
            const float step = 152;
            var count = settings.settingsCategories.Count;
            var tab = Ui.Choice(window, name, group, count == 0, 42).At(Left + count * step, 122, 144, 42);
            var content = Ui.Node(window, $"{name}").At(Left, 188, Inner, 300);
            content.Add<CanvasGroup>();
            settings.settingsCategories.Add(new(tab, content));
            var page = new SettingsPage(content);
            settings._pages.Add(page);
            return page;
        }
    }

    /// <summary>From less to more, with nothing in the middle.</summary>
    static SliderSetting Balance([ContentName("art/UI/")] string sign, Text name, float most, Func<float> get, Action<float> set) =>
        new(sign, name, () => get() / most, value => set(value * most), Min: -1);
}
