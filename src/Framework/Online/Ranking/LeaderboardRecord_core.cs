/*
 * Keeps one row of a ranking, whose values stay as constructed except for the name, which
 * ReplaceProfanity can mask. Until that has run, GetUsername gives the name as it came in;
 * ProfanityChecked tells which of the two it is.
 */
using Movra.Online.Support;

namespace Movra.Online.Data.Leaderboards;

/// <summary>A player's place in a ranking.</summary>
public interface ILeaderboardRecord_core : IGetCopy_core<ILeaderboardRecord_core>
{
    string GetLeaderboardId();
    string GetUsername();
    string GetOwnerId();
    float GetScore();
    long GetSubscore();
    int GetRank();
    int GetScoreUpdates();
    ILeaderboardCustomData_core? GetCustomData();
}

public class LeaderboardRecord_core(
    string leaderboardId, string username, string ownerId, float score, long subscore, int rank, int scoreUpdates,
    ILeaderboardCustomData_core? customData) : ILeaderboardRecord_core, IProfanityElement_core
{
    /// <summary>
    /// Hides the constructor parameter of the same name, so the methods below read and write this
    /// field, and a masked name stays.
    /// </summary>
    string username = username;

    public bool ProfanityChecked { get; private set; }

    public string GetLeaderboardId() => leaderboardId;
    public string GetUsername() => username;
    public string GetOwnerId() => ownerId;
    public float GetScore() => score;
    public long GetSubscore() => subscore;
    public int GetRank() => rank;
    public int GetScoreUpdates() => scoreUpdates;
    public ILeaderboardCustomData_core? GetCustomData() => customData;
    /// <summary>
    /// Takes the name and ProfanityChecked as they are now, so a copy made before masking has to be
    /// masked itself.
    /// </summary>
    public ILeaderboardRecord_core GetCopy() => (ILeaderboardRecord_core)MemberwiseClone();

    public async Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem)
    {
        // Without a system the name counts as unchecked still, and a later call can try again.
        if (profanitySystem == null)
            return false;
        var answer = await profanitySystem.ReplaceProfanity(mode, username);
        (username, ProfanityChecked) = (answer.Result, true);
        return answer.AnythingReplaced;
    }
}
