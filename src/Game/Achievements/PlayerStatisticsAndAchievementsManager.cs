using Movra.Game;
using Movra.Managers;

/// <summary>This game's achievements and statistics, which are kept on the player's machine. The framework finds it by its name.</summary>
public sealed class PlayerStatisticsAndAchievementsManager : PlayerStatisticsAndAchievementsManager_core
{
    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this)
            return;
        var notes = AchievementNotes.Build();
        notes.Owner.Persist();
        OnAchievementUnlockedEvent += notes.Add;
    }

    protected override IStatisticsLoader getStatisticsLoader() => new StandardStatisticsLoader();
    protected override IAchievementsLoader getAchievementsLoader() => new StandardAchievementsLoader();
    protected override StatisticsController_core getStatisticsController() => new StandardStatisticsController(this);
    protected override AchievementController_core getAchievementsController() => new StandardAchievementsController(this);
}
