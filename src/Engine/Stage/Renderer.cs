using System.Numerics;

namespace Movra.Runtime;

/// <summary>Draws a frame: what the cameras see, then the interface.</summary>
public static class Renderer
{
    public static Vector4 Background { get; set; } = Colours.Ink;

    public static void Draw()
    {
        Devices.Graphics.Begin(null, Background);
        foreach (var camera in Camera.All)
        {
            Devices.Graphics.SetCamera(camera.View, camera.Projection);
            MeshRenderer.DrawAll(camera);
            Canvas.DrawSeenBy(camera);
        }
        Canvas.DrawScreen();
    }
}
