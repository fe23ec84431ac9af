using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Fades parts of the interface out, and in again when nobody wants them out of sight any more.</summary>
public class HUDFadeHelper : Component
{
    /// <summary>The menu can be opened over the end of a game, which hides the interface as well.</summary>
    int _hiders;

    public List<CanvasGroup> _canvasesToFace { get; } = [];

    public void ShowHUD()
    {
        if (--_hiders == 0)
            Fade(1);
    }

    public void HideHUD()
    {
        _hiders++;
        Fade(0);
    }

    void Fade(float alpha)
    {
        foreach (var canvas in _canvasesToFace)
            canvas.FadeTo(alpha, AnimationsConsts_core.QuickFadeAnimationDuration);
    }
}

/// <summary>Parts that only the menu hides.</summary>
public sealed class HideUIHelper : HUDFadeHelper;
