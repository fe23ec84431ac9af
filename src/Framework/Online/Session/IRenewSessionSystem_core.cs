using Movra.Online.Events;

namespace Movra.Online;

/// <summary>Brings a player back whose connection was lost, into their room as well.</summary>
public interface IRenewSessionSystem_core
{
    event SimpleOnlineEvent_core? OnRejoinedToRoom;
    event SimpleOnlineFailureEvent_core? OnRejoinedToRoomFailed;
    event SimpleOnlineEvent_core? OnConnectionReestablished;
    event SimpleOnlineFailureEvent_core? OnConnectionReestablishFailed;

    /// <summary>While <see cref="IsTryingToRenewSession"/> is true there is hope; one of the other events tells the outcome.</summary>
    event SimpleOnlineEvent_core? OnDisconnected;

    /// <returns>Whether there was something to renew.</returns>
    bool RenewSession(bool rejoinToRoom);

    bool IsTryingToRenewSession { get; }
}
