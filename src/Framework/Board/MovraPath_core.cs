using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Path;

public interface IMovraPath_core
{
    List<Vector3> GeneratePath(int resolution);
}

/// <summary>A way through the waypoints on and below its object.</summary>
public sealed class MovraPath_core : Component, IMovraPath_core
{
    const float SizeOfMarks = 0.05f;

    List<MovraPathWaypoint_core> waypoints = [];
    SceneObject? _drawing;

    public PathType pathType { get; set; } = PathType.CatmullRom;

    /// <summary>How many balls mark the way when it is drawn.</summary>
    public int debugPathResolution { get; set; } = 100;

    /// <summary>As many places at equal distances; the end of the way is the one after the last.</summary>
    public List<Vector3> GeneratePath(int resolution)
    {
        if (waypoints.Count == 0)
            return [];
        var path = new SmoothPath([.. waypoints.Select(waypoint => waypoint.Transform.Position)], pathType);
        return [.. Enumerable.Range(0, resolution).Select(i => path.At((float)i / resolution))];
    }

    /// <summary>Marks the way with red balls, for whoever lays it out. Drawing it again follows what has changed.</summary>
    public void Draw()
    {
        _drawing?.Destroy();
        _drawing = new SceneObject("Drawing of the path");
        var (ball, red) = (MeshBuilder.Ball(6, 4).Build(), new Material(Shaders.Get("outline")) { Values = { ["colour"] = Colours.Danger } });
        foreach (var place in GeneratePath(debugPathResolution))
        {
            var mark = new SceneObject("Mark", _drawing);
            (mark.Transform.Position, mark.Transform.LocalScale) = (place, new Vector3(SizeOfMarks));
            mark.Add<MeshRenderer>(it => (it.Mesh, it.Material) = (ball, red));
        }
    }

    protected override void OnEnabled()
    {
        MovraPathWaypoint_core.OnPathWaypointChanged += Refresh;
        Refresh(null);
    }

    protected override void OnDisabled()
    {
        MovraPathWaypoint_core.OnPathWaypointChanged -= Refresh;
        _drawing?.Destroy();
        _drawing = null;
    }

    void Refresh(MovraPathWaypoint_core? changed) => waypoints = [.. Owner.GetAllInChildren<MovraPathWaypoint_core>()];
}
