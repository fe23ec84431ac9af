using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public enum CameraType { Invalid, Orthographic, Perspective }

public delegate void OnCameraPositionChangedEventHandler(CameraControllerBase_core controller, Vector3 position, float sizeOrHeight);
public delegate void OnCameraDraggedEvengHandler(CameraControllerBase_core controller);

/// <summary>Lets the player move a camera over a board, and moves it by itself. There is one at a time.</summary>
public abstract partial class CameraControllerBase_core : Component
{
    /// <summary>What the player does with the board. It flies on for a moment after a quick drag, and two fingers pinch it.</summary>
    public enum CameraState { None, Draging, PinchZoom, InertiaDrag }
    public enum ZoomAnimation { None, Normal, Fast }

    const float DragInInches = 0.1f, ShortestDrag = 3;

    Action? afterMoveAnimationActions;
    ICameraLocker_core? cameraLocker;
    Tween? _move;

    /// <summary>Where the camera is, or is on its way to.</summary>
    protected Vector3 expectedCameraPosition;

    /// <summary>Raised after every change of place or size.</summary>
    public event OnCameraPositionChangedEventHandler? OnCameraDimensionChanged;

    /// <summary>Raised while the player moves the board.</summary>
    public event OnCameraDraggedEvengHandler? OnCameraDragged;
    public event OnCameraDraggedEvengHandler? OnCameraZoomChanged;

    public static CameraState CurrentCameraState { get; private set; }

    /// <summary>Whether the pointer has moved since it was pressed, by more than a hand trembles.</summary>
    public static bool WasDragged { get; private set; }

    public static bool IsPhysicalSmallScreen { get; private set; }
    public static float MinCameraSizeOrHeight { get; protected set; }
    public static float MaxCameraSizeOrHeight { get; protected set; }
    public static float defaultCameraSizeOrHeightForDesktops { get; set; } = 8;
    public static float defaultCameraSizeOrHeightForMobiles { get; set; } = 9;
    public static float DefaultCameraSize =>
        Devices.Display.IsHandheld ? defaultCameraSizeOrHeightForMobiles : defaultCameraSizeOrHeightForDesktops;

    public Camera mainCamera { get; set; } = null!;

    /// <summary>Tells how much room there is; without it the kind of device does.</summary>
    public MainCanvasManager? mainCanvasRefference { get; set; }

    /// <summary>The part of the window that panels leave free: what is to be seen is brought there.</summary>
    public RectTransform? clearView { get; set; }

    /// <summary>The board lies around the middle of the world.</summary>
    public Vector2 boardSize { get; set; } = new(62, 42);

    /// <summary>How far the camera keeps from the edge of the board, as shares of what it sees.</summary>
    public Vector2 mapBorderSizeForDesktop { get; set; }
    public Vector2 mapBorderSizeForMobile { get; set; }

    public Ease cameraMoveAnimationCurve { get; set; } = Eases.Linear;
    public Ease cameraZoomAnimationCurve { get; set; } = Eases.Linear;

    public float mobileScreenThresholdInInches { get; set; } = 10;

    /// <summary>Squared pixels, for screens that don't tell how fine they are.</summary>
    public float defaultSensitiveDragDetecionFactor { get; set; } = 36;

    public abstract CameraType CameraType { get; }

    /// <summary>Where the middle of the view may go.</summary>
    public abstract Area getCameraCurrentBorderRect { get; }

    protected Vector2 mapBorderSize { get; private set; }

    /// <summary>Squared pixels.</summary>
    protected float sensitiveDragDetecionFactor { get; private set; }

    /// <summary>Seconds.</summary>
    public abstract float GetCameraMoveAnimationTime();
    public abstract float GetCameraZoom();
    public abstract void MoveCameraInDirection(Vector2 direction, bool animating, float magnitude);

    /// <summary>Brings several places of the board into view. It may step back for that, but never closer.</summary>
    public abstract void MoveClearViewToTransformList(IReadOnlyList<Vector3> points, float sizeFactor = 1);

    public virtual bool IsAnimating() => _move is { IsPlaying: true };

    public virtual void MoveCameraToPosition(Vector3 position, bool animating)
    {
        if (animating)
            animateCameraPosition(position);
        else
            setCameraPosition(position);
    }

    public virtual void SetCameraZoom(float sizeOrHeight, ZoomAnimation animation)
    {
        if (animation != ZoomAnimation.None)
        {
            animateCameraZoom(sizeOrHeight, fast: animation == ZoomAnimation.Fast);
            return;
        }
        RaiseZoomChanged();
        setCameraZoom(sizeOrHeight);
    }

    public void InjectCameraLocker(ICameraLocker_core? locker) => cameraLocker = locker;
    public virtual bool IsCameraLocked() => cameraLocker?.ShouldCameraBeLocked() == true;

    /// <summary>Is called once, when the camera has arrived or the player takes it over.</summary>
    public virtual void AddAfterMoveAnimationAction(Action action) => afterMoveAnimationActions += action;

    protected abstract void initMobileScreenParameters();
    protected abstract void initRegularScreenParameters();
    protected abstract void animateCameraPosition(Vector3 position);
    protected abstract void setCameraZoom(float sizeOrHeight);
    protected abstract void animateCameraZoom(float sizeOrHeight, bool fast);

    /// <summary>The nearest place from which the camera looks at the board.</summary>
    protected abstract Vector3 snapCameraPositionToLevelFrame(Vector3 position);

    protected virtual void setCameraPosition(Vector3 position)
    {
        _move?.Kill();
        Place(expectedCameraPosition = snapCameraPositionToLevelFrame(position));
        EndMove();
    }

    protected virtual void OnScreenBreakpointChanged(ScreenSizeType type) =>
        mapBorderSize = type == ScreenSizeType.Small ? mapBorderSizeForMobile : mapBorderSizeForDesktop;

    protected override void OnCreated()
    {
        var dotsPerInch = Devices.Display.DotsPerInch;
        sensitiveDragDetecionFactor = dotsPerInch > 0
            ? MathF.Pow(MathF.Max(dotsPerInch * DragInInches, ShortestDrag), 2)
            : defaultSensitiveDragDetecionFactor;
        var (width, height) = Devices.Graphics.Size;
        IsPhysicalSmallScreen = new Vector2(width, height).Length() / dotsPerInch <= mobileScreenThresholdInInches;
        if (IsPhysicalSmallScreen)
            initMobileScreenParameters();
        else
            initRegularScreenParameters();

        (CurrentCameraState, WasDragged, expectedCameraPosition) = (CameraState.None, false, Transform.Position);
        if (mainCanvasRefference != null)
            mainCanvasRefference.OnScreenBreakpointChanged += OnScreenBreakpointChanged;
        else
            OnScreenBreakpointChanged(Devices.Display.IsHandheld ? ScreenSizeType.Small : ScreenSizeType.Regular);
    }

    protected override void OnDestroyed() => mainCanvasRefference?.OnScreenBreakpointChanged -= OnScreenBreakpointChanged;

    /// <summary>Moves the camera smoothly; a way that it is just on ends here.</summary>
    protected Tween Glide(Vector3 target, float duration, Ease ease)
    {
        _move?.Kill();
        var from = Transform.Position;
        expectedCameraPosition = target;
        return _move = Tween.Play(duration, share => Place(Vector3.Lerp(from, target, share)), this).Ease(ease).OnComplete(EndMove);
    }

    protected void RaiseDimensionChanged() => OnCameraDimensionChanged?.Invoke(this, Transform.Position, GetCameraZoom());
    protected void RaiseZoomChanged() => OnCameraZoomChanged?.Invoke(this);

    protected static float WithinLimits(float sizeOrHeight) => Within(sizeOrHeight, MinCameraSizeOrHeight, MaxCameraSizeOrHeight);

    /// <summary>A board smaller than the view has its limits the wrong way round; then the first one holds.</summary>
    protected static float Within(float value, float min, float max) => value < min ? min : Math.Min(value, Math.Max(min, max));

    /// <summary>What has to be in the middle of the window, and half the height of board it has to show.</summary>
    protected (Vector2 Middle, float HalfHeight) Frame(IEnumerable<Vector2> points)
    {
        var (min, max) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        var clear = ClearShare;
        var height = Math.Max(max.Y - min.Y, (max.X - min.X) / (Aspect * clear.Width / clear.Height));
        return ((min + max) / 2, height / 2 / clear.Height);
    }

    /// <summary>Among places that are too far apart, the first of two counts double.</summary>
    protected static Vector2 Compromise(IReadOnlyCollection<Vector2> points) =>
        (points.Aggregate(Vector2.Add) + (points.Count == 2 ? points.First() : Vector2.Zero)) / (points.Count == 2 ? 3 : points.Count);

    /// <summary>From the middle of the window to that of its free part, on a board of which the window shows some height.</summary>
    protected Vector2 WayToClearView(float halfHeight) => (ClearShare.Centre * 2 - Vector2.One) * new Vector2(halfHeight * Aspect, halfHeight);

    static float Aspect => Devices.Graphics.Size is var (width, height) ? (float)width / height : 1;

    Area ClearShare
    {
        get
        {
            var window = new Vector2(Devices.Graphics.Size.Width, Devices.Graphics.Size.Height);
            return clearView == null ? new Area(0, 0, 1, 1)
                : Area.FromCorners(clearView.ToWorld(0, 0).AsVector2() / window, clearView.ToWorld(1, 1).AsVector2() / window);
        }
    }

    void Place(Vector3 position)
    {
        Transform.Position = position;
        RaiseDimensionChanged();
    }

    void EndMove()
    {
        var actions = afterMoveAnimationActions;
        afterMoveAnimationActions = null;
        actions?.Invoke();
    }
}
