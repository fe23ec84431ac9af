using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Path;

public interface IMovraPath_core
{
    List<Vector3> GeneratePath(int resolution);
}

/// <summary>A smooth way through the waypoints on and below its object.</summary>
public sealed class MovraPath_core : Component, IMovraPath_core
{
    List<MovraPathWaypoint_core> waypoints = [];

    /// <summary>As many places at equal distances; the end of the way is the one after the last.</summary>
    public List<Vector3> GeneratePath(int resolution)
    {
        if (waypoints.Count == 0)
            return [];
        var path = new SmoothPath([.. waypoints.Select(waypoint => waypoint.Transform.Position)]);
        return [.. Enumerable.Range(0, resolution).Select(i => path.At((float)i / resolution))];
    }

    protected override void OnEnabled()
    {
        MovraPathWaypoint_core.OnPathWaypointChanged += Refresh;
        Refresh(null);
    }

    protected override void OnDisabled() => MovraPathWaypoint_core.OnPathWaypointChanged -= Refresh;

    void Refresh(MovraPathWaypoint_core? changed) => waypoints = [.. Owner.GetAllInChildren<MovraPathWaypoint_core>()];
}
