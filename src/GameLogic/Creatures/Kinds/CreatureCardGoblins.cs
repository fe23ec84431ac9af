namespace Movra.Logic.Cards;

/// <summary>Rushes to the front as soon as it is seen.</summary>
public class CreatureCardGoblins(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override void TriggerRevealPower(IGameModel gameModel) => Line.MoveCreatureToTheBeginningOfLine(Id);
}
