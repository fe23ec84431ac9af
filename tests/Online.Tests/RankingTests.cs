/*
 * Drives the controller of a season's ranking against a test server, or against fakes where a read
 * has to fail at a chosen moment. A typical test registers a device, takes the single controller
 * of the current season, waits until it is ready, fills the ranking with Rank and then asks for
 * pages. Requests return before their answer comes, so handlers on the controller's events collect
 * ranges, errors or counts, and Until waits for these. Some tests start a ServerFixture of their
 * own, so that their places and the clock they move stay off the shared server.
 */
using Movra.Online;
using Movra.Online.Data.Leaderboards;
using Movra.Online.Nakama;
using Movra.Online.Nakama.V1.Leaderboards;
using Movra.Platform;
using Nakama;

namespace Movra.Tests;

public sealed class RankingTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    /// <summary>
    /// Also the rank expected for the device's own user, whom Rank puts last.
    /// </summary>
    const int Players = 30;

    [Fact]
    public void Opens_a_page_at_a_score_and_goes_on_to_both_ends()
    {
        var device = Register(NewName("Anna"));
        var season = device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        Until(season.IsControllerInitializedAndReady);
        Assert.Equal(SeasonStatus.Current, season.GetCachedLeaderboardData()!.GetSeasonStatus());
        Assert.Equal([0, 1, 2, 3, 4], season.GetSeasonLeaguesDefinitions().Keys);
        Assert.Null(season.GetCachedLocalLeaderboardRecord());
        // No page has been read yet, so there is no end to go on from, and the refusal comes as
        // the return value instead of an event.
        Assert.Equal(LeaderboardControllerInteractionResult.Failed, season.RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse.Next, 10));

        Rank(season.GetControlledLeaderboardId(), Players, last: device.AuthorizationSystem!.UserID);
        var pages = new List<(int, int)>();
        season.OnLeaderboardRecordsRefreshed += (_, range) => pages.Add(range);
        // The first place has 1300 points and each next one ten fewer, so 1150 is the sixteenth
        // place. Three places of offset let the page begin at 13.
        season.RequestLoadOrRefreshRecordsFromScore(1150, limit: 10, offset: 3);
        Until(() => pages.Count > 0);
        // Six requests are made without waiting in between. Together with the first page they give
        // the seven ranges awaited below, in the order of asking.
        foreach (var course in new[] { LoadingRecordsCourse.Previous, LoadingRecordsCourse.Next })
            for (var i = 0; i < 3; i++)
                season.RequestLoadOrRefreshAdditionalRecords(course, 10);
        Until(() => pages.Count == 7);
        // Going up from 13 gives 3 to 12, then a full page from the top, 1 to 10, which overlaps
        // the one before. Going down from 22 leaves just 23 to 30. Once an end is reached, a
        // request still raises the event, with the range (0, 0).
        Assert.Equal([(13, 22), (3, 12), (1, 10), (0, 0), (23, 30), (0, 0), (0, 0)], pages);
        // The overlapping pages leave neither a gap nor a rank held twice.
        Assert.Equal(Enumerable.Range(1, Players), season.GetAllCachedLeaderboardRecords().Keys.Order());

        season.RequestRefreshLocalPlayerData();
        Until(() => season.GetCachedLocalLeaderboardRecord()?.GetRank() == Players);
    }

    [Fact]
    public void More_places_than_the_server_lists_at_once_are_read_again()
    {
        using var server = new ServerFixture();
        var device = Register(NewName("Anna"), server.Server.Port);
        var season = device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        Until(season.IsControllerInitializedAndReady);
        Rank(season.GetControlledLeaderboardId(), players: 110, last: device.AuthorizationSystem!.UserID, server.Server);
        var pages = new List<(int, int)>();
        season.OnLeaderboardRecordsRefreshed += (_, range) => pages.Add(range);
        // A score above the best one opens the page at the first place.
        season.RequestLoadOrRefreshRecordsFromScore(2000, limit: 60, offset: 0);
        Until(() => pages.Count == 1);
        season.RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse.Next, 45);
        Until(() => pages.Count == 2);
        // The 105 places cached by now are more than the 100 that come in one answer further down,
        // yet the refresh has to be reported once, as a single range.
        season.RequestRefreshAllCachedRecords();
        Until(() => pages.Count == 3);
        // Goes on behind the refreshed places. Of the ten asked for, 106 to 110 are left, and a
        // position lost in the refresh would show here.
        season.RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse.Next, 10);
        Until(() => pages.Count == 4);
        Assert.Equal([(1, 60), (61, 105), (1, 105), (106, 110)], pages);

        var around = 0;
        season.OnLeaderboardRecordsAroundUserReceived += (_, records) => around = records.Count;
        season.RequestLoadRecordsAroundUserOfId(device.AuthorizationSystem.UserID, 110);
        // A request around a user isn't continued in the same way: 110 places are asked for and
        // 100 arrive.
        Until(() => around == 100);
    }

    [Fact]
    public void Nobody_stands_twice_in_pages_between_which_somebody_has_played()
    {
        using var server = new ServerFixture();
        var device = Register(NewName("Anna"), server.Server.Port);
        var season = device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        Until(season.IsControllerInitializedAndReady);
        Rank(season.GetControlledLeaderboardId(), players: 20, last: device.AuthorizationSystem!.UserID, server.Server);
        var pages = 0;
        season.OnLeaderboardRecordsRefreshed += (_, _) => pages++;
        season.RequestLoadOrRefreshRecordsFromScore(2000, limit: 10, offset: 0);
        Until(() => pages == 1);
        // Ranks the user, who stood last, anew among the best scores. This pushes others down by
        // one, so the player who was tenth now opens the second page as the eleventh.
        Rank(season.GetControlledLeaderboardId(), players: 1, last: device.AuthorizationSystem.UserID, server.Server);
        season.RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse.Next, 10);
        Until(() => pages == 2);
        // Owners are compared, not ranks. The records are keyed by rank, so a player under two
        // ranks would go unnoticed among the keys.
        var players = season.GetAllCachedLeaderboardRecords().Values.Select(place => place.GetOwnerId()).ToList();
        Assert.Equal(players.Distinct(), players);
    }

    [Fact]
    public void Whoever_asks_before_the_season_is_known_gets_an_answer()
    {
        var device = NewDevice();
        var season = device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        var (answers, errors) = (0, new List<string>());
        season.OnLeaderboardLocalPlayerRecordRefreshed += _ => answers++;
        season.OnLeaderboardLocalPlayerRecordRefreshFailed += errors.Add;
        // The request leaves from inside the handler, without a wait for the controller to be
        // ready.
        device.AuthorizationSystem!.OnCreateAccount += () => season.RequestRefreshLocalPlayerData();
        var name = NewName("Anna");
        device.AuthorizationSystem.CreateAccount(EmailOf(name), Password, name, name);
        // Errors count towards the end of the wait too, so a failure shows with its text in the
        // assertion below instead of as a wait that doesn't end.
        Until(() => answers + errors.Count == 2);
        Assert.Empty(errors);
    }

    [Fact]
    public void A_server_that_was_too_busy_to_tell_the_season_is_asked_again()
    {
        // The fake client reads this variable when it is called, not when it is set up, so
        // clearing it later lets the next read succeed.
        var isBusy = true;
        var current = Fake.Of<IApiStorageObject>((nameof(IApiStorageObject.Value), () => """{ "seasonId": "Autumn" }"""));
        var answer = Fake.Of<IApiStorageObjects>((nameof(IApiStorageObjects.Objects), () => new[] { current }));
        var signedIn = Fake.Of<ISessionProvider_core>((nameof(ISessionProvider_core.Session), () => Fake.Of<ISession>()));
        var season = new LeaderboardController_core(new(), signedIn, profanitySystem: null, LeaderboardControllerDepthLevel.Full, season: null);
        season.initSocket(Fake.Of<ISocket>((nameof(ISocket.IsConnected), () => true)));
        season.initClient(Fake.Of<IClient>(
            (nameof(IClient.ReadStorageObjectsAsync), () => isBusy ? throw new HttpRequestException() : Task.FromResult(answer))));
        // Called while reads throw, and not called again here. The controller itself has to ask
        // once more to learn of Autumn.
        season.Load();
        isBusy = false;
        Until(() => season.GetControlledLeaderboardId() == "Autumn");
    }

    [Fact]
    public void Only_who_still_listens_hears_that_a_page_could_not_be_read()
    {
        using var cable = new Cable(Server.Port);
        var season = Register(NewName("Anna"), cable.Port).LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        Until(season.IsControllerInitializedAndReady);
        var heard = new List<string>();
        // A named function, since the same handler has to be taken off again below.
        void Hear(string error) => heard.Add("who has gone");
        season.OnLeaderboardRecordsRefreshFailed += Hear;
        // Answers are held back before the request leaves. Otherwise the page could arrive before
        // the handlers are exchanged and the cable is pulled.
        cable.HoldAnswers();
        season.RequestLoadOrRefreshRecordsFromScore(1000, limit: 10, offset: 0);
        season.OnLeaderboardRecordsRefreshFailed -= Hear;
        // The handlers change while the request is under way, so the failure must go to those
        // registered when it happens, not to those registered when the page was asked for.
        season.OnLeaderboardRecordsRefreshFailed += _ => heard.Add("who has come");
        cable.PullOut();
        Until(() => heard.Count > 0);
        Assert.Equal(["who has come"], heard);
    }

    [Fact]
    public void Whoever_stumbles_over_a_page_that_could_not_be_read_still_gets_the_next_one()
    {
        var device = NewDevice();
        var season = device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        // Throws at each failure, as a faulty listener would. The exception must keep neither the
        // controller from becoming ready nor the later page from being read.
        season.OnLeaderboardRecordsRefreshFailed += _ => throw new InvalidOperationException("A mistake of the game");
        // The device has no account yet, so this page can't be read.
        season.RequestLoadOrRefreshRecordsFromScore(1000, limit: 10, offset: 0);
        var name = NewName("Anna");
        device.AuthorizationSystem!.CreateAccount(EmailOf(name), Password, name, name);
        Until(season.IsControllerInitializedAndReady);
        var isRead = false;
        season.OnLeaderboardRecordsRefreshed += (_, _) => isRead = true;
        season.RequestLoadOrRefreshRecordsFromScore(1000, limit: 10, offset: 0);
        Until(() => isRead);
    }

    [Fact]
    public void A_developer_who_knows_the_pass_phrase_fills_a_ranking_for_tests()
    {
        var device = Register(NewName("Anna"));
        var season = (LeaderboardController_core)device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        var scores = 0;
        season.OnScoreSetSucceeded += () => scores++;
        season.DeveloperPassPhrase = ServerFixture.PassPhrase;
        season.RequestCreateLeaderboard(LeaderboardController_core.TestLeaderboardId);
        // The pass phrase changes between requests without a wait, so a request has to take the
        // one that holds when it is made. If it were read later, Ben's score would go out with the
        // right phrase and be counted as well.
        season.DeveloperPassPhrase = "guessed";
        season.RequestSetScore(Stranger(0), "Ben", 1300);
        season.DeveloperPassPhrase = ServerFixture.PassPhrase;
        season.RequestSetScore(Stranger(1), "Carl", 1200);
        Until(() => scores > 0);
        Assert.Equal(1, scores);
    }

    [Fact]
    public void A_developer_reads_who_stands_around_a_score()
    {
        using var server = new ServerFixture();
        var device = Register(NewName("Anna"), server.Server.Port);
        var season = (LeaderboardController_core)device.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        Until(season.IsControllerInitializedAndReady);
        Rank(season.GetControlledLeaderboardId(), players: 15, last: device.AuthorizationSystem!.UserID, server.Server);
        var told = new List<string>();
        void Hear(LogLevel level, string line) => told.Add(line);
        // The places are told as lines of the log, not through an event of the controller. The log
        // is shared, so the handler is taken off again after the wait.
        DevConsole.Logged += Hear;
        season.RequestGetLeaderboardCursorForScore(1250, offset: 2);
        // With ten points between places, 1250 is the sixth, and an offset of two begins the list
        // at the fourth. Ten lines end at the thirteenth, so once that one is there the first can
        // be looked up. Players are numbered from zero, ranks from one.
        Until(() => told.Contains("13. Player 12 : 1180"));
        DevConsole.Logged -= Hear;
        Assert.Equal("4. Player 3 : 1270", told.Find(line => line.Contains(" : ")));
    }

    [Fact]
    public void A_past_season_can_still_be_looked_at()
    {
        using var server = new ServerFixture();
        var name = NewName("Anna");
        var anna = Register(name, server.Server.Port);
        var rankings = anna.LeaderboardSystem!;
        Assert.True(rankings.IsInitialized);
        // Without a past season the list still has its one entry, which is null.
        Assert.Equal([null], rankings.GetLeaderboardController(ExpectedSeason.Previous, 0));
        var season = rankings.GetLeaderboardController(ExpectedSeason.Current, 0).Single()!;
        Until(season.IsControllerInitializedAndReady);
        var ended = season.GetControlledLeaderboardId();
        Rank(ended, players: 1, last: anna.AuthorizationSystem!.UserID, server.Server);
        season.RequestLoadOrRefreshRecordsFromScore(1300, limit: 10, offset: 0);
        season.RequestRefreshLocalPlayerData();
        // Both caches must be filled before the season ends, or finding them empty afterwards
        // would prove nothing.
        Until(() => season.GetAllCachedLeaderboardRecords().Count == 1 && season.GetCachedLocalLeaderboardRecord() != null);

        server.Server.Advance(TimeSpan.FromDays(100));
        using var cable = new Cable(server.Server.Port);
        // Ben's device alone goes through the cable, so its connection can be cut while Anna's
        // stays up.
        var device = Register(NewName("Ben"), cable.Port);
        season.RequestLoadOrRefreshLeaderboardData();
        season.RequestRefreshLocalPlayerData();
        // The controller is kept across the change of season: it takes on the new id, and the
        // records of the ended season have to go.
        Until(() => season.GetControlledLeaderboardId() != ended && season.IsControllerInitializedAndReady());
        Assert.Empty(season.GetAllCachedLeaderboardRecords());
        Assert.Null(season.GetCachedLocalLeaderboardRecord());
        rankings = device.LeaderboardSystem!;
        Until(() => rankings.DoPastSeasonsExist);
        var past = rankings.GetLeaderboardController(ExpectedSeason.Previous, 0).Single()!;
        Assert.Equal(ended, past.GetControlledLeaderboardId());
        Assert.Equal(LeaderboardControllerInteractionResult.RequestNotSupportedForThisDepthLevel, past.RequestLoadOrRefreshFriendsRecords());

        Until(past.IsControllerInitializedAndReady);
        // Ben didn't play in that season. The rank awaited below can therefore come just from
        // Anna, who signs in at his device.
        Assert.Null(past.GetCachedLocalLeaderboardRecord());
        var authorization = device.AuthorizationSystem!;
        authorization.OnSignOut += () => authorization.SignIn(EmailOf(name), Password, "");
        authorization.OnEstablishConnection += LoseItOnce;
        // The cable goes back in when the past season reports a failed read, so the rank has to be
        // fetched after a failure and not on the first try.
        past.OnLeaderboardFriendsRecordsRefreshFailed += _ => cable.PlugIn();
        authorization.SignOut();
        Until(() => past.GetCachedLocalLeaderboardRecord()?.GetRank() == 1);

        void LoseItOnce()
        {
            // Taken off before the cable is pulled, so that the connection made after plugging in
            // isn't cut again.
            authorization.OnEstablishConnection -= LoseItOnce;
            cable.PullOut();
        }
    }
}
