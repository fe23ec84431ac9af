using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;

namespace Movra.Game.View.CreatureCards;

public sealed partial class AdversityCardView
{
    public DiceOnBoard? GetStolenDiceView() => null;
    public IAnimationSequenceElement_core GetDamageAnimation(int damage) => new EmptyASE_core();
    public IAnimationSequenceElement_core GetDefeatedAnimation() => new EmptyASE_core();
    public IAnimationSequenceElement_core GetPowerActivationAnimation(PowerTiming timing) => new EmptyASE_core();
}
