/*
 * Records on the element being performed that an expected action was inserted, by id and class.
 * Undoing this result removes the expected element with that id through Timeline.UndoAddEAD, which
 * also frees the id.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Performing an action added an expected one.</summary>
public class ActionInsertedToTimelineRAD_core(int elementId, Type expectedType) : ResultActionData_core
{
    [Saved] public int ElementId { get; private set; } = elementId;
    [Saved] public Type ExpectedType { get; private set; } = expectedType;
}

public class ActionInsertedToTimelineRADSystem_core(GameModel_core model)
    : ResultActionsSystem_core(typeof(ActionInsertedToTimelineRAD_core), model)
{
    public override ActionStatus_core UndoResult(ResultActionData_core result) =>
        gameModel.Timeline.UndoAddEAD(((ActionInsertedToTimelineRAD_core)result).ElementId);
}
