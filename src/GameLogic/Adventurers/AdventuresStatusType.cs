namespace Movra.Logic;

/// <summary>Which adventurers a heal may choose.</summary>
public enum AdventuresStatusType { NoType, Resting, NoResting, All }
