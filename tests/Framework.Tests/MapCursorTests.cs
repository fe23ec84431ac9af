using System.Numerics;
using Movra.ControllersAndViews;

namespace Movra.Tests;

public sealed class MapCursorTests : FocusTest
{
    [Fact]
    public void The_left_stick_leads_a_cursor_to_things_that_a_press_clicks()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new Vector3(0, 0, -5);
        var ball = new SceneObject("Ball");
        ball.Add<BallCollider>();
        ball.Transform.Position = new Vector3(1, 0, 0);
        var clickable = ball.Add<Clickable3D>();
        var picture = Box("Cursor", 0, 0, 60, 60);
        var cursor = Screen.Add<GamepadMapCursorController_core>(it => (it.cursor, it.cursorMainImage, it.cursorButtonImage) =
            (picture.Rect, picture.Get<Image>()!, Box("On target", 0, 0, 60, 60).Get<Image>()!));
        Frames(1);
        Assert.False(cursor.IsCursorActive());

        TakeGamepad();
        Push(GamepadButton.South);
        Assert.Equal((new Vector2(640, 360), false), (cursor.GetCursorScreenPosition(), clickable.IsSelected));
        for (var i = 0; i < 16; i++)
            Hold(new Vector2(1, 0));
        Assert.InRange(cursor.GetCursorScreenPosition().X, 800, 840);
        Assert.True(clickable.IsPointerOver);
        Push(GamepadButton.South);
        Assert.True(clickable.IsSelected);

        cursor.IsFocusedOnMap = () => false;
        var place = cursor.GetCursorScreenPosition();
        Hold(new Vector2(1, 0));
        Assert.Equal((false, false, place), (cursor.IsCursorActive(), clickable.IsPointerOver, cursor.GetCursorScreenPosition()));
        cursor.IsFocusedOnMap = () => true;
        for (var i = 0; i < 60; i++)
            Hold(new Vector2(1, 0));
        Assert.Equal(1280, cursor.GetCursorScreenPosition().X);
    }
}
