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
            return;
        var locale = Variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value));
        GlobalPrefs_core.Instance.Language = FromLocale(locale ?? "");
    }

    /// <summary>"pt_BR.UTF-8" is Portuguese.</summary>
    public static Language FromLocale(string locale) => locale.Split('_', '-', '.')[0] switch
    {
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
        _ => Language.English,
    };
}
