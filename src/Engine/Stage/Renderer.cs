using System.Numerics;

namespace Movra.Runtime;

/// <summary>Draws a frame: what the cameras see, then the interface.</summary>
public static class Renderer
{
    /// <summary>What everything stands out from, and the lines round it.</summary>
    public static Vector4 Background { get; set; } = Colours.Black;

    /// <summary>Raised when everything has found its place for the frame, before it is drawn: time to draw into pictures.</summary>
    public static event Action? Preparing;

    public static void Draw()
    {
        Canvas.SettleAll();
        Lighting.Prepare();
        Preparing?.Invoke();
        Rehearsal.Step();
        Lighting.Use(steady: false);
        Devices.Graphics.Begin(ColourPass.Begin(), Background);
        for (var i = 0; i < Camera.All.Count; i++)
        {
            var camera = Camera.All[i];
            if (i > 0)
                Devices.Graphics.ClearDepth();
            Material.Common["eye"] = new Vector4(camera.Transform.Position, 1);
            Devices.Graphics.SetCamera(camera.View, camera.Projection);
            Backdrop.Draw(camera);
            Canvas.DrawSeenBy(camera);
            if (camera == Camera.Main)
                Visual.DrawForemost(camera);
        }
        Canvas.DrawScreen();
        ColourPass.End();
    }
}
