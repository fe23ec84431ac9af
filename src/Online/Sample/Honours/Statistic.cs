namespace Movra.Online.Sample;

/// <summary>What the game counts of every player. The numbers stand in saves and preferences.</summary>
public enum Statistic { GamesBegun = 1, GamesWon = 2, Embers = 3 }

/// <summary>What a player can achieve.</summary>
public enum Honour
{
    /// <summary>A throw with as many embers as the dice alone can give.</summary>
    Blaze = 1,

    /// <summary>Very many embers, over all games.</summary>
    FireKeeper = 2,
}
