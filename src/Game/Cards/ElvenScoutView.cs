using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The cards on top of the deck can be put in another order.</summary>
public sealed class ElvenScoutView : BaseScoutView
{
    const int Places = 4;

    List<IAdversityCard> _adversityCards = [];

    /// <summary>In the order that the player gave them.</summary>
    public List<IAdversityCard> AdversityCards => [.. _adversityCards];

    public static ElvenScoutView Build(SceneObject parent) =>
        Build<ElvenScoutView>(parent, "Elven scout", view => BuildSlots(view, 0, Places));

    public void Setup(IReadOnlyList<IAdversityCard> cards)
    {
        Setup();
        _adversityCards = [.. cards];
        // The deck may hold fewer.
        for (var i = 0; i < Places; i++)
            SlotViews[i].Owner.SetActive(i < cards.Count);
        ShowCards(cards);
        SlotViews[0].Subtitle = Texts.Game.Scout1stTop;
        SlotViews[1].Subtitle = Texts.Game.Scout2ndTop;
        SlotViews[2].Subtitle = Texts.Game.Scout3rdTop;
        SlotViews[3].Subtitle = Texts.Game.Scout4thTop;
    }

    protected override void MoveCardToPosition(IAdversityCard? card, int slotIndex)
    {
        if (card == null)
            return;
        _adversityCards[slotIndex] = card;
        Glide(card, slotIndex);
    }

    protected override int GetSlotIndex(IAdversityCard card) => _adversityCards.IndexOf(card);
    protected override IAdversityCard? CardAtSlot(int slotIndex) => _adversityCards.ElementAtOrDefault(slotIndex);

    /// <summary>The cards that are passed make room at once. A quick hand passes several in a frame.</summary>
    protected override void OnCardDrag(IAdversityCard card, PointerEvent pointer)
    {
        if (FindCardView(card) is not { } view)
            return;
        ChangeCardViewPosition(view, pointer);
        var slot = GetSlotIndexAt(view);
        if (CardAtSlot(slot) == null)
            return;
        for (var free = GetSlotIndex(card); free != slot;)
        {
            var next = free + Math.Sign(slot - free);
            MoveCardToPosition(CardAtSlot(next), free);
            free = next;
        }
        _adversityCards[slot] = card;
    }

    protected override void OnCardEndDrag(IAdversityCard card, PointerEvent pointer) => Glide(card, GetSlotIndex(card));
}
