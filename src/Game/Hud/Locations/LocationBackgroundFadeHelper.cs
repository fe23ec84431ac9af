using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Fades the picture of a location in over the board, the dark before it first.</summary>
public sealed class LocationBackgroundFadeHelper(SceneObject blackBackgroundView, CanvasGroup blackBackgroundCanvasGroup,
    SceneObject mainView, CanvasGroup mainViewCanvasGroup, float fadeInDuration)
{
    readonly CameraCanvasHelper? _cameraCanvasHelper = blackBackgroundView.GetInParents<CameraCanvasHelper>();

    public void Show()
    {
        _cameraCanvasHelper?.SimulateOverlay(blackBackgroundView);
        blackBackgroundView.SetActive(true);
        mainView.SetActive(true);
        Fade(blackBackgroundCanvasGroup, 1, AnimationConsts.LocationBackgroundAppearDuration);
        Fade(mainViewCanvasGroup, 1, fadeInDuration);
    }

    public void Hide()
    {
        Fade(blackBackgroundCanvasGroup, 0, AnimationConsts.LocationFadeOut).OnComplete(() =>
        {
            blackBackgroundView.SetActive(false);
            _cameraCanvasHelper?.ResetDistance(blackBackgroundView);
        });
        Fade(mainViewCanvasGroup, 0, AnimationConsts.LocationFadeOut).OnComplete(() => mainView.SetActive(false));
    }

    static Tween Fade(CanvasGroup group, float alpha, float seconds)
    {
        Tweens.Kill(group);
        return Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, seconds, group);
    }
}
