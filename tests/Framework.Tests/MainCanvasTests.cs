/*
 * Checks how MainCanvasManager turns the size and density of a screen into a reference resolution,
 * a breakpoint and the space its panels leave free. A test sets up the fake graphics and display,
 * which the engine reads through the static Devices, and then calls Build for a screen that
 * carries the manager. Frames gives the manager time to notice a change and raise its events, so a
 * new size shows up in the results only after some frames have run.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

public sealed class MainCanvasTests : EngineTest
{
    readonly PlayerFiles _files = new();
    readonly NoDisplay _display = new();
    readonly NoGraphics _graphics = new();

    public MainCanvasTests() => (Devices.Display, Devices.Graphics) = (_display, _graphics);

    /// <summary>
    /// Devices is static and outlives the test, so a size or density set here would reach the next
    /// one if these fakes stayed in place.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        (Devices.Display, Devices.Graphics) = (new NoDisplay(), new NoGraphics());
        _files.Dispose();
    }

    [Theory]
    [InlineData(true, 2160, 1080, 5, 1, 700)]
    [InlineData(true, 2160, 1080, 5, 0.8, 700)]
    [InlineData(true, 2160, 1080, 8, 1, 840)]
    [InlineData(true, 2160, 1080, 8, 1.2, 1008)]
    [InlineData(true, 2160, 1080, 13, 1, 1080)]
    [InlineData(false, 1920, 1080, 22.9456, 1, 1125)] // 96 dots per inch
    [InlineData(false, 3840, 2160, 22.0291, 1, 1350)] // 200
    [InlineData(false, 1600, 900, 0, 1, 1080)]
    public void Inches_decide_how_much_there_is_room_for(bool isHandheld, int width, int height, float inches, float scale, float expected)
    {
        _graphics.Size = (width, height);
        _display.IsHandheld = isHandheld;
        // The density is worked back from the diagonal: 1920 by 1080 is about 2203 pixels from
        // corner to corner, which over 22.9456 inches gives 96. Zero inches hands over a density
        // of 0 instead of an infinite one.
        _display.DotsPerInch = inches == 0 ? 0 : new Vector2(width, height).Length() / inches;
        var resolution = Build().GetReferenceResolution(scale, customHeight: false);
        Assert.Equal(expected, resolution.Y, 0.1f);
        // The width has to keep the shape of the screen: 700 high on 2160 by 1080 means 1400 wide.
        Assert.Equal(expected * width / height, resolution.X, 0.2f);
    }

    [Fact]
    public void A_new_size_of_the_window_is_told_before_the_breakpoint_and_only_what_changed()
    {
        _graphics.Size = (1280, 720);
        var told = new List<string>();
        var manager = Build();
        manager.OnMainCanvasReferenceResolutionChanged += sender => told.Add($"{sender.ReferenceResolution.Y}");
        manager.OnScreenBreakpointChanged += type => told.Add($"{type}");
        Frames(3);
        Assert.Equal(["Small"], told);
        manager.RequestRefresh();
        Frames(2);
        _graphics.Size = (1360, 768);
        Frames(2);
        _graphics.Size = (1920, 1080);
        Frames(2);
        // The first size raises just the breakpoint, and a refresh without a change raises
        // nothing. 1360 by 768 gives a height of 800 but is still Small, so one entry is added.
        // 1920 by 1080 changes both, and 1125 must come before Regular.
        Assert.Equal(["Small", "800", "1125", "Regular"], told);
    }

    /// <summary>
    /// A rule takes hold by shape: 2048 by 1536 is 4 to 3, while 1920 by 1080 isn't and stays
    /// Regular. 1440 by 960 and 1800 by 1200 are both 3 to 2, so there the size decides. An upright
    /// 1080 by 1920 isn't caught by the rule for 3 to 2 or less.
    /// </summary>
    [Theory]
    [InlineData(BreakpointRuleType.AlwaysTreatAsSmallScreen, AspectRatioAndResolutionType.AspectRatio4To3, 2048, 1536, ScreenSizeType.Small)]
    [InlineData(BreakpointRuleType.AlwaysTreatAsSmallScreen, AspectRatioAndResolutionType.AspectRatio4To3, 1920, 1080, ScreenSizeType.Regular)]
    [InlineData(BreakpointRuleType.SetAlternativeBreakpoint, AspectRatioAndResolutionType.AspectRatio3To2OrLess, 1440, 960, ScreenSizeType.Small)]
    [InlineData(BreakpointRuleType.SetAlternativeBreakpoint, AspectRatioAndResolutionType.AspectRatio3To2OrLess, 1800, 1200, ScreenSizeType.Regular)]
    [InlineData(BreakpointRuleType.AlwaysTreatAsSmallScreen, AspectRatioAndResolutionType.AspectRatio3To2OrLess, 1080, 1920, ScreenSizeType.Regular)]
    public void Rules_make_screens_of_some_shapes_small(BreakpointRuleType rule, AspectRatioAndResolutionType shape, int width, int height,
        ScreenSizeType expected)
    {
        GlobalPrefs_core.Instance.UIScaleModifer = 1;
        _graphics.Size = (width, height);
        var manager = Build();
        (manager.checkForLocalBreakpointRules, manager.breakpointLocalSpecialRuleStructs) = (CheckForBreakpointRules.Check, [new(rule, shape)]);
        Frames(2);
        Assert.Equal(expected, manager.CurrentScreenSizeType);
    }

    [Fact]
    public void Panels_cover_the_edges_of_the_canvas()
    {
        var manager = Build();
        manager.leftPanel = Panel(manager, manager.ReferenceResolution.X / 4, 10);
        manager.uppertPanel = Panel(manager, 10, manager.ReferenceResolution.Y / 10);
        Frames(1);
        var free = manager.VisibleScreenSpace;
        // A quarter of the width is taken at the left and a tenth of the height at the top, so the
        // free part starts at 0.25 and is 0.75 wide and 0.9 high. Y stays 0 because it counts from
        // the bottom.
        Assert.Equal((0.25f, 0f, 0.75f, 0.9f), (free.X, free.Y, free.Width, free.Height));
    }

    [Fact]
    public void A_canvas_that_was_hidden_at_first_knows_its_room_when_it_is_shown()
    {
        var manager = Build();
        manager.Owner.SetActive(false);
        Frames(3);
        var told = new List<ScreenSizeType>();
        manager.OnScreenBreakpointChanged += told.Add;
        // The values of the tuple below are stored from left to right, so the manager is switched
        // off and on again. Even so, the breakpoint may be told just once.
        manager.Owner.SetActive(true);
        (manager.Enabled, manager.Enabled) = (false, true);
        Frames(3);
        Assert.NotEqual(ScreenSizeType.Unknown, Assert.Single(told));
    }

    static RectTransform Panel(MainCanvasManager manager, float width, float height) =>
        Ui.Node(manager.Owner, "Panel").Rect.Place(0, 0, 0, 0, width, height);

    static MainCanvasManager Build()
    {
        var screen = Ui.Screen("Screen");
        return screen.Add<MainCanvasManager>(it => (it.canvasRectTransform, it.canvasScaler) = (screen.Rect, screen.Get<CanvasScaler>()!));
    }
}
