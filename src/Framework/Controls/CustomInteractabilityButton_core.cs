/*
 * Joins a button to the CustomInteractabilityElement_core on its object, which holds the on/off
 * flag, the sound and the state. The button forwards its properties and state transitions there
 * and adds an event for changes of the flag.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A button that can look off and still be clicked.</summary>
public class CustomInteractabilityButton_core : Button, ICustomInteractable
{
    public delegate void OnCustomInteractabilityChangedDelegate_core(bool customInteractable);

    public event OnCustomInteractabilityChangedDelegate_core? OnCustomInteractabilityChanged;

    public int InactiveSoundId { get => Interactability.InactiveSoundId; set => Interactability.InactiveSoundId = value; }
    public bool CustomInteractable
    {
        get => Interactability.CustomInteractable;
        set
        {
            if (Interactability.CustomInteractable == value)
                return;
            Interactability.CustomInteractable = value;
            // Raised after the element has taken the value and told its graphics, so listeners
            // already read the new one.
            OnCustomInteractabilityChanged?.Invoke(value);
        }
    }

    public CustomInteractabiltySelectionState CustomSelectionState => Interactability.CustomSelectionState;

    /// <summary>
    /// Found or added on first use, so the properties work before any transition has run.
    /// </summary>
    CustomInteractabilityElement_core Interactability => field ??= Owner.GetOrAdd<CustomInteractabilityElement_core>();

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        Interactability.DoStateTransition(state, instant);
    }
}
