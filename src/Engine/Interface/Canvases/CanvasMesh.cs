using System.Numerics;
using System.Runtime.InteropServices;

namespace Movra.Runtime;

/// <summary>The triangles of a canvas, in runs that share a texture. Graphics add theirs in their own space.</summary>
public sealed class CanvasMesh
{
    const int MostVertices = 16000, MostCorners = 12;

    /// <summary>Triangles from here on, or the solid things of a showcase.</summary>
    readonly record struct Run(int Texture, Material? Material, int FirstVertex, int FirstIndex, Showcase? Showcase = null, float Alpha = 1,
        Area Clip = default);

    record struct Corner(Vector3 Position, Vector2 TexCoord)
    {
        public static Corner Between(in Corner a, in Corner b, float share) =>
            new(Vector3.Lerp(a.Position, b.Position, share), Vector2.Lerp(a.TexCoord, b.TexCoord, share));
    }

    static readonly Material OnScreen = new(0) { Blend = Blend.Alpha, Cull = Cull.None, DepthTest = false, DepthWrite = false };
    static readonly Material InWorld = new(0) { Blend = Blend.Alpha, Cull = Cull.None, DepthWrite = false };

    static readonly Material Covered = new(0) { Cull = Cull.None };

    readonly List<Run> _runs = [];
    readonly List<FlatVertex> _covers = [];
    readonly List<ushort> _coverIndices = [];
    FlatVertex[] _vertices = new FlatVertex[256];
    ushort[] _indices = new ushort[512];
    int _vertexCount, _indexCount;

    Matrix4x4 _toCanvas;
    Vector4 _tint;
    Vector4? _shadow;
    Area _clip;
    Material? _material;
    Vector2? _canvasSize;
    float _pixelsPerUnit;

    /// <summary>Pixels of the window for one unit of the graphic being added.</summary>
    public float Density { get; private set; }

    /// <summary>Adds a picture, stretched over an area of the graphic.</summary>
    /// <param name="part">The part of the texture, from its upper left corner; a height below 0 would turn it over.</param>
    public void AddQuad(int texture, in Area area, in Area part, Vector4 colour)
    {
        if (area.IsEmpty)
            return;
        ReadOnlySpan<Vector2> corners = [area.At(0, 0), area.At(0, 1), area.At(1, 1), area.At(1, 0)];
        ReadOnlySpan<Vector2> parts = [part.At(0, 1), part.At(0, 0), part.At(1, 0), part.At(1, 1)];
        AddPolygon(texture, corners, parts, colour);
    }

    /// <summary>Adds a convex shape. Texture coordinates run from the upper left corner, y down.</summary>
    public void AddPolygon(int texture, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> texCoords, Vector4 colour)
    {
        if (texture == 0)
            return;
        Span<Corner> shape = stackalloc Corner[MostCorners];
        var inside = true;
        for (var i = 0; i < corners.Length; i++)
        {
            shape[i] = new Corner(Vector3.Transform(new Vector3(corners[i], 0), _toCanvas), texCoords[i]);
            inside &= _clip.Contains(new Vector2(shape[i].Position.X, shape[i].Position.Y));
        }
        var count = inside ? corners.Length : Cut(shape, corners.Length);
        if (count >= 3)
            Add(texture, shape[..count], _shadow is { } shadow ? shadow.Fade(colour.W * _tint.W) : colour * _tint);
    }

    internal void AddThings(Showcase showcase) =>
        _runs.Add(new Run(0, null, _vertexCount, _indexCount, showcase, showcase.Alpha * _tint.W, _clip));

    /// <summary>Tells that nothing can be seen behind an area of the graphic, so that nobody need draw it.</summary>
    public void Cover(in Area area)
    {
        if (area.IsEmpty || _tint.W < 1 || _shadow != null || _material != null)
            return;
        Span<Corner> shape = stackalloc Corner[MostCorners];
        for (var i = 0; i < 4; i++)
            shape[i] = new Corner(Vector3.Transform(new Vector3(area.At(i is 1 or 2 ? 1 : 0, i / 2), 0), _toCanvas), default);
        var (first, count) = (_covers.Count, Cut(shape, 4));
        for (var i = 0; i < count; i++)
            _covers.Add(new FlatVertex(shape[i].Position, default, default));
        for (var i = 2; i < count; i++)
        {
            _coverIndices.Add((ushort)first);
            _coverIndices.Add((ushort)(first + i - 1));
            _coverIndices.Add((ushort)(first + i));
        }
    }

    /// <summary>Moves a point of the graphic so that it falls on the corner of a pixel, unless the graphic is turned or scaled.</summary>
    public Vector2 Snap(Vector2 point)
    {
        if (_canvasSize is not { } size || !IsUpright)
            return point;
        var onCanvas = point + new Vector2(_toCanvas.M41, _toCanvas.M42) + size / 2;
        var pixel = onCanvas * _pixelsPerUnit;
        return point + (new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) - pixel) / _pixelsPerUnit;
    }

    internal void Clear(float pixelsPerUnit, Vector2? canvasSize)
    {
        _runs.Clear();
        _covers.Clear();
        _coverIndices.Clear();
        (_vertexCount, _indexCount, _pixelsPerUnit, _canvasSize) = (0, 0, pixelsPerUnit, canvasSize);
    }

    internal void Add(Graphic graphic, in Matrix4x4 toCanvas, float alpha, in Area clip)
    {
        (_toCanvas, _clip, _material) = (toCanvas, clip, graphic.Material);
        _tint = graphic.Tint with { W = graphic.Tint.W * alpha };
        Density = _pixelsPerUnit * Sharpness.Step(new Vector2(toCanvas.M21, toCanvas.M22).Length());
        if (graphic.Owner.Get<DropShadow>() is { Enabled: true } shadow)
        {
            _shadow = shadow.Colour;
            _toCanvas = Matrix4x4.CreateTranslation(new Vector3(shadow.Offset, 0)) * toCanvas;
            graphic.Draw(this);
            (_toCanvas, _shadow) = (toCanvas, null);
        }
        graphic.Draw(this);
    }

    internal void Draw(Canvas canvas)
    {
        var plain = canvas.Root.Material ?? (canvas.Root.Kind == CanvasKind.Screen ? OnScreen : InWorld);
        if (canvas.Root.Material == null)
            plain.Shader = Shaders.Get("canvas");
        for (var i = 0; i < _runs.Count; i++)
        {
            var run = _runs[i];
            if (run.Showcase != null)
            {
                DrawThings(run, canvas);
                continue;
            }
            var end = i + 1 < _runs.Count ? _runs[i + 1] : new Run(0, null, _vertexCount, _indexCount);
            var material = run.Material ?? plain;
            material.Textures["image"] = run.Texture;
            Devices.Graphics.Draw(_vertices.AsSpan(run.FirstVertex..end.FirstVertex),
                _indices.AsSpan(run.FirstIndex..end.FirstIndex), material, canvas.Root.Transform.World);
        }
    }

    /// <summary>In the world, solid things stand among others; before a camera they cover what lies behind them on the canvas.</summary>
    void DrawThings(in Run run, Canvas canvas)
    {
        if (canvas.Viewer is not { } camera)
            return;
        Material.Common["opacity"] = new Vector4(run.Alpha);
        if (_canvasSize is { } size)
        {
            var (min, max) = (run.Clip.Min + size / 2, run.Clip.Max + size / 2);
            Devices.Graphics.Cover(Area.FromCorners(min * _pixelsPerUnit, max * _pixelsPerUnit));
        }
        run.Showcase!.DrawThings(camera);
        if (_canvasSize != null)
            Devices.Graphics.Cover(Area.Everything);
        Material.Common["opacity"] = Vector4.One;
    }

    /// <summary>Lays ink where the canvas will hide everything.</summary>
    internal void DrawCovers(in Matrix4x4 world)
    {
        Covered.Shader = Shaders.Get("inked");
        Devices.Graphics.Draw(CollectionsMarshal.AsSpan(_covers), CollectionsMarshal.AsSpan(_coverIndices), Covered, world);
    }

    bool IsUpright => MathF.Abs(_toCanvas.M11 - 1) < 1e-4f && MathF.Abs(_toCanvas.M22 - 1) < 1e-4f;

    void Add(int texture, ReadOnlySpan<Corner> shape, Vector4 colour)
    {
        if (_runs.Count == 0 || _runs[^1].Texture != texture || _runs[^1].Material != _material
            || _vertexCount - _runs[^1].FirstVertex > MostVertices)
            _runs.Add(new Run(texture, _material, _vertexCount, _indexCount));
        if (_vertexCount + shape.Length > _vertices.Length)
            Array.Resize(ref _vertices, _vertices.Length * 2);
        if (_indexCount + shape.Length * 3 > _indices.Length)
            Array.Resize(ref _indices, _indices.Length * 2);

        var first = _vertexCount - _runs[^1].FirstVertex;
        var premultiplied = new Vector4(colour.X * colour.W, colour.Y * colour.W, colour.Z * colour.W, colour.W);
        foreach (var (position, texCoord) in shape)
            _vertices[_vertexCount++] = new FlatVertex(position, texCoord, premultiplied);
        for (var i = 2; i < shape.Length; i++)
        {
            _indices[_indexCount++] = (ushort)first;
            _indices[_indexCount++] = (ushort)(first + i - 1);
            _indices[_indexCount++] = (ushort)(first + i);
        }
    }

    /// <summary>Cuts off what lies outside of the mask, one edge after the other.</summary>
    int Cut(Span<Corner> shape, int count)
    {
        count = Cut(shape, count, Vector2.UnitX, _clip.Min.X);
        count = Cut(shape, count, -Vector2.UnitX, -_clip.Max.X);
        count = Cut(shape, count, Vector2.UnitY, _clip.Min.Y);
        return Cut(shape, count, -Vector2.UnitY, -_clip.Max.Y);
    }

    static int Cut(Span<Corner> shape, int count, Vector2 inwards, float edge)
    {
        Span<Corner> kept = stackalloc Corner[MostCorners];
        var result = 0;
        for (var i = 0; i < count; i++)
        {
            var (here, next) = (shape[i], shape[(i + 1) % count]);
            var from = Vector2.Dot(new Vector2(here.Position.X, here.Position.Y), inwards) - edge;
            var to = Vector2.Dot(new Vector2(next.Position.X, next.Position.Y), inwards) - edge;
            if (from >= 0)
                kept[result++] = here;
            if (from >= 0 != to >= 0)
                kept[result++] = Corner.Between(here, next, from / (from - to));
        }
        kept[..result].CopyTo(shape);
        return result;
    }
}
