using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public abstract class BaseScoutView : Component
{
    public void Initialize(CreatureCardVisualDataSet visualData) { }
    public void TryOpen() { }
    public void TryClose() { }
    public void OnSelectButtonClicked() { }
    public void OnBackButtonClicked() { }
}
