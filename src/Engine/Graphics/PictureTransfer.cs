namespace Movra.Runtime;

/// <summary>Brings a picture and its smaller copies to the graphics card piece by piece, so that a large one holds up no frame.</summary>
sealed class PictureTransfer : IDisposable
{
    readonly Pixels _pixels;
    readonly List<(int Width, int Height, int Start)> _levels;
    int _level, _row;

    /// <param name="halved">Leaves the picture itself out and begins with the copy half as large.</param>
    public PictureTransfer(Pixels pixels, bool halved)
    {
        (_pixels, _levels) = (pixels, [.. Pixels.LevelsOf(pixels.Width, pixels.Height).Skip(halved ? 1 : 0)]);
        Texture = SpareTexture.Take(_levels[0].Width, _levels[0].Height);
    }

    public int Texture { get; }

    /// <summary>Brings so many pixels or a few more; true when all are there.</summary>
    public bool Continue(int most)
    {
        while (most > 0 && _level < _levels.Count)
        {
            var (width, height, start) = _levels[_level];
            var rows = Math.Clamp(most / width, 1, height - _row);
            var piece = _pixels.Levels.Span.Slice((start + _row * width) * 4, rows * width * 4);
            Devices.Graphics.UpdateTexture(Texture, 0, _row, width, rows, piece, _level);
            Sprites.CountTaken(rows * width);
            most -= rows * width;
            _row += rows;
            if (_row == height)
                (_level, _row) = (_level + 1, 0);
        }
        return _level == _levels.Count;
    }

    public void Dispose() => _pixels.Dispose();
}
