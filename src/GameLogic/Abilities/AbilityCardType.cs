namespace Movra.Logic.Cards;

public enum AbilityCardType
{
    NoType,
    Ranger_01_ElfSenses, Ranger_02_LongShot, Ranger_03_FarSight, Ranger_04_Slumber, Ranger_05_Sharpshooter,
    Warrior_01_Wound, Warrior_02_GiantsBane, Warrior_03_ThrowAxe, Warrior_04_Berserker, Warrior_05_Cleave,
    Cleric_01_Rebuke, Cleric_02_CleanseUndead, Cleric_03_Banish, Cleric_04_BlindingLight, Cleric_05_ProtectiveWard,
    Wizard_01_Curse, Wizard_02_Shockbolt, Wizard_03_Polymorph, Wizard_04_ChaosBlast, Wizard_05_Illuminate,
    BeastMaster_01_TameBeast, BeastMaster_02_SetSnares, BeastMaster_03_AnimalSentry, BeastMaster_04_Hunt, BeastMaster_05_Tracking,
    Rogue_01_PoisonBlade, Rogue_02_ThrowingDaggers, Rogue_03_Backstab, Rogue_04_SmokeBomb, Rogue_05_StayDead,
}
