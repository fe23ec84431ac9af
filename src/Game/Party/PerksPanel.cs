using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class PerksPanel : Component
{
    public void Initialize(PerkVisualDataSet perks) { }
    public void Deinitialize() { }
    public void OnGameStateChanged(GameModel model) { }
}
