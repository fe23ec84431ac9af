using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Fades a view in and out, and switches it off while it can't be seen.</summary>
public sealed class FadeHelper
{
    readonly CanvasGroup _canvasGroup;
    readonly SceneObject _view;
    readonly float _fadeDuration;
    bool _isVisible;

    public FadeHelper(CanvasGroup canvasGroup, SceneObject view, float fadeDuration)
    {
        (_canvasGroup, _view, _fadeDuration) = (canvasGroup, view, fadeDuration);
        canvasGroup.Alpha = 0;
        view.SetActive(false);
    }

    public void FadeIn()
    {
        if (_isVisible)
            return;
        _isVisible = true;
        _view.SetActive(true);
        _canvasGroup.Alpha = 0;
        _canvasGroup.FadeTo(1, _fadeDuration);
    }

    /// <param name="onComplete">Isn't called when there was nothing to see.</param>
    public void FadeOut(Action? onComplete = null)
    {
        if (!_isVisible)
            return;
        _isVisible = false;
        _canvasGroup.FadeTo(0, _fadeDuration).OnComplete(() =>
        {
            _view.SetActive(false);
            onComplete?.Invoke();
        });
    }

    public void SetActive(bool active)
    {
        if (active)
            FadeIn();
        else
            FadeOut();
    }
}
