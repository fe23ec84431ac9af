/*
 * Writes the world corners of a mask into the particles' material, at creation, in SetupMask and
 * whenever the followed scroll view reports a change. A scrollView assigned after creation is
 * listened to only once SetupMask runs.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Keeps particles inside a window of the interface, also while that is scrolled.</summary>
public sealed class ParticleMask_core : Component
{
    ScrollView? _followed;

    public RectMask? mask { get; set; }
    public ScrollView? scrollView { get; set; }

    /// <summary>What the particles are drawn with.</summary>
    public Material? material { get; set; }

    public void SetupMask(RectMask mask, ScrollView? scrollView)
    {
        (this.mask, this.scrollView) = (mask, scrollView);
        Follow();
    }

    protected override void OnCreated() => Follow();
    protected override void OnDestroyed() => _followed?.ValueChanged.Remove(Clip);

    void Follow()
    {
        // The old view is let go first, or it would go on calling Clip after another has taken its
        // place.
        _followed?.ValueChanged.Remove(Clip);
        _followed = scrollView;
        _followed?.ValueChanged.Add(Clip);
        Clip(default);
    }

    void Clip(Vector2 _)
    {
        if (mask == null || material == null)
            return;
        var (low, high) = (mask.Rect.ToWorld(0, 0), mask.Rect.ToWorld(1, 1));
        material.Values["_ClipRect"] = new Vector4(low.X, low.Y, high.X, high.Y);
        material.Values["_UseClipRect"] = Vector4.One;
    }
}
