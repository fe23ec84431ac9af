using System.Numerics;

namespace Movra.Runtime;

/// <summary>A picture of the game.</summary>
public sealed class Sprite
{
    /// <summary>Null while all that is needed of the picture lies on the graphics card.</summary>
    Lazy<Task<Pixels?>>? _reading;
    PictureTransfer? _transfer;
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

    /// <summary>False while the picture is on its way; nothing is drawn until then. Whoever asks has it fetched at once.</summary>
    public bool IsReady => _shown || !Sprites.HasTakenEnough && TakeToCard(Sprites.PixelsPerFrame);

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

    /// <summary>What the graphics card keeps for it.</summary>
    internal int[] Textures => [_texture, _transfer?.Texture ?? 0];

    public int Texture
    {
        get
        {
            if (_texture == 0)
                TakeToCard();
            return _texture;
        }
    }

    /// <summary>Shows the picture as it is until it has been read again.</summary>
    internal void ReadAgain(Lazy<Task<Pixels?>> reading)
    {
        Sprites.Outgrow(_transfer?.Texture ?? 0);
        _transfer?.Dispose();
        (_reading, _transfer, IsHalved) = (reading, null, false);
    }

    /// <summary>Frees what the graphics card keeps for it, until somebody asks for it again.</summary>
    internal void Forget(Lazy<Task<Pixels?>> reading)
    {
        Devices.Graphics.DeleteTexture(_transfer?.Texture ?? 0);
        if (_texture != 0 && !IsHalved)
            SpareTexture.Keep(_texture, (int)Size.X, (int)Size.Y);
        else
            Devices.Graphics.DeleteTexture(_texture);
        _transfer?.Dispose();
        (_reading, _transfer, _texture, _shown, IsHalved) = (reading, null, 0, false, false);
    }

    /// <summary>Brings what has been read to the graphics card, or so many pixels of it; false while something is missing.</summary>
    internal bool TakeToCard(int most = int.MaxValue)
    {
        if (_reading is not { Value: var read })
            return true;
        if (!read.IsCompleted)
            return false;
        if (_transfer == null && read.Result is { } pixels)
        {
            IsHalved = Sprites.IsHalfEnough(Name);
            (IsSolid, IsHollow) = (pixels.IsSolid, pixels.IsHollow);
            _transfer = new PictureTransfer(pixels, IsHalved);
        }
        if (_transfer != null)
        {
            if (!_transfer.Continue(most))
                return false;
            Sprites.Outgrow(_texture);
            _texture = _transfer.Texture;
            _transfer.Dispose();
        }
        (_reading, _transfer, _shown) = (null, null, true);
        return true;
    }
}
