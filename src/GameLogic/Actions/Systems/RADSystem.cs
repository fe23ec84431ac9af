/*
 * Pairs the kinds of result the game reports with systems for the engine. The base hands
 * typeof(TResult) and the game to the engine's class, and the systems under it choose only their
 * answer to an undo. UndoResult returns that status or, when none was given, throws
 * NotImplementedException; either way it leaves the game untouched.
 */
namespace Movra.Logic;

/// <summary>Base of the game's result systems. None is registered: no result can be taken back.</summary>
/// <param name="undo">The answer to an undo; without it the result has none.</param>
public abstract class RADSystem<TResult>(GameModel game, ActionStatus_core? undo = null) : ResultActionsSystem_core(typeof(TResult), game)
    where TResult : ResultActionData_core
{
    public GameModel GameModel => (GameModel)gameModel;

    public override ActionStatus_core UndoResult(ResultActionData_core result) => undo ?? throw new NotImplementedException();
}

public class CreatureCardDefeatedRADSystem(GameModel game) : RADSystem<CreatureCardDefeatedRAD>(game);
public class CreatureCardHealthChangedRADSystem(GameModel game) : RADSystem<CreatureCardHealthChangedRAD>(game);

/// <summary>
/// With a status passed, UndoResult returns Unknown instead of throwing; nothing about the
/// triggered power is reverted.
/// </summary>
public class CreatureCardPowerTriggeredRADSystem(GameModel game)
    : RADSystem<CreatureCardPowerTriggeredRAD>(game, undo: ActionStatus_core.Unknown);

public class FirewoodChangedRADSystem(GameModel game) : RADSystem<FirewoodChangedRAD>(game, undo: ActionStatus_core.Unknown);
public class MoveDiceToCampPlaceRADSystem(GameModel game) : RADSystem<MoveDiceToCampPlaceRAD>(game);
public class NewCreatureAppearedRADSystem(GameModel game) : RADSystem<NewCreatureAppearedRAD>(game, undo: ActionStatus_core.Unknown);
public class RegainDiceRADSystem(GameModel game) : RADSystem<RegainDiceRAD>(game);
public class SpawnHordeRADSystem(GameModel game) : RADSystem<SpawnHordeRAD>(game);
public class StealDiceRADSystem(GameModel game) : RADSystem<StealDiceRAD>(game);
