namespace Movra.Logic.ObjectCore;

/// <summary>Finds the system that is responsible for a record.</summary>
public interface IActionSystems_core
{
    void AddActionsSystems(ExpectedActionsSystem_core? expectedSystem, PerformedActionsSystem_core? performedSystem);
    void AddResultSystem(ResultActionsSystem_core? system);
    ResultActionsSystem_core? GetResponsibleResultSystem(ResultActionData_core? result);
    PerformedActionsSystem_core? GetResponsibleActionSystem(PerformedActionData_core? action);
    PerformedActionsSystem_core? GetResponsibleActionSystem(ExpectedActionData_core? expected);

    /// <summary>Calls the function on every system that updates expected lists, in the order of their registration.</summary>
    void ForEachExpectedActionsSystem(Action<ExpectedActionsSystem_core>? function);
}
