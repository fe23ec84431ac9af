using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class FirewoodOnBoardView : Component
{
    public void Initialize(IFirewood firewood) { }
    public void Deinitialize() { }
    public IAnimationSequenceElement_core ChangeFireAnimation(IFirewood firewood, int difference) => new EmptyASE_core();
}
