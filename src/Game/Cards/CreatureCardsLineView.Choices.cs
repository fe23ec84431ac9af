using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;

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

    /// <summary>An ability may ask for a second creature, while the first one stays chosen.</summary>
    public bool ShouldCardBeSelected(IAdversityCard card) =>
        CreatureCardStateProvider?.ShouldBeSelected(card) ?? _gameModel.AbilityCardsManager.ActiveCard?.ChosenCreature is { } chosen && chosen == card;

    public bool ShouldCardBeLookedAt(IAdversityCard card) => CreatureCardStateProvider?.ShouldBeLookedAt(card) ?? false;

    public void OnSummonCardClicked(SummonCard card)
    {
        if (IsMeant(card))
            EventSummonCardClicked?.Invoke(card);
    }

    public bool OnDiceDroppedOnAdversityCard(Dice dice, CreatureCard card) =>
        IsAimedAt(card) && EventDiceDroppedOnCreatureCard?.Invoke(dice, card) == true;

    public bool OnTamedCreatureDroppedOnCreatureCard(CreatureCard tamedCreature, CreatureCard card) =>
        IsAimedAt(card) && EventTamedCreatureDroppedOnCreatureCard?.Invoke(tamedCreature, card) == true;

    protected override void Listen(AdversityCardView card)
    {
        base.Listen(card);
        card.EventSelectedSummonCard += OnSummonCardClicked;
        card.EventDiceDroppedOnCreatureCard += OnDiceDroppedOnAdversityCard;
        card.EventTamedCreatureDroppedOnCreatureCard += OnTamedCreatureDroppedOnCreatureCard;
    }

    protected override void StopListening(AdversityCardView card)
    {
        base.StopListening(card);
        card.EventSelectedSummonCard -= OnSummonCardClicked;
        card.EventDiceDroppedOnCreatureCard -= OnDiceDroppedOnAdversityCard;
        card.EventTamedCreatureDroppedOnCreatureCard -= OnTamedCreatureDroppedOnCreatureCard;
    }

    protected override bool IsHere(IAdversityCard card) => _lineHolder.TryGetCardPositionIndex(card, out _);
    protected override void Scroll(float pixels) => ChangeProgress(-pixels * ScrollSpeedDrag);

    static InteractiveElementStateType ActiveIf(bool possible) =>
        possible ? InteractiveElementStateType.Active : InteractiveElementStateType.Inactive;
}
