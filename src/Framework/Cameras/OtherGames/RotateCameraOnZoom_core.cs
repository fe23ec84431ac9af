/*
 * Derives the camera's tilt from its height. On creation it subscribes to the camera controller on
 * the same object, and each dimension change raised there sets the X angle. The angle for a height
 * can also be asked for without turning anything.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Tilts the camera on its object by its height.</summary>
public sealed class RotateCameraOnZoom_core : Component
{
    PerspectiveCameraController_core? cameraPositionController;

    /// <summary>Heights, and the angles at them.</summary>
    public float minZoom { get; set; } = -20;
    public float maxZoom { get; set; } = -5;
    public float rotationOnMinZoom { get; set; } = -30;
    public float rotationOnMaxZoom { get; set; } = -50;

    public float GetRotationForGivenHeight(float height)
    {
        // Heights past either limit take that limit's angle, and the curve flattens towards both
        // ends. With the defaults, height -16.25 gives share 0.75, eased to about 0.84, so about
        // -33 degrees.
        var share = Math.Clamp(1 - (height - minZoom) / (maxZoom - minZoom), 0, 1);
        return float.Lerp(rotationOnMaxZoom, rotationOnMinZoom, share * share * (3 - 2 * share));
    }

    public Vector3 GetEulerAnglesForHeight(float height) => Transform.Euler with { X = GetRotationForGivenHeight(height) };

    protected override void OnCreated()
    {
        cameraPositionController = Owner.Get<PerspectiveCameraController_core>();
        cameraPositionController?.OnCameraDimensionChanged += Tilt;
    }

    protected override void OnDestroyed() => cameraPositionController?.OnCameraDimensionChanged -= Tilt;

    void Tilt(CameraControllerBase_core controller, Vector3 position, float height) => Transform.Euler = GetEulerAnglesForHeight(height);
}
