/*
 * Gives derived tests a screen with a MainCanvasManager whose size they can change. The
 * constructor puts Display and Graphics into Devices before it builds the screen, and Dispose
 * replaces them, since Devices is shared between tests. Resize changes the size and lets frames
 * pass, and Box adds rectangles to lay out.
 */
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>A canvas that follows its window. A unit is a pixel, until the window gets another size.</summary>
public abstract class RoomTest : EngineTest
{
    readonly PlayerFiles _files = new();

    protected RoomTest()
    {
        (Devices.Display, Devices.Graphics) = (Display, Graphics);
        GlobalPrefs_core.Instance.UIScaleModifer = 1;
        Screen = Ui.Screen("Screen");
        // The manager gets its references in the initializer, from the same screen object it is
        // added to.
        Manager = Screen.Add<MainCanvasManager>(it => (it.canvasRectTransform, it.canvasScaler) = (Screen.Rect, Screen.Get<CanvasScaler>()!));
    }

    protected NoDisplay Display { get; } = new() { DotsPerInch = 100 };
    protected NoGraphics Graphics { get; } = new(1280, 800);
    protected SceneObject Screen { get; }
    protected MainCanvasManager Manager { get; }

    public override void Dispose()
    {
        base.Dispose();
        (Devices.Display, Devices.Graphics) = (new NoDisplay(), new NoGraphics());
        _files.Dispose();
    }

    /// <summary>1280 x 800 is small, 1600 x 1000 regular.</summary>
    protected void Resize(int width, int height)
    {
        Graphics.Size = (width, height);
        // The canvas follows the window in its frame updates, so a test may read the layout after
        // this call.
        Frames(3);
    }

    protected SceneObject Box(float width, float height, SceneObject? parent = null)
    {
        var box = Ui.Node(parent ?? Screen, "Box");
        box.Rect.Place(0.5f, 0.5f, 0, 0, width, height);
        return box;
    }
}
