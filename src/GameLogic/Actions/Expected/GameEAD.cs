namespace Movra.Logic;

/// <summary>Base of what the game expects to happen. Unless a record says otherwise it waits for the player.</summary>
public abstract class GameEAD(int owner, SkipStateType_core skip = default, UndoStateType_core undo = default,
    IsExpectedVirtual_core isVirtual = default, AutomationType_core automation = AutomationType_core.Never)
    : ExpectedActionData_core(owner, skip, undo, isVirtual, automation)
{
    protected const int Controller = LogicConsts_core.ControllerActionPlayerID;
}
