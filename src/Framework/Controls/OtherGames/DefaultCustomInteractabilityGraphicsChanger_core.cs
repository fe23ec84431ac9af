/*
 * Colours the graphics below the owner from the colour block of the Selectable beside it. Both are
 * looked up at first use and kept, so graphics added later stay untinted.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Tints everything on a control with the colours of its states.</summary>
public class DefaultCustomInteractabilityGraphicsChanger_core : CustomInteractabilityGraphicsChangerBase_core
{
    Selectable selectable => field ??= Owner.Get<Selectable>()!;
    List<Graphic> graphics => field ??= Owner.GetAllInChildren<Graphic>(inactive: true);

    /// <summary>
    /// The flag outranks the state: while it is false, even a transition to Normal tints as
    /// Disabled.
    /// </summary>
    public override void DoStateTransition(CustomInteractabiltySelectionState state, bool instant) =>
        Tint(customInteractableComponent is { CustomInteractable: false } ? CustomInteractabiltySelectionState.Disabled : state, instant);

    /// <summary>
    /// Flag and state are read from the component and not from the argument, so they must be up to
    /// date before this is called.
    /// </summary>
    public override void RefreshCustomInteractabilityGraphics(bool customInteractable) =>
        DoStateTransition(customInteractableComponent?.CustomSelectionState ?? CustomInteractabiltySelectionState.Normal, instant: true);

    /// <summary>
    /// The cast goes by number, so both enums must give the same value to the same state.
    /// </summary>
    protected void Tint(CustomInteractabiltySelectionState state, bool instant) =>
        GraphicsTint.Show(graphics, selectable.ColourBlock, (SelectionState)state, instant);
}
