/*
 * Describes the leagues of a season and how scores decay in them. The classes have writable
 * fields, the interfaces only getters, and a league passes its decay rules on as a copy.
 */
namespace Movra.Online.Nakama;

public interface ILeagueDefinition_core
{
    string? LeagueNameLKey { get; }
    int MinScore { get; }
    int BitmaskId { get; }
    IDecayDefinition_core? DecayDefinition { get; }
}

/// <summary>How fast scores melt in a league.</summary>
public interface IDecayDefinition_core
{
    long MaxTotalDecayDeferral { get; }
    long DecayDefferal { get; }
    int ScoreLostOnDecay { get; }
}

public class LeagueDefinition_core : ILeagueDefinition_core
{
    public string? leagueNameLKey;
    public int minScore;
    public int bitmaskId;
    public DecayDefinition_core? decay;

    string? ILeagueDefinition_core.LeagueNameLKey => leagueNameLKey;
    int ILeagueDefinition_core.MinScore => minScore;
    int ILeagueDefinition_core.BitmaskId => bitmaskId;
    /// <summary>
    /// Makes a new copy at each read, so what a caller does to it never reaches the league; null
    /// means the league has no decay rules.
    /// </summary>
    IDecayDefinition_core? ILeagueDefinition_core.DecayDefinition => decay?.GetCopy();

    /// <summary>
    /// Copies the reference in decay, not the object: a write to its fields through either league
    /// shows in both.
    /// </summary>
    public LeagueDefinition_core GetCopy() => (LeagueDefinition_core)MemberwiseClone();
}

public class DecayDefinition_core : IDecayDefinition_core
{
    public long maxTotalDecayDeferral;
    public long decayDefferal;
    public int scoreLostOnDecay;

    long IDecayDefinition_core.MaxTotalDecayDeferral => maxTotalDecayDeferral;
    long IDecayDefinition_core.DecayDefferal => decayDefferal;
    int IDecayDefinition_core.ScoreLostOnDecay => scoreLostOnDecay;

    public DecayDefinition_core GetCopy() => (DecayDefinition_core)MemberwiseClone();
}
