/*
 * Finds framework texts by loose keys and answers questions about languages. GetModifiedKey first
 * brings a key into the table's form, then LookUp asks Localization for its text and tries once
 * more without the platform's suffix; GetLocalized, GetDefaultLanguageTranlationForKey and
 * KeyExists all rest on that path. Names come from LanguageNames, while the list of supported
 * languages sits in a data object that is replaced whenever Localization reports changed texts.
 */
using System.Text.RegularExpressions;
using Movra.Logic;
using static Movra.Logic.PlatformVerifier;

namespace Movra.Managers;

public enum LocalizationKeyType { NoType = 0, Release = 1, Beta = 2 }

/// <summary>The languages, and the texts of the framework by keys that may lack their prefix or bear a platform's suffix.</summary>
public static partial class LanguageManager
{
    public const LocalizationKeyType CurrentLocalizationType = LocalizationKeyType.Beta;

    /// <summary>
    /// Loads its list at the first request, so replacing the object is enough to have the asset
    /// read again.
    /// </summary>
    static LanguageManagerData_core data = new();

    /// <summary>Other texts may come in other languages.</summary>
    static LanguageManager() => Localization.TextsChanged += () => data = new();

    public static int LaguagesCount => Localization.knownLanguages.Length;

    /// <summary>
    /// This is the list that the data object holds, not a copy: a caller that changes it changes it
    /// for everyone.
    /// </summary>
    public static List<Language> GetSupportedLangugages() => data.GetSupportedLanguages();

    public static bool IsLanguageSupported(Language language) => GetSupportedLangugages().Contains(language);

    public static string GetEnglishLanguageName(Language language) => NamesOf(language).English;

    public static string GetLanguageNativeName(Language language) => NamesOf(language).Native;

    /// <summary>
    /// An unknown name gives the Language whose value is 0, because FirstOrDefault then returns an
    /// empty tuple.
    /// </summary>
    public static Language GetLanguageFromEngilshName(string name) =>
        LanguageNames.All.FirstOrDefault(entry => entry.English == name).Language;

    public static string GetLocalized(string key) => GetLocalizedWithLangugeIndex(key, -1);

    /// <summary>The text in the first column.</summary>
    public static string GetDefaultLanguageTranlationForKey(string key) => GetLocalizedWithLangugeIndex(key, 0);

    public static string GetLocalizedWithLangugeIndex(string key, int languageIndex) => LookUp(key, languageIndex, out _);

    /// <summary>
    /// Localization.Get returns the key itself when it has no text, so a result equal to the key
    /// last looked up means a missing one. LookUp runs first and sets lookedUp before the
    /// comparison. An empty key doesn't exist either, as both sides are then empty.
    /// </summary>
    public static bool KeyExists(string key) => LookUp(key, -1, out var lookedUp) != lookedUp;

    /// <summary>The key with its prefix, and with this platform's suffix instead of any other.</summary>
    public static string GetModifiedKey(string key)
    {
        if (string.IsNullOrEmpty(key))
            return "";
        var prefix = GetPrefixForType(CurrentLocalizationType);
        if (!key.StartsWith(prefix, StringComparison.Ordinal))
            key = prefix + key;
        // With the suffix "_PC", "Core_Abandon" becomes "LKey_Core_Abandon_PC"; on a platform
        // without a suffix, "LKey_Core_Abandon_Xbox" becomes "LKey_Core_Abandon".
        var suffix = GetPlatformSpecificSuffix();
        if (suffix.Length == 0)
            return RemoveAnySuffix(key);
        return key.EndsWith(suffix, StringComparison.Ordinal) ? key : key + suffix;
    }

    public static string GetPlatformSpecificSuffix() => GetPlatformSpecificSuffix(CurrentPlatformType);

    public static string GetPlatformSpecificSuffix(PlatformType platform) => platform switch
    {
        PlatformType.WindowsStore or PlatformType.Steam or PlatformType.MacAppStore => "_PC",
        PlatformType.NintendoSwitch => "_Nintendo",
        PlatformType.Xbox => "_Xbox",
        _ => "",
    };

    public static string GetPrefixForType(LocalizationKeyType type) => type == LocalizationKeyType.Beta ? "LKey_" : "";

    public static string RemoveAnyPrefix(string text)
    {
        // The empty prefix of the other types matches every text, but cuts off nothing.
        foreach (var type in Enum.GetValues<LocalizationKeyType>())
            if (text.StartsWith(GetPrefixForType(type), StringComparison.Ordinal))
                text = text[GetPrefixForType(type).Length..];
        return text;
    }

    public static string RemoveAnySuffix(string text)
    {
        foreach (var platform in Enum.GetValues<PlatformType>())
            if (text.EndsWith(GetPlatformSpecificSuffix(platform), StringComparison.Ordinal))
                text = text[..^GetPlatformSpecificSuffix(platform).Length];
        return text;
    }

    /// <summary>The words of a name like "ShadowElemental".</summary>
    public static string[] SplitCamelCase(string text) => InnerCapital.Split(text);

    /// <summary>
    /// Matches the empty place before each capital except at the start, so that Split loses no
    /// letter: "AIPlayer" gives "A", "I" and "Player".
    /// </summary>
    [GeneratedRegex("(?<!^)(?=[A-Z])")]
    private static partial Regex InnerCapital { get; }

    /// <summary>A key that has no text with this platform's suffix is looked up once more without it.</summary>
    static string LookUp(string key, int languageIndex, out string lookedUp)
    {
        lookedUp = GetModifiedKey(key);
        var text = Localization.Get(lookedUp, languageIndex);
        var suffix = GetPlatformSpecificSuffix();
        // Only a text equal to its key counts as missing; a blank one is returned as it is,
        // without a second try.
        if (string.IsNullOrWhiteSpace(text) || text != lookedUp || suffix.Length == 0)
            return text;
        // GetModifiedKey has made sure that a key that isn't empty ends with this suffix, so the
        // cut takes off nothing else.
        lookedUp = lookedUp[..^suffix.Length];
        return Localization.Get(lookedUp, languageIndex);
    }

    static (string English, string Native) NamesOf(Language language)
    {
        foreach (var entry in LanguageNames.All)
            if (entry.Language == language)
                return (entry.English, entry.Native);
        DebugLogger_core.LogWarning($"Nieznany typ języka! {language}");
        return ("", "");
    }
}
