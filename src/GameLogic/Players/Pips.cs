using static Movra.Logic.Cards.AbilityCardType;

namespace Movra.Logic.Players;

/// <summary>
/// What things are worth to a party, in pips of its dice. Thousands of games with other values were played to find these.
/// </summary>
static class Pips
{
    public const double Wood = 1.5;

    /// <summary>An ability card that has to be exhausted.</summary>
    public const double Exhaustion = 4;

    /// <summary>A creature that lies face down. It may be a summons, and what is gone unseen never uses its power.</summary>
    public const double Unseen = 16;

    /// <summary>What an ability card is good for in a whole game: for choosing which to equip, to heal and to give up.</summary>
    public static double OfCard(AbilityCardType card) => card switch
    {
        BeastMaster_02_SetSnares => 9,
        Cleric_03_Banish or Cleric_05_ProtectiveWard or Wizard_02_Shockbolt => 8,
        Ranger_02_LongShot or Rogue_03_Backstab => 7,
        Ranger_05_Sharpshooter or BeastMaster_05_Tracking or Warrior_03_ThrowAxe => 6,
        Wizard_04_ChaosBlast or BeastMaster_01_TameBeast => 5,
        Warrior_01_Wound or Rogue_04_SmokeBomb or Cleric_01_Rebuke or Wizard_01_Curse => 4,
        Cleric_02_CleanseUndead or Wizard_03_Polymorph or BeastMaster_03_AnimalSentry => 3,
        Warrior_02_GiantsBane or Warrior_04_Berserker or BeastMaster_04_Hunt or Ranger_01_ElfSenses => 2,
        Cleric_04_BlindingLight or Ranger_04_Slumber => 0,
        _ => 1,
    };
}
