/*
 * Base class for the fields of a board, which know the lines that touch them only by id, so
 * copying a field copies numbers and no line objects.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

public abstract class BoardField_core : Entity_core
{
    [Saved] protected MovraList_core<int> adjacentLlinesIds;

    protected BoardField_core(int id, BoardLine_core[] lines)
    {
        Id = id;
        adjacentLlinesIds = new(Array.ConvertAll(lines, line => line.Id));
    }

    protected BoardField_core(BoardField_core objectToCopy) : base(objectToCopy)
    {
        Id = objectToCopy.Id;
        adjacentLlinesIds = new(objectToCopy.adjacentLlinesIds);
    }

    [Saved] public int Id { get; private set; }

    public abstract bool IsOccupied { get; }

    public abstract BoardField_core GetCopy();

    /// <summary>
    /// Changes this field's side only; the line's own adjacentFieldsIds stays as it is.
    /// </summary>
    public void AddConnection(BoardLine_core line) => adjacentLlinesIds.List.Add(line.Id);

    public void RemoveConnection(BoardLine_core line) => adjacentLlinesIds.List.Remove(line.Id);

    public void AddNewAdjacentLines(List<int> lineIds) => adjacentLlinesIds.List.AddRange(lineIds);
}
