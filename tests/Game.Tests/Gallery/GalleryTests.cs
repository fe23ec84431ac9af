/*
 * Opens each gallery scene by name, clicks the middle of each control and types a 7, so that a
 * control which throws when used fails the test.
 */
using System.Numerics;
using Movra.Game.Gallery;

namespace Movra.Tests;

/// <summary>Opens every gallery scene and uses whatever is in it.</summary>
public class GalleryTests : InterfaceTest
{
    public static TheoryData<string> Names => [.. GalleryScenes.All.Select(scene => scene.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void EverythingInAGallerySceneCanBeUsed(string name)
    {
        Assert.True(GalleryScenes.Open(name));
        Frames(3);
        var controls = Scenes.FindAll<Selectable>();
        Assert.NotEmpty(controls);
        // Where is evaluated lazily, so Exists is asked just before each control's turn; an
        // earlier click may have removed it. Buttons that choose a scene are skipped, as they
        // would leave this one.
        foreach (var control in controls.Where(control => control.Exists() && !IsSceneChoice(control)))
        {
            var pixel = PixelOf(control);
            MoveTo(pixel.X, pixel.Y);
            Press();
            Release();
            Write("7");
        }
    }

    static bool IsSceneChoice(Selectable control) => GalleryScenes.All.Any(scene => scene.Name == control.Owner.Name);

    static Vector3 PixelOf(Selectable control)
    {
        var middle = control.Rect.ToWorld(0.5f, 0.5f);
        // Places on a world canvas must go through the camera, while other canvases already give
        // pixels.
        return Canvas.Of(control.Transform)!.Root.Kind == CanvasKind.World ? Camera.Main!.WorldToScreen(middle) : middle;
    }
}
