using Movra.Logic;
using Movra.Managers;
using static Movra.Managers.PlayerStatisticsAndAchievementsManager_core;

namespace Movra.Game;

/// <summary>Keeps statistics in the preferences, each with a digest. A value of 0 counts as none.</summary>
public sealed class StandardStatisticsController(PlayerStatisticsAndAchievementsManager_core manager) : StatisticsController_core(manager)
{
    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    public override int GetIntStatValue(string key)
    {
        var value = GetStatBaseValueType(key) == ValueBaseType_core.Int ? SaveDataHandler_core.GetInt(key) : 0;
        return value > 0 && (!areStatisticsCounterOnCurrentPlatformSecured() || Prefs.IsGuarded(key, value)) ? value : NoValue;
    }

    public override float GetFloatStatValue(string key)
    {
        var value = GetStatBaseValueType(key) == ValueBaseType_core.Float ? SaveDataHandler_core.GetFloat(key) : 0;
        return value > 0 && (!areStatisticsCounterOnCurrentPlatformSecured() || Prefs.IsGuarded(key, value)) ? value : NoValue;
    }

    public override ConditionCheckResult HasStatReachedCertainValue(
        string key, float targetValue, ValueBaseType_core comparingValueBaseType, EvaluatingCondition evaluatingCondition)
    {
        if (!DoesStatWithKeyExists(key))
            return ConditionCheckResult.StatKeyDoesNotExist;
        float value;
        if (comparingValueBaseType == ValueBaseType_core.Int)
            (value, targetValue) = (GetIntStatValue(key), (int)targetValue);
        else if (comparingValueBaseType == ValueBaseType_core.Float)
            value = GetFloatStatValue(key);
        else
            return ConditionCheckResult.Invalid;
        return evaluatingCondition switch
        {
            EvaluatingCondition.ExactValue => Answer(value == targetValue),
            EvaluatingCondition.EqualOrHigher => Answer(value >= targetValue),
            _ => ConditionCheckResult.Invalid,
        };

        static ConditionCheckResult Answer(bool isReached) =>
            isReached ? ConditionCheckResult.ConditionsFullfiled : ConditionCheckResult.ConditionsNotFullfiled;
    }

    public override bool IncreaseStatValue(string key, double deltaValue, ValueBaseType_core valueBaseType)
    {
        if (deltaValue <= 0)
            return false;
        var value = valueBaseType == ValueBaseType_core.Float ? GetFloatStatValue(key) : GetIntStatValue(key);
        Save(key, Math.Max(0, value) + deltaValue, valueBaseType);
        invokeOnStatValueChanged(key);
        return true;
    }

    public override bool SetStatValue(string key, double value, ValueBaseType_core valueBaseType)
    {
        if (!DoesStatWithKeyExists(key) || value < 0)
            return false;
        Save(key, value, valueBaseType);
        return true;
    }

    /// <summary>What was counted goes with all other preferences only.</summary>
    public override void ResetAllStats(bool resetCheck) { }

    static void Save(string key, double value, ValueBaseType_core valueBaseType)
    {
        if (valueBaseType == ValueBaseType_core.Int)
            Prefs.SaveGuarded(key, (int)value);
        else if (valueBaseType == ValueBaseType_core.Float)
            Prefs.SaveGuarded(key, (float)value);
    }
}
