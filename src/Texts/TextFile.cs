using Movra.Logic;

namespace Movra.Texts;

/// <summary>One file of content/texts: a category of terms.</summary>
public sealed class TextFile(string path, string content)
{
    public const string SharedCategory = "Core";

    const string SharedFile = "Localization ";

    /// <summary>The file that the framework reads too, and may download, has a longer name.</summary>
    public string Category { get; } = System.IO.Path.GetFileNameWithoutExtension(path) is var name && name.StartsWith(SharedFile)
        ? SharedCategory
        : name;

    public string Path => path;

    public List<TextRow> Rows { get; } = Read(content);

    static List<TextRow> Read(string content)
    {
        var reader = new ByteReader(content);
        reader.ReadCSV();
        var rows = new List<TextRow>();
        while (reader.ReadCSV() is { } cells)
            rows.Add(new TextRow(cells, reader.Line));
        return rows;
    }
}

public sealed class TextRow(List<string> cells, int line)
{
    public string Key => cells[0];
    public int Line => line;
    public string English => cells.Count > 1 ? cells[1] : "";
    public IEnumerable<string> Translations => cells.Skip(2).Where(text => text.Length > 0);
}
