using System.Numerics;
using Movra.ControllersAndViews;

namespace Movra.Tests;

/// <summary>A screen whose controls have focus nodes, and a player who uses a gamepad or the keyboard.</summary>
public abstract class FocusTest : InterfaceTest
{
    readonly PlayerFiles _files = new(withContent: true);

    protected static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    protected static SelectableComponent? Focused => Manager.CurrentSelectedComponent;

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    protected SelectableComponentUI Node(string name, float x, float y, Action<SelectableComponentUI>? setUp = null)
    {
        var box = Box(name, x, y, 100, 40);
        box.Add<Button>();
        return box.Add(setUp);
    }

    /// <summary>Pushes the left stick for one frame, with the gamepad already in use.</summary>
    protected void PushStick(float x, float y)
    {
        Hold(new Vector2(x, y));
        Hold(default);
    }

    protected void Push(GamepadButton button)
    {
        Hold(default, button);
        Hold(default);
    }

    /// <summary>Plays a frame in which a gamepad is held like this.</summary>
    protected void Hold(Vector2 stick, GamepadButton? button = null, int id = 0, string name = "pad", Vector2 rightStick = default)
    {
        Player.Gamepads.RemoveAll(pad => pad.Id == id);
        Player.Gamepads.Add(new GamepadState(id, name, stick, rightStick, 0, 0, button is { } pressed ? 1u << (int)pressed : 0));
        Frames(1);
    }

    /// <summary>The first press only says that a gamepad is in use.</summary>
    protected void TakeGamepad()
    {
        _ = Manager;
        Push(GamepadButton.LeftStick);
        Assert.Equal(ControllType.CONTROLLER, Manager.CurrentControllType);
    }
}
