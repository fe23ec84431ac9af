using System.Numerics;

namespace Movra.Runtime;

public enum CanvasKind
{
    /// <summary>Over everything in the window; one unit of the world is one pixel.</summary>
    Screen,
    /// <summary>On a plane that fills the view of a camera.</summary>
    Camera,
    /// <summary>A board in the world, placed like any other object.</summary>
    World,
}

/// <summary>The ground on which flat objects are drawn.</summary>
/// <remarks>One below another lies on the same ground, but is sorted on its own and not cut off by the masks above it.</remarks>
public sealed class Canvas : Component
{
    static readonly List<Canvas> All = [];
    static readonly List<Canvas> Sorted = [];

    /// <summary>Those in the world lie behind those before a camera, and these behind those on the screen.</summary>
    static readonly Comparison<Canvas> FarToNear = (a, b) => a.Root.Kind != b.Root.Kind
        ? b.Root.Kind - a.Root.Kind
        : a.SortOrder != b.SortOrder
            ? a.SortOrder.CompareTo(b.SortOrder)
            : b._distance != a._distance ? b._distance.CompareTo(a._distance) : a._age.CompareTo(b._age);

    /// <summary>What the camera only flies past is not painted anew for it.</summary>
    const float SecondsToSharpen = 0.1f;

    static int _ages;
    static bool _isFitting;

    readonly int _age = _ages++;
    readonly CanvasContent _content = new();
    Vector2 _screen;
    float _distance, _pixels = 1, _wantedPixels;
    double _wantedSince;
    bool _changed = true;

    public CanvasKind Kind { get; set; }

    /// <summary>Canvases of higher orders lie over those of lower ones.</summary>
    public int SortOrder { get; set; }

    /// <summary>The camera that shows it; without one the main camera does.</summary>
    public Camera? Camera { get; set; }

    /// <summary>How far before its camera the canvas lies.</summary>
    public float PlaneDistance { get; set; } = 10;

    /// <summary>Draws pictures and texts in place of the plain shader; the picture is its texture "image".</summary>
    public Material? Material { get; set; }

    /// <summary>The canvas this one lies on, or itself.</summary>
    public Canvas Root => (Transform.Parent is { } parent ? Of(parent) : null)?.Root ?? this;

    /// <summary>Pixels of the window that one unit covers.</summary>
    public float PixelsPerUnit => Root._pixels;

    /// <summary>What is drawn, from back to front.</summary>
    internal List<ShownGraphic> Shown => Content.Shown;

    internal Camera? Viewer => Root.Kind == CanvasKind.Screen ? null : Root.Camera ?? Camera.Main;

    static Matrix4x4 OnScreen
    {
        get
        {
            var (width, height) = Devices.Graphics.Size;
            return Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, width, 0, height, -1000, 1000);
        }
    }

    CanvasContent Content
    {
        get
        {
            if (_changed)
            {
                _changed = false;
                _content.Collect(this);
            }
            return _content;
        }
    }

    /// <summary>The nearest canvas at or above a place.</summary>
    public static Canvas? Of(Transform place)
    {
        for (var at = place; at != null; at = at.Parent)
            if (at is RectTransform { Canvas: { } canvas })
                return canvas;
        return null;
    }

    /// <summary>Paints what is new on the canvases, before anything is drawn: a texture that changes in between holds up both drawings.</summary>
    internal static void SettleAll()
    {
        if (Devices.Graphics is NoGraphics)
            return;
        foreach (var canvas in All)
            if (canvas.Viewer is not { } camera || camera.Sees(canvas.Owner))
                canvas.Content.Settle(canvas);
    }

    /// <summary>Draws the canvases that stand in this camera's world or lie before it.</summary>
    internal static void DrawSeenBy(Camera camera)
    {
        if (Devices.Graphics is NoGraphics)
            return;
        Sorted.Clear();
        foreach (var canvas in All)
            if (canvas.Viewer == camera && camera.Sees(canvas.Owner))
            {
                canvas._distance = Vector3.Dot(canvas.Transform.Position - camera.Transform.Position, camera.Transform.Forward);
                Sorted.Add(canvas);
            }
        Sorted.Sort(FarToNear);
        foreach (var canvas in Sorted)
            canvas.Draw(camera.View, camera.Projection);
    }

    /// <summary>Saves a camera the work of drawing what panels and cards will hide. To be called before anything else is drawn.</summary>
    internal static void DrawCovers(Camera camera)
    {
        // Far enough for cards that turn or pass before this one: which of them lies in front is up to their orders.
        const float share = 0.15f, distance = 1;
        if (Devices.Graphics is NoGraphics)
            return;
        // On the way that the camera looks, so that they fill the same pixels.
        var behind = camera.FieldOfView > 0 ? Matrix4x4.CreateScale(1 + share, camera.Transform.Position)
            : Matrix4x4.CreateTranslation(camera.Transform.Forward * distance);
        Devices.Graphics.SetCamera(Matrix4x4.Identity, OnScreen);
        foreach (var canvas in All)
            if (canvas.Root.Kind == CanvasKind.Screen)
                canvas._content.DrawCovers(canvas, Matrix4x4.Identity);
        Devices.Graphics.SetCamera(camera.View, camera.Projection);
        foreach (var canvas in All)
            if (canvas.Viewer == camera && camera.Sees(canvas.Owner))
                canvas._content.DrawCovers(canvas, behind);
    }

    internal static void DrawScreen()
    {
        if (Devices.Graphics is NoGraphics)
            return;
        Sorted.Clear();
        foreach (var canvas in All)
            if (canvas.Root.Kind == CanvasKind.Screen)
                Sorted.Add(canvas);
        Sorted.Sort(FarToNear);
        foreach (var canvas in Sorted)
            canvas.Draw(Matrix4x4.Identity, OnScreen);
    }

    /// <summary>Every canvas that catches the pointer, the nearest to the player first.</summary>
    internal static List<Canvas> FrontToBack()
    {
        Sorted.Clear();
        Sorted.AddRange(All);
        Sorted.Sort(static (a, b) => -FarToNear(a, b));
        return Sorted;
    }

    internal static void MarkDirty(Transform place)
    {
        // What lies on a canvas looks the same wherever a camera takes it.
        if (!_isFitting && Of(place) is { } canvas)
            canvas._changed = true;
    }

    /// <summary>The same for the canvases that stand below the place.</summary>
    internal static void MarkBranchDirty(Transform place)
    {
        MarkDirty(place);
        foreach (var canvas in All)
            for (var above = canvas.Transform.Parent; above != null && !canvas._changed; above = above.Parent)
                canvas._changed = above == place;
    }

    /// <summary>For pictures that have changed though nothing on the canvases has.</summary>
    internal static void RedrawAll() => All.ForEach(canvas => canvas._changed = true);

    /// <summary>Fits all canvases to the window and their cameras, and settles what lies on them. Each frame does it before drawing.</summary>
    public static void UpdateAll()
    {
        foreach (var canvas in All)
            if (canvas.Root == canvas)
                canvas.Fit();
        Layout.Settle();
    }

    protected internal override void OnEnabled()
    {
        Rect.Canvas = this;
        if (Root != this)
            MarkDirty(Transform.Parent!);
        All.Add(this);
        MarkBranchDirty(Transform);
        if (Root == this)
            Fit();
    }

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        MarkBranchDirty(Transform);
    }

    protected internal override void OnDestroyed() => Rect.Canvas = null;

    void Fit()
    {
        if (Kind == CanvasKind.World)
        {
            Sharpen();
            return;
        }
        var (width, height) = Devices.Graphics.Size;
        var screen = new Vector2(width, height);
        var factor = Owner.Get<CanvasScaler>()?.FactorFor(screen) ?? 1;
        if (screen != _screen || factor != _pixels)
        {
            (_screen, _pixels) = (screen, factor);
            Rect.SizeDelta = screen / factor;
            _changed = true;
        }
        if (Kind == CanvasKind.Screen)
            Put(new Vector3(screen / 2, 0), Quaternion.Identity, factor);
        else if (Viewer is { } camera)
            PutBefore(camera, height);
    }

    void PutBefore(Camera camera, float screenHeight)
    {
        // At this distance one unit up covers this share of half the picture.
        var share = camera.Projection.M22 / (camera.Projection.M44 == 1 ? 1 : PlaneDistance);
        Put(camera.Transform.Position + camera.Transform.Forward * PlaneDistance, camera.Transform.Rotation,
            2 / share / screenHeight * _pixels);
    }

    void Put(Vector3 position, Quaternion rotation, float scale)
    {
        _isFitting = true;
        Transform.Position = position;
        Transform.Rotation = rotation;
        Transform.LocalScale = new Vector3(scale);
        _isFitting = false;
    }

    void Sharpen()
    {
        var (width, height) = Devices.Graphics.Size;
        var (wanted, isNewWindow) = (MeasurePixels(), _screen != new Vector2(width, height));
        _screen = new Vector2(width, height);
        if (wanted != _wantedPixels)
            (_wantedPixels, _wantedSince) = (wanted, Time.RealNow);
        if (wanted == _pixels || !isNewWindow && Time.RealNow - _wantedSince < SecondsToSharpen)
            return;
        (_pixels, _changed) = (wanted, true);
    }

    /// <summary>In steps, so that a card that comes nearer is not painted anew in every frame.</summary>
    float MeasurePixels()
    {
        if (Viewer is not { } camera)
            return 1;
        var centre = camera.WorldToScreen(Transform.Position);
        if (!IsNearWindow(centre))
            return _pixels;
        var beside = camera.WorldToScreen(Transform.Position + camera.Transform.Right * Transform.WorldScale.X);
        return Sharpness.Step(Vector3.Distance(centre, beside));
    }

    /// <summary>Beside or behind the camera, sizes in pixels mean nothing.</summary>
    static bool IsNearWindow(Vector3 pixel)
    {
        const float margin = 0.25f;
        var (width, height) = Devices.Graphics.Size;
        var (x, y) = (pixel.X / width, pixel.Y / height);
        return pixel.Z > 0 && x > -margin && x < 1 + margin && y > -margin && y < 1 + margin;
    }

    void Draw(in Matrix4x4 view, in Matrix4x4 projection)
    {
        Devices.Graphics.SetCamera(view, projection);
        Devices.Graphics.Cover(Root.Kind == CanvasKind.World ? null : Area.Everything);
        // As it was settled: what changes while the frame is drawn shows in the next one.
        _content.Draw(this);
        Devices.Graphics.Cover(null);
    }
}
