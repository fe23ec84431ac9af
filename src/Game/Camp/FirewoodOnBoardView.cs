using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class FirewoodOnBoardView : Component
{
    public void Initialize(Firewood firewood) { }
    public void Deinitialize() { }
    public IAnimationSequenceElement_core ChangeFireAnimation(Firewood firewood, int difference) => new EmptyASE_core();
}
