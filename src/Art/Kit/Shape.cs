/*
 * Makes, combines and moves Skia paths. Closed and Open send their text through Splines, which
 * splits it at the bars, has Points parse each outline into knots and AddSpline draw it; the plain
 * shapes go straight to Build, which owns the builder. The combining methods return the result of
 * a path operation and fall back on the shape they had if Skia gives none. The moving methods all
 * go through Mapped, which works on a copy, so a path can be used again after it was moved.
 */
namespace Movra.Art.Kit;

/// <summary>
/// Shapes written as short texts. A point is "x,y"; one that ends in * is a sharp corner, all others are rounded. A bar | ends one
/// outline and begins the next.
/// </summary>
public static partial class Shape
{
    public static SKPath Closed(string points) => Splines(points, closed: true);
    public static SKPath Open(string points) => Splines(points, closed: false);

    public static SKPath Circle(float x, float y, float radius) => Oval(x, y, radius, radius);
    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Build(path => path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));
    public static SKPath Ring(float x, float y, float outer, float inner) => Circle(x, y, outer).Without(Circle(x, y, inner));
    public static SKPath Box(float x, float y, float width, float height) =>
        Build(path => path.AddRect(SKRect.Create(x, y, width, height)));
    public static SKPath Rounded(float x, float y, float width, float height, float corner) =>
        Build(path => path.AddRoundRect(SKRect.Create(x, y, width, height), corner, corner));
    public static SKPath Polygon(IEnumerable<SKPoint> corners) => Build(path => path.AddPoly(corners.ToArray(), true));

    /// <summary>
    /// Needs at least one shape, as Aggregate has no start value here; a single shape comes back as
    /// the same object.
    /// </summary>
    public static SKPath Join(params IEnumerable<SKPath> shapes) => shapes.Aggregate((all, next) => all.With(next));
    /// <summary>
    /// If the union fails, the first shape is returned and the other is left out.
    /// </summary>
    public static SKPath With(this SKPath shape, SKPath other) => shape.Op(other, SKPathOp.Union) ?? shape;
    /// <summary>
    /// Holes are cut one after the other; without any, the shape itself is returned.
    /// </summary>
    public static SKPath Without(this SKPath shape, params IEnumerable<SKPath> holes) =>
        holes.Aggregate(shape, (rest, hole) => rest.Op(hole, SKPathOp.Difference) ?? rest);
    public static SKPath Within(this SKPath shape, SKPath other) => shape.Op(other, SKPathOp.Intersect) ?? shape;
    /// <summary>The shape, wider by so much on all sides.</summary>
    public static SKPath Grown(this SKPath shape, float by)
    {
        // A stroke lies half inside and half outside the outline, so growing by 5 takes a width of
        // 10. StrokeAndFill keeps the inside filled.
        using var paint = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = by * 2, StrokeJoin = SKStrokeJoin.Round };
        return paint.GetFillPath(shape) ?? shape;
    }

    public static SKPath Moved(this SKPath shape, float x, float y) => shape.Mapped(SKMatrix.CreateTranslation(x, y));
    public static SKPath Turned(this SKPath shape, float degrees, float aroundX, float aroundY) =>
        shape.Mapped(SKMatrix.CreateRotationDegrees(degrees, aroundX, aroundY));
    /// <summary>Larger or smaller as seen from a point that stays where it is.</summary>
    public static SKPath Scaled(this SKPath shape, float scale, float fromX = 0, float fromY = 0) =>
        shape.Stretched(scale, scale, fromX, fromY);
    /// <summary>The same with a scale for each direction; a negative one mirrors.</summary>
    public static SKPath Stretched(this SKPath shape, float scaleX, float scaleY, float fromX = 0, float fromY = 0) =>
        shape.Mapped(SKMatrix.CreateScale(scaleX, scaleY, fromX, fromY));

    static SKPath Mapped(this SKPath shape, SKMatrix matrix)
    {
        // Transform changes the path it is called on, hence the copy.
        var moved = new SKPath(shape);
        moved.Transform(matrix);
        return moved;
    }

    internal static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        // Detach hands the finished path over, so it outlives the builder that is disposed here.
        return builder.Detach();
    }

    static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
    /// <summary>Numbers separated by commas.</summary>
    static float[] Numbers(string word) => Array.ConvertAll(word.Split(','), float.Parse);

    static Knot[] Points(string points) => Array.ConvertAll(Words(points), word =>
    {
        // The star has to go before the number is parsed; the test for a sharp corner looks at the
        // untrimmed word.
        var at = Numbers(word.TrimEnd('*'));
        return new Knot(new SKPoint(at[0], at[1]), word.EndsWith('*'));
    });

    readonly record struct Knot(SKPoint At, bool Sharp);

    static SKPath Splines(string points, bool closed) => Build(path =>
    {
        foreach (var line in points.Split('|'))
            AddSpline(path, Points(line), closed);
    });

    /// <summary>
    /// Draws one cubic curve from knot to knot. Both handles at a knot come from the same
    /// direction, added for the curve that leaves and subtracted for the one that arrives, which
    /// makes the join smooth. An outline needs at least one knot.
    /// </summary>
    static void AddSpline(SKPathBuilder path, Knot[] knots, bool closed)
    {
        const float handle = .36f; // of the distance to the next point
        var count = knots.Length;
        path.MoveTo(knots[0].At);
        // Four knots give four curves if closed, the last one leading back to the first, and three
        // if open.
        for (var i = 0; i < (closed ? count : count - 1); i++)
        {
            var next = (i + 1) % count;
            // Knots 100 apart get handles 36 long at both ends of their curve.
            var reach = SKPoint.Distance(knots[i].At, knots[next].At) * handle;
            path.CubicTo(knots[i].At + Handle(i, reach), knots[next].At - Handle(next, reach), knots[next].At);
        }
        if (closed)
            path.Close();

        SKPoint Handle(int i, float reach)
        {
            // Without a handle the curve is free to bend at the knot, and between two such knots
            // it is a straight line. The ends of an open line have no neighbour beyond them to
            // take a direction from.
            if (knots[i].Sharp || (!closed && (i == 0 || i == count - 1)))
                return default;
            // Adding count first keeps the index from going below zero at knot 0.
            SKPoint here = knots[i].At, before = knots[(i + count - 1) % count].At, after = knots[(i + 1) % count].At;
            // Each direction is weighted with the distance to the other neighbour: with 10 before
            // and 30 after, the weights are 30 and 10. The small additions prevent a division by
            // zero where knots coincide.
            float toBefore = SKPoint.Distance(before, here) + 1e-4f, toAfter = SKPoint.Distance(after, here) + 1e-4f;
            // the nearer neighbour counts more
            var x = (here.X - before.X) / toBefore * toAfter + (after.X - here.X) / toAfter * toBefore;
            var y = (here.Y - before.Y) / toBefore * toAfter + (after.Y - here.Y) / toAfter * toBefore;
            // Brings the direction to length 1, so that reach alone sets the length of the handle.
            var length = MathF.Sqrt(x * x + y * y) + 1e-4f;
            return new SKPoint(x / length * reach, y / length * reach);
        }
    }
}
