using System.Net.WebSockets;
using Nakama;

namespace Movra.Tests;

public sealed class RoomTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task Lists_a_room_and_lets_in_who_knows_the_password()
    {
        var (anna, ben) = (await fixture.Register("Anna"), await fixture.Register("Ben"));
        var room = await anna.Call("create_match", new { name = "Camp", roomType = "2", passwordProtected = "True", password = "ember" });
        var state = await anna.Join(room);
        // Anna might have waited in vain for the answer, and know nothing of her room.
        Assert.DoesNotContain(room, await ben.Call("get_lobby_matches", new { }));
        await anna.Send(RoomOp.JoinGame, ServerFixture.Seat("Anna"));
        await anna.Receive(RoomOp.JoinGame);
        Assert.Contains(room, await ben.Call("get_lobby_matches", new { }));
        Assert.Equal((anna.Id, anna.Id), ((string?)state["masterClient"], (string?)state["roomOwner"]));
        // Who can keep others out could give victories away, so nothing counts for the ranking.
        Assert.Equal(1, (int)state["label"]!["roomType"]!);
        Assert.Equal("LKey_Incorrect password", (await Assert.ThrowsAsync<WebSocketException>(() => ben.Join(room, "wrong"))).Message);
        Assert.Equal(2, (await ben.Join(room, "ember"))["presences"]!.AsObject().Count);
        Assert.Equal(ben.Id, (string?)(await anna.Receive(RoomOp.UserJoined))["userPresence"]!["userId"]);
    }

    [Fact]
    public async Task Whoever_guesses_a_password_waits_and_keeps_nobody_else_out()
    {
        var (anna, ben, carla) = (await fixture.Register("Anna"), await fixture.Register("Ben"), await fixture.Register("Carla"));
        var room = await anna.Call("create_match", new { name = "Camp", passwordProtected = "True", password = "4711" });
        async Task<string> Refused(string password) => (await Assert.ThrowsAsync<WebSocketException>(() => ben.Join(room, password))).Message;
        for (var guess = 0; guess < 5; guess++)
            Assert.Equal("LKey_Incorrect password", await Refused($"{guess}"));
        Assert.Equal("Too many wrong passwords.", await Refused("4711"));

        await carla.Join(room, "4711");
        fixture.Server.Advance(TimeSpan.FromMinutes(1));
        await ben.Join(room, "4711");
    }

    [Fact]
    public async Task Nobody_fills_the_lobby_with_rooms()
    {
        var anna = await fixture.Register("Anna");
        for (var room = 0; room < 10; room++)
            await anna.Call("create_match", new { name = "Camp" });
        Assert.Equal("Too many games.", (await Assert.ThrowsAsync<WebSocketException>(() => anna.Call("create_match", new { name = "Camp" }))).Message);
        fixture.Server.Advance(TimeSpan.FromMinutes(16)); // nobody has come
        await anna.Call("create_match", new { name = "Camp" });
    }

    [Fact]
    public async Task Is_gone_once_all_have_given_their_seats_up()
    {
        var anna = (await fixture.InRoom(1))[0];
        await anna.Send(RoomOp.JoinGame, ServerFixture.Seat("Anna"));
        await anna.Receive(RoomOp.JoinGame);
        await anna.Send(RoomOp.Abandon);
        await anna.Receive(RoomOp.Abandon);
        Assert.Contains(anna.Room, await anna.Call("get_lobby_matches", new { }));
        await anna.Leave();
        Assert.DoesNotContain(anna.Room, await anna.Call("get_lobby_matches", new { }));
    }

    [Fact]
    public async Task Is_listed_and_stored_though_an_account_was_deleted()
    {
        var players = await fixture.InRoom(2);
        await players[0].Send(RoomOp.JoinGame, ServerFixture.Seat("Anna"));
        await players[1].Receive(RoomOp.JoinGame);
        await players[0].Client.DeleteAccountAsync(players[0].Session);
        await players[1].Send(RoomOp.JoinGame, ServerFixture.Seat("Ben"));
        await players[1].Receive(RoomOp.JoinGame);
        Assert.Single(await players[1].Stored("UserGames"));
    }

    [Fact]
    public async Task Gives_each_a_seat_of_his_own()
    {
        var players = await fixture.InRoom(2);
        var (anna, ben) = (players[0], players[1]);
        await anna.Send(RoomOp.JoinGame, ServerFixture.Seat("Anna", 1));
        Assert.Equal(0, (int)(await ben.Receive(RoomOp.JoinGame))["actorData"]!["actorId"]!);

        await ben.Send(RoomOp.JoinGame, ServerFixture.Seat("Ben", 1));
        Assert.Equal("Already taken.", (await ben.Refusal()).Reason);
        await ben.Send(RoomOp.JoinGame, ServerFixture.Seat("Ben", 2));
        await ben.Send(RoomOp.JoinGame, ServerFixture.Seat("Ben", 3));
        Assert.Equal("Player already joined.", (await ben.Refusal()).Reason);
    }

    [Fact]
    public async Task Only_the_owner_seats_computer_players()
    {
        var players = await fixture.InRoom(2);
        var (anna, ben) = (players[0], players[1]);
        var golem = new { actorName = "Golem", playerType = 2, actorUniques = new { } };
        await ben.Send(RoomOp.AddAI, golem);
        Assert.Equal(RoomOp.AddAI, (await ben.Refusal()).Code);

        await anna.Send(RoomOp.AddAI, golem);
        var actorId = (int)(await ben.Receive(RoomOp.AddAI))["actorData"]!["actorId"]!;
        await anna.Send(RoomOp.UpdateAI, new { actorId, actorName = "Stone Golem", playerType = 1 });
        var change = await ben.Receive(RoomOp.UpdateAI);
        Assert.Equal(("Stone Golem", null), ((string?)change["actorName"], (int?)change["playerType"]));
        await anna.Send(RoomOp.RemoveAI, new { actorId });
        Assert.Equal(actorId, (int)(await ben.Receive(RoomOp.RemoveAI))["actorId"]!);
    }

    [Fact]
    public async Task Belongs_to_its_owner_again_who_comes_back_in_time()
    {
        var players = await fixture.InRoom(2);
        var (anna, ben) = (players[0], players[1]);
        var room = anna.Room;
        await anna.Leave();
        await ben.Receive(RoomOp.UserLeft);
        fixture.Server.Advance(TimeSpan.FromSeconds(30));
        await anna.Join(room);
        fixture.Server.Advance(TimeSpan.FromMinutes(2));
        await anna.Send(RoomOp.AddAI, new { actorName = "Golem", playerType = 2, actorUniques = new { } });
        await ben.Receive(RoomOp.AddAI);
    }

    [Fact]
    public async Task Takes_nothing_in_that_could_not_be_stored_or_sent_again()
    {
        var anna = (await fixture.InRoom(1))[0];
        foreach (var (code, record) in new (long, object)[]
                 {
                     (RoomOp.JoinGame, ServerFixture.Seat("An\0na")),
                     (RoomOp.Invite, new { userId = Guid.NewGuid() }),
                     (RoomOp.Chat, new { chatMessage = "Hello", chatCustomData = new { ballast = new string('x', 100_000) } }),
                 })
        {
            await anna.Send(code, record);
            Assert.Equal(code, (await anna.Refusal()).Code);
        }
        await anna.Send(RoomOp.Chat, new { chatMessage = @"\u0000" });
        await anna.Receive(RoomOp.Chat);
    }

    [Fact]
    public async Task Keeps_the_type_of_room_data_in_front()
    {
        var players = await fixture.InRoom(2);
        var customData = new Dictionary<string, object> { ["$type"] = "Some.Data, Game", ["10"] = 1, ["a"] = 1 };
        await players[0].Send(RoomOp.PublicData, new { customData });
        Assert.Equal("Some.Data, Game", (string?)(await players[1].Receive(RoomOp.PublicData))["customData"]!["$type"]);
    }

    [Fact]
    public async Task Passes_on_every_letter_of_a_chat()
    {
        var players = await fixture.InRoom(2);
        const string Text = "Zażółć gęślą jaźń 🔥 <b>\"+\"</b>";
        await players[1].Send(RoomOp.Chat, new { chatMessage = Text });
        Assert.Equal(Text, (string?)(await players[0].Receive(RoomOp.Chat))["chatMessage"]);

        var channel = await players[0].Socket.JoinChatAsync("GlobalChat", ChannelType.Room, persistence: true, hidden: false);
        var heard = new TaskCompletionSource<IApiChannelMessage>();
        players[0].Socket.ReceivedChannelMessage += heard.SetResult;
        await players[1].Socket.JoinChatAsync("GlobalChat", ChannelType.Room, persistence: true, hidden: false);
        await Assert.ThrowsAsync<WebSocketException>(() =>
            players[1].Socket.WriteChatMessageAsync(channel.Id, $$"""{"content":"{{new string('x', 100_000)}}"}"""));
        await players[1].Socket.WriteChatMessageAsync(channel.Id, """{"content":"hello"}""");
        Assert.Equal(players[1].Id, (await heard.Task.WaitAsync(TimeSpan.FromSeconds(10))).SenderId);
        Assert.Contains("hello", (await players[0].Client.ListChannelMessagesAsync(players[0].Session, channel.Id)).Messages.Single().Content);
    }

    [Fact]
    public async Task Brings_players_together_whose_wishes_fit()
    {
        Player[] players = [await fixture.Register(), await fixture.Register()];
        var matched = players.Select(player =>
        {
            var found = new TaskCompletionSource<IMatchmakerMatched>();
            player.Socket.ReceivedMatchmakerMatched += found.SetResult;
            return found.Task;
        }).ToArray();
        foreach (var player in players)
            await player.Socket.AddMatchmakerAsync("+properties.elo:>=900 +properties.elo:<=1100 ", 2, 2, [], new() { ["elo"] = 1000 });

        var rooms = (await Task.WhenAll(matched).WaitAsync(TimeSpan.FromSeconds(10))).Select(match => match.MatchId).ToArray();
        Assert.Equal(rooms[0], rooms[1]);
        foreach (var player in players)
        {
            await player.Join(rooms[0]);
            await player.Send(RoomOp.JoinGame, ServerFixture.Seat(player.Session.Username));
            await player.Receive(RoomOp.JoinGame);
        }
        await players[0].Receive(RoomOp.JoinGame);
        await players[0].Send(RoomOp.StartDecision, new { decisionDefinition = new { noVoteEffect = 2, changeVotePermit = 2, timeForVote = 20000 } });
        var decisionId = (int)(await players[1].Receive(RoomOp.StartDecision))["decision"]!["decisionId"]!;
        await players[1].Send(RoomOp.Vote, new { decisionId, vote = new { voteType = 1 } });
        Assert.Equal(players[1].Id, (string?)(await players[0].Receive(RoomOp.Vote))["userId"]);
    }
}
