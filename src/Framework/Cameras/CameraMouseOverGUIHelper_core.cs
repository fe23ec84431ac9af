using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Knows whether the mouse is over the interface. It looks once a frame, however often it is asked.</summary>
public sealed class CameraMouseOverGUIHelper_core
{
    bool? isPointerOverUI;

    public bool IsMouseOverUI() => isPointerOverUI ??= IsOverUI(EventSystem.UnderPointer);

    /// <summary>To be called after every frame.</summary>
    public void ClearValues() => isPointerOverUI = null;

    /// <summary>Cards that lie on the board are no part of the interface.</summary>
    public static bool IsOverUI(IReadOnlyList<PointerHit> hits) => hits is [{ IsInterface: true, Thing: { } thing }, ..]
        && Canvas.Of(thing.Transform) is { Root.Kind: not CanvasKind.World };
}
