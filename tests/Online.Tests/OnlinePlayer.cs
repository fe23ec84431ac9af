/*
 * Wraps the systems of one device and writes down its lobby and room events as short texts, in the
 * order they came. Tests wait for a text in Seen, or compare the whole list, so that an unexpected
 * event shows up too.
 */
using Movra.Online;
using Movra.Online.Nakama.V1.Room;

namespace Movra.Tests;

/// <summary>Somebody at a device, who remembers what came about there.</summary>
sealed class OnlinePlayer
{
    public ISystemsProvider_core Device { get; }
    public ILobbySystem_core Lobby => Device.LobbySystem!;
    public RoomSystem_core Room => (RoomSystem_core)Device.RoomSystem!;
    public List<string> Seen { get; } = [];
    /// <summary>
    /// Empty until the first OnRoomCreated, which is what tests wait for.
    /// </summary>
    public string CreatedRoom { get; private set; } = "";

    public OnlinePlayer(ISystemsProvider_core device)
    {
        // Must come first: Lobby and Room read Device in the lines below.
        Device = device;
        Lobby.OnRoomCreated += id => CreatedRoom = id;
        Lobby.OnJoinedError += error => Seen.Add($"refused {error}");
        Lobby.OnRoomLeft += _ => Seen.Add("left");
        Room.OnJoinedToRoom += _ => Seen.Add("arrived");
        Room.OnJoinedGame += () => Seen.Add("seated");
        Room.OnGameHasStarted += () => Seen.Add("started");
        Room.OnErrorOccured += error => Seen.Add($"error {error}");
        Room.OnOtherUserJoined += user => Seen.Add($"{user} came");
        Room.OnOtherUserLeft += user => Seen.Add($"{user} went");
        Room.OnMMTimerToAcceptStarted += (_, _) => Seen.Add("asked");
        Room.OnMMVotingForMatchEnded += isAccepted => Seen.Add(isAccepted ? "agreed" : "disagreed");
    }
}
