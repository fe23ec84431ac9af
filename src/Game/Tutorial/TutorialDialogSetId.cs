namespace Movra.Game.Tutorial;

public enum TutorialDialogSetId
{
    NoType, Intro, DirectAttack01, Graveyard, GraveyardAfterReturn, DirectAttack02, SelectAbility_Berserker, DeselectAbility,
    DirectAttack03_Goblin, TriggerAbility_Berserker, SelectCleric, SelectAbility_CleanUndead, TriggerAbility_CleanUndead, AttackVampire,
    EndRound1, R2_RollDices, R2_SelectAdventurer, R2_CampIntro, R2_CampChopWood, R2_CampSpecialAbility, R2_CampFreeActions, R2_End,
    Extra_Summon, Extra_Runes, Extra_Horde, Extra_Final, Extra_Graveyard,
}
