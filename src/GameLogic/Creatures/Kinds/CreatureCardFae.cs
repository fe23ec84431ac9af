namespace Movra.Logic.Cards;

/// <summary>Dims the fire when it comes to the front.</summary>
public class CreatureCardFae(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    const int FIREWOOD_INCREASE_AMOUNT = -1;

    public override void Trigger1stPositionPower(IGameModel gameModel) => ModifyFirewood(FIREWOOD_INCREASE_AMOUNT, gameModel.Firewood);
}
