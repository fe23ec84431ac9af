/*
 * Checks the HorizontalPicker, which brings one element of a row to the middle, and the helpers
 * that scroll a view to an item or show that it goes on. The constructor builds a picker with
 * three elements, and its change event fills _chosen, so a test can compare what was chosen and in
 * which order. Input comes from keys, a pointer or a gamepad. Frames then lets the row glide until
 * it rests in the state Snaped, which is when positions can be compared exactly.
 */
using Movra.ControllersAndViews;

namespace Movra.Tests;

public class PickerTests : FocusTest
{
    readonly HorizontalPicker _picker;
    readonly PageIndicator _pages;
    readonly List<int> _chosen = [];

    public PickerTests()
    {
        _picker = Builders.Build(() => HorizontalPicker.Build(Screen, height: 200, spacing: 20));
        _picker.Rect.Place(0, 0, 0, 0, 800, 200);
        _pages = _picker.pageIndicator!;
        foreach (var width in (float[])[100, 200, 100])
            _picker.AddElement(Box($"{width} wide", 0, 0, width, 100).Rect);
        // Attached after the elements were added, so _chosen holds nothing that happened while the
        // row was filled.
        _picker.OnCurrentElementChanged += _chosen.Add;
        Time.Scale = 0; // the game may stand still behind its menu
    }

    [Fact]
    public void Keys_bring_the_neighbours_to_the_middle_and_end_with_the_row()
    {
        foreach (var key in (Key[])[Key.Left, Key.Right, Key.Right, Key.Right])
            Push(key);
        Frames(120);
        // The first Left and the last Right run against the ends of the row. They neither wrap
        // round nor raise the event, which leaves 1 and 2.
        Assert.Equal([1, 2], _chosen);
        Assert.Equal((PickerState.Snaped, 2), (_picker.state, _pages.ActivePageId));
        // From middle to middle it is 50 + 20 + 100 = 170 to the second element and 100 + 20 + 50
        // = 170 more to the third, so the container moves 340 to the left.
        Assert.Equal(-340, _picker.elementsContainer.AnchoredPosition.X);
        Assert.Equal((1, 0.85f), (_picker.CurrentElement!.LocalScale.X, _picker.elementsContainer.Children[1].LocalScale.X));
    }

    [Fact]
    public void A_swipe_glides_to_an_element()
    {
        MoveTo(600, 100);
        Press();
        for (var x = 600; x >= 300; x -= 50)
            MoveTo(x, 100);
        Release();
        Frames(200);
        Assert.Equal(PickerState.Snaped, _picker.state);
        // Which element the swipe reaches is left open. It must have left the first one, and the
        // row must rest exactly on the one it names.
        Assert.NotEqual(0, _picker.CurrentElementID);
        Assert.Equal(-_picker.CurrentElement!.AnchoredPosition.X, _picker.elementsContainer.AnchoredPosition.X);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_the_game_chooses_ends_a_swipe(bool animated)
    {
        MoveTo(600, 100);
        Press();
        for (var x = 600; x >= 200; x -= 80)
            MoveTo(x, 100);
        Release();
        // Called while the row still glides from the release. The speed of the swipe has to be
        // dropped, or it would carry the row away from element 0.
        _picker.SwitchPickerToElement(0, animated);
        Frames(120);
        Assert.Equal((0, 0f), (_picker.CurrentElementID, _picker.elementsContainer.AnchoredPosition.X));
    }

    [Fact]
    public void Keys_belong_to_whoever_writes()
    {
        var field = Ui.InputField(Screen);
        Frames(1);
        field.Activate();
        // The active field takes the key, so the picker must not move although it would react to
        // the same key otherwise.
        Push(Key.Right);
        Assert.Empty(_chosen);
    }

    [Fact]
    public void A_picker_that_went_away_during_a_swipe_comes_back_with_an_element_in_the_middle()
    {
        MoveTo(600, 100);
        Press();
        MoveTo(560, 100);
        // The pointer is let go while the picker is off, so the picker gets no end of the drag. It
        // must not come back still waiting for one, 40 away from the middle.
        _picker.Owner.SetActive(false);
        Release();
        _picker.Owner.SetActive(true);
        Frames(200);
        Assert.Equal((PickerState.Snaped, 0f), (_picker.state, _picker.elementsContainer.AnchoredPosition.X));
    }

    [Fact]
    public void A_picker_that_is_filled_anew_begins_with_the_first_element()
    {
        _picker.SwitchPickerToElement(2, animated: false);
        _picker.ClearElements();
        _picker.AddElement(Box("new", 0, 0, 100, 100).Rect);
        Frames(120);
        // The old choice was 2 with the container at -340. Neither may outlive ClearElements,
        // since the new row has just an element 0.
        Assert.Equal((0, 0f), (_pages.ActivePageId, _picker.elementsContainer.AnchoredPosition.X));
    }

    [Fact]
    public void What_is_left_after_a_removal_has_a_middle()
    {
        _picker.SwitchPickerToElement(2, animated: false);
        _picker.RemoveElement(2, destroy: true);
        // The last of three was current, so the choice falls back to the new last one, index 1.
        Assert.Equal((1, 2), (_picker.CurrentElementID, _picker.ElementsCount));
        _picker.RemoveElement(0, destroy: true);
        // Index 0 again, because the remaining element has moved up. Afterwards the row is empty,
        // and its current element is null instead of an index out of range.
        _picker.RemoveElement(0, destroy: true);
        Frames(2);
        Assert.Null(_picker.CurrentElement);
    }

    [Fact]
    public void A_gamepad_moves_the_row_while_it_has_the_focus()
    {
        var node = _picker.Owner.Add<SelectableHorizontalPicker>();
        TakeGamepad();
        PushStick(1, 0);
        // Having a gamepad in use isn't enough: the stick moves the row only after Enter has given
        // the picker the focus.
        Assert.Empty(_chosen);
        node.Enter(NavigationDirection.UP, true);
        PushStick(1, 0);
        Assert.Equal([1], _chosen);
    }

    [Fact]
    public void The_row_follows_the_focus_from_one_element_to_the_next()
    {
        // The three plain boxes have the indices 0 to 2, so these two nodes become 3 and 4.
        _picker.AddElement(Node("first", 0, 0).Rect);
        _picker.AddElement(Node("second", 0, 0).Rect);
        Screen.Add<SelectableComponentContainer>();
        _picker.SwitchPickerToElement(2, animated: false);
        TakeGamepad();
        _picker.Owner.Add<SelectableHorizontalPicker>().Enter(NavigationDirection.UP, true);
        PushStick(1, 0);
        // The row needs time to arrive at the first node before the next push goes on from there.
        Frames(60);
        PushStick(1, 0);
        // Row and focus have to agree: index 4 is the node that now has the focus.
        Assert.Equal((4, "second"), (_picker.CurrentElementID, Focused!.Owner.Name));
    }

    [Fact]
    public void The_focus_passes_from_a_removed_element_to_the_next_and_at_last_to_the_picker()
    {
        _picker.ClearElements();
        foreach (var name in (string[])["first", "second"])
            _picker.AddElement(Node(name, 0, 0).Rect);
        var node = _picker.Owner.Add<SelectableHorizontalPicker>();
        _picker.CurrentElement!.Owner.Get<SelectableComponent>()!.Enter(NavigationDirection.UP, true);
        _picker.RemoveElement(0, destroy: true);
        Assert.Equal("second", Focused!.Owner.Name);
        _picker.RemoveElement(0, destroy: true);
        // With no element left to take the focus, it goes to the picker itself, so the gamepad
        // isn't left without a place.
        Assert.Same(node, Focused);
    }

    [Fact]
    public void A_view_without_anything_to_scroll_stays_where_it_is()
    {
        var view = Ui.ScrollView(Screen, height: 200);
        view.Rect.Place(0, 0, 0, 300, 200, 200);
        var item = Ui.Text(view.Content.Owner, "alone");
        var finder = view.Owner.Add<ScrollRectEnsureVisible>();
        Frames(2);
        var before = view.NormalizedPosition;
        finder.CenterOnItem(item.Rect);
        Assert.Equal(before, view.NormalizedPosition);
        // The content fits into the view, so the range to scroll is zero. Dividing by it would
        // give a position that isn't a number.
        Assert.True(float.IsFinite(view.Content.AnchoredPosition.Y));
    }

    [Fact]
    public void An_item_of_a_long_list_comes_to_the_middle()
    {
        var view = Ui.ScrollView(Screen, height: 200);
        view.Rect.Place(0, 0, 0, 300, 200, 200);
        var items = Enumerable.Range(0, 20).Select(number => Ui.Node(view.Content.Owner, $"{number}").Sized(height: 40)).ToArray();
        var finder = view.Owner.Add<ScrollRectEnsureVisible>();
        Frames(2);
        // The view is still rolling when the item is asked for. Unless that speed is stopped, the
        // list drifts on during the next two frames and misses the middle.
        view.Velocity = new(0, 900);
        finder.CenterOnItem(items[10].Rect);
        Frames(2);
        Assert.Equal(view.Rect.ToWorld(0.5f, 0.5f).Y, items[10].Rect.ToWorld(0.5f, 0.5f).Y, 0.5f);
        finder.CenterOnItemWithFrameDelay(items[2].Rect);
        // Hiding the view breaks off the delayed request. The flag has to be cleared too, or the
        // finder would seem busy for good.
        view.Owner.SetActive(false);
        Assert.False(finder.IsModifyingScrollRectPosition);
        // A request made while the view is hidden is kept and carried out once it is shown, here
        // with item 12.
        finder.CenterOnItemWithFrameDelay(items[12].Rect);
        view.Owner.SetActive(true);
        Frames(2);
        Assert.Equal(view.Rect.ToWorld(0.5f, 0.5f).Y, items[12].Rect.ToWorld(0.5f, 0.5f).Y, 0.5f);
        Assert.False(finder.IsModifyingScrollRectPosition);
    }

    [Fact]
    public void Arrows_show_where_a_view_goes_on_and_scroll_while_they_are_held()
    {
        var bar = Ui.Scrollbar(Screen);
        var (left, right) = (Box("left", 0, 600, 40, 40), Box("right", 100, 600, 40, 40));
        var button = right.Add<ContinuousPressButton_core>();
        bar.Owner.Add<ScrollbarScrollingIndicatorsController_core>(it =>
        {
            (it.scrollbar, it.scrollbarRightButton) = (bar, button);
            (it.scrollbarLeftIndicator, it.scrollbarRightIndicator) = (left.Get<Image>(), right.Get<Image>());
        });
        Frames(1);
        Assert.Equal((false, true), (left.ActiveSelf, right.ActiveSelf));
        MoveTo(button);
        Press();
        Frames(49);
        // Holding moves the bar by about 0.01 a frame, so 49 frames reach roughly the middle,
        // where both sides have something to show.
        Assert.Equal(0.5f, bar.Value, 0.02f);
        Assert.True(left.ActiveSelf);
        Release();
        // A handle that fills 95 percent of the bar leaves next to nothing to scroll, so both
        // arrows go although the bar isn't at an end.
        bar.Size = 0.95f;
        Frames(1);
        Assert.Equal((false, false), (left.ActiveSelf, right.ActiveSelf));
    }

    [Fact]
    public void Only_the_side_with_an_arrow_is_cut_off()
    {
        var bar = Ui.Scrollbar(Screen);
        var mask = Box("window", 0, 300, 200, 100).Add<RectMask>();
        var (left, right) = (Box("left", 0, 600, 40, 40), Box("right", 100, 600, 40, 40));
        bar.Owner.Add<ScrollbarScrollingIndicatorsWithMaskController_core>(it =>
            (it.scrollbar, it.mask, it.scrollbarLeftIndicator, it.scrollbarRightIndicator) =
                (bar, mask, left.Get<Image>(), right.Get<Image>()));
        Frames(1);
        // At the start there is nothing to the left, so the mask reaches 300 beyond its edge there
        // and cuts nothing off. On the right it is drawn in by 40 to make room for the arrow.
        Assert.Equal(new Padding(-300, 40, 0, 0), mask.Padding);
        bar.Value = 0.5f;
        Frames(1);
        Assert.Equal(new Padding(40, 40, 0, 0), mask.Padding);
    }

    [Fact]
    public void What_was_scrolled_away_has_a_marker()
    {
        var view = Ui.ScrollView(Screen, height: 200);
        view.Rect.Place(0, 0, 0, 300, 200, 200);
        var items = Enumerable.Range(0, 20).Select(number => Ui.Node(view.Content.Owner, $"{number}").Sized(height: 40)).ToArray();
        var marker = Box("marker", 0, 600, 40, 40);
        Screen.Add<ScrollRectElementAlwaysSeen_core>(it =>
            (it.elementInScrollRect, it.scrollRectTransform, it.markerWhenElementNotVisible, it.maximumDistanceForMarkerToShow) =
                (items[1].Rect, view.Viewport, marker, 1));
        Frames(2);
        Assert.False(marker.ActiveSelf);
        // Scrolls to the end. Item 1 lies 40 to 80 below the top of a list at least 800 high, so
        // it is far outside the 200 that can be seen.
        view.VerticalNormalizedPosition = 0;
        Frames(2);
        Assert.True(marker.ActiveSelf);
    }
}
