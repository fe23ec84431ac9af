/*
 * Hands a tag and a number to the inherited RestoreFromGraveyard on reveal; the search itself is
 * not done here, so these two constants are what sets this creature apart.
 */
namespace Movra.Logic.Cards;

/// <summary>Brings the strongest undead back from the graveyard.</summary>
public class CreatureCardNecromancer(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    const int HOW_MANY_CREATURES_ADD = 2;
    const TagType SUMMON_CREATURES_TYPE = TagType.Undead;

    public override void TriggerRevealPower(IGameModel gameModel) =>
        RestoreFromGraveyard(gameModel, SUMMON_CREATURES_TYPE, HOW_MANY_CREATURES_ADD);
}
