/*
 * Checks how the interface changes between the Small and the Regular screen type. Most tests build
 * their members with Box, let some frames pass so that these take their first values, then call
 * Resize and read the values again. Here 1280 by 800 counts as small and 1600 by 1000 as regular.
 * The values to show come from sample rectangles, from lists of records by type or from places
 * saved earlier.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>What a small and a large screen show differently.</summary>
public sealed class BreakpointTests : RoomTest
{
    [Fact]
    public void Until_a_size_is_chosen_the_room_on_the_screen_counts_and_not_the_large_interface()
    {
        // A scale left in the preferences would count as a chosen size, so it has to go before the
        // screen is built.
        Preferences.DeleteKey("UiScaleModifer");
        Display.DotsPerInch = 96;
        var screen = MainCanvasManager.BuildScreen("Windows").Get<MainCanvasManager>()!;
        foreach (var (width, height, type) in ((int, int, ScreenSizeType)[])
            [(1280, 720, ScreenSizeType.Small), (1920, 1080, ScreenSizeType.Regular), (1280, 720, ScreenSizeType.Small)])
        {
            // The third size repeats the first, which shows that the type also changes back.
            Resize(width, height);
            Assert.Equal((type, 720), (screen.CurrentScreenSizeType, screen.ReferenceResolution.Y));
        }
        GlobalPrefs_core.Instance.UIScaleModifer = 1;
        MainCanvasManager.RefreshAll();
        Resize(1920, 1080);
        // The same window had a reference height of 720 above; it differs now only because a scale
        // has been chosen. The type stays Regular.
        Assert.Equal((ScreenSizeType.Regular, 1125f), (screen.CurrentScreenSizeType, screen.ReferenceResolution.Y));
    }

    [Fact]
    public void Members_show_what_fits_the_room_also_after_they_were_hidden()
    {
        var (small, regular) = (Box(10, 10), Box(300, 40));
        var onlySmall = Box(1, 1);
        onlySmall.Add<EnableOnBreakpoint_core>();
        var box = Box(1, 1);
        box.Add<SwitchRectTransformValuesOnBreakpoint_core>(it => (it.smallRectTransform, it.regularRectTransform) = (small.Rect, regular.Rect));
        var label = Ui.Text(Screen, "text", 10);
        label.Owner.Add<SwitchTextSizeOnBreakpoint_core>();
        Frames(3);
        Assert.Equal((true, 10f, 21f), (onlySmall.ActiveSelf, box.Rect.Width, label.Size));

        box.SetActive(false);
        // The box is hidden while the type changes, so it has to catch up when it is shown again:
        // it goes from 10 to 300 wide without another Resize.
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
        element.Owner.Add<LayoutElementBreakpointController_core>(it => it.layoutElementDataForScreenTypeList =
            [new(ScreenSizeType.Regular, new(true, 1)), new(ScreenSizeType.Small, new(false, 2)), new(ScreenSizeType.Small, new(true, 3))]);
        Frames(3);
        // The second record is the first one for Small, so its false and 2 win over the true and 3
        // behind it. The records say nothing of the height, which keeps its 7.
        Assert.Equal((false, 2f, 7f), (element.IgnoreLayout, element.MinWidth, element.MinHeight));
    }

    [Fact]
    public void Every_member_has_a_value_for_each_size()
    {
        // The two samples differ in place and in width, so a result tells which one was taken.
        // Where only the position is switched, the member keeps its own width of 1.
        var (one, other) = (Box(10, 10), Box(20, 20));
        (one.Rect.AnchoredPosition, other.Rect.AnchoredPosition) = (new(-50, 0), new(50, 0));
        (SceneObject Thing, Func<SceneObject, object> Read, object Small, object Regular)[] members =
        [
            (With<SwitchScaleOnBreakpoint_core>(it => it.smallScreenScale = 2), it => it.Transform.LocalScale.X, 2f, 1f),
            (With<SwitchColorOnBreakpoint_core>(it => (it.graphic, it.colorOnSmallScreen) = (it.Owner.Add<Image>(), Colours.Black)),
                it => it.Get<Image>()!.Colour, Colours.Black, Colours.White),
            (With<SwitchRectPositionOnBreakpoint_core>(it => (it.smallRectTransform, it.regularRectTransform) = (one.Rect, other.Rect)),
                it => (it.Rect.AnchoredPosition.X, it.Rect.Width), (-50f, 1f), (50f, 1f)),
            (With<SwitchGridLayoutValuesOnBreakpoint_core>(it =>
            {
                it.Owner.Add<GridGroup>();
                (it.smallCellSize, it.regularCellSize) = (new(5), new(9));
            }), it => it.Get<GridGroup>()!.CellSize.X, 5f, 9f),
            (With<SwitchHorizontalLayoutOnBreakpoint_core>(it =>
            {
                it.Owner.Add<HorizontalGroup>();
                (it.smallLayouter, it.regularLayouter) = (one.Add<HorizontalGroup>(), other.Add<HorizontalGroup>(row => row.Spacing = 7));
            }), it => it.Get<HorizontalGroup>()!.Spacing, 0f, 7f),
            (With<SwitchFontSizeOnBreakpoint_core>(it =>
            {
                // The label is added within the set-up, so it is already there when the frames
                // below let the switch do its work.
                it.Owner.Add<Label>();
                it.fontSizes = [new(ScreenSizeType.Small, 30), new(ScreenSizeType.Regular, 15)];
            }), it => it.Get<Label>()!.Size, 30f, 15f),
            (With<BreakpointSaveController_core>(it => (it.rectsToSave, it.smallBreakPointSaves, it.regularBreakPointSaves) =
                ([it.Rect], [BreakPointSave.Of(one.Rect)], [BreakPointSave.Of(other.Rect)])), it => it.Rect.Width, 10f, 20f),
            // At least 20 pixels to the left of the middle, or a tenth of the window to its right; its own pivot counts as well.
            (With<ComplexRelativePositionOnBreakpoint_core>(it => (it.smallScreen, it.regularScreen) =
                (new(Screen.Rect, new(0.5f), -0.01f, 20, 0, 0), new(Screen.Rect, new(0.5f), 0.1f, 20, 0, 0))),
                it => it.Transform.Position.X, 640 - 20 + 0.5f, 800 + 160 + 0.5f),
        ];
        Frames(3);
        // For the relative position, -0.01 of 1280 is 12.8 pixels, less than the 20 asked for, so
        // 20 are taken: 640 - 20, and 0.5 for the pivot of a box 1 wide.
        Assert.All(members, it => Assert.Equal(it.Small, it.Read(it.Thing)));
        Resize(1600, 1000);
        // Now a tenth of 1600 is 160, more than 20, and is taken as it is: 800 + 160 + 0.5.
        Assert.All(members, it => Assert.Equal(it.Regular, it.Read(it.Thing)));

        // The set-up may already use the component's Owner, which is how several members add the
        // group or graphic that they switch.
        SceneObject With<T>(Action<T> setUp) where T : Component, new() => Box(1, 1).Add(setUp).Owner;
    }

    [Fact]
    public void An_element_leaves_its_group_for_the_place_it_had()
    {
        var row = Ui.Row(Screen, "Row");
        var member = Box(30, 30, row).Add<BreakpointLayoutElementDynamicPercentageAdjuster_core>(it =>
            it.disableDynamicLayouterOnSmallBreakpoint = true);
        // Keeps the width of 30 as the member's place for the small screen; the sizes of 99 below
        // are there to be overwritten or kept.
        member.SaveBreakPoint();
        Resize(1600, 1000);
        Assert.True(row.Get<HorizontalGroup>()!.Enabled);
        member.Rect.SetSize(new(99));
        Resize(1280, 800);
        Assert.Equal((false, 30f), (row.Get<HorizontalGroup>()!.Enabled, member.Rect.Width));
        member.Rect.SetSize(new(99));
        member.DisablePercentageLayoutElement();
        // Only the change of type brought the saved 30 back; this call leaves the rectangle as it
        // is.
        Assert.Equal(99, member.Rect.Width);
    }

    [Fact]
    public void A_window_shows_the_view_that_there_is_room_for()
    {
        var (small, large) = (Box(1, 1).Add<BaseMinimizedView>(), Box(1, 1).Add<BaseMinimizedView>());
        var window = Box(1, 1).Add<MultipleViewsWindowController_core>(it =>
            (it.smallScreensWindowView, it.bigScreensWindowView) = (small, large));
        var closed = 0;
        window.OnClosed += _ => closed++;
        Frames(3);
        window.Open(animating: false);
        Frames(2);
        Assert.Equal((ViewState.OPENED, ViewState.CLOSED), (window.GetSmallScreenViewState(), window.GetBigScreenViewState()));
        Resize(1600, 1000);
        Assert.Equal((ViewState.CLOSED, ViewState.OPENED), (window.GetSmallScreenViewState(), window.GetBigScreenViewState()));
        // One view closes and the other opens, but the window as a whole stays open, so its
        // OnClosed must not be raised.
        Assert.Equal((ViewState.OPENED, 0), (window.State, closed));
    }

    [Fact]
    public void A_foldable_menu_stands_closer_on_a_small_screen()
    {
        var menu = Box(100, 50).Add<FoldableMenu>(it =>
        {
            // The menu's own rectangle is the one that grows and shrinks, so its height can be
            // read from the menu below.
            it.contentRectTransform = it.Rect;
            it.contentList.AddRange(Enumerable.Range(0, 3).Select(_ => Box(100, 40, it.Owner).Add<FoldableMenuElement>()));
            it.contentList.ForEach(element => element.Rect.Place(0, 1, 0, 0, 100, 40));
        });
        menu.Owner.Add<SwitchFoldableMenuSpacingOnBreakpoint>(it => (it.spacingSmall, it.spacingRegular) = (1, 10));
        Frames(3);
        Assert.False(menu.contentList[2].Owner.ActiveSelf);
        menu.Unfold();
        Frames(10);
        // Folding and unfolding again in the middle of the movement must still end in the full
        // open state.
        menu.Fold();
        menu.Unfold();
        Frames(30);
        Assert.Equal([0, -41, -82], menu.contentList.Select(element => element.Rect.AnchoredPosition.Y));
        // Three elements of 40 and two gaps of 1 make 122. With gaps of 10 the height becomes 140,
        // directly after the Resize.
        Assert.Equal((true, 122f), (menu.contentList[2].Owner.ActiveSelf, menu.Rect.Height));
        Resize(1600, 1000);
        Assert.Equal(140, menu.Rect.Height);
        menu.Fold();
        Resize(1280, 800);
        Frames(30);
        // The type changes while the menu is folding. It must not open again and ends at the 40 of
        // its first element.
        Assert.Equal((false, 40f), (menu.contentList[2].Owner.ActiveSelf, menu.Rect.Height));
    }
}
