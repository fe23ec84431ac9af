using System.Numerics;

namespace Movra.Tests;

/// <summary>A canvas of 1280 x 720 units on a window of the same size, and a player with mouse, keyboard and gamepad.</summary>
public abstract class InterfaceTest : EngineTest
{
    protected InterfaceTest()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = Player;
        Screen = Ui.Screen("Screen");
    }

    protected FakeInput Player { get; } = new();
    protected SceneObject Screen { get; }

    /// <summary>A plain rectangle whose lower left corner stands at a point of the screen.</summary>
    protected SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = Ui.Node(parent ?? Screen, name);
        box.Rect.Place(0, 0, x, y, width, height);
        box.Add<Image>();
        return box;
    }

    protected void MoveTo(float x, float y)
    {
        Player.PointerPosition = new Vector2(x, y);
        Frames(1);
    }

    protected void MoveTo(Component control)
    {
        var middle = control.Rect.ToWorld(0.5f, 0.5f);
        MoveTo(middle.X, middle.Y);
    }

    protected void Press()
    {
        Player.Buttons.Add(MouseButton.Left);
        Frames(1);
    }

    protected void Release()
    {
        Player.Buttons.Clear();
        Frames(1);
    }

    protected void Click(Component control)
    {
        Frames(1);
        MoveTo(control);
        Press();
        Release();
    }

    protected void Push(Key key)
    {
        Player.Keys.Add(key);
        Frames(1);
        Player.Keys.Remove(key);
        Frames(1);
    }

    protected void Write(string text)
    {
        Player.TypedText = text;
        Frames(1);
        Player.TypedText = "";
    }
}
