/*
 * Wraps a number so that answers can be compared, saved and extended by games without a shared
 * enum. Equality, hash and text depend on statusCode alone, so a status made elsewhere with the
 * same number is the same answer. A default value has code 0, which equals Unknown and not Ok, so
 * success has to be tested by comparing with Ok.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The answer of every check and operation of the engine: Ok, or the reason of a refusal. Games add codes from 101 on.</summary>
public struct ActionStatus_core(int statusCode) : IEquatable<ActionStatus_core>
{
    public static readonly ActionStatus_core Unknown = new(0);
    public static readonly ActionStatus_core UnknownError = new(1);
    public static readonly ActionStatus_core Ok = new(2);
    public static readonly ActionStatus_core ActionNotExpected = new(3);
    public static readonly ActionStatus_core TurnOwnerPlayerDoNotExist = new(4);
    public static readonly ActionStatus_core NoCurrentActionOnTimeline = new(5);
    public static readonly ActionStatus_core NoActionToUndoFotThisPlayer = new(6);
    public static readonly ActionStatus_core NoResponsibleSystem = new(7);
    public static readonly ActionStatus_core ActionCannotBeUndo = new(8);
    public static readonly ActionStatus_core ActionCannotBeSkipped = new(9);
    public static readonly ActionStatus_core NotAllConditionWereFullfilled = new(10);
    public static readonly ActionStatus_core ActionCancelled = new(11);
    public static readonly ActionStatus_core InvalidPlayerID = new(12);
    public static readonly ActionStatus_core InvalidEnumValue = new(13);
    public static readonly ActionStatus_core PlayerIsAlreadyOfType = new(13);
    public static readonly ActionStatus_core NoAutomaticAction = new(14);
    public static readonly ActionStatus_core NullValue = new(15);
    public static readonly ActionStatus_core ExpectedIsNull = new(16);

    /// <summary>
    /// The number itself is saved, so changing the code of a status changes what existing saves
    /// mean. The 2 in IfMissing is the code of Ok.
    /// </summary>
    [Saved, IfMissing(2)] public int statusCode { get; set; } = statusCode;

    public static bool operator ==(ActionStatus_core a, ActionStatus_core b) => a.statusCode == b.statusCode;
    public static bool operator !=(ActionStatus_core a, ActionStatus_core b) => a.statusCode != b.statusCode;

    public readonly bool Equals(ActionStatus_core other) => this == other;
    /// <summary>
    /// A boxed status compares by its code; null or an object of another type is unequal.
    /// </summary>
    public override readonly bool Equals(object? obj) => obj is ActionStatus_core other && this == other;
    public override readonly int GetHashCode() => statusCode.GetHashCode();
    /// <summary>
    /// Gives the bare number, so Ok appears as 2 in a message.
    /// </summary>
    public override readonly string ToString() => statusCode.ToString();
}
