/*
 * Checks when a solid thing counts as pointed at, clicked and selected. The constructor puts a
 * ball in the middle of the view and counts its clicks; the tests then use the simulated mouse or
 * gamepad, or call the ball's methods directly.
 */
using System.Numerics;
using Movra.ControllersAndViews;

namespace Movra.Tests;

public sealed class ClickableTests : FocusTest
{
    readonly Clickable3D _ball;
    int _clicks;

    public ClickableTests()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new Vector3(0, 0, -5);
        var ball = new SceneObject("Ball");
        ball.Add<BallCollider>();
        _ball = ball.Add<Clickable3D>();
        _ball.OnClicked += _ => _clicks++;
        Frames(2);
    }

    [Theory]
    [InlineData(4, 1)]
    [InlineData(6, 0)]
    public void A_solid_thing_is_clicked_unless_the_pointer_travels(float way, int clicks)
    {
        // The ball stands at the origin, straight ahead of the camera, so the middle of the window
        // hits it.
        MoveTo(640, 360);
        Assert.True(_ball.IsPointerOver);
        Press();
        MoveTo(640 + way, 360);
        Release();
        Assert.Equal((clicks, clicks == 1), (_clicks, _ball.IsSelected));
        MoveTo(10, 10);
        Assert.False(_ball.IsPointerOver);
    }

    /// <summary>A drag begins after 8 pixels.</summary>
    [Theory]
    [InlineData(7, 1)]
    [InlineData(12, 0)]
    public void What_can_be_dragged_is_either_clicked_or_dragged(float way, int clicks)
    {
        // With this component 7 pixels are still a click, although without it 6 are already too
        // many.
        _ball.Owner.Add<Drag3DCallbackReciever>();
        MoveTo(640, 360);
        Press();
        MoveTo(640 + way, 360);
        Release();
        Assert.Equal(clicks, _clicks);
    }

    [Fact]
    public void What_is_hidden_under_the_pointer_is_left()
    {
        var left = 0;
        _ball.OnPointerExited += _ => left++;
        MoveTo(640, 360);
        _ball.Owner.SetActive(false);
        // The pointer has not moved; hiding the ball is enough to raise the exit.
        Assert.Equal((1, false), (left, _ball.IsPointerOver));
    }

    [Fact]
    public void Mouse_and_gamepad_point_at_it_in_turn()
    {
        _ball.OnGamepadCursorEnter();
        // The mouse is still in use, so the gamepad's cursor is ignored; after TakeGamepad it is
        // the other way round.
        Assert.False(_ball.IsPointerOver);
        TakeGamepad();
        _ball.OnPointerEnter(new PointerEvent());
        Assert.False(_ball.IsPointerOver);
        _ball.OnGamepadCursorEnter();
        Assert.True(_ball.IsPointerOver);
        _ball.PerformClick();
        _ball.SetInteractable(false);
        _ball.PerformClick();
        // PerformClick counts both times, also after SetInteractable(false).
        Assert.Equal((2, true), (_clicks, _ball.IsSelected));
        _ball.OnGamepadCursorExit();
        Assert.False(_ball.IsPointerOver);
    }
}
