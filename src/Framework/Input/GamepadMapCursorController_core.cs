using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Points at the things of a board for gamepads: the left stick moves it, and a press clicks what lies under it.</summary>
public class GamepadMapCursorController_core : Component
{
    /// <summary>Pixels in a second with the stick pushed to its end.</summary>
    const float cursorSpeed = 600;

    const float fadeTime = 0.5f, rowsScaleAtMinZoom = 0.25f, rowsScaleAtMaxZoom = 0.5f;

    readonly List<PointerHit> _under = [];
    Clickable3D? lastHoveredClickable3D;
    Vector2 tagPosition;

    public RectTransform cursor { get; set; } = null!;
    public Image cursorMainImage { get; set; } = null!;

    /// <summary>Is seen while there is something to click.</summary>
    public Image cursorButtonImage { get; set; } = null!;

    public Vector4 regularCursorColor { get; set; } = new(0.96f, 0.918f, 0.8f, 1);
    public Vector4 onHoverCursorColor { get; set; } = new(0.4f, 0.627f, 0.114f, 1);

    /// <summary>Knows the camera of the board.</summary>
    public ViewControllersManager_core? viewControllersManager { get; set; }

    /// <summary>Knows whether the stick is for the board now, and not for windows.</summary>
    public GamepadSelectableController_core? gamepadSelectableController { get; set; }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;
    static Vector2 Window => new(Devices.Graphics.Size.Width, Devices.Graphics.Size.Height);

    bool IsInUse => Manager.CurrentControllType == ControllType.CONTROLLER && gamepadSelectableController?.IsFocusedOnMap() != false;

    public virtual bool IsCursorActive() => cursor.Owner.ActiveInHierarchy;
    public virtual Vector2 GetCursorScreenPosition() => tagPosition;
    public virtual void ResetCursorPosition() => MoveTo(Window / 2);

    protected virtual float getCursorSpeedModifer() => 1;

    protected override void OnEnabled()
    {
        Manager.OnButtonDown += onClick;
        Manager.GamepadMapCursorController = this;
        cursorMainImage.Colour = regularCursorColor;
        cursorButtonImage.Colour = cursorButtonImage.Colour with { W = 0 };
        ResetCursorPosition();
    }

    protected override void OnDisabled()
    {
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            Manager.OnButtonDown -= onClick;
    }

    protected override void OnUpdate()
    {
        cursor.Owner.SetActive(IsInUse);
        var push = Manager.LeftStick.Length();
        // Small pushes move it slowly, so that it can be led to small things.
        if (IsInUse && push > 0)
            MoveTo(tagPosition + Manager.LeftStick / push * MathF.Pow(Math.Min(push, 1), 3) * cursorSpeed * getCursorSpeedModifer() * Time.Delta);
    }

    protected override void OnLateUpdate() => Hover(IsInUse ? FindUnderCursor() : null);

    void onClick(ActionType buttonType, int controllerId)
    {
        if (buttonType == ActionType.Confirm && IsInUse && lastHoveredClickable3D.Exists())
            lastHoveredClickable3D.PerformClick();
    }

    void MoveTo(Vector2 place)
    {
        tagPosition = Vector2.Clamp(place, Vector2.Zero, Window);
        cursor.Position = new Vector3(tagPosition, 0);
        var range = CameraControllerBase_core.MaxCameraSizeOrHeight - CameraControllerBase_core.MinCameraSizeOrHeight;
        var zoom = viewControllersManager?.CameraControllerBase is { } camera && range != 0
            ? (camera.GetCameraZoom() - CameraControllerBase_core.MinCameraSizeOrHeight) / range : 0;
        cursor.LocalScale = new Vector3(float.Lerp(rowsScaleAtMaxZoom, rowsScaleAtMinZoom, zoom));
    }

    /// <summary>The nearest thing that can be clicked.</summary>
    Clickable3D? FindUnderCursor()
    {
        Hits.At(tagPosition, _under);
        foreach (var hit in _under)
            if (hit.Thing?.GetInParents<Clickable3D>() is { Interactable: true } clickable)
                return clickable;
        return null;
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
        Tweens.Kill(this);
        Fade(cursorMainImage, clickable == null ? regularCursorColor : onHoverCursorColor);
        Fade(cursorButtonImage, cursorButtonImage.Colour with { W = clickable == null ? 0 : 1 });
    }

    void Fade(Image image, Vector4 colour) => Tween.To(() => image.Colour, value => image.Colour = value, colour, fadeTime, this);
}
