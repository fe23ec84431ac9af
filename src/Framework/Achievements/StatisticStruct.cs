/*
 * Describes a statistic by id, key, number type and permitted change.
 */
namespace Movra.Managers;

/// <summary>
/// Invalid is 0, so a failed lookup's default struct carries it.
/// </summary>
public enum ValueBaseType_core { Invalid = 0, Int = 1, Float = 2 }

public enum StatVariabilityConditions { Invalid = 0, OnlyIncrease = 1, OnlyDecrease = 2, FreeVariability = 3 }

/// <summary>A statistic as the game defines it.</summary>
public readonly record struct StatisticStruct(
    int statID, string statKeyName, ValueBaseType_core valueBaseType, StatVariabilityConditions statVariabilityConditions);
