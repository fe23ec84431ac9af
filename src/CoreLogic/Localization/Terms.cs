using System.Text.RegularExpressions;
using Movra.Platform;

namespace Movra.Logic;

/// <summary>The game's texts. A term is the name of a category, a slash and a key: "Game/LKey_Victory".</summary>
/// <remarks>Each category is a file in content/texts; "Core" is the one that the framework's screens share.</remarks>
public static partial class Terms
{
    const string SharedCategory = "Core";

    static readonly Dictionary<string, LocalizationTable?> Categories = [];
    static readonly List<ITermParameters> Parameters = [];

    /// <summary>Raised when visible texts have to be read again: another language, other texts, or another parameter.</summary>
    public static event Action? Changed;

    static Terms() => Localization.TextsChanged += () =>
    {
        Categories.Clear();
        Changed?.Invoke();
    };

    /// <summary>The text in the current language, or empty for an unknown term.</summary>
    public static string Translate(string term) => Translate(term, Localization.language);

    public static string Translate(string term, string language)
    {
        if (term.Split('/', 2) is not [var category, var key])
            return "";
        if (category == SharedCategory)
            return Localization.Find(key, language) ?? "";
        if (!Categories.TryGetValue(category, out var table))
            Categories[category] = table = Assets.Text($"texts/{category}") is { } text ? LocalizationTable.Read(text) : null;
        return table?.Find(key, Array.IndexOf(table.Languages, language)) ?? "";
    }

    /// <summary>Puts the value of each named parameter in its place: {[Count]}. One that nobody supplies stays as it is.</summary>
    public static string ApplyParameters(string text) => NamedParameter.Replace(text, match =>
        Parameters.Select(source => source.GetParameterValue(match.Groups[1].Value)).FirstOrDefault(value => value != null) ?? match.Value);

    public static void AddParameters(ITermParameters source)
    {
        if (!Parameters.Contains(source))
            Parameters.Add(source);
        LocalizeAll();
    }

    public static void RemoveParameters(ITermParameters source) => Parameters.Remove(source);

    /// <summary>Has every visible text read again.</summary>
    public static void LocalizeAll() => Changed?.Invoke();

    [GeneratedRegex(@"\{\[(\w+)\]\}")]
    private static partial Regex NamedParameter { get; }
}

/// <summary>Supplies the values of named parameters in texts.</summary>
public interface ITermParameters
{
    /// <summary>Nothing for a name that isn't known here.</summary>
    string? GetParameterValue(string name);
}

public static class StringExtension
{
    /// <summary>The text of a term in the current language, empty for an unknown one.</summary>
    public static string GetTranslation(this string term) => Terms.Translate(term);
}
