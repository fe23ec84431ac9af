/*
 * Runs the test of live games as a chain that crosses scenes. Search connects, collects users and
 * their started games, and hands over to testCurrentRoom, which copies one game and asks the lobby
 * to join it. OnJoinedToRoom then loads the game's scene; when the player returns, OnEnabled notes
 * what happened there and GoOn abandons the copy and moves to the next room. Because the component
 * is built anew with its scene, the list, the place in it and both connections are static.
 * Register must run before the scene is built.
 */
using System.Diagnostics.CodeAnalysis;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;
using Newtonsoft.Json;
using static Movra.Online.Nakama.Testing.RoomsTesterConsts_core;

namespace Movra.Online.Nakama.Testing;

/// <summary>
/// Finds games that people play right now, copies them one after the other to a server for tests, and lets the game show each copy there.
/// Whatever it complains about meanwhile is noted beside the room.
/// </summary>
public sealed class RoomsTester_core : Component
{
    /// <summary>
    /// Caps the users whose games are looked up; the number of rooms has its own limit in the
    /// settings.
    /// </summary>
    const int MostUsers = 10;

    static RoomsTesterSettings _settings = null!;
    static ServerConnectionData_core mainServer = null!, testServer = null!;
    static RoomsToTestData_core roomsToTest = new();

    readonly List<string> lastActiveUsersIds = [];
    Label messageBox = null!, currentStateBox = null!;
    SceneObject _results = null!;
    Button newSearchButton = null!, continueSearchButton = null!;
    bool isDuringTesting;

    [Inject] ISystemsProvider_core systemsProvider { get; set; } = null!;

    /// <summary>
    /// The setter stores the value and shows it in one step, so currentStateBox must exist by then.
    /// </summary>
    public RoomTestingState_core CurrentState
    {
        get;
        private set => currentStateBox.Text = $"{field = value}";
    }

    public IReadOnlyList<LastActiveRoom_core> Rooms => roomsToTest.RoomsToTest;

    ILobbySystem_core lobby => systemsProvider.LobbySystem!;
    IAuthorizationSystem_core authorization => systemsProvider.AuthorizationSystem!;

    /// <summary>Makes its scene known: the game comes back to it from every room.</summary>
    public static void Register(RoomsTesterSettings settings)
    {
        (_settings, roomsToTest) = (settings, new());
        (mainServer, testServer) = (new(settings.Main), new(settings.Test));
        Scenes.Register(PlatformSceneManager_core.DefaultRoomTesterSceneName, Build);
    }

    static void Build()
    {
        var stage = MainCanvasManager.BuildScreen("Rooms tester");
        var window = Fireside.Wide(stage, "Rooms tester");
        stage.Add<RoomsTester_core>(it =>
        {
            it.newSearchButton = Ui.Button(window, "New search", it.Search, PlateSet.Amber, "Search", 46).At(44, 120, 230, 46);
            it.continueSearchButton = Ui.Button(window, "Next room", it.GoOn, PlateSet.Paper, "ic_next", 46).At(288, 120, 230, 46);
            it.currentStateBox = Ui.Text(window, "").At(540, 120, 616, 46);
            it.messageBox = Ui.Text(window, "", new TextStyle { Size = 18, Rich = false }).Shrinking(12, wrap: true).At(44, 176, 1112, 50);
            var list = Ui.ScrollView(window).At(44, 236, 1112, 410);
            it._results = list.Content.Owner;
            it._results.Get<VerticalGroup>()!.Spacing = 8;
        });
        Focus.AddTo(stage);
    }

    protected override void OnEnabled()
    {
        systemsProvider.RoomSystem!.OnJoinedToRoom += OnJoinedToRoom;
        lobby.OnJoinedError += OnJoinedError;
        refresh();
        // Only a return from a game continues the run; at a first visit the tester waits for a
        // button.
        if (RoomTesterState_core.Instance is not { BackFromGameplay: true } state)
            return;
        // Both notes belong to the room just played, so they are taken before Reset and before
        // GoOn moves CurrentRoomId on.
        roomsToTest.AddMessagesToCurrentRoom(state.Messages);
        roomsToTest.SetErrorOccuredToCurrentRoom(state.ErrorOccured);
        state.Reset();
        GoOn();
    }

    /// <summary>
    /// The lobby and room system outlive this component, so the handlers must go, or an old tester
    /// would answer their events too. Signing out isn't waited for; SignOut logs its own failures.
    /// </summary>
    protected override void OnDisabled()
    {
        systemsProvider.RoomSystem!.OnJoinedToRoom -= OnJoinedToRoom;
        lobby.OnJoinedError -= OnJoinedError;
        _ = mainServer.SignOut();
        _ = testServer.SignOut();
    }

    /// <summary>A room that can't be tested is noted as such; the others follow all the same.</summary>
    async void Search()
    {
        // Set before refresh, which disables both buttons while a run is under way and so keeps a
        // second one from starting.
        isDuringTesting = true;
        // Also puts CurrentRoomId at 0, so the first room that is found becomes the current one.
        roomsToTest.Clear();
        refresh();
        try
        {
            await initialize();
            await createLastActiveUsersList();
            await createRoomsList();
        }
        catch (Exception error)
        {
            // A failure while preparing ends the run, since without connections or a list there is
            // nothing to test.
            Stop(error);
            return;
        }
        await testCurrentRoom();
    }

    /// <summary>
    /// Serves both the button and the return from a game. If abandoning fails, the place stays
    /// where it was, and pressing the button tries the same room again.
    /// </summary>
    async void GoOn()
    {
        isDuringTesting = true;
        refresh();
        try
        {
            await initialize();
            await abandonRoom();
        }
        catch (Exception error)
        {
            Stop(error);
            return;
        }
        // Comes after abandonRoom, which needs the room just played to be still the current one.
        roomsToTest.CurrentRoomId++;
        await testCurrentRoom();
    }

    /// <summary>
    /// Starts at CurrentRoomId and stops at the first room whose copy succeeds. If copying room 1
    /// of 3 fails, the error is noted there and room 2 is tried; past the last one CurrentRoom is
    /// null and the run is done.
    /// </summary>
    async Task testCurrentRoom()
    {
        for (; roomsToTest.CurrentRoom is { } room; roomsToTest.CurrentRoomId++)
            try
            {
                await copyRoom(room);
                // Must be set before joining, because OnJoinedError ignores errors in any other
                // state.
                CurrentState = RoomTestingState_core.LoadingCopiedRoom;
                lobby.JoinToRoom(room.CopiedRoomID, password: null, RoomCreationType.CreatedByUser);
                // The run isn't over here: the place stays on this room and the buttons stay
                // disabled until OnJoinedToRoom or OnJoinedError carries on.
                return;
            }
            catch (Exception error)
            {
                Fail(error.Message);
            }
        isDuringTesting = false;
        CurrentState = RoomTestingState_core.Done;
        log("Ukończono wszystkie testy");
        refresh();
    }

    /// <summary>
    /// Writes to the current room, so it must be called before CurrentRoomId moves.
    /// </summary>
    static void Fail(string error)
    {
        roomsToTest.AddMessageToCurrentRoom(error);
        roomsToTest.SetErrorOccuredToCurrentRoom(true);
        DebugLogger_core.LogError(error);
    }

    /// <summary>
    /// Frees the buttons again and leaves the rooms and the place as they are, so that the run can
    /// be continued.
    /// </summary>
    void Stop(Exception error)
    {
        isDuringTesting = false;
        CurrentState = RoomTestingState_core.Error;
        log(error.Message);
        refresh();
    }

    /// <summary>The game is shown as to a player who comes back to it.</summary>
    void OnJoinedToRoom(string roomId)
    {
        if (roomsToTest.CurrentRoom is not { } room)
            return;
        // The id reported by the lobby is kept, as abandonRoom later uses it to give up the copy.
        room.CopiedRoomID = roomId;
        // The next line needs the instance to exist; automatic mode must be on before the game's
        // scene loads.
        RoomTesterState_core.CreateInstanceIfNeeded();
        RoomTesterState_core.Instance!.SetAutomaticTestMode(true);
        SceneLoader_core.Instance.LoadMultiplayerGame(systemsProvider);
    }

    async void OnJoinedError(string error)
    {
        // The lobby may report errors that don't come from this run; only those that follow the
        // tester's own attempt count.
        if (CurrentState != RoomTestingState_core.LoadingCopiedRoom || roomsToTest.CurrentRoom == null)
            return;
        Fail(error);
        roomsToTest.CurrentRoomId++;
        await testCurrentRoom();
    }

    // ------------------------------------------------------------------------------------------------------ the steps

    async Task initialize()
    {
        CurrentState = RoomTestingState_core.Initializing;
        log("Initializing...");
        // Costs little when repeated: a connection whose socket is still open is kept. The game's
        // own login is separate and is checked below.
        await mainServer.Initialize();
        await testServer.Initialize();
        if (!authorization.IsConnectedAndSignedIn)
            await signIn();
        log("Initialized");
    }

    /// <summary>The game itself plays with the account of the server for tests.</summary>
    async Task signIn()
    {
        CurrentState = RoomTestingState_core.LogginIn;
        // Turns the three events into one result that can be awaited. The first to come decides,
        // and TrySetResult lets later ones pass without an exception.
        var answer = new TaskCompletionSource<string>();
        // Attached before SignIn, so that an answer that comes at once isn't missed.
        authorization.OnEstablishConnection += Connected;
        authorization.OnEstablishConnectionFailed += Failed;
        authorization.OnSignInFailed += Failed;
        authorization.SignIn(testServer.Email, testServer.Password, "");
        var error = await answer.Task;
        authorization.OnEstablishConnection -= Connected;
        authorization.OnEstablishConnectionFailed -= Failed;
        authorization.OnSignInFailed -= Failed;
        if (error != "")
            throw new InvalidOperationException($"On Sign In Failed: {error}");

        void Connected() => answer.TrySetResult("");
        // An empty text stands for success here, so a failure without a key becomes "?" to be
        // still seen as a failure.
        void Failed(string key) => answer.TrySetResult(key == "" ? "?" : LanguageManager.GetLocalized(key));
    }

    async Task createLastActiveUsersList()
    {
        CurrentState = RoomTestingState_core.CreatingLastActiveUsersList;
        log("Pobieram informację o ostatnio aktywnych userach...");
        lastActiveUsersIds.Clear();
        var stored = await mainServer.List(ServerConsts.GlobalUserLastOnlineCollectionStorageName, ServerConsts.GlobalDataUserID, 1);
        // Entries without an id are dropped before Take, so they don't use up places among the
        // ten. With no stored object or no list in it, nobody is added and the run ends with no
        // rooms.
        if (stored.FirstOrDefault()?.Value is { } value)
            lastActiveUsersIds.AddRange(Read<LastOnlineList>(value).lastOnlineList?.Select(user => user?.userId).OfType<string>().Take(MostUsers) ?? []);
        log("Lista ostatnio aktywnych userów utworzona.");
    }

    async Task createRoomsList()
    {
        CurrentState = RoomTestingState_core.CreateLastActiveOnlineRoomsList;
        log("Tworzenie listy ostatnio aktywnych pokojów...");
        foreach (var userId in lastActiveUsersIds)
        {
            var rooms = Read<GetRoomOfAnyUserRPCResponse_core>(
                await mainServer.Call(GetRoomOfAnyUserRPCName, Write(new GetRoomsOfAnyUserRPCRequest(userId, _settings.PassPhrase))));
            // Takes started games only, up to MostRooms in all. A game found on the lists of two
            // players is added once, for the player asked first, and that player's seat is the one
            // the tester gets.
            foreach (var room in rooms.Objects ?? [])
                if (room.Value?.label?.lobbyState == RoomLobbyState.GameStarted && roomsToTest.RoomsToTest.Count < _settings.MostRooms
                    && !roomsToTest.RoomsToTest.Exists(known => known.OryginalRoomID == room.Key))
                    roomsToTest.RoomsToTest.Add(new(userId, room.Key));
        }
        log("Zakończono tworzenie listy ostatnio aktywnych pokojów...");
    }

    /// <summary>In the copy the tester has the seat of the player on whose list the game was found.</summary>
    async Task copyRoom(LastActiveRoom_core room)
    {
        CurrentState = RoomTestingState_core.CopyingRoom;
        // Redraws the list so that the highlighted row follows the place, which may have moved
        // since the last room.
        refresh();
        // The order matters: the state is read from the main server, the copy is made on the test
        // server, and only then is its id known for the entry in the tester's list. A failure on
        // the way leaves the later steps undone and is noted by testCurrentRoom.
        var (tester, passPhrase) = (testServer.GetUserID(), _settings.PassPhrase);
        var state = await mainServer.Call(GetRoomStateRPCName, Write(new GetRoomStateRPCRequest(room.OryginalRoomID, passPhrase)));
        // The player's id is replaced throughout the state's text, not just at the seat: with
        // player u1 and tester t9, u1 becomes t9 wherever it stands.
        room.CopiedRoomID = await testServer.CallAsPlayer(
            CreateRoomRPCName, Write(new CreateRoomWithStateRPCRequest(state.Replace(room.UserID, tester), passPhrase)));
        // The player's own list entry for the game is fetched as text and passed on unchanged;
        // only the user and the room id around it are new.
        var entry = await mainServer.Call(GetRoomOfUserRPCName, Write(new GetRoomOfUserRPCRequest(room.UserID, room.OryginalRoomID, passPhrase)));
        await testServer.Call(AddRoomToUserListRPCName, Write(new AddRoomToListOfUserRPCRequest(tester, room.CopiedRoomID, entry, passPhrase)));
        log($"Zakończono kopiowanie pokoju na serwer testowy. Result: {room.CopiedRoomID}");
    }

    async Task abandonRoom()
    {
        // Without a current room, or when copying failed before an id came back, there is nothing
        // to give up.
        if (roomsToTest.CurrentRoom is not { CopiedRoomID: { Length: > 0 } copy })
            return;
        CurrentState = RoomTestingState_core.AbandoningRoom;
        log($"Abandoning room: {copy}");
        // Leaving is answered by an event, so the room is abandoned only after OnRoomLeft has
        // come; the handler is attached before the request for the same reason as in signIn.
        if (lobby.IsInRoom)
        {
            var left = new TaskCompletionSource();
            lobby.OnRoomLeft += Leave;
            lobby.LeaveRoom(lobby.CurrentRoomID);
            await left.Task;
            lobby.OnRoomLeft -= Leave;

            void Leave(string roomId) => left.TrySetResult();
        }
        lobby.AbandonRoom(copy);
        log($"Room {copy} abandoned");
    }

    static string Write(object request) => JsonConvert.SerializeObject(request);

    /// <summary>
    /// A text that holds JSON null becomes an exception, so callers needn't check the result
    /// itself, only its members.
    /// </summary>
    [return: NotNull]
    static T Read<T>(string text) =>
        JsonConvert.DeserializeObject<T>(text, ServerConsts.GetJsonSerializerSettingsForDeserializeRoomOpMessages())
            ?? throw new JsonException("The server sent nothing.");

    // ------------------------------------------------------------------------------------------------------ what is seen

    void log(string text)
    {
        DebugLogger_core.Log(text, DebugLogType.OnlineLogic);
        messageBox.Text = text;
    }

    /// <summary>
    /// Rebuilds the rows from the static list, so it has to be called after changes to the rooms,
    /// the place or isDuringTesting that should be seen.
    /// </summary>
    void refresh()
    {
        newSearchButton.Interactable = !isDuringTesting;
        continueSearchButton.Interactable = !isDuringTesting && roomsToTest.CurrentRoom != null;
        _results.Empty();
        foreach (var (i, room) in roomsToTest.RoomsToTest.Index())
        {
            // Rooms before the current place are behind us: at place 2, rows 0 and 1 are tested
            // and row 2 is highlighted.
            var isTested = i < roomsToTest.CurrentRoomId;
            var row = Ui.Row(_results, room.OryginalRoomID, spacing: 14, new Padding(14, 14, 8, 8)).OnPlate(i == roomsToTest.CurrentRoomId ? "ItemChosen" : "Item");
            // An error outweighs the place, so a failed room shows the cross even while it is
            // still the current one.
            Ui.Sign(row, room.ErrorDuringTesting ? "Close" : isTested ? "ic_confirm" : "Clock", room.ErrorDuringTesting ? Colours.Danger : Colours.Amber, 26);
            // Trim removes the line break that is left at the end when a room has no messages.
            var text = Ui.Text(row, $"{room.OryginalRoomID}\n{string.Join('\n', room.Messages)}".Trim(), new TextStyle { Size = 16, Rich = false });
            text.Wrap = true;
            text.Owner.Growing();
        }
    }
}
