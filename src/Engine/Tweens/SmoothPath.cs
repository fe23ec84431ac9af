using System.Numerics;

namespace Movra.Runtime;

public enum PathType { Linear, CatmullRom }

/// <summary>A way through points. Equal shares of it are equally long, so that a tween moves along it evenly.</summary>
public sealed class SmoothPath
{
    const int StepsBetweenPoints = 24;

    /// <summary>Places along the curve, and how far each is from its beginning.</summary>
    readonly List<(Vector3 Place, float Way)> _steps = [];

    public SmoothPath(IReadOnlyList<Vector3> points, PathType type = PathType.CatmullRom)
    {
        if (points.Count == 0)
            throw new ArgumentException("A path needs a point", nameof(points));
        _steps.Add((points[0], 0));
        for (var from = 0; from < points.Count - 1; from++)
            for (var step = 1; step <= StepsBetweenPoints; step++)
            {
                var share = (float)step / StepsBetweenPoints;
                var place = type == PathType.Linear ? Vector3.Lerp(points[from], points[from + 1], share) : Between(points, from, share);
                _steps.Add((place, Length + Vector3.Distance(_steps[^1].Place, place)));
            }
    }

    public float Length => _steps[^1].Way;

    /// <summary>The place at a share of the length, 0 to 1.</summary>
    public Vector3 At(float share)
    {
        var way = Math.Clamp(share, 0, 1) * Length;
        var next = _steps.FindIndex(step => step.Way >= way);
        if (next <= 0)
            return _steps[0].Place;
        var (before, after) = (_steps[next - 1], _steps[next]);
        return Vector3.Lerp(before.Place, after.Place, (way - before.Way) / (after.Way - before.Way));
    }

    /// <summary>A Catmull-Rom curve: at each point it runs parallel to the line between the neighbours.</summary>
    static Vector3 Between(IReadOnlyList<Vector3> points, int from, float t)
    {
        var (start, end) = (points[from], points[from + 1]);
        var before = from > 0 ? points[from - 1] : start;
        var after = from + 2 < points.Count ? points[from + 2] : end;
        return start + t / 2 * (end - before
            + t * (2 * before - 5 * start + 4 * end - after + t * (3 * (start - end) + after - before)));
    }
}
