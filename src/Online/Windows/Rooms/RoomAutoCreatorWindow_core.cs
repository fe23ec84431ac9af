using Movra.Logic;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.RoomCreation;

/// <summary>Makes a room and leads the player to a seat in it. There is nothing to press. Each game derives its own.</summary>
public abstract class RoomAutoCreatorWindow_core : MultiplayerWindowTemplate_core
{
    public const string RoomCreationDataParamKey = "RoomCreationData", RoomCustomDataParamKey = "RoomCustomData";

    Label _name = null!;

    public MenuWindowBase roomWindow { get; set; } = null!;

    protected IRoomSystem_core roomSystem => systemsProvider!.RoomSystem!;

    ILobbySystem_core lobbySystem => systemsProvider!.LobbySystem!;
    RoomCreationData? Wishes => showParameters?.GetValueOrDefault(RoomCreationDataParamKey) as RoomCreationData;

    public static T Build<T>(SceneObject stage) where T : RoomAutoCreatorWindow_core, new()
    {
        var window = Ui.Node(stage, "New room");
        Ui.Node(window, "Shade").Add<Image>(image => image.Colour = Colours.Ink.Fade(0.6f));
        Ui.Waiting(window, 150).Rect.Place(0.5f, 0.5f, 0, 70, 150, 150);
        var name = Ui.Title(window, "", 38).Shrinking(20);
        name.Style = name.Style with { Rich = false };
        name.Rect.Place(0.5f, 0.5f, 0, -50, 900, 50);
        Ui.Text(window, Texts.Lobby.LightingFire, 22, TextAlign.Centre).Rect.Place(0.5f, 0.5f, 0, -94, 900, 34);
        return window.Add<T>(it => it._name = name);
    }

    /// <summary>Asks for what the game needs to know of the player in this room, with a seat.</summary>
    /// <returns>Whether the request was sent.</returns>
    protected abstract bool bookGameSpecificPlayerUniqueIdentifierForLocalPlayer();

    protected override void OnCreated()
    {
        base.OnCreated();
        confirmationByEnterOn = false;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        roomSystem.OnJoinedToRoom += OnJoinedToRoom;
        roomSystem.OnJoinedGame += OnJoinedGame;
        roomSystem.OnErrorOccured += OnJoinedError;
        lobbySystem.OnJoinedError += OnJoinedError;
        lobbySystem.OnRoomCreated += OnRoomCreated;
        lobbySystem.OnRoomCreationFailed += OnRoomCreationFailed;
        systemsProvider!.RenewSessionSystem!.OnDisconnected += OnUserDisconnected;
        requestRoomCreation();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopListening();
    }

    /// <summary>What isn't ready by then never will be.</summary>
    protected override void OnUserDisconnected() => GiveUp();

    /// <summary>While the window fades out, it would tell once more of what has ended it.</summary>
    void StopListening()
    {
        roomSystem.OnJoinedToRoom -= OnJoinedToRoom;
        roomSystem.OnJoinedGame -= OnJoinedGame;
        roomSystem.OnErrorOccured -= OnJoinedError;
        lobbySystem.OnJoinedError -= OnJoinedError;
        lobbySystem.OnRoomCreated -= OnRoomCreated;
        lobbySystem.OnRoomCreationFailed -= OnRoomCreationFailed;
        systemsProvider!.RenewSessionSystem!.OnDisconnected -= OnUserDisconnected;
    }

    protected virtual void requestRoomCreation()
    {
        _name.Text = PlayerText.Tidy(Wishes?.displayName, PlayerText.LongestName).ToUpperInvariant();
        if (!lobbySystem.RequestCreateRoom(Wishes, showParameters?.GetValueOrDefault(RoomCustomDataParamKey) as RoomPublicCustomData_Core))
            GiveUp();
    }

    protected virtual void OnRoomCreated(string roomId) =>
        lobbySystem.JoinToRoom(roomId, Wishes is { passwordProtected: true } wishes ? wishes.password : null, RoomCreationType.CreatedByUser);

    protected virtual void OnJoinedToRoom(string roomId)
    {
        if (!bookGameSpecificPlayerUniqueIdentifierForLocalPlayer())
            OnJoinedError("");
    }

    void OnJoinedGame() => switchToWindow(roomWindow, null);

    /// <param name="error">The key of a text, or words for the log.</param>
    void OnRoomCreationFailed(string error)
    {
        if (error == PopUpWindowWithMessage_core.CouldNotConnectLocalizationKey)
            GiveUp();
        else
            OnJoinedError(Localization.Get(error) == error ? "" : error);
    }

    protected virtual void OnJoinedError(string message)
    {
        StopListening();
        lobbySystem.LeaveRoom(lobbySystem.CurrentRoomID);
        onErrorOccured(message == "" ? "LKey_Core_ErrorOccured" : message);
        BackToPreviousWindow();
    }

    /// <summary>Whoever was just let in would be brought back into a room that no window shows.</summary>
    void GiveUp()
    {
        StopListening();
        lobbySystem.LeaveRoom(lobbySystem.CurrentRoomID);
        ShowInternetConnectionProblemPopUp();
        BackToPreviousWindow();
    }
}
