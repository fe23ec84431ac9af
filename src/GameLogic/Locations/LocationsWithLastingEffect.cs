/*
 * Declares locations that override a single property of LocationCard and hold no logic of their
 * own. Activate reads the property and hands its value to the creature line, the fire or the game,
 * and Deactivate reads it again to take the value back. Which property is overridden decides who
 * receives the effect.
 */
namespace Movra.Logic.Cards;

// The locations whose whole power is one lasting effect.

public class LocationCardFrostCaverns(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    /// <summary>
    /// Read once to add the modifier and again to remove it by its Id, so both reads must yield the
    /// same Id.
    /// </summary>
    public override CreatureCardsHealthModifier CreatureCardsHealthModifier => CreatureCardsHealthModifier.DragonCreatureHealthDecreasedBy2;
}

public class LocationCardDarkWoods(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override CreatureCardsHealthModifier CreatureCardsHealthModifier => CreatureCardsHealthModifier.ForestCreatureHealthIncreasedBy1;
}

public class LocationCardGoblinCaves(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override CreatureCardsHealthModifier CreatureCardsHealthModifier => CreatureCardsHealthModifier.GoblinCreatureHealthIncreasedBy3;
}

public class LocationCardForgottenGraveyard(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    /// <summary>
    /// Goes to the creature line holder, as do the other CreatureLinePerk values.
    /// </summary>
    public override PerkType CreatureLinePerk => PerkType.UndeadCreaturesGoesToCreaturesDeck;
}

public class LocationCardFetidSwamp(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override PerkType CreatureLinePerk => PerkType.DecreaseFireIf1stPositionPowerIsTriggered;
}

public class LocationCardMountainKeep(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override PerkType CreatureLinePerk => PerkType.RespawnStrongestCreature;
}

public class LocationCardSeaFortress(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override PerkType CreatureLinePerk => PerkType.ReturnSummonCardToCreatureDeck;
}

public class LocationCardHiddenTemple(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override PerkType CreatureLinePerk => PerkType.HealExtra2AbilitiesAtEndOfWatchPhase;
}

public class LocationCardAncientCrypt(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override PerkType CreatureLinePerk => PerkType.SelectDurodadodiIfSummonCard;
}

public class LocationCardUndergroundTomb(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    /// <summary>
    /// Costs one position where the level gives at least two: level 7 reaches 1 instead of 2, while
    /// level 6 keeps its 1.
    /// </summary>
    public override PerkType FirewoodPerk => PerkType.DecreaseFireRange;
}

public class LocationCardWitchsShack(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    /// <summary>
    /// Chopping wood adds 3 to the fire instead of 2 while this is held.
    /// </summary>
    public override PerkType FirewoodPerk => PerkType.ChopWoodBoost;
}

public class LocationCardForbiddenTower(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    /// <summary>
    /// A card exhausted for the fire adds 3 instead of 2.
    /// </summary>
    public override PerkType FirewoodPerk => PerkType.IncreaseAfterExhaustAbilityBoost;
}

public class LocationCardRemoteTavern(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    /// <summary>
    /// Goes to the game model itself, not to the fire or the creature line.
    /// </summary>
    public override PerkType GamePerk => PerkType.HealExtraAbilityAtStartOfCampPhase;
}

public class LocationCardSnowyPass(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override PerkType GamePerk => PerkType.StealDiceAfterRoll;
}
