using System.Numerics;

namespace Movra.Art.Kit;

/// <summary>
/// A shape blown up like a cushion, with its creases stitched down. It is worked out on a grid coarser than the picture: forms are soft.
/// </summary>
sealed class Relief
{
    const float Step = 2; // units between two points of the grid
    const int Beyond = 60; // points kept outside the page, so that a form which runs out of it stays round

    readonly int _left, _top, _width, _height;
    readonly float _puff;
    /// <summary>Square of the height, and its slope to the right and down.</summary>
    readonly float[] _swell, _slopeX, _slopeY;

    /// <param name="place">From the shape's units to those of the page.</param>
    public Relief(SKPath shape, Cut cut, SKMatrix place, float pageWidth, float pageHeight)
    {
        _puff = cut.Puff;
        var grid = SKMatrix.CreateScale(1 / Step, 1 / Step).PreConcat(place);
        var page = new SKRectI(-Beyond, -Beyond, (int)(pageWidth / Step) + Beyond, (int)(pageHeight / Step) + Beyond);
        var mask = new Mask(shape, grid, page);
        (_left, _top, _width, _height) = (mask.Area.Left, mask.Area.Top, mask.Area.Width, mask.Area.Height);

        _swell = new float[_width * _height];
        if (_width > 2 && _height > 2)
            Swell(mask, Stitches(cut, grid, mask.Area), cut.Bevel);
        _slopeX = Slope(1);
        _slopeY = Slope(_width);
    }

    /// <summary>The height in units at a point of the page, and the direction that the surface faces.</summary>
    public (float Height, Vector3 Facing) At(float x, float y)
    {
        float gridX = x / Step - _left - .25f, gridY = y / Step - _top - .25f;
        int column = (int)MathF.Floor(gridX), row = (int)MathF.Floor(gridY);
        if (column < 0 || row < 0 || column >= _width - 1 || row >= _height - 1)
            return (0, Vector3.Zero);

        var i = row * _width + column;
        float u = gridX - column, v = gridY - row;
        var height = MathF.Sqrt(MathF.Max(0, Between(_swell)));
        var facing = new Vector3(Between(_slopeX) / 2, Between(_slopeY) / 2, MathF.Max(height, 1.5f) / MathF.Max(.05f, _puff));
        return (height * _puff, facing / (facing.Length() + 1e-4f));

        float Between(float[] field) =>
            (field[i] * (1 - u) + field[i + 1] * u) * (1 - v) + (field[i + _width] * (1 - u) + field[i + _width + 1] * u) * v;
    }

    /// <summary>Where creases hold the form down, 0 to 1.</summary>
    float[] Stitches(Cut cut, SKMatrix grid, SKRectI area)
    {
        var stitches = new float[_swell.Length];
        foreach (var crease in cut.Crease?.Split('|') ?? [])
        {
            var mask = new Mask(Shape.Stroke(crease, cut.CreaseWidth), grid, area);
            for (var y = mask.Area.Top; y < mask.Area.Bottom; y++)
                for (var x = mask.Area.Left; x < mask.Area.Right; x++)
                {
                    ref var stitch = ref stitches[(y - _top) * _width + x - _left];
                    stitch += (1 - stitch) * mask[x, y];
                }
        }
        return stitches;
    }

    /// <summary>Lets pressure from within and tension at the border find their balance.</summary>
    void Swell(Mask mask, float[] stitches, float bevel)
    {
        const float pressure = 4 * Step * Step, haste = 1.9f;
        var flattening = bevel > 0 ? Step * Step / (bevel * bevel * .3f) : 0;
        var rows = InnerPoints(mask);
        var rounds = Math.Clamp(Math.Max(_width, _height) * 2, 80, 500);
        for (var round = 0; round < rounds * 2; round++)
            foreach (var points in rows[round % 2])
                foreach (var i in points)
                {
                    var calm = (_swell[i - 1] + _swell[i + 1] + _swell[i - _width] + _swell[i + _width] + pressure) / (4 + flattening);
                    var stitch = stitches[i];
                    _swell[i] = stitch > 0 ? calm * (1 - stitch / 2) : _swell[i] + (calm - _swell[i]) * haste;
                }
    }

    /// <summary>The points inside the shape, in two sets like the fields of a chessboard, each row by row.</summary>
    int[][][] InnerPoints(Mask mask)
    {
        return [Field(0), Field(1)];

        int[][] Field(int colour) => [.. Enumerable.Range(1, _height - 2).Select(y => Enumerable.Range(1, _width - 2)
            .Where(x => (x + y + 1) % 2 == colour && mask[x + _left, y + _top] > .43f)
            .Select(x => y * _width + x).ToArray())];
    }

    float[] Slope(int neighbour)
    {
        var slope = new float[_swell.Length];
        for (var y = 1; y < _height - 1; y++)
            for (var x = 1; x < _width - 1; x++)
            {
                var i = y * _width + x;
                slope[i] = (_swell[i - neighbour] - _swell[i + neighbour]) / 2 / Step;
            }
        return Softened(Softened(slope));
    }

    float[] Softened(float[] field)
    {
        var soft = (float[])field.Clone();
        for (var y = 1; y < _height - 1; y++)
            for (var x = 1; x < _width - 1; x++)
            {
                int i = y * _width + x, up = i - _width, down = i + _width;
                soft[i] = (field[i] * 4 + (field[i - 1] + field[i + 1] + field[up] + field[down]) * 2
                    + field[up - 1] + field[up + 1] + field[down - 1] + field[down + 1]) / 16;
            }
        return soft;
    }
}
