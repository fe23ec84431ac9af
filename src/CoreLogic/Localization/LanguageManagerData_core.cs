using Movra.Logic;
using Movra.Platform;

namespace Movra.Managers;

/// <summary>The languages that this edition offers, read from a list of their names.</summary>
public class LanguageManagerData_core
{
    const string AssetPath = "Configuration Data/SupportedLanguages";

    List<Language> supporttedLanguages = [];

    public bool IsLoaded { get; private set; }

    public List<Language> GetSupportedLanguages()
    {
        if (!IsLoaded)
            Load();
        return supporttedLanguages;
    }

    void Load()
    {
        supporttedLanguages = [];
        if (Assets.Text(AssetPath) is not { } text)
        {
            DebugLogger_core.LogError("Coś poszło nie tak podczas wcyztywania LanguageData.");
            return;
        }
        IsLoaded = true;
        // A text file ends with a line end; what follows it is no line.
        foreach (var line in text.TrimEnd('\r', '\n').Split(["\r\n", "\r", "\n"], StringSplitOptions.None))
        {
            if (Enum.TryParse<Language>(line.Replace("-", ""), out var language) && Enum.IsDefined(language))
                supporttedLanguages.Add(language);
            else
            {
                DebugLogger_core.LogError("Błąd podczas wczytywania nazwy języka w LanguageManagerData.");
                IsLoaded = false;
            }
        }
    }
}
