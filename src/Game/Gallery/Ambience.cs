using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>What moves in the camp by itself, each when it is asked to.</summary>
static class Ambience
{
    const BoardAnimationType Everything = BoardAnimationType.OnBoard | BoardAnimationType.OnBoardCanPause;

    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.ZoomOut, BoardView.Watch, BoardView.Camp);
        var manager = OnTheBoard.Find<BoardAnimationManager_core>();
        var owl = OnTheBoard.Find<Owl>();
        OnTheBoard.AddButton(panel, "The owl looks", () => Play(owl));
        OnTheBoard.AddButton(panel, "A log cracks", () => Play(OnTheBoard.Find<BurstOfEmbers>()));
        OnTheBoard.AddButton(panel, "All at once", () => manager.startAnimations(Everything));
        OnTheBoard.AddButton(panel, "All rest", () => manager.stopAnimations(Everything));

        // It may be woken again as soon as it rests.
        var hasLooked = false;
        owl.OnMainAnimationCompleted += _ => hasLooked = true;
        Steps.On(stage)
            .Do("let all rest", () => manager.stopAnimations(Everything))
            .Do("wake the owl", () => Play(owl))
            .Until("it has looked round", () => hasLooked)
            .Do("wake everything", () => manager.startAnimations(Everything));

        static void Play(IBoardAnimation animation) => animation.SwitchMainAnimationToState(AnimationState.On);
    }
}
