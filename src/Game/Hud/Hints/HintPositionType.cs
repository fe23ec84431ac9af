namespace Movra.Game.View;

/// <summary>Where the hint stands: in the bar at the top, below it, or at the lower edge.</summary>
public enum HintPositionType { High, Low, VeryLow }
