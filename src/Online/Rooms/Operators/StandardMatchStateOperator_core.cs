namespace Movra.Online.Nakama;

/// <summary>For rooms that somebody opened, and for every game that has started.</summary>
public class StandardMatchStateOperator_core(OperatedSystems systems) : MatchStateOperator_core(systems);
