using System.Text.Json;
using Nakama;

namespace Movra.Tests;

public sealed class PeopleTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task Refuses_what_is_no_account()
    {
        var anna = await fixture.Register("Anna");
        async Task<string> Refused(string email, string password, string? name = null) =>
            (await Assert.ThrowsAsync<ApiResponseException>(() => anna.Client.AuthenticateEmailAsync(email, password, name, create: name is not null))).Message;

        Assert.Equal("Invalid credentials.", await Refused(anna.Email, "another password"));
        Assert.Equal("User account not found.", await Refused("nobody@example.com", Player.Password));
        Assert.Equal("Password must be at least 8 characters long.", await Refused("new@example.com", "short", "New"));
        Assert.Equal("Username is already in use.", await Refused("new@example.com", Player.Password, anna.Session.Username));
        await Assert.ThrowsAsync<ApiResponseException>(() => anna.Client.AuthenticateFacebookAsync("", import: false));
    }

    [Fact]
    public async Task Finds_people_by_name_and_address()
    {
        var (anna, ben) = (await fixture.Register("Anna"), await fixture.Register("Ben"));
        await anna.Client.UpdateAccountAsync(anna.Session, anna.Session.Username, "Anna of the Hills");

        foreach (var query in new object[]
                 {
                     new { userEmail = anna.Email.ToUpperInvariant() }, new { userDisplayname = "anna of the hills" }, new { username = anna.Session.Username },
                 })
            Assert.Equal(anna.Id, (string?)(await ben.Ask("get_user_by_name_or_email", query))["userId"]);
        await anna.Client.LinkEmailAsync(anna.Session, "new." + anna.Email, Player.Password);
        Assert.Equal(anna.Id, (string?)(await ben.Ask("get_user_by_name_or_email", new { userEmail = "new." + anna.Email }))["userId"]);
        Assert.Equal("User not found.", await ben.Call("get_user_by_name_or_email", new { userEmail = anna.Email }));
        Assert.Equal("User not found.", await ben.Call("get_user_by_name_or_email", new { userEmail = "x" }));
    }

    [Theory]
    [InlineData("get_notifications")]
    [InlineData("get_user_by_name_or_email")]
    [InlineData("get_lobby_matches")]
    public async Task Tells_nothing_of_others_to_who_only_has_the_key_of_the_game(string function) =>
        await Assert.ThrowsAsync<ApiResponseException>(() => fixture.NewClient().RpcAsync(fixture.Server.HttpKey, function, "{}"));

    [Fact]
    public async Task Knows_friends_and_whom_somebody_blocks()
    {
        var (anna, ben) = (await fixture.Register("Anna"), await fixture.Register("Ben"));
        await ben.Client.AddFriendsAsync(ben.Session, [anna.Id]);
        await anna.Client.AddFriendsAsync(anna.Session, [ben.Id]);
        Assert.Equal((ben.Id, 0), (await anna.Client.ListFriendsAsync(anna.Session, null, 99)).Friends.Select(friend => (friend.User.Id, friend.State)).Single());

        Assert.Equal("false", await ben.Call("check_if_user_is_blocking_session_user", new { userId = anna.Id }));
        await anna.Client.BlockFriendsAsync(anna.Session, [ben.Id]);
        Assert.Equal("true", await ben.Call("check_if_user_is_blocking_session_user", new { userId = anna.Id }));

        await ben.Join(await ben.Call("create_match", new { name = "Camp" }));
        await ben.Send(RoomOp.Invite, new { userId = anna.Id });
        Assert.Equal(RoomOp.Invite, (await ben.Refusal()).Code);
    }

    [Fact]
    public async Task Tells_who_is_online()
    {
        var (anna, ben) = (await fixture.Register("Anna"), await fixture.Register("Ben"));
        var seen = new TaskCompletionSource<string>();
        ben.Socket.ReceivedStatusPresence += change => { foreach (var joined in change.Joins) seen.TrySetResult(joined.UserId); };
        await ben.Socket.FollowUsersAsync([anna.Id]);
        await anna.Socket.UpdateStatusAsync("connected");
        Assert.Equal(anna.Id, await seen.Task.WaitAsync(TimeSpan.FromSeconds(10)));
    }

    [Fact]
    public async Task Keeps_notes_for_those_who_are_away()
    {
        var (anna, ben) = (await fixture.Register("Anna"), await fixture.Register("Ben"));
        await anna.Join(await anna.Call("create_match", new { name = "Camp" }));
        await anna.Send(RoomOp.Invite, new { userId = ben.Id });
        await anna.Send(RoomOp.Invite, new { userId = ben.Id }); // says nothing new
        Assert.Equal(1, await anna.Count(RoomOp.Invite));

        var (id, note) = (await ben.Ask("get_notifications")).AsObject().Single();
        Assert.Equal("Camp", (string?)note!["additionalInfo"]!["roomName"]);
        await ben.Call("mark_notifications_as_seen", new { notifications_to_mark = JsonSerializer.Serialize(new[] { id }) });
        Assert.Equal(2, (int)(await ben.Ask("get_notifications"))[id]!["inGameState"]!);

        await ben.Call("reject_invitation", new { matchId = anna.Room });
        Assert.Empty(await ben.Stored("Invitations"));
        const int Declined = 3;
        Assert.Equal(Declined, (int)(await anna.Receive(RoomOp.RoomState))["state"]!["invitationsData"]!["players"]![0]!["currentInvitationStatus"]!);
    }

    [Fact]
    public async Task Remembers_which_notes_somebody_wants()
    {
        var anna = await fixture.Register("Anna");
        await anna.Call("change_notification_platforms_pref", new { stringified_notif_platforms_change = """{"2":{"2":true},"1":{"2":false,"12":true}}""" });
        var platforms = await anna.Ask("get_notification_platforms_pref");
        Assert.Equal((13, null), ((int)platforms["1"]!["state"]!, platforms["2"]));
    }
}
