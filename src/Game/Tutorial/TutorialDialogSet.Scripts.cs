using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;
using static Movra.Game.Tutorial.TutorialSpeakerType;
using static Movra.Game.Tutorial.UIElementType;

namespace Movra.Game.Tutorial;

// What the tutorial says, and the names of what it points at.
public sealed partial class TutorialDialogSet
{
    public const string CampSpecialAction_PanelId = "CampSpecialAction_Panel";
    public const string ConfirmEndPhase_ButtonId = "ConfirmEndPhase_Button";
    public const string Navigation_PanelId = "Navigation_Panel";
    public const string Graveyard_ButtonId = "Graveyard_Button";
    public const string Top_PanelId = "Top_Panel";
    public const string Firewood_ViewId = "Firewood_View";
    public const string Firewood_Range1Id = "Firewood_Range1";
    public const string Firewood_Range2Id = "Firewood_Range2";
    public const string Firewood_Range3Id = "Firewood_Range3";
    public const string Firewood_Lvl1Id = "Firewood_Lvl1";
    public const string Firewood_Lvl2Id = "Firewood_Lvl2";
    public const string Firewood_Lvl3Id = "Firewood_Lvl3";

    public static string TutorialHPId(AdversityCardId id) => $"{id.Index}_Tutorial_HP";
    public static string TutorialAttackId(AdversityCardId id) => $"{id.Index}_Tutorial_Attack";
    public static string TutorialCreaturePowerId(AdversityCardId id) => $"{id.Index}_Tutorial_CreaturePower";
    public static string TutorialCreatureCardId(AdversityCardId id) => $"{id.Index}_Tutorial_CreatureCard";
    public static string TutorialAdventurerPointerId(AdventurerId id) => $"{id.Index}_Tutorial_Adventurer";
    public static string TutorialAdventurerDicesPointerId(AdventurerId id) => $"{id.Index}_Tutorial_AdventurerDices";
    public static string TutorialAdventurerRangePointerId(AdventurerId id) => $"{id.Index}_Tutorial_AdventurerRange";
    public static string TutorialAdventurerWoundsPointerId(AdventurerId id) => $"{id.Index}_Tutorial_AdventurerWounds";
    public static string TutorialAdventurerCampIndicatorPointerId(AdventurerId id) => $"{id.Index}_Tutorial_AdventurerCampIndicator";
    public static string TutorialAdventurerCampAbilityPointerId(AdventurerId id) => $"{id.Index}_Tutorial_AdventurerCampAbility";
    public static string TutorialAbilityCardPointerId(AbilityCardType type) => $"{type}_Tutorial_AbilityCard";
    public static string TutorialAbilityExhaustPointerId(AbilityCardType type) => $"{type}_Tutorial_AbilityExhaust";
    public static string TutorialCampPlaceId(CampPlaceType type) => $"{type}_Tutorial_CampPlace";

    /// <summary>A new conversation.</summary>
    public static TutorialDialogSet? GetSetForId(TutorialDialogSetId id) => id switch
    {
        TutorialDialogSetId.Intro => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog1),
        ]),
        TutorialDialogSetId.DirectAttack01 => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog2),
            Say(Warrior, Texts.Tutorial.TutorialDialog3),
            Say(Warrior, Texts.Tutorial.TutorialDialog4,
                pointers:
                [
                    TutorialHPId(AdversityCardId.Bear2Id), TutorialHPId(AdversityCardId.WolfId),
                ]),
            Say(Warrior, Texts.Tutorial.TutorialDialog5,
                pointers:
                [
                    TutorialAttackId(AdversityCardId.Bear2Id), TutorialAttackId(AdversityCardId.WolfId),
                ]),
            Say(Warrior, Texts.Tutorial.TutorialDialog6),
            Say(Warrior, Texts.Tutorial.TutorialDialog7, pointers: [TutorialAdventurerPointerId(AdventurerId.WarriorId)]),
            Ask(Warrior, Texts.Tutorial.TutorialDialog8),
        ]),
        TutorialDialogSetId.Graveyard => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog9, show: GraveyardAndWatchNavigationButtons,
                pointers:
                [
                    Graveyard_ButtonId,
                ]),
        ]),
        TutorialDialogSetId.GraveyardAfterReturn => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog_GraveyardReturn),
        ]),
        TutorialDialogSetId.DirectAttack02 => new(
        [
            Say(Bandit, Texts.Tutorial.TutorialDialog11),
            Say(Warrior, Texts.Tutorial.TutorialDialog12),
            Say(Warrior, Texts.Tutorial.TutorialDialog13, pointers: [TutorialCreaturePowerId(AdversityCardId.BanditId)]),
            Say(Warrior, Texts.Tutorial.TutorialDialog14, pointers: [TutorialCreaturePowerId(AdversityCardId.BanditId)]),
            Say(Warrior, Texts.Tutorial.TutorialDialog15),
            Say(Warrior, Texts.Tutorial.TutorialDialog16,
                pointers:
                [
                    TutorialAdventurerRangePointerId(AdventurerId.WarriorId), TutorialCreatureCardId(AdversityCardId.WolfId),
                ]),
            Say(Warrior, Texts.Tutorial.TutorialDialog17),
            Say(Ranger, Texts.Tutorial.TutorialDialog18, show: NotSelectedAdventurers),
            Say(Cleric, Texts.Tutorial.TutorialDialog19),
            Say(Ranger, Texts.Tutorial.TutorialDialog20,
                pointers:
                [
                    TutorialAdventurerRangePointerId(AdventurerId.RangerId),
                ]),
            Ask(Ranger, Texts.Tutorial.TutorialDialog20b),
        ]),
        TutorialDialogSetId.SelectAbility_Berserker => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog21),
            Say(Ranger, Texts.Tutorial.TutorialDialog22, pointers: [TutorialCreaturePowerId(AdversityCardId.GoblinId)]),
            Say(Ranger, Texts.Tutorial.TutorialDialog23),
            Say(Ranger, Texts.Tutorial.TutorialDialog24),
            Say(Warrior, Texts.Tutorial.TutorialDialog25, show: AbilityCardSlots),
            Say(Ranger, Texts.Tutorial.TutorialDialog26,
                pointers:
                [
                    TutorialAbilityCardPointerId(AbilityCardType.Warrior_04_Berserker),
                ]),
            Say(Ranger, Texts.Tutorial.TutorialDialog27,
                pointers:
                [
                    TutorialAbilityCardPointerId(AbilityCardType.Warrior_05_Cleave),
                ]),
            Say(Ranger, Texts.Tutorial.TutorialDialog28,
                pointers:
                [
                    TutorialAbilityCardPointerId(AbilityCardType.Warrior_03_ThrowAxe),
                ]),
            Say(Ranger, Texts.Tutorial.TutorialDialog29,
                pointers:
                [
                    TutorialAbilityCardPointerId(AbilityCardType.Warrior_03_ThrowAxe),
                ]),
            Say(Ranger, Texts.Tutorial.TutorialDialog30,
                pointers:
                [
                    TutorialAbilityCardPointerId(AbilityCardType.Warrior_03_ThrowAxe),
                ]),
            Say(Warrior, Texts.Tutorial.TutorialDialog31,
                pointers:
                [
                    TutorialAdventurerWoundsPointerId(AdventurerId.WarriorId),
                ]),
            Say(Cleric, Texts.Tutorial.TutorialDialog32),
            Say(Ranger, Texts.Tutorial.TutorialDialog33),
            Ask(Ranger, Texts.Tutorial.TutorialDialog34,
                pointers:
                [
                    TutorialAbilityCardPointerId(AbilityCardType.Warrior_04_Berserker),
                ]),
        ]),
        TutorialDialogSetId.DeselectAbility => new(
        [
            Say(Ranger, Texts.Tutorial.TutorialDialog35),
            Say(Ranger, Texts.Tutorial.TutorialDialog36,
                pointers:
                [
                    TutorialAbilityExhaustPointerId(AbilityCardType.Warrior_04_Berserker),
                ]),
            Say(Ranger, Texts.Tutorial.TutorialDialog37),
            Say(Ranger, Texts.Tutorial.TutorialDialog38),
            Ask(Ranger, Texts.Tutorial.TutorialDialog39),
        ]),
        TutorialDialogSetId.DirectAttack03_Goblin => new(
        [
            Ask(Ranger, Texts.Tutorial.TutorialDialog40),
        ]),
        TutorialDialogSetId.TriggerAbility_Berserker => new(
        [
            Ask(Ranger, Texts.Tutorial.TutorialDialog41),
        ]),
        TutorialDialogSetId.SelectCleric => new(
        [
            Say(Ranger, Texts.Tutorial.TutorialDialog42),
            Say(Warrior, Texts.Tutorial.TutorialDialog43),
            Ask(Cleric, Texts.Tutorial.TutorialDialog44, pointers: [TutorialAdventurerPointerId(AdventurerId.ClericId)]),
        ]),
        TutorialDialogSetId.SelectAbility_CleanUndead => new(
        [
            Ask(Cleric, Texts.Tutorial.TutorialDialog45,
                pointers:
                [
                    TutorialAbilityCardPointerId(AbilityCardType.Cleric_02_CleanseUndead),
                ]),
        ]),
        TutorialDialogSetId.TriggerAbility_CleanUndead => new(
        [
            Ask(Cleric, Texts.Tutorial.TutorialDialog46),
        ]),
        TutorialDialogSetId.AttackVampire => new(
        [
            Say(Ranger, Texts.Tutorial.TutorialDialog48),
            Ask(Ranger, Texts.Tutorial.TutorialDialog49),
        ]),
        TutorialDialogSetId.EndRound1 => new(
        [
            Ask(Warrior, Texts.Tutorial.TutorialDialog50),
        ]),
        TutorialDialogSetId.R2_RollDices => new(
        [
            Say(Rogue, Texts.Tutorial.TutorialDialog_2_Roll_01, show: GameStatusPanel),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_Roll_02),
            Say(Rogue, Texts.Tutorial.TutorialDialog_2_Roll_03),
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_Roll_04),
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_Roll_05,
                pointers:
                [
                    TutorialAdventurerCampIndicatorPointerId(AdventurerId.WarriorId),
                    TutorialAdventurerCampIndicatorPointerId(AdventurerId.ClericId),
                    TutorialAdventurerCampIndicatorPointerId(AdventurerId.RangerId),
                    TutorialAdventurerCampIndicatorPointerId(AdventurerId.RogueId),
                ]),
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_Roll_06,
                pointers:
                [
                    TutorialAdventurerCampIndicatorPointerId(AdventurerId.RogueId),
                ]),
            Say(Rogue, Texts.Tutorial.TutorialDialog_2_Roll_07),
            Ask(Rogue, Texts.Tutorial.TutorialDialog_2_Roll_08),
        ]),
        TutorialDialogSetId.R2_SelectAdventurer => new(
        [
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_SelectResting_01),
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_SelectResting_02,
                pointers:
                [
                    TutorialAdventurerCampAbilityPointerId(AdventurerId.WarriorId),
                    TutorialAdventurerCampAbilityPointerId(AdventurerId.ClericId),
                    TutorialAdventurerCampAbilityPointerId(AdventurerId.RangerId),
                    TutorialAdventurerCampAbilityPointerId(AdventurerId.RogueId),
                ]),
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_SelectResting_03),
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_SelectResting_04),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_SelectResting_05),
            Ask(NoSpeakerRight, Texts.Tutorial.TutorialDialog_2_SelectResting_06,
                pointers:
                [
                    TutorialAdventurerPointerId(AdventurerId.WarriorId), ConfirmEndPhase_ButtonId,
                ]),
        ]),
        TutorialDialogSetId.R2_CampIntro => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_01, show: SecondaryNavigationButtons),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_02),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_03, show: GameStatusPanel, pointers: [Top_PanelId]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_04,
                pointers:
                [
                    TutorialCampPlaceId(CampPlaceType.ChopWood), TutorialCampPlaceId(CampPlaceType.Heal),
                    TutorialCampPlaceId(CampPlaceType.CheckMap), TutorialCampPlaceId(CampPlaceType.ScoutAhead),
                    TutorialCampPlaceId(CampPlaceType.Equip), CampSpecialAction_PanelId,
                ]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_05, pointers: [Firewood_ViewId]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_06, pointers: [Firewood_ViewId]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_07, pointers: [Firewood_Lvl1Id, Firewood_Range1Id]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_08, pointers: [Firewood_Lvl2Id, Firewood_Range2Id]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_09, pointers: [Firewood_Lvl3Id, Firewood_Range3Id]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_10),
        ]),
        TutorialDialogSetId.R2_CampChopWood => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_11,
                pointers:
                [
                    TutorialCampPlaceId(CampPlaceType.ChopWood),
                ]),
        ]),
        TutorialDialogSetId.R2_CampSpecialAbility => new(
        [
            Ask(Warrior, Texts.Tutorial.TutorialDialog_2_CampSpecial_12, pointers: [CampSpecialAction_PanelId]),
        ]),
        TutorialDialogSetId.R2_CampFreeActions => new(
        [
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampAnyActions_01),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampAnyActions_02),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampAnyActions_03, pointers: [Navigation_PanelId]),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampAnyActions_04),
            Say(Warrior, Texts.Tutorial.TutorialDialog_2_CampAnyActions_05, pointers: [ConfirmEndPhase_ButtonId]),
        ]),
        TutorialDialogSetId.R2_End => new(
        [
            Say(Cleric, Texts.Tutorial.TutorialDialog_2_End),
        ]),
        TutorialDialogSetId.Extra_Summon => new(
        [
            Say(NoSpeakerLeft, Texts.Tutorial.TutorialDialog_Summon),
        ]),
        TutorialDialogSetId.Extra_Runes => new([Texts.Tutorial.TutorialDialog_Runes], hasLastFrameNextButton: false),
        TutorialDialogSetId.Extra_Horde => new([Texts.Tutorial.TutorialDialog_Horde], hasLastFrameNextButton: false),
        TutorialDialogSetId.Extra_Final => new([Texts.Tutorial.TutorialDialog_Final], hasLastFrameNextButton: false),
        TutorialDialogSetId.Extra_Graveyard => new(
        [
            Ask(NoSpeakerRight, Texts.Tutorial.TutorialDialog10),
        ]),
        _ => null,
    };

    /// <summary>Waits until it was read.</summary>
    static TutorialDialog Say(TutorialSpeakerType speaker, Text text, UIElementType? show = null, List<string>? pointers = null) =>
        new(text, speaker, hasNextButton: true, show is { } element ? [element] : null, pointers);

    /// <summary>Stays until the player has done it.</summary>
    static TutorialDialog Ask(TutorialSpeakerType speaker, Text text, UIElementType? show = null, List<string>? pointers = null) =>
        new(text, speaker, hasNextButton: false, show is { } element ? [element] : null, pointers);
}
