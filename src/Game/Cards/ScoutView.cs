using System.Numerics;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The two cards on top of the deck can go back to its top, or to its bottom.</summary>
public sealed class ScoutView : BaseScoutView
{
    const int PlacesOfAnEnd = 2;

    readonly IAdversityCard?[] _topCards = new IAdversityCard?[PlacesOfAnEnd], _bottomCards = new IAdversityCard?[PlacesOfAnEnd];

    public static ScoutView Build(SceneObject parent) => Build<ScoutView>(parent, "Scout ahead", BuildSlots);

    public void Setup(IReadOnlyList<IAdversityCard> cards)
    {
        Setup();
        for (var i = 0; i < PlacesOfAnEnd; i++)
            (_topCards[i], _bottomCards[i]) = (cards.ElementAtOrDefault(i), null);
        ShowCards([.. cards.Take(PlacesOfAnEnd)]);
        SlotViews[0].Subtitle = Texts.Game.Scout1stTop;
        SlotViews[1].Subtitle = Texts.Game.Scout2ndTop;
        SlotViews[2].Subtitle = Texts.Game.Scout1BeforeLast;
        SlotViews[3].Subtitle = Texts.Game.ScoutLast;
    }

    public MovraList_core<AdversityCardId> GetAdversityCardIdsToTop() => IdsOf(_topCards);
    public MovraList_core<AdversityCardId> GetAdversityCardIdsToBottom() => IdsOf(_bottomCards);

    protected override void MoveCardToPosition(IAdversityCard? card, int slotIndex)
    {
        if (card != null && GetSlotIndex(card) is >= 0 and var before)
            EntryOf(before) = null;
        EntryOf(slotIndex) = card;
        if (card != null)
            Glide(card, slotIndex);
    }

    protected override int GetSlotIndex(IAdversityCard card)
    {
        for (var i = 0; i < SlotViews.Count; i++)
            if (EntryOf(i) == card)
                return i;
        return -1;
    }

    protected override IAdversityCard? CardAtSlot(int slotIndex) =>
        slotIndex >= 0 && slotIndex < SlotViews.Count ? EntryOf(slotIndex) : null;

    protected override void OnCardDrag(IAdversityCard card, PointerEvent pointer)
    {
        if (FindCardView(card) is { } view)
            ChangeCardViewPosition(view, pointer);
    }

    protected override void OnCardEndDrag(IAdversityCard card, PointerEvent pointer)
    {
        if (FindCardView(card) is not { } view)
            return;
        if (GetSlotIndexAt(view) is >= 0 and var slot)
        {
            FxSingleton_core.Instance.PlayFx(SoundType_core.Click);
            var (before, other) = (GetSlotIndex(card), CardAtSlot(slot));
            if (other != card)
                MoveCardToPosition(other, before);
            MoveCardToPosition(card, slot);
        }
        FxSingleton_core.Instance.PlayFx(SoundType_core.InactiveClick);
        Glide(card, GetSlotIndex(card));
    }

    ref IAdversityCard? EntryOf(int slot) => ref slot < PlacesOfAnEnd ? ref _topCards[slot] : ref _bottomCards[slot - PlacesOfAnEnd];

    static MovraList_core<AdversityCardId> IdsOf(IAdversityCard?[] cards) => new(cards.OfType<IAdversityCard>().Select(card => card.Id).ToList());

    /// <summary>The deck lies in the middle, its top at the left, its bottom at the right.</summary>
    static IReadOnlyList<CardSlotView> BuildSlots(SceneObject view)
    {
        const float fromMiddle = 341, deckWidth = 100;
        var (top, bottom) = (BuildSlots(view, -fromMiddle, PlacesOfAnEnd), BuildSlots(view, fromMiddle, PlacesOfAnEnd));
        var deck = Ui.Node(view, "Deck");
        deck.Rect.Place(0.5f, 0.5f, 0, MiddleOfCards, CardFace.Size.X, CardFace.Size.Y);
        deck.Transform.LocalScale = new Vector3(deckWidth / CardFace.Size.X);
        CardFace.AddBack(deck);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var arrow = Ui.Sign(view, "Back", Colours.PaperEdge);
            arrow.Rect.Place(0.5f, 0.5f, 0, MiddleOfCards - side * 100, 32, 32);
            arrow.Transform.LocalScale = new Vector3(-side, 1, 1);
        }
        return [.. top, .. bottom];
    }
}
