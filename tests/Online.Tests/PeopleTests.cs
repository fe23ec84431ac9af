/*
 * Lets several accounts find, befriend, block, watch, invite and talk to one another, and checks
 * what each device then knows. Answers come through events and cached lists, so a test subscribes,
 * sends its request and plays frames with Until before it asserts. The tests share the server of
 * the class fixture, which is why names come from NewName; the one that moves the clock starts its
 * own server. A Cable stands between device and server where a connection has to break, and
 * Intrude brings in a client that doesn't pass through this program's systems.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Data.Users;
using Movra.Online.Nakama;
using Movra.Online.Nakama.Messages;
using Movra.Server;
using Nakama;

namespace Movra.Tests;

public sealed class PeopleTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    /// <summary>
    /// Read anew at each call, because it turns to "" once a sign-out is through, and tests wait
    /// for that.
    /// </summary>
    static string IdOf(ISystemsProvider_core device) => device.AuthorizationSystem!.UserID;

    [Fact]
    public void Finds_and_befriends_somebody()
    {
        var name = NewName("Anna");
        var (anna, ben) = (Register(name), Register(NewName("Ben")));
        IOnlineUser_core? found = null;
        ben.UsersSystem!.OnOnlineUserFoundByNameOrEmail += user => found = user;
        ben.UsersSystem.RequestInfoAboutUserOfNameOrEmail(new() { ["userEmail"] = EmailOf(name) });
        Until(() => found != null);
        // Ben hasn't added her yet, so the friend flag must still be false here; the same question
        // gives true further down.
        Assert.Equal((IdOf(anna), $"{name} the Bold", false), (found!.GetUserID(), found.GetDisplayName(), found.GetIsFriendOfLocal()));

        ben.UsersSystem.AddFriend(found.GetUserID());
        Until(() => ben.UsersSystem.GetCachedFriendList().Count > 0);
        Assert.True(ben.UsersSystem.GetCachedFriendList().Single().GetIsFriendOfLocal());
        // The callback replaces found, and Until reads the variable at each frame, so the wait
        // ends with the first answer that knows of the friendship.
        ben.UsersSystem.RequestInfoAboutUsersOfId([found.GetUserID()], users => found = users[0]);
        Until(() => found.GetIsFriendOfLocal());

        // Ben knows Anna's name in two ways, from his friend list and from a question about her
        // id. Both are asked again after the change, as either could go on showing the old name.
        var newName = NewName("Anne");
        anna.AccountManagementSystem!.SendChangeDisplayNameRequest(newName);
        Until(() => anna.AccountManagementSystem.GetLocalDisplayName() == newName);
        ben.UsersSystem.RequestRefreshFriendList();
        Until(() => ben.UsersSystem.GetCachedFriendList().Single().GetDisplayName() == newName);
        ben.UsersSystem.RequestInfoAboutUsersOfId([found.GetUserID()], users => found = users[0]);
        Until(() => found.GetDisplayName() == newName);
        ben.UsersSystem.DeleteFriend(found.GetUserID());
        Until(() => ben.UsersSystem.GetCachedFriendList().Count == 0);

        var isUnknown = false;
        ben.UsersSystem.OnFindUserByNameOrEmailFailed += _ => isUnknown = true;
        // Names from NewName end in a number, so no account made here is called just "nobody".
        ben.UsersSystem.RequestInfoAboutUserOfNameOrEmail(new() { ["userDisplayname"] = "nobody" });
        Until(() => isUnknown);
    }

    [Fact]
    public void Whoever_is_blocked_cannot_become_a_friend()
    {
        var (anna, ben) = (Register(NewName("Anna")), Register(NewName("Ben")));
        // Nobody can block themselves: the call says so at once by returning false.
        Assert.False(anna.UsersSystem!.BlockUser(IdOf(anna)));
        anna.UsersSystem.AddFriend(IdOf(ben));
        Until(() => anna.UsersSystem.GetCachedFriendList().Count == 1);
        Assert.True(anna.UsersSystem.BlockUser(IdOf(ben)));
        // Blocking ends the friendship as well, so the wait is for both: Ben is on the one list
        // and gone from the other.
        Until(() => anna.UsersSystem.IsUserBlocked(IdOf(ben)) && anna.UsersSystem.GetCachedFriendList().Count == 0);

        var refusedBy = "";
        // The refusal reaches Ben, who asked, and carries the id of the one he wanted to add.
        ben.UsersSystem!.OnCantAddFriendOfId += id => refusedBy = id;
        ben.UsersSystem.AddFriend(IdOf(anna));
        Until(() => refusedBy == IdOf(anna));

        Assert.True(anna.UsersSystem.UnblockUser(IdOf(ben)));
        Until(() => !anna.UsersSystem.IsUserBlocked(IdOf(ben)));

        // The next player at this device doesn't inherit the list.
        anna.UsersSystem.BlockUser(IdOf(ben));
        // Ben was unblocked just above. Unless he is seen on the list again before the sign-out,
        // the last assertion would hold even if the list were passed on.
        Until(() => anna.UsersSystem.IsUserBlocked(IdOf(ben)));
        anna.AuthorizationSystem!.SignOut();
        Until(() => IdOf(anna) == "");
        Assert.False(anna.UsersSystem.IsUserBlocked(IdOf(ben)));
    }

    [Fact]
    public void Sees_others_come_and_go_also_after_a_lost_connection()
    {
        // Only Ben's connection runs through the cable; Anna's goes straight to the server and
        // stays up when it is pulled.
        using var cable = new Cable(Server.Port);
        var name = NewName("Anna");
        var (anna, ben) = (Register(name), Register(NewName("Ben"), cable.Port));
        var id = IdOf(anna);
        // Anna's id comes 401st, behind 400 made-up ones, so a list cut short on its way would
        // miss her.
        ben.UsersSystem!.RequestStartTrackingOnlineStatusUsersOfIds([.. Enumerable.Range(0, 400).Select(Stranger), id]);
        Until(() => ben.UsersSystem.IsUserOnline(id));

        cable.PullOut();
        // Anna signs out only when Ben's device has noticed the loss. Her going then falls into
        // the gap, and Ben must find out about it after he is back.
        Until(() => ben.RenewSessionSystem!.IsTryingToRenewSession);
        anna.AuthorizationSystem!.SignOut();
        Until(() => IdOf(anna) == "");
        cable.PlugIn();
        Until(() => !ben.UsersSystem.IsUserOnline(id));

        // The tracking asked for at the start must still work on the renewed connection, since Ben
        // doesn't ask again.
        anna.AuthorizationSystem.SignIn(EmailOf(name), Password, "");
        Until(() => ben.UsersSystem.IsUserOnline(id));
    }

    [Fact]
    public void Tells_when_somebody_was_here_last_and_not_when_their_account_was_made()
    {
        // Its own server, because the clock is moved by two days, which the other tests on the
        // shared one would feel.
        var server = LocalServer.Start();
        var name = NewName("Anna");
        var (anna, ben) = (Register(name, server.Port), Register(NewName("Ben"), server.Port));
        var id = IdOf(anna);
        server.Advance(TimeSpan.FromDays(2));
        anna.AuthorizationSystem!.SignOut();
        Until(() => IdOf(anna) == "");
        anna.AuthorizationSystem.SignIn(EmailOf(name), Password, "");
        // Signing in sets the id again; the same id shows that it is the old account and not a new
        // one.
        Until(() => IdOf(anna) == id);

        ben.UsersSystem!.RequestRefreshLastOnlineUsers();
        Until(() => ben.UsersSystem.GetCachedLastOnlineUsers().FirstOrDefault() is { } latest && IsHereLately(latest));
        IOnlineUser_core? found = null;
        ben.UsersSystem.RequestInfoAboutUsersOfId([id], users => found = users[0]);
        Until(() => found != null);
        Assert.True(IsHereLately(found!));
        Task.Run(async () => await server.DisposeAsync()).Wait();

        // The account was made at about day 0 and the sign-in happened at about day 2 by the
        // server's clock, while this machine's clock stayed at day 0. A limit of one day ahead
        // lies between them: 2 > 1 passes, but the time of creation, 0 > 1, would not.
        bool IsHereLately(IOnlineUser_core user) => user.GetUserID() == id && user.GetLastLogin() > DateTime.UtcNow.AddDays(1);
    }

    [Fact]
    public void Hears_what_all_say_and_what_was_said_before()
    {
        var (anna, ben) = (Register(NewName("Anna")), Register(NewName("Ben")));
        Until(() => ben.ChatSystem!.IsGlobalChatHistoryKnown);
        var heard = new List<ChatMessageInfo_core>();
        ben.ChatSystem!.OnGlobalChatMessagesArrived += heard.Add;
        // A message of nothing but blanks is turned down on the device.
        Assert.False(anna.ChatSystem!.RequestSendGlobalChatMessage("  "));
        Assert.True(anna.ChatSystem.RequestSendGlobalChatMessage("Who wants to play, bastards?"));
        Until(() => heard.Count > 0);
        // The mask is as long as the word: eight letters, eight stars.
        Assert.Equal(("Who wants to play, ********?", false), (heard[0].Message, heard[0].IsSenderLocal));
        Until(() => anna.ChatSystem.GetCachedGlobalChatHistory().Any(message => message.IsSenderLocal));

        using var cable = new Cable(Server.Port);
        var cara = Register(NewName("Cara"), cable.Port);
        // Cara registers after the message was sent, so she can only have it from the history.
        Until(() => cara.ChatSystem!.GetCachedGlobalChatHistory().Any(message => message.Message == heard[0].Message));
        Assert.True(cara.ChatSystem!.HasAnyUnseenGlobalChatMessages());
        cara.ChatSystem.SetGlobalChatHistoryAsSeen();
        Assert.False(cara.ChatSystem.HasAnyUnseenGlobalChatMessages());
        cable.PullOut();
        // With the connection gone the history no longer counts as known. The next message is sent
        // in that state, so she misses it live.
        Until(() => !cara.ChatSystem.IsGlobalChatHistoryKnown);
        anna.ChatSystem.RequestSendGlobalChatMessage("Anybody?");
        Until(() => heard.Count == 2);
        cable.PlugIn();
        // What was said while she was away must count as unseen once she is back; after that a
        // live message is tried on the same connection.
        Until(cara.ChatSystem.HasAnyUnseenGlobalChatMessages);
        cara.ChatSystem.SetGlobalChatHistoryAsSeen();
        anna.ChatSystem.RequestSendGlobalChatMessage("Nobody?");
        Until(cara.ChatSystem.HasAnyUnseenGlobalChatMessages);

        cara.ChatSystem.SetGlobalChatHistoryAsSeen();
        cara.UsersSystem!.BlockUser(IdOf(anna));
        Until(() => cara.UsersSystem.IsUserBlocked(IdOf(anna)));
        anna.ChatSystem.RequestSendGlobalChatMessage("Cara?");
        // A blocked sender's message still enters the history but doesn't count as unseen. Waiting
        // for it there comes first, or the assertion would pass simply because nothing had
        // arrived.
        Until(() => cara.ChatSystem.GetCachedGlobalChatHistory().Exists(message => message.Message == "Cara?"));
        Assert.False(cara.ChatSystem.HasAnyUnseenGlobalChatMessages());
    }

    [Fact]
    public void Nobody_reads_the_bad_words_of_a_changed_program()
    {
        var ben = Register(NewName("Ben"));
        var room = OpenRoom(ben);
        var chat = ben.ChatSystem!;
        Until(() => chat.IsGlobalChatHistoryKnown);
        var heard = new List<string>();
        chat.OnGlobalChatMessagesArrived += message => heard.Add(message.Message);
        chat.OnRoomChatMessageArrived += message => heard.Add(message.Message);
        // Eve writes to the socket directly, so whatever masks her words can't be a check on the
        // sending side of this program.
        var eve = Intrude(NewName("Eve"), room);
        Task.Run(async () =>
        {
            var all = await eve.JoinChatAsync(ServerConsts.GlobalChatRoomName, ChannelType.Room, persistence: true, hidden: false);
            await eve.WriteChatMessageAsync(all, """{"content":"Go home, bastards"}""");
        }).Wait();
        // The room message goes out only after the first was heard, which fixes the order of the
        // two entries in heard.
        Until(() => heard.Count == 1);
        eve.SendMatchStateAsync(room, (long)RoomOpCode.CHAT_MESSAGE, """{"chatMessage":"You too, bastard"}""");
        Until(() => heard.Count == 2);
        Assert.Equal(["Go home, ********", "You too, *******"], heard);

        var history = chat.GetCachedRoomChatHistory();
        // Frames are played until the task is done, because reading Result earlier would block the
        // thread that plays them.
        Until(() => history.IsCompleted);
        Assert.Equal(heard[1], history.Result.Single().Message);
        var cara = Register(NewName("Cara")).ChatSystem!;
        Until(() => cara.IsGlobalChatHistoryKnown);
        // Cara takes the text from the history, which must be masked too. Other tests may have
        // left messages on the shared server, so only the last one is compared.
        Assert.Equal(heard[0], cara.GetCachedGlobalChatHistory()[^1].Message);
    }

    [Fact]
    public void Nobody_reads_the_bad_name_that_a_changed_program_gave_a_room()
    {
        var eve = Intrude(NewName("Eve"), OpenRoom(Register(NewName("Ben"))));
        // The room is made by calling the server directly, past the lobby of this program; the
        // answer is the id that Anna joins with.
        var room = Task.Run(() => eve.RpcAsync("create_match", """{ "name": "A shit camp" }""")).Result.Payload;
        var device = Register(NewName("Anna"));
        device.LobbySystem!.JoinToRoom(room, password: null, RoomCreationType.CreatedByUser);
        // The wait is the check itself: Until fails if the label never shows the masked name.
        Until(() => device.RoomSystem!.GetRoomLabel()?.GetRoomName() == "A **** camp");
    }

    /// <summary>
    /// True sends to everybody, false to the room; both ways must keep the order.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_said_in_one_breath_is_heard_in_its_order(bool isForAll)
    {
        var anna = Register(NewName("Anna"));
        OpenRoom(anna);
        var chat = anna.ChatSystem!;
        Until(() => chat.IsGlobalChatHistoryKnown);
        var heard = new List<string>();
        chat.OnGlobalChatMessagesArrived += message => heard.Add(message.Message);
        chat.OnRoomChatMessageArrived += message => heard.Add(message.Message);
        // Each text is shorter than the one before: number 0 has 400 dots, number 19 has 400 - 20
        // * 19 = 20. If short texts were done sooner than long ones, they would overtake and the
        // lists would differ.
        var said = Enumerable.Range(0, 20).Select(i => $"{i}{new string('.', 400 - 20 * i)}").ToList();
        // No frame is played between the calls, so all twenty are under way together.
        said.ForEach(text => Assert.True(isForAll ? chat.RequestSendGlobalChatMessage(text) : chat.RequestSendRoomChatMessage(text)));
        Until(() => heard.Count == said.Count);
        Assert.Equal(said, heard);
    }

    [Fact]
    public void Invites_somebody_into_the_room_and_talks_there()
    {
        var (anna, ben) = (Register(NewName("Anna")), Register(NewName("Ben")));
        var room = OpenRoom(anna);
        anna.InvitationsSystem!.RequestInvitePlayerToCurrentRoom(IdOf(ben));
        Until(() => ben.NotificationsSystem!.HasAnyUnseenNotifications());
        var notification = new MultiplayerNotification_core(ben.NotificationsSystem!.GetAllPlayerNotifications().Single());
        Assert.Equal((PushNotificationType.InviteToRoom, room), (notification.PushType, notification.RoomID));
        // "Camp" is the name that OpenRoom gives the room.
        Assert.Equal("You are invited to this game: Camp", notification.GetLocalizedMessage());
        ben.NotificationsSystem.MarkAllNotificationsAsSeen();
        Until(() => !ben.NotificationsSystem.HasAnyUnseenNotifications());
        // Refusing is told to Anna, who sees it for her current room, but doesn't keep Ben from
        // joining by id afterwards.
        ben.InvitationsSystem!.RequestRefuseInvitation(room);
        Until(() => anna.InvitationsSystem.WasInvitationToCurrentRoomDeclinedByPlayerOfId(IdOf(ben)));

        ben.LobbySystem!.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        Until(() => ben.RoomSystem!.GetRoomLabel() != null);
        ChatMessageInfo_core? heard = null;
        anna.ChatSystem!.OnRoomChatMessageArrived += message => heard = message;
        ben.ChatSystem!.RequestSendRoomChatMessage("Here I am");
        Until(() => heard != null);
        Assert.Equal(("Here I am", IdOf(ben)), (heard!.Message, heard.UserID));
        // The history is read on Anna's side and must hold the message once, though she also heard
        // it live.
        var history = anna.ChatSystem.GetCachedRoomChatHistory();
        Until(() => history.IsCompleted);
        Assert.Single(history.Result);
    }
}
