using Movra.Runtime;

namespace Movra.Game;

/// <summary>Fades parts of the interface out and in again.</summary>
public class HUDFadeHelper : Component
{
    const float FadeDuration = 0.4f;

    public List<CanvasGroup> _canvasesToFace { get; } = [];

    public void ShowHUD() => Fade(1);
    public void HideHUD() => Fade(0);

    void Fade(float alpha)
    {
        foreach (var canvas in _canvasesToFace)
            Tween.To(() => canvas.Alpha, value => canvas.Alpha = value, alpha, FadeDuration, canvas);
    }
}

/// <summary>A second group of parts, which fade by themselves.</summary>
public sealed class HideUIHelper : HUDFadeHelper;
