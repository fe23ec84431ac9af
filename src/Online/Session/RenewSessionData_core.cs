/*
 * Holds what RenewSessionSystem_core works with while it brings a lost session back: the sign-in
 * to repeat, the room to return to, the stage reached and the counts of tries.
 */
namespace Movra.Online.Nakama.V1.Authorization;

/// <summary>With what the player signed in last, and how far the way back is. It is kept in memory alone.</summary>
public class RenewSessionData_core
{
    public const int DefaultRetriesCount = 2;

    public string SessionUsername = "";
    public string SessionEmail = "";
    public string SessionPassword = "";
    public AuthorizationProvider SessionAuthorizationProvider;
    public string RoomIdToRejoin = "";
    public RenewSessionState_core RenewSessionState;
    public int RejoinToRoomTriesCount = DefaultRetriesCount;
    public int ReconnectTriesCount;

    public bool IsRenewing => OnlineEnums_core.IsRenewing(RenewSessionState);

    /// <summary>
    /// An empty password means the provider has to be known; with a password, an email or a
    /// username is enough.
    /// </summary>
    public bool CanSignIn => SessionPassword == ""
        ? SessionAuthorizationProvider != AuthorizationProvider.NoType : SessionEmail != "" || SessionUsername != "";

    /// <summary>
    /// Leaves the sign-in and RoomIdToRejoin as they are, since RenewSession notes the room before
    /// it calls this.
    /// </summary>
    public void Reset()
    {
        RenewSessionState = RenewSessionState_core.Invalid;
        (RejoinToRoomTriesCount, ReconnectTriesCount) = (DefaultRetriesCount, 0);
    }

    public void ResetSessionData()
    {
        SessionAuthorizationProvider = AuthorizationProvider.NoType;
        SessionUsername = SessionEmail = SessionPassword = RoomIdToRejoin = "";
    }
}
