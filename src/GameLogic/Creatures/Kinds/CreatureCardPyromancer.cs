namespace Movra.Logic.Cards;

/// <summary>Hides at the end of the line and burns firewood for every creature that is buried.</summary>
public class CreatureCardPyromancer(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override PerkType OngoingPerk => PerkType.DecreaseFireIfMoveCreatureToGraveyard;

    public override void TriggerRevealPower(IGameModel gameModel) => Line.MoveCreatureToTheEndOfLine(Id);
}
