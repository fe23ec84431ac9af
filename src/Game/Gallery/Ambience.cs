/*
 * Puts the camp's idle animations on a board, with buttons that start or stop them singly or
 * together. The owl's own animation and the embers go through Play, the startled owl is a sequence
 * of two puppet animations, and the animation manager handles the whole board. The steps at the
 * end run through the same calls and wait on the owl's completion event and on the sequence.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>What moves in the camp by itself, each when it is asked to.</summary>
static class Ambience
{
    /// <summary>
    /// Joins both flags, so that one call to the manager reaches animations of either type.
    /// </summary>
    const BoardAnimationType Everything = BoardAnimationType.OnBoard | BoardAnimationType.OnBoardCanPause;

    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.ZoomOut, BoardView.Watch, BoardView.Camp);
        var manager = OnTheBoard.Find<BoardAnimationManager_core>();
        var owl = OnTheBoard.Find<Owl>();
        OnTheBoard.AddButton(panel, "The owl looks", () => Play(owl));
        var puppet = owl.Owner.Get<Puppet>();
        var startled = AnimationSequenceCreator_core.Create(ASECreator_core.Create(puppet, 1, "Blink"))!;
        // Ruffle is chained to the end of Blink, so the two follow each other and do not overlap.
        startled.AddAfterPreviousASEOnFinished(ASECreator_core.Create(puppet, 2, "Ruffle"));
        OnTheBoard.AddButton(panel, "The owl is startled", () => startled.Play());
        OnTheBoard.AddButton(panel, "A log cracks", () => Play(OnTheBoard.Find<BurstOfEmbers>()));
        OnTheBoard.AddButton(panel, "All at once", () => manager.startAnimations(Everything));
        OnTheBoard.AddButton(panel, "All rest", () => manager.stopAnimations(Everything));

        // It may be woken again as soon as it rests.
        var hasLooked = false;
        // Any completed main animation of the owl sets this, and nothing clears it, so it can
        // serve as a condition only once.
        owl.OnMainAnimationCompleted += _ => hasLooked = true;
        Steps.On(stage)
            .Do("let all rest", () => manager.stopAnimations(Everything))
            .Do("wake the owl", () => Play(owl))
            .Until("it has looked round", () => hasLooked)
            .Do("startle it", () => startled.Play())
            .Until("its feathers lie smooth again", () => !startled.IsAnimating)
            .Do("wake everything", () => manager.startAnimations(Everything));

        static void Play(IBoardAnimation animation) => animation.SwitchMainAnimationToState(AnimationState.On);
    }
}
