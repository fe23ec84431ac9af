using System.Net.WebSockets;
using Movra.Server;
using Nakama;

namespace Movra.Tests;

public sealed class DeveloperTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Theory]
    [InlineData("get_matches_of_other_user")]
    [InlineData("get_room_of_user")]
    [InlineData("get_room_state")]
    [InlineData("add_room_to_user_list")]
    [InlineData("create_match")]
    [InlineData("submit_test_score")]
    [InlineData("create_test_leaderboard")]
    public async Task A_server_without_a_pass_phrase_has_no_developers(string function)
    {
        var anna = await fixture.Register();
        var refusal = await Assert.ThrowsAsync<WebSocketException>(() => anna.Call(function, new { stringified_state = "{}" }));
        Assert.Equal("Not allowed.", refusal.Message);
    }

    [Fact]
    public async Task A_developer_reads_a_room_without_its_password_and_its_chat()
    {
        await using var server = LocalServer.Start(environment: new Dictionary<string, string> { ["DEV_PASS_PHRASE"] = "open" });
        var anna = await Player.Register(new Client("http", "127.0.0.1", server.Port, server.ServerKey), "Anna");
        await anna.Join(await anna.Call("create_match", new { name = "Camp", passwordProtected = "True", password = "private word" }));
        await anna.Send(RoomOp.Chat, new { chatMessage = "private talk" });
        await anna.Receive(RoomOp.Chat);

        var room = await anna.Call("get_room_state", new { matchId = anna.Room, a_dev = "open" });
        Assert.Contains("Camp", room);
        Assert.DoesNotContain("private", room);
    }
}
