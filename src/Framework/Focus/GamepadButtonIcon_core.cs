using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The sign of the gamepad's button that triggers a control. It is seen only while a gamepad is in use.</summary>
public abstract class GamepadButtonIcon_core : Component
{
    /// <summary>Whose focus brings the sign and takes it away; it then shows the button that confirms.</summary>
    public SelectableComponent? selectableComponent { get; set; }

    public ActionType ButtonType { get; set; } = ActionType.Confirm;

    /// <summary>Shows the sign without the focus as well.</summary>
    public bool AlwaysVisible { get; set; }
    public bool changeToConfirmWhenEnter { get; set; } = true;

    /// <summary>May be missing when the game shows and hides the sign by other means.</summary>
    public CanvasGroup? canvasGroup { get; set; }
    public Image? icon { get; set; }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    bool ShouldBeShown => (AlwaysVisible || selectableComponent is { Selected: true }) && Manager.ShouldGamepadIconsBeVisible();

    /// <summary>The name of the picture for an action.</summary>
    protected abstract string ActionTypeToIconName(ActionType actionType);

    protected abstract void show();
    protected abstract void hide();

    public virtual void OnEnter()
    {
        if (changeToConfirmWhenEnter)
            setIconSpriteForActionType(ActionType.Confirm);
        if (Manager.ShouldGamepadIconsBeVisible())
            show();
    }

    public virtual void OnExit()
    {
        setIconSpriteForActionType(ButtonType);
        if (!AlwaysVisible)
            hide();
    }

    public virtual void SetAlwaysVisible(bool val)
    {
        AlwaysVisible = val;
        if (!val)
            hide();
        else if (Manager.ShouldGamepadIconsBeVisible())
            show();
    }

    protected override void OnCreated()
    {
        if (!AlwaysVisible || !Manager.ShouldGamepadIconsBeVisible())
            canvasGroup?.Alpha = 0;
        setIconSpriteForActionType(ButtonType);
        selectableComponent?.OnEnter += OnEnter;
        selectableComponent?.OnExit += OnExit;
        Manager.OnLastControllerDisconnected += onControllersDisconnected;
        Manager.OnFirstControllerConnected += onFirstControllerConnected;
        Manager.OnControllTypeChanged += onControllTypeChanged;
        Transform.SetAsLastSibling();
    }

    protected override void OnEnabled() => onControllTypeChanged(Manager.CurrentControllType);
    protected override void OnDisabled() => canvasGroup?.Alpha = 0;

    protected override void OnDestroyed()
    {
        selectableComponent?.OnEnter -= OnEnter;
        selectableComponent?.OnExit -= OnExit;
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
            return;
        Manager.OnLastControllerDisconnected -= onControllersDisconnected;
        Manager.OnFirstControllerConnected -= onFirstControllerConnected;
        Manager.OnControllTypeChanged -= onControllTypeChanged;
    }

    void setIconSpriteForActionType(ActionType actionType)
    {
        var name = ActionTypeToIconName(actionType);
        if (icon is { Sprite: not null } && SpritesManager_core.GetSpriteForGamepadButtonIcon(name) is { } sprite)
            icon.Sprite = sprite;
    }

    void onControllTypeChanged(ControllType type)
    {
        if (type != ControllType.CONTROLLER)
            hide();
        else if (ShouldBeShown)
            show();
    }

    void onControllersDisconnected() => hide();

    void onFirstControllerConnected()
    {
        if (ShouldBeShown)
            show();
    }
}
