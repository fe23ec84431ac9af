using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class CreatureCardView3D : Component
{
    public AdversityCardView CardView { get; set; } = null!;
    
    public IAnimationSequenceElement_core GetDamageAnimation(int damage) => new EmptyASE_core();
    public IAnimationSequenceElement_core GetDefeatedAnimation() => new EmptyASE_core();
    public IAnimationSequenceElement_core GetPowerActivationAnimation(PowerTiming timing) => new EmptyASE_core();
}
