/*
 * Base class for the lines of a board, which name their fields by id, and the component that marks
 * a line as blocked or not.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Joins two fields.</summary>
public abstract class BoardLine_core : Entity_core
{
    /// <summary>
    /// BoardWithConnectedFields_core uses these ids as matrix positions and needs exactly two; it
    /// logs a line with another count and leaves it unconnected.
    /// </summary>
    [Saved] protected internal MovraList_core<int> adjacentFieldsIds;

    protected BoardLine_core(int id, int[] fieldIds)
    {
        Id = id;
        adjacentFieldsIds = new(fieldIds);
    }

    protected BoardLine_core(BoardLine_core objectToCopy) : base(objectToCopy)
    {
        Id = objectToCopy.Id;
        adjacentFieldsIds = new(objectToCopy.adjacentFieldsIds);
    }

    [Saved] public int Id { get; private set; }

    public abstract BoardLine_core GetCopy();
}

public enum BoardLineBlockedState_core { Invalid = 0, NotBlocked = 1, Blocked = 2 }

/// <summary>On a line: whether it can be passed.</summary>
public class BlockedLineComponent_core(BoardLineBlockedState_core blockedState) : Component_core
{
    [Saved] public BoardLineBlockedState_core BlockedState { get; set; } = blockedState;
}
