using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lets the right stick, and the keys that stand for it, scroll a text without anything to choose. A sign below the bar says so.</summary>
public sealed class ScrollViewByStick : Component
{
    /// <summary>Heights of the window in a second.</summary>
    const float Speed = 2;

    ScrollView _view = null!;

    public static void AddTo(ScrollView view)
    {
        view.Owner.Add<ScrollViewByStick>(it => it._view = view);
        var sign = Ui.Node(view.VerticalScrollbar!.Owner, "Way");
        sign.Rect.Place(0.5f, 0, 0, 0, 1, 1);
        GamepadButtonIcon.Build(sign, ActionType.RightStickVertical, alwaysVisible: true, hasKey: false);
        KeyCap.Build(sign, ActionType.RightStickVertical, side: -1);
    }

    protected override void OnUpdate()
    {
        var manager = RewiredMovraInputManager.Instance;
        if (manager.RightStick.Y == 0 || !manager.CanControllerButtonsBeProceededInWindows(Owner))
            return;
        var hidden = _view.Content.Height - (_view.Viewport ?? _view.Rect).Height;
        if (hidden <= 0)
            return;
        _view.StopMovement();
        _view.VerticalNormalizedPosition = Math.Clamp(_view.VerticalNormalizedPosition
            + manager.RightStick.Y * Speed * (_view.Viewport ?? _view.Rect).Height / hidden * Time.RealDelta, 0, 1);
    }
}
