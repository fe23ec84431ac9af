using System.Numerics;

namespace Movra.Runtime;

/// <summary>A graphic as its canvas shows it: how much of it can be seen, and whether its groups let the pointer meet it.</summary>
readonly record struct ShownGraphic(Graphic Graphic, float Alpha, Area Clip, bool BlocksPointer);

/// <summary>What a canvas shows. It is gathered and turned into triangles again only when something on it changed.</summary>
sealed class CanvasContent
{
    /// <summary>What a branch of the tree hands down to the objects in it.</summary>
    readonly record struct Inherited(float Alpha, Area Clip, bool BlocksPointer);

    readonly CanvasMesh _mesh = new();
    bool _drawn;

    /// <summary>From back to front.</summary>
    public List<ShownGraphic> Shown { get; } = [];

    /// <summary>From the world to the space of the canvas, as both are just now.</summary>
    Matrix4x4 _fromWorld;

    public void Collect(Canvas canvas)
    {
        Matrix4x4.Invert(canvas.Root.Transform.World, out _fromWorld);
        _drawn = false;
        Shown.Clear();
        if (!canvas.Root.Enabled)
            return;
        var start = new Inherited(1, Area.Everything, true);
        for (var above = canvas.Transform.Parent; above != null && canvas.Root != canvas; above = above.Parent)
            if (above.Owner.Get<CanvasGroup>() is { Enabled: true } group)
            {
                start = start with { Alpha = start.Alpha * group.Alpha, BlocksPointer = start.BlocksPointer && group.BlocksPointer };
                if (group.IgnoreParents)
                    break;
            }
        Collect(canvas.Transform, start, canvas);
    }

    public void Draw(Canvas canvas) => Settle(canvas).Draw(canvas);

    public void DrawCovers(Canvas canvas, in Matrix4x4 behind) => Settle(canvas).DrawCovers(canvas.Root.Transform.World * behind);

    public CanvasMesh Settle(Canvas canvas)
    {
        if (!_drawn)
        {
            _drawn = true;
            Matrix4x4.Invert(canvas.Root.Transform.World, out _fromWorld);
            _mesh.Clear(canvas.PixelsPerUnit, canvas.Root.Kind == CanvasKind.World ? null : canvas.Root.Rect.Size);
            foreach (var (graphic, alpha, clip, _) in Shown)
                if (alpha * graphic.Alpha * graphic.Tint.W > 0)
                    _mesh.Add(graphic, graphic.Transform.World * _fromWorld, alpha, clip);
        }
        return _mesh;
    }

    /// <summary>Runs in every frame in which something moves, so it must leave nothing to be cleaned up.</summary>
    void Collect(Transform place, Inherited given, Canvas canvas)
    {
        var components = place.Owner.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is CanvasGroup { Enabled: true } group)
                given = group.IgnoreParents
                    ? given with { Alpha = group.Alpha, BlocksPointer = group.BlocksPointer }
                    : given with { Alpha = given.Alpha * group.Alpha, BlocksPointer = given.BlocksPointer && group.BlocksPointer };

        for (var i = 0; i < components.Count; i++)
            if (components[i] is Graphic { IsActiveAndEnabled: true } graphic)
                Shown.Add(new ShownGraphic(graphic, given.Alpha, given.Clip, given.BlocksPointer));

        if (place.Owner.Get<RectMask>() is { Enabled: true } mask)
            given = given with { Clip = given.Clip.Intersect(AreaOnCanvas(mask)) };
        for (var i = 0; i < place.Children.Count; i++)
            if (place.Children[i] is { Owner.ActiveInHierarchy: true } child and not RectTransform { Canvas: not null })
                Collect(child, given, canvas);
    }

    Area AreaOnCanvas(RectMask mask)
    {
        var toCanvas = mask.Transform.World * _fromWorld;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var corner = 0; corner < 4; corner++)
        {
            var point = Vector3.Transform(new Vector3(mask.Window.At(corner & 1, corner >> 1), 0), toCanvas);
            min = Vector2.Min(min, new Vector2(point.X, point.Y));
            max = Vector2.Max(max, new Vector2(point.X, point.Y));
        }
        return Area.FromCorners(min, max);
    }
}
