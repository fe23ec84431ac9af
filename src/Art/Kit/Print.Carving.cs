using System.Numerics;

namespace Movra.Art.Kit;

public sealed partial class Print
{
    /// <summary>One form: blown up like a cushion, lit by the fire, and cut into the ink as lines.</summary>
    public void Part(string closed, Cut? cut = null) => Part(Shape.Closed(closed), cut);

    public void Part(SKPath shape, Cut? cut = null)
    {
        cut ??= new Cut();
        if (cut.Halo > 0)
            Flat(shape, Inks.Ink, cut.Halo);

        var mask = new Mask(this, shape);
        var relief = new Relief(shape, cut, _place, Width, Height);
        var lines = CountLines(shape, cut, relief, mask.Area);
        Vector4 ink = Tone(cut.Fill ?? Inks.Ink), rim = Tone(cut.Accent ?? Inks.Accent);
        SKColor glow = cut.Glow ?? Inks.Glow, light = cut.Light ?? Inks.Light;
        var cold = Vector2.Normalize(new Vector2(Cold.X, Cold.Y));

        mask.ForEach((column, row, cover) =>
        {
            float x = column / Scale, y = row / Scale;
            var facing = relief.At(x, y).Facing;
            var (line, density) = lines(column, row);
            Mix(column, row, ink, cover);

            var cool = cut.Rim > 0 ? (facing.X * cold.X + facing.Y * cold.Y - 1 + .2f * cut.Rim) * 3.2f : 0;
            Mix(column, row, rim, cover * Carve(line, density, cool, cut.Period, .5f, x, y));

            var warm = Firelight(x, y, facing, cut);
            var depth = Carve(line, density, warm, cut.Period, cut.Solid, x, y);
            if (depth > 0)
                Mix(column, row, Tone(glow.Towards(light, Math.Clamp((warm - cut.Solid * .55f) * 14, 0, 1))), cover * depth);
        });
    }

    float Firelight(float x, float y, Vector3 facing, Cut cut)
    {
        var towardsFire = new Vector2(Fire.X - x, Fire.Y - y);
        float distance = towardsFire.Length() + 1e-3f, sideways = MathF.Sqrt(1 - FireHeight * FireHeight);
        var light = Vector2.Dot(new(facing.X, facing.Y), towardsFire / distance) * sideways + facing.Z * FireHeight;
        var strength = 1.15f / (1 + distance / Reach * (distance / Reach));
        return (light - .46f + cut.Lift) * 1.45f * strength * cut.Gain;
    }

    /// <summary>
    /// Numbers the cuts over a form. The result tells for a pixel how many units it lies across the cuts, and how fast that number grows
    /// from one unit to the next.
    /// </summary>
    Func<int, int, (float Line, float Density)> CountLines(SKPath shape, Cut cut, Relief relief, SKRectI area)
    {
        var width = area.Width + 2;
        var across = new float[width * (area.Height + 2)];
        var measure = cut.Along != null ? AlongLine(cut.Along) : AcrossDirection(shape, cut.Angle);
        Parallel.For(0, area.Height + 2, row =>
        {
            for (var column = 0; column < width; column++)
            {
                float x = (column + area.Left - 1) / Scale, y = (row + area.Top - 1) / Scale;
                var stray = (Noise.At(x * .012f, y * .012f, 3) - .5f) * 14;
                across[row * width + column] = measure(x, y) + cut.Bend * relief.At(x, y).Height + stray;
            }
        });
        return (column, row) =>
        {
            var i = (row - area.Top + 1) * width + column - area.Left + 1;
            float right = across[i + 1] - across[i - 1], down = across[i + width] - across[i - width];
            return (across[i], Math.Clamp(MathF.Sqrt(right * right + down * down) / 2 * Scale, .35f, 3));
        };
    }

    Func<float, float, float> AlongLine(string line)
    {
        var guide = new Guide(Shape.Open(line));
        var inverse = _place.Invert();
        var scale = MathF.Sqrt(MathF.Abs(_place.ScaleX * _place.ScaleY - _place.SkewX * _place.SkewY));
        return (x, y) => guide.DistanceAlong(inverse.MapPoint(x, y)) * scale;
    }

    Func<float, float, float> AcrossDirection(SKPath shape, float? angle)
    {
        var direction = new Vector2(1, 0);
        if (angle is { } degrees)
        {
            var (up, right) = MathF.SinCos(degrees * MathF.PI / 180);
            var placed = _place.MapVector(right, -up);
            direction = Vector2.Normalize(new(placed.X, placed.Y));
        }
        else
        {
            var bounds = _place.MapRect(shape.Bounds);
            direction = Vector2.Normalize(new(Fire.X - bounds.MidX, Fire.Y - bounds.MidY));
        }
        return (x, y) => direction.X * y - direction.Y * x;
    }

    /// <summary>
    /// Cuts lines over a region: skies, water, paths. All three functions are asked for a point of the page.
    /// </summary>
    /// <param name="across">Counts units across the lines.</param>
    /// <param name="tone">Share of light, 0 to 1.</param>
    /// <param name="colour">The colour, which may depend on the tone given as third value.</param>
    /// <param name="solid">Tone from which there are no lines any more.</param>
    public void Lines(SKPath region, Func<float, float, float> across, Func<float, float, float> tone, float period,
        Func<float, float, float, SKColor> colour, float unevenness = .2f, float solid = .8f)
    {
        new Mask(this, region).ForEach((column, row, cover) =>
        {
            float x = column / Scale, y = row / Scale, light = tone(x, y);
            if (light <= 0)
                return;
            float right = across(x + .5f, y) - across(x - .5f, y), down = across(x, y + .5f) - across(x, y - .5f);
            var depth = Carve(across(x, y), MathF.Sqrt(right * right + down * down) + 1e-3f, light, period, solid, x, y, unevenness);
            if (depth > 0)
                Mix(column, row, Tone(colour(x, y, light)), cover * depth);
        });
    }

    /// <summary>How deep a line is cut at a point: the more light, the wider the line. Lines end unevenly and in points.</summary>
    float Carve(float across, float density, float light, float period, float solid, float x, float y, float unevenness = .2f)
    {
        if (light <= 0)
            return 0;
        var line = (int)MathF.Floor(across / period + .5f);
        var fromMiddle = MathF.Abs(across / period - line);
        light += (Noise.Of(line + 6839) - .5f) * unevenness * (1 - Math.Clamp((light - solid) * 4, 0, 1))
            + (Noise.At(x * .05f, y * .05f, line) - .5f) * unevenness * .6f;
        if (light <= .07f)
            return 0;

        var half = light >= solid ? .5f + (light - solid) * 3 : .46f * light / solid;
        if (half * period / density < .7f)
            return 0; // thinner than any gouge
        return Math.Clamp(.5f + (half - fromMiddle) * period / density * Scale, 0, 1);
    }
}
