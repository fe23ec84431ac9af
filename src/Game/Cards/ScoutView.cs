using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class ScoutView : BaseScoutView
{
    public void Setup(IReadOnlyList<IAdversityCard> cards) { }
    public List<AdversityCardId> GetAdversityCardIdsToTop() => [];
    public List<AdversityCardId> GetAdversityCardIdsToBottom() => [];
}
