using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>What a player did: the unit of input.</summary>
public abstract class PerformedActionData_core : Entity_core
{
    protected PerformedActionData_core(int ownerPlayerId) => OwnerPlayerId = ownerPlayerId;

    [Saved] public int OwnerPlayerId { get; protected set; }

    /// <summary>Records with members that can change replace those in the copy.</summary>
    public virtual PerformedActionData_core GetCopy() => (PerformedActionData_core)Clone();

    public string ToDebugString() => $"PADType: {GetType().Name}. PADOwner: {OwnerPlayerId}";
}
