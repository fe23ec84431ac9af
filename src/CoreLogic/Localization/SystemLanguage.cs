using Movra.Managers;

namespace Movra.Logic;

/// <summary>The language that the player's system speaks.</summary>
public static class SystemLanguage
{
    // In this order a system of the Unix kind looks for it.
    static readonly string[] Variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    /// <summary>On its first start the game speaks it too. One that isn't offered yet may be later: until then it speaks English.</summary>
    public static void UseUnlessChosen()
    {
        if (GlobalPrefs_core.Instance.IsAnyLanguageSet)
        {
            // A crash or a damaged file may have left the texts in another one.
            var chosen = LanguageManager.GetEnglishLanguageName(GlobalPrefs_core.Instance.Language);
            if (Localization.language != chosen)
                Localization.language = chosen;
            return;
        }
        GlobalPrefs_core.Instance.Language = Wishes().Select(FromLocale)
            .FirstOrDefault(language => language != Language.NoLanguage, Language.English);
    }

    /// <summary>LANGUAGE may list several, the dearest first, as in "sv:de". Where the system is to speak none, "C", it doesn't count.</summary>
    static string[] Wishes()
    {
        var locale = Variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value)) ?? "";
        var list = Environment.GetEnvironmentVariable("LANGUAGE") ?? "";
        return locale is "C" or "POSIX" ? [] : [.. list.Split(':'), locale];
    }

    /// <summary>"pt_BR.UTF-8" is Portuguese.</summary>
    static Language FromLocale(string locale) => locale.Split('_', '-', '.')[0] switch
    {
        "en" => Language.English,
        "pl" => Language.Polish,
        "fr" => Language.French,
        "de" => Language.German,
        "nl" => Language.Dutch,
        "ru" => Language.Russian,
        "pt" => Language.Portuguese,
        "it" => Language.Italian,
        "es" => Language.Spanish,
        "fi" => Language.Finnish,
        "ja" => Language.Japanese,
        "ko" => Language.Korean,
        "zh" when locale.Contains("TW") || locale.Contains("HK") || locale.Contains("Hant") => Language.ChineseTraditional,
        "zh" => Language.ChineseSimplified,
        _ => Language.NoLanguage,
    };
}
