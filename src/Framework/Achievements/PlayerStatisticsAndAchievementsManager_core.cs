/*
 * Ties statistics to achievements for the one manager that lives at a time. Instance creates it on
 * demand from a class found by name, and OnCreated then sets up the loaders, lists and
 * controllers. A raised statistic leads to UnlockWhatIsReached, which unlocks through the
 * achievements controller. That controller's event leads to TellUnlocked, which informs analytics
 * and the listeners.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Holds what a player has achieved and counted in all games. The game names what there is, in a class of its own.</summary>
public abstract class PlayerStatisticsAndAchievementsManager_core : Component
{
    const string playerStatisticsManagerClassName = "PlayerStatisticsAndAchievementsManager";

    static PlayerStatisticsAndAchievementsManager_core? instance;

    IStatisticsLoader? statisticsLoader;
    List<StatisticStruct> statisticStructsList = [];

    public enum ConditionCheckResult { Invalid = 0, ConditionsFullfiled = 1, ConditionsNotFullfiled = 2, StatKeyDoesNotExist = 3 }

    public event Action<Achievement_core>? OnAchievementUnlockedEvent;

    /// <summary>None in a program whose game has no such class.</summary>
    public static PlayerStatisticsAndAchievementsManager_core? Instance => instance.Exists() ? instance : Create();

    /// <summary>
    /// Asks without creating the manager, unlike Instance.
    /// </summary>
    public static bool IsPlayerStatisticsAndAchievementManagerInstanceActive => instance.Exists();

    public StatisticsController_core StatisticsController { get; private set; } = null!;
    public AchievementController_core AchievementsController { get; private set; } = null!;
    public IReadOnlyList<Achievement_core> AchievementsList { get; private set; } = [];

    public virtual IReadOnlyList<StatisticStruct> GetStatisticsStructsList()
    {
        // An empty result isn't kept as final: the loader is asked again on the next call.
        if (statisticStructsList.Count == 0)
            statisticStructsList = statisticsLoader?.GetStatisticStructs() ?? [];
        return statisticStructsList;
    }

    protected abstract IStatisticsLoader? getStatisticsLoader();
    protected abstract IAchievementsLoader? getAchievementsLoader();
    protected abstract StatisticsController_core getStatisticsController();
    protected abstract AchievementController_core getAchievementsController();

    protected override void OnCreated()
    {
        // A second manager removes its own object and leaves the first one's state alone.
        if (instance.Exists() && instance != this)
        {
            Owner.Destroy();
            return;
        }
        instance = this;
        // Must come before the statistics controller, whose constructor already reads the
        // statistics through this loader. The achievements list must likewise precede its
        // controller.
        statisticsLoader = getStatisticsLoader();
        AchievementsList = getAchievementsLoader()?.GetListOfAchievements() ?? [];
        StatisticsController = getStatisticsController();
        AchievementsController = getAchievementsController();
        StatisticsController.OnStatValueChanged += UnlockWhatIsReached;
        AchievementsController.OnAchievementUnlocked += TellUnlocked;
        AchievementsController.RefreshUnlockDatesAndStatusesOfAchievements();
        Owner.Persist();
    }

    protected override void OnDestroyed()
    {
        // A rejected duplicate mustn't clear the reference to the manager that stays.
        if (instance == this)
            instance = null;
    }

    static PlayerStatisticsAndAchievementsManager_core? Create()
    {
        // The name has no namespace, so only a class in the global namespace of the main assembly
        // is found.
        if (AssemblyManager_core.GetMainAssembly().GetType(playerStatisticsManagerClassName) is not { } type)
            return null;
        new SceneObject(playerStatisticsManagerClassName).Add(type);
        // Gives back what OnCreated stored, not the object just made.
        return instance;
    }

    void UnlockWhatIsReached(string statKey)
    {
        // Checks the record first, so a statistic that rises further past its threshold doesn't
        // unlock the achievement again.
        foreach (var achievement in AchievementsController.GetAchievementsBasedOnStatName(statKey))
            if (!AchievementsController.IsAchievementUnlockedInData(achievement.achievementKeyName)
                && achievement.IsStatisticReached(StatisticsController))
                AchievementsController.UnlockAchievementWithKeyName(achievement.achievementKeyName);
    }

    void TellUnlocked(string key)
    {
        if (AchievementsController.GetAchievementByKeyName(key) is not { } achievement)
            return;
        // Refreshed before the event, so that listeners see the new status and date.
        achievement.UpdateUnlockDateAndTime(AchievementsController);
        AnalyticsHelper_core.Instance.LogUnlockAchievement(key);
        OnAchievementUnlockedEvent?.Invoke(achievement);
    }
}
