/*
 * Names the steps that RoomsTester_core shows as text; Invalid is the default value.
 */
namespace Movra.Online.Nakama.Testing;

public enum RoomTestingState_core
{
    Invalid = 0, Error = 1, Done = 2, Initializing = 3, LogginIn = 4, CreatingLastActiveUsersList = 5, CreateLastActiveOnlineRoomsList = 6,
    CopyingRoom = 7, LoadingCopiedRoom = 8, AbandoningRoom = 9,
}
