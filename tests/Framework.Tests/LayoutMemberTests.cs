/*
 * Checks components that derive size, position, scale or spacing from the canvas, which measures
 * 1280 by 800 until Resize changes it. Each test builds boxes, configures the component in the Add
 * callback, lets it work through frames or a direct refresh, and compares the result with figures
 * worked out from the canvas. Some components react to Resize by themselves, while others are
 * refreshed by hand.
 */
using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>What follows the room on its canvas.</summary>
public sealed class LayoutMemberTests : RoomTest
{
    /// <summary>
    /// The area leaves insets of 50 at the left, 80 at the right, 40 at the low y side and 20 at
    /// the high one. Portrait keeps them all. Both landscape cases drop the 40, so the height is
    /// 800 - 20 = 780. LandscapeLeft cuts the right inset to 28, giving 1280 - 50 - 28 = 1202.
    /// LandscapeRight cuts the left one to 17.5, giving 1280 - 17.5 - 80 = 1182.5.
    /// </summary>
    [Theory]
    [InlineData(ScreenOrientation.Portrait, 50, 40, 1150, 740)]
    [InlineData(ScreenOrientation.LandscapeLeft, 50, 0, 1202, 780)] // The inset at the right keeps 35 %.
    [InlineData(ScreenOrientation.LandscapeRight, 17.5f, 0, 1182.5f, 780)]
    public void The_safe_area_leaves_out_the_notch(ScreenOrientation orientation, float x, float y, float width, float height)
    {
        (Display.Orientation, Display.SafeArea) = (orientation, new Area(50, 40, 1150, 740));
        var area = Ui.Node(Screen, "Safe");
        area.Add<SafeAreaHelper>(it => (it.mainCanvasManager, it.safeAreaTransform) = (Manager, area.Rect));
        Frames(2);
        var at = area.Rect.AnchoredPosition;
        Assert.Equal((x, y, width, height), (at.X, at.Y, area.Rect.Width, area.Rect.Height));

        var edge = Ui.Node(area, "Edge");
        // Although its parent is the narrowed safe area, this child has to reach the edges of the
        // full canvas.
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
        // Covering takes the larger ratio: 1280 / 1000 is 1.28 and 800 / 500 is 1.6. Another 0.01
        // comes on top.
        Assert.Equal(1.61f, picture.Transform.LocalScale.X, 1e-4f);
    }

    [Fact]
    public void Nobody_waits_for_a_background_that_was_hidden_as_it_began()
    {
        var picture = Box(1000, 500);
        var fill = picture.Add<ScaleToFillParentCanvas>();
        Routines.Run(HideInFirstFrame());
        Frames(2);
        picture.SetActive(true);
        Frames(2);
        Assert.True(fill.InitialFillIsDone);

        IEnumerator HideInFirstFrame()
        {
            // Letting one step pass hides the picture after its fill has begun but before the two
            // frames are over. After it is shown again the flag must still become true, or whoever
            // waits for it would wait forever.
            yield return null;
            picture.SetActive(false);
        }
    }

    /// <summary>
    /// The box is 100 by 50, the flat width 200, and the shares give 256 of the width and 400 of
    /// the height. With one side given, the other follows the 2:1 shape: height 400 makes width
    /// 800. With both given the shape is ignored. FlatMin takes the larger of 256 and 200, FlatMax
    /// the smaller, and Invalid leaves the box alone.
    /// </summary>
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
            // Size times scale is what is seen, so one expectation serves modes that change either
            // of them.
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
        // A quarter of 1280 is 320, which the maximum cuts to 300 before the 20 is added. At 1600
        // the share of 400 is cut in the same way, so 320 stays while the height grows to 500.
        // PreferredWidth was not configured and remains -1.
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
        // The first child stands 0.1 below the top, at 0.9, and each next one 0.2 lower. Moving
        // the anchors must not change the height of 20.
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
        // Without a limit the full 700 is asked for. The limit touches the width only, so the
        // height remains that of the child.
        group.m_maxWidth = 500;
        Assert.Equal((500, 20), (group.PreferredSize(Axis.Horizontal), group.PreferredSize(Axis.Vertical)));
    }

    [Fact]
    public void Children_stand_closer_the_more_there_are()
    {
        var row = Builders.Build(() =>
        {
            var row = Ui.Row(Screen, "Row");
            row.Add<SetLayoutGroupSpacingAndPaddingByChildCount_core>(it =>
                (it.layoutGroup, it.spacingCurve, it.paddings) =
                (row.Get<HorizontalGroup>(), count => 10 - count, new(Left: count => count + 0.9f)));
            // The first child is inactive and doesn't count. Three remain: spacing is 10 - 3 = 7,
            // the left padding 3.9 is cut to 3, and the right one has no curve and stays 0.
            for (var i = 0; i < 4; i++)
                Ui.Node(row, "Child").Sized(10, 10).SetActive(i > 0);
            return row;
        });
        var group = row.Get<HorizontalGroup>()!;
        Assert.Equal((7f, 3f, 0f), (group.Spacing, group.Padding.Left, group.Padding.Right));
    }

    [Fact]
    public void Scales_shapes_and_cells_follow_their_canvas()
    {
        var told = Ui.Text(Screen, "text", 10).Owner.Add<SwitchTextSizeOnBreakpoint_core>();
        var scaled = Box(10, 10);
        scaled.Add<ScaleRectTransformWithScreenSize_core>(it => it.toNotifyOnChange = [told]);
        var shaped = Box(300, 10);
        shaped.Add<PreserveAspectRatio_core>(it => it.aspectRatio = 2);
        var grid = Box(10, 10).Add<GridGroup>(it => it.CellSize = new(5000, 70));
        grid.Owner.Add<GridLayoutCellSizeDynamicAdjuster_core>(it => it.cellSizeX = 5000);
        Frames(2);
        // The height is 300 / 2 = 150, and the cell width of 5000 is held to the canvas width
        // while its height of 70 is kept.
        Assert.Equal((2f, 150f, new Vector2(1280, 70)), (scaled.Transform.LocalScale.X, shaped.Rect.Height, grid.CellSize));
        Resize(1600, 1000);
        // The scale is refreshed by hand because no frame passes after Resize. The grid has to
        // follow without such a call.
        scaled.Get<ScaleRectTransformWithScreenSize_core>()!.Refresh();
        Assert.Equal((2.5f, new Vector2(1600, 70)), (scaled.Transform.LocalScale.X, grid.CellSize));
    }
}
