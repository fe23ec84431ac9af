/*
 * Carries out drags, flings, pinches and zooms for a camera that looks straight at a flat board.
 * expectedZoom holds the size asked for, while the height of mainCamera follows at once or through
 * the _zoom tween. The border that positions are snapped to depends on expectedZoom, so methods
 * that change both set the zoom first and the place second. A drag runs from startDrag through
 * drag to startFling and fling, which share the start points and the last step.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Moves a camera without perspective over a board that stands upright. Its zoom is half the height it shows.</summary>
public class OrthographicCameraController_core : CameraControllerBase_core
{
    const float SizePerWheelStep = 0.5f, Standstill = 1e-10f;

    /// <summary>
    /// The start points are the pointer in pixels and the camera in board units; lastDragDelta is
    /// the camera's last step, which a fling carries on.
    /// </summary>
    Vector2 startDragPosition, lastDragDelta;
    Vector3 startCameraPosition;
    Tween? _zoom;
    float expectedZoom, inertiaTime;

    public float minCameraSizeRegular { get; set; } = 8;
    public float maxCameraSizeRegular { get; set; } = 14;
    public float minCameraSizeForSmallerDevices { get; set; } = 5;
    public float maxCameraSizeForSmallerDevices { get; set; } = 9.5f;

    /// <summary>How much a pinch changes the size for every pixel.</summary>
    public float zoomSpeed { get; set; } = 0.012f;

    /// <summary>A trigger that is held for a second does as much as a pinch of so many pixels.</summary>
    public float zoomAnalogSensitivityFactor { get; set; } = 400;

    /// <summary>Units in a second.</summary>
    public float moveInDirectionSpeed { get; set; } = 8;

    /// <summary>Seconds.</summary>
    public float moveAnimationDuration { get; set; } = 0.65f;
    public float cameraSizeAnimationDuration { get; set; } = 1;
    public float cameraFastSizeAnimationDuration { get; set; } = 0.2f;

    public override CameraType CameraType => CameraType.Orthographic;

    public override Area getCameraCurrentBorderRect
    {
        get
        {
            // Far from the board the camera keeps a little further from its edge.
            const float leastShare = 0.9f;
            // Runs from 0 at the smallest size to 1 at the largest, so the two limits must differ.
            // With limits 8 and 14, size 8 and a border share of 1, the margin is 8 * 0.9 = 7.2,
            // and on a board 42 high Y may go from -13.8 to 13.8.
            var distance = (expectedZoom - MinCameraSizeOrHeight) / (MaxCameraSizeOrHeight - MinCameraSizeOrHeight);
            var margin = mapBorderSize * expectedZoom * float.Lerp(leastShare, 1, distance);
            return Area.FromCorners(margin - boardSize / 2, boardSize / 2 - margin);
        }
    }

    /// <summary>
    /// During an animation this is the size at its end, not the one shown.
    /// </summary>
    public override float GetCameraZoom() => expectedZoom;
    public override float GetCameraMoveAnimationTime() => moveAnimationDuration;
    public override bool IsAnimating() => base.IsAnimating() || _zoom is { IsPlaying: true };

    /// <summary>
    /// The limited size is stored before the base method raises its event, so that listeners who
    /// ask for the zoom get the new one.
    /// </summary>
    public override void SetCameraZoom(float sizeOrHeight, ZoomAnimation animation) =>
        base.SetCameraZoom(expectedZoom = WithinLimits(sizeOrHeight), animation);

    public override void MoveCameraToPosition(Vector3 position, bool animating) =>
        base.MoveCameraToPosition(position with { Z = Transform.Position.Z }, animating);

    /// <summary>
    /// Steps add to the expected place, not the present one, so that calls in successive frames add
    /// up while a glide still lags behind.
    /// </summary>
    public override void MoveCameraInDirection(Vector2 direction, bool animating, float magnitude) =>
        MoveCameraToPosition(expectedCameraPosition + new Vector3(direction * Time.Delta * moveInDirectionSpeed * magnitude, 0), animating);

    public override void MoveClearViewToTransformList(IReadOnlyList<Vector3> points, float sizeFactor = 1)
    {
        if (points.Count == 0)
            return;
        Vector2[] places = [.. points.Select(point => point.AsVector2())];
        var (middle, needed) = Frame(places);
        needed *= sizeFactor;
        if (needed > MaxCameraSizeOrHeight)
            middle = Compromise(places);
        // Widens only: at size 10, a need of 9 changes nothing and a need of 12 zooms out.
        // expectedZoom changes at once, so the next step already aims with the final size.
        if (expectedZoom < WithinLimits(needed))
            SetCameraZoom(needed, ZoomAnimation.Normal);
        MoveCameraToPosition(new Vector3(middle - WayToClearView(expectedZoom), 0), animating: true);
    }

    protected override void initMobileScreenParameters() =>
        (MinCameraSizeOrHeight, MaxCameraSizeOrHeight) = (minCameraSizeForSmallerDevices, maxCameraSizeForSmallerDevices);

    protected override void initRegularScreenParameters() =>
        (MinCameraSizeOrHeight, MaxCameraSizeOrHeight) = (minCameraSizeRegular, maxCameraSizeRegular);

    protected virtual void onCameraFinishedAnimatingZoom() { }

    protected override void OnStarted() => SetCameraZoom(DefaultCameraSize, ZoomAnimation.None);

    protected override void animateCameraPosition(Vector3 position) =>
        Glide(snapCameraPositionToLevelFrame(position), moveAnimationDuration, cameraMoveAnimationCurve);

    protected override void setCameraZoom(float sizeOrHeight)
    {
        _zoom?.Kill();
        Show(sizeOrHeight);
    }

    protected override void animateCameraZoom(float sizeOrHeight, bool fast)
    {
        _zoom?.Kill();
        var duration = fast ? cameraFastSizeAnimationDuration : cameraSizeAnimationDuration;
        // Starts from the height shown now, so that a zoom that replaces another midway doesn't
        // jump.
        _zoom = Tween.Value(mainCamera.Height / 2, sizeOrHeight, duration, Show, this).Ease(cameraZoomAnimationCurve)
            .OnUpdate(RaiseZoomChanged).OnComplete(onCameraFinishedAnimatingZoom);
    }

    protected override Vector3 snapCameraPositionToLevelFrame(Vector3 position)
    {
        var border = getCameraCurrentBorderRect;
        return position with { X = Within(position.X, border.Min.X, border.Max.X), Y = Within(position.Y, border.Min.Y, border.Max.Y) };
    }

    protected override void startDrag() =>
        (startDragPosition, startCameraPosition, lastDragDelta) = (Input.PointerPosition, Transform.Position, Vector2.Zero);

    protected override void drag()
    {
        // The camera moves against the pointer. The whole way since the start is taken, not the
        // sum of single frames.
        var wanted = startCameraPosition - new Vector3(OnBoard(Input.PointerPosition) - OnBoard(startDragPosition), 0);
        var place = snapCameraPositionToLevelFrame(wanted);
        // At the edge the board is grabbed anew, so that it follows at once when the pointer turns back.
        if (place.X != wanted.X)
            (startCameraPosition.X, startDragPosition.X) = (place.X, Input.PointerPosition.X);
        if (place.Y != wanted.Y)
            (startCameraPosition.Y, startDragPosition.Y) = (place.Y, Input.PointerPosition.Y);
        // Has to be measured before the camera is placed, or it would be zero.
        lastDragDelta = (place - Transform.Position).AsVector2();
        setCameraPosition(place);
    }

    protected override bool startFling()
    {
        inertiaTime = 0;
        return WasDragged && lastDragDelta.LengthSquared() >= Standstill;
    }

    protected override bool fling()
    {
        setCameraPosition(Transform.Position + new Vector3(lastDragDelta, 0));
        // The first step loses nothing, after half a second each step is halved, and after a full
        // second nothing is left, which ends the fling.
        lastDragDelta *= 1 - Math.Min(inertiaTime, 1);
        inertiaTime += Time.Delta;
        return lastDragDelta.LengthSquared() >= Standstill;
    }

    /// <summary>What lies between the fingers stays there.</summary>
    protected override void pinch(Touch first, Touch second)
    {
        var (firstBefore, secondBefore) = (first.Position - first.Delta, second.Position - second.Delta);
        // Read before the zoom changes; the same conversion afterwards gives the shift that brings
        // this point back between the fingers.
        var held = OnBoard((firstBefore + secondBefore) / 2);
        // Positive when the fingers approach: from 200 to 180 pixels apart gives 20, which at a
        // zoomSpeed of 0.012 adds 0.24 to the size.
        var closer = Vector2.Distance(firstBefore, secondBefore) - Vector2.Distance(first.Position, second.Position);
        SetCameraZoom(expectedZoom + closer * zoomSpeed, ZoomAnimation.None);
        setCameraPosition(Transform.Position + new Vector3(held - OnBoard((first.Position + second.Position) / 2), 0));
    }

    /// <summary>What lies under the pointer stays there.</summary>
    protected override void zoomByWheel(float steps)
    {
        // Both are taken before the zoom starts: the size is the one shown, whereas expectedZoom
        // is the target after the next line.
        var (pointed, size) = (OnBoard(Input.PointerPosition), mainCamera.Height / 2);
        SetCameraZoom(expectedZoom - steps * SizePerWheelStep, ZoomAnimation.Fast);
        // With the pointer 4 units right of the middle and a size going from 10 to 9, the camera
        // moves 0.4 to the right. At a zoom limit with no animation running, the way is zero.
        var way = (pointed - Transform.Position.AsVector2()) * (1 - expectedZoom / size);
        // Shares duration and curve with the fast zoom, so that both stay in step.
        Glide(snapCameraPositionToLevelFrame(Transform.Position + new Vector3(way, 0)), cameraFastSizeAnimationDuration, cameraZoomAnimationCurve);
    }

    protected override void zoomByTriggers(float push)
    {
        SetCameraZoom(expectedZoom - push * zoomSpeed * zoomAnalogSensitivityFactor * Time.Delta, ZoomAnimation.None);
        // Placing the camera where it is snaps it to the border, which has changed with the zoom.
        setCameraPosition(Transform.Position);
    }

    /// <summary>
    /// Without perspective the depth has no effect on X and Y, so the near plane will do.
    /// </summary>
    Vector2 OnBoard(Vector2 pixel) => mainCamera.ScreenToWorld(pixel, mainCamera.Near).AsVector2();

    void Show(float size)
    {
        mainCamera.Height = size * 2;
        RaiseDimensionChanged();
    }
}
