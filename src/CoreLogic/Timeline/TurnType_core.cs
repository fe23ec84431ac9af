namespace Movra.Logic.ObjectCore;

/// <summary>In series only the head of the timeline can be answered, in parallel each player's own first element.</summary>
public enum TurnType_core { Invalid = 0, Parallel = 1, InSeries = 2 }
