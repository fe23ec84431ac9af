/*
 * Turns the small JSON back into objects. A text is first cut into a table of entry texts, then
 * the init methods, called with that table, look up a key and parse its text by the requested
 * type. Types that describe themselves are built through reflection from a table of their own, so
 * nested objects recurse through Parse and CreateCustom. Keys are found with or without quotes,
 * because cleaning a damaged text can remove them.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Movra.Platform;
using Movra.Saves.ObjectGraph;

namespace Movra.Logic;

public static partial class Extensions
{
    const string ClassKey = "classKey";
    /// <summary>
    /// DoNotWrapExceptions lets an exception from the constructor arrive as itself, not inside a
    /// TargetInvocationException.
    /// </summary>
    const BindingFlags PublicConstructor = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DoNotWrapExceptions;

    /// <summary>
    /// Quoted runs are matched first and put back through the group; a run of blanks leaves that
    /// group empty and so vanishes. { "a b" : 1 } becomes {"a b":1}.
    /// </summary>
    [GeneratedRegex(@"(?<quoted>""(?:\\.|[^""\\])*"")|\s+")]
    private static partial Regex QuotedOrBlank { get; }

    /// <summary>The text without the blanks that stand outside quotes.</summary>
    public static string GetShortJSON(string json) => QuotedOrBlank.Replace(json, "${quoted}");

    /// <summary>Takes the structure's characters out of quoted texts; when there were any, the quotes go too.</summary>
    public static string GetRemoveSpecialCharactersFromJSON(string json)
    {
        // Splitting at the quotes puts quoted texts at the odd indexes, which is why the loop
        // starts at 1 and steps by 2. {"a":"b,c"} gives b,c at index 3 and ends as {a:bc}.
        var parts = json.Split('"');
        var anyReplaced = false;
        for (var i = 1; i < parts.Length; i += 2)
        {
            parts[i] = RemoveIllegalCharactersFromString(parts[i], out var wasReplaced);
            anyReplaced |= wasReplaced;
        }
        return anyReplaced ? string.Concat(parts) : json;
    }

    /// <summary>Makes an object that describes itself from its JSON. Whatever its constructor stumbles over reaches the caller.</summary>
    public static T CreateFromJson<T>(string json) where T : class, IJsonCustomSerializable
    {
        var entries = FromJsonToDictionary(json);
        // An empty table is right only for a text as short as {}. From a longer one it means that
        // the cutting failed, for instance on a duplicate key or an entry without a colon, and the
        // exception lets the caller try again.
        return entries.Count > 0 || json.Length <= 2 ? (T)CreateCustom(typeof(T), entries) : throw new FormatException("No entries.");
    }

    public static T? fromString2Object<T>(string text) => (T?)Parse(typeof(T), text);

    public static T? initObject<T>(Dictionary<string, string>? entries, string key)
    {
        if (Find(entries, key) is not { } text)
            return default;
        // Refused before parsing, so that lists and Type values are sent to the methods made for
        // them and the caller gets a default with a logged reason.
        if (RefusalOf(typeof(T)) is not { } refusal)
            return fromString2Object<T>(text);
        DevConsole.LogError(refusal);
        return default;
    }

    /// <exception cref="KeyNotFoundException">The table has no such list.</exception>
    public static List<T?> initList<T>(Dictionary<string, string>? entries, string key) =>
        [.. FindList(entries, key).Select(fromString2Object<T>)];

    /// <inheritdoc cref="initList"/>
    public static List<List<T?>> initListOfList<T>(Dictionary<string, string>? entries, string key) =>
        [.. FindList(entries, key).Select(inner => FromJsonToStringList(inner).Select(fromString2Object<T>).ToList())];

    /// <summary>One of the model's types by name.</summary>
    public static Type? initType<T>(Dictionary<string, string>? entries, string key)
    {
        var type = Find(entries, key) is { } text ? fromString2Object<Type>(text) : null;
        if (type?.IsTypeOfOrDerivedFrom<T>() == false)
            DevConsole.LogError($"Nieporawny typ! Oczekiwany typ: {typeof(T).Name}");
        return type;
    }

    /// <summary>Empty when one of the types isn't of the kind.</summary>
    public static List<Type> initTypeList<T>(Dictionary<string, string>? entries, string key)
    {
        // A name that yields null fails the check below too, so the returned list holds no nulls.
        var types = initList<Type>(entries, key);
        if (types.All(type => type?.IsTypeOfOrDerivedFrom<T>() == true))
            return types!;
        DevConsole.LogError($"Nieporawny typ! Oczekiwany typ: {typeof(T).Name}");
        return [];
    }

    /// <summary>
    /// A missing key is only a warning here and gives null, whereas FindList throws for it; both
    /// log a null table as an error.
    /// </summary>
    static string? Find(Dictionary<string, string>? entries, string key)
    {
        if (entries == null)
            DevConsole.LogError("Null param");
        else if (TextOf(entries, key) is { } text)
            return text;
        else
            DevConsole.LogWarning($"Brak klucza w słowniku: {key}");
        return null;
    }

    static List<string> FindList(Dictionary<string, string>? entries, string key)
    {
        if (entries != null)
            return FromJsonToStringList(TextOf(entries, key) ?? throw new KeyNotFoundException(key));
        DevConsole.LogError("Null param");
        return [];
    }

    /// <summary>A table read from JSON has its keys in quotes.</summary>
    static string? TextOf(Dictionary<string, string> entries, string key) =>
        entries.GetValueOrDefault(key) ?? entries.GetValueOrDefault($"\"{key}\"");

    /// <summary>
    /// Null means that the type may be parsed; otherwise the result is the message to log.
    /// </summary>
    static string? RefusalOf(Type type)
    {
        if (type == typeof(Type))
            return "Do inicjalizowania Type użyj metody initType!";
        if (IsSimple(type) || type.IsAssignableTo(typeof(IJsonCustomSerializable)))
            return null;
        return type.IsAssignableTo(typeof(System.Collections.IList))
            ? "Parsujesz niedozwolony typ. Jeśli chcesz sparsować listę, to zamiast initObject<List<T>> skorzystaj initList<T>"
            : "Parsujesz nieznany typ!";
    }

    /// <summary>
    /// The order matters: enums, Type, bool and float also count as simple, so they must be handled
    /// before the general conversion. Enum texts arrive in brackets, so [Local] is trimmed to
    /// Local. Unknown enum names and malformed whole numbers throw, which reaches the caller.
    /// </summary>
    static object? Parse(Type type, string text)
    {
        if (type.IsAssignableTo(typeof(IJsonCustomSerializable)))
            return CreateCustom(type, FromJsonToDictionary(text));
        text = text.Trim('"');
        if (type.IsEnum)
            return Enum.Parse(type, text.Trim('[', ']'));
        if (type == typeof(Type))
            return SavedTypes.FindByFullName(text);
        // Only the exact text True counts as true, the form in which ToJson writes it; anything
        // else is false.
        if (type == typeof(bool))
            return text == bool.TrueString;
        if (type == typeof(float))
            return ParseFloat(text);
        if (IsSimple(type))
            return Convert.ChangeType(text, type);
        DevConsole.LogError("parsujesz nieznany typ");
        return null;
    }

    /// <summary>
    /// Unlike the other numbers, an unreadable float doesn't throw but becomes 0 with a warning.
    /// </summary>
    static float ParseFloat(string text)
    {
        if (float.TryParse(text, out var number))
            return number;
        DevConsole.LogWarning("Problem z parsowanie floata");
        return 0;
    }

    /// <summary>Makes the class that the text names, if it is one of the expected kind, else the expected one itself.</summary>
    static object CreateCustom(Type expected, Dictionary<string, string> entries)
    {
        // A derived class can name itself under this key in its table, so an entry declared as a
        // base type comes back as the derived one.
        var type = TextOf(entries, ClassKey) is { } name ? SavedTypes.FindByFullName(name.Trim('"')) : expected;
        if (type?.IsTypeOfOrDerivedFrom(expected) != true)
        {
            DevConsole.LogWarning("Nazwa klasy została zapisana, ale nie została rozpoznana! " +
                $"Zostatnie użyty domyślny typ: {expected.Name}");
            type = expected;
        }
        // The class needs a public constructor that takes the table; the interface can't demand
        // it, so its absence shows only here, as an exception.
        return Activator.CreateInstance(type, PublicConstructor, null, [entries], null)!;
    }
}
