using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows a control that looks off on the plate of those that are.</summary>
public class PlateCustomInteractabilityGraphics : CustomInteractabilityGraphicsChangerBase_core
{
    public override void DoStateTransition(CustomInteractabiltySelectionState state, bool instant)
    {
        var control = Owner.Get<Selectable>()!;
        if (customInteractableComponent is { CustomInteractable: false })
            control.Look?.Invoke(SelectionState.Disabled, control.HasFocus);
    }

    public override void RefreshCustomInteractabilityGraphics(bool customInteractable) =>
        Owner.Get<Selectable>()!.RefreshState(instant: true);
}
