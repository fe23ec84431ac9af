/*
 * Lays out the settings window: a frame at the side, four tabs with a page each, and a footer with
 * the way back and the language button. Build adds the window component first, because the rows
 * call its methods and read its Range, and then fills the pages that AddPage returns. AddPage can
 * also be called later for further tabs, since it lays all of them out anew each time.
 */
using Movra.Logic;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews;

public partial class SettingsWindow_core
{
    public static SettingsWindow_core Build(SceneObject stage) => Build<SettingsWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : SettingsWindow_core, new()
    {
        var frame = AtTheSide(stage, Texts.MainMenu.Settings);
        var settings = frame.Transform.Parent!.Owner.Add<T>();
        // AddPage takes its frame from this group's owner, so it must be set before the first
        // page.
        settings._tabGroup = frame.Add<ToggleGroup>();

        var sound = settings.AddPage(Texts.MainMenu.Settings_Sound);
        sound.Add(CommonSettings.Music);
        sound.Add(CommonSettings.SoundFx);

        var picture = settings.AddPage(Texts.MainMenu.Settings_Picture);
        // With no scale stored the slider stands at 1. Without a canvas manager the share beside
        // it is the bare position.
        picture.Add(new SliderSetting("Search", Texts.MainMenu.Settings_Size,
            () => Prefs.IsUIScaleModiferSet ? settings.Range.PositionOf(Prefs.UIScaleModifer) : 1, settings.SetScale,
            Meaning: position => settings.mainCanvasManager?.GetSize(settings.Range.At(position)) ?? position));
        // The copy goes through SetTextSize, which calls the shared setting's own Set and then
        // notes that the canvas needs a refresh on the way back.
        picture.Add(CommonSettings.TextSize with { Set = settings.SetTextSize });
        if (!Devices.Display.IsHandheld)
            settings.resolutionLabel = picture.AddWay("Screen", Texts.MainMenu.Settings_Resolution, settings.onChangeResoultuionButtonClicked);
        picture.Add(CommonSettings.Frames);
        picture.Add(CommonSettings.ColourBlind);

        var comfort = settings.AddPage(Texts.MainMenu.Settings_Ease);
        comfort.Add(CommonSettings.SkipAnimations);
        comfort.Add(CommonSettings.FollowOthers);
        if (!PlatformVerifier.IsMobilePlatform && !PlatformVerifier.IsCurrentPlatformSteamdeck)
            comfort.Add(CommonSettings.MapBorderScrolling);
        comfort.Add(CommonSettings.BetaContent);

        var data = settings.AddPage(Texts.MainMenu.Settings_Data);
        // The info methods are virtual, so a game's override is what the button runs.
        data.Add(CommonSettings.ErrorReports with { Explain = settings.onDiagnosticDataInfoButton });
        data.Add(CommonSettings.UsageData with { Explain = settings.onAnalyticsDataInfoButton });

        settings.backButton = Back(frame);
        // Whoever can't read the window still finds the globe.
        Ui.Sign(frame, "Language", Colours.Amber).At(Left + 250, Height - 84, 34, 34);
        var language = Ui.Button(frame, "-", settings.OnLanguageButtonClicked, sign: "ic_next", height: FooterHeight)
            .At(Left + 294, Height - 90, Inner - 294, FooterHeight);
        language.Owner.Get<HorizontalGroup>()!.Reverse = true;
        settings.languageNameLabel = language.Owner.GetInChildren<Label>(inactive: true)!;
        return settings;
    }

    /// <summary>One more tab, for what only this game has to set.</summary>
    public SettingsPage AddPage(Text name)
    {
        const float gap = 8;
        var (frame, isFirst) = (_tabGroup.Owner, _pages.Count == 0);
        var content = Ui.Node(frame, $"{name}").At(Left, 188, Inner, 300);
        content.SetActive(isFirst);
        var tab = Ui.Choice(frame, name, _tabGroup, isFirst, 42);
        tab.ValueChanged.Bind(content.SetActive);
        _tabs.Add(tab);
        // The added gap makes the last tab end exactly at Left + Inner. Were Inner 600, four tabs
        // would have a step of 152 and a width of 144, and the last would run from 456 to 600.
        var step = (Inner + gap) / _tabs.Count;
        for (var i = 0; i < _tabs.Count; i++)
            _tabs[i].At(Left + i * step, 122, step - gap, 42);
        var page = new SettingsPage(content);
        _pages.Add(page);
        return page;
    }
}
