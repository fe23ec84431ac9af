using Movra.Logic;
using Movra.Online.Events;
using Movra.Online.Nakama.V1.Authorization;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Runtime;

namespace Movra.Online.Nakama.V1.RenewSession;

/// <summary>
/// Brings back who lost the connection, without asking them for anything. It gives up only when the server refuses the player, or
/// can't be reached for about two minutes.
/// </summary>
public class RenewSessionSystem_core : OnlineSystem_core, IRenewSessionSystem_core
{
    const float rejoinToRoomDelay = 3;

    /// <summary>Seconds between one try to sign in again and the next.</summary>
    static readonly float[] pauses = [0.5f, 1, 2, 4, 8, 15, 30, 30];

    readonly RenewSessionData_core renewSessionData = new();
    AuthorizationSystem_core authorizationSystem = null!;
    LobbySystem_core lobbySystem = null!;
    Routine? nextTry;

    /// <summary>False when the connection is about to end because the player wants it.</summary>
    bool shouldRenewNextSession = true;

    public event SimpleOnlineEvent_core? OnRejoinedToRoom;
    public event SimpleOnlineFailureEvent_core? OnRejoinedToRoomFailed;
    public event SimpleOnlineEvent_core? OnConnectionReestablished;
    public event SimpleOnlineFailureEvent_core? OnConnectionReestablishFailed;
    public event SimpleOnlineEvent_core? OnDisconnected;

    public bool IsTryingToRenewSession => renewSessionData.IsRenewing;

    public void initSystem(AuthorizationSystem_core authorizationSystem, LobbySystem_core lobbySystem)
    {
        this.authorizationSystem = authorizationSystem;
        this.lobbySystem = lobbySystem;
        authorizationSystem.OnConnectUser += remember;
        authorizationSystem.OnConnectUserWithAuthorizationProvider += remember;
        authorizationSystem.RequestSetNextRenewSessionFlag += setNextRenewal;
        authorizationSystem.OnSignInFailed += onSignInFailed;
        authorizationSystem.OnEstablishConnectionFailed += onConnectionFailed;
        authorizationSystem.OnEstablishConnection += onConnected;
        authorizationSystem.OnSignOut += forget;
        // The line is closed all the same, and with it the player has left the room.
        authorizationSystem.OnSignOutFailed += _ =>
        {
            forget();
            lobbySystem.ForgetRoom();
        };
        lobbySystem.OnJoinedMatchAsync += _ => onRejoined();
        lobbySystem.OnJoinedError += onRejoinFailed;
    }

    public bool RenewSession(bool rejoinToRoom)
    {
        if (IsTryingToRenewSession || !renewSessionData.CanSignIn)
            return false;
        if (rejoinToRoom)
            renewSessionData.RoomIdToRejoin = lobbySystem.CurrentRoomID;
        renewSessionData.Reset();
        renewSessionData.RenewSessionState = rejoinToRoom ? RenewSessionState_core.RejoinToRoom : RenewSessionState_core.SignInOnly;
        signInAgainLater("");
        return true;
    }

    protected override void onSocketInjected() => socket!.Closed += _ => onSocketClosed();

    void setNextRenewal(bool isToRenew)
    {
        shouldRenewNextSession = isToRenew;
        // Whoever signs out on the way back doesn't want to get there.
        if (!isToRenew)
            nextTry?.Stop();
    }

    void remember(string email, string password, string username)
    {
        (renewSessionData.SessionEmail, renewSessionData.SessionPassword, renewSessionData.SessionUsername) = (email, password, username);
        renewSessionData.SessionAuthorizationProvider = AuthorizationProvider.NoType;
    }

    void remember(AuthorizationProvider provider)
    {
        remember(email: "", password: "", username: "");
        renewSessionData.SessionAuthorizationProvider = provider;
    }

    void forget()
    {
        nextTry?.Stop();
        renewSessionData.Reset();
        renewSessionData.ResetSessionData();
    }

    void onSocketClosed()
    {
        if (!shouldRenewNextSession)
        {
            shouldRenewNextSession = true;
            return;
        }
        DebugLogger_core.Log($"On socket closed. Saved room id: {lobbySystem.CurrentRoomID}", DebugLogType.OnlineLogic);
        if (IsTryingToRenewSession)
        {
            // The new connection didn't last until the way back was over.
            signInAgainLater("");
            return;
        }
        // Whoever hears of the loss asks at once whether there is hope.
        var isRenewing = RenewSession(rejoinToRoom: lobbySystem.IsInRoom);
        OnDisconnected?.Invoke();
        if (!isRenewing)
            giveUp("");
    }

    /// <param name="error">Why it didn't work last time.</param>
    void signInAgainLater(string error)
    {
        nextTry?.Stop();
        if (renewSessionData.ReconnectTriesCount == pauses.Length)
            giveUp(error);
        else
            nextTry = Routines.After(pauses[renewSessionData.ReconnectTriesCount++], signInAgain);
    }

    void signInAgain()
    {
        if (renewSessionData.SessionAuthorizationProvider is not AuthorizationProvider.NoType and var provider)
            authorizationSystem.SignIn(provider);
        else
            authorizationSystem.SignIn(renewSessionData.SessionEmail, renewSessionData.SessionPassword, renewSessionData.SessionUsername);
    }

    /// <summary>The server knows the player, so the rest is a matter of patience.</summary>
    void onConnectionFailed(string error)
    {
        if (IsTryingToRenewSession)
        {
            onSignInFailed(error);
            return;
        }
        RenewSession(rejoinToRoom: false);
        // Whoever is signed in waits for what comes with the connection.
        OnDisconnected?.Invoke();
    }

    void onSignInFailed(string error)
    {
        if (!IsTryingToRenewSession)
            return;
        if (error == AuthorizationSystem_core.RefusedKey)
            giveUp(error);
        else
            signInAgainLater(error);
    }

    /// <summary>The player has to sign in anew.</summary>
    void giveUp(string error)
    {
        DebugLogger_core.Log("On renew session failed.", DebugLogType.OnlineLogic);
        forget();
        lobbySystem.ForgetRoom();
        OnConnectionReestablishFailed?.Invoke(error);
    }

    void onConnected()
    {
        shouldRenewNextSession = true;
        if (!IsTryingToRenewSession)
            return;
        // The player may have been quicker than the next try.
        nextTry?.Stop();
        DebugLogger_core.Log("On renew session success.", DebugLogType.OnlineLogic);
        renewSessionData.ReconnectTriesCount = 0;
        if (renewSessionData.RenewSessionState == RenewSessionState_core.SignInOnly)
            renewSessionData.Reset();
        OnConnectionReestablished?.Invoke();
        if (!IsTryingToRenewSession)
            return;
        if (renewSessionData.RoomIdToRejoin == "")
            onRejoinFailedForGood("");
        else
            nextTry = Routines.After(rejoinToRoomDelay, rejoin);
    }

    void rejoin()
    {
        // The player may have left the room meanwhile, or entered another.
        if (lobbySystem.CurrentRoomID == renewSessionData.RoomIdToRejoin)
            lobbySystem.JoinToRoom(renewSessionData.RoomIdToRejoin, password: null, RoomCreationType.CreatedByUser);
        else
            renewSessionData.Reset();
    }

    void onRejoined()
    {
        if (!IsTryingToRenewSession)
            return;
        // The player may have been quicker here, too.
        nextTry?.Stop();
        DebugLogger_core.Log("On Rejoined To Room.", DebugLogType.OnlineLogic);
        renewSessionData.Reset();
        OnRejoinedToRoom?.Invoke();
    }

    void onRejoinFailed(string error)
    {
        if (!IsTryingToRenewSession)
            return;
        if (renewSessionData.RejoinToRoomTriesCount-- > 0)
            nextTry = Routines.After(rejoinToRoomDelay, rejoin);
        else
            onRejoinFailedForGood(error);
    }

    void onRejoinFailedForGood(string error)
    {
        renewSessionData.Reset();
        lobbySystem.ForgetRoom();
        OnRejoinedToRoomFailed?.Invoke(error);
    }
}
