using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public abstract class DiceOnBoardTemplate : Component
{
    /// <summary>Lets this die fly from the place of another one to its own.</summary>
    public IAnimationSequenceElement_core GetMoveDiceAnimation(IDiceOnBoard source, bool inverseRotation, Ease? ease = null) => new EmptyASE_core();
}
