using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows a password while a button of the gamepad is held. Any other button hides it again.</summary>
public sealed class ShowPasswordOnGamepad : Component
{
    bool passwordVisable;

    public ActionType buttonToShowPassword { get; set; } = ActionType.SpecialAction02;
    public InputField passwordInputField { get; set; } = null!;

    /// <summary>The button's sign in the field: a password is shown only while the sign can be seen.</summary>
    public Image? gamepadIconInPassword { get; set; }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    bool IsIconSeen => gamepadIconInPassword is { Alpha: > 0 } && gamepadIconInPassword.Owner.GetInParents<CanvasGroup>() is not { Alpha: 0 };

    protected override void OnEnabled()
    {
        Manager.OnButtonUp += onControllerButtonUp;
        Manager.OnButtonDown += onControllerButtonDown;
        Manager.OnControllTypeChanged += onControllTypeChanged;
        Manager.OnControllerDisconnected += onControllerDisconnected;
        SetVisible(false);
    }

    protected override void OnDisabled()
    {
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
            return;
        Manager.OnButtonUp -= onControllerButtonUp;
        Manager.OnButtonDown -= onControllerButtonDown;
        Manager.OnControllTypeChanged -= onControllTypeChanged;
        Manager.OnControllerDisconnected -= onControllerDisconnected;
    }

    void onControllerButtonDown(ActionType action, int controllerId)
    {
        if (action == buttonToShowPassword && IsIconSeen)
            SetVisible(true);
        else if (action != buttonToShowPassword && passwordVisable)
            SetVisible(false);
    }

    void onControllerButtonUp(ActionType action, int controllerId)
    {
        if (action == buttonToShowPassword)
            SetVisible(false);
    }

    void onControllTypeChanged(ControllType type) => Forget();
    void onControllerDisconnected(int controllerId) => Forget();

    /// <summary>While the mouse is in use, or when the gamepad is gone, nobody tells that the button is let go.</summary>
    void Forget()
    {
        if (passwordVisable)
            SetVisible(false);
    }

    void SetVisible(bool visible)
    {
        if (gamepadIconInPassword == null)
            return;
        passwordVisable = visible;
        passwordInputField.ContentType = visible ? ContentType.Standard : ContentType.Password;
    }
}
