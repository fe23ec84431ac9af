using System.Text;
using Movra.Platform;

namespace Movra.Logic;

/// <summary>The texts that all screens share, by key, in the current language. The one place that knows this language.</summary>
public static class Localization
{
    public const string LocalizationVersionKey = "LKey_LocalizationVersion";

    /// <summary>The last row of a whole file: its key and the text that only a whole file has there.</summary>
    public const string CompletenessKey = "LKey_TEST";
    public const string CompletenessText = "Emb3rl1n3K33psTh3F1r3Burn1ngT1ll";

    const string LanguagePreference = "Language";
    const string DefaultLanguage = "English";
    const int MaxVersionRow = 50;

    static LocalizationTable? table;
    static bool localizationHasBeenSet;
    static int mLanguageIndex = -1;
    static string? mLanguage;

    /// <summary>Raised when another language is chosen and when other texts have been read.</summary>
    public static event Action? TextsChanged;

    public static ILocalizationUpdates? Updates { get; set; }

    public static string[] knownLanguages => Table?.Languages ?? [];

    /// <summary>The current language's English name. One that no file has yet shows the texts of the first column.</summary>
    public static string language
    {
        get => mLanguage ??= GetSelectedLanguage();
        set
        {
            // After a reset of the preferences the same language has to be kept anew.
            if (value.Length == 0 || value == mLanguage && value == GetSelectedLanguage())
                return;
            mLanguage = value;
            mLanguageIndex = -1;
            localizationHasBeenSet &= table?.Languages.Contains(value) == true; // it may have a file of its own
            Preferences.SetString(LanguagePreference, value);
            TextsChanged?.Invoke();
        }
    }

    static LocalizationTable? Table
    {
        get
        {
            if (!localizationHasBeenSet)
                LoadDictionary();
            return table;
        }
    }

    static int LanguageIndex
    {
        get
        {
            if (mLanguageIndex >= 0)
                return mLanguageIndex;
            mLanguageIndex = Array.IndexOf(knownLanguages, language);
            if (mLanguageIndex < 0)
            {
                DebugLogger_core.LogWarning($"Language not found: {language}");
                mLanguageIndex = 0;
            }
            return mLanguageIndex;
        }
    }

    public static string GetSelectedLanguage() => Preferences.GetString(LanguagePreference, DefaultLanguage);

    /// <summary>The text for a key, or the key itself when there is none.</summary>
    /// <param name="languageIndex">A column, or -1 for the current language.</param>
    public static string Get(string key, int languageIndex = -1)
    {
        if (string.IsNullOrEmpty(key))
            return "";
        if (Table == null)
        {
            DebugLogger_core.LogError("No localization data present for key");
            return key;
        }
        return table!.Find(key, languageIndex >= 0 ? languageIndex : LanguageIndex) ?? key;
    }

    /// <summary>The text for a key in a language, in the first column's when it has none, or nothing for an unknown key.</summary>
    public static string? Find(string key, string language) => Table?.Find(key, Array.IndexOf(table!.Languages, language));

    /// <summary>Has the next look-up read the files again.</summary>
    public static void Refresh()
    {
        DebugLogger_core.Log("Refresh localization file");
        localizationHasBeenSet = false;
        mLanguageIndex = -1;
        TextsChanged?.Invoke();
    }

    /// <summary>The number in a file's version row, which has to stand near its top; 0 without one.</summary>
    public static int GetLocalizationVersion(string text)
    {
        foreach (var line in text.Split('\n', MaxVersionRow + 1).Take(MaxVersionRow))
            if (line.Split(',') is [LocalizationVersionKey, var version, ..])
                return int.TryParse(version, out var number) ? number : 0;
        return 0;
    }

    /// <summary>Whether a text is a localization file from its header to its last row.</summary>
    public static bool IsWholeFile(string text) => LocalizationTable.Read(text) is { } file && IsWhole(file);

    static bool IsWhole(LocalizationTable file) => file.Find(CompletenessKey, column: 0) == CompletenessText;

    static void LoadDictionary()
    {
        Updates?.DownloadLocalizationFile();
        localizationHasBeenSet = true;

        var builtIn = Assets.Text($"texts/Localization {MetaDataLoader_core.GameTitle} - ForImport") ?? "";
        if (Updates?.DownloadedVersion > GetLocalizationVersion(builtIn) && Updates.GetLocalizationFileBytes() is { } bytes &&
            LocalizationTable.Read(Encoding.UTF8.GetString(bytes)) is { } downloaded && IsWhole(downloaded))
        {
            table = downloaded;
            return;
        }
        table = LocalizationTable.Read(builtIn);
        if (table == null)
            table = ReadPlainTexts(language) ?? ReadPlainTexts(DefaultLanguage);
        else if (IsWhole(table))
            DebugLogger_core.Log("Znaleziono prawidłowy klucz testowy na końcu arkusza");
        else
            DebugLogger_core.LogWarning("Nie znaleziono klucza testowego na końcu arkusza!!!");
    }

    static LocalizationTable? ReadPlainTexts(string language) =>
        Assets.Text(language) is { } texts ? LocalizationTable.ReadPlain(language, texts) : null;
}
