/*
 * Passes +2 to the inherited ModifyFirewood when the defeat power triggers; creatures that lower
 * the fire pass a negative amount.
 */
namespace Movra.Logic.Cards;

/// <summary>Feeds the fire when it falls.</summary>
public class CreatureCardTreant(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    const int FIREWOOD_INCREASE_AMOUNT = 2;

    public override void TriggerDefeatedPower(IGameModel gameModel) => ModifyFirewood(FIREWOOD_INCREASE_AMOUNT, gameModel.Firewood);
}
