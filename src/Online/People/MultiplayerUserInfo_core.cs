/*
 * Holds what is known of one player, built from a server account or from single values, and lets
 * the users system update it in place. That system keeps these objects in its caches and hands out
 * the results of GetCopy(), so a receiver's changes don't reach the cache. The constructor stores
 * the display name as it came, and ReplaceProfanity overwrites it afterwards.
 */
using System.Globalization;

namespace Movra.Online.Data.Users;

/// <summary>Another player, as the server told of them last.</summary>
public class MultiplayerUserInfo_core(
    bool isOnline, string userName, string? displayName, string nakamaId, DateTime lastLogin, bool isFriendOfLocalPlayer)
    : IOnlineUser_core, IProfanityElement_core
{
    public MultiplayerUserInfo_core(IApiUser user, bool isFriendOfLocalPlayer) : this(
        user.Online, user.Username, user.DisplayName, user.Id, ReadTime(user.UpdateTime), isFriendOfLocalPlayer)
    { }

    public bool IsOnline { get; set; } = isOnline;
    public string Username { get; set; } = userName;
    public string DisplayName { get; set; } = string.IsNullOrEmpty(displayName) ? userName : displayName;
    public string NakamaUserID { get; set; } = nakamaId;
    public DateTime? LastLogin { get; set; } = lastLogin;
    public bool IsFriendOfLocalPlayer { get; set; } = isFriendOfLocalPlayer;
    public bool ProfanityChecked { get; private set; }

    public bool GetIsOnline() => IsOnline;
    public string GetUsername() => Username;
    public string GetDisplayName() => DisplayName;
    public string GetUserID() => NakamaUserID;
    public DateTime? GetLastLogin() => LastLogin;
    public bool GetIsFriendOfLocal() => IsFriendOfLocalPlayer;
    public void SetIsFriend(bool isFriend) => IsFriendOfLocalPlayer = isFriend;
    public IOnlineUser_core GetCopy() => (IOnlineUser_core)MemberwiseClone();

    /// <summary>
    /// Masks DisplayName alone, and Username stays as it was. Without a profanity system the name
    /// and ProfanityChecked are left untouched.
    /// </summary>
    public async Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem)
    {
        if (profanitySystem == null)
            return false;
        var answer = await profanitySystem.ReplaceProfanity(mode, DisplayName);
        (DisplayName, ProfanityChecked) = (answer.Result, true);
        return answer.AnythingReplaced;
    }

    /// <summary>
    /// A time without an offset counts as UTC, and one with an offset is converted: 10:00+02:00
    /// becomes 08:00 UTC. Null or unreadable text gives the Unix epoch instead of an exception.
    /// </summary>
    static DateTime ReadTime(string? time) =>
        DateTime.TryParse(time, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal, out var read)
            ? read : DateTime.UnixEpoch;
}
