namespace Movra.Logic;

/// <summary>What the languages are called: in English, as above the columns of a table of texts, and by those who speak them.</summary>
public static class LanguageNames
{
    /// <summary>The column beside the English texts that tells translators more about them. It is no language.</summary>
    public const string NotesColumn = "Notes";

    public static readonly (Language Language, string English, string Native)[] All =
    [
        (Language.English, "English", "English"),
        (Language.Polish, "Polish", "Polski"),
        (Language.French, "French", "Français"),
        (Language.German, "German", "Deutsch"),
        (Language.Dutch, "Dutch", "Nederlands"),
        (Language.Russian, "Russian", "Русский"),
        (Language.Portuguese, "Portuguese", "Português"),
        (Language.Italian, "Italian", "Italiano"),
        (Language.Spanish, "Spanish", "Español"),
        (Language.Finnish, "Finnish", "Suomi"),
        (Language.Japanese, "Japanese", "日本語"),
        (Language.Korean, "Korean", "한국어"),
        (Language.ChineseSimplified, "Chinese-Simplified", "简体中文"),
        (Language.ChineseTraditional, "Chinese-Traditional", "繁體中文"),
    ];

    /// <summary>"Chinese-Simplified" for "ChineseSimplified": files from elsewhere may have either. Other words stay.</summary>
    public static string InEnglish(string name) => All.FirstOrDefault(entry => $"{entry.Language}" == name).English ?? name;
}
