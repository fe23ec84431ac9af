using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Core.Support;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>What follows the room on its canvas. A unit is a pixel, until the window gets another size.</summary>
public sealed class LayoutMemberTests : EngineTest
{
    readonly PlayerFiles _files = new();
    readonly NoDisplay _display = new() { DotsPerInch = 100 };
    readonly NoGraphics _graphics = new(1280, 800);
    readonly SceneObject _screen;

    public LayoutMemberTests()
    {
        (Devices.Display, Devices.Graphics) = (_display, _graphics);
        GlobalPrefs_core.Instance.UIScaleModifer = 1;
        _screen = Ui.Screen("Screen");
        _screen.Add<MainCanvasManager>(it => (it.canvasRectTransform, it.canvasScaler) = (_screen.Rect, _screen.Get<CanvasScaler>()!));
    }

    MainCanvasManager Manager => _screen.Get<MainCanvasManager>()!;

    public override void Dispose()
    {
        base.Dispose();
        (Devices.Display, Devices.Graphics) = (new NoDisplay(), new NoGraphics());
        _files.Dispose();
    }

    [Fact]
    public void Members_show_what_fits_the_room_also_after_they_were_hidden()
    {
        var (small, regular) = (Box(10, 10), Box(300, 40));
        var onlySmall = Box(1, 1);
        onlySmall.Add<EnableOnBreakpoint_core>();
        var box = Box(1, 1);
        box.Add<SwitchRectTransformValuesOnBreakpoint_core>(it => (it.smallRectTransform, it.regularRectTransform) = (small.Rect, regular.Rect));
        var label = Ui.Text(_screen, "text", 10);
        label.Owner.Add<SwitchTextSizeOnBreakpoint_core>();
        Frames(3);
        Assert.Equal((true, 10f, 21f), (onlySmall.ActiveSelf, box.Rect.Width, label.Size));

        box.SetActive(false);
        Resize(1600, 1000);
        box.SetActive(true);
        Assert.Equal((false, 300f, 24f), (onlySmall.ActiveSelf, box.Rect.Width, label.Size));
        Resize(1280, 800);
        Assert.Equal((true, 10f, 21f), (onlySmall.ActiveSelf, box.Rect.Width, label.Size));
    }

    [Fact]
    public void The_first_record_for_a_breakpoint_counts_and_the_rest_stays()
    {
        var element = Box(1, 1).Add<LayoutElement>(it => it.MinHeight = 7);
        element.Owner.Add<LayoutElementBreakpointController_core>(it => it.Records =
            [(ScreenSizeType.Regular, new(true, 1)), (ScreenSizeType.Small, new(false, 2)), (ScreenSizeType.Small, new(true, 3))]);
        Frames(3);
        Assert.Equal((false, 2f, 7f), (element.IgnoreLayout, element.MinWidth, element.MinHeight));
    }

    [Theory]
    [InlineData(ScreenOrientation.Portrait, 50, 40, 1150, 740)]
    [InlineData(ScreenOrientation.LandscapeLeft, 50, 0, 1202, 780)] // The inset at the right keeps 35 %.
    [InlineData(ScreenOrientation.LandscapeRight, 17.5f, 0, 1182.5f, 780)]
    public void The_safe_area_leaves_out_the_notch(ScreenOrientation orientation, float x, float y, float width, float height)
    {
        (_display.Orientation, _display.SafeArea) = (orientation, new Area(50, 40, 1150, 740));
        var area = Ui.Node(_screen, "Safe");
        area.Add<SafeAreaHelper>(it => (it.mainCanvasManager, it.safeAreaTransform) = (Manager, area.Rect));
        Frames(2);
        var at = area.Rect.AnchoredPosition;
        Assert.Equal((x, y, width, height), (at.X, at.Y, area.Rect.Width, area.Rect.Height));

        var edge = Ui.Node(area, "Edge");
        edge.Add<StretchToScreenEdge>(it => it.stretchAligment = StretchAligment.ALL_FOUR_SIDES);
        Frames(3);
        Assert.Equal((0f, 0f, 1280f, 800f), (edge.Rect.ToWorld(0, 0).X, edge.Rect.ToWorld(0, 0).Y, edge.Rect.Width, edge.Rect.Height));
    }

    [Fact]
    public void A_background_covers_its_canvas()
    {
        var picture = Box(1000, 500);
        var fill = picture.Add<ScaleToFillParentCanvas>();
        Frames(2);
        Assert.True(fill.InitialFillIsDone);
        Assert.Equal(1.61f, picture.Transform.LocalScale.X, 1e-4f);
    }

    [Theory]
    [InlineData(RectFitter_core.FitType.FlatWidth, 200, 100)]
    [InlineData(RectFitter_core.FitType.PercentageHeight, 800, 400)]
    [InlineData(RectFitter_core.FitType.PercentageWidthAndHeight, 256, 400)]
    [InlineData(RectFitter_core.FitType.PercentageWidthWithFlatMin, 256, 128)]
    [InlineData(RectFitter_core.FitType.PercentageWidthWithFlatMax, 200, 100)]
    [InlineData(RectFitter_core.FitType.Invalid, 100, 50)]
    public void A_rectangle_is_fitted_by_size_or_by_scale(RectFitter_core.FitType type, float width, float height)
    {
        foreach (var mode in Enum.GetValues<RectFitter_core.Mode>())
        {
            var box = Box(100, 50);
            box.Add<RectFitter_core>(it =>
            {
                (it.transformToFit, it.fitType, it.mode, it.preserveAspect) = (box.Rect, type, mode, true);
                (it.flatWidth, it.percentageWidth01, it.percentageHeight01) = (200, 0.2f, 0.5f);
            });
            Frames(2);
            var seen = box.Rect.Size * new Vector2(box.Rect.LocalScale.X, box.Rect.LocalScale.Y);
            Assert.Equal((width, height), (MathF.Round(seen.X, 2), MathF.Round(seen.Y, 2)));
        }
    }

    [Fact]
    public void Sizes_in_a_group_are_shares_of_the_canvas_up_to_a_limit()
    {
        var element = Box(1, 1).Add<LayoutElement>();
        element.Owner.Add<LayoutElementDynamicPercentageAdjuster_core>(it =>
            (it.minWidth, it.preferedHeight, it.maximumWidth) = (new(0.25f, 20), new(0.5f), 300));
        Assert.Equal((320f, 400f, -1f), (element.MinWidth, element.PreferredHeight, element.PreferredWidth));
        Resize(1600, 1000);
        Assert.Equal((320f, 500f), (element.MinWidth, element.PreferredHeight));
    }

    [Fact]
    public void Children_stand_at_shares_of_the_height()
    {
        var column = Box(100, 1000);
        var children = Enumerable.Range(0, 3).Select(_ => Box(50, 20, column).Rect).ToList();
        column.Add<PercentageBasedLayouter_core>(it => (it.percentagePaddingTop, it.percentageDistanceBetweenElements) = (0.1f, 0.2f))
            .RefreshLayout();
        Assert.Equal([0.9f, 0.7f, 0.5f], children.Select(child => MathF.Round(child.AnchorMin.Y, 3)));
        Assert.All(children, child => Assert.Equal(20, child.Height, 1e-3f));
    }

    [Fact]
    public void A_row_asks_for_no_more_than_its_limit()
    {
        var row = Box(1000, 10);
        var group = row.Add<HorizontalLayoutGroupMaxSize_core>();
        Ui.Node(row, "Wide").Sized(700, 20);
        Assert.Equal(700, group.PreferredSize(Axis.Horizontal));
        group.m_maxWidth = 500;
        Assert.Equal((500, 20), (group.PreferredSize(Axis.Horizontal), group.PreferredSize(Axis.Vertical)));
    }

    [Fact]
    public void What_was_given_back_is_given_out_again()
    {
        var pool = new ObjectPooler_Core<LayoutElement>(parent => Ui.Node(parent, "Copy").Add<LayoutElement>(), _screen);
        var (first, second) = (pool.Get(), pool.Get());
        pool.Return(first);
        Assert.NotSame(first, second);
        Assert.Same(first, pool.Get());
        Assert.NotSame(second, pool.Get());
    }

    [Fact]
    public void The_last_fade_that_is_asked_for_counts()
    {
        var group = Box(1, 1).Add<CanvasGroup>();
        var ends = new List<string>();
        Routines.Run(iTweenUI.FadeCanvasGroupToAlpha(group, 0, 1, onFinished: () => ends.Add("out")));
        Frames(20);
        Assert.Equal(0.6f, group.Alpha, 0.05f);
        Routines.Run(iTweenUI.FadeCanvasGroupToAlpha(group, 1, 0.2f, onFinished: () => ends.Add("in")));
        Frames(60);
        Assert.Equal((1f, "in, out"), (group.Alpha, string.Join(", ", ends)));
        Routines.Run(iTweenUI.FadeCanvasGroupToAlpha(group, 1, 5, onFinished: () => ends.Add("at once")));
        Assert.Equal("at once", ends[^1]);
    }

    void Resize(int width, int height)
    {
        _graphics.Size = (width, height);
        Frames(3);
    }

    SceneObject Box(float width, float height, SceneObject? parent = null)
    {
        var box = Ui.Node(parent ?? _screen, "Box");
        box.Rect.Place(0.5f, 0.5f, 0, 0, width, height);
        return box;
    }
}
