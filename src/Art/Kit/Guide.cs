/*
 * Cuts the first contour of a path into short straight pieces and finds the distance along it by
 * projecting a point onto the nearest piece.
 */
namespace Movra.Art.Kit;

/// <summary>A middle line that tells how far along it a point lies. It goes on straight beyond its ends.</summary>
sealed class Guide
{
    readonly SKPoint[] _points;
    readonly float _step;

    public Guide(SKPath line)
    {
        using var measure = new SKPathMeasure(line, false);
        // Pieces are about 10 long, but there are at least 8: a line of 35 gets 8 of 4.375.
        var steps = Math.Max(8, (int)(measure.Length / 10));
        _step = measure.Length / steps;
        _points = [.. Enumerable.Range(0, steps + 1).Select(i => measure.GetPosition(i * _step))];
    }

    public float DistanceAlong(SKPoint point)
    {
        float nearest = float.MaxValue, result = 0;
        for (var i = 0; i < _points.Length - 1; i++)
        {
            SKPoint side = _points[i + 1] - _points[i], away = point - _points[i];
            var square = side.LengthSquared + 1e-4f;
            var share = (away.X * side.X + away.Y * side.Y) / square;
            // Only the end pieces may overshoot, by up to nine lengths: with steps of 10, a point
            // 30 before the start gives about -30.
            share = Math.Clamp(share, i == 0 ? -9 : 0, i == _points.Length - 2 ? 9 : 1);
            var distance = SKPoint.DistanceSquared(away, new SKPoint(side.X * share, side.Y * share));
            if (distance >= nearest)
                continue;
            nearest = distance;
            result = i * _step + share * MathF.Sqrt(square);
        }
        return result;
    }
}
