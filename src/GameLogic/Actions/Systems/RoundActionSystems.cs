/*
 * Connects the steps that carry a game from its start through rounds, camp and watch to game over
 * with the rules in GameModel. Each step is a pair. Its EAD system passes no update rule, so it
 * answers False and leaves the list of expected actions as it was; its PAD system passes methods
 * of the same game, which PADSystem calls. By the defaults there a step is legal, can't be undone
 * and has no automatic action, so the extra arguments show where a step differs.
 */
namespace Movra.Logic;

public class StartGameEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// Allowed only makes CanActionBeUndo answer Ok. The override below is needed as well, because the
/// base would return that Ok without restoring anything.
/// </summary>
public class StartGamePADSystem(GameModel game)
    : PADSystem<StartGameEAD, StartGamePAD>(game, game.performAction_StartGamePAD, undo: Allowed)
{
    /// <summary>
    /// Returns the status of the game's own undo in place of the constant. The cast needs the
    /// action to be a StartGamePAD, the type given to the base.
    /// </summary>
    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action) =>
        GameModel.undoPerformAction_StartGamePAD((StartGamePAD)action);
}

public class SetupMapDeckEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// Refused is also the default for undo. The automatic action is built with the expected action's
/// owner: for owner 2 it is new SetupMapDeckPAD(2).
/// </summary>
public class SetupMapDeckPADSystem(GameModel game)
    : PADSystem<SetupMapDeckEAD, SetupMapDeckPAD>(game, game.performAction_SetupMapDeckPAD, game.isActionLegal_SetupMapDeckPAD,
        undo: Refused, automatic: owner => new(owner));

public class StartRoundEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// The automatic action takes no owner, so the same one is built whoever the expected action
/// belongs to.
/// </summary>
public class StartRoundPADSystem(GameModel game)
    : PADSystem<StartRoundEAD, StartRoundPAD>(game, game.performAction_StartRoundPAD, automatic: _ => new());

public class ActivateLocationEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// With no automatic rule, GetAutomaticAction throws NotImplementedException rather than returning
/// null.
/// </summary>
public class ActivateLocationPADSystem(GameModel game)
    : PADSystem<ActivateLocationEAD, ActivateLocationPAD>(game, game.performAction_ActivateLocationPAD);

public class RollAllDicesEADSystem(GameModel game) : EADSystem(game);
public class RollAllDicesPADSystem(GameModel game)
    : PADSystem<RollAllDicesEAD, RollAllDicesPAD>(game, game.performAction_RollAllDicesPAD);

public class UpgradeLowestDiceEADSystem(GameModel game) : EADSystem(game);
public class UpgradeLowestDicePADSystem(GameModel game)
    : PADSystem<UpgradeLowestDiceEAD, UpgradeLowestDicePAD>(game, game.performAction_UpgradeLowestDicePAD,
        game.isActionLegal_UpgradeLowestDicePAD);

public class SelectAdventurerToStealDiceEADSystem(GameModel game) : EADSystem(game);
public class SelectAdventurerToStealDicePADSystem(GameModel game)
    : PADSystem<SelectAdventurerToStealDiceEAD, SelectAdventurerToStealDicePAD>(game, game.performAction_SelectAdventurerToStealDicePAD,
        game.isActionLegal_SelectAdventurerToStealDicePAD)
{
    /// <summary>
    /// Answers no without looking at the expected action, so null is fine. No automatic rule is
    /// passed above, and GetAutomaticAction would throw if asked.
    /// </summary>
    public override Boolean_core IsActionAutomaticNow(ExpectedActionData_core? expected) => Boolean_core.False;
}

public class SelectAdventurerToRestEADSystem(GameModel game) : EADSystem(game);
public class SelectAdventurerToRestPADSystem(GameModel game)
    : PADSystem<SelectAdventurerToRestEAD, SelectAdventurerToRestPAD>(game, game.performAction_SelectAdventurerToRestPAD,
        game.isActionLegal_SelectAdventurerToRestPAD);

public class StartCampPhaseEADSystem(GameModel game) : EADSystem(game);
public class StartCampPhasePADSystem(GameModel game)
    : PADSystem<StartCampPhaseEAD, StartCampPhasePAD>(game, game.performAction_StartCampPhasePAD, automatic: _ => new());

public class TriggerCampPhaseEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// An undo of this step is answered with Ok while the inherited method changes nothing in the game,
/// unlike StartGamePADSystem, which calls the game.
/// </summary>
public class TriggerCampPhasePADSystem(GameModel game)
    : PADSystem<TriggerCampPhaseEAD, TriggerCampPhasePAD>(game, game.performAction_TriggerCampPhasePAD, undo: Allowed,
        automatic: owner => new(owner));

public class EndCampPhaseEADSystem(GameModel game) : EADSystem(game);
public class EndCampPhasePADSystem(GameModel game)
    : PADSystem<EndCampPhaseEAD, EndCampPhasePAD>(game, game.performAction_EndCampPhasePAD);

public class StartWatchPhaseEADSystem(GameModel game) : EADSystem(game);
public class StartWatchPhasePADSystem(GameModel game)
    : PADSystem<StartWatchPhaseEAD, StartWatchPhasePAD>(game, game.performAction_StartWatchPhasePAD, automatic: _ => new());

public class TriggerWatchPhaseEADSystem(GameModel game) : EADSystem(game);
public class TriggerWatchPhasePADSystem(GameModel game)
    : PADSystem<TriggerWatchPhaseEAD, TriggerWatchPhasePAD>(game, game.performAction_TriggerWatchPhasePAD, undo: Allowed,
        automatic: owner => new(owner));

public class TriggerRefreshCreaturesLineEADSystem(GameModel game) : EADSystem(game);
/// <summary>
/// Automatic for its owner like the camp and watch triggers, but with no undo passed, so an undo is
/// refused here.
/// </summary>
public class TriggerRefreshCreaturesLinePADSystem(GameModel game)
    : PADSystem<TriggerRefreshCreaturesLineEAD, TriggerRefreshCreaturesLinePAD>(game, game.performAction_TriggerRefreshCreaturesLinePAD,
        automatic: owner => new(owner));

public class EndWatchPhaseEADSystem(GameModel game) : EADSystem(game);
public class EndWatchPhasePADSystem(GameModel game)
    : PADSystem<EndWatchPhaseEAD, EndWatchPhasePAD>(game, game.performAction_EndWatchPhasePAD);

public class EndRoundEADSystem(GameModel game) : EADSystem(game);
public class EndRoundPADSystem(GameModel game)
    : PADSystem<EndRoundEAD, EndRoundPAD>(game, game.performAction_EndRoundPAD, automatic: _ => new());

public class GameOverEADSystem(GameModel game) : EADSystem(game);
public class GameOverPADSystem(GameModel game)
    : PADSystem<GameOverEAD, GameOverPAD>(game, game.performAction_GameOverPAD);
