/*
 * Tests the manager that turns keys, gamepads and the mouse into directions and actions and
 * decides which device is in use. The constructor's handlers write what they hear into one list as
 * text, and the tests feed input frame by frame and compare that list. Many tests take the gamepad
 * first, because the press that switches to it is not passed on as an action. Restart replaces the
 * manager, to see what was stored.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;

namespace Movra.Tests;

public class InputManagerTests : FocusTest
{
    /// <summary>
    /// A direction stands by its name, an action with the id of its gamepad, or -1 for the
    /// keyboard. Presses on a gamepad that is not the current one begin with "other".
    /// </summary>
    readonly List<string> _events = [];

    public InputManagerTests()
    {
        Manager.OnDirectionSelected += direction => _events.Add($"{direction}");
        Manager.OnButtonDown += (action, id) => _events.Add($"{action} {id}");
        Manager.OnNotCurrentControllerButtonDown += (action, id) => _events.Add($"other {action} {id}");
    }

    [Fact]
    public void The_press_that_takes_a_gamepad_does_nothing_else()
    {
        var types = new List<ControllType>();
        Manager.OnControllTypeChanged += types.Add;
        Push(GamepadButton.South);
        Assert.Equal([ControllType.CONTROLLER], types);
        Assert.Empty(_events);
        Push(GamepadButton.South);
        // One button can stand for several actions, and each is told.
        Assert.Equal(["Confirm 0", "Hold 0"], _events);
    }

    [Fact]
    public void A_key_counts_with_the_press_that_takes_the_keyboard()
    {
        // Unlike with a gamepad, the press that switches to the keyboard already confirms.
        Push(Key.Enter);
        Push(Key.Left);
        Assert.Equal(ControllType.KEYBOARD, Manager.CurrentControllType);
        Assert.Equal(["Confirm -1", "LEFT"], _events);
    }

    [Fact]
    public void A_held_stick_repeats_faster_and_faster()
    {
        TakeGamepad();
        var frames = new List<int>();
        // Declared outside the loops because the handler reads it to note the frame in which a
        // direction came.
        var frame = 0;
        Manager.OnDirectionSelected += _ => frames.Add(frame);
        for (; frame < 55; frame++)
            Hold(Vector2.UnitX);
        // The gaps are 15, 12, 9, 6 and 3 frames and then 1, so each wait is three shorter until
        // every frame counts.
        Assert.Equal([0, 15, 27, 36, 42, 45, 46, 47], frames.Take(8));
        // Letting go starts the waits afresh: the next hold again needs 15 frames for its second
        // step.
        Hold(default);
        frames.Clear();
        for (frame = 0; frame < 16; frame++)
            Hold(Vector2.UnitX);
        Assert.Equal([0, 15], frames);
    }

    [Fact]
    public void A_gamepad_that_rests_does_not_hurry_that_of_another_player()
    {
        TakeGamepad();
        Hold(default, id: 1);
        Manager.ManyControllersAllowed = true;
        // Ten frames are fewer than the first wait of 15, so one direction is right. A second
        // would mean that the resting gamepad had reset the wait of the held one.
        for (var i = 0; i < 10; i++)
            Hold(Vector2.UnitX);
        Assert.Equal(["RIGHT"], _events);
    }

    [Fact]
    public void A_push_into_a_corner_has_two_directions()
    {
        TakeGamepad();
        // Both axes are far enough out to count, and the sideways direction is told first.
        Hold(new Vector2(0.6f, 0.6f));
        Assert.Equal(["RIGHT", "UP"], _events);
    }

    [Fact]
    public void The_right_stick_is_told_in_every_frame()
    {
        TakeGamepad();
        var count = 0;
        Manager.OnRightStickDirectionSelected += direction => count += direction == NavigationDirection.DOWN ? 1 : 0;
        // The right stick has no waits between its steps, so five frames give five calls.
        for (var i = 0; i < 5; i++)
            Hold(default, rightStick: -Vector2.UnitY);
        Assert.Equal(5, count);
    }

    [Fact]
    public void Whoever_writes_keeps_the_keys()
    {
        var field = Ui.InputField(Screen);
        field.Rect.Place(0, 0, 0, 0, 200, 40);
        Click(field);
        Write("d");
        // The field takes all four keys, Enter included, which ends the writing without confirming
        // anything. Only the next Enter reaches the manager.
        foreach (var key in (Key[])[Key.D, Key.Left, Key.Space, Key.Enter])
            Push(key);
        Assert.Equal(ControllType.KEYBOARD, Manager.CurrentControllType);
        Assert.Empty(_events);
        Push(Key.Enter);
        Assert.Equal(["Confirm -1"], _events);
    }

    [Fact]
    public void A_gamepad_that_lies_pressed_somewhere_leaves_the_pointer_to_a_moving_mouse()
    {
        TakeGamepad();
        // The stick stays pushed during the moves that follow. The pointer has to be there after
        // each of them, and one frame without movement gives the gamepad its turn again.
        Hold(new Vector2(0, 1));
        for (var i = 0; i < 5; i++)
        {
            MoveTo(100 + i * 10, 100);
            Assert.True(Player.ShowsPointer);
        }
        Frames(1);
        Assert.Equal(ControllType.CONTROLLER, Manager.CurrentControllType);
    }

    [Fact]
    public void A_mouse_that_moves_while_a_key_is_held_stays_in_use()
    {
        var types = new List<ControllType>();
        Manager.OnControllTypeChanged += types.Add;
        Player.Keys.Add(Key.D);
        for (var i = 0; i < 5; i++)
            MoveTo(100 + i * 10, 100);
        // The key is held all the time but may claim the keyboard only once, or the list would
        // change to and fro with each move.
        Assert.Equal([ControllType.KEYBOARD, ControllType.MOUSE_OR_TOUCH], types);
        Assert.True(Player.ShowsPointer);
    }

    [Fact]
    public void What_a_held_key_scrolls_stops_when_the_mouse_moves()
    {
        Player.Keys.Add(Key.K);
        Frames(1);
        Assert.Equal(-Vector2.UnitY, Manager.RightStick);
        // The key is still down here, so it is the mouse and not a release that brings the stick
        // back to zero.
        MoveTo(100, 100);
        Assert.Equal(Vector2.Zero, Manager.RightStick);
    }

    [Fact]
    public void The_signs_of_the_gamepad_can_be_kept()
    {
        // With this set, a key press after the gamepad no longer changes the device in use.
        Manager.SetGamepadIconsAlwaysVisible(true);
        TakeGamepad();
        Push(Key.Enter);
        Assert.Equal(ControllType.CONTROLLER, Manager.CurrentControllType);
    }

    [Fact]
    public void Help_keeps_all_tooltips_open_until_the_mouse_moves()
    {
        TakeGamepad();
        Push(GamepadButton.Select);
        Assert.True(Manager.TooltipsAlwaysVisible);
        MoveTo(300, 300);
        Assert.False(Manager.TooltipsAlwaysVisible);
    }

    [Fact]
    public void A_released_button_is_told_once_no_other_is_held()
    {
        TakeGamepad();
        var released = new List<ActionType>();
        Manager.OnButtonUp += (action, _) => released.Add(action);
        Hold(default, GamepadButton.East);
        Hold(default, GamepadButton.Start);
        // Start takes over from East without a frame in which nothing is held, so no release is
        // told yet. Once all is let go, only two actions come, and those that East stands for are
        // not among them.
        Assert.Empty(released);
        Hold(default);
        Assert.Equal([ActionType.Settings, ActionType.PauseMenu], released);
    }

    [Fact]
    public void The_first_right_half_that_steers_leads_and_the_left_one_belongs_to_it()
    {
        TakeGamepad();
        Hold(default, id: 2, name: "Joy-Con (L)");
        Hold(default, id: 3, name: "Joy-Con (R)");
        // Being connected is not enough to lead: the right half becomes master when its stick
        // moves.
        Hold(Vector2.UnitX, id: 3, name: "Joy-Con (R)");
        Hold(default, id: 3, name: "Joy-Con (R)");
        Assert.Equal((3, 3), (Manager.MasterControllerId, Manager.CurrentControllerId));
        _events.Clear();
        Push(GamepadButton.East);
        Hold(default, GamepadButton.East, id: 2, name: "Joy-Con (L)");
        // Gamepad 0 no longer leads, so its press counts as another's. The press of the left half,
        // id 2, is told under id 3, that of the right one.
        Assert.Equal(["other Back 0", "other CloseWindow 0", "Back 3", "CloseWindow 3"], _events);
        // Once the leading half is gone, both ids go back to -1, which means none.
        Player.Gamepads.RemoveAll(pad => pad.Id == 3);
        Frames(1);
        Assert.Equal((-1, -1), (Manager.MasterControllerId, Manager.CurrentControllerId));
    }

    [Fact]
    public void Gamepads_come_and_go()
    {
        Frames(1);
        Manager.OnControllerConnected += id => _events.Add($"+{id}");
        Manager.OnControllerDisconnected += id => _events.Add($"-{id}");
        Manager.OnFirstControllerConnected += () => _events.Add("first");
        Manager.OnLastControllerDisconnected += () => _events.Add("last");
        Hold(default);
        Hold(default, id: 1);
        Manager.SetControllerToPlayer(1, 1);
        Manager.SetNavigationByPlayer(1);
        Assert.Equal(1, Manager.CurrentControllerId);
        Player.Gamepads.Clear();
        Frames(1);
        // The word of the last gamepad comes between the two disconnections, so a handler cannot
        // count on having heard of all of them by then.
        Assert.Equal(["+0", "first", "+1", "-0", "last", "-1"], _events);
        // Player 1 has lost the gamepad given to it above, so there is none to navigate with.
        Manager.SetNavigationByPlayer(1);
        Assert.Equal(-1, Manager.CurrentControllerId);
    }

    [Fact]
    public void Keys_can_be_changed_and_are_kept()
    {
        Frames(1);
        var map = Manager.GetCurrentKeyboardMap()!;
        Manager.SetNewKeyboardMap(map with
        {
            Bindings = [.. map.Bindings.Select(binding => binding.Key == Key.Enter ? binding with { Key = Key.M } : binding)],
        });
        // Saving has to come before the restart, as the new manager knows only what was stored.
        // After it Enter does nothing and M confirms.
        Manager.SaveCurrentKeyboardMap();
        Restart();
        Assert.True(Manager.CustomKeyboardMapIsBeingUsed);
        Push(Key.Enter);
        Push(Key.M);
        Assert.Equal(["Confirm -1"], _events);
    }

    /// <summary>
    /// The three cases are text that cannot be read, a map without any binding, and a key number
    /// out of range. Each must lead back to the usual keys and empty the stored text.
    /// </summary>
    [Theory]
    [InlineData("{ damaged")]
    [InlineData("""{"Kind":"Keyboard","Category":"Default","Bindings":[]}""")]
    [InlineData("""{"Kind":"Keyboard","Category":"Default","Bindings":[{"Action":"Confirm","Key":99999}]}""")]
    public void A_stored_map_that_does_not_fit_is_forgotten(string stored)
    {
        GlobalPrefs_core.Instance.KeyboardMap = stored;
        Restart();
        Push(Key.Enter);
        Assert.Equal(["Confirm -1"], _events);
        Assert.Equal("", GlobalPrefs_core.Instance.KeyboardMap);
        Assert.False(Manager.CustomKeyboardMapIsBeingUsed);
    }

    [Fact]
    public void Every_action_has_a_key()
    {
        Frames(1);
        var bound = Manager.GetCurrentKeyboardMap()!.Bindings.Select(binding => binding.Action);
        // The first name of the enumeration is left out, and every other one must occur in at
        // least one binding.
        Assert.Empty(Enum.GetNames<ActionType>().Skip(1).Except(bound));
    }

    /// <summary>
    /// The constructor's handlers hung on the destroyed manager. Only the one for buttons is set
    /// again, so directions and presses of other gamepads are not listed after a restart.
    /// </summary>
    void Restart()
    {
        Manager.Owner.DestroyNow();
        _events.Clear();
        Manager.OnButtonDown += (action, id) => _events.Add($"{action} {id}");
        Frames(1);
    }
}
