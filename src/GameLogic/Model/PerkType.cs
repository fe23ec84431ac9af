namespace Movra.Logic;

/// <summary>A lasting effect; the comments name who carries it.</summary>
public enum PerkType
{
    NoType,

    // an adventurer
    IncreaseRangeUntilEndOfRound,
    IncreaseRange,
    IncreaseDaggerRangeUntilEndOfRound,

    // a creature
    Wounded,

    // the creature line
    DoubleAllDicesUsedForCreaturesWith10PlusHealth,

    // an adventurer
    RecoverDiceValueAboveLimit,

    // the creature line
    DecreaseFireIfMoveCreatureToGraveyard,
    UndeadCreaturesGoesToCreaturesDeck,
    DecreaseFireIf1stPositionPowerIsTriggered,

    // the fire
    DecreaseFireRange,
    IncreaseFireRangeUntilEndOfRound,
    ChopWoodBoost,
    IncreaseAfterExhaustAbilityBoost,

    // the creature line
    ReturnSummonCardToCreatureDeck,
    RespawnStrongestCreature,

    // the game
    HealExtraAbilityAtStartOfCampPhase,

    // the creature line
    HealExtra2AbilitiesAtEndOfWatchPhase,
    BlockNextRevealCreaturePower,
    SelectDurodadodiIfSummonCard,
    IncreaseDirectDamageBy2PerRevealedCreature1,
    IncreaseDirectDamageBy2PerRevealedCreature2,

    // an adventurer
    RemoveDefeatedCreatures,

    // the game
    StealDiceAfterRoll,
    UpgradeLowestDice,
}
