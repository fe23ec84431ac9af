using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class PickNextLocationView : Component
{
    public Action<LocationCard>? EventLocationCardClicked;
    
    public LocationCard? SelectedLocationCard { get; set; }
    
    public void Initialize(LocationsCardsVisualDataSet visualData) { }
    public void Setup(LocationCard current, IReadOnlyList<LocationCard> cards) { }
    public void Open() { }
    public void Close() { }
    public LocationCard? GetLocationCardWithFocus() => null;
}
