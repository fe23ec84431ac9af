using System.Numerics;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Knows which part of the window the bars of the interface leave free.</summary>
public sealed class BoundsManager : Component
{
    const int FramesBetweenLooks = 30;

    static readonly Vector2 Reference = new(1920, 1080);

    (int Width, int Height) _screen;

    public delegate void BoundsManagerEventHandler();

    /// <summary>Raised now and then as well, for bars that have moved.</summary>
    public event BoundsManagerEventHandler? OnScreenSizeChanged;

    public RectTransform? upperBound, lowerBound, leftBound, rightBound;

    public bool CaluclatedOnce { get; set; }

    /// <summary>Its middle, then its width and height, in units of the canvas.</summary>
    public Vector4 SafeArea { get; private set; }

    /// <summary>The middle of the free part, for a thing on a canvas of some size.</summary>
    public Vector3 GetWorldPostionForTransform(Transform thing, CanvasScaler scaler) =>
        new(SafeArea.AsVector2() / thing.WorldScale.AsVector2() * scaler.ReferenceResolution / Reference, 0);

    protected override void OnCreated()
    {
        Calculate();
        OnScreenSizeChanged?.Invoke();
    }

    protected override void OnEnabled() => Calculate();

    protected override void OnUpdate()
    {
        var isNewSize = _screen != Devices.Graphics.Size;
        if (!isNewSize && Time.Frame % FramesBetweenLooks != 0)
            return;
        Calculate();
        OnScreenSizeChanged?.Invoke();
        CaluclatedOnce |= !isNewSize;
    }

    void Calculate()
    {
        _screen = Devices.Graphics.Size;
        var window = new Vector2(_screen.Width, _screen.Height) / Transform.WorldScale.AsVector2();
        var top = upperBound == null ? window.Y : EdgeOf(upperBound, 0).Y;
        var bottom = lowerBound == null ? 0 : EdgeOf(lowerBound, 1).Y;
        var left = leftBound == null ? 0 : EdgeOf(leftBound, 1).X;
        var right = rightBound == null ? window.X : EdgeOf(rightBound, 0).X;
        SafeArea = new Vector4((left + right) / 2, (bottom + top) / 2, right - left, top - bottom);
    }

    /// <summary>The upper right corner of a bar, or with 0 the lower left, in units of its canvas.</summary>
    static Vector2 EdgeOf(RectTransform bar, float corner) =>
        bar.Position.AsVector2() / bar.WorldScale.AsVector2() + bar.Size * (new Vector2(corner) - bar.Pivot);
}
