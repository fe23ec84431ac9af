/*
 * Declares the expected actions that carry a game from setup through its rounds to its end. Those
 * without an owner parameter belong to the Controller id inherited from GameEAD, while the others
 * are given an owner. The camp and watch phases follow one pattern: a start and a trigger that are
 * automatic, a virtual record that stands for the open phase, and an end that is not automatic.
 */
using Automation = Movra.Logic.ObjectCore.AutomationType_core;
using Skip = Movra.Logic.ObjectCore.SkipStateType_core;
using Undo = Movra.Logic.ObjectCore.UndoStateType_core;
using Virtual = Movra.Logic.ObjectCore.IsExpectedVirtual_core;

namespace Movra.Logic;

public class StartGameEAD() : GameEAD(Controller);
public class SetupMapDeckEAD() : GameEAD(Controller, Skip.CanNotBeSkipped, Undo.CanNotBeUndo, Virtual.False, Automation.StaticAutomatic);
/// <summary>
/// The named argument skips over the other flags, which stay at their default values.
/// </summary>
public class StartRoundEAD() : GameEAD(Controller, automation: Automation.StaticAutomatic);
/// <summary>
/// Belonging to the Controller does not make an action automatic: no automation is passed, so it
/// stays at Never, as it does for StartGameEAD and RollAllDicesEAD.
/// </summary>
public class ActivateLocationEAD() : GameEAD(Controller, Skip.CanNotBeSkipped, Undo.CanNotBeUndo, Virtual.False);
public class RollAllDicesEAD() : GameEAD(Controller, Skip.CanNotBeSkipped, Undo.CanNotBeUndo, Virtual.False);
public class UpgradeLowestDiceEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False);

public class SelectAdventurerToStealDiceEAD(int owner)
    : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False, Automation.DynamicAutomatic);

public class SelectAdventurerToRestEAD(int owner) : GameEAD(owner);

public class StartCampPhaseEAD() : GameEAD(Controller, automation: Automation.StaticAutomatic);
public class TriggerCampPhaseEAD(int owner) : GameEAD(owner, automation: Automation.StaticAutomatic);

/// <summary>The open camp phase; the camp's actions are offered in its place.</summary>
public class VirtualCampPhaseEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.True);

public class EndCampPhaseEAD(int owner) : GameEAD(owner);

public class StartWatchPhaseEAD() : GameEAD(Controller, automation: Automation.StaticAutomatic);

/// <summary>
/// Undo is the one flag not named here, so it keeps its default value.
/// </summary>
public class TriggerWatchPhaseEAD(int owner)
    : GameEAD(owner, Skip.CanNotBeSkipped, isVirtual: Virtual.False, automation: Automation.StaticAutomatic);

/// <summary>The open watch phase; the watch's actions are offered in its place.</summary>
public class VirtualWatchPhaseEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.True);

/// <summary>One step of the creature line towards rest.</summary>
public class TriggerRefreshCreaturesLineEAD(int owner) : GameEAD(owner);

public class EndWatchPhaseEAD(int owner) : GameEAD(owner);
public class EndRoundEAD() : GameEAD(Controller, automation: Automation.StaticAutomatic);

/// <summary>
/// GameOverPAD carries only an owner, so the outcome of the game is held on this side of the pair.
/// </summary>
public class GameOverEAD(int owner, bool isVictory) : GameEAD(owner)
{
    public readonly bool IsVictory = isVictory;
}
