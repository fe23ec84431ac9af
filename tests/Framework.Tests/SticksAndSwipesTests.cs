/*
 * Checks input from sticks, keys and fingers. The stick tests ask the manager for its direction
 * after each frame or hand it a vector; the others change Player.Keys or Player.Touches and let a
 * frame pass, so that the input modules see the change. Clicked writes down the pointer id of each
 * click, which tells the fingers apart.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using StickDirection = Movra.ControllersAndViews.AnalogStickInputManager_Core.NavigationDirection;

namespace Movra.Tests;

public class SticksAndSwipesTests : InterfaceTest
{
    [Fact]
    public void A_held_stick_steps_faster_and_faster()
    {
        Time.Scale = 0; // the game may stand still meanwhile
        var stick = new AnalogStickInputManager_Core(InterfaceInput.Horizontal, InterfaceInput.Vertical, minNavigationDelay: 0);
        Player.Keys.Add(Key.Right);
        var steps = new List<int>();
        // Delays end on whole frames: 0.25 seconds are 12.5 frames and become 13, from 15 to 28,
        // and 0.15 are 7.5 and become 8, from 38 to 46. The step after 51 would fall on frame 56,
        // past the end of the loop.
        for (var frame = 0; frame < 55; frame++)
        {
            Frames(1);
            stick.CalculateCurrentNavigationDirection();
            if (stick.CurrentDirection == StickDirection.Right)
                steps.Add(frame);
        }
        // At once, then after 0.3, 0.25, 0.2, 0.15, 0.1 and 0.1 seconds, as frames of 0.02 have it.
        Assert.Equal([0, 15, 28, 38, 46, 51], steps);
    }

    /// <summary>
    /// A tilt of 0.08 is too small to count, and when both axes are equal the vertical one wins.
    /// </summary>
    [Theory]
    [InlineData(0.05f, 0.08f, StickDirection.NoType)]
    [InlineData(0.6f, 0.6f, StickDirection.Up)]
    [InlineData(-0.6f, 0.2f, StickDirection.Left)]
    public void The_longer_way_decides(float x, float y, StickDirection direction)
    {
        var stick = new AnalogStickInputManager_Core("", "");
        // No frame passes between the two calls, so a changed direction must replace the held one
        // without waiting for its delay.
        stick.CalculateCurrentNavigationDirection(new Vector2(0, -1));
        stick.CalculateCurrentNavigationDirection(new Vector2(x, y));
        Assert.Equal(direction, stick.CurrentDirection);
    }

    [Fact]
    public void A_key_pulls_the_picture_the_other_way()
    {
        var keys = Screen.Add<KeyboardInputManager_Core>();
        Frames(1);
        Player.Keys.Add(Key.D);
        Frames(1);
        Assert.Equal((true, false), (keys.IsSwipeLeftKeyDown(), keys.IsSwipeRightKeyDown()));
        Frames(1);
        // The key is still held, but a swipe is reported just in the frame in which it went down.
        Assert.False(keys.IsSwipeLeftKeyDown());

        // The key is let go and pressed anew, since a key that is merely held would give false
        // even without the input field.
        Player.Keys.Clear();
        Click(Ui.InputField(Screen));
        Player.Keys.Add(Key.D);
        Frames(1);
        Assert.False(keys.IsSwipeLeftKeyDown());
    }

    [Fact]
    public void A_finger_works_like_the_mouse_and_others_are_known_beside_it()
    {
        var (module, clicks) = (Screen.Add<MovraStandaloneInputModule_core>(), new List<int>());
        var button = Box("Button", 100, 100, 200, 100).Add<Clicked>(it => it.Ids = clicks);
        Player.Touches.Add(new(0, new Vector2(200, 150)));
        Frames(1);
        Player.Touches.Add(new(1, new Vector2(800, 500)));
        Frames(1);
        // Same id, ten units further right, which gives the Delta of (10, 0) below.
        Player.Touches[1] = new(1, new Vector2(810, 500));
        Frames(1);
        Assert.Same(module.GetPointerData(), module.GetPointerData(0));
        Assert.Equal((button.Owner, new Vector2(10, 0)), (module.GetPointerData()!.Pressed, module.GetPointerData(1)!.Delta));
        Assert.Null(module.GetPointerData(2));
        Player.Touches.Clear();
        Frames(1);
        // Both fingers lift together, but finger 1 was outside the button, so one click with id 0
        // arrives.
        Assert.Equal([0], clicks);
        Frames(1);
        // It points at nothing until the mouse moves.
        Assert.Empty(EventSystem.UnderPointer);
        MoveTo(200, 150);
        Assert.NotEmpty(EventSystem.UnderPointer);
    }

    [Fact]
    public void A_finger_that_rests_beside_the_first_one_takes_nothing_from_it()
    {
        var clicks = new List<int>();
        Box("Button", 100, 100, 200, 100).Add<Clicked>(it => it.Ids = clicks);
        Player.Touches.Add(new(0, new Vector2(200, 150)));
        Frames(1);
        Player.Touches.Add(new(1, new Vector2(800, 500)));
        Frames(1);
        // The first finger lifts while the other stays down; its click must come now and must not
        // be repeated when the second one lifts.
        Player.Touches.RemoveAt(0);
        Frames(1);
        Assert.Equal([0], clicks);
        Player.Touches.Clear();
        Frames(1);
        Assert.Equal([0], clicks);
    }

    sealed class Clicked : Component, IPointerClick
    {
        public List<int> Ids { get; set; } = [];
        public void OnPointerClick(PointerEvent pointer) => Ids.Add(pointer.Id);
    }
}
