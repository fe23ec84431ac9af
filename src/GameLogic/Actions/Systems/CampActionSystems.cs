/*
 * Connects the camp's expected and performed actions to the methods of GameModel that carry them
 * out. An EADSystem may be given a method that updates the list of expected actions; a PADSystem
 * is given the method that performs the action and, in all cases but Vanquish, one that tests
 * whether it is legal. The undo and automatic arguments are added where the base's defaults are
 * not wanted. The classes hold no rules of their own, so a change in how an action behaves belongs
 * in GameModel, and a change in how it is treated belongs here.
 */
namespace Movra.Logic;

public class CampAdventurerSpecialActionEADSystem(GameModel game)
    : EADSystem(game, game.updateExpectedActionsList_CampAdventurerSpecialActionEAD);
/// <summary>
/// Undo and automatic are left out, so the defaults of PADSystem apply, unlike for the camp actions
/// that follow.
/// </summary>
public class CampAdventurerSpecialActionPADSystem(GameModel game)
    : PADSystem<CampAdventurerSpecialActionEAD, CampAdventurerSpecialActionPAD>(game, game.performAction_CampAdventurerSpecialActionPAD,
        game.isActionLegal_CampAdventurerSpecialActionPAD);

public class ChopWoodEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_ChopWoodEAD);
/// <summary>
/// The type arguments tie the answer to its expected action; both must be changed if either class
/// is replaced.
/// </summary>
public class ChopWoodPADSystem(GameModel game)
    : PADSystem<ChopWoodEAD, ChopWoodPAD>(game, game.performAction_ChopWoodPAD, game.isActionLegal_ChopWoodPAD, undo: Allowed,
        automatic: Nothing);

public class CampHealEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_CampHealEAD);
public class CampHealPADSystem(GameModel game)
    : PADSystem<CampHealEAD, CampHealPAD>(game, game.performAction_CampHealPAD, game.isActionLegal_CampHealPAD, undo: Allowed,
        automatic: Nothing);

public class CampEquipEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_CampEquipEAD);
public class CampEquipPADSystem(GameModel game)
    : PADSystem<CampEquipEAD, CampEquipPAD>(game, game.performAction_CampEquipPAD, game.isActionLegal_CampEquipPAD, undo: Allowed,
        automatic: Nothing);

public class CheckMapEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_CheckMapEAD);
/// <summary>
/// Refusing undo agrees with CheckMapEAD, which is declared as not undoable.
/// </summary>
public class CheckMapPADSystem(GameModel game)
    : PADSystem<CheckMapEAD, CheckMapPAD>(game, game.performAction_CheckMapPAD, game.isActionLegal_CheckMapPAD, undo: Refused,
        automatic: Nothing);

public class ScoutAheadEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_ScoutAheadEAD);
/// <summary>
/// Undo is refused here as well, in line with the flag on ScoutAheadEAD.
/// </summary>
public class ScoutAheadPADSystem(GameModel game)
    : PADSystem<ScoutAheadEAD, ScoutAheadPAD>(game, game.performAction_ScoutAheadPAD, game.isActionLegal_ScoutAheadPAD, undo: Refused,
        automatic: Nothing);

public class TriggerRunesEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_TriggerRunesEAD);
public class TriggerRunesPADSystem(GameModel game)
    : PADSystem<TriggerRunesEAD, TriggerRunesPAD>(game, game.performAction_TriggerRunesPAD, game.isActionLegal_TriggerRunesPAD,
        undo: Allowed, automatic: Nothing);

/// <summary>
/// No update method is passed, in contrast to the systems above, so this class does not name any
/// code that puts the action on the expected list. The same goes for the expecting systems after
/// it.
/// </summary>
public class VanquishEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// There is no legality method, so undo has to be passed by name to step over that parameter. The
/// lambda creates the answer from the owner alone: owner 2 gives a VanquishPAD for owner 2. This is
/// the part that supports the StaticAutomatic flag on VanquishEAD, and it would no longer compile
/// if VanquishPAD required a further argument.
/// </summary>
public class VanquishPADSystem(GameModel game)
    : PADSystem<VanquishEAD, VanquishPAD>(game, game.performAction_VanquishPAD, undo: Allowed, automatic: owner => new(owner));

public class BolsterEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// Undo is refused, matching the flag on BolsterEAD. No answer is built automatically, as the dice
/// to reroll have to be chosen.
/// </summary>
public class BolsterPADSystem(GameModel game)
    : PADSystem<BolsterEAD, BolsterPAD>(game, game.performAction_BolsterPAD, game.isActionLegal_BolsterPAD, undo: Refused,
        automatic: Nothing);

public class SelectDurodadodiToSealEADSystem(GameModel game) : EADSystem(game);
public class SelectDurodadodiToSealPADSystem(GameModel game)
    : PADSystem<SelectDurodadodiToSealEAD, SelectDurodadodiToSealPAD>(game, game.performAction_SelectDurodadodiToSealPAD,
        game.isActionLegal_SelectDurodadodiToSealPAD);

public class SelectNextLocationCardEADSystem(GameModel game) : EADSystem(game);
public class SelectNextLocationCardPADSystem(GameModel game)
    : PADSystem<SelectNextLocationCardEAD, SelectNextLocationCardPAD>(game, game.performAction_SelectNextLocationCardPAD,
        game.isActionLegal_SelectNextLocationCardPAD, undo: Refused, automatic: Nothing);

public class SelectCardsForScoutEADSystem(GameModel game) : EADSystem(game);
public class SelectCardsForScoutPADSystem(GameModel game)
    : PADSystem<SelectCardsForScoutEAD, SelectCardsForScoutPAD>(game, game.performAction_SelectCardsForScoutPAD,
        game.isActionLegal_SelectCardsForScoutPAD, undo: Refused, automatic: Nothing);

public class ElvenScoutEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// Only the automatic argument is given, so undo follows the base's default here, while
/// SelectCardsForScoutPADSystem refuses it outright.
/// </summary>
public class ElvenScoutPADSystem(GameModel game)
    : PADSystem<ElvenScoutEAD, ElvenScoutPAD>(game, game.performAction_ElvenScoutPAD, game.isActionLegal_ElvenScoutPAD, automatic: Nothing);

public class SelectAdventurerToEquipEADSystem(GameModel game) : EADSystem(game);
public class SelectAdventurerToEquipPADSystem(GameModel game)
    : PADSystem<SelectAdventurerToEquipEAD, SelectAdventurerToEquipPAD>(game, game.performAction_SelectAdventurerToEquipPAD,
        game.isActionLegal_SelectAdventurerToEquipPAD);

public class SelectAbilityCardsToEquipEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// The legality method matters here because the answer's two card ids are stored without any check
/// of their own.
/// </summary>
public class SelectAbilityCardsToEquipPADSystem(GameModel game)
    : PADSystem<SelectAbilityCardsToEquipEAD, SelectAbilityCardsToEquipPAD>(game, game.performAction_SelectAbilityCardsToEquipPAD,
        game.isActionLegal_SelectAbilityCardsToEquipPAD);

public class SelectAbilityCardToHealEADSystem(GameModel game) : EADSystem(game);
public class SelectAbilityCardToHealPADSystem(GameModel game)
    : PADSystem<SelectAbilityCardToHealEAD, SelectAbilityCardToHealPAD>(game, game.performAction_SelectAbilityCardToHealPAD,
        game.isActionLegal_SelectAbilityCardToHealPAD);

public class SwapExhaustedAbilityCardsEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// Relies on the base's defaults for undo and automatic, like the equip and heal choices before it.
/// </summary>
public class SwapExhaustedAbilityCardsPADSystem(GameModel game)
    : PADSystem<SwapExhaustedAbilityCardsEAD, SwapExhaustedAbilityCardsPAD>(game, game.performAction_SwapExhaustedAbilityCardsPAD,
        game.isActionLegal_SwapExhaustedAbilityCardsPAD);
