/*
 * Writes values and self-describing objects as the small JSON that the reading methods understand.
 * An object's toDict fills a table through the Add methods, which turn each value into text at
 * once; FromDictionaryToJson then joins the table into one object text. Objects inside objects go
 * through ToJson, which calls toDict again.
 */
using System.Collections.ObjectModel;
using Movra.Platform;

namespace Movra.Logic;

public static partial class Extensions
{
    /// <summary>
    /// Keys get their quotes here, while values must already be finished JSON, since they are
    /// inserted as they stand.
    /// </summary>
    public static string FromDictionaryToJson(Dictionary<string, string> entries) =>
        $"{{{string.Join(",", entries.Select(entry => $"\"{entry.Key}\":{entry.Value}"))}}}";

    public static string FromListToJson<T>(IReadOnlyCollection<T> list) => $"[{string.Join(",", list.Select(element => ToJson(element)))}]";

    /// <summary>The elements that can't describe themselves are left out.</summary>
    public static string FromCustomListToJson<T>(IReadOnlyCollection<T> list) =>
        FromListToJson(list.OfType<IJsonCustomSerializable>().ToList());

    /// <summary>
    /// A null value or a taken key is skipped with a warning, so the first value stays. Lists are
    /// turned away because ToJson has no form for them.
    /// </summary>
    public static void AddObject<T>(Dictionary<string, string> entries, string key, T value)
    {
        if (value == null)
            DevConsole.LogWarning("próba zapisu elementu, który jest nullem");
        else if (entries.ContainsKey(key))
            DevConsole.LogWarning($"klucz juz istnieje w słowniku: {key}");
        else if (value is System.Collections.IList)
            DevConsole.LogError("parsujesz liste. Zamiast funkcji AddObject wywołaj funkcje AddList");
        else
            entries.Add(key, ToJson(value));
    }

    /// <summary>
    /// A taken key throws ArgumentException here, unlike in AddObject.
    /// </summary>
    public static void AddList<T>(Dictionary<string, string> entries, string key, IReadOnlyCollection<T>? list)
    {
        if (list == null)
            DevConsole.LogWarning("próba zapisu elementu, który jest nullem");
        else
            entries.Add(key, ListToJson(list));
    }

    public static void AddListOfList<T>(Dictionary<string, string> entries, string key, IReadOnlyCollection<ReadOnlyCollection<T>>? lists)
    {
        if (lists == null)
            DevConsole.LogWarning("próba zapisu elementu, który jest nullem");
        else if (!IsSimple(typeof(T)) && !CheckIfTypeIsCustomSerializable(typeof(T)))
            DevConsole.LogError("Nieznany typ = TODO?");
        else
            entries.Add(key, $"[{string.Join(",", lists.Select(ListToJson))}]");
    }

    /// <summary>Keeps a text of any characters, between marks of its own.</summary>
    public static void AddByteArrayFormatedString(Dictionary<string, string> entries, string key, string? text)
    {
        // The suffix and marks are what the reader searches for: log is stored as log_BA and comes
        // back as log. The key must consist of word characters, and an empty text is dropped on
        // reading.
        if (text != null && !entries.ContainsKey(key))
            entries.Add(key + "_BA", $"bytearrstart{text}bytearraystop");
    }

    public static bool CheckIfTypeIsCustomSerializable(Type type) =>
        type == typeof(int) || type == typeof(string) || type == typeof(bool) || type == typeof(Type) || type.IsEnum ||
        type.IsAssignableTo(typeof(IJsonCustomSerializable));

    /// <summary>
    /// Decides how lists are written and which types the reader converts directly, so a type added
    /// here needs a matching case in ToJson and in Parse.
    /// </summary>
    static bool IsSimple(Type type) =>
        type.IsEnum || type == typeof(Type) || Type.GetTypeCode(type)
            is TypeCode.Int32 or TypeCode.Int64 or TypeCode.String or TypeCode.Byte or TypeCode.Boolean or TypeCode.Single;

    /// <summary>
    /// For other than simple types the elements are judged one by one at run time, so a list
    /// declared with a base type keeps those that can describe themselves.
    /// </summary>
    static string ListToJson<T>(IReadOnlyCollection<T> list) =>
        IsSimple(typeof(T)) ? FromListToJson(list) : FromCustomListToJson(list);

    static string ToJson<T>(T value)
    {
        switch (value)
        {
            case string text:
                // The format can't escape quotes, so they are removed: say "hi" is stored as "say
                // hi".
                return Quoted(text.Replace("\"", ""));
            case bool:
                return Quoted($"{value}");
            case Type type:
                return Quoted(type.FullName!);
            case Enum:
                // The brackets keep the comma of a combined value such as [A, B] below the
                // outermost level, where the reader doesn't cut; Parse trims them off.
                return $"[{value}]";
            case IJsonCustomSerializable custom:
                return FromDictionaryToJson(custom.toDict());
            case int or long or byte or float:
                return $"{value}";
            default:
                DevConsole.LogError("parsujesz nieznany typ");
                return $"{value}";
        }

        static string Quoted(string text) => $"\"{text}\"";
    }
}
