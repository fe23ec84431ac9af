using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online.SecondArchitecture;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>The way to a game: from the list of open ones, or a new one, to a seat, and from there to the table.</summary>
public sealed class SampleLobby : MultiplayerWindowTemplate_core
{
    const float RowHeight = 62;

    SceneObject _page = null!;

    ISystemsProvider_core Online => systemsProvider!;
    ILobbySystem_core Lobby => Online.LobbySystem!;
    IRoomSystem_core Room => Online.RoomSystem!;

    public static SampleLobby Build(SceneObject stage)
    {
        var window = Fireside.AtTheSide(stage, Texts.Kindling.Title);
        return window.Transform.Parent!.Owner.Add<SampleLobby>(it =>
        {
            it._page = Ui.Node(window, "Page");
            it.backButton = Fireside.Back(window);
        });
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        FollowSession();
        Lobby.OnRoomListsRecived += ShowGames;
        Lobby.OnUserRoomListReceived += ShowOwnGames;
        Lobby.OnRoomCreated += Enter;
        Lobby.OnRoomLeft += ShowGames;
        Room.OnJoinedToRoom += TakeSeat;
        Room.OnJoinedGame += ShowPage;
        Room.OnGameHasStarted += GoToTable;
        Room.ActorsSystem!.OnActorsInRoomDataChanged += StartIfComplete;
        Online.AuthorizationSystem!.OnEstablishConnection += Lobby.RefreshLobbyLoop;
        ShowPage();
        Lobby.RefreshLobbyLoop();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Lobby.OnRoomListsRecived -= ShowGames;
        Lobby.OnUserRoomListReceived -= ShowOwnGames;
        Lobby.OnRoomCreated -= Enter;
        Lobby.OnRoomLeft -= ShowGames;
        Room.OnJoinedToRoom -= TakeSeat;
        Room.OnJoinedGame -= ShowPage;
        Room.OnGameHasStarted -= GoToTable;
        Room.ActorsSystem!.OnActorsInRoomDataChanged -= StartIfComplete;
        Online.AuthorizationSystem!.OnEstablishConnection -= Lobby.RefreshLobbyLoop;
    }

    // --------------------------------------------------------------------------------------------------- from room to table

    void Enter(string roomId) => Lobby.JoinToRoom(roomId, password: null, RoomCreationType.CreatedByUser);

    void TakeSeat(string roomId)
    {
        if (Room.IsGameStartedInRoomProps())
            GoToTable();
        else if (Room.ActorsSystem!.GetLocalPlayerActorData() == null)
            Room.JoinGame(displayName: null, new SampleActorCustomData { isReady = true });
        ShowPage();
    }

    /// <summary>A person who sits down starts the game too, but a computer player can't.</summary>
    void StartIfComplete()
    {
        if (Room.ActorsSystem!.IsLocalPlayerRoomOwner() && Room.CanGameBeStarted())
            Room.GameplaySystem!.StartGameInCurrentRoom();
        ShowPage();
    }

    void GoToTable() => SceneLoader_core.Instance.LoadMultiplayerGame(Online);

    // ------------------------------------------------------------------------------------------------------------- the pages

    void ShowGames(List<IRoomLabel_core> rooms) => ShowPage();
    void ShowOwnGames(List<ISavedRoom_core> rooms) => ShowPage();
    void ShowGames(string roomId) => ShowPage();

    void ShowPage()
    {
        _page.Empty();
        backButton!.Owner.SetActive(!Lobby.IsInRoom);
        if (Lobby.IsInRoom)
            ShowSeats();
        else if (Lobby.IsInitialBroadcastCompleted())
            ShowGames();
        else
            Ui.Waiting(_page, 120).At(290, 240, 120, 120);
        Focus.AddTo(_page);
    }

    void ShowGames()
    {
        var games = Lobby.GetCachedUserRoomsList().Concat(Lobby.GetCachedLobbyRoomsList()).ToList();
        if (games.Count == 0)
            Ui.Nothing(_page, "Fire", Texts.Kindling.NoGames).At(100, 150, 500, 220);
        var list = Ui.ScrollView(_page).At(Fireside.Left, 118, Fireside.Inner, 290).Content!.Owner;
        list.Get<VerticalGroup>()!.Spacing = 8;
        foreach (var game in games)
            ShowGame(list, game);
        Ui.Text(_page, Texts.Kindling.NewGame, 20).At(Fireside.Left, 424, 250, 48);
        for (var seats = 2; seats <= SampleGameModel.MostPlayers; seats++)
        {
            var count = seats;
            Ui.Button(_page, $"{seats}", () => Create(count), PlateSet.Paper, "Person").At(304 + (seats - 2) * 118, 422, 108, 48);
        }
    }

    void ShowGame(SceneObject list, IRoomLabel_core game)
    {
        var row = Ui.Item<Button>(list, game.GetRoomName() ?? "", RowHeight);
        row.Clicked.Bind(() => Enter(game.GetRoomId()!));
        var names = Ui.Column(row.Owner, "Names", spacing: 0).Growing();
        Ui.Text(names, game.GetRoomName() ?? "", new TextStyle { Size = 22, Bold = true, Rich = false });
        if (game.GetRoomPublicCustomData() is SamplePublicRoomData { players: { Length: > 0 } players })
            Ui.Text(names, players, new TextStyle { Size = 17, Rich = false }).Colour = Colours.Text;
        for (var seat = 0; seat < game.GetMaxPlayers(); seat++)
            Ui.Sign(row.Owner, "Person", seat < game.GetActorsCount() ? Colours.Light : Colours.QuietLine, 26);
    }

    void Create(int seats) => Lobby.RequestCreateRoom(
        new() { displayName = Online.AuthorizationSystem!.GetLocalUsername(), maxPlayers = seats, timeLimit = TimeLimit.FiveMinutes }, null);

    void ShowSeats()
    {
        var actors = Room.ActorsSystem!;
        var seated = actors.GetActorsDataList();
        for (var seat = 0; seat < Room.GetMaxNumberOfPlayersInRoom(); seat++)
        {
            var row = Ui.Row(_page, "Seat", spacing: 14, new Padding(12, 14, 0, 0)).OnPlate("Item").At(Fireside.Left, 124 + seat * 80, Fireside.Inner, 70);
            if (seat < seated.Count)
            {
                Ui.Portrait(row, SampleSeat.FaceOf(seat), 52, seated[seat].PlayerType.IsAI() ? null : actors.IsActorInRoom(seated[seat].ActorID));
                Ui.Text(row, seated[seat].ActorName ?? "", new TextStyle { Size = 24, Bold = true, Rich = false }).Owner.Growing();
            }
            else if (actors.IsLocalPlayerRoomOwner())
            {
                Ui.Text(row, Texts.Kindling.FreeSeat, 22).Owner.Growing();
                Ui.Button(row, Texts.Kindling.Computer, AddComputer, PlateSet.Outline, "Random", 44);
            }
            else
            {
                Ui.Text(row, Texts.Kindling.FreeSeat, 22).Owner.Growing();
            }
        }
        Ui.Text(_page, Texts.Kindling.Waiting, 20, TextAlign.Centre).Shrinking(14).At(Fireside.Left, 450, Fireside.Inner, 30);
        Ui.Button(_page, Texts.Kindling.Leave, () => Lobby.LeaveRoom(Lobby.CurrentRoomID), PlateSet.Paper, "Back", Fireside.FooterHeight)
            .At(Fireside.Left, 500, 200, Fireside.FooterHeight);
    }

    void AddComputer() => Room.ActorsSystem!.AddAIPlayerToRoom(
        PlayerType.AIMedium, $"{Texts.Kindling.Computer}", new SampleActorCustomData { isReady = true });
}
