using Movra.Platform;

namespace Movra.Logic.ObjectCore;

public enum AutomationType_core { Invalid = 0, StaticAutomatic = 1, DynamicAutomatic = 2, Never = 3 }

public enum ExpectedActionListUpdatingBehaviour_core { Invalid = 0, NeverUpdates = 1, Updates = 2 }

/// <summary>On a virtual expected action: the concrete one that the player's choice answered.</summary>
public class ConcreteExpected_core(ExpectedActionData_core? expected) : Component_core
{
    [Saved] public ExpectedActionData_core? Expected { get; set; } = expected;

    public override Component_core GetCopy() => new ConcreteExpected_core(Expected?.GetCopy());
}

/// <summary>On an expected action: whether it is performed without the player.</summary>
public class AutomationTypeComponent_core(AutomationType_core automationType) : Component_core
{
    [Saved] public AutomationType_core AutomationType { get; set; } = automationType;
}

/// <summary>On an expected-action system: whether it takes part in updating expected lists.</summary>
public class ExpectedActionListUpdatingBehaviourComponent_core(ExpectedActionListUpdatingBehaviour_core behaviour) : Component_core
{
    [Saved] public ExpectedActionListUpdatingBehaviour_core Behaviour { get; set; } = behaviour;
}

/// <summary>On an expected action: the id of what caused it.</summary>
public class ExpectedActionDataSource_core(int sourceTypeId) : Component_core
{
    [Saved] public int SourceTypeId { get; set; } = sourceTypeId;
}

/// <summary>On an expected action: the done timeline element it refers to. When that one was skipped, so is this.</summary>
public class ReferencedTimelineElementID_core(int referencedTimelineElementId) : Component_core
{
    [Saved] public int ReferencedTimelineElementId { get; set; } = referencedTimelineElementId;
}
