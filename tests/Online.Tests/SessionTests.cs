/*
 * Plays through how a player signs in and out, loses the connection and comes back, with game
 * clients that talk to the fixture's server. Listen turns the events of a client into short texts
 * in one list, and the tests wait for a text with Until and then compare the list or the state of
 * the systems. Where the connection has to break, the client is given the port of a Cable, which
 * stands between it and the server and can be pulled out, plugged in or told to refuse. What
 * happened before Listen was called is not in the list, so a client that Register has already
 * signed in starts with an empty one.
 */
using Movra.Logic;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Platform;

namespace Movra.Tests;

public sealed class SessionTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    /// <summary>
    /// NewGame hands this to the game it builds, so a test has to set it before making the device
    /// that should use it. While it is null, games are built without a filter from here.
    /// </summary>
    IProfanityFilter_core? _words;

    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new TestGame(settings, words: _words);

    /// <summary>
    /// Failures are noted by their bare key, except those of the renewal, which get "gone: " or
    /// "room gone: " in front. Tests compare these texts literally or by their beginning, so
    /// changing one here changes what they check.
    /// </summary>
    static (ISystemsProvider_core Device, List<string> Heard) Listen(ISystemsProvider_core device)
    {
        var heard = new List<string>();
        var (authorization, renewal) = (device.AuthorizationSystem!, device.RenewSessionSystem!);
        authorization.OnSignIn += () => heard.Add("signed in");
        authorization.OnSignInFailed += key => heard.Add(key);
        authorization.OnCreateAccountFailed += key => heard.Add(key);
        authorization.OnEstablishConnection += () => heard.Add("connected");
        authorization.OnSignOut += () => heard.Add("signed out");
        authorization.OnSignOutFailed += heard.Add;
        // The flag is read at the moment of the event, so "lost, coming back" means that the
        // renewal was already under way when the loss was announced.
        renewal.OnDisconnected += () => heard.Add(renewal.IsTryingToRenewSession ? "lost, coming back" : "lost");
        renewal.OnConnectionReestablished += () => heard.Add("back");
        renewal.OnConnectionReestablishFailed += key => heard.Add($"gone: {key}");
        renewal.OnRejoinedToRoom += () => heard.Add("back in the room");
        renewal.OnRejoinedToRoomFailed += key => heard.Add($"room gone: {key}");
        return (device, heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Signs_in_and_out(bool withAddress)
    {
        var name = NewName("Anna");
        Register(name);
        var (device, heard) = Listen(NewDevice());
        // One of address and name is left empty, so both ways of signing in are covered. The
        // address goes in upper case to show that its case doesn't matter.
        device.AuthorizationSystem!.SignIn(withAddress ? EmailOf(name).ToUpperInvariant() : "", Password, withAddress ? "" : name);
        Until(() => heard.Contains("connected"));
        Assert.Equal((true, name), (device.AuthorizationSystem.IsConnectedAndSignedIn, device.AuthorizationSystem.GetLocalUsername()));

        device.AuthorizationSystem.SignOut();
        Until(() => heard.Contains("signed out"));
        // Runs on for a while after the sign-out, so that an event arriving late would still spoil
        // the exact list compared next.
        Frames(200, seconds: 1);
        Assert.Equal(["signed in", "connected", "signed out"], heard);
        Assert.Equal(("", ""), (device.AuthorizationSystem.UserID, device.AccountManagementSystem!.GetLocalEmail()));
    }

    [Fact]
    public void Whatever_is_being_asked_ends_quietly_when_the_player_signs_out()
    {
        var log = new List<string>();
        void Remember(LogLevel level, string line) => log.Add(line);
        OpenRoom(Register(NewName("Anna")));
        var name = NewName("Ben");
        var (device, heard) = Listen(Register(name));
        DevConsole.Logged += Remember;
        try
        {
            // The remainder gives 0, 1, 2 or 3 frames between the request and the sign-out, five
            // rounds of each, so that the sign-out meets the refresh at different stages.
            for (var i = 0; i < 20; i++)
            {
                device.LobbySystem!.RefreshLobbyLoop();
                Frames(i % 4);
                device.AuthorizationSystem!.SignOut();
                Until(() => heard.Contains("signed out"));
                Frames(10);
                // Without this, the texts of the round before would satisfy the next waits at
                // once.
                heard.Clear();
                device.AuthorizationSystem.SignIn(EmailOf(name), Password, "");
                Until(() => heard.Contains("connected"));
            }
        }
        finally
        {
            // The handler has to go even when the test fails, or it would keep collecting what
            // later tests log.
            DevConsole.Logged -= Remember;
        }
        // The text is taken from a fresh exception because the runtime may translate it. An
        // exception that was caught and merely logged is found this way too.
        Assert.DoesNotContain(log, line => line.Contains(new NullReferenceException().Message));
    }

    [Theory]
    [InlineData("nobody@example.com", Password, "LKey_Core_Invalid email or password")]
    [InlineData("no address", Password, "LKey_Core_InvalidEmail")]
    public void Says_why_somebody_cannot_sign_in(string email, string password, string reason)
    {
        var (device, heard) = Listen(NewDevice());
        device.AuthorizationSystem!.SignIn(email, password, "");
        Until(() => heard.Count > 0);
        // The whole list is compared, so the reason must come once and without a "signed in"
        // beside it.
        Assert.Equal([reason], heard);
    }

    [Fact]
    public void Says_why_there_is_no_new_account()
    {
        var name = NewName("Anna");
        Register(name);
        // Each row breaks one rule: an address in use with another name, a free address with a
        // name in use, and a password of five characters where eight are needed.
        foreach (var (email, password, userName, reason) in new[]
                 {
                     (EmailOf(name), "another password", "New", "LKey_Core_EmailAddressNotAvailable"),
                     (EmailOf("new"), Password, name, "LKey_Core_UserNameTaken"),
                     (EmailOf("new"), "short", "New", "LKey_Core_PasswordMustBeAtLeast8ChatactersLong"),
                 })
        {
            var (device, heard) = Listen(NewDevice());
            device.AuthorizationSystem!.CreateAccount(email, password, userName, userName);
            Until(() => heard.Count > 0);
            Assert.Equal([reason], heard);
        }
    }

    [Fact]
    public void Accounts_of_other_companies_are_not_available()
    {
        var (device, heard) = Listen(NewDevice());
        device.AuthorizationSystem!.SignIn(AuthorizationProvider.Apple);
        device.AuthorizationSystem.CreateAccount(AuthorizationProvider.Facebook);
        // Failed sign-ins and failed new accounts end up in the same list, so two entries mean
        // that both calls were answered.
        Until(() => heard.Count == 2);
        Assert.All(heard, key => Assert.Equal("LKey_Core_Not Implemented", key));
    }

    [Fact]
    public void No_log_tells_what_somebody_signs_in_with()
    {
        var log = new List<string>();
        void Remember(LogLevel level, string line) => log.Add(line);
        DevConsole.Logged += Remember;
        try
        {
            // Takes the client through registering, a room with a password, a loss, a refusal and
            // the return, so that the log covers the moments at which secrets are sent.
            using var cable = new Cable(Server.Port);
            var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
            OpenRoom(device, password: "open sesame");
            cable.PullOut();
            Until(() => device.RenewSessionSystem!.IsTryingToRenewSession);
            cable.Refusals = 1;
            cable.PlugIn();
            Until(() => heard.Contains("back in the room"));
        }
        finally
        {
            DevConsole.Logged -= Remember;
        }
        // Assert.All passes on an empty list, so the check below would mean nothing if no line had
        // been logged.
        Assert.NotEmpty(log);
        Assert.All(log.ToList(), line => Assert.DoesNotMatch($"{Password}|open sesame|token=|local\\.ey", line));
    }

    [Fact]
    public void A_busy_server_is_asked_again()
    {
        var name = NewName("Ben");
        Register(name);
        using var cable = new Cable(Server.Port) { Refusals = 2 };
        var (device, heard) = Listen(NewDevice(cable.Port));
        device.AuthorizationSystem!.SignIn(EmailOf(name), Password, "");
        Until(() => heard.Count > 1);
        Assert.Equal(["signed in", "connected"], heard);
        // Zero shows that both refusals were used up, so the client did meet them and asked again
        // without reporting a failure.
        Assert.Equal(0, cable.Refusals);
    }

    [Fact]
    public void Who_has_signed_in_is_connected_sooner_or_later()
    {
        var name = NewName("Ben");
        Register(name);
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(NewDevice(cable.Port));
        // This handler is added after the one in Listen, so "signed in" is already in the list
        // when it runs. At the first sign-in the count is 1 and one refusal is set up; at a later
        // one the count is higher and none is, so the next attempt can get through.
        device.AuthorizationSystem!.OnSignIn += () => cable.Refusals = heard.Count == 1 ? 1 : 0;
        device.AuthorizationSystem.SignIn(EmailOf(name), Password, "");
        Until(() => device.AuthorizationSystem.IsConnectedAndSignedIn);
    }

    [Fact]
    public void A_short_loss_throws_nobody_out()
    {
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
        var anna = Register(NewName("Anna"));
        // Of whoever has neither opened the room nor a seat in it, it wants the password again.
        device.LobbySystem!.JoinToRoom(OpenRoom(anna, password: "secret"), "secret", RoomCreationType.CreatedByUser);
        Until(() => device.RoomSystem!.GetRoomLabel() != null);
        var (isSaid, isRead) = (false, false);
        anna.ChatSystem!.OnRoomChatMessageArrived += _ => isSaid = true;
        device.ChatSystem!.OnRoomChatMessagesRefreshed += messages => isRead = messages.Exists(message => message.Message == "Where are you?");

        cable.PullOut();
        // The message may be sent only once the loss is noticed, and the cable stays out until
        // Anna has seen it arrive. It therefore falls into the gap, and the client can learn of it
        // only by refreshing the room's messages.
        Until(() => heard.Count > 0);
        anna.ChatSystem.RequestSendRoomChatMessage("Where are you?");
        Until(() => isSaid);
        Frames(300);
        cable.PlugIn();
        Until(() => heard.Contains("back in the room"));
        // Keys of failures met on the way are left out, as their number depends on timing. The
        // order of the rest is fixed: the new sign-in comes before "back", and the room comes
        // last.
        Assert.Equal(["lost, coming back", "signed in", "back", "connected", "back in the room"], heard.Where(news => !news.StartsWith("LKey")));
        Assert.True(device.ClientStateSystem!.IsConnectedAndInRoom());
        Until(() => isRead);
    }

    [Fact]
    public void Whoever_fails_to_sign_in_as_somebody_else_comes_back_as_themselves()
    {
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
        device.AuthorizationSystem!.SignIn("anna@example.com", "guessed password", "");
        Until(() => heard.Contains("LKey_Core_Invalid email or password"));
        // A refused sign-in must leave the present session alone, since the renewal below relies
        // on it to bring Ben back.
        Assert.True(device.AuthorizationSystem.IsConnectedAndSignedIn);
        cable.PullOut();
        cable.PlugIn();
        // Waits for either outcome, so that a failed return shows up in the assertion with the
        // list of events.
        Until(() => heard.Exists(news => news is "back" || news.StartsWith("gone")));
        Assert.Contains("back", heard);
    }

    [Fact]
    public void Whoever_is_back_before_the_next_try_stays_there()
    {
        using var cable = new Cable(Server.Port);
        var name = NewName("Ben");
        var (device, heard) = Listen(Register(name, cable.Port));
        // With the scale at 0 game time stands still, which holds back the renewal's next try
        // while the player signs in by hand. It is set to 1 again below so that this try can come
        // due.
        Time.Scale = 0;
        cable.PullOut();
        Until(() => device.RenewSessionSystem!.IsTryingToRenewSession);
        cable.PlugIn();
        device.AuthorizationSystem!.SignIn(EmailOf(name), Password, "");
        Until(() => heard.Contains("connected"));

        Time.Scale = 1;
        Frames(100);
        OpenRoom(device);
        // Listen began after Register, so the one entry is the sign-in by hand. A second would
        // mean that the renewal had signed in over it.
        Assert.Single(heard, "signed in");
    }

    [Fact]
    public void Whoever_is_back_in_the_room_before_the_next_try_stays_there()
    {
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
        var (room, tries) = (OpenRoom(device), 0);
        // The player joins on their own as soon as the connection is back, ahead of the renewal's
        // own return to the room.
        device.RenewSessionSystem!.OnConnectionReestablished += () => device.LobbySystem!.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        void Count(LogLevel level, string line) => tries += line.StartsWith("Attempt to join match") ? 1 : 0;
        cable.PullOut();
        cable.PlugIn();
        Until(() => heard.Contains("back in the room"));
        // Counting starts after the player is back in the room, so the joins that led there don't
        // count, and any further attempt does.
        DevConsole.Logged += Count;
        Frames(100, seconds: 1);
        DevConsole.Logged -= Count;
        Assert.Equal(0, tries);
    }

    [Fact]
    public void Whoever_signs_in_once_more_still_hears_the_others()
    {
        var name = NewName("Ben");
        var (anna, (ben, heard)) = (Register(NewName("Anna")), Listen(Register(name)));
        // The first connection must have finished loading the chat, so that the second sign-in
        // replaces one that was fully set up.
        Until(() => ben.ChatSystem!.IsGlobalChatHistoryKnown);
        ben.AuthorizationSystem!.SignIn(EmailOf(name), Password, "");
        Until(() => heard.Contains("connected"));
        anna.ChatSystem!.RequestSendGlobalChatMessage("Still there?");
        Until(() => ben.ChatSystem!.GetCachedGlobalChatHistory().Exists(said => said.Message == "Still there?"));
    }

    /// <summary>Reads nothing until it may.</summary>
    sealed class SlowReader : IProfanityFilter_core
    {
        public ManualResetEventSlim MayRead { get; } = new();
        /// <summary>
        /// Replace blocks its thread while the test goes on polling this field from another, hence
        /// volatile.
        /// </summary>
        public volatile bool IsAsked;

        public string Replace(string text, out bool anythingChanged)
        {
            IsAsked = true;
            // The event is reset by hand, so once it is set this call and all later ones pass.
            MayRead.Wait();
            anythingChanged = false;
            return text;
        }

        public void SetLanguage(Language language) { }
    }

    [Fact]
    public void Whoever_changes_the_line_while_reading_what_was_said_still_hears_the_others()
    {
        var (name, anna, reader) = (NewName("Ben"), Register(NewName("Anna")), new SlowReader());
        // Something must have been said before Ben arrives, or his filter would have nothing to
        // read. Anna's game was built while _words was still null, so the slow reader doesn't hold
        // her up.
        anna.ChatSystem!.RequestSendGlobalChatMessage("Hello!");
        Until(() => anna.ChatSystem.GetCachedGlobalChatHistory().Count > 0);
        _words = reader;
        var (ben, heard) = Listen(Register(name));
        Until(() => reader.IsAsked);
        ben.AuthorizationSystem!.SignIn(EmailOf(name), Password, "");
        Until(() => heard.Contains("connected"));
        // Lets the reading begun on the old connection end only after the new one stands, which is
        // the overlap under test.
        reader.MayRead.Set();
        Until(() => ben.ChatSystem!.IsGlobalChatHistoryKnown);
        anna.ChatSystem.RequestSendGlobalChatMessage("Still there?");
        Until(() => ben.ChatSystem!.GetCachedGlobalChatHistory().Exists(said => said.Message == "Still there?"));
    }

    [Fact]
    public void Whoever_signs_out_on_the_way_back_isnt_brought_there()
    {
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
        cable.PullOut();
        Until(() => device.RenewSessionSystem!.IsTryingToRenewSession);
        device.AuthorizationSystem!.SignOut();
        cable.PlugIn();
        // The sign-out competes with the cable being plugged in, so it may succeed or fail. Either
        // way the player must not be connected afterwards.
        Until(() => heard.Exists(news => news is "signed out" or "Sign Out Failed"));
        // Leaves time for a renewal that was still pending to show itself.
        Frames(300, seconds: 3);
        Assert.DoesNotContain("connected", heard);
        Assert.False(device.RenewSessionSystem!.IsTryingToRenewSession);
    }

    [Fact]
    public void Whoever_could_not_sign_out_is_in_no_room_when_they_come_back()
    {
        using var cable = new Cable(Server.Port);
        var name = NewName("Ben");
        var (device, heard) = Listen(Register(name, cable.Port));
        OpenRoom(device);
        cable.PullOut();
        device.AuthorizationSystem!.SignOut();
        // With the cable out the sign-out can't reach the server and fails, yet the room must be
        // forgotten by the next sign-in.
        Until(() => heard.Contains("Sign Out Failed"));
        cable.PlugIn();
        device.AuthorizationSystem.SignIn(EmailOf(name), Password, "");
        Until(() => heard.Contains("connected"));
        Assert.False(device.LobbySystem!.IsInRoom);
    }

    [Fact]
    public void Whoever_leaves_the_room_on_the_way_back_isnt_brought_there()
    {
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
        var room = OpenRoom(device);
        cable.PullOut();
        Until(() => device.RenewSessionSystem!.IsTryingToRenewSession);
        // Leaving is accepted without a connection and takes effect at once, before the cable is
        // plugged in again.
        Assert.True(device.LobbySystem!.LeaveRoom(room));
        Assert.False(device.LobbySystem.IsInRoom);
        cable.PlugIn();
        Until(() => !device.RenewSessionSystem!.IsTryingToRenewSession);
        Assert.True(device.ClientStateSystem!.IsConnectedAndInLobby());
        // Rules out both "back in the room" and "room gone", so no return was even attempted and
        // reported.
        Assert.DoesNotContain(heard, news => news.Contains("room"));
    }

    [Fact]
    public void Whoever_was_leaving_the_room_when_the_connection_broke_isnt_brought_back_there()
    {
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
        var room = OpenRoom(device);
        device.LobbySystem!.OnRoomLeft += _ => heard.Add("left");
        // Keeps the answer to the leaving from arriving, and the few frames below let the request
        // set out, so the connection breaks in between.
        cable.HoldAnswers();
        device.LobbySystem.LeaveRoom(room);
        Frames(3);
        cable.PullOut();
        cable.PlugIn();
        Until(() => heard.Contains("connected"));
        Until(() => !device.RenewSessionSystem!.IsTryingToRenewSession);
        // The player is told of the leaving exactly once, although its answer was lost with the
        // connection.
        Assert.Single(heard, "left");
        Assert.False(device.LobbySystem.IsInRoom);
    }

    [Fact]
    public void Who_cannot_come_back_is_told_so_once()
    {
        using var cable = new Cable(Server.Port);
        var (device, heard) = Listen(Register(NewName("Ben"), cable.Port));
        cable.PullOut();
        // The cable stays out for good, so the renewal has to give up by itself.
        Until(() => heard.Exists(news => news.StartsWith("gone")));
        // The prefix matches "lost" as well as "lost, coming back", so a second report in either
        // form would be counted.
        Assert.Equal(1, heard.Count(news => news.StartsWith("lost")));
        Assert.False(device.RenewSessionSystem!.IsTryingToRenewSession);
        Assert.False(device.LobbySystem!.IsInRoom);
    }
}
