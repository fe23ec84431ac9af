using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class GameStatusPresenter : Component
{
    public bool IsBlockedByTutorial { get; set; }
    public bool hasFocus;
    
    public void Initialize(LocationCardsVisualDataSet locations, CreatureCardVisualDataSet creatures, ViewControllerManager views) { }
    public void OnGameStateChanged(GameModel model) { }
    public void OnCameraMoved(WorldPositionType position) { }
    public void OnShowWorldModeChanged() { }
    public void OnPauseMenuOpened() { }
    public void OnAnythingClicked() { }
    public void OnRightStickDirectionSelected(NavigationDirection direction) { }
}
