using Movra.Runtime;

namespace Movra.Game;

/// <summary>Lets the camera of the interface show a canvas.</summary>
public sealed class AttachUICameraToCanvas : Component
{
    public Canvas _canvas { get; set; } = null!;

    [Inject]
    public void InjectInitialize(ICameraService cameraService) => _canvas.Camera = cameraService.UICamera;
}
