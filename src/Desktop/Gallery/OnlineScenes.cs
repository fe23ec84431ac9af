using Movra.Game.Gallery;

namespace Movra.Desktop.Gallery;

/// <summary>Everything that is played with others, without a server.</summary>
public static class OnlineScenes
{
    public static readonly GalleryScene[] All =
    [
        .. AccountScenes.All,
        .. LobbyScenes.All,
        .. ChatScenes.All,
        .. KindlingScenes.All,
        new("Older room tester", InventedRoomTester.Build, IsWhole: true),
    ];
}
