/*
 * Base of the systems that reverse one kind of recorded effect; DictionaryBasedActionSystems_core
 * registers each under its ResultActionType.
 */
namespace Movra.Logic.ObjectCore;

/// <summary>Takes back one kind of result.</summary>
public abstract class ResultActionsSystem_core(Type resultActionType, GameModel_core model) : Entity_core
{
    public readonly Type ResultActionType = resultActionType;
    protected readonly GameModel_core gameModel = model;

    public abstract ActionStatus_core UndoResult(ResultActionData_core result);
}
