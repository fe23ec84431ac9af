/*
 * Base for components that redraw a control when its state or its on/off look changes.
 * CustomInteractabilityElement_core calls the two abstract methods; subclasses can reach the
 * control itself through customInteractableComponent.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows on a control whether it looks on or off.</summary>
public abstract class CustomInteractabilityGraphicsChangerBase_core : Component
{
    ICustomInteractable? cachedCustomInteractableComponent;

    protected ICustomInteractable? customInteractableComponent
    {
        get
        {
            // Only a found component is kept. While there is none, each read searches and logs
            // again, and callers must handle null.
            cachedCustomInteractableComponent ??= Owner.Get<ICustomInteractable>();
            if (cachedCustomInteractableComponent == null)
                DebugLogger_core.Log("Couldn't find custom interactable component");
            return cachedCustomInteractableComponent;
        }
    }

    public abstract void DoStateTransition(CustomInteractabiltySelectionState state, bool instant);
    public abstract void RefreshCustomInteractabilityGraphics(bool customInteractable);
    public virtual void RequestRefreshOfGraphics() { }
}
