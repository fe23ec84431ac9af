namespace Movra.Logic.Cards;

/// <summary>Steals the highest die and lives on it: its value becomes the base health.</summary>
public class CreatureCardVampire(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    /// <summary>
    /// Only the first die counts: a 5 gives base health 5, whatever other dice lie here. Without
    /// dice the printed base applies.
    /// </summary>
    public override int BaseHealth => Dices.Count > 0 ? Dices[0].Value : base.BaseHealth;

    public override void TriggerRevealPower(IGameModel gameModel)
    {
        var adventurers = gameModel.AdventurerManager;
        if (!adventurers.HasAnyActiveDice(takeRestingIntoAccount: true))
            return;
        var highest = adventurers.GetMaxDiceValue(includeResting: false, out var holdersCount, out var highestDice);
        // A single holder of the highest value loses that die at once. With two sixes among the
        // adventurers, say, the turn's owner chooses, and 6 is passed as the least value allowed.
        if (holdersCount == 1)
            gameModel.StealDice(highestDice, Id);
        else
            gameModel.Timeline.AddEAD(new SelectDiceToStealEAD(gameModel.TurnOwnerPlayerId, Id, highest));
    }
}
