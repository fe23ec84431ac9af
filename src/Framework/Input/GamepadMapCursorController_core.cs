using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Points at the things of a board for gamepads: the left stick moves it, and a press clicks what lies under it.</summary>
public class GamepadMapCursorController_core : Component
{
    /// <summary>Pixels in a second with the stick pushed to its end.</summary>
    const float cursorSpeed = 600;

    const float fadeTime = 0.5f, rowsScaleAtMinZoom = 0.25f, rowsScaleAtMaxZoom = 0.5f;

    /// <summary>How far from the cursor's place on the board a thing can still be hit.</summary>
    const float Reach = 0.5f;

    readonly List<PointerHit> _under = [];
    Vector2 tagPosition;

    public RectTransform cursor { get; set; } = null!;
    public Image? cursorMainImage { get; set; }

    /// <summary>Is seen while there is something to click.</summary>
    public Image? cursorButtonImage { get; set; }

    public Vector4 regularCursorColor { get; set; } = new(0.96f, 0.918f, 0.8f, 1);
    public Vector4 onHoverCursorColor { get; set; } = new(0.4f, 0.627f, 0.114f, 1);

    /// <summary>Knows the camera of the board.</summary>
    public ViewControllersManager_core? viewControllersManager { get; set; }

    /// <summary>Knows whether the stick is for the board now, and not for windows.</summary>
    public GamepadSelectableController_core? gamepadSelectableController { get; set; }

    /// <summary>What a press clicks. It may be gone by now.</summary>
    protected Clickable3D? lastHoveredClickable3D { get; private set; }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;
    static Vector2 Window => new(Devices.Graphics.Size.Width, Devices.Graphics.Size.Height);

    bool IsInUse => Manager.CurrentControllType == ControllType.CONTROLLER && gamepadSelectableController?.IsFocusedOnMap() != false;

    public virtual bool IsCursorActive() => cursor.Owner.ActiveInHierarchy;
    public virtual Vector2 GetCursorScreenPosition() => tagPosition;

    /// <summary>The place of the board under it.</summary>
    public virtual Vector3 GetCursorWorldPosition() => viewControllersManager?.CameraControllerBase switch
    {
        PerspectiveCameraController_core camera => camera.GetPointerPositionOnPlane(tagPosition.X, tagPosition.Y),
        { mainCamera: var camera } => camera.ScreenToWorld(tagPosition, camera.Near),
        null => Vector3.Zero,
    };

    public virtual void ResetCursorPosition()
    {
        tagPosition = Window / 2;
        UpdatePosition();
    }

    /// <summary>It is the larger, the nearer the camera is to the board.</summary>
    public virtual void UpdatePosition()
    {
        cursor.Position = new Vector3(tagPosition, 0);
        var range = CameraControllerBase_core.MaxCameraSizeOrHeight - CameraControllerBase_core.MinCameraSizeOrHeight;
        var zoom = viewControllersManager?.CameraControllerBase is { } camera && range != 0
            ? (camera.GetCameraZoom() - CameraControllerBase_core.MinCameraSizeOrHeight) / range : 0;
        cursor.LocalScale = new Vector3(float.Lerp(rowsScaleAtMaxZoom, rowsScaleAtMinZoom, zoom));
    }

    protected virtual float getCursorSpeedModifer() => 1;
    protected virtual Vector2 clampCursorToCamera(Vector2 tagExpectedPosition) => Vector2.Clamp(tagExpectedPosition, Vector2.Zero, Window);

    protected virtual void setOnHover(bool onHover)
    {
        Tweens.Kill(this);
        Fade(cursorMainImage, onHover ? onHoverCursorColor : regularCursorColor);
        Fade(cursorButtonImage, (cursorButtonImage?.Colour ?? default) with { W = onHover ? 1 : 0 });
    }

    protected virtual void onClick(ActionType buttonType, int controllerId)
    {
        if (buttonType == ActionType.Confirm && IsInUse && lastHoveredClickable3D.Exists())
            lastHoveredClickable3D.PerformClick();
    }

    protected override void OnEnabled()
    {
        Manager.OnButtonDown += onClick;
        Manager.GamepadMapCursorController = this;
        cursorMainImage?.Colour = regularCursorColor;
        cursorButtonImage?.Alpha = 0;
        ResetCursorPosition();
    }

    protected override void OnDisabled()
    {
        Hover(null);
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            Manager.OnButtonDown -= onClick;
    }

    protected override void OnUpdate()
    {
        cursor.Owner.SetActive(IsInUse);
        if (!IsInUse)
            return;
        var push = Manager.LeftStick.Length();
        // Small pushes move it slowly, so that it can be led to small things.
        var way = push > 0 ? Manager.LeftStick / push * MathF.Pow(Math.Min(push, 1), 3) : Vector2.Zero;
        tagPosition = clampCursorToCamera(tagPosition + way * cursorSpeed * getCursorSpeedModifer() * Time.UnscaledDelta);
        UpdatePosition();
    }

    protected override void OnLateUpdate() => Hover(IsInUse ? FindUnderCursor() : null);

    /// <summary>The nearest thing that can be clicked. On a board it may also lie a little beside the cursor.</summary>
    Clickable3D? FindUnderCursor()
    {
        Hits.At(tagPosition, _under);
        foreach (var hit in _under)
            if (hit.Thing?.GetInParents<Clickable3D>() is { Interactable: true } clickable)
                return clickable;
        if (viewControllersManager?.CameraControllerBase is not PerspectiveCameraController_core)
            return null;
        var place = GetCursorWorldPosition();
        return Hits.RayTargets.OfType<Collider>()
            .Where(body => body.DistanceTo(place) <= Reach && body.Owner.GetInParents<Clickable3D>() is { Interactable: true })
            .MinBy(body => body.DistanceTo(place))?.Owner.GetInParents<Clickable3D>();
    }

    void Hover(Clickable3D? clickable)
    {
        if (clickable == lastHoveredClickable3D)
            return;
        var before = lastHoveredClickable3D;
        lastHoveredClickable3D = clickable;
        clickable?.OnGamepadCursorEnter();
        if (before.Exists())
            before.OnGamepadCursorExit();
        setOnHover(clickable != null);
    }

    void Fade(Image? image, Vector4 colour)
    {
        if (image != null)
            Tween.To(() => image.Colour, value => image.Colour = value, colour, fadeTime, this).Real = true;
    }
}
