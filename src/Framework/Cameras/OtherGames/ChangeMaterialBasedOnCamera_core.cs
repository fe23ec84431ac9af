/*
 * Connects subclasses to the drag and zoom events of a camera controller while the component is
 * enabled, and lets them write numbers into a material.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Changes how a thing is drawn while the camera moves over the board.</summary>
public abstract class ChangeMaterialBasedOnCamera_core : Component
{
    public Material? material { get; set; }
    public CameraControllerBase_core? cameraControllerBase { get; set; }

    protected abstract void onCameraDragged(CameraControllerBase_core controller);
    protected abstract void onCameraZoomChanged(CameraControllerBase_core controller);

    protected void setMaterialProperty(string property, float value)
    {
        // The number fills all four components: 0.5 becomes (0.5, 0.5, 0.5, 0.5).
        if (!string.IsNullOrEmpty(property))
            material?.Values[property] = new Vector4(value);
    }

    protected override void OnEnabled()
    {
        // The controller has to be set by now and stay the same until OnDisabled, which
        // unsubscribes from the one set then.
        cameraControllerBase?.OnCameraDragged += onCameraDragged;
        cameraControllerBase?.OnCameraZoomChanged += onCameraZoomChanged;
    }

    protected override void OnDisabled()
    {
        cameraControllerBase?.OnCameraDragged -= onCameraDragged;
        cameraControllerBase?.OnCameraZoomChanged -= onCameraZoomChanged;
    }
}
