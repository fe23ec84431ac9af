using System.Numerics;

namespace Movra.Runtime;

/// <summary>Stands in where there is no window: gives out handles and draws nothing.</summary>
public sealed class NoGraphics(int width = 1280, int height = 720) : IGraphics
{
    int _handles;

    public (int Width, int Height) Size
    {
        get => Window is { } picture ? (picture.Width, picture.Height) : field;
        set;
    } = (width, height);

    public RenderTarget? Window { get; set; }

    public int CreateTexture(int width, int height, ReadOnlySpan<byte> rgba, TextureUse use) => ++_handles;
    public void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> rgba, int level) { }
    public void DeleteTexture(int texture) { }
    public int CreateMesh(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<ushort> indices) => ++_handles;
    public void DeleteMesh(int mesh) { }
    public int CreateShader(string vertexCode, string fragmentCode) => ++_handles;
    public RenderTarget CreateTarget(int width, int height, bool withDepth) => new(++_handles, ++_handles, 0, width, height);
    public void DeleteTarget(RenderTarget target) { }
    public void Begin(RenderTarget? target, Vector4? clearTo) { }
    public void KeepToRows(int first, int count) { }
    public void SetCamera(in Matrix4x4 view, in Matrix4x4 projection) { }
    public void ClearDepth() { }
    public void Cover(Area? window) { }
    public void Draw(int mesh, Material material, in Matrix4x4 world) { }
    public void Draw(ReadOnlySpan<FlatVertex> vertices, ReadOnlySpan<ushort> indices, Material material, Matrix4x4? world) { }

    public byte[] ReadPixels(RenderTarget? target, out int width, out int height)
    {
        (width, height) = target is { } picture ? (picture.Width, picture.Height) : Size;
        return new byte[width * height * 4];
    }
}
