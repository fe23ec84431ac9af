namespace Movra.Game;

/// <summary>The data asset that names the achievements.</summary>
public sealed class ScriptableAchievementsCollection
{
    public List<ScriptableAchievement> scriptableAchievements { get; init; } = [];
}

/// <summary>Its texts stand in the tables, by its id.</summary>
public sealed class ScriptableAchievement
{
    public int iD { get; init; } = -1;
    public string iDKeyName { get; init; } = "";
    public string achievementUnlockedSprite { get; init; } = "";
    public string achievementLockedSprite { get; init; } = "";

    /// <summary>Unlocked by a statistic when that reaches the threshold.</summary>
    public bool basedOnStat { get; init; }
    public string statKeyName { get; init; } = "";
    public float upperTresholdValue { get; init; } = -1;
}
