namespace Movra.Logic.Cards;

public static class AbilityCardFactory
{
    public static AbilityCard Create(AbilityCardId id, AbilityCardType type) => type switch
    {
        AbilityCardType.Ranger_01_ElfSenses => new AbilityCardRanger01(id, type),
        AbilityCardType.Ranger_02_LongShot => new AbilityCardRanger02(id, type),
        AbilityCardType.Ranger_03_FarSight => new AbilityCardRanger03(id, type),
        AbilityCardType.Ranger_04_Slumber => new AbilityCardRanger04(id, type),
        AbilityCardType.Ranger_05_Sharpshooter => new AbilityCardRanger05(id, type),
        AbilityCardType.Warrior_01_Wound => new AbilityCardWarrior01(id, type),
        AbilityCardType.Warrior_02_GiantsBane => new AbilityCardWarrior02(id, type),
        AbilityCardType.Warrior_03_ThrowAxe => new AbilityCardWarrior03(id, type),
        AbilityCardType.Warrior_04_Berserker => new AbilityCardWarrior04(id, type),
        AbilityCardType.Warrior_05_Cleave => new AbilityCardWarrior05(id, type),
        AbilityCardType.Cleric_01_Rebuke => new AbilityCardCleric01(id, type),
        AbilityCardType.Cleric_02_CleanseUndead => new AbilityCardCleric02(id, type),
        AbilityCardType.Cleric_03_Banish => new AbilityCardCleric03(id, type),
        AbilityCardType.Cleric_04_BlindingLight => new AbilityCardCleric04(id, type),
        AbilityCardType.Cleric_05_ProtectiveWard => new AbilityCardCleric05(id, type),
        AbilityCardType.Wizard_01_Curse => new AbilityCardWizard01(id, type),
        AbilityCardType.Wizard_02_Shockbolt => new AbilityCardWizard02(id, type),
        AbilityCardType.Wizard_03_Polymorph => new AbilityCardWizard03(id, type),
        AbilityCardType.Wizard_04_ChaosBlast => new AbilityCardWizard04(id, type),
        AbilityCardType.Wizard_05_Illuminate => new AbilityCardWizard05(id, type),
        AbilityCardType.BeastMaster_01_TameBeast => new AbilityCardBeastMaster01(id, type),
        AbilityCardType.BeastMaster_02_SetSnares => new AbilityCardBeastMaster02(id, type),
        AbilityCardType.BeastMaster_03_AnimalSentry => new AbilityCardBeastMaster03(id, type),
        AbilityCardType.BeastMaster_04_Hunt => new AbilityCardBeastMaster04(id, type),
        AbilityCardType.BeastMaster_05_Tracking => new AbilityCardBeastMaster05(id, type),
        AbilityCardType.Rogue_01_PoisonBlade => new AbilityCardRogue01(id, type),
        AbilityCardType.Rogue_02_ThrowingDaggers => new AbilityCardRogue02(id, type),
        AbilityCardType.Rogue_03_Backstab => new AbilityCardRogue03(id, type),
        AbilityCardType.Rogue_04_SmokeBomb => new AbilityCardRogue04(id, type),
        AbilityCardType.Rogue_05_StayDead => new AbilityCardRogue05(id, type),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
