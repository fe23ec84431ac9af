using System.Text.RegularExpressions;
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

    /// <summary>What stands above the columns.</summary>
    public List<string> Columns { get; } = TextRow.Split(content.Split('\n')[0]);

    public List<TextRow> Rows { get; } = Read(content);

    /// <summary>Each line by itself, so that a quote left open spoils no other.</summary>
    static List<TextRow> Read(string content)
    {
        var lines = content.Split('\n');
        var notes = TextRow.Split(lines[0]).IndexOf(LanguageNames.NotesColumn);
        return [.. lines.Select((source, index) => new TextRow(source, index + 1, notes)).Skip(1).Where(row => row.Key.Length > 0)];
    }
}

/// <param name="notes">The column that holds no translation, or -1.</param>
public sealed class TextRow(string source, int line, int notes)
{
    static readonly Regex WellQuoted = new("""^(("([^"]|"")*"|(?! )[^",]*)(,|\s*$))+$""");

    readonly List<string> _cells = Split(source);

    public string Key => _cells[0];
    public int Line => line;
    public int CellsCount => _cells.Count;
    public string English => In(1);

    /// <summary>What stands in a column; nothing where the row is shorter.</summary>
    public string In(int column) => column >= 0 && column < _cells.Count ? _cells[column] : "";

    public IEnumerable<string> Translations => _cells.Where((text, column) => column > 1 && column != notes && text.Length > 0);

    /// <summary>Whether quotes are closed in their cell. A cell that begins with a blank was cut off at a comma.</summary>
    public bool IsWellQuoted => WellQuoted.IsMatch(source);

    /// <summary>Only the key of a line with an open quote can be trusted.</summary>
    public static List<string> Split(string line) => new ByteReader(line).ReadCSV() ?? [line.Split(',')[0].Trim()];
}
