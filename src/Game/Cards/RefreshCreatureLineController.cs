using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class RefreshCreatureLineController : Component
{
    public event Action? EventShouldRefreshCreatureLine;
    
    public void Activate(Component lineHolder) { }
    public void ExecuteNextStep(bool useLongDelay) { }
    public void Deactivate() { }
}
