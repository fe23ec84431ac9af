using System.Numerics;

namespace Movra.Runtime;

/// <summary>Finds what lies under a point of the window.</summary>
public static class Hits
{
    static readonly List<PointerHit> InWorld = [];

    /// <summary>Everything in the world that a ray can meet besides canvases.</summary>
    public static List<IRayTarget> RayTargets { get; } = [];

    /// <summary>All objects at a pixel, the nearest to the player first.</summary>
    public static void At(Vector2 pixel, List<PointerHit> hits)
    {
        hits.Clear();
        foreach (var canvas in Canvas.FrontToBack())
            if (canvas.Root.Kind == CanvasKind.Screen)
                Add(canvas, new Vector3(pixel, 0), 0, hits);
        for (var i = Camera.All.Count - 1; i >= 0; i--)
            AddSeenBy(Camera.All[i], pixel, hits);
    }

    /// <summary>How far along a ray the plane of a flat object lies; null when it is never met.</summary>
    public static float? MeetPlane(Transform plane, Vector3 origin, Vector3 direction)
    {
        var distance = Vector3.Dot(plane.Position - origin, plane.Forward) / Vector3.Dot(direction, plane.Forward);
        return distance is >= 0 and < float.PositiveInfinity ? distance : null;
    }

    static void AddSeenBy(Camera camera, Vector2 pixel, List<PointerHit> hits)
    {
        var (origin, direction) = camera.ScreenToRay(pixel);
        InWorld.Clear();
        foreach (var canvas in Canvas.FrontToBack())
            if (canvas.Viewer == camera && camera.Sees(canvas.Owner) && MeetPlane(canvas.Root.Transform, origin, direction) is { } distance)
                Add(canvas, origin + direction * distance, canvas.Root.Kind == CanvasKind.Camera ? 0 : distance, InWorld);
        foreach (var target in RayTargets)
            target.Hit(camera, origin, direction, InWorld);
        // All hits on one canvas have the same distance: the first of equals lies in front.
        while (InWorld.Count > 0)
        {
            var nearest = 0;
            for (var i = 1; i < InWorld.Count; i++)
                if (InWorld[i].Distance < InWorld[nearest].Distance)
                    nearest = i;
            hits.Add(InWorld[nearest]);
            InWorld.RemoveAt(nearest);
        }
    }

    static void Add(Canvas canvas, Vector3 point, float distance, List<PointerHit> hits)
    {
        var shown = canvas.Shown;
        if (shown.Count == 0)
            return;
        var onCanvas = canvas.Root.Transform.ToLocal(point);
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            var (graphic, _, clip, blocksPointer) = shown[i];
            if (!blocksPointer || !graphic.CatchesPointer || !clip.Contains(new Vector2(onCanvas.X, onCanvas.Y)))
                continue;
            var local = graphic.Transform.ToLocal(point);
            if (graphic.IsAt(new Vector2(local.X, local.Y)))
                hits.Add(new PointerHit(graphic.Owner, point, distance, IsInterface: true));
        }
    }
}
