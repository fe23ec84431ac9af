using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Fits a rectangle to the part of the screen that no notch and no home button covers.</summary>
public sealed class SafeAreaHelper : Component
{
    public enum NotchType { Upper = 0, Lower = 1, Double = 2 }

    public enum SimDevice { None = 0, iPhoneX = 1 }

    // Shares of the screen, held upright and on its side.
    static readonly (Area Upright, Area Lying) NSA_iPhoneX =
        (new(0, 0.04187192f, 1, 0.9039409f), new(0.054187194f, 0.056f, 0.89162564f, 0.944f));

    const string ModelWithTwoNotches = "AQUOS R2 compact";

    ScreenOrientation lastOrientation = ScreenOrientation.Portrait;

    public delegate void SafeAreaHelperEventHandler(RectTransform safeArea);

    public event SafeAreaHelperEventHandler? OnSizeChanged;

    /// <summary>Shows on any screen how a phone with a notch would look.</summary>
    public static SimDevice Sim { get; set; }

    public MainCanvasManager? mainCanvasManager { get; set; }
    public RectTransform? safeAreaTransform { get; set; }

    /// <summary>How much of the space for the home button stays free when the device lies on its side.</summary>
    public float verticalHomeButtonSizeFactor { get; set; }
    public float horizontallHomeButtonSizeFactor { get; set; } = 0.35f;

    /// <summary>In pixels.</summary>
    public static Area GetSafeArea()
    {
        if (Sim == SimDevice.None)
            return Devices.Display.SafeArea;
        var (width, height) = Devices.Graphics.Size;
        var shares = width < height ? NSA_iPhoneX.Upright : NSA_iPhoneX.Lying;
        return new(shares.X * width, shares.Y * height, shares.Width * width, shares.Height * height);
    }

    public static NotchType GetNotchType() => Devices.Display.Model.Contains(ModelWithTwoNotches) ? NotchType.Double : NotchType.Upper;

    public Vector3 GetCanvasScale() => ScaledCanvas?.Transform.LocalScale ?? Vector3.One;

    public float GetDistanceFromLeft() => safeAreaTransform?.AnchoredPosition.X ?? 0;

    /// <summary>The world's place of a point given as shares of the safe area.</summary>
    public Vector2 GetAdjustedScreenPosition(Vector2 point) =>
        safeAreaTransform?.ToWorld(new Vector3(point * safeAreaTransform.Size, 0)) is { } place ? new Vector2(place.X, place.Y) : default;

    /// <summary>Where a rectangle stands, as shares of the safe area.</summary>
    public Vector2 GetNormalizedScreenPosition(RectTransform rect) =>
        safeAreaTransform?.ToLocal(rect.Position) is { } place ? new Vector2(place.X, place.Y) / safeAreaTransform.Size : default;

    protected override void OnEnabled()
    {
        mainCanvasManager?.OnMainCanvasReferenceResolutionChanged += UpdateFor;
        applySafeArea();
    }

    protected override void OnDisabled() => mainCanvasManager?.OnMainCanvasReferenceResolutionChanged -= UpdateFor;
    protected override void OnRectChanged() => updateSafeArea();

    protected override void OnUpdate()
    {
        if (lastOrientation == Devices.Display.Orientation)
            return;
        lastOrientation = Devices.Display.Orientation;
        updateSafeArea();
    }

    Component? ScaledCanvas => mainCanvasManager != null ? mainCanvasManager : Owner.GetInParents<CanvasScaler>();

    void UpdateFor(MainCanvasManager sender) => updateSafeArea();

    void updateSafeArea()
    {
        applySafeArea();
        if (safeAreaTransform != null)
            OnSizeChanged?.Invoke(safeAreaTransform);
    }

    void applySafeArea()
    {
        if (safeAreaTransform == null)
            return;
        if (ScaledCanvas is not { } canvas)
        {
            DebugLogger_core.LogError($"{nameof(SafeAreaHelper)}: the {nameof(MainCanvasManager)} or the canvas scaler is missing");
            return;
        }
        var reference = mainCanvasManager?.ReferenceResolution ?? canvas.Rect.Size;
        var (width, height) = Devices.Graphics.Size;
        var (unit, safe) = (reference / new Vector2(width, height), GetSafeArea());
        var (low, high) = (safe.Min * unit, reference - safe.Max * unit);
        if (Devices.Display.Orientation is ScreenOrientation.LandscapeLeft or ScreenOrientation.LandscapeRight)
            (low, high) = WithoutHomeButton(low, high);
        safeAreaTransform.Place(0, 0, low.X, low.Y, reference.X - low.X - high.X, reference.Y - low.Y - high.Y);
    }

    /// <summary>The side away from the notch and the lower edge need less room than the device asks for.</summary>
    (Vector2 Low, Vector2 High) WithoutHomeButton(Vector2 low, Vector2 high)
    {
        low.Y *= verticalHomeButtonSizeFactor;
        var notch = GetNotchType();
        if (notch == NotchType.Double)
            return (low, high);
        if (Devices.Display.Orientation == ScreenOrientation.LandscapeLeft == (notch == NotchType.Upper))
            high.X *= horizontallHomeButtonSizeFactor;
        else
            low.X *= horizontallHomeButtonSizeFactor;
        return (low, high);
    }
}
