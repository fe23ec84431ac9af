/*
 * Connects attacks, ability cards and the choices that follow from them with the rules in
 * GameModel. The first five EAD systems pass an update rule, so the game itself can change the
 * list of expected actions when the engine asks; the others pass none, answer False and leave the
 * list alone. Every PAD system here passes both a perform and a legality method, and none passes
 * an undo or an automatic action. So an undo is refused, and GetAutomaticAction throws if it is
 * called.
 */
namespace Movra.Logic;

/// <summary>
/// UpdateExpectedActionsList returns whatever this game method returns, and the method gets the
/// engine's own list, so its additions and removals are seen by the caller.
/// </summary>
public class DirectAttackEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_DirectAttackEAD);
/// <summary>
/// The legality method may throw NotInThisGameException for an unknown die, as
/// AdventurerManager.GetDiceById does; IsActionLegal turns that into a status. PerformAction has no
/// such catch, so legality has to be asked first.
/// </summary>
public class DirectAttackPADSystem(GameModel game)
    : PADSystem<DirectAttackEAD, DirectAttackPAD>(game, game.performAction_DirectAttackPAD, game.isActionLegal_DirectAttackPAD);

public class TamedCreatureAttackEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_TamedCreatureAttackEAD);
public class TamedCreatureAttackPADSystem(GameModel game)
    : PADSystem<TamedCreatureAttackEAD, TamedCreatureAttackPAD>(game, game.performAction_TamedCreatureAttackPAD,
        game.isActionLegal_TamedCreatureAttackPAD);

public class TakeAttackFromCreatureEADSystem(GameModel game) : EADSystem(game, game.updateExpectedActionsList_TakeAttackFromCreatureEAD);
public class TakeAttackFromCreaturePADSystem(GameModel game)
    : PADSystem<TakeAttackFromCreatureEAD, TakeAttackFromCreaturePAD>(game, game.performAction_TakeAttackFromCreaturePAD,
        game.isActionLegal_TakeAttackFromCreaturePAD);

/// <summary>
/// Cards used with a die and cards used without one are separate action types, each with its own
/// update, legality and perform methods, so a change to one kind doesn't reach the other.
/// </summary>
public class TriggerAbilityCardWithDiceEADSystem(GameModel game)
    : EADSystem(game, game.updateExpectedActionsList_TriggerAbilityCardWithDiceEAD);
public class TriggerAbilityCardWithDicePADSystem(GameModel game)
    : PADSystem<TriggerAbilityCardWithDiceEAD, TriggerAbilityCardWithDicePAD>(game, game.performAction_TriggerAbilityCardWithDicePAD,
        game.isActionLegal_TriggerAbilityCardWithDicePAD);

public class TriggerAbilityCardWithoutDiceEADSystem(GameModel game)
    : EADSystem(game, game.updateExpectedActionsList_TriggerAbilityCardWithoutDiceEAD);
public class TriggerAbilityCardWithoutDicePADSystem(GameModel game)
    : PADSystem<TriggerAbilityCardWithoutDiceEAD, TriggerAbilityCardWithoutDicePAD>(game,
        game.performAction_TriggerAbilityCardWithoutDicePAD, game.isActionLegal_TriggerAbilityCardWithoutDicePAD);

/// <summary>
/// Without an update rule this choice never enters the list through UpdateExpectedActionsList; it
/// has to be put there by other game code.
/// </summary>
public class SelectAbilityCardToExhaustEADSystem(GameModel game) : EADSystem(game);
public class SelectAbilityCardToExhaustPADSystem(GameModel game)
    : PADSystem<SelectAbilityCardToExhaustEAD, SelectAbilityCardToExhaustPAD>(game, game.performAction_SelectAbilityCardToExhaustPAD,
        game.isActionLegal_SelectAbilityCardToExhaustPAD);

public class SelectCreatureCardEADSystem(GameModel game) : EADSystem(game);
public class SelectCreatureCardPADSystem(GameModel game)
    : PADSystem<SelectCreatureCardEAD, SelectCreatureCardPAD>(game, game.performAction_SelectCreatureCardPAD,
        game.isActionLegal_SelectCreatureCardPAD);

public class SelectCreatureCardFromGraveyardEADSystem(GameModel game) : EADSystem(game);
public class SelectCreatureCardFromGraveyardPADSystem(GameModel game)
    : PADSystem<SelectCreatureCardFromGraveyardEAD, SelectCreatureCardFromGraveyardPAD>(game,
        game.performAction_SelectCreatureCardFromGraveyardPAD, game.isActionLegal_SelectCreatureCardFromGraveyardPAD);

public class SelectTamedCreatureEADSystem(GameModel game) : EADSystem(game);
public class SelectTamedCreaturePADSystem(GameModel game)
    : PADSystem<SelectTamedCreatureEAD, SelectTamedCreaturePAD>(game, game.performAction_SelectTamedCreaturePAD,
        game.isActionLegal_SelectTamedCreaturePAD);

public class PerformBackstabAbilityEADSystem(GameModel game) : EADSystem(game);
public class PerformBackstabAbilityPADSystem(GameModel game)
    : PADSystem<PerformBackstabAbilityEAD, PerformBackstabAbilityPAD>(game, game.performAction_PerformBackstabAbilityPAD,
        game.isActionLegal_PerformBackstabAbilityPAD);

public class SelectDiceToStealEADSystem(GameModel game) : EADSystem(game);
public class SelectDiceToStealPADSystem(GameModel game)
    : PADSystem<SelectDiceToStealEAD, SelectDiceToStealPAD>(game, game.performAction_SelectDiceToStealPAD,
        game.isActionLegal_SelectDiceToStealPAD)
{
    /// <summary>
    /// Keeps the choice of a die with the player even when the expected action is null or leaves a
    /// single option, since the argument isn't read.
    /// </summary>
    public override Boolean_core IsActionAutomaticNow(ExpectedActionData_core? expected) => Boolean_core.False;
}

public class SelectDurodadodiToSummonEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// A new kind of choice follows this pattern: both type arguments must match the pair the engine
/// sends, because PADSystem casts the action to the second one.
/// </summary>
public class SelectDurodadodiToSummonPADSystem(GameModel game)
    : PADSystem<SelectDurodadodiToSummonEAD, SelectDurodadodiToSummonPAD>(game, game.performAction_SelectDurodadodiToSummonPAD,
        game.isActionLegal_SelectDurodadodiToSummonPAD);
