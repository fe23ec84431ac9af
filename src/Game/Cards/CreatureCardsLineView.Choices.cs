using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

// What can be done with the cards, and what the player does.
public sealed partial class CreatureCardsLineView
{
    public InteractiveElementStateType ShouldCardBeActive(IAdversityCard card)
    {
        if (CreatureCardStateProvider is { } provider)
            return provider.ShouldBeActive(card);
        if (_gameModel.AbilityCardsManager.ActiveCard is { } ability)
            return ActiveIf(ability.CanBeTarget(card, _gameModel, out _));
        // Face down, a summon card must look like any other.
        if (card is not CreatureCard creature)
            return card.IsRevealed || SelectedDice == null && SelectedAdventurerWithTamedCreature == null
                ? InteractiveElementStateType.Default : InteractiveElementStateType.Inactive;
        if (SelectedDice != null && _gameModel.AdventurerManager.GetAdventurerById(SelectedDice.Id.AdventurerId) is { } owner)
            return ActiveIf(_gameModel.CanAdventurerDirectAttackCreature(owner, creature, out _));
        return SelectedAdventurerWithTamedCreature is { } adventurer
            ? ActiveIf(_gameModel.CanAdventurerDirectAttackCreature(adventurer, creature, out _))
            : InteractiveElementStateType.Default;
    }

    public bool ShouldCardBeSelected(IAdversityCard card) => CreatureCardStateProvider?.ShouldBeSelected(card) ?? false;
    public bool ShouldCardBeLookedAt(IAdversityCard card) => CreatureCardStateProvider?.ShouldBeLookedAt(card) ?? false;

    public void OnCreatureCardClicked(CreatureCard card)
    {
        if (!IsInLine(card))
            return;
        // The drag that scrolled the line ends with a click, which isn't meant.
        if (_isJustAfterScroll)
            _isJustAfterScroll = false;
        else
            EventCreatureCardClicked?.Invoke(card);
    }

    public void OnSummonCardClicked(SummonCard card)
    {
        if (IsInLine(card))
            EventSummonCardClicked?.Invoke(card);
    }

    public bool OnDiceDroppedOnAdversityCard(Dice dice, CreatureCard card) => EventDiceDroppedOnCreatureCard?.Invoke(dice, card) ?? false;

    public bool OnTamedCreatureDroppedOnCreatureCard(CreatureCard tamedCreature, CreatureCard card) =>
        EventTamedCreatureDroppedOnCreatureCard?.Invoke(tamedCreature, card) ?? false;

    public void OnAdversityCardDrag(IAdversityCard card, PointerEvent pointer)
    {
        if (!IsInLine(card))
            return;
        _isJustAfterScroll = true;
        ChangeProgress(-pointer.Delta.X * ScrollSpeedDrag);
    }

    void OnAdversityCardEndDrag(IAdversityCard card, PointerEvent pointer) => _isJustAfterScroll = false;

    static InteractiveElementStateType ActiveIf(bool possible) =>
        possible ? InteractiveElementStateType.Active : InteractiveElementStateType.Inactive;

    bool IsInLine(IAdversityCard card) => _lineHolder.TryGetCardPositionIndex(card, out _);
}
