using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class ConfirmEndPhaseView : Component
{
    public event Action? EventEndPhaseClicked;
    public event Action? EventReturnToDefaultPositionClicked;
    
    public bool NeedToSelectSthBeforeConfirm { get; set; }
    
    public void Refresh(bool isDefaultPosition, WorldPositionType position, GameModel model) { }
}
