/*
 * Builds objects from JSON text. CreateFromJson splits the text into a table of raw texts and
 * CreateCustom hands that table to the constructor of the chosen class. Such a constructor can
 * read its members with the init methods, which look up a key through Find and turn its text into
 * a value through Parse. Parse calls CreateCustom again for nested objects, so the reading goes
 * down level by level.
 */
using System.Text.RegularExpressions;
using Movra.Platform;
using Movra.Platform.ObjectGraph;

namespace Movra.Logic;

public static partial class Extensions
{
    /// <summary>
    /// The quotes belong to the key, because the tables are looked up with the key as it stands in
    /// the JSON.
    /// </summary>
    const string ClassKey = "\"classKey\"";

    /// <summary>
    /// Quoted texts are matched whole, with their escaped characters, before blanks are tried, so
    /// blanks inside them survive. For a blank the group is empty and the match vanishes: { "a b" :
    /// 1 } becomes {"a b":1}.
    /// </summary>
    [GeneratedRegex(@"(?<quoted>""(?:\\.|[^""\\])*"")|\s+")]
    private static partial Regex QuotedOrBlank { get; }

    /// <summary>The text without the blanks that stand outside quotes.</summary>
    public static string GetShortJSON(string json) => QuotedOrBlank.Replace(json, "${quoted}");

    /// <summary>Takes the structure's characters out of quoted texts; when there were any, the quotes go too.</summary>
    public static string GetRemoveSpecialCharactersFromJSON(string json)
    {
        var parts = json.Split('"');
        var anyReplaced = false;
        // After splitting at the quotes, the odd parts are those that stood inside them: {"a":"b"}
        // gives {, a, :, b and }.
        for (var i = 1; i < parts.Length; i += 2)
        {
            parts[i] = RemoveIllegalCharactersFromString(parts[i], out var wasReplaced);
            anyReplaced |= wasReplaced;
        }
        return anyReplaced ? string.Concat(parts) : json;
    }

    /// <summary>Makes an object that describes itself from its JSON; nothing when that fails.</summary>
    public static T? CreateFromJson<T>(string json) where T : class, IJsonCustomSerializable
    {
        try
        {
            var entries = FromJsonToDictionary(json);
            // An empty table is accepted only for a text of at most two characters, such as {}. A
            // longer text without entries counts as unreadable and gives null.
            return entries.Count > 0 || json.Length <= 2 ? (T?)CreateCustom(typeof(T), entries) : null;
        }
        catch (Exception error) when (error is FormatException or ArgumentException or KeyNotFoundException or OverflowException)
        {
            DevConsole.LogError($"Błąd interpretacji JSON: {error.Message}");
            return null;
        }
    }

    public static T? fromString2Object<T>(string text) => (T?)Parse(typeof(T), text);

    public static T? initObject<T>(Dictionary<string, string>? entries, string key) =>
        Find(entries, key) is { } text ? fromString2Object<T>(text) : default;

    public static List<T?> initList<T>(Dictionary<string, string>? entries, string key) =>
        Find(entries, key) is { } text ? [.. FromJsonToStringList(text).Select(fromString2Object<T>)] : [];

    /// <summary>
    /// Splits twice: first into the texts of the inner lists, then each of those into its elements.
    /// </summary>
    public static List<List<T?>> initListOfList<T>(Dictionary<string, string>? entries, string key) =>
        Find(entries, key) is { } text
            ? [.. FromJsonToStringList(text).Select(inner => FromJsonToStringList(inner).Select(fromString2Object<T>).ToList())]
            : [];

    /// <summary>One of the model's types by name.</summary>
    public static Type? initType<T>(Dictionary<string, string>? entries, string key)
    {
        var type = initObject<Type>(entries, key);
        // A type of the wrong kind is logged but still returned, and a null passes without this
        // message; initTypeList returns an empty list in both cases.
        if (type?.IsTypeOfOrDerivedFrom<T>() == false)
            DevConsole.LogError($"Nieporawny typ! Oczekiwany typ: {typeof(T).Name}");
        return type;
    }

    /// <summary>Empty when one of the types isn't of the kind.</summary>
    public static List<Type> initTypeList<T>(Dictionary<string, string>? entries, string key)
    {
        var types = initList<Type>(entries, key);
        if (types.All(type => type?.IsTypeOfOrDerivedFrom<T>() == true))
            return types!;
        DevConsole.LogError($"Nieporawny typ! Oczekiwany typ: {typeof(T).Name}");
        return [];
    }

    /// <summary>
    /// Tries the key as given, then in quotes. A missing table or key is logged and gives null,
    /// which the init methods turn into a default value or an empty list.
    /// </summary>
    static string? Find(Dictionary<string, string>? entries, string key)
    {
        if (entries == null)
        {
            DevConsole.LogError("Null param");
            return null;
        }
        // A table read from JSON has its keys in quotes.
        if (entries.GetValueOrDefault(key) is { } text || entries.TryGetValue($"\"{key}\"", out text))
            return text;
        DevConsole.LogWarning($"Brak klucza w słowniku: {key}");
        return null;
    }

    static object? Parse(Type type, string text)
    {
        // Comes before the quotes are trimmed, since an object's text must reach the splitter
        // unchanged.
        if (type.IsAssignableTo(typeof(IJsonCustomSerializable)))
            return CreateCustom(type, FromJsonToDictionary(text));
        text = text.Trim('"');
        // Brackets around the name are dropped, so [LOW] and LOW read alike.
        if (type.IsEnum)
            return Enum.Parse(type, text.Trim('[', ']'));
        if (type == typeof(Type))
            return SavedTypes.FindByFullName(text);
        if (IsSimple(type))
            return Convert.ChangeType(text, type);
        DevConsole.LogError("parsujesz nieznany typ");
        return null;
    }

    /// <summary>Makes the class that the text names, if it is one of the expected kind, else the expected one itself.</summary>
    static object? CreateCustom(Type expected, Dictionary<string, string> entries)
    {
        // Without a class key the expected type is used silently. A name that isn't found, or that
        // names a class of another kind, falls back to it with a warning.
        var type = entries.GetValueOrDefault(ClassKey) is { } name ? SavedTypes.FindByFullName(name.Trim('"')) : expected;
        if (type?.IsTypeOfOrDerivedFrom(expected) != true)
        {
            DevConsole.LogWarning("Nazwa klasy została zapisana, ale nie została rozpoznana! " +
                $"Zostatnie użyty domyślny typ: {expected.Name}");
            type = expected;
        }
        // The table is the single constructor argument, so the class needs a public constructor
        // that takes it.
        return Activator.CreateInstance(type, entries);
    }
}
