using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class LocationSpecialActionPresenter : Component
{
    public void Initialize(LocationCardsVisualDataSet locations, GameplayMasterController masterController) { }
    public void OnGameStateChanged(GameModel model) { }
    public void OnShowWorldModeChanged() { }
    public void Deinitialize() { }
}
