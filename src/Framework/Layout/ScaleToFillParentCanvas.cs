/*
 * Looks up the canvas above it, fills it at the start and again at the end of the frame, and
 * follows later changes of size. The canvas manager's event brings the new reference resolution
 * along, while the stretching parent's event has the canvas measured again; both end in
 * refreshScale.
 */
using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Scales a background evenly until it covers its canvas.</summary>
public sealed class ScaleToFillParentCanvas : Component
{
    Canvas? parentCanvas;
    MainCanvasManager? mainCanvasManager;
    StretchToScreenEdge? stretchToScreenEdge;

    /// <summary>A little more than needed, so that no edge shows.</summary>
    public float margin { get; set; } = 0.01f;

    public bool InitialFillIsDone { get; private set; }

    /// <summary>Goes on when it is hidden meanwhile: the loading screen waits for it.</summary>
    protected override void OnStarted() => Routines.Run(Begin());

    protected override void OnDestroyed()
    {
        mainCanvasManager?.OnMainCanvasReferenceResolutionChanged -= FillResolution;
        stretchToScreenEdge?.OnStretched -= FillAgain;
    }

    IEnumerator Begin()
    {
        parentCanvas = Owner.GetInParents<Canvas>();
        mainCanvasManager = parentCanvas?.Owner.Get<MainCanvasManager>();
        stretchToScreenEdge = Owner.GetInParents<StretchToScreenEdge>();
        mainCanvasManager?.OnMainCanvasReferenceResolutionChanged += FillResolution;
        stretchToScreenEdge?.OnStretched += FillAgain;
        Fill();
        yield return Wait.EndOfFrame;
        // The routine doesn't stop with the component, which may have been destroyed during the
        // wait.
        if (!this.Exists())
            yield break;
        Fill();
        InitialFillIsDone = true;
    }

    void FillAgain(StretchToScreenEdge sender) => Fill();
    void FillResolution(MainCanvasManager sender) => refreshScale(sender.ReferenceResolution);

    void Fill()
    {
        if (parentCanvas.Exists())
            refreshScale(parentCanvas.Rect.Size);
    }

    /// <summary>
    /// The larger ratio covers both directions: a 1000 by 1000 picture on a 1920 by 1080 canvas
    /// gets 1.92 + 0.01 = 1.93.
    /// </summary>
    void refreshScale(Vector2 parent) =>
        Transform.LocalScale = new Vector3(margin + MathF.Max(parent.X / Rect.Width, parent.Y / Rect.Height));
}
