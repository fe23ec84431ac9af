using Movra.Platform;

namespace Movra.Logic.ObjectCore;

public class CurrentRoundNumberChangedRAD_core : ResultActionData_core
{
    public CurrentRoundNumberChangedRAD_core(int previousRoundNumber) => PreviousRoundNumber = previousRoundNumber;

    public CurrentRoundNumberChangedRAD_core(CurrentRoundNumberChangedRAD_core objectToCopy) : base(objectToCopy) =>
        PreviousRoundNumber = objectToCopy.PreviousRoundNumber;

    [Saved] public int PreviousRoundNumber { get; private set; }

    public override ResultActionData_core GetCopy() => new CurrentRoundNumberChangedRAD_core(this);
}

public class CurrentRoundNumberChangedRADSystem_core(GameModel_core model)
    : ResultActionsSystem_core(typeof(CurrentRoundNumberChangedRAD_core), model)
{
    public override ActionStatus_core UndoResult(ResultActionData_core result)
    {
        gameModel.CurrentRoundNumber = ((CurrentRoundNumberChangedRAD_core)result).PreviousRoundNumber;
        return ActionStatus_core.Ok;
    }
}
