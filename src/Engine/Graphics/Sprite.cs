using System.Numerics;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>A picture of the game.</summary>
public sealed class Sprite
{
    readonly Task<SKBitmap?>? _reading;
    int _texture;
    bool _shown;

    internal Sprite(string name, int width, int height, Task<SKBitmap?> reading)
    {
        (Name, Size, _reading) = (name, new Vector2(width, height), reading);
    }

    /// <summary>A picture that is drawn elsewhere, such as what a camera sees.</summary>
    public Sprite(string name, int width, int height, int texture)
    {
        (Name, Size, _texture, _shown) = (name, new Vector2(width, height), texture, true);
    }

    public string Name { get; }

    /// <summary>In pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>False while the file is still being read; nothing is drawn until then.</summary>
    public bool IsReady => _shown || _reading!.IsCompleted;

    public int Texture
    {
        get
        {
            if (!_shown && IsReady)
            {
                _shown = true;
                using var bitmap = _reading!.Result;
                if (bitmap != null)
                    _texture = Devices.Graphics.CreateTexture(bitmap.Width, bitmap.Height, bitmap.GetPixelSpan(), TextureUse.Mipmapped);
            }
            return _texture;
        }
    }
}
