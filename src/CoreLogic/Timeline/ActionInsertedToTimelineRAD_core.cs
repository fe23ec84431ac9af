using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Performing an action added an expected one.</summary>
public class ActionInsertedToTimelineRAD_core : ResultActionData_core
{
    public ActionInsertedToTimelineRAD_core(int elementId, Type expectedType)
    {
        ElementId = elementId;
        ExpectedType = expectedType;
    }

    public ActionInsertedToTimelineRAD_core(ActionInsertedToTimelineRAD_core objectToCopy) : base(objectToCopy)
    {
        ElementId = objectToCopy.ElementId;
        ExpectedType = objectToCopy.ExpectedType;
    }

    [Saved] public int ElementId { get; private set; }
    [Saved] public Type ExpectedType { get; private set; }

    public override ResultActionData_core GetCopy() => new ActionInsertedToTimelineRAD_core(this);
}

public class ActionInsertedToTimelineRADSystem_core(GameModel_core model)
    : ResultActionsSystem_core(typeof(ActionInsertedToTimelineRAD_core), model)
{
    public override ActionStatus_core UndoResult(ResultActionData_core result) =>
        gameModel.Timeline.UndoAddEAD(((ActionInsertedToTimelineRAD_core)result).ElementId);
}
