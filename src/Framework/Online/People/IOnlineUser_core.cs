namespace Movra.Online.Data.Users;

/// <summary>Another player, as the server knows them. Every record is a copy of the caller's own.</summary>
public interface IOnlineUser_core
{
    bool GetIsOnline();
    string GetUsername();
    string GetDisplayName();
    string GetUserID();
    DateTime? GetLastLogin();
    bool GetIsFriendOfLocal();
    void SetIsFriend(bool isFriend);
}
