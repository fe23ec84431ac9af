using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>A map of fields joined by lines. The id of a field or a line is its position in the list.</summary>
public abstract class BoardWithConnectedFields_core : Entity_core
{
    [Saved] protected MovraList_core<BoardLine_core> lines;
    [Saved] protected MovraList_core<BoardField_core> fields;

    /// <summary>The line between two fields, by their ids.</summary>
    protected BoardLine_core?[,]? connectionMatrix;

    protected BoardWithConnectedFields_core(string mapName, BoardField_core[] fields, BoardLine_core[] lines)
    {
        MapName = mapName;
        this.fields = new(fields);
        this.lines = new(lines);
    }

    protected BoardWithConnectedFields_core(BoardWithConnectedFields_core objectToCopy) : base(objectToCopy)
    {
        MapName = objectToCopy.MapName;
        fields = new(objectToCopy.fields);
        lines = new(objectToCopy.lines);
    }

    [Saved] public string MapName { get; private set; }

    public abstract BoardWithConnectedFields_core GetCopy();

    public BoardLine_core? GetLineWithId(int lineId) => lineId >= 0 && lineId < lines.Count ? lines[lineId] : null;

    /// <summary>The lines that leave a field, in the order of the fields they lead to.</summary>
    public List<BoardLine_core> GetConnectedLines(int fieldId)
    {
        createConnectionMatrixIfNeeded();
        var connected = new List<BoardLine_core>();
        for (var other = 0; other < fields.Count; other++)
            if (other != fieldId && connectionMatrix![fieldId, other] is { } line)
                connected.Add(line);
        return connected;
    }

    protected virtual void createConnectionMatrixIfNeeded()
    {
        if (connectionMatrix == null)
            createConnectionMatrix();
    }

    protected virtual void createConnectionMatrix()
    {
        connectionMatrix = new BoardLine_core?[fields.Count, fields.Count];
        foreach (var line in lines)
            if (line.adjacentFieldsIds?.List is [var a, var b])
                connectionMatrix[a, b] = connectionMatrix[b, a] = line;
            else
                DebugLogger_core.LogError("Pole AdjacentFieldsIds w Line jest nullem lub ma dlugosc inna niz 2");
    }
}
