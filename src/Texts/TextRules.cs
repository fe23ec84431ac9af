using System.Text.RegularExpressions;
using Movra.Logic;

namespace Movra.Texts;

/// <summary>What a text must keep to, as README.md beside the texts tells translators.</summary>
public static class TextRules
{
    static readonly Regex Place = new(@"\{(\d+|\[\w+\])\}");
    static readonly Regex Tag = new(@"<\s*(/?)\s*(\w+)\s*(=\s*[^<>]+)?>");
    static readonly Regex Icon = new(@"<icon=([^<>]+)>");
    static readonly Regex Key = new(@"^(?:(\w+)/)?(LKey_[^{}]*[^_{}])$");
    static readonly Regex KeyOnCreatureCard = new("^LKey_(Power_(?!Timing_).*|.*_Desc)$");
    static readonly string[] Paired = ["b", "i", "color", "size"];
    static readonly string[] Single = ["icon"];

    /// <summary>The letters that fit on a creature's card, below its name.</summary>
    const int LettersOnCreatureCard = 45;

    /// <summary>These tell which file it is, and whether it is whole. Nobody reads them.</summary>
    static readonly string[] AboutTheFile = ["LKey_LocalizationVersion", "LKey_TEST"];

    /// <summary>The faults of a category's texts, with the line of each.</summary>
    /// <param name="offered">The languages that players can choose: every text stands in all of them.</param>
    public static IEnumerable<(int Line, string Fault)> Check(TextFile file, params string[] offered)
    {
        foreach (var column in file.Columns.Skip(1).Where(column => column != LanguageNames.NotesColumn && !IsLanguage(column)))
            yield return (1, $"{column} is no column of texts. These are: {LanguageNames.NotesColumn}, {string.Join(", ", Languages)}");

        var keys = new HashSet<string>();
        foreach (var row in file.Rows)
        {
            if (!row.IsWellQuoted)
            {
                yield return (row.Line, $"{row.Key}: put a text with a comma or a quote in quotes, closed on the same line, "
                    + "and double the quotes inside it");
                continue;
            }
            if (row.CellsCount > file.Columns.Count)
                yield return (row.Line, $"{row.Key} has {row.CellsCount} cells for {file.Columns.Count} columns: "
                    + "put a text with a comma in quotes");
            if (!keys.Add(row.Key))
                yield return (row.Line, $"{row.Key} stands here twice");
            if (row.English.Length == 0)
                yield return (row.Line, $"{row.Key} has no English text");
            if (!AboutTheFile.Contains(row.Key)
                && offered.Where(language => row.In(file.Columns.IndexOf(language)).Length == 0).ToList() is { Count: > 0 } missing)
                yield return (row.Line, $"{row.Key} has no text in {string.Join(", ", missing)}, which players can choose");
            foreach (var text in row.Translations.Prepend(row.English))
            {
                if (FaultOf(text) is { } fault)
                    yield return (row.Line, $"{row.Key}: {fault} in \"{text}\"");
                if (file.Category == "CreatureCards" && KeyOnCreatureCard.IsMatch(row.Key) && text.Length > LettersOnCreatureCard)
                    yield return (row.Line, $"{row.Key}: {text.Length} letters, and {LettersOnCreatureCard} fit on a card, in \"{text}\"");
            }
            var places = PlacesOf(row.English);
            foreach (var text in row.Translations)
                if (!PlacesOf(text).SetEquals(places))
                    yield return (row.Line, $"{row.Key}: other places than in English in \"{text}\"");
        }
    }

    static IEnumerable<string> Languages => LanguageNames.All.Select(language => language.English);

    static bool IsLanguage(string column) => Languages.Contains(column);

    /// <summary>The pictures among the letters, such as "UI/Health".</summary>
    public static IEnumerable<string> IconsIn(string text) => Icon.Matches(text).Cast<Match>().Select(match => match.Groups[1].Value);

    /// <summary>The term that a text in the code names. One that ends with "_" only begins a key, one with a brace makes several.</summary>
    public static string? TermIn(string text) => Key.Match(text) is { Success: true } match
        ? $"{(match.Groups[1].Success ? match.Groups[1].Value : TextFile.SharedCategory)}/{match.Groups[2].Value}"
        : null;

    public static string? FaultOf(string text)
    {
        if (Place.Replace(text, "").IndexOfAny(['{', '}']) >= 0)
            return "a broken place: only {0} or {[Name]} may stand in braces";
        if (Tag.Replace(text, "").IndexOfAny(['<', '>']) >= 0)
            return "a broken tag";

        var open = new Stack<string>();
        foreach (Match tag in Tag.Matches(text))
        {
            var name = tag.Groups[2].Value;
            var closes = tag.Groups[1].Length > 0;
            if (!Paired.Contains(name) && (closes || !Single.Contains(name)))
                return $"an unknown tag <{name}>";
            if (closes && (open.Count == 0 || open.Pop() != name))
                return $"a </{name}> that closes nothing";
            if (!closes && Paired.Contains(name))
                open.Push(name);
        }
        return open.Count > 0 ? $"an unclosed <{open.Peek()}>" : null;
    }

    public static HashSet<string> PlacesOf(string text) => [.. Place.Matches(text).Cast<Match>().Select(place => place.Value)];
}
