/*
 * Saves and loads self-describing objects as JSON, in files or as text for sending. The JSON is
 * itself written as one string in the format of the saves, so reading unpacks that string first
 * and then builds the object. All loading ends in ReadObject, which tries the text as it is, then
 * once more cleaned, and reports failure as null.
 */
using Movra.Platform;
using Movra.Saves.ObjectGraph;

namespace Movra.Logic;

// Objects that describe themselves as tables of texts, kept as the framework's small JSON.
public static partial class SaveDataHandler_core
{
    public static void SaveJsonToFile(string json, string path)
    {
        // An empty text is refused, so an existing file keeps its content.
        if (string.IsNullOrEmpty(json))
            DevConsole.LogError("Unknown Error");
        else
            SerializeToFile(json, path);
    }

    public static void SaveSerializableObjectToFile(IJsonCustomSerializable? data, string path)
    {
        if (data != null && !string.IsNullOrEmpty(path))
            SaveJsonToFile(Extensions.FromDictionaryToJson(data.toDict()), path);
    }

    /// <summary>Also reads a file that holds the plain JSON text.</summary>
    public static T? LoadSerializableObjectFromFile<T>(string path, bool logErrors = true) where T : class, IJsonCustomSerializable
    {
        if (!File.Exists(path))
            return null;
        string json;
        try
        {
            // The packed form must be tried first: a file of plain JSON fails here with
            // ObjectGraphException and is then read as text.
            json = ObjectGraphFormat.Read<string>(File.ReadAllBytes(path));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ObjectGraphException)
        {
            // The flag silences only this warning; later failures to interpret the JSON are still
            // logged.
            if (logErrors)
                DevConsole.LogWarning($"Bład deserializacji danych: {error.Message} Ponowna próba wczytania tym razem jako zwykły JSON.");
            // Gives an empty text when the file can't be read this way either, which ends as null
            // below.
            json = LoadStringFromFile(path);
        }
        return LoadObjectFromJSONString<T>(json);
    }

    /// <summary>When the text can't be read as it is, it is read once more without the characters that only structure may use.</summary>
    public static T? LoadObjectFromJSONString<T>(string json, bool stripSpecialCharacters = false)
        where T : class, IJsonCustomSerializable =>
        ReadObject<T>(json, stripSpecialCharacters, "Błąd interpretacji JSON: ");

    /// <summary>The object's JSON, and as the result the same text in the form for sending.</summary>
    public static string GetFormattedString<T>(T? data, out string json) where T : class, IJsonCustomSerializable
    {
        json = data == null ? "" : Extensions.FromDictionaryToJson(data.toDict());
        return data == null ? "" : SerializeToString(json);
    }

    public static T? GetSerializableObjectFromFormatedString<T>(string text) where T : class, IJsonCustomSerializable
    {
        try
        {
            // An empty text decodes to null and so gives null without a log entry. The catch below
            // is for decoding alone, as ReadObject deals with its own failures.
            return ReadObject<T>(DeserializeFromString<string>(text) ?? "", strip: false, "Błąd interpretacji zserializowanego JSON: ");
        }
        catch (Exception error) when (error is FormatException or ObjectGraphException)
        {
            DevConsole.LogError($"Bład dekodowania zserializowanego JSON. {error.Message}");
            return null;
        }
    }

    public static T? GetSerializableObjectFromFileWithFormatedString<T>(string path) where T : class, IJsonCustomSerializable =>
        GetSerializableObjectFromFormatedString<T>(LoadStringFromFile(path));

    /// <summary>
    /// Runs at most twice, because the filter on the first catch lets only the unstripped attempt
    /// repeat. An exception from the object's constructor also leads to the second attempt, so the
    /// constructor may run twice for one text.
    /// </summary>
    static T? ReadObject<T>(string json, bool strip, string complaint) where T : class, IJsonCustomSerializable
    {
        if (string.IsNullOrEmpty(json))
            return null;
        // Must come before the stripping, which may remove the quotes: without them, the blanks
        // inside values would be taken out as well.
        json = Extensions.GetShortJSON(json);
        try
        {
            return Extensions.CreateFromJson<T>(strip ? Extensions.GetRemoveSpecialCharactersFromJSON(json) : json);
        }
        catch (Exception) when (!strip)
        {
            return ReadObject<T>(json, strip: true, complaint);
        }
        catch (Exception error)
        {
            DevConsole.LogError(complaint + error.Message);
            return null;
        }
    }
}
