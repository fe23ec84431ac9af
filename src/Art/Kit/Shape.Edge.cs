namespace Movra.Art.Kit;

public static partial class Shape
{
    /// <summary>One cut of the gouge: pointed at both ends, widest a third of the way along.</summary>
    public static SKPath Gouge(float fromX, float fromY, float toX, float toY, float width, float bend = 0)
    {
        float dx = toX - fromX, dy = toY - fromY, length = MathF.Sqrt(dx * dx + dy * dy) + 1e-4f;
        float acrossX = -dy / length, acrossY = dx / length;
        float x = fromX + dx * .42f + acrossX * bend, y = fromY + dy * .42f + acrossY * bend;
        return Build(path =>
        {
            path.MoveTo(fromX, fromY);
            path.QuadTo(x + acrossX * width, y + acrossY * width, toX, toY);
            path.QuadTo(x - acrossX * width, y - acrossY * width, fromX, fromY);
            path.Close();
        });
    }

    /// <summary>Many cuts of the gouge: "fromX,fromY,toX,toY,width[,bend] ..."</summary>
    public static SKPath Gouges(string cuts) => Build(path =>
    {
        foreach (var cut in Words(cuts).Select(Numbers))
            path.AddPath(Gouge(cut[0], cut[1], cut[2], cut[3], cut[4], cut.Length > 5 ? cut[5] : 0));
    });

    /// <summary>
    /// A row of teeth or thorns along a line. They stand on its right-hand side, with a negative length on its left.
    /// </summary>
    /// <param name="fill">How much of the row is tooth rather than gap.</param>
    /// <param name="fangs">The second and the last but one are twice as long.</param>
    public static SKPath Teeth(string line, int count, float length, float fill = .8f, int seed = 1, float curve = .25f, bool fangs = false)
    {
        using var path = Open(line);
        using var measure = new SKPathMeasure(path, false);
        var random = new Random(seed);
        var width = measure.Length / count;
        return Build(row =>
        {
            for (var i = 0; i < count; i++)
            {
                float start = i * width + width * (1 - fill) / 2, end = start + width * fill;
                measure.GetPosition(start, out var from);
                measure.GetPosition(end, out var to);
                measure.GetPositionAndTangent((start + end) / 2, out var foot, out var along);
                var tall = length * (.7f + .5f * random.NextSingle());
                if (fangs && (i == 1 || i == count - 2))
                    tall = length * 1.9f;
                float tipX = foot.X - along.Y * tall + along.X * tall * .15f, tipY = foot.Y + along.X * tall + along.Y * tall * .15f;
                float bulgeX = along.X * width * curve, bulgeY = along.Y * width * curve;
                row.MoveTo(from);
                row.QuadTo((from.X + tipX) / 2 - bulgeX, (from.Y + tipY) / 2 - bulgeY, tipX, tipY);
                row.QuadTo((to.X + tipX) / 2 + bulgeX, (to.Y + tipY) / 2 + bulgeY, to.X, to.Y);
                row.Close();
            }
        });
    }

    /// <summary>
    /// Turns an outline into fur, feathers, grass or torn cloth: tufts of about the given length and width.
    /// </summary>
    /// <param name="lean">Where the tufts point, in degrees: 0 = right, 90 = down.</param>
    /// <param name="where">How long they are at a point, from 0 (smooth) to 1; left out, 1 everywhere.</param>
    public static SKPath Fur(SKPath outline, float length, float width, float lean, int seed = 1, Func<SKPoint, float>? where = null)
    {
        var random = new Random(seed);
        float leanX = MathF.Cos(lean * MathF.PI / 180), leanY = MathF.Sin(lean * MathF.PI / 180);
        using var measure = new SKPathMeasure(outline, true);
        var fur = Build(path =>
        {
            do
            {
                var end = measure.Length;
                if (end < 1)
                    continue;
                measure.GetPosition(0, out var start);
                path.MoveTo(start);
                for (float at = 0; at < end;)
                {
                    var next = MathF.Min(end, at + width * (.6f + .8f * random.NextSingle()));
                    AddTuft(path, at, next);
                    at = next;
                }
                path.Close();
            }
            while (measure.NextContour());
        });
        return outline.With(fur);

        void AddTuft(SKPathBuilder path, float start, float end)
        {
            measure.GetPosition(start, out var from);
            measure.GetPosition(end, out var to);
            measure.GetPositionAndTangent((start + end) / 2, out var foot, out var along);
            var tall = (where?.Invoke(foot) ?? 1) * length * (.55f + .9f * random.NextSingle());
            if (tall < 1)
            {
                path.LineTo(to);
                return;
            }
            float outX = along.Y, outY = -along.X;
            if (outline.Contains(foot.X + outX * 2.5f, foot.Y + outY * 2.5f))
                (outX, outY) = (-outX, -outY);
            // tufts stand up where the fur flows outwards
            var spread = MathF.Max(.25f, .55f + .45f * (outX * leanX + outY * leanY)) * .45f;
            float tipX = foot.X + (outX * spread + leanX * .75f) * tall, tipY = foot.Y + (outY * spread + leanY * .75f) * tall;
            path.QuadTo((from.X + tipX) / 2 + outX * tall * .12f, (from.Y + tipY) / 2 + outY * tall * .12f, tipX, tipY);
            path.QuadTo((to.X + tipX) / 2 - outX * tall * .05f, (to.Y + tipY) / 2 - outY * tall * .05f, to.X, to.Y);
        }
    }
}
