namespace Movra.Logic.Cards;

/// <summary>Wears an adventurer out when it falls.</summary>
public class CreatureCardWraithLord(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override void TriggerDefeatedPower(IGameModel gameModel) => ExhaustAbility(gameModel);
}
