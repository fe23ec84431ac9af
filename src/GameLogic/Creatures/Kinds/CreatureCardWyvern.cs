/*
 * Takes 3 from the fire when the front power triggers, then queues a refresh of the line.
 */
namespace Movra.Logic.Cards;

/// <summary>Scatters the fire when it comes to the front.</summary>
public class CreatureCardWyvern(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    const int FIREWOOD_INCREASE_AMOUNT = -3;

    public override void Trigger1stPositionPower(IGameModel gameModel)
    {
        ModifyFirewood(FIREWOOD_INCREASE_AMOUNT, gameModel.Firewood);
        // Queued after the fire has changed, because creatures such as the shade take their health
        // from its level.
        gameModel.Timeline.AddEAD(new TriggerRefreshCreaturesLineEAD(gameModel.TurnOwnerPlayerId));
    }
}
