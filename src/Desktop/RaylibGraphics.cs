using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Movra.Runtime;
using Raylib_cs;
using Material = Movra.Runtime.Material;

namespace Movra.Desktop;

/// <summary>Draws with OpenGL through raylib's thin layer over it.</summary>
/// <remarks>
/// Shaders get <c>mvp</c> and <c>world</c>, and the attributes <c>vertexPosition</c>, <c>vertexTexCoord</c>,
/// <c>vertexNormal</c> (meshes) or <c>vertexColor</c> (flat triangles). Every other uniform is a vec4 or a sampler2D.
/// </remarks>
sealed unsafe class RaylibGraphics : IGraphics
{
    const int FlatVertices = 16384, FlatIndices = 32768;
    const int GlFloat = 0x1406, GlUnsignedByte = 0x1401, GlRgba = 0x1908, GlTexture2D = 0x0DE1;

    /// <summary>Raylib writes only on the largest level of a texture; the others need the system's own library.</summary>
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, byte*, void> UpdateLevel =
        NativeLibrary.TryLoad(OperatingSystem.IsWindows() ? "opengl32" : Display.OpenGl, out var library)
            ? (delegate* unmanaged<int, int, int, int, int, int, int, int, byte*, void>)NativeLibrary.GetExport(library, "glTexSubImage2D")
            : null;

    readonly record struct Mesh(uint Array, uint Vertices, uint Indices, int Count);

    readonly List<Mesh> _meshes = [default];
    readonly Dictionary<(int Shader, string Name), int> _locations = [];
    readonly Mesh _flat;
    Matrix4x4 _viewProjection = Matrix4x4.Identity;
    (int Width, int Height) _target, _size;
    bool _covers;

    public RaylibGraphics()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var vertices = Rlgl.LoadVertexBuffer(null, FlatVertices * sizeof(FlatVertex), true);
        Attribute(0, 3, sizeof(FlatVertex), 0);
        Attribute(1, 2, sizeof(FlatVertex), 12);
        Attribute(3, 4, sizeof(FlatVertex), 20);
        var indices = Rlgl.LoadVertexBufferElement(null, FlatIndices * sizeof(ushort), true);
        Rlgl.DisableVertexArray();
        _flat = new Mesh(array, vertices, indices, 0);
    }

    /// <summary>That of a minimised window, which some systems report as 0, is the one it had before.</summary>
    public (int Width, int Height) Size
    {
        get
        {
            if (Window is { } picture)
                return (picture.Width, picture.Height);
            var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            return width > 0 && height > 0 ? _size = (width, height) : _size;
        }
    }

    public RenderTarget? Window { get; set; }

    public int CreateTexture(int width, int height, ReadOnlySpan<byte> rgba, TextureUse use)
    {
        var levels = use == TextureUse.Mipmapped && UpdateLevel != null ? BitOperations.Log2((uint)Math.Max(width, height)) + 1 : 1;
        uint texture;
        fixed (byte* pixels = rgba)
            texture = Rlgl.LoadTexture(pixels, width, height, PixelFormat.UncompressedR8G8B8A8, levels);
        if (texture == 0)
            return 0;
        var drawn = new Texture2D
        {
            Id = texture, Width = width, Height = height, Mipmaps = levels, Format = PixelFormat.UncompressedR8G8B8A8,
        };
        Raylib.SetTextureFilter(drawn, use == TextureUse.Mipmapped ? TextureFilter.Trilinear : TextureFilter.Bilinear);
        Raylib.SetTextureWrap(drawn, use == TextureUse.Tiled ? TextureWrap.Repeat : TextureWrap.Clamp);
        return (int)texture;
    }

    public void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> rgba, int level)
    {
        fixed (byte* pixels = rgba)
            if (level == 0)
            {
                Rlgl.UpdateTexture((uint)texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, pixels);
            }
            else if (UpdateLevel != null)
            {
                Rlgl.EnableTexture((uint)texture);
                UpdateLevel(GlTexture2D, level, x, y, width, height, GlRgba, GlUnsignedByte, pixels);
            }
    }

    public void DeleteTexture(int texture)
    {
        if (texture != 0)
            Rlgl.UnloadTexture((uint)texture);
    }

    public int CreateMesh(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<ushort> indices)
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint vertexBuffer, indexBuffer;
        fixed (MeshVertex* data = vertices)
            vertexBuffer = Rlgl.LoadVertexBuffer(data, vertices.Length * sizeof(MeshVertex), false);
        Attribute(0, 3, sizeof(MeshVertex), 0);
        Attribute(2, 3, sizeof(MeshVertex), 12);
        Attribute(1, 2, sizeof(MeshVertex), 24);
        fixed (ushort* data = indices)
            indexBuffer = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        _meshes.Add(new Mesh(array, vertexBuffer, indexBuffer, indices.Length));
        return _meshes.Count - 1;
    }

    public void DeleteMesh(int mesh)
    {
        var (array, vertices, indices, count) = _meshes[mesh];
        if (count == 0)
            return;
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
        _meshes[mesh] = default;
    }

    public int CreateShader(string vertexCode, string fragmentCode)
    {
        uint shader;
        fixed (byte* vertex = Encoding.UTF8.GetBytes(vertexCode + '\0'), fragment = Encoding.UTF8.GetBytes(fragmentCode + '\0'))
            shader = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        // What can't be compiled is replaced by a plain shader, and that draws nothing sensible.
        return shader == Rlgl.GetShaderIdDefault() ? 0 : (int)shader;
    }

    public RenderTarget CreateTarget(int width, int height, bool withDepth)
    {
        var target = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(target);
        var texture = CreateTexture(width, height, [], TextureUse.Smooth);
        Rlgl.FramebufferAttach(target, (uint)texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        var depth = withDepth ? Rlgl.LoadTextureDepth(width, height, false) : 0;
        if (withDepth)
            Rlgl.FramebufferAttach(target, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
        return new RenderTarget((int)target, texture, (int)depth, width, height);
    }

    public void DeleteTarget(RenderTarget target)
    {
        if (target.Handle == 0)
            return;
        Rlgl.UnloadFramebuffer((uint)target.Handle);
        Rlgl.UnloadTexture((uint)target.Texture);
    }

    public void Begin(RenderTarget? target, Vector4? clearTo)
    {
        Rlgl.DisableScissorTest();
        if ((target ?? Window) is { } picture)
        {
            Rlgl.EnableFramebuffer((uint)picture.Handle);
            _target = (picture.Width, picture.Height);
        }
        else
        {
            Rlgl.DisableFramebuffer();
            _target = Size;
        }
        Rlgl.Viewport(0, 0, _target.Width, _target.Height);
        if (clearTo is not { } colour)
            return;
        Rlgl.EnableDepthMask();
        Rlgl.ClearColor((byte)(colour.X * 255), (byte)(colour.Y * 255), (byte)(colour.Z * 255), (byte)(colour.W * 255));
        Rlgl.ClearScreenBuffers();
    }

    public void KeepToRows(int first, int count)
    {
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(0, first, _target.Width, count);
    }

    public void ClearDepth()
    {
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    public void SetCamera(in Matrix4x4 view, in Matrix4x4 projection) => _viewProjection = view * projection;

    public void Cover(Area? window)
    {
        _covers = window != null;
        if (window is not { } area || area.Contains(Vector2.Zero) && area.Contains(new Vector2(_target.Width, _target.Height)))
        {
            Rlgl.DisableScissorTest();
            return;
        }
        var (from, to) = (Pixel(area.Min), Pixel(area.Max));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(from.X, from.Y, to.X - from.X, to.Y - from.Y);

        (int X, int Y) Pixel(Vector2 corner) =>
            ((int)MathF.Round(Math.Clamp(corner.X, 0, _target.Width)), (int)MathF.Round(Math.Clamp(corner.Y, 0, _target.Height)));
    }

    public void Draw(int mesh, Material material, in Matrix4x4 world)
    {
        var drawn = _meshes[mesh];
        if (drawn.Count == 0 || !Use(material, world))
            return;
        Rlgl.EnableVertexArray(drawn.Array);
        Rlgl.DrawVertexArrayElements(0, drawn.Count, null);
        Rlgl.DisableVertexArray();
    }

    public void Draw(ReadOnlySpan<FlatVertex> vertices, ReadOnlySpan<ushort> indices, Material material, Matrix4x4? world)
    {
        if (vertices.Length > FlatVertices || indices.Length > FlatIndices)
            throw new ArgumentException($"At most {FlatVertices} vertices and {FlatIndices} indices can be drawn at once");
        if (indices.Length == 0 || !Use(material, world ?? Matrix4x4.Identity))
            return;
        Rlgl.EnableVertexArray(_flat.Array);
        fixed (FlatVertex* data = vertices)
            Rlgl.UpdateVertexBuffer(_flat.Vertices, data, vertices.Length * sizeof(FlatVertex), 0);
        fixed (ushort* data = indices)
            Rlgl.UpdateVertexBufferElements(_flat.Indices, data, indices.Length * sizeof(ushort), 0);
        Rlgl.DrawVertexArrayElements(0, indices.Length, null);
        Rlgl.DisableVertexArray();
    }

    public byte[] ReadPixels(RenderTarget? target, out int width, out int height)
    {
        target ??= Window;
        (width, height) = target is { } picture ? (picture.Width, picture.Height) : Size;
        var pixels = new byte[width * height * 4];
        if (target is { } from)
        {
            var read = Rlgl.ReadTexturePixels((uint)from.Texture, width, height, PixelFormat.UncompressedR8G8B8A8);
            for (var row = 0; row < height; row++)
                Marshal.Copy((nint)read + row * width * 4, pixels, (height - 1 - row) * width * 4, width * 4);
            Raylib.MemFree(read);
        }
        else
        {
            var read = Rlgl.ReadScreenPixels(width, height);
            Marshal.Copy((nint)read, pixels, 0, pixels.Length);
            Raylib.MemFree(read);
        }
        return pixels;
    }

    bool Use(Material material, in Matrix4x4 world)
    {
        if (material.Shader == 0)
            return false;
        Rlgl.EnableShader((uint)material.Shader);
        SetSwitches(material);
        SetMatrix(material.Shader, "mvp", world * _viewProjection);
        SetMatrix(material.Shader, "world", world);
        SetValues(material.Shader, Material.Common);
        SetValues(material.Shader, material.Values);
        var slot = 0;
        foreach (var (name, texture) in Material.CommonTextures)
            SetTexture(material.Shader, name, texture, slot++);
        foreach (var (name, texture) in material.Textures)
            SetTexture(material.Shader, name, texture, slot++);
        foreach (var (name, picture) in material.Pictures)
            SetTexture(material.Shader, name, picture.Texture, slot++);
        Rlgl.ActiveTextureSlot(0);
        return true;
    }

    void SetSwitches(Material material)
    {
        if (material.Blend == Blend.None)
            Rlgl.DisableColorBlend();
        else
        {
            Rlgl.EnableColorBlend();
            Rlgl.SetBlendMode(material.Blend == Blend.Add ? BlendMode.AddColors : BlendMode.AlphaPremultiply);
        }
        if (material.Cull == Cull.None)
            Rlgl.DisableBackfaceCulling();
        else
        {
            Rlgl.EnableBackfaceCulling();
            Rlgl.SetCullFace(material.Cull == Cull.Front ? 0 : 1);
        }
        if (material.DepthTest && !_covers)
            Rlgl.EnableDepthTest();
        else
            Rlgl.DisableDepthTest();
        if (material.DepthWrite && !_covers)
            Rlgl.EnableDepthMask();
        else
            Rlgl.DisableDepthMask();
    }

    void SetTexture(int shader, string name, int texture, int slot)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture((uint)texture);
        if (Location(shader, name) is var location and >= 0)
            Rlgl.SetUniform(location, &slot, (int)ShaderUniformDataType.Int, 1);
    }

    void SetValues(int shader, Dictionary<string, Vector4> values)
    {
        foreach (var (name, value) in values)
            if (Location(shader, name) is var location and >= 0)
                Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Vec4, 1);
    }

    void SetMatrix(int shader, string name, in Matrix4x4 matrix)
    {
        if (Location(shader, name) is var location and >= 0)
            Rlgl.SetUniformMatrix(location, Matrix4x4.Transpose(matrix));
    }

    int Location(int shader, string name)
    {
        ref var location = ref CollectionsMarshal.GetValueRefOrAddDefault(_locations, (shader, name), out var known);
        if (known)
            return location;
        fixed (byte* text = Encoding.UTF8.GetBytes(name + '\0'))
            location = Rlgl.GetLocationUniform((uint)shader, (sbyte*)text);
        Rlgl.EnableShader((uint)shader); // the search leaves none enabled
        return location;
    }

    static void Attribute(uint index, int size, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, GlFloat, false, stride, offset);
        Rlgl.EnableVertexAttribute(index);
    }
}
