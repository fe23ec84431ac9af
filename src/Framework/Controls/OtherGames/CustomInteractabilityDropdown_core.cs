/*
 * Leaves what concerns looking off to a CustomInteractabilityElement_core on the same owner, which
 * is fetched, or added if absent, at first use. Each state transition goes to the base dropdown
 * first and to that element second, so the element acts on what the base has set.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A dropdown that can look off and still opens.</summary>
public class CustomInteractabilityDropdown_core : Dropdown, ICustomInteractable
{
    public int InactiveSoundId { get => Interactability.InactiveSoundId; set => Interactability.InactiveSoundId = value; }
    public bool CustomInteractable { get => Interactability.CustomInteractable; set => Interactability.CustomInteractable = value; }
    public CustomInteractabiltySelectionState CustomSelectionState => Interactability.CustomSelectionState;

    CustomInteractabilityElement_core Interactability => field ??= Owner.GetOrAdd<CustomInteractabilityElement_core>();

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        Interactability.DoStateTransition(state, instant);
    }
}
