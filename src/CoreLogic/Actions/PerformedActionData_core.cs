using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>What a player did: the unit of input.</summary>
public abstract class PerformedActionData_core : Entity_core
{
    protected PerformedActionData_core(int ownerPlayerId) => OwnerPlayerId = ownerPlayerId;

    protected PerformedActionData_core(PerformedActionData_core objectToCopy) : base(objectToCopy) =>
        OwnerPlayerId = objectToCopy.OwnerPlayerId;

    [Saved] public int OwnerPlayerId { get; protected set; }

    public abstract PerformedActionData_core GetCopy();

    public string ToDebugString() => $"PADType: {GetType().Name}. PADOwner: {OwnerPlayerId}";
}
