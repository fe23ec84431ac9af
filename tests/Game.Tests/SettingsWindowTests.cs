/*
 * Works the settings window with the pointer and checks the state that lies beyond it, such as the
 * canvas measures, the label growth, the display mode and the colours. Open and OpenAll click a
 * tab, let it settle and hand back its controls, which a test then drags or clicks. Most of what
 * is changed is static or stored, so Dispose resets the label growth and the devices. Tests of
 * lasting values save or rebuild and then compare with what was set.
 */
using System.Numerics;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>What the player drags and ticks in the settings changes what it names.</summary>
public sealed class SettingsWindowTests : InterfaceTest
{
    readonly PlayerFiles _files = new(withContent: true);
    readonly SceneObject _screen;
    readonly SettingsWindow _settings;

    public SettingsWindowTests()
    {
        Devices.Graphics = new NoGraphics(1920, 1080);
        _screen = MainCanvasManager.BuildScreen("Windows");
        PopUpTemplates.Register();
        _settings = Builders.Build(() => SettingsWindow.Build(_screen));
        Frames(5);
    }

    /// <summary>
    /// Read afresh at each use, because the scaler's resolution changes in the course of a test.
    /// </summary>
    Vector2 Measures => _screen.Get<CanvasScaler>()!.ReferenceResolution;

    public override void Dispose()
    {
        // The label growth and the devices outlive the window; a growth of 1.4 left by one test
        // would enlarge the labels of the next.
        base.Dispose();
        (Label.Growth, Devices.Display) = (1, new NoDisplay());
        Devices.Graphics = new NoGraphics();
        _files.Dispose();
    }

    [Fact]
    public void The_size_of_the_interface_follows_the_slider_when_it_is_let_go_and_lasts()
    {
        Assert.Equal(720, Measures.Y);
        var slider = Open<Slider>(tab: 2, 0);
        // The slider is gripped at 0.9 of its width and dragged to 0.01. While the button is held
        // the height stays 720, and letting go applies the new scale: at 60% it is 720 / 0.6 =
        // 1200.
        MoveTo(slider.Rect.ToWorld(0.9f, 0.5f));
        Press();
        MoveTo(slider.Rect.ToWorld(0.01f, 0.5f));
        Assert.Equal(720, Measures.Y);
        Release();
        Frames(2);
        Assert.Equal(1200, Measures.Y, 1f);
        Assert.Contains("60%", _settings.Owner.GetAllInChildren<Label>().Select(label => label.Text));

        // After the reload, the second screen has to take its measures from what was stored.
        Preferences.Save();
        Preferences.Reload();
        var next = MainCanvasManager.BuildScreen("After a restart");
        Assert.Equal(Measures, next.Get<CanvasScaler>()!.ReferenceResolution);
    }

    [Fact]
    public void Texts_grow_where_there_is_room_and_last()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        var tick = Open<Toggle>(tab: 2, 0).Owner.GetInChildren<Label>()!;
        var (title, before) = (_settings.Owner.GetInChildren<Label>()!, tick.Setting.Size);
        var titleSize = title.Setting.Size;
        var slider = Open<Slider>(tab: 2, 1);
        MoveTo(slider.Rect.ToWorld(0.99f, 0.5f));
        Press();
        Release();
        Frames(2);
        // The tick's label has to grow by more than 30% yet still fit its own rectangle, while the
        // title must keep its size.
        Assert.True(tick.Setting.Size.Y > before.Y * 1.3f && tick.Setting.Size.Y <= tick.Rect.Height);
        Assert.Equal(titleSize, title.Setting.Size);
        // Growth is set back by hand, so the 1.4 below can only come from building the screen
        // anew.
        Label.Growth = 1;
        MainCanvasManager.BuildScreen("After a restart");
        Assert.Equal(1.4f, Label.Growth);
    }

    [Fact]
    public void The_whole_screen_is_a_tick_away_also_after_a_key_has_changed_it()
    {
        var tick = Open<Toggle>(tab: 1, 0);
        Click(tick);
        Assert.Equal(ScreenMode.Borderless, Devices.Display.Mode);
        // The mode changes without the window's help here, and the tick has one frame to catch up
        // with it.
        Devices.Display.ToggleFullScreen();
        Frames(1);
        Assert.False(tick.IsOn);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void Windows_stay_inside_at_every_size(int width, int height)
    {
        Devices.Graphics = new NoGraphics(width, height);
        foreach (var scale in (float[])[0, 1, 5])
        {
            // The scale is written past the slider, so the canvas must be asked to refresh, and
            // the corners are only measured after two more frames.
            GlobalPrefs_core.Instance.UIScaleModifer = scale;
            _screen.Get<MainCanvasManager>()!.RequestRefresh();
            Frames(2);
            var corners = _settings.Transform.Children[0].Owner.Rect.WorldCorners;
            Assert.All(corners, corner => Assert.True(corner.X >= 0 && corner.Y >= 0 && corner.X <= width && corner.Y <= height));
        }
    }

    [Fact]
    public void No_setting_lies_behind_the_buttons_below()
    {
        // Inactive controls are included, so that settings on tabs that are not open are measured
        // too.
        foreach (var (_, page) in _settings.settingsCategories)
            foreach (var setting in page.GetAllInChildren<Selectable>(inactive: true))
                Assert.True(BottomOf(setting.Rect) >= BottomOf(page.Rect));
    }

    [Fact]
    public void The_picture_changes_visibly_with_its_sliders()
    {
        new SceneObject("Picture").Add<PostprocessVolumeManager>();
        for (var i = 0; i < 3; i++)
        {
            var slider = Open<Slider>(tab: 1, i);
            MoveTo(slider.Rect.ToWorld(0.99f, 0.5f));
            Press();
            Release();
        }
        // Values are compared rounded, so an exposure of 0.98 would pass for 1.
        Assert.Equal((1, 40, 100), (MathF.Round(ColourPass.Exposure), MathF.Round(ColourPass.Contrast), MathF.Round(ColourPass.Saturation)));
    }

    [Fact]
    public void Dice_change_their_colours_for_the_colour_blind()
    {
        var usual = AdventurerColours.Of(0);
        var toggle = Open<Toggle>(tab: 2, 1);
        Click(toggle);
        Assert.NotEqual(usual, AdventurerColours.Of(0));
        Click(toggle);
        // The second click has to bring back exactly the colours of before, not just some other
        // set.
        Assert.Equal(usual, AdventurerColours.Of(0));
    }

    [Fact]
    public void Every_setting_is_found_again_as_it_was_left()
    {
        new SceneObject("Picture").Add<PostprocessVolumeManager>();
        // Runs on across the tabs, so each slider gets a place of its own: 0.18, 0.26, 0.34 and so
        // on. Mixed up sliders would then show. With steps of 0.08 there is room for eleven
        // sliders before the share passes 1.
        var share = 0.1f;
        for (var tab = 0; tab < _settings.settingsCategories.Count; tab++)
        {
            foreach (var slider in OpenAll<Slider>(tab))
            {
                MoveTo(slider.Rect.ToWorld(share += 0.08f, 0.5f));
                Press();
                Release();
                Frames(2);
            }
            OpenAll<Toggle>(tab).ForEach(Click);
        }
        var left = ValuesOf(_settings);
        Assert.Equal(left.Count, left.Keys.Distinct().Count());
        // The old window must be gone before the next is built, so that the values compared are
        // those the settings kept and not those of the old controls.
        _settings.Owner.DestroyNow();
        Assert.Equal(left, ValuesOf(Builders.Build(() => SettingsWindow.Build(_screen))));
    }

    /// <summary>
    /// Y grows upwards, so the lowest corner is the one with the smallest Y.
    /// </summary>
    static float BottomOf(RectTransform place) => place.WorldCorners.Min(corner => corner.Y);

    /// <summary>By tab and place.</summary>
    static Dictionary<(int Tab, string Kind, int Index), string> ValuesOf(SettingsWindow settings)
    {
        Frames(5);
        // The kind is part of the key because both counts start at 0 in each tab. Slider values
        // are kept to two decimals, so 0.504 and 0.496 count as equal.
        var values = new Dictionary<(int, string, int), string>();
        foreach (var (tab, (_, content)) in settings.settingsCategories.Index())
        {
            foreach (var (i, slider) in content.GetAllInChildren<Slider>(inactive: true).Index())
                values[(tab, "slider", i)] = $"{slider.Value:0.00}";
            foreach (var (i, toggle) in content.GetAllInChildren<Toggle>(inactive: true).Index())
                values[(tab, "tick", i)] = $"{toggle.IsOn}";
        }
        return values;
    }

    /// <summary>Opens a tab with the pointer and finds one of its settings.</summary>
    T Open<T>(int tab, int index) where T : Component => OpenAll<T>(tab)[index];

    /// <summary>
    /// The tab is clicked and given 30 frames before its controls are collected. Places count
    /// within one type, so slider 0 and toggle 0 of a tab are different controls.
    /// </summary>
    List<T> OpenAll<T>(int tab) where T : Component
    {
        var (toggle, content) = _settings.settingsCategories[tab];
        Click(toggle);
        Frames(30);
        return content.GetAllInChildren<T>();
    }

    void MoveTo(Vector3 place) => MoveTo(place.X, place.Y);
}
