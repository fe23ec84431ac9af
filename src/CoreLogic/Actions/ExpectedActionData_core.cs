/*
 * Base record of a pending action: who owes it, and whether it can be skipped, undone or is
 * virtual. The kind of automation is not a property of its own but a component, added by the
 * longer constructor and read through AutomationType. Conditions are components as well, and
 * AllConditionFullfield asks them. GetCopy goes through Clone, which sees to it that the copy has
 * its own automation component.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Something that a player, or the system itself, has to do next.</summary>
public abstract class ExpectedActionData_core : Entity_core
{
    /// <summary>
    /// Only a shortcut to the component; null until the longer constructor, a successful lookup in
    /// AutomationType or Clone sets it.
    /// </summary>
    AutomationTypeComponent_core? automationTypeComponentCached;

    protected ExpectedActionData_core(
        int ownerPlayerId, SkipStateType_core canBeSkipped, UndoStateType_core canBeUndo, IsExpectedVirtual_core isVirtual)
    {
        OwnerPlayerId = ownerPlayerId;
        CanBeSkipped = canBeSkipped;
        CanBeUndo = canBeUndo;
        IsVirtual = isVirtual;
    }

    protected ExpectedActionData_core(
        int ownerPlayerId, SkipStateType_core canBeSkipped, UndoStateType_core canBeUndo, IsExpectedVirtual_core isVirtual,
        AutomationType_core automationType) : this(ownerPlayerId, canBeSkipped, canBeUndo, isVirtual) =>
        AddComponent(automationTypeComponentCached = new(automationType));

    [Saved] public int OwnerPlayerId { get; protected set; }
    [Saved] public SkipStateType_core CanBeSkipped { get; protected set; }
    [Saved] public UndoStateType_core CanBeUndo { get; protected set; }

    /// <summary>A virtual action stands for a choice: the systems offer concrete actions in its place.</summary>
    [Saved] public IsExpectedVirtual_core IsVirtual { get; protected set; }

    /// <summary>
    /// With no such component the answer is the enum's default value. A failed search is not
    /// remembered, so a component added later is still found.
    /// </summary>
    public AutomationType_core AutomationType =>
        (automationTypeComponentCached ??= GetFirstComponentOfType<AutomationTypeComponent_core>())?.AutomationType ?? default;

    /// <summary>Records with members that can change replace those in the copy.</summary>
    public virtual ExpectedActionData_core GetCopy() => (ExpectedActionData_core)Clone();

    /// <summary>
    /// The first condition that fails ends the check; an action without conditions passes.
    /// </summary>
    public bool AllConditionFullfield(GameModel_core model)
    {
        foreach (var component in components.List)
            if (component is ConditionComponent_core condition && !condition.IsConditionFulfilled(model))
                return false;
        return true;
    }

    public string ToDebugString() => $"ExpectedType: {GetType().Name}. ExpectedOwner: {OwnerPlayerId}";

    protected override Entity_core Clone()
    {
        var clone = (ExpectedActionData_core)base.Clone();
        // The clone's cache must point to a component of its own, or both records would share one.
        // AutomationType is read from this record, so the value carries over.
        if (automationTypeComponentCached != null)
            clone.AddComponent(clone.automationTypeComponentCached = new(AutomationType));
        return clone;
    }
}
