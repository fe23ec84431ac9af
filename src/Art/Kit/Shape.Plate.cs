/*
 * Builds a rectangle with wavy edges: AddEdge appends the points of the four sides, clockwise from
 * the top, to one list, and Polygon closes it. The line from one side's end to the next side's
 * start is what clips the corner.
 */
namespace Movra.Art.Kit;

public static partial class Shape
{
    /// <summary>A plate cut with a knife: nearly straight edges and clipped corners.</summary>
    /// <param name="waver">How far the edges stray.</param>
    public static SKPath Plate(float x, float y, float width, float height, float corner = 6, float waver = 2, int seed = 1)
    {
        const float stretch = 70;
        var random = new Random(seed);
        var points = new List<SKPoint>();
        AddEdge(x + corner, y, x + width - corner, y);
        AddEdge(x + width, y + corner, x + width, y + height - corner);
        AddEdge(x + width - corner, y + height, x + corner, y + height);
        AddEdge(x, y + height - corner, x, y + corner);
        return Polygon(points);

        void AddEdge(float fromX, float fromY, float toX, float toY)
        {
            // A side of 188 gives 188 / 70, cut to 2 stretches and so 3 points; a shorter side
            // still gets its two ends.
            var stops = Math.Max(1, (int)((MathF.Abs(toX - fromX) + MathF.Abs(toY - fromY)) / stretch));
            for (var i = 0; i <= stops; i++)
            {
                float share = i / (float)stops, off = (random.NextSingle() * 2 - 1) * waver;
                // Points stray across the edge, not along it, so their order on the side is kept.
                var (offX, offY) = fromY == toY ? (0f, off) : (off, 0f);
                points.Add(new(fromX + (toX - fromX) * share + offX, fromY + (toY - fromY) * share + offY));
            }
        }
    }
}
