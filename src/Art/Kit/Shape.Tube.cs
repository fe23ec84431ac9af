/*
 * Turns a middle line with a radius at each point into a filled outline. Text goes through Words
 * and Numbers to the private Tube, which has Smoothed add points between the given ones and then
 * walks down one side and back up the other. Stroke reaches the same method from a spline, with
 * radii it works out itself. MiddleOf and SideOf read the same text but return point texts instead
 * of paths.
 */
namespace Movra.Art.Kit;

public static partial class Shape
{
    /// <summary>
    /// A limb, neck, horn, branch or tail: points "x,y,radius" along its middle. Ends are round; radius 0 makes a sharp tip. Several,
    /// separated by |, become one shape.
    /// </summary>
    public static SKPath Tube(string points) => Join(points.Split('|').Select(tube =>
    {
        // Every word needs three numbers, and each piece between bars at least one word: the
        // private Tube reads the last point of its arrays.
        var parts = Array.ConvertAll(Words(tube), Numbers);
        return Tube(Array.ConvertAll(parts, part => new SKPoint(part[0], part[1])), Array.ConvertAll(parts, part => part[2]));
    }));

    /// <summary>The points of a tube without their radii, as <see cref="Cut.Along"/> wants them.</summary>
    public static string MiddleOf(string tube) => string.Join(' ', Words(tube).Select(word => word[..word.LastIndexOf(',')]));

    /// <summary>The right-hand side of a tube, a little inside it: where thorns and manes grow.</summary>
    public static string SideOf(string tube, float inset)
    {
        // Takes a single tube, since a bar would reach Numbers and fail to parse.
        var points = Array.ConvertAll(Words(tube), Numbers);
        return string.Join(' ', points.Select((point, i) =>
        {
            var before = points[Math.Max(0, i - 1)];
            var after = points[Math.Min(points.Length - 1, i + 1)];
            // The direction from the point before to the point after, turned by a quarter, gives
            // the side. For "0,0,10 0,100,10" and inset 2, outwards is 8 / 100, so the points move
            // to x = 8.
            float dx = after[0] - before[0], dy = after[1] - before[1], outwards = (point[2] - inset) / MathF.Sqrt(dx * dx + dy * dy);
            return $"{point[0] + dy * outwards},{point[1] - dx * outwards}";
        }));
    }

    /// <summary>An ink line, thick in the middle and pointed at its ends.</summary>
    public static SKPath Stroke(string line, float width)
    {
        using var path = Open(line);
        using var measure = new SKPathMeasure(path, false);
        var steps = Math.Max(6, (int)(measure.Length / 8));
        var points = new SKPoint[steps + 1];
        var radii = new float[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            measure.GetPosition(measure.Length * i / steps, out points[i]);
            // Zero at 45 % of the way, where the line is thickest; .82 at the start and 1 at the
            // end.
            var fromMiddle = MathF.Abs(2f * i / steps - .9f) / 1.1f;
            radii[i] = width / 2 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(fromMiddle, 2.2f)));
        }
        // The formula leaves about 60 % of the thickness at the start, so both tips are set to a
        // point here.
        radii[0] = radii[steps] = 0;
        return Tube(points, radii);
    }

    static SKPath Tube(SKPoint[] points, float[] radii)
    {
        var middle = Smoothed(points, radii);
        var left = new List<SKPoint>();
        var right = new List<SKPoint>();
        for (var i = 0; i < middle.Count; i++)
        {
            var (x, y, radius) = middle[i];
            var before = middle[Math.Max(0, i - 1)];
            var after = middle[Math.Min(middle.Count - 1, i + 1)];
            // The small addition keeps points that coincide from dividing by zero.
            float dx = after.X - before.X, dy = after.Y - before.Y, length = MathF.Sqrt(dx * dx + dy * dy) + 1e-5f;
            left.Add(new(x - dy / length * radius, y + dx / length * radius));
            right.Add(new(x + dy / length * radius, y - dx / length * radius));
        }
        right.Reverse();
        var tube = Build(path =>
        {
            path.AddPoly([.. left, .. right], true);
            // The caps run the same way round as the outline, so that overlaps add up instead of
            // cancelling out. Simplify then removes the inner edges.
            if (radii[0] > 1)
                path.AddCircle(points[0].X, points[0].Y, radii[0], SKPathDirection.CounterClockwise);
            if (radii[^1] > 1)
                path.AddCircle(points[^1].X, points[^1].Y, radii[^1], SKPathDirection.CounterClockwise);
        });
        return tube.Simplify() ?? tube;
    }

    static List<(float X, float Y, float Radius)> Smoothed(SKPoint[] points, float[] radii)
    {
        const int steps = 14;
        var line = new List<(float, float, float)>();
        for (var i = 0; i < points.Length - 1; i++)
            for (var k = 0; k < steps; k++)
            {
                var t = k / (float)steps;
                // The curve can swing below zero between a thick point and a tip, hence the lower
                // limit for the radius.
                line.Add((Curve(n => points[n].X), Curve(n => points[n].Y), MathF.Max(0, Curve(n => radii[n]))));

                float Curve(Func<int, float> value)
                {
                    // A Catmull-Rom curve: it passes through b at t = 0 and heads for c. At the
                    // ends of the line the missing neighbour is replaced by the end point itself.
                    float a = value(Math.Max(0, i - 1)), b = value(i), c = value(i + 1), d = value(Math.Min(points.Length - 1, i + 2));
                    return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
                }
            }
        // t stops at 13/14, so the last point is added by itself; three points give 2 * 14 + 1 =
        // 29 samples.
        line.Add((points[^1].X, points[^1].Y, radii[^1]));
        return line;
    }
}
