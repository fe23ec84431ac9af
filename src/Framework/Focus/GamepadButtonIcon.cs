/*
 * Puts the picture of a gamepad button on a control and fades it in and out, with a second picture
 * as a veil while the button's CustomInteractable is false. Build makes the node, both pictures
 * and the component, while show, hide, OnEnter and OnExit extend the base class. Between OnEnabled
 * and OnDisabled it listens to the button, so that the veil follows its changes. NameOf and VeilOf
 * turn an action into the names of the two pictures.
 */
using Movra.Runtime;
using static Movra.ControllersAndViews.ActionType;

namespace Movra.ControllersAndViews;

/// <summary>The sign of a gamepad's button beside what it triggers; a veil lies over it while the control looks off.</summary>
public class GamepadButtonIcon : GamepadButtonIcon_core
{
    const float FadeSeconds = AnimationsConsts_core.QuickFadeAnimationDuration;
    const string Atlas = "Gamepad Button Icons/";

    public Image? disabledOverlay { get; set; }
    public CustomInteractabilityButton_core? button { get; set; }

    /// <summary>Adds the sign to a control, at its right end or, at another height, over its edge.</summary>
    /// <param name="action">What it stands for while the control doesn't have the focus.</param>
    /// <param name="hasKey">Whether a key does the same; its cap stands there while the keyboard is in use.</param>
    public static GamepadButtonIcon Build(SceneObject control, ActionType action = Confirm, bool alwaysVisible = false, float size = 28,
        bool hasKey = true, float height = 0.5f)
    {
        if (alwaysVisible && hasKey)
            KeyCap.Build(control, action, height);
        var thing = Ui.Node(control, "Gamepad Button");
        // Keeps a layout group on the control from arranging the sign like one of its entries.
        thing.Add<LayoutElement>(element => element.IgnoreLayout = true);
        thing.Rect.Place(1, 0.5f, -size * 0.3f, 0, size, size);
        // At another height the anchors move along the right edge and the offset turns outwards:
        // for size 28 it is +7 instead of -8.4.
        if (height != 0.5f)
            (thing.Rect.AnchorMin, thing.Rect.AnchorMax, thing.Rect.AnchoredPosition) = (new(1, height), new(1, height), new(size * 0.25f, 0));
        // The sign lies over the control and would otherwise catch clicks meant for it.
        var group = thing.Add<CanvasGroup>(it => it.BlocksPointer = false);
        var icon = Ui.Picture(thing, Atlas + NameOf(action));
        var veil = Ui.Picture(thing, Atlas + VeilOf(action));
        return thing.Add<GamepadButtonIcon>(it =>
        {
            (it.canvasGroup, it.icon, it.disabledOverlay) = (group, icon, veil);
            (it.ButtonType, it.AlwaysVisible) = (action, alwaysVisible);
        });
    }

    /// <summary>Changes what it stands for; for no action it is hidden.</summary>
    public void Show(ActionType action)
    {
        if (action != INVALID)
        {
            // Has to be set before OnExit, which picks the veil by it. For INVALID the old action
            // stays and the sign is only hidden.
            ButtonType = action;
            OnExit();
        }
        SetAlwaysVisible(action != INVALID);
    }

    public override void OnEnter()
    {
        base.OnEnter();
        // The veil has to fit the sign under it: for NextTab it changes from the bumper's shape to
        // the common one, and OnExit changes it back.
        if (changeToConfirmWhenEnter)
            SetVeil(Confirm);
    }

    public override void OnExit()
    {
        base.OnExit();
        SetVeil(ButtonType);
    }

    protected override string ActionTypeToIconName(ActionType actionType) => NameOf(actionType);

    protected override void show()
    {
        // False without a button, too, so such a sign gets no veil.
        var isOff = button is { CustomInteractable: false };
        if (isOff)
            SetVeil(ButtonType);
        disabledOverlay?.Owner.SetActive(isOff);
        Fade(1);
    }

    protected override void hide() => Fade(0);

    protected override void OnCreated()
    {
        // Build hangs the sign below its control, so the parent is asked. A component that was set
        // beforehand is kept.
        selectableComponent ??= Owner.Parent?.Get<SelectableComponent>();
        base.OnCreated();
    }

    protected override void OnEnabled()
    {
        // Looked for on the control itself and then kept, so that OnDisabled unsubscribes from the
        // same button.
        button ??= selectableComponent?.Owner.Get<CustomInteractabilityButton_core>();
        button?.OnCustomInteractabilityChanged += OnInteractabilityChanged;
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        button?.OnCustomInteractabilityChanged -= OnInteractabilityChanged;
        // Stops a fade that is still running before the sign is switched off.
        Tweens.Kill(canvasGroup!);
        base.OnDisabled();
    }

    void OnInteractabilityChanged(bool customInteractable)
    {
        // A sign that isn't always visible mustn't appear just because its button changed; show
        // sets its veil when it next comes up.
        if (AlwaysVisible && RewiredMovraInputManager.Instance.ShouldGamepadIconsBeVisible())
            show();
    }

    void Fade(float alpha) => canvasGroup!.FadeTo(alpha, FadeSeconds).Real = true;

    void SetVeil(ActionType action) => disabledOverlay?.Sprite = Sprites.Get(Atlas + VeilOf(action));

    /// <summary>
    /// The two bumpers have shapes of their own, and every other action shares one veil.
    /// </summary>
    static string VeilOf(ActionType action) => action switch
    {
        AdditionalNavigationRight or NextTab => "bg_console_bumper_right",
        AdditionalNavigationLeft or PrevTab => "bg_console_bumper_left",
        _ => "bg_console_inactive",
    };

    /// <summary>
    /// Actions on the same button share a picture: Next and StartGame both give "XboxOne_X". An
    /// action without a case gives only "XboxOne_", so a new one needs its line here, and in VeilOf
    /// if it sits on a bumper.
    /// </summary>
    static string NameOf(ActionType action) => "XboxOne_" + action switch
    {
        NavigationLeft => "Dpad_Left",
        NavigationRight => "Dpad_Right",
        NavigationUp => "Dpad_Up",
        NavigationDown => "Dpad_Down",
        Confirm => "A",
        Back or CloseWindow => "B",
        Help => "Windows",
        Settings or PauseMenu => "Menu",
        AdditionalNavigationRight or NextTab => "RB",
        AdditionalNavigationLeft or PrevTab => "LB",
        Next or SpecialAction01 or StartGame => "X",
        Delete or SpecialAction02 => "Y",
        LeftStickHorizontal => "LStickHorizontal",
        RightStickHorizontal => "RStickHorizontal",
        RightStickVertical => "RStickVertical",
        Hold => "Hold",
        RightStickPressed => "Press_Right_Stick",
        LeftStickPressed => "Press_Left_Stick",
        RightStickLeft => "RStickLeft",
        RightStickRight => "RStickRight",
        _ => "",
    };
}
