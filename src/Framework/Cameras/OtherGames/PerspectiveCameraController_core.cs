using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Moves a camera with perspective above a board. Its zoom is its height, and with that its tilt changes.</summary>
public abstract class PerspectiveCameraController_core : CameraControllerBase_core
{
    /// <summary>The axis of the world that leads away from the board. Along z a camera stands at heights below 0.</summary>
    public enum HeightAxis { y, z }

    const float minMouseScroll = 0.01f, AlmostParallel = 1e-5f;

    Vector3 prevPointerPosInWorldSpace, inertiaDragTargetPos;
    float inertiaDragSpeed;

    /// <summary>Lies on the board and points up from it.</summary>
    public Transform planeTransform { get; set; } = null!;
    public RotateCameraOnZoom_core? rotateCameraOnZoom { get; set; }

    public float minHeight { get; set; } = 100;
    public float maxHeight { get; set; }
    public float minHeightMobile { get; set; } = 100;
    public float maxHeightMobile { get; set; }
    public float maxDistFromCenter { get; set; } = 250;

    public float mouseScrollSpeed { get; set; } = 1;

    /// <summary>Steps of the mouse wheel for every unit of the board by which the fingers come together or part.</summary>
    public float pinchScrollSpeed { get; set; } = 1;

    /// <summary>Fingers that shift by less, in units of the board, only tremble.</summary>
    public float pinchZoomMoveCameraThresholdMagnitude { get; set; } = 0.02f;

    /// <summary>Steps of the mouse wheel in a second.</summary>
    public float zoomAnalogSensitivityFactor { get; set; } = 20;

    /// <summary>How far the camera flies on for the way of the last frame, how quickly, and within which limits.</summary>
    public float intertiaScrollDistance { get; set; } = 10;
    public float intertiaScrollSpeed { get; set; } = 0.1f;
    public float minInertiaDragDistance { get; set; } = 1.5f;
    public float maxInertiaDragDistance { get; set; } = 5;
    public float minInertiaDragDelta { get; set; } = 0.2f;

    /// <summary>Seconds.</summary>
    public float cameraFlatPositionAnimationDuration { get; set; } = 0.8f;
    public float cameraHeightAnimationDuration { get; set; } = 0.8f;
    public float cameraHeightFastAnimationDuration { get; set; } = 0.2f;

    public override CameraType CameraType => CameraType.Perspective;

    public override Area getCameraCurrentBorderRect
    {
        get
        {
            var margin = mapBorderSize == Vector2.Zero ? Vector2.Zero : mapBorderSize * HalfOfWhatIsSeen;
            return Area.FromCorners(margin - boardSize / 2, boardSize / 2 - margin);
        }
    }

    public override float GetCameraZoom() => HeightOf(Transform.Position);
    public override float GetCameraMoveAnimationTime() => cameraFlatPositionAnimationDuration;

    /// <summary>The place on the board under a pixel; the middle of the world when there is none.</summary>
    public Vector3 GetPointerPositionOnPlane(float x, float y)
    {
        var (origin, direction) = mainCamera.ScreenToRay(new Vector2(x, y));
        var approach = Vector3.Dot(direction, planeTransform.Up);
        var distance = Vector3.Dot(planeTransform.Position - origin, planeTransform.Up) / approach;
        return MathF.Abs(approach) > AlmostParallel && distance >= 0 ? origin + direction * distance : Vector3.Zero;
    }

    public override void SetCameraZoom(float sizeOrHeight, ZoomAnimation animation) =>
        base.SetCameraZoom(WithinLimits(sizeOrHeight), animation);

    public override void MoveClearViewToTransformList(IReadOnlyList<Vector3> points, float sizeFactor = 1)
    {
        if (points.Count == 0)
            return;
        Vector2[] places = [.. points.Select(FlatOf)];
        var (middle, halfHeight) = Frame(places);
        var sign = MathF.Sign(GetCameraZoom());
        var needed = sign * halfHeight / TanOfHalfView * sizeFactor;
        var height = WithinLimits(needed);
        if (MathF.Abs(needed) > MathF.Abs(height))
            middle = Compromise(places);
        if (MathF.Abs(height) < MathF.Abs(HeightOf(expectedCameraPosition)))
            height = HeightOf(expectedCameraPosition);
        middle -= WayToClearView(MathF.Abs(height) * TanOfHalfView);
        Glide(snapCameraPositionToLevelFrame(At(middle + new Vector2(0, GetLookAtOffset(height)), height)),
            cameraFlatPositionAnimationDuration, cameraMoveAnimationCurve);
    }

    /// <param name="distanceChange">By how many units of the board the fingers have come together; below 0 they part.</param>
    protected abstract void makePinchZoom(float distanceChange);

    protected virtual HeightAxis GetHeightAxis() => HeightAxis.z;

    /// <summary>From the place that the camera looks at to the one below it.</summary>
    protected virtual float GetLookAtOffset(float height) => -MathF.Abs(height) * MathF.Tan(SlantAt(height));

    protected override void initMobileScreenParameters() =>
        (MinCameraSizeOrHeight, MaxCameraSizeOrHeight) = (minHeightMobile, maxHeightMobile);

    protected override void initRegularScreenParameters() => (MinCameraSizeOrHeight, MaxCameraSizeOrHeight) = (minHeight, maxHeight);

    protected override void OnStarted() => RaiseDimensionChanged();

    /// <summary>A change of height goes on while the board is moved.</summary>
    protected override void setCameraPosition(Vector3 position)
    {
        var height = HeightOf(IsAnimating() ? expectedCameraPosition : position);
        base.setCameraPosition(position);
        if (HeightOf(expectedCameraPosition) != height)
            animateCameraZoom(height, fast: false);
    }

    /// <summary>The height stays.</summary>
    protected override void animateCameraPosition(Vector3 position) =>
        Glide(snapCameraPositionToLevelFrame(At(FlatOf(position), HeightOf(expectedCameraPosition))),
            cameraFlatPositionAnimationDuration, cameraMoveAnimationCurve);

    protected override void setCameraZoom(float sizeOrHeight) => base.setCameraPosition(At(FlatOf(expectedCameraPosition), sizeOrHeight));

    protected override void animateCameraZoom(float sizeOrHeight, bool fast) => Glide(At(FlatOf(expectedCameraPosition), sizeOrHeight),
        fast ? cameraHeightFastAnimationDuration : cameraHeightAnimationDuration, cameraZoomAnimationCurve).OnUpdate(RaiseZoomChanged);

    /// <summary>What the camera looks at stays on the board, not the camera itself.</summary>
    protected override Vector3 snapCameraPositionToLevelFrame(Vector3 position)
    {
        var (border, flat, height) = (getCameraCurrentBorderRect, FlatOf(position), HeightOf(position));
        var offset = GetLookAtOffset(height);
        var place = At(new Vector2(Within(flat.X, border.Min.X, border.Max.X), Within(flat.Y - offset, border.Min.Y, border.Max.Y) + offset), height);
        return place.Length() > maxDistFromCenter ? Vector3.Normalize(place) * maxDistFromCenter : place;
    }

    protected override void startDrag() => prevPointerPosInWorldSpace = Pointed;
    protected override void drag() => setCameraPosition(Transform.Position + prevPointerPosInWorldSpace - Pointed);

    protected override bool startFling()
    {
        var way = prevPointerPosInWorldSpace - Pointed;
        inertiaDragSpeed = way.Length() / Time.Delta;
        way *= intertiaScrollDistance;
        if (way.Length() > maxInertiaDragDistance)
            way = Vector3.Normalize(way) * maxInertiaDragDistance;
        inertiaDragTargetPos = snapCameraPositionToLevelFrame(Transform.Position + way);
        return way.Length() > minInertiaDragDistance;
    }

    protected override bool fling()
    {
        setCameraPosition(Vector3.Lerp(Transform.Position, inertiaDragTargetPos,
            Math.Min(Time.Delta * inertiaDragSpeed * intertiaScrollSpeed, 1)));
        return Vector3.Distance(Transform.Position, inertiaDragTargetPos) >= minInertiaDragDelta;
    }

    protected override void pinch(Touch first, Touch second)
    {
        var (a, b) = (OnBoard(first.Position), OnBoard(second.Position));
        var (aBefore, bBefore) = (OnBoard(first.Position - first.Delta), OnBoard(second.Position - second.Delta));
        var shift = (aBefore + bBefore - a - b) / 2;
        if (shift.Length() > pinchZoomMoveCameraThresholdMagnitude)
            setCameraPosition(Transform.Position + shift);
        makePinchZoom(Vector3.Distance(aBefore, bBefore) - Vector3.Distance(a, b));
    }

    protected override void zoomByWheel(float steps) => Approach(steps, ZoomAnimation.Fast);
    protected override void zoomByTriggers(float push) => Approach(push * zoomAnalogSensitivityFactor * Time.Delta, ZoomAnimation.None);

    protected Vector2 FlatOf(Vector3 place) => new(place.X, GetHeightAxis() == HeightAxis.z ? place.Y : place.Z);
    protected float HeightOf(Vector3 place) => GetHeightAxis() == HeightAxis.z ? place.Z : place.Y;
    protected Vector3 At(Vector2 flat, float height) =>
        GetHeightAxis() == HeightAxis.z ? new Vector3(flat, height) : new Vector3(flat.X, height, flat.Y);

    Vector3 Pointed => OnBoard(Input.PointerPosition);
    float TanOfHalfView => MathF.Tan(mainCamera.FieldOfView / 2 * MathF.PI / 180);

    Vector3 OnBoard(Vector2 pixel) => GetPointerPositionOnPlane(pixel.X, pixel.Y);

    Vector2 HalfOfWhatIsSeen
    {
        get
        {
            var (height, slant, half) = (MathF.Abs(GetCameraZoom()), SlantAt(GetCameraZoom()), MathF.Atan(TanOfHalfView));
            var (width, pixels) = Devices.Graphics.Size;
            var depth = height * (MathF.Tan(slant + half) - MathF.Tan(slant - half)) / 2;
            var most = boardSize.Y / 2;
            return new Vector2(TanOfHalfView * width / pixels * height / MathF.Cos(slant), depth > 0 && depth < most ? depth : most);
        }
    }

    /// <summary>How far the view leans away from looking straight down on the board.</summary>
    float SlantAt(float height)
    {
        var tilt = rotateCameraOnZoom?.GetRotationForGivenHeight(height) ?? Transform.Euler.X;
        return (GetHeightAxis() == HeightAxis.z ? -tilt : 90 - tilt) * MathF.PI / 180;
    }

    /// <summary>The place in the middle of the window stays there. A camera that looks straight down keeps its height.</summary>
    protected void Approach(float steps, ZoomAnimation animation)
    {
        var (height, slant) = (HeightOf(expectedCameraPosition), SlantAt(GetCameraZoom()));
        if (MathF.Abs(steps) <= minMouseScroll || slant == 0)
            return;
        var seen = FlatOf(Transform.Position) - new Vector2(0, GetLookAtOffset(GetCameraZoom()));
        height = WithinLimits(height - MathF.Sign(height) * steps * mouseScrollSpeed * MathF.Cos(slant));
        expectedCameraPosition = snapCameraPositionToLevelFrame(At(seen + new Vector2(0, GetLookAtOffset(height)), height));
        SetCameraZoom(height, animation);
    }
}
