/*
 * Tests the focus on nodes that are linked by hand. The constructor sets three in a row, links
 * neighbours both ways, lets each button write its name into a shared list when clicked, and
 * enters the left one. The tests then change a link, turn a node off or hang a handler on it, push
 * keys or a gamepad, and look at Focused and at the list of clicks. Since the focus starts on the
 * left, one push to the right normally leads to the middle.
 */
using Movra.ControllersAndViews;

namespace Movra.Tests;

public class FocusTests : FocusTest
{
    readonly SelectableComponentUI _left, _middle, _right;
    readonly List<string> _clicks = [];

    public FocusTests()
    {
        (_left, _middle, _right) = (Node("left", 0, 0), Node("middle", 200, 0), Node("right", 400, 0));
        Link(_left, _middle);
        Link(_middle, _right);
        foreach (var node in (SelectableComponentUI[])[_left, _middle, _right])
            node.Owner.Get<Button>()!.Clicked.Add(() => _clicks.Add(node.Owner.Name));
        _left.Enter(NavigationDirection.RIGHT, true);
    }

    [Fact]
    public void Arrow_keys_and_letters_move_the_focus_and_enter_presses_what_has_it()
    {
        Push(Key.Right);
        Assert.Same(_middle, Focused);
        Assert.True(_middle.Owner.Get<Button>()!.HasFocus && !_left.Owner.Get<Button>()!.HasFocus);
        // D leads on to right and A back to middle, so the letters do the work of the arrows.
        // Enter and Space both click.
        Push(Key.D);
        Push(Key.Enter);
        Push(Key.A);
        Push(Key.Space);
        Assert.Equal(["right", "middle"], _clicks);
    }

    [Fact]
    public void Whoever_hears_that_the_focus_leaves_may_lead_it_elsewhere()
    {
        // The handler runs while the focus is on its way from left to middle. The node it enters
        // must win, and the interrupted move may not go on to middle afterwards.
        _left.OnExit += () => _right.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Right);
        Push(Key.Enter);
        Assert.Equal(["right"], _clicks);
        Assert.Same(_right, Focused);
    }

    [Fact]
    public void A_click_that_comes_with_the_focus_may_lead_it_on()
    {
        _middle.clickOnEnter = true;
        // The click happens while middle is still being entered, and its handler enters right at
        // once. Middle's button must not keep the look of the focus when that first Enter returns.
        _middle.Owner.Get<Button>()!.Clicked.Add(() => _right.Enter(NavigationDirection.RIGHT, true));
        Push(Key.Right);
        Assert.Same(_right, Focused);
        Assert.Equal((false, true), (_middle.Owner.Get<Button>()!.HasFocus, _right.Owner.Get<Button>()!.HasFocus));
    }

    [Fact]
    public void A_gamepad_does_the_same()
    {
        TakeGamepad();
        PushStick(1, 0);
        Push(GamepadButton.South);
        Assert.Equal(["middle"], _clicks);
        Assert.False(Player.ShowsPointer);
        // The pointer comes to lie over left, which takes the look of the focus from middle as
        // soon as the mouse is in use again.
        MoveTo(50, 20);
        Frames(1);
        Assert.True(Player.ShowsPointer);
        Assert.True(_left.Owner.Get<Button>()!.HasFocus && !_middle.Owner.Get<Button>()!.HasFocus);
    }

    [Fact]
    public void What_is_off_is_passed_over()
    {
        // The link of a node that is off is still followed, so one push goes from left through
        // middle to right.
        _middle.Owner.Get<Button>()!.Interactable = false;
        Push(Key.Right);
        Assert.Same(_right, Focused);
    }

    [Fact]
    public void What_was_turned_off_with_the_focus_is_not_clicked_any_more()
    {
        var clicks = 0;
        _left.OnClicked += _ => clicks++;
        // Turned off only after it was entered, so the node still has the focus when Enter comes
        // and has to look at its button again.
        _left.Owner.Get<Button>()!.Interactable = false;
        Push(Key.Enter);
        Assert.Equal(0, clicks);
    }

    /// <summary>
    /// Only node 0 can be used, and the entered node lies as many links away as the case says.
    /// Thirty links are still followed, the thirty-first is not, and Enter then returns false.
    /// </summary>
    [Theory]
    [InlineData(30, true)]
    [InlineData(31, false)]
    public void The_way_to_a_usable_node_has_an_end(int steps, bool reaches)
    {
        SelectableComponentUI? next = null;
        for (var i = 0; i <= steps; i++)
        {
            var node = Node($"node {i}", 0, 100);
            node.Owner.Get<Button>()!.Interactable = i == 0;
            // The chain grows backwards: each new node points down to the one before, so the last
            // one made is the far end where the search begins.
            node.SelectableDown = next;
            next = node;
        }
        Assert.Equal(reaches, next!.Enter(NavigationDirection.DOWN, true));
    }

    [Fact]
    public void A_way_that_leads_back_leaves_the_focus_where_it_is()
    {
        _middle.Owner.Get<Button>()!.Interactable = false;
        // The push goes from left over the unusable middle back to left. A node that is left and
        // entered in one move must end up selected and enabled.
        _middle.SelectableRight = _left;
        Push(Key.Right);
        Assert.Same(_left, Focused);
        Assert.True(_left.Selected && _left.Enabled);
    }

    [Fact]
    public void Leaving_by_a_direction_is_told()
    {
        var told = new List<string>();
        _left.OnExit += () => told.Add("exit");
        _left.OnExitInfo += (left, entered) => told.Add($"{left.Owner.Name} {entered.Owner.Name}");
        Push(Key.Right);
        // One move raises OnExit twice before OnExitInfo names both nodes, so a handler of OnExit
        // has to bear a second call.
        Assert.Equal(["exit", "exit", "left middle"], told);
    }

    [Fact]
    public void The_first_press_wakes_a_node_that_was_entered_silently()
    {
        _middle.SilentEnter(NavigationDirection.RIGHT, true);
        Push(Key.Enter);
        Assert.Empty(_clicks);
        Push(Key.Enter);
        Assert.Equal(["middle"], _clicks);
    }

    [Fact]
    public void The_focus_finds_a_new_place_when_its_own_disappears()
    {
        TakeGamepad();
        PushStick(1, 0);
        _middle.SelectableDown = _right;
        _middle.Owner.SetActive(false);
        // After four frames the focus still rests on the vanished node, and after eight it has
        // moved. The search for a new place waits a little before it starts.
        Frames(4);
        Assert.Same(_middle, Focused);
        Frames(4);
        Assert.Same(_right, Focused);
    }

    [Fact]
    public void Two_clicks_in_one_frame_act_once()
    {
        // No frame runs between the two calls, so the second has to be dropped.
        _left.ForceClick();
        _left.ForceClick();
        Assert.Equal(["left"], _clicks);
    }

    [Fact]
    public void A_node_of_the_board_leaves_the_click_to_the_game()
    {
        // The node keeps the focus and its button stays on, yet Enter must not raise the button's
        // own click.
        _left.CanBeClicked = false;
        Push(Key.Enter);
        Assert.Empty(_clicks);
    }

    static void Link(SelectableComponent left, SelectableComponent right)
    {
        left.SetSelectableInDirection(NavigationDirection.RIGHT, right);
        right.SetSelectableInDirection(NavigationDirection.LEFT, left);
    }
}
