using Movra.Runtime;

/// <summary>A place that a path leads through.</summary>
public sealed class MovraPathWaypoint_core : Component
{
    public delegate void OnPathWaypointChangedDelegate(MovraPathWaypoint_core waypoint);

    /// <summary>Tells the paths to look for their waypoints again.</summary>
    public static event OnPathWaypointChangedDelegate? OnPathWaypointChanged;

    public void RaiseChanged() => OnPathWaypointChanged?.Invoke(this);
}
