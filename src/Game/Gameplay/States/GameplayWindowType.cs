namespace Movra.Game;

/// <summary>The window of cards that a state wants open.</summary>
public enum GameplayWindowType { NoType, ScoutView, ElvenScoutView, SelectDurodadodiView, PickNextLocationView }
