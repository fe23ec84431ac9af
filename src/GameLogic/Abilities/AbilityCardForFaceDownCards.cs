namespace Movra.Logic.Cards;

/// <summary>An ability for a card of the line that still lies face down, whatever shields it.</summary>
public abstract class AbilityCardForFaceDownCards(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
{
    public override bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
        Require(!creature.IsRevealed, ActionStatus.InvalidTarget, out status);

    public override bool CanSummonCardBeTarget(SummonCard summonCard, IGameModel gameModel, out ActionStatus_core status) =>
        Require(!summonCard.IsRevealed, ActionStatus.InvalidTarget, out status);
}
