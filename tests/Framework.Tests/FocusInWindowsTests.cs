/*
 * Tests how pushes of a direction find their way between nodes that have no links, by letting a
 * container on the window choose from their places. The constructor makes one window with such a
 * container, and Put places nodes under it at given coordinates. Each test enters a node to give
 * the focus a starting point, pushes keys and compares Focused with the node that should follow.
 * Some tests add links by hand, or set widgets with their own use for the keys in the way, to see
 * which of them answers a push.
 */
using System.Numerics;
using Movra.ControllersAndViews;

namespace Movra.Tests;

/// <summary>Nodes that nobody linked: a container finds the way.</summary>
public class FocusInWindowsTests : FocusTest
{
    readonly SceneObject _window;
    readonly SelectableComponentContainer _container;

    public FocusInWindowsTests()
    {
        _window = Ui.Node(Screen, "Window");
        _container = _window.Add<SelectableComponentContainer>();
    }

    [Fact]
    public void The_focus_leaves_a_window_that_was_closed()
    {
        // These two screens stand beside the window of the constructor, each with one node and its
        // own container. Once the first is off, the push has to be answered by the container of
        // the other.
        var (window, behind) = (Ui.Screen("Window"), Ui.Screen("Behind"));
        var nodes = new List<SelectableComponentUI>();
        foreach (var screen in (SceneObject[])[window, behind])
        {
            var box = Box("button", 100, 100, 100, 40, screen);
            box.Add<Button>();
            nodes.Add(box.Add<SelectableComponentUI>());
            screen.Add<SelectableComponentContainer>();
        }
        nodes[0].Enter(NavigationDirection.UP, true);
        window.SetActive(false);
        Push(Key.Down);
        Assert.Same(nodes[1], Focused);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_window_that_comes_back_shows_what_has_the_focus(int framesAway)
    {
        var (button, frame) = (Put("button", 0, 300), Box("frame", 0, 0, 10, 10));
        button.selectableComponentGraphics = button.Owner.Add<SelectableComponentGraphicsUI_core>(it => it.staticElemetnts = [frame]);
        TakeGamepad();
        button.Enter(NavigationDirection.RIGHT, true);
        _window.SetActive(false);
        // With 0 the window goes off and on again before a single frame has run, with 2 the frames
        // pass while it is hidden. Both the button's own state and the frame drawn around it must
        // come back.
        Frames(framesAway);
        _window.SetActive(true);
        Frames(1);
        Assert.Equal((true, true), (button.Owner.Get<Button>()!.HasFocus, frame.ActiveSelf));
    }

    [Fact]
    public void One_push_moves_one_step_to_what_lies_there()
    {
        var (first, second, third, below) = (Put("first", 0, 300), Put("second", 200, 300), Put("third", 400, 300), Put("below", 0, 100));
        // The node at 200 is off, so a push from 0 goes on to 400, and the push back passes over
        // it again.
        second.Owner.Get<Button>()!.Interactable = false;
        first.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Right);
        Assert.Same(third, Focused);
        Push(Key.Left);
        Assert.Same(first, Focused);
        Push(Key.Down);
        Assert.Same(below, Focused);
        // Nothing lies lower than 100, so this push must leave the focus where it is.
        Push(Key.Down);
        Assert.Same(below, Focused);
    }

    [Fact]
    public void A_button_within_a_row_is_reached_from_the_row()
    {
        var (row, button, beside) = (Put("row", 0, 300), Put("button", 250, 300), Put("beside", 600, 300));
        button.Transform.SetParent(row.Transform, keepWorld: true);
        // The row's right edge moves out by 300, towards the button that hangs below it at 250,
        // while the node at 600 still lies further right.
        row.Rect.OffsetMax += new Vector2(300, 0);
        row.Enter(NavigationDirection.RIGHT, true);
        // From inside the row, left leads to the row itself and right leads on past it. Coming
        // back from beside, the focus lands on the row and not on the button, though the button is
        // nearer.
        foreach (var (key, expected) in new[] { (Key.Right, button), (Key.Left, row), (Key.Right, button), (Key.Right, beside), (Key.Left, row) })
        {
            Push(key);
            Assert.Same(expected, Focused);
        }
    }

    [Fact]
    public void The_way_leads_on_from_a_solid_thing()
    {
        // The die has a position in the world instead of a rectangle from Box. The camera gives it
        // a place on the screen that can be compared with that of beside.
        new SceneObject("Camera").Add<Camera>().Transform.Position = new Vector3(0, 0, -5);
        var die = new SceneObject("die", _window).Add<SelectableComponentUI>();
        die.Transform.Position = Vector3.Zero;
        var beside = Put("beside", 1000, 340);
        die.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Right);
        Assert.Same(beside, Focused);
    }

    [Fact]
    public void A_press_is_used_up_by_the_node_that_has_a_neighbour()
    {
        var (first, second, third) = (Put("first", 0, 300), Put("second", 200, 300), Put("third", 400, 300));
        first.SelectableRight = second;
        first.Enter(NavigationDirection.RIGHT, true);
        _container.Enabled = false;
        _container.Enabled = true; // now it hears a press after the node
        // If the container acted on this press as well, it would start from second, where the link
        // has just led, and end at third.
        Push(Key.Right);
        Assert.Same(second, Focused);
        Assert.NotSame(third, Focused);
    }

    [Fact]
    public void What_lies_beyond_the_window_is_its_own_neighbour()
    {
        var inside = Put("inside", 0, 300);
        // Made with Node and not with Put, so it does not hang below the window and the container
        // has no such node to choose.
        var outside = Node("outside", 600, 300);
        // The links belong to the container, not to the node within. A push that finds nothing
        // further right inside follows the container's link, and entering the container from
        // outside ends at the node it holds.
        _container.SelectableRight = outside;
        outside.SelectableLeft = _container;
        inside.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Right);
        Assert.Same(outside, Focused);
        Push(Key.Left);
        Assert.Same(inside, Focused);
    }

    [Fact]
    public void Arrows_lead_into_a_text_and_out_of_it()
    {
        var (above, below) = (Put("above", 0, 400), Put("below", 0, 100));
        var field = Ui.InputField(_window);
        field.Rect.Place(0, 0, 0, 250, 200, 40);
        field.Owner.Add<SelectableComponentUI>();
        above.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Down);
        Assert.True(field.IsEditing);
        Write("wood");
        // The key stays down for three frames instead of being pushed. It has to end the writing
        // and lead on to below, and the written word must remain.
        Player.Keys.Add(Key.Down);
        Frames(3);
        Assert.Same(below, Focused);
        Assert.Equal((false, "wood"), (field.IsEditing, field.Text));
        // The key must be seen as released before the next pushes. Of the two that follow, the
        // first leads from 100 up into the field at 250, the second out of it to 400.
        Player.Keys.Clear();
        Frames(1);
        Push(Key.Up);
        Push(Key.Up);
        Assert.Same(above, Focused);
    }

    [Fact]
    public void Whoever_opens_a_window_on_its_field_can_write_at_once()
    {
        var group = _window.Add<CanvasGroup>(it => it.Interactable = false);
        var (field, below) = (Ui.InputField(_window), Put("below", 0, 100));
        field.Rect.Place(0, 0, 0, 250, 200, 40);
        below.Enter(NavigationDirection.RIGHT, true);
        // A key pressed before the field gets the focus. The text must begin with the later "s",
        // so nothing of this press may turn up in it.
        Push(Key.X);
        // The node is entered while its group still refuses input. The wish to write has to last
        // until the group is turned on, one line later.
        field.Owner.Add<SelectableComponentUI>().Enter(NavigationDirection.RIGHT, true);
        group.Interactable = true;
        Frames(1);
        Player.TypedText = "s";
        Push(Key.S);
        Assert.Same(field.Owner, Focused!.Owner);
        Assert.StartsWith("s", field.Text);
    }

    [Fact]
    public void The_way_does_not_lead_onto_a_backdrop()
    {
        var backdrop = Box("backdrop", 0, 0, 1280, 720, _window);
        backdrop.Add<Button>();
        backdrop.Add<WindowBackground>();
        var last = Put("last", 0, 300);
        // Called once the backdrop and the last button both hang below the window, so that it
        // meets both. The backdrop has a button too, yet it must not become a goal.
        Focus.AddTo(_window);
        last.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Right);
        Assert.Same(last, Focused);
    }

    [Fact]
    public void A_slider_takes_pushes_to_the_side_only_while_it_has_the_focus_and_is_on()
    {
        var slider = Ui.Slider(_window, 0, 1, 0.5f);
        slider.Rect.Place(0, 0, 0, 300, 200, 40);
        var node = slider.Owner.Add<SelectableSlider_core>();
        var beside = Put("beside", 400, 300);
        var below = Put("below", 0, 100);
        node.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Right);
        // One push adds 0.02 to the 0.5 it began with.
        Assert.Equal(0.52f, slider.Value, 3);
        Push(Key.Down);
        // The focus is on below by now, so a push to the left must not take the slider back to
        // 0.5.
        Push(Key.Left);
        Assert.Equal(0.52f, slider.Value, 3);
        Assert.Same(below, Focused);
        node.Enter(NavigationDirection.UP, true);
        // A slider that is off no longer keeps the push for itself, so the same key now moves the
        // focus to beside.
        slider.Interactable = false;
        Push(Key.Right);
        Assert.Equal(0.52f, slider.Value, 3);
        Assert.Same(beside, Focused);
    }

    [Fact]
    public void A_list_opens_at_the_chosen_row_and_gives_the_focus_back()
    {
        var dropdown = Dropdown();
        dropdown.Owner.Get<SelectableComponentUI>()!.Enter(NavigationDirection.RIGHT, true);
        Push(Key.Enter);
        Assert.True(dropdown.Active);
        Assert.False(Manager.CanControllerButtonsBeProceededInWindows());
        Push(Key.Down);
        Push(Key.Enter);
        // The list opened at row 1, the chosen one, so one push down and Enter give row 2.
        Assert.Equal(2, dropdown.Value);
        Assert.False(dropdown.Active);
        Assert.Same(dropdown.Owner, Focused!.Owner);
        Push(Key.Enter);
        Push(Key.Up);
        // Escape closes the list after the focus has moved to another row. The value must stay 2,
        // because only Enter takes a row over.
        Push(Key.Escape);
        Assert.Equal(2, dropdown.Value);
        Assert.False(dropdown.Active);
        Assert.Same(dropdown.Owner, Focused!.Owner);
    }

    SelectableDropdown Dropdown() => Builders.Build(() =>
    {
        var dropdown = Ui.Dropdown<SelectableDropdown>(_window, ["Easy", "Normal", "Hard"], 1);
        dropdown.Rect.Place(0, 0, 0, 400, 200, 40);
        Focus.AddTo(_window);
        return dropdown;
    });

    /// <summary>
    /// Keeping the world position means that x and y count as if the node still hung below the
    /// screen, wherever the window lies. Hanging below the window is what lets its container find
    /// the node.
    /// </summary>
    SelectableComponentUI Put(string name, float x, float y)
    {
        var node = Node(name, x, y);
        node.Transform.SetParent(_window.Transform, keepWorld: true);
        return node;
    }
}
