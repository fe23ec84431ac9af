namespace Movra.Logic.ObjectCore;

/// <summary>A small fact attached to an entity: a mark, or a single value.</summary>
public abstract class Component_core
{
    public virtual Component_core GetCopy() => (Component_core)MemberwiseClone();
}

/// <summary>Something that must hold before an expected action can be answered.</summary>
public abstract class ConditionComponent_core : Component_core
{
    public abstract bool IsConditionFulfilled(GameModel_core model);
}

/// <summary>An achievement or a statistic that a performed action changed.</summary>
public abstract class AchievementOrStatChanged_core : Component_core;
