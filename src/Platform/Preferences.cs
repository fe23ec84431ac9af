using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Movra.Platform;

/// <summary>The key/value store behind every preference: int, float and text entries in one file of the data folder.</summary>
/// <remarks>
/// A missing key, or one that holds another type, gives the caller's default. Changes reach the file by themselves within
/// seconds, and when the program ends.
/// </remarks>
public static partial class Preferences
{
    const string FileName = "preferences.json";

    static readonly TimeSpan SaveDelay = TimeSpan.FromSeconds(2), RetryDelay = TimeSpan.FromMinutes(1);
    /// <summary>So that damage to one entry stays with it.</summary>
    static readonly JsonSerializerOptions OneEntryALine = new() { WriteIndented = true };

    static readonly Lock Gate = new();
    static readonly Timer DelayedSave = new(_ => SaveIfChanged());

    static Dictionary<string, object>? _entries;
    static bool _isChanged;

    /// <summary>Whether the last try to save changes came to nothing.</summary>
    public static bool SavingFails { get; private set; }

    static Preferences() => AppDomain.CurrentDomain.ProcessExit += (_, _) =>
    {
        if (Directory.Exists(DataFolder.Path)) // a copy may be deleted by now
            SaveIfChanged();
    };

    static Dictionary<string, object> Entries => _entries ??= Load();

    public static int GetInt(string key, int otherwise = 0) => Get(key) is int value ? value : otherwise;
    public static float GetFloat(string key, float otherwise = 0) => Get(key) is float value ? value : otherwise;
    public static string GetString(string key, string otherwise = "") => Get(key) as string ?? otherwise;

    public static void SetInt(string key, int value) => Change(entries => entries[key] = value);
    public static void SetFloat(string key, float value) => Change(entries => entries[key] = value);
    public static void SetString(string key, string value) => Change(entries => entries[key] = value);

    public static bool HasKey(string key) => Get(key) != null;
    public static void DeleteKey(string key) => Change(entries => entries.Remove(key));
    public static void DeleteAll() => Change(entries => entries.Clear());

    /// <summary>Writes the entries to the data folder; a failure is reported, and the next try follows by itself.</summary>
    public static void Save()
    {
        lock (Gate)
        {
            // The first letter of each value keeps its type: i, f or s.
            var texts = Entries.ToDictionary(entry => entry.Key, entry => entry.Value switch
            {
                int number => FormattableString.Invariant($"i{number}"),
                float number => FormattableString.Invariant($"f{number:R}"),
                var text => "s" + text,
            });
            try
            {
                DataFolder.Replace(DataFolder.File(FileName), JsonSerializer.SerializeToUtf8Bytes(texts, OneEntryALine));
                _isChanged = SavingFails = false;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                DevConsole.LogError($"The preferences could not be saved: {error.Message}");
                _isChanged = SavingFails = true;
                DelayedSave.Change(RetryDelay, Timeout.InfiniteTimeSpan);
            }
        }
    }

    /// <summary>Forgets what is in memory, saved or not, so that the next read comes from the file.</summary>
    public static void Reload()
    {
        lock (Gate)
        {
            _entries = null;
            _isChanged = SavingFails = false;
        }
    }

    static object? Get(string key)
    {
        lock (Gate)
            return Entries.GetValueOrDefault(key);
    }

    static void Change(Action<Dictionary<string, object>> change)
    {
        lock (Gate)
        {
            change(Entries);
            if (!_isChanged)
                DelayedSave.Change(SaveDelay, Timeout.InfiniteTimeSpan);
            _isChanged = true;
        }
    }

    static void SaveIfChanged()
    {
        lock (Gate)
            if (_isChanged)
                Save();
    }

    static Dictionary<string, object> Load()
    {
        var file = DataFolder.File(FileName);
        var entries = new Dictionary<string, object>();
        if (!File.Exists(file))
            return entries;
        try
        {
            var bytes = File.ReadAllBytes(file);
            var whole = ReadAll(bytes);
            foreach (var (key, text) in whole ?? Rescue(bytes))
                if (Parse(text) is { } value)
                    entries[key] = value;
            if (whole == null)
            {
                // Else the next start finds no file.
                _entries = entries;
                Save();
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogWarning($"The preferences could not be read, the defaults hold: {error.Message}");
            // Else the next change would write over them, and over all achievements.
            DataFolder.SetAside(FileName);
        }
        return entries;
    }

    static Dictionary<string, string>? ReadAll(byte[] bytes)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(bytes);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Takes every entry that is still whole out of a damaged file, which is set aside.</summary>
    static Dictionary<string, string> Rescue(byte[] bytes)
    {
        DevConsole.LogWarning("The preferences are damaged: what is still whole is kept.");
        DataFolder.SetAside(FileName);
        var rescued = new Dictionary<string, string>();
        foreach (Match entry in WholeEntry().Matches(Encoding.UTF8.GetString(bytes)))
            if (ReadAll(Encoding.UTF8.GetBytes($"{{{entry.Value}}}")) is { } one)
                foreach (var (key, text) in one)
                    rescued[key] = text;
        return rescued;
    }

    [GeneratedRegex("""
        "(?:[^"\\\n]|\\.)+": ?"(?:[^"\\\n]|\\.)*"
        """)]
    private static partial Regex WholeEntry();

    static object? Parse(string text) => text switch
    {
        ['i', .. var rest] when int.TryParse(rest, out var number) => number,
        ['f', .. var rest] when float.TryParse(rest, out var number) && float.IsFinite(number) => number,
        ['s', .. var rest] => rest,
        _ => null,
    };
}
