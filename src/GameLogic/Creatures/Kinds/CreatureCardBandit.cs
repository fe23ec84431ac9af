namespace Movra.Logic.Cards;

/// <summary>Steals a die of the player's choice when it comes to the front.</summary>
public class CreatureCardBandit(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override void Trigger1stPositionPower(IGameModel gameModel)
    {
        if (gameModel.AdventurerManager.HasAnyActiveDice(takeRestingIntoAccount: false))
            gameModel.Timeline.AddEAD(new SelectDiceToStealEAD(gameModel.TurnOwnerPlayerId, Id, minDiceValue: 0));
    }
}
