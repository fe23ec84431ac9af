namespace Movra.Logic.Cards;

/// <summary>Scatters the fire and wears an adventurer out when it comes to the front.</summary>
public class CreatureCardEmberDrake(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    const int FIREWOOD_INCREASE_AMOUNT = -3;

    public override void Trigger1stPositionPower(IGameModel gameModel)
    {
        ModifyFirewood(FIREWOOD_INCREASE_AMOUNT, gameModel.Firewood);
        ExhaustAbility(gameModel);
    }
}
