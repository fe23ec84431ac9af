using System.Numerics;

namespace Movra.Tests;

public class ControlTests : InterfaceTest
{
    [Fact]
    public void A_button_listens_to_pointer_keys_and_code()
    {
        var clicks = 0;
        var button = Ui.Button(Screen, "Go", () => clicks++);
        Click(button);
        Assert.Equal((1, SelectionState.Selected), (clicks, button.State));
        Push(Key.Enter);
        EventSystem.Submit(button.Owner);
        EventSystem.Click(button.Owner);
        Assert.Equal(4, clicks);

        button.Clicked.Add(() => clicks += 10);
        button.Clicked.RemoveAll();
        var group = Screen.Add<CanvasGroup>();
        group.Interactable = false;
        Click(button);
        EventSystem.Submit(button.Owner);
        Assert.Equal((4, SelectionState.Disabled), (clicks, button.State));
        group.Interactable = true;
        Click(button);
        Assert.Equal(5, clicks);
    }

    [Fact]
    public void Arrows_go_to_the_nearest_control_that_can_be_used()
    {
        Button Make(string name, float x, float y)
        {
            var button = Ui.Button(Screen, name);
            button.Rect.Place(0, 0, x, y, 100, 40);
            return button;
        }

        var (first, off, right, below) = (Make("first", 100, 500), Make("off", 250, 500), Make("right", 400, 480), Make("below", 120, 300));
        off.Interactable = false;
        first.Select();
        Push(Key.Right);
        Assert.Same(right.Owner, EventSystem.Selected);
        Push(Key.Left);
        Push(Key.Down);
        Assert.Same(below.Owner, EventSystem.Selected);

        below.Up = off;
        off.Interactable = true;
        Player.Gamepads.Add(new GamepadState(0, "pad", Vector2.UnitY, default, 0, 0, 0));
        Frames(1);
        Assert.Same(off.Owner, EventSystem.Selected);
    }

    [Fact]
    public void Arrows_cross_canvases_but_dont_go_under_a_window()
    {
        var behind = Ui.Button(Screen, "behind");
        behind.Rect.Place(0, 0, 600, 100, 100, 40);
        var side = Ui.Button(Ui.Screen("Side", order: 1), "side");
        side.Rect.Place(0, 0, 100, 100, 100, 40);
        Frames(1);
        side.Select();
        Push(Key.Right);
        Assert.Same(behind.Owner, EventSystem.Selected);

        var window = Ui.Screen("Window", order: 2);
        window.Add<Image>();
        var above = Ui.Button(window, "above");
        above.Rect.Place(0, 0, 600, 400, 100, 40);
        Frames(1);
        above.Select();
        Push(Key.Down);
        Assert.Same(above.Owner, EventSystem.Selected);
    }

    [Fact]
    public void Arrows_stay_in_the_window_in_front_and_find_only_what_is_seen()
    {
        var list = Ui.ScrollView(Screen);
        list.Rect.Place(0, 0, 50, 300, 200, 300);
        for (var i = 0; i < 12; i++)
            Ui.Button(list.Content.Owner, $"{i}", height: 60);
        var beside = Ui.Button(Screen, "beside");
        beside.Rect.Place(0, 0, 100, 20, 100, 40);
        Frames(2);
        // From outside only the rows that show are reached; inside the list goes on.
        beside.Select();
        Push(Key.Up);
        Assert.Equal("4", EventSystem.Selected!.Name);
        Push(Key.Down);
        Assert.Equal("5", EventSystem.Selected!.Name);

        var window = Ui.Screen("Window", order: 2);
        window.Add<Image>();
        var answer = Ui.Button(window, "Yes");
        answer.Rect.Place(0, 0, 600, 400, 100, 40);
        MoveTo(1000, 100);
        Press();
        Release();
        Assert.Null(EventSystem.Selected);
        Push(Key.Down);
        Assert.Same(answer.Owner, EventSystem.Selected);
        foreach (var key in (Key[])[Key.Left, Key.Down, Key.Up])
            Push(key);
        Assert.Same(answer.Owner, EventSystem.Selected);
    }

    [Fact]
    public void One_toggle_of_a_group_is_always_on()
    {
        var lines = new List<string>();
        var group = Screen.Add<ToggleGroup>();
        var toggles = new[] { "a", "b", "c" }.Select(name =>
        {
            var toggle = Ui.Choice(Screen, name, group, isOn: name == "a");
            toggle.ValueChanged.Add(on => lines.Add($"{name} {on}"));
            return toggle;
        }).ToArray();

        toggles[1].IsOn = true;
        Assert.Equal(["a False", "b True"], lines);
        toggles[1].IsOn = false;
        Assert.True(toggles[1].IsOn);
        toggles[2].SetIsOnWithoutNotify(true);
        Assert.Equal((2, toggles[2]), (lines.Count, group.Chosen));
        group.SetAllTogglesOff(notify: false);
        Assert.Null(group.Chosen);
    }

    [Fact]
    public void A_slider_keeps_its_range_and_tells_changes_only()
    {
        var values = new List<float>();
        var slider = Ui.Slider(Screen, 0, 10, 4, values.Add, wholeNumbers: true);
        slider.Rect.Place(0, 0, 100, 100, 232, 40);
        Frames(1);
        slider.Value = 4.2f;
        slider.Value = 99;
        slider.SetValueWithoutNotify(5);
        Assert.Equal([10], values);

        MoveTo(100 + 16 + 60, 120);
        Press();
        MoveTo(900, 300);
        Release();
        Push(Key.Left);
        Assert.Equal([10, 3, 10, 9], values);
    }

    [Fact]
    public void A_list_scrolls_by_wheel_drag_and_code()
    {
        var view = Ui.ScrollView(Screen);
        view.Rect.Place(0, 0, 100, 100, 200, 300);
        for (var i = 0; i < 10; i++)
            Ui.Button(view.Content.Owner, $"{i}", height: 60);
        Frames(2);
        Assert.Equal((600, 1), (view.Content.Height, view.VerticalNormalizedPosition));

        view.VerticalNormalizedPosition = 0.5f;
        Assert.Equal(150, view.Content.AnchoredPosition.Y, 0.01f);

        view.Reveal(view.Content.Children[9].Owner.Rect);
        Assert.Equal(0, view.VerticalNormalizedPosition, 0.01f);

        view.VerticalNormalizedPosition = 1;
        MoveTo(150, 200);
        Player.Wheel = new Vector2(0, -1);
        Frames(1);
        Player.Wheel = default;
        Assert.Equal(view.Sensitivity, view.Content.AnchoredPosition.Y, 0.01f);

        Press();
        MoveTo(150, 220);
        MoveTo(150, 300);
        Assert.Equal(view.Sensitivity + 80, view.Content.AnchoredPosition.Y, 0.01f);
        Release();
        Assert.True(view.Velocity.Y > 0, "it goes on by itself");
        Frames(200);
        Assert.Equal((0, 0), (view.Velocity.Y, view.VerticalNormalizedPosition));
    }

    [Fact]
    public void A_list_stays_in_the_hand_when_another_button_is_pressed()
    {
        var view = Ui.ScrollView(Screen);
        view.Rect.Place(0, 0, 100, 100, 200, 300);
        Ui.Button(view.Content.Owner, "long", height: 600);
        Frames(2);
        MoveTo(150, 200);
        Press();
        MoveTo(150, 220);
        Player.Buttons.Add(MouseButton.Right);
        MoveTo(150, 240);
        MoveTo(150, 260);
        Player.Buttons.Remove(MouseButton.Right);
        Frames(1);
        MoveTo(150, 300);
        Assert.Equal(80, view.Content.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void A_dropdown_opens_a_real_list()
    {
        var chosen = new List<int>();
        var dropdown = Ui.Dropdown(Screen, ["Ranger", "Wizard", "Cleric"], 1, chosen.Add);
        dropdown.Rect.Place(0, 1, 100, -100, 200, 44);
        Click(dropdown);

        var content = dropdown.Owner.Find("Dropdown List/Viewport/Content")!;
        Assert.Equal([false, true, true, true], content.Transform.Children.Select(row => row.Owner.ActiveSelf));
        Assert.Equal("Wizard", EventSystem.Selected!.GetInChildren<Label>()!.Text);
        Push(Key.Left);
        Push(Key.Down);
        Push(Key.Down);
        Push(Key.Enter);
        Assert.Equal(("Cleric", false), (dropdown.Caption!.Text, dropdown.IsOpen));
        Assert.Equal([2], chosen);
        Assert.Same(dropdown.Owner, EventSystem.Selected);

        Click(dropdown);
        MoveTo(900, 100);
        Press();
        Release();
        Assert.False(dropdown.IsOpen);
        Assert.Single(chosen);
    }

    [Fact]
    public void A_quiet_frame_allocates_nothing()
    {
        var window = Ui.Window(Screen, "Quiet", 600);
        Ui.Text(window, "Some <b>text</b> with a sign <icon=UI/Fire>");
        Ui.Button(window, "Press");
        Ui.InputField(window, "write");
        Ui.ScrollView(window, 100);
        Frames(200);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }
}
