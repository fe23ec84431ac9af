namespace Movra.Logic;

/// <summary>Why ability cards must be exhausted.</summary>
public enum ExhaustAbilitySourceType { Damage, CreatureAbility, Firewood, Summon }
