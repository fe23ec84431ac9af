using Movra.Platform;

namespace Movra.Logic.ObjectCore;

public class CurrentRoundNumberChangedRAD_core(int previousRoundNumber) : ResultActionData_core
{
    [Saved] public int PreviousRoundNumber { get; private set; } = previousRoundNumber;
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
