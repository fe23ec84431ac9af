using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Something on the screen that a tutorial turns on and off.</summary>
public abstract class ATutorialVisualElement_core : Component
{
    public abstract void Enable(bool animated);
    public abstract void Disable(bool animated);
}
