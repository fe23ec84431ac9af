using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class CreatureCardViewsManager : Component
{
    public void Initialize(IReadOnlyList<IAdversityCard> cards, GameModel model, CreatureCardsLineView line, GraveyardView graveyard,
        VisualDataCollection visualData, CreatureCardUIAnimationController animations) { }
    public void Deinitialize() { }
    public void RequestRefresh() { }
    public void BlockForSeconds(float seconds) { }
    public CreatureCardView3D? GetCardViewById(AdversityCardId id) => null;
    public System.Numerics.Vector3 PositionForDialogView(AdversityCardId id) => default;
}
