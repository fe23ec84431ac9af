using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class ClosePanelPresenter : Component
{
    public bool IsShown => false;
    
    public void OnGameStateChanged(GameModel model) { }
    public void OnCameraMoved(WorldPositionType position) { }
    public void OnShowWorldModeChanged() { }
}
