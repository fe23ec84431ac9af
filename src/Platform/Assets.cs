using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Movra.Platform;

/// <summary>The files that ship with the program, by path without an ending: texts, and data assets kept as JSON.</summary>
/// <remarks>What is missing answers null. A data asset that can't be read is reported and answers null too.</remarks>
public static class Assets
{
    static readonly JsonSerializerOptions Json = new()
    {
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        PropertyNameCaseInsensitive = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { UseSavedFields } },
    };

    /// <summary>The folder "content", beside the program.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    public static string? Text(string path)
    {
        foreach (var ending in (ReadOnlySpan<string>)[".txt", ".csv", ".json"])
            if (File.Exists(Path.Combine(Folder, path + ending)))
                return File.ReadAllText(Path.Combine(Folder, path + ending));
        return null;
    }

    public static T? Load<T>(string path) where T : class
    {
        var file = Path.Combine(Folder, path + ".json");
        if (!File.Exists(file))
            return null;
        try
        {
            using var stream = File.OpenRead(file);
            return JsonSerializer.Deserialize<T>(stream, Json);
        }
        catch (JsonException error)
        {
            DevConsole.LogError($"{path}.json can't be read: {error.Message}");
            return null;
        }
    }

    /// <summary>A data asset's entries are its <see cref="SavedAttribute"/> fields, so "_baseHealth" reads from "baseHealth".</summary>
    static void UseSavedFields(JsonTypeInfo type)
    {
        var fields = type.Type.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)
            .Where(field => field.GetCustomAttribute<SavedAttribute>() != null).ToList();
        if (type.Kind != JsonTypeInfoKind.Object || fields.Count == 0)
            return;
        type.Properties.Clear();
        foreach (var field in fields)
        {
            var entry = type.CreateJsonPropertyInfo(field.FieldType, field.Name.TrimStart('_'));
            entry.Get = field.GetValue;
            entry.Set = field.SetValue;
            type.Properties.Add(entry);
        }
    }
}
