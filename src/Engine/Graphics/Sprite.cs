using System.Numerics;

namespace Movra.Runtime;

/// <summary>A picture of the game.</summary>
public sealed class Sprite
{
    /// <summary>Null while all that is needed of the picture lies on the graphics card.</summary>
    Lazy<Task<Pixels?>>? _reading;
    int _texture;
    bool _shown;

    internal Sprite(string name, int width, int height, Lazy<Task<Pixels?>> reading)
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

    /// <summary>False while the picture is on its way; nothing is drawn until then. Whoever asks has its file read at once.</summary>
    public bool IsReady => _shown || _reading!.Value.IsCompleted && !Sprites.HasTakenEnough;

    /// <summary>Has the frame wait for the file, for what would look wrong without the picture even for a moment.</summary>
    public void Await()
    {
        _reading?.Value.Wait();
        TakeToCard();
    }

    /// <summary>Whether nothing shines through its middle, or everything does; known once it has been shown.</summary>
    internal bool IsSolid { get; private set; }
    internal bool IsHollow { get; private set; }

    /// <summary>Whether the graphics card has it at half its size, which is enough for a small window.</summary>
    internal bool IsHalved { get; private set; }

    /// <summary>0 until it has been shown.</summary>
    internal int TextureInUse => _texture;

    public int Texture
    {
        get
        {
            TakeToCard();
            return _texture;
        }
    }

    /// <summary>Shows the picture as it is until it has been read again.</summary>
    internal void ReadAgain(Lazy<Task<Pixels?>> reading) => (_reading, IsHalved) = (reading, false);

    internal void TakeToCard()
    {
        if (_reading is not { Value.IsCompleted: true })
            return;
        _shown = true;
        using (var pixels = _reading!.Value.Result)
            if (pixels != null)
            {
                Sprites.Outgrow(_texture);
                IsHalved = Sprites.IsHalfEnough(Name);
                var (width, height, start) = IsHalved ? pixels.HalfAsLarge : (pixels.Width, pixels.Height, 0);
                _texture = Devices.Graphics.CreateTexture(width, height, pixels.Levels.Span[start..], TextureUse.Mipmapped);
                (IsSolid, IsHollow) = (pixels.IsSolid, pixels.IsHollow);
            }
        _reading = null;
        Sprites.CountTaken(this);
    }
}
