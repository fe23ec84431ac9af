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
    readonly List<Transform> _marks = [];

    public PathType pathType { get; set; } = PathType.CatmullRom;

    /// <summary>Whether red balls mark the way, for whoever lays it out, and how many.</summary>
    public bool isDrawn { get; set; }
    public int debugPathResolution { get; set; } = 100;

    /// <summary>As many places at equal distances; the end of the way is the one after the last.</summary>
    public List<Vector3> GeneratePath(int resolution)
    {
        if (waypoints.Count == 0)
            return [];
        var path = new SmoothPath([.. waypoints.Select(waypoint => waypoint.Transform.Position)], pathType);
        return [.. Enumerable.Range(0, resolution).Select(i => path.At((float)i / resolution))];
    }

    protected override void OnEnabled()
    {
        MovraPathWaypoint_core.OnPathWaypointChanged += Refresh;
        Refresh(null);
    }

    /// <summary>Waypoints that came together with the path are there only now.</summary>
    protected override void OnStarted() => Refresh(null);

    protected override void OnDisabled() => MovraPathWaypoint_core.OnPathWaypointChanged -= Refresh;

    protected override void OnUpdate()
    {
        if (isDrawn)
            Draw();
    }

    void Refresh(MovraPathWaypoint_core? changed) => waypoints = [.. Owner.GetAllInChildren<MovraPathWaypoint_core>()];

    void Draw()
    {
        var places = GeneratePath(debugPathResolution);
        if (_marks.Count != places.Count)
            RenewMarks(places.Count);
        foreach (var (mark, place) in _marks.Zip(places))
            mark.Position = place;
    }

    void RenewMarks(int count)
    {
        _marks.ForEach(mark => mark.Owner.Destroy());
        _marks.Clear();
        var (ball, red) = (MeshBuilder.Ball(6, 4).Build(), new Material(Shaders.Get("outline")) { Values = { ["colour"] = Colours.Danger } });
        for (var i = 0; i < count; i++)
        {
            var mark = new SceneObject("Mark", Owner);
            mark.Transform.LocalScale = new Vector3(SizeOfMarks);
            mark.Add<MeshRenderer>(it => (it.Mesh, it.Material) = (ball, red));
            _marks.Add(mark.Transform);
        }
    }
}
