using Movra.ControllersAndViews;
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
        blackBackgroundCanvasGroup.FadeTo(1, AnimationConsts.LocationBackgroundAppearDuration);
        mainViewCanvasGroup.FadeTo(1, fadeInDuration);
    }

    public void Hide()
    {
        blackBackgroundCanvasGroup.FadeTo(0, AnimationConsts.LocationFadeOut).OnComplete(() =>
        {
            blackBackgroundView.SetActive(false);
            _cameraCanvasHelper?.ResetDistance(blackBackgroundView);
        });
        mainViewCanvasGroup.FadeTo(0, AnimationConsts.LocationFadeOut).OnComplete(() => mainView.SetActive(false));
    }
}
