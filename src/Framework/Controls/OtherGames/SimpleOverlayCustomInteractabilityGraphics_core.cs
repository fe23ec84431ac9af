using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lays a veil over a control that looks off; below it the control goes on showing its states.</summary>
public class SimpleOverlayCustomInteractabilityGraphics_core : DefaultCustomInteractabilityGraphicsChanger_core
{
    const float fadeDuration = 0.1f;

    public CanvasGroup overlay { get; set; } = null!;

    public override void DoStateTransition(CustomInteractabiltySelectionState state, bool instant) => Tint(state, instant);

    public override void RefreshCustomInteractabilityGraphics(bool customInteractable)
    {
        overlay.Owner.SetActive(true);
        overlay.FadeTo(customInteractable ? 0 : 1, fadeDuration).OnComplete(() => overlay.Owner.SetActive(!customInteractable)).Real = true;
    }
}
