/*
 * Resizes or hides an object when it is enabled on one of the listed platforms. An empty list
 * matches no platform, so the component then does nothing.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Gives its object another size on some platforms.</summary>
public sealed class ResizeElementOnPlatform_core : Component
{
    public enum ResizeType { WIDTH = 0, HEIGHT = 1 }

    public List<PlatformVerifier.PlatformType> platformsToResizeOn { get; set; } = [];
    public ResizeType resizeType { get; set; }
    public float width { get; set; }
    public float height { get; set; }

    protected override void OnEnabled()
    {
        // The width is written in both modes. With WIDTH, 300 and a current height of 80 give
        // (300, 80); with HEIGHT the height property replaces the 80.
        if (platformsToResizeOn.Contains(PlatformVerifier.CurrentPlatformType))
            Rect.SizeDelta = new Vector2(width, resizeType == ResizeType.WIDTH ? Rect.Height : height);
    }
}

/// <summary>Hides its object on some platforms.</summary>
public sealed class DisableGameObjectOnPlatform_core : Component
{
    public List<PlatformVerifier.PlatformType> platformsToDisableOn { get; set; } = [];

    protected override void OnEnabled()
    {
        // Runs at each enabling, so on a listed platform the object is switched off again whenever
        // something shows it.
        if (platformsToDisableOn.Contains(PlatformVerifier.CurrentPlatformType))
            Owner.SetActive(false);
    }
}
