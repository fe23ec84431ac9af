namespace Movra.Logic;

/// <summary>A file of texts: a row for each key, a column for each language.</summary>
public sealed class LocalizationTable
{
    readonly Dictionary<string, string[]> _texts = [];

    LocalizationTable(string[] languages) => Languages = languages;

    /// <summary>The English names of the languages, in the order of their columns.</summary>
    public string[] Languages { get; }

    /// <summary>Nothing when the text has no header with a language in it.</summary>
    public static LocalizationTable? Read(string text)
    {
        var reader = new ByteReader(text);
        if (reader.ReadCSV() is not { Count: >= 2 } header)
            return null;
        var notes = header.IndexOf(LanguageNames.NotesColumn);
        var table = new LocalizationTable([.. WithoutNotes(header).Skip(1).Select(LanguageNames.InEnglish)]);
        while (reader.ReadCSV() is { } cells)
            if (WithoutNotes(cells) is { Count: >= 2 } && cells[0].Length > 0)
                table.Add(cells);
        return table;

        List<string> WithoutNotes(List<string> cells)
        {
            if (notes > 0 && notes < cells.Count)
                cells.RemoveAt(notes);
            return cells;
        }
    }

    /// <summary>The texts of one language, as lines of a key, an equals sign and a text. Two slashes begin a comment.</summary>
    public static LocalizationTable ReadPlain(string language, string text)
    {
        var table = new LocalizationTable([language]);
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries))
            if (!line.StartsWith("//") && line.Split('=', 2, StringSplitOptions.TrimEntries) is [var key, var value])
                table._texts[key] = [value.Replace("\\n", "\n")];
        return table;
    }

    public bool Contains(string key) => _texts.ContainsKey(key);

    /// <summary>The text in a language's column, in the first column when that one has none, or nothing for an unknown key.</summary>
    public string? Find(string key, int column)
    {
        if (!_texts.TryGetValue(key, out var texts))
            return null;
        return column >= 0 && column < texts.Length && texts[column].Length > 0 ? texts[column] : texts[0];
    }

    void Add(List<string> cells)
    {
        if (_texts.ContainsKey(cells[0]))
            DebugLogger_core.LogWarning($"Localization key '{cells[0]}' is already present");
        // Only the filled columns take room: most rows of a young translation end early.
        _texts[cells[0]] = [.. cells.Skip(1).Take(Languages.Length)];
    }
}
