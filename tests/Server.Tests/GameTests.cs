using System.Net.WebSockets;
using System.Text;
using System.Text.Json.Nodes;
using Nakama;

namespace Movra.Tests;

public sealed class GameTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    static readonly Dictionary<string, string> Ranked = new() { ["name"] = "Ranked", ["roomType"] = "2", ["timeLimit"] = "300000" };

    [Fact]
    public async Task A_long_save_arrives_whole()
    {
        var save = string.Concat(Enumerable.Range(0, 20_000).Select(i => (char)('a' + i % 26) + "+cde/"));
        var players = await fixture.InGame(2, save: save);
        Assert.Equal("", await players[1].ReceiveSave()); // as he came in
        Assert.Equal(save, await players[1].ReceiveSave());
    }

    [Fact]
    public async Task Moves_go_to_everybody_else_once()
    {
        var players = await fixture.InGame(3);
        await players[1].Send(RoomOp.Move, new { move = "a move" });
        Assert.Equal("a move", (string?)(await players[0].Receive(RoomOp.Move))["move"]);
        Assert.Equal("a move", (string?)(await players[2].Receive(RoomOp.Move))["move"]);
        foreach (var player in players)
            Assert.Equal(0, await player.Count(RoomOp.Move));
    }

    [Theory]
    [InlineData(RoomOp.Save, """{"save":"forged"}""")]
    [InlineData(RoomOp.EndGame, """{"endGameActorPlaces":[{"actorId":1,"place":1}]}""")]
    [InlineData(RoomOp.Order, """{"humanActorsOrder":[]}""")]
    [InlineData(RoomOp.Statistics, """{"actorsStatistics":{"1":{"won":[1]}}}""")]
    [InlineData(RoomOp.Properties, """{"actorId":0,"actorName":"Not my seat"}""")]
    [InlineData(RoomOp.Properties, """{"actorId":1,"actorCustomData":{"deep":[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]}}""")]
    [InlineData(RoomOp.RoomState, "{}")]
    [InlineData(RoomOp.Move, "{ no json")]
    [InlineData(RoomOp.Move, """{"move":"no UTF-8: ÿ"}""")]
    [InlineData(RoomOp.Acknowledge, """{"gameResultId":"length"}""")]
    public async Task Refuses_what_a_player_may_not_send(long code, string record)
    {
        var players = await fixture.InGame(2);
        await players[1].Socket.SendMatchStateAsync(players[1].Room, code, Encoding.Latin1.GetBytes(record));
        Assert.Equal(code, (await players[1].Refusal()).Code);
    }

    [Theory]
    [InlineData("""new Array(1e6).join("[")""", 0)]
    [InlineData("""'{"save":"' + new Array(1e6).join("[{") + '"}'""", 1)]
    public void Nothing_is_read_that_would_end_the_real_server(string text, int reads)
    {
        var module = ModuleAlone.Load($"var reads = 0; JSON.parse = function () {{ reads++; }}; readObject({text});");
        Assert.Equal($"{reads}", $"{module.Evaluate("reads")}");
    }

    [Fact]
    public async Task Only_the_host_starts_a_game_and_then_neither_a_second_start_nor_a_stranger_gets_in()
    {
        var players = await fixture.InRoom(2);
        var (anna, ben) = (players[0], players[1]);
        var start = new { save = "start", actorsInGameId = new Dictionary<string, int> { ["0"] = 0 } };
        await ben.Send(RoomOp.JoinGame, ServerFixture.Seat("Ben"));
        await ben.Send(RoomOp.StartGame, start);
        Assert.Equal(0, await ben.Count(RoomOp.StartGame));
        // Somebody has left just before.
        await anna.Send(RoomOp.StartGame, new { save = "start", actorsInGameId = new Dictionary<string, int> { ["0"] = 0, ["1"] = 1 } });
        Assert.Equal(0, await anna.Count(RoomOp.StartGame));

        await anna.Send(RoomOp.StartGame, start);
        await anna.Send(RoomOp.StartGame, start);
        Assert.Equal(1, await anna.Count(RoomOp.StartGame));
        var stranger = await fixture.Register();
        Assert.Equal("The game has already started.", (await Assert.ThrowsAsync<WebSocketException>(() => stranger.Join(anna.Room))).Message);
    }

    [Fact]
    public async Task Only_who_plays_tells_how_a_ranked_game_ended()
    {
        var players = await fixture.InRoom(3, Ranked);
        var (host, anna) = (players[0], players[1]);
        foreach (var player in players.Skip(1))
        {
            await player.Send(RoomOp.JoinGame, ServerFixture.Seat(player.Session.Username));
            await host.Receive(RoomOp.JoinGame);
            await player.Leave();
        }
        var end = new { endGameActorPlaces = new[] { new { actorId = 0, place = 2 }, new { actorId = 1, place = 1 } } };
        await host.Send(RoomOp.StartGame, new { save = "start", actorsInGameId = new Dictionary<string, int> { ["0"] = 0, ["1"] = 1 } });
        await host.Send(RoomOp.EndGame, end);
        Assert.Equal(RoomOp.EndGame, (await host.Refusal()).Code);

        await anna.Join(anna.Room);
        Assert.Equal(anna.Id, (string?)(await host.Receive(RoomOp.MasterChanged))["masterClient"]);
        await anna.Send(RoomOp.EndGame, end);
        await host.Receive(RoomOp.Result);
    }

    [Fact]
    public async Task An_end_that_is_read_after_its_sender_has_left_counts_and_he_can_still_see_it()
    {
        await using var own = new ServerFixture(new() { Ticks = true });
        var players = await own.InGame(2);
        var (anna, ben) = (players[0], players[1]);
        await anna.Send(RoomOp.EndGame, new { endGameActorPlaces = Array.Empty<object>() });
        await anna.Leave();
        await ben.Receive(RoomOp.EndGame);
        await ben.Leave();
        await anna.Join(anna.Room);
    }

    [Fact]
    public void Whoever_took_over_saves_and_moves_for_the_computer_but_no_move_is_lost()
    {
        var module = ModuleAlone.Load("""
            var data = newRoom(newLabel("Camp", 2, 0, ROOM_TYPE.NORMAL), CREATED_BY.USER, "anna");
            var room = { data: data, state: {}, dispatcher: { broadcastMessage: function () {} } };
            data.label.lobbyState = LOBBY.STARTED;
            data.presences = { ben: {} };
            data.actors = { 0: newActor("Anna", PLAYER.HUMAN, null, "anna") };
            data.formerMaster = "anna";
            data.master = "ben";
            onMove(room, "anna", { move: "the last one", stay: "hers" });
            onSave(room, "anna", { save: "with it", lastMoveId: -1, stay: "hers" });
            onSave(room, "ben", { save: "without it", lastMoveId: -1, stay: "his" });
            """);
        Assert.Equal("without it", $"{module.Evaluate("room.state.save")}");
        Assert.Equal("the last one", $"{module.Evaluate("data.movesSinceSave[0].move")}");
        Assert.Equal("false", $"{module.Evaluate("data.movesSinceSave[0].byMasterClient")}");
    }

    [Fact]
    public void A_move_outlives_the_server_though_nobody_has_saved_it()
    {
        var module = ModuleAlone.Load("""
            var data = newRoom(newLabel("Camp", 2, DAY, ROOM_TYPE.NORMAL), CREATED_BY.USER, "anna");
            var written = [];
            var nk = { usersGetId: function () { return []; }, storageWrite: function (entries) { written = entries; } };
            var room = { data: data, state: {}, nk: nk, dispatcher: { broadcastMessage: function () {}, matchLabelUpdate: function () {} } };
            data.label.lobbyState = LOBBY.STARTED;
            data.actors = { 0: newActor("Anna", PLAYER.HUMAN, null, "anna") };
            onMove(room, "anna", { move: "the last one", stay: "hers" });
            closeRoom(room);
            """);
        Assert.Contains("the last one", $"{module.Evaluate("written[0].value.room")}");
    }

    [Theory]
    [InlineData("5 * MINUTE", "MINUTE")]
    [InlineData("DAY", "4 * 60 * MINUTE")]
    public void Nobodys_time_runs_out_while_the_server_is_away(string limit, string left)
    {
        var module = ModuleAlone.Load($$"""
            var data = newRoom(newLabel("Camp", 2, {{limit}}, ROOM_TYPE.NORMAL), CREATED_BY.USER, "anna");
            var woken = null;
            var nk = {
              matchCreate: function (name, game) { woken = JSON.parse(game.room); }, storageWrite: function () {}, matchSignal: function () {}
            };
            data.moveLimit = Date.now() - SECOND;
            moveRoom(nk, "the one before", { value: { room: JSON.stringify(data), save: "" }, version: "" });
            """);
        Assert.Equal("true", $"{module.Evaluate($"woken.moveLimit > Date.now() + {left}")}");
    }

    [Fact]
    public async Task Another_one_takes_over_from_the_master_client()
    {
        var players = await fixture.InGame(2);
        var (anna, ben) = (players[0], players[1]);
        await ben.Send(RoomOp.Move, new { move = "in that save" });
        await ben.Send(RoomOp.Move, new { move = "too late for it" });
        await ben.Count(RoomOp.Move);
        await anna.Send(RoomOp.Save, new { save = "later", lastMoveId = 0 });
        await anna.Send(RoomOp.Move, new { move = "after that save" });
        await anna.Leave();
        Assert.Equal(ben.Id, (string?)(await ben.Receive(RoomOp.MasterChanged))["masterClient"]);

        anna.Forget();
        Assert.Equal(ben.Id, (string?)(await anna.Join(anna.Room))["masterClient"]);
        Assert.Equal("later", await anna.ReceiveSave());
        Assert.Equal("too late for it", (string?)(await anna.Receive(RoomOp.Move))["move"]);
        Assert.Equal("after that save", (string?)(await anna.Receive(RoomOp.Move))["move"]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_player_comes_back_after_his_socket_broke(bool isNoticed)
    {
        var players = await fixture.InGame(2);
        var (anna, ben) = (players[0], players[1]);
        var old = ben.Socket;
        if (isNoticed)
        {
            await old.CloseAsync();
            await anna.Receive(RoomOp.UserLeft);
        }
        await ben.Reconnect();
        var state = await ben.Join(ben.Room);
        Assert.Equal(ben.Id, (string?)state["actorsData"]!["actors"]!["1"]!["userId"]);
        if (!isNoticed)
            await old.CloseAsync();

        await anna.Send(RoomOp.Move, new { move = "on" });
        await ben.Receive(RoomOp.Move);
        Assert.Equal(0, await ben.Count(RoomOp.Move));
        Assert.Equal(0, await anna.Count(RoomOp.UserLeft));
    }

    [Fact]
    public async Task The_computer_takes_over_from_who_gives_up_outside()
    {
        var players = await fixture.InGame(2);
        await players[1].Leave();
        await players[1].Call("abandon_match", new { matchId = players[1].Room });
        Assert.Equal(players[1].Id, (string?)(await players[0].Receive(RoomOp.Abandon))["userId"]);
        Assert.Equal(1, (int)(await players[0].Receive(RoomOp.AIList))["actorIds"]![0]!);
    }

    [Fact]
    public async Task The_computer_takes_over_from_who_lets_his_time_run_out()
    {
        var players = await fixture.InGame(2, Ranked);
        await players[0].Send(RoomOp.Order, new { humanActorsOrder = new[] { new { actorId = 1, order = 0 }, new { actorId = 0, order = 1 } }, updateTimeLimitTimestamp = true });
        await players[0].Receive(RoomOp.Order);
        fixture.Server.Advance(TimeSpan.FromMinutes(4.5));
        Assert.Equal(1, (int)(await players[1].Receive(RoomOp.TimeWarning))["actorIds"]![0]!);
        fixture.Server.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(1, (int)(await players[0].Receive(RoomOp.Kicked))["actorIds"]![0]!);
    }

    [Fact]
    public async Task Who_comes_next_is_told_also_when_nobody_is_in_the_room()
    {
        var players = await fixture.InGame(2, Ranked);
        await players[0].Send(RoomOp.Order, new { humanActorsOrder = new[] { new { actorId = 1, order = 0 }, new { actorId = 0, order = 1 } }, updateTimeLimitTimestamp = true });
        await players[1].Receive(RoomOp.Order);
        await Task.WhenAll(players.Select(player => player.Leave()));
        fixture.Server.Advance(TimeSpan.FromMinutes(5.1));
        Assert.Contains("\"notificationType\":1,", await players[0].Call("get_notifications"));
    }

    [Fact]
    public async Task Who_moved_in_time_loses_no_seat_because_the_master_client_is_silent()
    {
        var players = await fixture.InGame(2, Ranked);
        var (anna, ben) = (players[0], players[1]);
        await anna.Send(RoomOp.Order, new { humanActorsOrder = new[] { new { actorId = 1, order = 0 } }, updateTimeLimitTimestamp = true });
        await ben.Receive(RoomOp.Order);
        await ben.Send(RoomOp.Move, new { move = "in time" });
        await anna.Receive(RoomOp.Move);
        fixture.Server.Advance(TimeSpan.FromMinutes(5.1));
        Assert.Equal(0, await ben.Count(RoomOp.Kicked));
        fixture.Server.Advance(TimeSpan.FromMinutes(1));
        await ben.Receive(RoomOp.Kicked);
    }

    [Fact]
    public async Task Who_moved_in_time_loses_no_seat_because_nobody_else_was_there()
    {
        var players = await fixture.InGame(2, Ranked);
        var (anna, ben) = (players[0], players[1]);
        await anna.Send(RoomOp.Order, new { humanActorsOrder = new[] { new { actorId = 0, order = 0 } }, updateTimeLimitTimestamp = true });
        await ben.Receive(RoomOp.Order);
        await ben.Leave();
        await anna.Send(RoomOp.Move, new { move = "in time" });
        await anna.Leave();
        fixture.Server.Advance(TimeSpan.FromMinutes(6));
        anna.Forget();
        Assert.Equal(anna.Id, (string?)(await anna.Join(anna.Room))["actorsData"]!["actors"]!["0"]!["userId"]);
    }

    [Fact]
    public async Task A_ranked_game_goes_on_without_the_database_and_counts_later()
    {
        await using var own = new ServerFixture();
        var players = await own.InGame(2, Ranked);
        var (anna, ben) = (players[0], players[1]);
        own.Server.SetDatabaseAway(true);
        Assert.Equal("Something went wrong.", (await Assert.ThrowsAsync<WebSocketException>(() => anna.Call("get_notifications"))).Message);
        await ben.Send(RoomOp.Abandon);
        await anna.Receive(RoomOp.AIList);
        await anna.Send(RoomOp.EndGame, new { endGameActorPlaces = new[] { new { actorId = 0, place = 1 } } });
        await ben.Receive(RoomOp.EndGame);
        await ben.Leave();
        Assert.Equal(0, await anna.Count(RoomOp.Result));

        own.Server.SetDatabaseAway(false);
        own.Server.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal(984, (int)(await anna.Receive(RoomOp.Result))["gameResult"]!["actorsResults"]!["1"]!["scoreAfterGame"]!);
        Assert.Equal(1, (int)(await anna.Receive(RoomOp.Result))["gameResult"]!["actorsResults"]!["0"]!["place"]!);
    }

    [Fact]
    public async Task A_game_that_slept_goes_on_under_a_new_id()
    {
        var players = await fixture.InGame(2);
        var room = players[0].Room;
        await players[0].Send(RoomOp.Move, new { move = "the last one" });
        await players[1].Receive(RoomOp.Move);
        await Task.WhenAll(players.Select(player => player.Leave()));
        fixture.Server.Advance(TimeSpan.FromHours(1));

        foreach (var player in players)
        {
            player.Forget();
            await player.Join(room);
            Assert.Equal("start", await player.ReceiveSave());
            Assert.Equal("the last one", (string?)(await player.Receive(RoomOp.Move))["move"]);
        }
        Assert.NotEqual(room, players[0].Room);
        Assert.Equal(players[0].Room, players[1].Room);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 1)]
    public async Task A_finished_game_waits_only_for_who_has_not_seen_the_end(int minutesAway, int listed)
    {
        var players = await fixture.InGame(2);
        var (anna, ben) = (players[0], players[1]);
        await ben.Leave();
        await anna.Receive(RoomOp.UserLeft);
        fixture.Server.Advance(TimeSpan.FromMinutes(minutesAway));
        await anna.Send(RoomOp.EndGame, new { endGameActorPlaces = Array.Empty<object>() });
        Assert.Equal(1, await anna.Count(RoomOp.EndGame));
        Assert.Equal(listed, (await ben.Stored("UserGames")).Count);
    }

    [Fact]
    public async Task A_finished_game_that_a_player_takes_off_his_list_stays_off()
    {
        var players = await fixture.InGame(3);
        var (anna, ben, carla) = (players[0], players[1], players[2]);
        await Task.WhenAll(ben.Leave(), carla.Leave());
        fixture.Server.Advance(TimeSpan.FromMinutes(5));
        await anna.Send(RoomOp.EndGame, new { endGameActorPlaces = Array.Empty<object>() });
        await anna.Receive(RoomOp.EndGame);
        await ben.Call("abandon_match", new { matchId = ben.Room });
        await anna.Leave();
        Assert.Equal((0, 1), ((await ben.Stored("UserGames")).Count, (await carla.Stored("UserGames")).Count));
    }

    [Fact]
    public async Task Only_games_that_go_on_keep_from_new_ones()
    {
        var (anna, ben) = (await fixture.Register("Anna"), await fixture.Register("Ben"));
        for (var i = 0; i < 10; i++)
        {
            var room = await ben.Call("create_match", new { name = "Camp" });
            foreach (var player in new[] { ben, anna })
            {
                await player.Join(room);
                await player.Send(RoomOp.JoinGame, ServerFixture.Seat(player.Session.Username));
                await ben.Receive(RoomOp.JoinGame);
            }
            await ben.Send(RoomOp.StartGame, new { save = "start", actorsInGameId = new Dictionary<string, int> { ["0"] = 0, ["1"] = 1 } });
            await anna.Receive(RoomOp.StartGame);
            await anna.Leave();
            await ben.Receive(RoomOp.UserLeft);
            if (i < 9)
                await ben.Leave();
        }
        await Assert.ThrowsAnyAsync<Exception>(() => anna.Call("create_match", new { name = "One too many" }));
        fixture.Server.Advance(TimeSpan.FromMinutes(1));
        await ben.Send(RoomOp.EndGame, new { endGameActorPlaces = Array.Empty<object>() });
        Assert.Equal(1, await ben.Count(RoomOp.EndGame));
        Assert.Equal(10, (await anna.Stored("UserGames")).Count);
        Assert.NotEqual("", await anna.Call("create_match", new { name = "Another one" }));
    }

    [Fact]
    public async Task A_ranked_game_changes_scores()
    {
        var players = await fixture.InGame(2, Ranked);
        var (anna, ben) = (players[0], players[1]);
        var end = new { endGameActorPlaces = new[] { new { actorId = 0, place = 2 }, new { actorId = 1, place = 1 } } };
        await anna.Send(RoomOp.EndGame, end);
        await anna.Send(RoomOp.EndGame, end); // counts once
        var results = (await ben.Receive(RoomOp.Result))["gameResult"]!["actorsResults"]!;
        Assert.Equal((-16, 16), ((int)results["0"]!["deltaScore"]!, (int)results["1"]!["deltaScore"]!));
        Assert.True((int)results["0"]!["rankAfterGame"]! > (int)results["1"]!["rankAfterGame"]!);
        await ben.Send(RoomOp.Acknowledge, new { gameResultId = 0 });
        Assert.Equal(ben.Id, (string?)(await anna.Receive(RoomOp.Acknowledge))["userId"]);

        var season = await anna.Client.ReadStorageObjectsAsync(anna.Session, [new StorageObjectId { Collection = "CurrentSeason", Key = "CurrentSeasonData" }]);
        var board = (string)JsonNode.Parse(season.Objects.Single().Value)!["seasonId"]!;
        Assert.Equal("984", (await anna.Client.ListLeaderboardRecordsAsync(anna.Session, board, [anna.Id], null, 1)).OwnerRecords.Single().Score);
        await anna.Leave();
        Assert.Empty(await anna.Stored("UserGames"));
    }

    [Fact]
    public async Task Who_beats_a_better_player_gains_more()
    {
        var players = await fixture.InGame(2, Ranked);
        Assert.Equal((-16, 16), await Win(1));
        foreach (var player in players)
        {
            await player.Leave();
            player.Forget();
        }
        var room = await players[0].Call("create_match", Ranked);
        foreach (var player in players)
            await player.Join(room);
        await ServerFixture.Begin(players);
        Assert.Equal((17, -17), await Win(0));

        async Task<(int, int)> Win(int winner)
        {
            await players[0].Send(RoomOp.EndGame, new { endGameActorPlaces = players.Select((_, i) => new { actorId = i, place = i == winner ? 1 : 2 }) });
            var results = (await players[1].Receive(RoomOp.Result))["gameResult"]!["actorsResults"]!;
            return ((int)results["0"]!["deltaScore"]!, (int)results["1"]!["deltaScore"]!);
        }
    }
}
