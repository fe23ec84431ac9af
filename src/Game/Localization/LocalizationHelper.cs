using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Texts that depend on the game's data.</summary>
public static class LocalizationHelper
{
    const string CREATURE_PATH_PATTERN = "CreatureCards/{0}";
    const string POWER_TIMING_PATTERN = "LKey_Power_Timing_{0}";

    public static string GetDifficultyLevel(DifficultyLevel difficulty) => difficulty switch
    {
        DifficultyLevel.Tutorial => ScriptLocalization.Core.LKey_Core_Tutorial,
        DifficultyLevel.Easy => ScriptLocalization.MainMenu.LKey_Difficulty_Easy,
        DifficultyLevel.Normal => ScriptLocalization.MainMenu.LKey_Difficulty_Medium,
        DifficultyLevel.Hard => ScriptLocalization.MainMenu.LKey_Difficulty_Hard,
        DifficultyLevel.Insane => ScriptLocalization.MainMenu.LKey_Difficulty_Insane,
        _ => "INVALID",
    };

    public static string GetCreatureCardTranslation(string nameKey) => string.Format(CREATURE_PATH_PATTERN, nameKey).GetTranslation();

    /// <summary>When the power works, and what it does.</summary>
    public static string GetCreaturePowerTranslation(PowerTiming timing, string nameKey) =>
        (timing == PowerTiming.None ? "" : GetCreatureCardTranslation(string.Format(POWER_TIMING_PATTERN, timing)))
        + GetCreatureCardTranslation(nameKey);

    public static Text GetCreatureTagTranslation(TagType tag) => Texts.Of($"CreatureCards/LKey_Tag_{tag}");
}
