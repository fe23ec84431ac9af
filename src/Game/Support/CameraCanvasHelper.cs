using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Brings a canvas that hangs before the camera nearer than everything on the board, and back.</summary>
public sealed class CameraCanvasHelper : Component
{
    const float OverlayDistance = 0.5f;

    readonly HashSet<SceneObject> _views = [];
    Canvas canvas = null!;
    float defaultDistance;

    public void SimulateOverlay(SceneObject view)
    {
        _views.Add(view);
        canvas.PlaneDistance = OverlayDistance;
    }

    /// <summary>The canvas stays near as long as another view needs it there.</summary>
    public void ResetDistance(SceneObject view)
    {
        _views.Remove(view);
        if (_views.Count == 0)
            canvas.PlaneDistance = defaultDistance;
    }

    protected override void OnCreated()
    {
        canvas = Owner.Get<Canvas>()!;
        defaultDistance = canvas.PlaneDistance;
        if (canvas.Kind != CanvasKind.Camera)
            DebugLogger_core.LogError("Canvas should have RenderMode set to ScreenSpaceCamera and have a Camera assigned to it.");
    }
}
