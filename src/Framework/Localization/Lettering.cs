using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Has letters that several languages share drawn as the player's language writes them.</summary>
public static class Lettering
{
    /// <summary>Call it before the first label is made, so that labels find the right letters when the language changes.</summary>
    public static void FollowLanguage()
    {
        Localization.TextsChanged -= UseLanguage;
        Localization.TextsChanged += UseLanguage;
        UseLanguage();
    }

    static void UseLanguage() => Fonts.Language = Localization.language switch
    {
        "Japanese" => "ja",
        "Korean" => "ko",
        "Chinese-Simplified" => "zh-Hans",
        "Chinese-Traditional" => "zh-Hant",
        _ => "en",
    };
}
