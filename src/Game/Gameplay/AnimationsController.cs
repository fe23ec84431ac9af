using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Shows what came of an action, one thing after the other.</summary>
public class AnimationsController : Component
{
    public event Action? EventAnimationSequenceFinished;

    public bool IsAnimating { get; set; }

    public void PlayAnimations(GameModel gameModel, List<TimelineElement_core> lastDoneTimelineElements) =>
        EventAnimationSequenceFinished?.Invoke();

    /// <summary>Rolls the dice on the board. Whoever asked for it plays it and then acts.</summary>
    public IAnimationSequenceElement_core GetRollDicesAnimation(IReadOnlyList<Dice> dices) => new EmptyASE_core();
}
