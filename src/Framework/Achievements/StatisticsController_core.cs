using Movra.Logic;

namespace Movra.Managers;

public enum EvaluatingCondition { Invalid = 0, ExactValue = 1, EqualOrHigher = 2 }

/// <summary>Reads and raises statistics. How they are recorded is the game's own matter.</summary>
public abstract class StatisticsController_core(PlayerStatisticsAndAchievementsManager_core manager)
{
    /// <summary>The value of a statistic that was never raised, or that somebody has tampered with.</summary>
    public const int NoValue = -1;

    protected readonly IReadOnlyList<StatisticStruct> statisticStructsList = manager.GetStatisticsStructsList();

    /// <summary>Tells the key of a statistic that was raised.</summary>
    public event Action<string>? OnStatValueChanged;

    public abstract int GetIntStatValue(string key);
    public abstract float GetFloatStatValue(string key);

    public abstract PlayerStatisticsAndAchievementsManager_core.ConditionCheckResult HasStatReachedCertainValue(
        string key, float targetValue, ValueBaseType_core comparingValueBaseType, EvaluatingCondition evaluatingCondition);

    /// <summary>Returns false for what is no increase.</summary>
    public abstract bool IncreaseStatValue(string key, double deltaValue, ValueBaseType_core valueBaseType);

    /// <summary>Tells nobody.</summary>
    public abstract bool SetStatValue(string key, double value, ValueBaseType_core valueBaseType);

    public abstract void ResetAllStats(bool resetCheck);

    public virtual bool DoesStatWithIDExists(int id) => statisticStructsList.Any(statistic => statistic.statID == id);
    public virtual bool DoesStatWithKeyExists(string key) => statisticStructsList.Any(statistic => statistic.statKeyName == key);

    public virtual int GetIntStatValue(int id) => GetStatKeyName(id) is { Length: > 0 } key ? GetIntStatValue(key) : NoValue;
    public virtual float GetFloatStatValue(int id) => GetStatKeyName(id) is { Length: > 0 } key ? GetFloatStatValue(key) : NoValue;

    public virtual PlayerStatisticsAndAchievementsManager_core.ConditionCheckResult HasStatReachedCertainValue(
        int id, float targetValue, ValueBaseType_core comparingValueBaseType, EvaluatingCondition evaluatingCondition) =>
        HasStatReachedCertainValue(GetStatKeyName(id), targetValue, comparingValueBaseType, evaluatingCondition);

    public virtual bool IncreaseStatValue(int id, double deltaValue, ValueBaseType_core valueBaseType) =>
        GetStatKeyName(id) is { Length: > 0 } key && IncreaseStatValue(key, deltaValue, valueBaseType);

    public virtual ValueBaseType_core GetStatBaseValueType(string key) => getStatStructByKeyName(key).valueBaseType;

    /// <summary>Empty when there is none.</summary>
    public virtual string GetStatKeyName(int id)
    {
        var key = statisticStructsList.FirstOrDefault(statistic => statistic.statID == id).statKeyName;
        if (key == null)
            DebugLogger_core.LogWarning("Statistic with given ID does not exists!");
        return key ?? "";
    }

    /// <summary>Players of a computer can edit the store, so there a value counts only with its digest.</summary>
    protected virtual bool areStatisticsCounterOnCurrentPlatformSecured() => !PlatformVerifier.IsMobilePlatform;

    protected void invokeOnStatValueChanged(string key) => OnStatValueChanged?.Invoke(key);

    protected StatisticStruct getStatStructByKeyName(string key) =>
        statisticStructsList.FirstOrDefault(statistic => statistic.statKeyName == key);
}
