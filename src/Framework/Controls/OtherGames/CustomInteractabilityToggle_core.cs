/*
 * Lets clicks and submits through to the base toggle only while CustomInteractable is true, and
 * raises OnToggleClicked either way. The flag, the sound id and the state are held by a
 * CustomInteractabilityElement_core on the same owner, got or added at first use. A change of
 * value goes on to the ToggleIsOnGraphicsChangerBase_core components beside the toggle.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A toggle that can look off: a click then leaves it as it is, but is told.</summary>
public class CustomInteractabilityToggle_core : Toggle, ICustomInteractable
{
    public delegate void ToggleWithCustomInteractabilityEventHanlder();

    /// <summary>Raised on every click, also while the toggle looks off.</summary>
    public event ToggleWithCustomInteractabilityEventHanlder? OnToggleClicked;

    public int InactiveSoundId { get => Interactability.InactiveSoundId; set => Interactability.InactiveSoundId = value; }
    public bool CustomInteractable { get => Interactability.CustomInteractable; set => Interactability.CustomInteractable = value; }
    public CustomInteractabiltySelectionState CustomSelectionState => Interactability.CustomSelectionState;

    CustomInteractabilityElement_core Interactability => field ??= Owner.GetOrAdd<CustomInteractabilityElement_core>();

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (CustomInteractable)
            base.OnPointerClick(pointer);
        // Raised after the base has handled the click, so a listener that reads the toggle finds
        // it as the click left it.
        OnToggleClicked?.Invoke();
    }

    public override void OnSubmit(PointerEvent pointer)
    {
        if (CustomInteractable)
            base.OnSubmit(pointer);
        OnToggleClicked?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ValueChanged.Bind(ChangeGraphics);
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        Interactability.DoStateTransition(state, instant);
    }

    void ChangeGraphics(bool isOn)
    {
        // Looked up anew at each change, so a changer added later is reached too.
        foreach (var changer in Owner.Components.OfType<ToggleIsOnGraphicsChangerBase_core>())
            changer.ChangeGraphics(isOn);
    }
}
