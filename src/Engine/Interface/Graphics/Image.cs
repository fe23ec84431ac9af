using System.Numerics;

namespace Movra.Runtime;

public enum ImageMode
{
    Simple,
    /// <summary>Corners keep their size, edges and middle are stretched.</summary>
    Sliced,
    /// <summary>Repeats at its own size.</summary>
    Tiled,
    /// <summary>Shows a share of the picture.</summary>
    Filled,
}

public enum FillKind { FromLeft, FromBottom, FromRight, FromTop, Clockwise, CounterClockwise }

/// <summary>Shows a sprite; without one, a rectangle of its colour.</summary>
public class Image : Graphic, ILayoutItem
{
    static readonly Area Whole = new(0, 0, 1, 1);

    Sprite? _sprite;
    ImageMode _mode;
    FillKind _fill;
    Padding _border;
    float _amount = 1, _pixelSize = 1;
    bool _keepAspect;

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value)
                return;
            _sprite = value;
            Layout.MarkDirty(Transform);
            MarkDirty();
        }
    }

    public ImageMode Mode { get => _mode; set => Set(ref _mode, value); }
    public bool KeepAspect { get => _keepAspect; set => Set(ref _keepAspect, value); }

    /// <summary>What is seen of a filled image, 0 to 1, and from where.</summary>
    public float FillAmount { get => _amount; set => Set(ref _amount, Math.Clamp(value, 0, 1)); }
    public FillKind Fill { get => _fill; set => Set(ref _fill, value); }

    /// <summary>The edges of a sliced image, in pixels of the sprite.</summary>
    public Padding Border { get => _border; set => Set(ref _border, value); }

    /// <summary>Units for one pixel of the sprite, where its pixels set the size: borders and tiles.</summary>
    public float PixelSize { get => _pixelSize; set => Set(ref _pixelSize, value); }

    public int LayoutPriority => 0;
    public float MinSize(Axis axis) => -1;
    public float FlexibleSize(Axis axis) => -1;

    public float PreferredSize(Axis axis) => _mode switch
    {
        _ when _sprite == null => -1,
        ImageMode.Tiled => -1,
        ImageMode.Sliced => _border.Along(axis) * _pixelSize,
        _ => (axis == Axis.Horizontal ? _sprite.Size.X : _sprite.Size.Y) * _pixelSize,
    };

    public void SetNativeSize()
    {
        if (_sprite != null)
            Rect.SetSize(_sprite.Size * _pixelSize);
    }

    protected internal override void Draw(CanvasMesh mesh)
    {
        // Whatever lies on a plate would else begin without it.
        if (_mode == ImageMode.Sliced)
            _sprite?.Await();
        if (_sprite is { IsReady: false })
        {
            DrawLater();
            return;
        }
        var (texture, part) = _sprite == null ? TexturePages.White : new TexturePart(_sprite.Texture, Whole);
        var area = DrawnArea;
        if (area.IsEmpty)
            return;
        if (_sprite is { IsSolid: true } && Colour.W >= 1)
            mesh.Cover(SolidPart(area));
        switch (_mode)
        {
            case ImageMode.Sliced when _sprite != null:
                DrawSliced(mesh, texture, area);
                break;
            case ImageMode.Simple when _sprite is { IsHollow: true }:
                DrawEdges(mesh, texture, area);
                break;
            case ImageMode.Tiled when _sprite != null:
                DrawTiled(mesh, texture, area);
                break;
            case ImageMode.Filled:
                DrawFilled(mesh, texture, area, part);
                break;
            default:
                mesh.AddQuad(texture, area, part, Colour);
                break;
        }
    }

    Area DrawnArea
    {
        get
        {
            var area = Rect.Area;
            if (!_keepAspect || _sprite == null)
                return area;
            var size = _sprite.Size * Math.Min(area.Width / _sprite.Size.X, area.Height / _sprite.Size.Y);
            return Area.FromCorners(area.Centre - size / 2, area.Centre + size / 2);
        }
    }

    /// <summary>The part that surely hides what lies behind a solid sprite.</summary>
    Area SolidPart(in Area area)
    {
        var (edge, least) = (area.Size * Pixels.Edge, _sprite!.Size * Pixels.Edge);
        var middleIsSolid = Math.Min(_border.Left, _border.Right) >= least.X && Math.Min(_border.Top, _border.Bottom) >= least.Y;
        return _mode switch
        {
            ImageMode.Simple => area.Grown(-edge.X, -edge.Y, -edge.X, -edge.Y),
            ImageMode.Sliced when middleIsSolid => area.Grown(-_border.Left * _pixelSize, -_border.Bottom * _pixelSize,
                -_border.Right * _pixelSize, -_border.Top * _pixelSize),
            _ => default,
        };
    }

    /// <summary>Leaves out the middle of a hollow sprite.</summary>
    void DrawEdges(CanvasMesh mesh, int texture, in Area area)
    {
        const float edge = Pixels.Edge, between = 1 - 2 * edge;
        ReadOnlySpan<Area> parts =
            [new(0, 0, 1, edge), new(0, 1 - edge, 1, edge), new(0, edge, edge, between), new(1 - edge, edge, edge, between)];
        foreach (var part in parts)
            mesh.AddQuad(texture, Area.FromCorners(area.At(part.X, 1 - part.Y - part.Height), area.At(part.X + part.Width, 1 - part.Y)),
                part, Colour);
    }

    void DrawSliced(CanvasMesh mesh, int texture, Area area)
    {
        var size = _sprite!.Size;
        // Borders that don't fit shrink together.
        var scale = Math.Min(_pixelSize, Math.Min(area.Width / Math.Max(1, _border.Left + _border.Right),
            area.Height / Math.Max(1, _border.Top + _border.Bottom)));
        ReadOnlySpan<float> x = [0, _border.Left * scale, area.Width - _border.Right * scale, area.Width];
        ReadOnlySpan<float> y = [0, _border.Top * scale, area.Height - _border.Bottom * scale, area.Height];
        ReadOnlySpan<float> u = [0, _border.Left / size.X, 1 - _border.Right / size.X];
        ReadOnlySpan<float> v = [0, _border.Top / size.Y, 1 - _border.Bottom / size.Y];
        ReadOnlySpan<float> widths = [u[1], MiddlePart(u[2] - u[1], (x[2] - x[1]) / (scale * size.X)), 1 - u[2]];
        ReadOnlySpan<float> heights = [v[1], MiddlePart(v[2] - v[1], (y[2] - y[1]) / (scale * size.Y)), 1 - v[2]];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var place = new Area(area.X + x[column], area.Y + area.Height - y[row + 1], x[column + 1] - x[column], y[row + 1] - y[row]);
                if (!place.IsEmpty)
                    mesh.AddQuad(texture, place, new Area(u[column], v[row], widths[column], heights[row]), Colour);
            }
    }

    /// <summary>How much of a sliced picture's middle is drawn. Squeezed into a narrow place, all of it would only be a blur.</summary>
    /// <param name="room">What would fit in its true size.</param>
    static float MiddlePart(float whole, float room) => Math.Min(whole, 2 * room);

    void DrawTiled(CanvasMesh mesh, int texture, Area area)
    {
        var tile = Vector2.Max(_sprite!.Size * _pixelSize, Vector2.One);
        for (var y = 0f; y < area.Height; y += tile.Y)
            for (var x = 0f; x < area.Width; x += tile.X)
            {
                var (width, height) = (Math.Min(tile.X, area.Width - x), Math.Min(tile.Y, area.Height - y));
                mesh.AddQuad(texture, new Area(area.X + x, area.Y + area.Height - y - height, width, height),
                    new Area(0, 0, width / tile.X, height / tile.Y), Colour);
            }
    }

    void DrawFilled(CanvasMesh mesh, int texture, Area area, Area part)
    {
        if (_amount <= 0)
            return;
        if (_fill is FillKind.Clockwise or FillKind.CounterClockwise && _amount < 1)
        {
            DrawSectors(mesh, texture, area, part);
            return;
        }
        var (min, max) = _fill switch
        {
            FillKind.FromLeft => (Vector2.Zero, new Vector2(_amount, 1)),
            FillKind.FromRight => (new Vector2(1 - _amount, 0), Vector2.One),
            FillKind.FromBottom => (Vector2.Zero, new Vector2(1, _amount)),
            FillKind.FromTop => (new Vector2(0, 1 - _amount), Vector2.One),
            _ => (Vector2.Zero, Vector2.One),
        };
        mesh.AddQuad(texture, Area.FromCorners(area.At(min.X, min.Y), area.At(max.X, max.Y)),
            Area.FromCorners(part.At(min.X, 1 - max.Y), part.At(max.X, 1 - min.Y)), Colour);
    }

    /// <summary>From the top round the middle: a triangle up to the next corner, as long as the share reaches.</summary>
    void DrawSectors(CanvasMesh mesh, int texture, Area area, Area part)
    {
        ReadOnlySpan<float> stops = [0, 0.125f, 0.375f, 0.625f, 0.875f, 1];
        Span<Vector2> shares = stackalloc Vector2[3], corners = stackalloc Vector2[3], parts = stackalloc Vector2[3];
        shares[0] = new Vector2(0.5f);
        for (var i = 0; i < stops.Length - 1 && stops[i] < _amount; i++)
        {
            (shares[1], shares[2]) = (AtEdge(stops[i]), AtEdge(Math.Min(stops[i + 1], _amount)));
            for (var corner = 0; corner < 3; corner++)
            {
                var share = shares[corner];
                (corners[corner], parts[corner]) = (area.At(share.X, share.Y), part.At(share.X, 1 - share.Y));
            }
            mesh.AddPolygon(texture, corners, parts, Colour);
        }
    }

    /// <summary>Where a hand that has turned by a share of the round meets the edge, in shares of the area.</summary>
    Vector2 AtEdge(float turned)
    {
        var (sin, cos) = MathF.SinCos(turned * MathF.Tau);
        if (_fill == FillKind.CounterClockwise)
            sin = -sin;
        return new Vector2(0.5f) + new Vector2(sin, cos) / (2 * Math.Max(MathF.Abs(sin), MathF.Abs(cos)));
    }

    void Set<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkDirty();
    }
}
