namespace Movra.Runtime;

/// <summary>
/// Room on the graphics card for one large picture. To find it takes longer than a frame has, so the next picture takes over that of the last.
/// </summary>
static class SpareTexture
{
    static (int Texture, int Width, int Height) _spare;

    public static int Take(int width, int height)
    {
        if (_spare.Texture == 0 || (_spare.Width, _spare.Height) != (width, height))
            return Create(width, height);
        var texture = _spare.Texture;
        _spare = default;
        return texture;
    }

    public static void Keep(int texture, int width, int height)
    {
        Release();
        _spare = (texture, width, height);
    }

    public static void Prepare(int width, int height) => Keep(Create(width, height), width, height);

    public static void Release()
    {
        Devices.Graphics.DeleteTexture(_spare.Texture);
        _spare = default;
    }

    static int Create(int width, int height) => Devices.Graphics.CreateTexture(width, height, [], TextureUse.Mipmapped);
}
