using Movra.ControllersAndViews;
using Movra.Game.View;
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
        settings.musicSlider = sound.Slide("Music", Texts.MainMenu.Settings_Music, value => Core.MusicVolume = value);
        settings.soundFxSlider = sound.Slide("Sound", Texts.MainMenu.Settings_SoundFx, value => Core.SoundFxVolume = value);
        settings.ambientSlider = sound.Slide("Ambient", Texts.MainMenu.Settings_Ambience, value => Prefs.AmbientVolume = value);

        var picture = AddTab(Texts.MainMenu.Settings_Picture);
        settings.brightnessSlider = picture.Balance("Brightness", Texts.MainMenu.Settings_Brightness,
            value => Prefs.Brightness = value * MostBrightness);
        settings.contrastSlider = picture.Balance("Contrast", Texts.MainMenu.Settings_Contrast,
            value => Prefs.Contrast = value * MostContrast);
        settings.saturationSlider = picture.Balance("Saturation", Texts.MainMenu.Settings_Saturation,
            value => Prefs.Saturation = value * MostSaturation);
        settings.force60FPSToggle = picture.Tick(Texts.MainMenu.Settings_Frames, isOn => Core.Force60FPS = isOn);

        var comfort = AddTab(Texts.MainMenu.Settings_Ease);
        settings.uiScalingSlider = comfort.Slide("Search", Texts.MainMenu.Settings_Size, settings.SetScale);
        settings.skipAnimationsToggle = comfort.Tick(Texts.MainMenu.Settings_SkipAnimations, isOn => Core.SkipOppnentsAnimations = isOn);
        settings.colorblindModeToggle = comfort.Tick(Texts.MainMenu.Settings_ColourBlind, isOn => Core.ColorblindModeOn = isOn);
        settings.cameraShake = comfort.Tick(Texts.MainMenu.Settings_CameraShake, isOn => Prefs.CameraShakeOn = isOn);

        var data = AddTab(Texts.MainMenu.Settings_Data);
        settings.diagnosticDataToggle = data.Tick(Texts.Core.DataDiagnostics, SetErrorReports,
            PopUpWindowWithMessage_core.ShowDiagnosticDataInfoPopUp);
        settings.analyticsDataToggle = data.Tick(Texts.Core.DataAnalytics, SetUsageData,
            PopUpWindowWithMessage_core.ShowAnalyticscDataInfoPopUp);

        // Whoever can't read the window still finds the globe.
        Ui.Sign(window, "Language", Colours.Amber).At(Left + 250, Height - 84, 34, 34);
        var names = Languages.Select(language => (Text)LanguageManager.GetLanguageNativeName(language)).ToList();
        settings.languageDropdown = Ui.Dropdown(window, names, 0, OnLanguageDropdownSelectedValueChanged)
            .At(Left + 294, Height - 90, Inner - 294, 46);
        settings.backButton = MenuLook.BackButton(window, Left, Height - 90, 210, 46);
        return settings;

        Page AddTab(Text name)
        {
            const float step = 152;
            var count = settings.settingsCategories.Count;
            var tab = Ui.Choice(window, name, group, count == 0, 42).At(Left + count * step, 122, 144, 42);
            var content = Ui.Node(window, $"{name}").At(Left, 196, Inner, 290);
            content.Add<CanvasGroup>();
            settings.settingsCategories.Add(new(tab, content));
            return new Page(content);
        }
    }

    /// <summary>The settings of a tab, one below the other.</summary>
    sealed class Page(SceneObject content)
    {
        const float Slides = 70, Ticks = 62;

        float _top;

        public Slider Slide(string sign, Text name, Action<float> changed) => Slide(sign, name, 0, changed);

        /// <summary>From less to more, with nothing in the middle.</summary>
        public Slider Balance(string sign, Text name, Action<float> changed) => Slide(sign, name, -1, changed);

        public Toggle Tick(Text name, Action<bool> changed, Action? explain = null)
        {
            var toggle = Ui.CheckBox(content, name, false, changed).At(1, _top + 2, explain == null ? Inner : 520, 44);
            if (explain != null)
                Ui.Button(content, "", explain, PlateSet.Outline, "Info", 44).At(Inner - 56, _top + 2, 56, 44);
            _top += Ticks;
            return toggle;
        }

        Slider Slide(string sign, Text name, float min, Action<float> changed)
        {
            Ui.Sign(content, sign, Colours.PaperEdge).At(0, _top + 8, 32, 32);
            Ui.Text(content, name, 21).Shrinking(14, wrap: true).At(48, _top, 190, 48);
            var slider = Ui.Slider(content, min, 1, 0, changed).At(246, _top + 4, 274, 40);
            var value = MenuLook.Bold(content, "", 22, TextAlign.Right).At(530, _top, 70, 48);
            slider.Owner.Add<PercentageSlider>(it => (it._slider, it._text) = (slider, value));
            _top += Slides;
            return slider;
        }
    }
}
