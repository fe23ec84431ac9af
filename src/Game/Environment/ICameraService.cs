using Movra.Runtime;

namespace Movra.Game;

/// <summary>Moves the camera between the places of the board.</summary>
public interface ICameraService
{
    WorldPositionType CurrentWorldPosition { get; set; }

    /// <summary>Whether the camera is still on its way there.</summary>
    bool IsMoving { get; }

    /// <summary>Shows the canvases of the interface.</summary>
    Camera UICamera { get; }

    /// <summary>How far the line of creatures is scrolled; the camera of the watch follows.</summary>
    float LineScrollProgress { set; }
}
