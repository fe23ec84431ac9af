namespace Movra.Logic.ObjectCore;

// The engine performs these three itself, no system answers them.

/// <summary>The owner skips its current expected action.</summary>
public class SkipPAD_Core : PerformedActionData_core
{
    public SkipPAD_Core(int ownerPlayerId) : base(ownerPlayerId) { }
    public SkipPAD_Core(SkipPAD_Core objectToCopy) : base(objectToCopy) { }
    public override PerformedActionData_core GetCopy() => new SkipPAD_Core(this);
}

/// <summary>Closes the owner's current element because all of its expected actions are cancelled.</summary>
public class CancelPAD_Core : PerformedActionData_core
{
    public CancelPAD_Core(int ownerPlayerId) : base(ownerPlayerId) { }
    public CancelPAD_Core(CancelPAD_Core objectToCopy) : base(objectToCopy) { }
    public override PerformedActionData_core GetCopy() => new CancelPAD_Core(this);
}

/// <summary>Closes the owner's current element because none of its expected actions has its conditions fulfilled.</summary>
public class ConditionNotFullfilledPAD_Core : PerformedActionData_core
{
    public ConditionNotFullfilledPAD_Core(int ownerPlayerId) : base(ownerPlayerId) { }
    public ConditionNotFullfilledPAD_Core(ConditionNotFullfilledPAD_Core objectToCopy) : base(objectToCopy) { }
    public override PerformedActionData_core GetCopy() => new ConditionNotFullfilledPAD_Core(this);
}
