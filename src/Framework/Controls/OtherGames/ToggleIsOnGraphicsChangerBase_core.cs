using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows on a toggle whether it is on.</summary>
public abstract class ToggleIsOnGraphicsChangerBase_core : Component
{
    public abstract void ChangeGraphics(bool isOn);
}
