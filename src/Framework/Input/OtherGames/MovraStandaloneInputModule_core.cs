using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows others the pointers of the interface, as its events see them.</summary>
public sealed class MovraStandaloneInputModule_core : Component
{
    /// <summary>The mouse, or the finger that stands for it.</summary>
    public PointerEvent? GetPointerData() => EventSystem.Pointer();

    /// <param name="id">Below 0 for the buttons of the mouse, from 0 on for fingers.</param>
    public PointerEvent? GetPointerData(int id) => EventSystem.Pointer(id);
}
