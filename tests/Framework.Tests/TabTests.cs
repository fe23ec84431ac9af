/*
 * Checks three kinds of tab rows and the single ButtonTab: which tab is chosen, how buttons and
 * clicks move the choice, and how widths and scales follow it and the pointer. Rows are built
 * under Place, and Frames(30) gives an animation time to finish before sizes are compared. Several
 * tests hide a row in the middle of something and show it again, because a hidden tab must not
 * keep a state that belonged to the pointer.
 */
using Movra.ControllersAndViews;

namespace Movra.Tests;

public class TabTests : FocusTest
{
    /// <summary>The game may stand still behind its menu.</summary>
    public TabTests() => Time.Scale = 0;

    /// <summary>
    /// With five tabs and number 1 missing, NextTab goes 2, 3, 4, 0 and PrevTab goes 4, 3, 2, 0.
    /// Both wrap round, and neither stops at 1.
    /// </summary>
    [Theory]
    [InlineData(ActionType.NextTab, -1, new[] { 1, 2, 0 })]
    [InlineData(ActionType.NextTab, 1, new[] { 2, 3, 4, 0 })]
    [InlineData(ActionType.PrevTab, 1, new[] { 4, 3, 2, 0 })]
    public void The_way_along_the_tabs_leads_round_and_past_missing_ones(ActionType button, int missing, int[] way)
    {
        var row = Row(missing < 0 ? 3 : 5);
        if (missing >= 0)
            row.tabs[missing].Owner.SetActive(false);
        // An inactive row must ignore the button, otherwise the walk below would start from
        // another tab than 0.
        row.Active = false;
        row.onControllerButtonDown(button);
        Assert.Equal(0, row.CurrentTabId);
        row.Active = true;
        // Each expected entry causes one press, and the tab reached by it is compared with that
        // entry.
        Assert.Equal(way, way.Select(_ =>
        {
            row.onControllerButtonDown(button);
            return row.CurrentTabId;
        }));
    }

    /// <summary>
    /// Three tabs share the width evenly, the open one included. With four, the open tab takes a
    /// fixed minimum of 220 and no longer stretches, while the rest still do.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 1)]
    [InlineData(4, 220, 0)]
    public void The_open_tab_has_a_width_of_its_own_in_a_crowded_row(int tabs, float minimum, float flexible)
    {
        var row = Row(tabs);
        // The index is one past the last tab, so the choice stays at 0.
        row.ClickOnTab(tabs);
        Assert.Equal(0, row.CurrentTabId);
        Click(row.tabs[1]);
        Assert.Equal(1, row.CurrentTabId);
        Assert.Equal((minimum, flexible), (row.tabs[1].layoutElement.MinWidth, row.tabs[1].layoutElement.FlexibleWidth));
        Assert.Equal((0f, 1f), (row.tabs[0].layoutElement.MinWidth, row.tabs[0].layoutElement.FlexibleWidth));
        row.SetTabAvailable(1, false);
        // Taking away the open tab leaves none chosen; no neighbour steps in.
        Assert.Equal(-1, row.CurrentTabId);
    }

    [Fact]
    public void The_chosen_tab_of_a_header_grows_and_a_lone_one_cannot_be_pressed()
    {
        var header = Builders.Build(() => HeaderWithMoreTabs.Build(Place(600), "Road", "Camp"));
        Frames(30);
        Assert.Equal([1.1f, 1f], header.tabs.Select(tab => tab.Transform.LocalScale.X));
        Click(header.tabs[1]);
        header.SetTabActiveByTabID(2);
        Frames(30);
        Assert.Equal([1f, 1.1f], header.tabs.Select(tab => tab.Transform.LocalScale.X));

        header.tabs[1].Owner.SetActive(false);
        Reopen();
        // The header is hidden and shown after a tab goes missing, and the one that is left can't
        // be pressed.
        Assert.False(header.tabs[0].button!.Interactable);
        header.tabs[1].Owner.SetActive(true);
        Reopen();
        // With two tabs again the first must accept a click, which shows that the block was
        // lifted.
        Click(header.tabs[0]);
        Assert.Equal([true, false], header.tabs.Select(tab => tab.IsSelected));

        void Reopen()
        {
            header.Owner.SetActive(false);
            header.Owner.SetActive(true);
            Frames(2);
        }
    }

    [Fact]
    public void Tabs_that_were_hidden_under_the_pointer_come_back_at_rest()
    {
        var (place, other) = (Place(400), Place(600));
        var row = Builders.Build(() => TabHorizontalListWithExpandingButtons_core.Build(place, 200, [("Camp", "Camp"), ("Map", "Map")], _ => { }));
        Frames(30);
        MoveTo(row.toggles[1]);
        HideAndShow(place);
        // The first tab is the chosen one with 200; the one the pointer had widened is back at 58.
        Assert.Equal([200, 58], row.toggles.Select(tab => tab.layoutElement!.PreferredWidth));

        place.SetActive(false);
        var header = Builders.Build(() => HeaderWithMoreTabs.Build(other, "Road", "Camp"));
        Frames(30);
        MoveTo(header.tabs[1]);
        HideAndShow(other);
        Assert.Equal([1.1f, 1f], header.tabs.Select(tab => tab.Transform.LocalScale.X));

        void HideAndShow(SceneObject tabs)
        {
            // The hover animation finishes first. The pointer then leaves while the tabs are
            // hidden, so they get no ordinary exit to shrink on.
            Frames(30);
            tabs.SetActive(false);
            MoveTo(5, 5);
            tabs.SetActive(true);
            Frames(30);
        }
    }

    /// <summary>
    /// Either the hovered tab becomes chosen, or it is turned off without being chosen. In both
    /// cases it must lose its hover size of 1.1 once the pointer has left and it is not selected.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tab_that_was_chosen_or_turned_off_under_the_pointer_is_at_rest_later(bool isChosen)
    {
        var box = Box("tab", 0, 0, 100, 40);
        var tab = box.Add<ButtonTab>(it => it.tabAnimatedLayout = box.Add<LayoutAnimation>());
        Frames(1);
        MoveTo(tab);
        Frames(30);
        Assert.Equal(1.1f, tab.Transform.LocalScale.X);
        (tab.IsSelected, tab.Interactable) = (isChosen, isChosen);
        MoveTo(600, 600);
        tab.IsSelected = false;
        Frames(30);
        Assert.Equal(1, tab.Transform.LocalScale.X);
    }

    [Fact]
    public void A_narrow_tab_widens_under_the_pointer_and_the_chosen_one_takes_over_again()
    {
        var chosen = -1;
        var row = Builders.Build(() => TabHorizontalListWithExpandingButtons_core.Build(
            Place(400), 200, [("Camp", "Camp"), ("Map", "Map"), ("Runes", "Runes")], id => chosen = id));
        float[] Widths() => [.. row.toggles.Select(tab => tab.layoutElement!.PreferredWidth)];
        Frames(30);
        Assert.Equal([200, 58, 58], Widths());
        MoveTo(row.toggles[2]);
        Frames(30);
        // One tab is wide at a time: the hovered one takes the 200, and the chosen one shrinks to
        // 58 until the pointer leaves.
        Assert.Equal([58, 58, 200], Widths());
        MoveTo(5, 5);
        Frames(30);
        Assert.Equal([200, 58, 58], Widths());
        Click(row.toggles[1]);
        MoveTo(5, 5);
        Frames(30);
        Assert.Equal((1, 200f), (chosen, Widths()[1]));
    }

    [Fact]
    public void A_row_that_was_seen_for_one_frame_has_a_chosen_tab()
    {
        var place = Place(400);
        var row = Builders.Build(() => TabHorizontalListWithExpandingButtons_core.Build(place, 200, [("Camp", "Camp"), ("Map", "Map")], _ => { }));
        Frames(1);
        place.SetActive(false);
        Frames(2);
        place.SetActive(true);
        // No frame runs after the row is shown again, so the choice must have survived being
        // hidden after a single frame.
        Assert.Equal([true, false], row.toggles.Select(tab => tab.IsRelatedToggleOn));
    }

    TabsListView Row(int tabs) => Builders.Build(() => TabsListView.Build(Place(400), Enumerable.Range(0, tabs).Select(i => (Text)$"{i}")));

    /// <summary>
    /// Callers pass different heights to keep two rows apart, and stay clear of (5, 5), where the
    /// pointer is parked.
    /// </summary>
    SceneObject Place(float y)
    {
        var place = Ui.Column(Screen);
        place.Rect.Place(0, 0, 100, y, 1000, 60);
        return place;
    }
}
