namespace Movra.Logic.Cards;

/// <summary>Where cards lie: <see cref="Remaining"/> is the deck to draw from, <see cref="Revealed"/> holds scouted cards.</summary>
public enum PileType { Invalid, Remaining, Graveyard, Durodadodi, Revealed, Horde, Tamed, RemovedFromGame, Line }

public enum PileSide { Invalid, Top, Bottom }
