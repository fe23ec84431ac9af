using System.Numerics;

namespace Movra.Runtime;

/// <summary>What the engine asks of a graphics card. The desktop program draws with it; <see cref="NoGraphics"/> draws nothing.</summary>
/// <remarks>Handles are 0 when something could not be made; drawing with 0 is harmless. Colours in textures are premultiplied.</remarks>
public interface IGraphics
{
    /// <summary>The window's drawable size in pixels.</summary>
    (int Width, int Height) Size { get; }

    /// <summary>Stands in for the window, with its own size, until it is null again.</summary>
    RenderTarget? Window { get; set; }

    /// <param name="rgba">The pixels, or nothing if they are to follow.</param>
    int CreateTexture(int width, int height, ReadOnlySpan<byte> rgba, TextureUse use = TextureUse.Smooth);

    /// <param name="level">Of a picture with smaller copies: 0 is the picture itself.</param>
    void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> rgba, int level = 0);
    void DeleteTexture(int texture);

    int CreateMesh(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<ushort> indices);
    void DeleteMesh(int mesh);

    /// <summary>Compiles GLSL 330. Uniforms are set by name through <see cref="Material"/>.</summary>
    int CreateShader(string vertexCode, string fragmentCode);

    /// <summary>A picture that can be drawn into; its colours and its depth can then be used as textures.</summary>
    RenderTarget CreateTarget(int width, int height, bool withDepth);
    void DeleteTarget(RenderTarget target);

    /// <summary>Draws into a target from here on; null is the window.</summary>
    void Begin(RenderTarget? target, Vector4? clearTo);

    /// <summary>Leaves all other rows of a target as they are, up to the next beginning. They are counted from the bottom.</summary>
    void KeepToRows(int first, int count);
    void SetCamera(in Matrix4x4 view, in Matrix4x4 projection);

    /// <summary>Forgets how far away things are: what is drawn from here on lies in front.</summary>
    void ClearDepth();

    /// <summary>Lets what is drawn from here on cover all before it, within an area. Null: the nearer covers the further, everywhere.</summary>
    /// <param name="window">In pixels from the lower left corner.</param>
    void Cover(Area? window);

    void Draw(int mesh, Material material, in Matrix4x4 world);

    /// <summary>Draws flat triangles in the order given, each three indices; used by canvases and particles.</summary>
    void Draw(ReadOnlySpan<FlatVertex> vertices, ReadOnlySpan<ushort> indices, Material material, Matrix4x4? world = null);

    /// <summary>The pixels of the window or a target, from the top row down.</summary>
    byte[] ReadPixels(RenderTarget? target, out int width, out int height);
}

public enum TextureUse
{
    /// <summary>Shown about as large as it is.</summary>
    Smooth,
    /// <summary>Also shown much smaller. Its pixels are followed by those of smaller copies, each half as large as the one before.</summary>
    Mipmapped,
    /// <summary>Repeats beyond its borders.</summary>
    Tiled,
}

public readonly record struct MeshVertex(Vector3 Position, Vector3 Normal, Vector2 TexCoord);
public readonly record struct FlatVertex(Vector3 Position, Vector2 TexCoord, Vector4 Colour);
public readonly record struct RenderTarget(int Handle, int Texture, int Depth, int Width, int Height);

public enum Blend { None, Alpha, Add }
public enum Cull { Back, Front, None }

/// <summary>How something is drawn: shader, textures by uniform name, values, and the card's switches.</summary>
public sealed class Material(int shader)
{
    /// <summary>Uniforms that every material has, such as where the fire burns. A material may have its own value instead.</summary>
    public static Dictionary<string, Vector4> Common { get; } = [];

    /// <summary>Textures that every shader may use by these names.</summary>
    public static Dictionary<string, int> CommonTextures { get; } = [];

    static Material() => Reset();

    int _plain = shader, _lit, _points = -1;

    /// <summary>Set it to what <see cref="Shaders"/> gives. The one to draw with fits the lights that shine.</summary>
    public int Shader
    {
        get
        {
            if (_points != Lighting.Points)
                (_lit, _points) = (Shaders.For(Lighting.Points, _plain), Lighting.Points);
            return _lit;
        }
        set => (_plain, _points) = (value, -1);
    }

    public Blend Blend { get; set; } = Blend.None;
    public Cull Cull { get; set; } = Cull.Back;
    public bool DepthTest { get; set; } = true;
    public bool DepthWrite { get; set; } = true;

    public Dictionary<string, int> Textures { get; } = [];

    /// <summary>The same for pictures, which may still be on their way from the disk.</summary>
    public Dictionary<string, Sprite> Pictures { get; } = [];

    public Dictionary<string, Vector4> Values { get; } = [];

    internal static void Reset()
    {
        Common.Clear();
        Common["opacity"] = Vector4.One;
        Common["_UseClipRect"] = Vector4.Zero;
        CommonTextures.Clear();
    }

    internal bool IsReady
    {
        get
        {
            foreach (var picture in Pictures.Values)
                if (!picture.IsReady)
                    return false;
            return true;
        }
    }
}
