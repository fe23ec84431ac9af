/*
 * Registers systems and finds them by the runtime type of a record. Registration has to come
 * first; a lookup then uses GetType as the key, so a subclass of a registered record is not found.
 * A performed system stands in two tables, under its performed and its expected type, so either
 * record leads to it. Expected systems are kept in a list, because they are run in order and not
 * looked up.
 */
namespace Movra.Logic.ObjectCore;

/// <summary>The systems by the exact class of their records.</summary>
public class DictionaryBasedActionSystems_core : IActionSystems_core
{
    readonly List<ExpectedActionsSystem_core> eadTypeToEADSystem = [];
    readonly Dictionary<Type, PerformedActionsSystem_core> padTypeToPADSystem = [];
    readonly Dictionary<Type, PerformedActionsSystem_core> eadTypeToPADSystem = [];
    readonly Dictionary<Type, ResultActionsSystem_core> resultTypeToResultSystem = [];

    public void AddActionsSystems(ExpectedActionsSystem_core? expectedSystem, PerformedActionsSystem_core? performedSystem)
    {
        // Without an expected system nothing is registered, not even the performed system that
        // came with it.
        if (expectedSystem == null)
        {
            DebugLogger_core.LogError("Err while adding new EAD/PAD systems");
            return;
        }
        // The behaviour is read only here, so it must be set before registration; a later change
        // neither adds the system to the list nor removes it. The performed system is registered
        // either way.
        if (expectedSystem.GetUpdateBehaviour() == ExpectedActionListUpdatingBehaviour_core.Updates)
            eadTypeToEADSystem.Add(expectedSystem);
        if (performedSystem == null)
            return;
        // Add throws on a key that is already there, so each performed type and each expected type
        // can have one system only.
        padTypeToPADSystem.Add(performedSystem.PerformedActionType, performedSystem);
        eadTypeToPADSystem.Add(performedSystem.ExpectedActionType, performedSystem);
    }

    public void AddResultSystem(ResultActionsSystem_core? system)
    {
        if (system == null)
            DebugLogger_core.LogError("Err while adding new resutl system");
        else
            resultTypeToResultSystem.Add(system.ResultActionType, system);
    }

    public ResultActionsSystem_core? GetResponsibleResultSystem(ResultActionData_core? result)
    {
        if (result == null)
            return null;
        var system = resultTypeToResultSystem.GetValueOrDefault(result.GetType());
        if (system == null)
            DebugLogger_core.LogError("Err while getting ResultActionsSystem_core");
        return system;
    }

    public PerformedActionsSystem_core? GetResponsibleActionSystem(PerformedActionData_core? action)
    {
        if (action == null)
            return null;
        var type = action.GetType();
        var system = padTypeToPADSystem.GetValueOrDefault(type);
        // These three records may come without a system, so for them null is returned and no error
        // is logged.
        var isSpecial = type == typeof(SkipPAD_Core) || type == typeof(ConditionNotFullfilledPAD_Core) || type == typeof(CancelPAD_Core);
        if (system == null && !isSpecial)
            DebugLogger_core.LogError($"Err while getting PerformedActionsSystem_core: {type.FullName}");
        return system;
    }

    /// <summary>
    /// An unregistered type gives null without a log entry, so the caller has to deal with it.
    /// </summary>
    public PerformedActionsSystem_core? GetResponsibleActionSystem(ExpectedActionData_core? expected) =>
        expected == null ? null : eadTypeToPADSystem.GetValueOrDefault(expected.GetType());

    public void ForEachExpectedActionsSystem(Action<ExpectedActionsSystem_core>? function)
    {
        // The function must not register another updating system: changing the list during the
        // loop makes the enumeration throw.
        if (function != null)
            foreach (var system in eadTypeToEADSystem)
                function(system);
    }
}
