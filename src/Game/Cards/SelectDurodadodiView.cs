using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class SelectDurodadodiView : Component
{
    public AdversityCardId SelectedCreatureCardId => AdversityCardId.NoId;
    
    public void Initialize(CreatureCardVisualDataSet visualData, IReadOnlyList<IAdversityCard> cards) { }
    public void TryOpen(IReadOnlyList<CreatureCard> cards) { }
    public void TryClose() { }
    public void SelectCardWithFocus() { }
    public void RefreshSelectableComponentUIs() { }
    public void EnterFirstSelectableComponentUI() { }
}
