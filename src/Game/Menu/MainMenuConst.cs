using Movra.Logic;

namespace Movra.Game;

/// <summary>What the windows of a new game hand on to each other.</summary>
public static class MainMenuConst
{
    public const string DIFFICULTY_LEVEL_PARAM_NAME = "DifficultyLevel";
    public const string FIREWOOD_LEVEL_PARAM_NAME = "FirewoodLevel";
    public const string SELECTED_ADVENTURERS_PARAM_NAME = "SelectedAdventurers";

    /// <summary>1 to 4 from Easy to Insane.</summary>
    public static int GetSummonCardsCount(DifficultyLevel difficulty) =>
        difficulty is >= DifficultyLevel.Easy and <= DifficultyLevel.Insane ? difficulty - DifficultyLevel.Tutorial : 0;

    public static DifficultyLevel GetDifficultyLevel(int summonCardsCount) =>
        summonCardsCount is >= 0 and <= 4 ? DifficultyLevel.Tutorial + summonCardsCount : DifficultyLevel.Invalid;
}
