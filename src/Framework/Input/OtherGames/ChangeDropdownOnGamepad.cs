using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Gives a drop-down list another place and shape while a gamepad is used: it then opens by a button, not by its arrow.</summary>
public sealed class ChangeDropdownOnGamepad : Component
{
    public SceneObject? arrow { get; set; }
    public Label? label { get; set; }
    public RectTransform? rectTransform { get; set; }

    // The rectangles that it takes over.
    public RectTransform? normalRectTransform { get; set; }
    public RectTransform? gamepadRectTransform { get; set; }

    protected override void OnEnabled()
    {
        RewiredMovraInputManager.Instance.OnControllTypeChanged += Apply;
        Apply(RewiredMovraInputManager.Instance.CurrentControllType);
    }

    protected override void OnDisabled()
    {
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            RewiredMovraInputManager.Instance.OnControllTypeChanged -= Apply;
    }

    void Apply(ControllType type)
    {
        var isGamepad = type == ControllType.CONTROLLER;
        if (arrow == null || label == null || (isGamepad ? gamepadRectTransform : normalRectTransform) is not { } template)
            return;
        arrow.SetActive(!isGamepad);
        label.Alignment = isGamepad ? TextAlign.Centre : TextAlign.Left;
        rectTransform?.CopyRectTransformValues(template);
    }
}
