/*
 * Searches the graveyard by power, not by type, and has the card manager restore each match on
 * reveal.
 */
namespace Movra.Logic.Cards;

/// <summary>Brings every wyvern back from the graveyard, to stand behind it.</summary>
public class CreatureCardWyvernRider(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    const CreaturePowerType SUMMON_CREATURES_POWER = CreaturePowerType.Wyvern;

    public override void TriggerRevealPower(IGameModel gameModel)
    {
        // Read once, before the loop, so every wyvern is sent to the same index: with the rider at
        // 2, each goes to 3.
        Line.TryGetCardPositionIndex(this, out var position);
        foreach (var wyvern in gameModel.Graveyard.FindCreatureCardsWithPower(SUMMON_CREATURES_POWER))
            gameModel.CreatureCardsManager.RestoreFromGraveyard(wyvern, position + 1);
    }
}
