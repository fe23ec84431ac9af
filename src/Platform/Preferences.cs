using System.Text.Json;

namespace Movra.Platform;

/// <summary>The key/value store behind every preference: int, float and text entries in one file of the data folder.</summary>
/// <remarks>A missing key, or one that holds another type, gives the caller's default.</remarks>
public static class Preferences
{
    const string FileName = "preferences.json";

    static Dictionary<string, object>? _entries;

    static Dictionary<string, object> Entries => _entries ??= Load();

    public static int GetInt(string key, int otherwise = 0) => Entries.GetValueOrDefault(key) is int value ? value : otherwise;
    public static float GetFloat(string key, float otherwise = 0) => Entries.GetValueOrDefault(key) is float value ? value : otherwise;
    public static string GetString(string key, string otherwise = "") => Entries.GetValueOrDefault(key) as string ?? otherwise;

    public static void SetInt(string key, int value) => Entries[key] = value;
    public static void SetFloat(string key, float value) => Entries[key] = value;
    public static void SetString(string key, string value) => Entries[key] = value;

    public static bool HasKey(string key) => Entries.ContainsKey(key);
    public static void DeleteKey(string key) => Entries.Remove(key);
    public static void DeleteAll() => Entries.Clear();

    /// <summary>Writes the entries to the data folder; a failure is reported and the entries stay in memory.</summary>
    public static void Save()
    {
        try
        {
            // The first letter of each value keeps its type: i, f or s.
            var texts = Entries.ToDictionary(entry => entry.Key, entry => entry.Value switch
            {
                int number => FormattableString.Invariant($"i{number}"),
                float number => FormattableString.Invariant($"f{number:R}"),
                var text => "s" + text,
            });
            DataFolder.Replace(DataFolder.File(FileName), JsonSerializer.SerializeToUtf8Bytes(texts));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogError($"The preferences could not be saved: {error.Message}");
        }
    }

    /// <summary>Forgets what is in memory, so that the next read comes from the file.</summary>
    public static void Reload() => _entries = null;

    static Dictionary<string, object> Load()
    {
        var file = DataFolder.File(FileName);
        var entries = new Dictionary<string, object>();
        if (!File.Exists(file))
            return entries;
        try
        {
            foreach (var (key, text) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file)) ?? [])
                if (Parse(text) is { } value)
                    entries[key] = value;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            DevConsole.LogWarning($"The preferences could not be read, the defaults hold: {error.Message}");
        }
        return entries;
    }

    static object? Parse(string text) => text switch
    {
        ['i', .. var rest] when int.TryParse(rest, out var number) => number,
        ['f', .. var rest] when float.TryParse(rest, out var number) => number,
        ['s', .. var rest] => rest,
        _ => null,
    };
}
