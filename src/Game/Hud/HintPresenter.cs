using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class HintPresenter : Component
{
    public GameplayMasterController masterController = null!;
    
    public void OnGameStateChanged(GameModel model) { }
    public void OnCameraMoved(WorldPositionType position) { }
    public void OnShowWorldModeChanged() { }
    public void OnTryAction(ExpectedActionData_core? expected, PerformedActionData_core? performed, ActionStatus_core status) { }
    public void OnWarningTriggered(ActionStatus_core status) { }
    public void ShowHUD() { }
    public void HideHUD() { }
    public void Deinitialize() { }
}
