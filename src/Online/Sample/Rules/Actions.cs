/*
 * Defines the actions in pairs: an EAD is what the timeline expects, a PAD is what is done to meet
 * it. Beginning a round and the end of the game belong to the controller's id, choices and throws
 * to a player. Only BeginRoundEAD is automatic.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Online.Sample;

public class BeginRoundEAD() : SampleEAD(LogicConsts_core.ControllerActionPlayerID, AutomationType_core.StaticAutomatic);

public class BeginRoundPAD() : PerformedActionData_core(LogicConsts_core.ControllerActionPlayerID);

/// <summary>The wood is on the fire once all have chosen.</summary>
public class ChooseWoodEAD(int playerId) : SampleEAD(playerId, AutomationType_core.Never, UndoStateType_core.CanBeUndo);

public class ChooseWoodPAD(int playerId, Wood wood) : PerformedActionData_core(playerId)
{
    /// <summary>
    /// The constructor takes any value; ChooseWoodPADSystem.IsLegal turns down all but the three
    /// pieces of wood.
    /// </summary>
    [Saved] public Wood Wood { get; private set; } = wood;
}

public class ThrowDiceEAD(int playerId) : SampleEAD(playerId, AutomationType_core.Never);

/// <summary>
/// It carries no dice, as ThrowDicePADSystem draws them from the model's randomizer.
/// </summary>
public class ThrowDicePAD(int playerId) : PerformedActionData_core(playerId);

public class GameOverEAD() : SampleEAD(LogicConsts_core.ControllerActionPlayerID, AutomationType_core.Never);

/// <summary>Nobody performs it: the game stays as it is.</summary>
public class GameOverPAD() : PerformedActionData_core(LogicConsts_core.ControllerActionPlayerID);

public abstract class SampleEAD(
    int playerId, AutomationType_core automation, UndoStateType_core canBeUndo = UndoStateType_core.CanNotBeUndo) : ExpectedActionData_core(
    playerId, SkipStateType_core.CanNotBeSkipped, canBeUndo, IsExpectedVirtual_core.False, automation);
