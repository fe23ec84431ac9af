using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class CampView : Component
{
    public Action<CampPlaceType, int>? EventCampPlaceClicked;
    public Func<Dice, CampPlaceType, int, bool>? OnDiceDroppedOnCampPlaceListener;
    public ICampManager? campManager;
    public IViewsStateProvider? viewsStateProvider;
    public CampPlaceType selectedCampPlaceType;
    
    public void Reset() { }
    public void RequestRefresh() { }
    public void OnGameStateChanged(GameModel model) { }
    public void EnterSelectableComponentUI() { }
    public void EnterRunesSelectableComponentUI() { }
    public CampPlaceView? GetCampPlaceView(CampPlaceType type) => null;
    public CampPlaceType GetCampPlaceWithFocus(out int slot)
    {
        slot = -1;
        return CampPlaceType.Invalid;
    }
}
