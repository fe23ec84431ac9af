using System.Text;
using Movra.Platform;
using Movra.Saves.ObjectGraph;

namespace Movra.Logic;

public enum FileOperationResult { SUCCESS = 0, FILE_NOT_EXISTS = 1, NOT_SPECIFIED_ERROR = 2 }

/// <summary>The framework's one door to the preferences and to files in the player's data folder.</summary>
public static partial class SaveDataHandler_core
{
    public static int GetInt(string key, int defaultValue = 0) => Preferences.GetInt(key, defaultValue);
    public static float GetFloat(string key, float defaultValue = 0) => Preferences.GetFloat(key, defaultValue);
    public static string GetString(string key, string defaultValue = "") => Preferences.GetString(key, defaultValue);

    public static void SetInt(string key, int value) => Preferences.SetInt(key, value);
    public static void SetFloat(string key, float value) => Preferences.SetFloat(key, value);
    public static void SetString(string key, string value) => Preferences.SetString(key, value);

    public static bool HasKey(string key) => Preferences.HasKey(key);
    public static void DeleteKey(string key) => Preferences.DeleteKey(key);
    public static void DeleteAll() => Preferences.DeleteAll();
    public static void SavePlayerPrefs() => Preferences.Save();

    // Where files are slow, bytes wait in memory and are written one after the other. Here nothing ever waits.
    public static bool SaveLatestBytesArrayFromBuffer() => false;
    public static bool SaveAllBytesArrayFromBuffer() => false;
    public static void Unmount() { }

    public static string GetPersistentDataPath() => DataFolder.Path;
    public static string GetAppDataPath() => DataFolder.Path + "/";
    public static string GetPathForFile(string fileName) => GetAppDataPath() + fileName;
    public static string GetFileNameFromURL(string address) => address[(address.LastIndexOf('/') + 1)..];

    /// <summary>Empty when the file is missing or can't be read.</summary>
    public static string LoadStringFromFile(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllText(path) : "";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogError($"A file can't be read: {error.Message}");
            return "";
        }
    }

    /// <summary>An empty text leaves the file as it is.</summary>
    public static void SaveStringToFile(string text, string path)
    {
        if (!string.IsNullOrEmpty(text) && !string.IsNullOrEmpty(path))
            DataFolder.Replace(path, Encoding.UTF8.GetBytes(text));
    }

    public static byte[]? LoadBytesArrayFromFile(string path, out FileOperationResult result)
    {
        result = FileOperationResult.NOT_SPECIFIED_ERROR;
        if (string.IsNullOrEmpty(path))
            return null;
        if (!File.Exists(path))
        {
            result = FileOperationResult.FILE_NOT_EXISTS;
            DevConsole.LogError($"{path}: {result}");
            return null;
        }
        try
        {
            var bytes = File.ReadAllBytes(path);
            result = FileOperationResult.SUCCESS;
            return bytes;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogError($"Błąd przy odczycie tablicy bajtów z pliku. {error.Message}");
            return null;
        }
    }

    public static void SaveBytesArrayToFile(byte[] bytes, string path)
    {
        if (!string.IsNullOrEmpty(path))
            DataFolder.Replace(path, bytes);
    }

    public static string? ConvertByteToString(byte[]? bytes) => bytes == null ? null : Encoding.UTF8.GetString(bytes);

    /// <summary>Objects are written in the form of the game's saves, and read with the same closed list of types.</summary>
    public static void SerializeToFile(object? data, string path)
    {
        if (data != null && !string.IsNullOrEmpty(path))
            DataFolder.Replace(path, ObjectGraphFormat.Write(data));
    }

    /// <summary>Nothing when the file is missing or can't be read.</summary>
    public static T? LoadSerializedObject<T>(string path)
    {
        try
        {
            return File.Exists(path) ? ObjectGraphFormat.Read<T>(File.ReadAllBytes(path)) : default;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ObjectGraphException)
        {
            DevConsole.LogError($"Bład odczytu serializowanego obiektu z pliku. {error.Message}");
            return default;
        }
    }

    public static string SerializeToString(object? data) => data == null ? "" : ObjectGraphFormat.WriteText(data);

    /// <exception cref="FormatException">The text isn't Base64.</exception>
    /// <exception cref="ObjectGraphException">It holds no complete <typeparamref name="T"/>.</exception>
    public static T? DeserializeFromString<T>(string text) =>
        string.IsNullOrEmpty(text) ? default : ObjectGraphFormat.ReadText<T>(text);
}
