/*
 * Fades an ink ground with an animated flame over the window and holds it there while scenes are
 * exchanged. A scene loader runs ShowLoadingScreen, then FillLoadingPercentage with its scene
 * operation, then HideLoadingScreen, and waits for each. The canvas group carries both the fade
 * and the blocking of clicks.
 */
using System.Collections;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Covers the window and takes all clicks while one scene gives way to another.</summary>
public sealed class LoadingSceneView_core : Component
{
    const float FadeTime = AnimationsConsts_core.QuickFadeAnimationDuration;
    const float FlameSize = 150;
    const int FlameFrames = 12, FramesPerSecond = 10, AboveEverything = 1000;

    CanvasGroup canvasGroup = null!;
    Image _flame = null!;

    /// <summary>
    /// True from the start of showing until hiding is over, both fades included.
    /// </summary>
    public bool IsVisible { get; set; }

    /// <summary>Ink with a flame in the middle, below everything that the scene loader keeps.</summary>
    public static LoadingSceneView_core Build(SceneObject loader)
    {
        var screen = Ui.Screen("Loading", AboveEverything);
        screen.Transform.SetParent(loader.Transform, keepWorld: false);
        var ground = Ui.Node(screen, "Ground");
        ground.Add<Image>(image => image.Colour = Colours.Ink);
        var flame = Ui.Node(screen, "Flame");
        flame.Rect.Place(0.5f, 0.5f, 0, 0, FlameSize, FlameSize);
        var picture = flame.Add<Image>(image => image.Sprite = Sprites.Get("UI/Loading1"));
        var group = screen.Add<CanvasGroup>(it => (it.Alpha, it.BlocksPointer) = (0, false));
        screen.SetActive(false);
        return screen.Add<LoadingSceneView_core>(it => (it.canvasGroup, it._flame) = (group, picture));
    }

    public IEnumerator ShowLoadingScreen()
    {
        // Clicks are taken before the fade starts, and each call begins at alpha 0 again, even if
        // the view was already up.
        Owner.SetActive(true);
        IsVisible = true;
        (canvasGroup.BlocksPointer, canvasGroup.Interactable, canvasGroup.Alpha) = (true, true, 0);
        yield return Fade(1);
        yield return Wait.EndOfFrame;
    }

    public IEnumerator HideLoadingScreen()
    {
        yield return Fade(0);
        yield return Wait.EndOfFrame;
        // Clicks stay blocked until the view has faded out; IsVisible then holds for another
        // FadeTime.
        canvasGroup.BlocksPointer = false;
        yield return Wait.RealSeconds(FadeTime);
        IsVisible = false;
        Owner.SetActive(false);
    }

    /// <summary>Waits until the scene stands and has been seen by everybody once.</summary>
    public IEnumerator FillLoadingPercentage(SceneOperation? operation)
    {
        // Null or a finished operation goes straight to the wait for the end of the frame.
        if (operation is { Done: false })
            yield return operation;
        yield return Wait.EndOfFrame;
    }

    /// <summary>
    /// At 2.35 seconds this gives 23 % 12 + 1 = 12, so Loading12 is shown; the pictures 1 to 12
    /// repeat every 1.2 seconds.
    /// </summary>
    protected override void OnUpdate() =>
        _flame.Sprite = Sprites.Get($"UI/Loading{(int)(Time.RealNow * FramesPerSecond) % FlameFrames + 1}");

    Tween Fade(float alpha) => canvasGroup.FadeWindowTo(alpha, FadeTime);
}
