/*
 * Shows the ranking of one season at a time and reads more of it while the player scrolls.
 * OnEnabled lists the seasons, LookAt listens to one of them, and Open empties the list and starts
 * a routine that asks for the first records. Answers come back as events of the season: OnPageRead
 * and OnFriendsRead pass them to ShowRows, then ask for display names and fill the rows again.
 * _pagesOnTheirWay ties requests to answers, so each request for pages has to go through Await.
 * StopListening undoes what LookAt attached, when the season changes or the window closes.
 */
using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews.Online.SecondArchitecture;
using Movra.Online;
using Movra.Online.Data.Leaderboards;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>Everybody's place in this season and in those before: the best, the players around the own place, and friends.</summary>
public sealed partial class SeasonRankingWindow : MultiplayerWindowTemplate_core
{
    /// <summary>
    /// The numbers behind these names place the tabs from left to right, so their order here is the
    /// order on the screen.
    /// </summary>
    enum Part { Best, AroundPlayer, Friends }

    /// <summary>
    /// The best are asked for from the score MostPoints on, so it must not be lower than a score
    /// that somebody can reach.
    /// </summary>
    const int PageSize = 30, MostPoints = 1_000_000_000;

    /// <summary>How near to an end of the list the next places are asked for.</summary>
    const float NearTheEnd = 400;

    /// <summary>Seconds until what couldn't be read is asked for again.</summary>
    const float Patience = 4;

    readonly List<SeasonRankingRow> _rows = [];
    /// <summary>
    /// What the rows show, sorted by rank. ShowRowsAgain pairs it with _rows by position, so
    /// ShowRows has to change both together.
    /// </summary>
    List<ILeaderboardRecord_core> _places = [];

    /// <summary>What players call themselves, by id.</summary>
    readonly Dictionary<string, string> _names = [];

    /// <summary>The current one first.</summary>
    List<ILeaderboardController_core> _seasons = [];
    /// <summary>
    /// Null while no season is listened to. LookAt sets it together with the handlers and
    /// StopListening clears it with them.
    /// </summary>
    ILeaderboardController_core? _season;
    Part _part;
    Routine? _opening;

    /// <summary>Where the last page that was asked for goes on; nowhere for the first one.</summary>
    LoadingRecordsCourse _course;
    /// <summary>
    /// Requests for pages that were answered with Ok and have neither arrived nor failed yet.
    /// </summary>
    int _pagesOnTheirWay;
    double _patientUntil;
    bool _isAtTheTop, _isAtTheEnd;

    ILeaderboardSystem_core Leaderboards => systemsProvider!.LeaderboardSystem!;
    IUsersSystem_core Users => systemsProvider!.UsersSystem!;
    string OwnId => systemsProvider!.AuthorizationSystem!.UserID;

    /// <summary>A card that lies over the window closes first.</summary>
    public override void OnBackButtonClicked()
    {
        if (_card.IsVisible)
            _card.OnBackClicked();
        else
            base.OnBackButtonClicked();
    }

    public override void RefreshSelectables() => Focus.AddTo(Owner);

    public override SelectableComponent? DefaultSelectableComponent => _tabs[_part].Owner.Get<SelectableComponent>();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        FollowSession();
        // Attached before the request, so that its answer isn't missed; what is cached fills the
        // panel until then.
        Leaderboards.OnPlayersLifetimeLeaderboardStatsRefreshed += ShowAllSeasons;
        Leaderboards.RequestRefreshLifetimeLeaderboardStatsForPlayersOfIds([OwnId]);
        ShowAllSeasons(Leaderboards.GetCachedLifetimeLeaderboardStatsForPlayersOfIds([OwnId]));
        // Closing has cleared _season too, so ListSeasons looks at the current season afresh and
        // opens the part chosen last.
        _seasons = [];
        ListSeasons();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _card.CloseAtOnce();
        Leaderboards.OnPlayersLifetimeLeaderboardStatsRefreshed -= ShowAllSeasons;
        StopListening();
    }

    protected override void OnUpdate()
    {
        // The check below runs in each frame until a past season is in the list. The count is then
        // above 1 and the seasons aren't listed again before the window is next opened.
        base.OnUpdate();
        // Past seasons come later than this one.
        if (Leaderboards.DoPastSeasonsExist && _seasons.Count == 1)
            ListSeasons();
        GoOnReading();
    }

    /// <summary>Whoever was reading goes on where they were.</summary>
    protected override void OnConnectionReestablished()
    {
        base.OnConnectionReestablished();
        // Rows that are there stay and are read again in place, which keeps the scroll position.
        // An empty list and the friends are opened anew.
        if (_rows.Count > 0 && _part != Part.Friends)
            Await(LoadingRecordsCourse.Invalid, _season!.RequestRefreshAllCachedRecords());
        else
            Open(_part);
    }

    // ------------------------------------------------------------------------------------------------------------- seasons

    void ListSeasons()
    {
        // The range of depths is read lazily and ends at the first depth without a controller.
        // With two past seasons, depths 0 and 1 give one, depth 2 gives null, and the list holds
        // three seasons.
        _seasons = [.. new[] { Reader(ExpectedSeason.Current, 0) }.Concat(Enumerable.Range(0, int.MaxValue)
            .Select(depth => Reader(ExpectedSeason.Previous, depth)).TakeWhile(season => season != null)).OfType<ILeaderboardController_core>()];
        // When past seasons are added later, the player stays with the season already looked at,
        // and its rows aren't read again.
        if (_season == null || !_seasons.Contains(_season))
            LookAt(_seasons[0]);
        ShowSeasons();

        ILeaderboardController_core? Reader(ExpectedSeason season, int depth) => Leaderboards.GetLeaderboardController(season, depth)[0];
    }

    void LookAt(ILeaderboardController_core season)
    {
        // Has to come first: it detaches the handlers from the former season, whose answers would
        // otherwise land among the rows of the new one.
        StopListening();
        _season = season;
        season.OnLeaderboardRecordsRefreshed += OnPageRead;
        season.OnLeaderboardRecordsRefreshFailed += OnPageFailed;
        season.OnLeaderboardFriendsRecordsRefreshed += OnFriendsRead;
        season.OnLeaderboardFriendsRecordsRefreshFailed += OnFriendsFailed;
        season.OnLeaderboardLocalPlayerRecordRefreshed += ShowPlayer;
        season.OnLeaderboardDataRefreshed += OnSeasonKnown;
        season.OnControllerInitialized += ShowRowsAgain;
        // The cached record, which may be null, is shown at once; the request below brings a newer
        // one through ShowPlayer.
        ShowPlayer(season.GetCachedLocalLeaderboardRecord());
        season.RequestRefreshLocalPlayerData();
        Open(_part);
    }

    void StopListening()
    {
        // Without a season nothing is attached, so a second call does nothing. Each handler that
        // LookAt attaches needs its counterpart below.
        if (_season is not { } season)
            return;
        (_season, _pagesOnTheirWay) = (null, 0);
        season.OnLeaderboardRecordsRefreshed -= OnPageRead;
        season.OnLeaderboardRecordsRefreshFailed -= OnPageFailed;
        season.OnLeaderboardFriendsRecordsRefreshed -= OnFriendsRead;
        season.OnLeaderboardFriendsRecordsRefreshFailed -= OnFriendsFailed;
        season.OnLeaderboardLocalPlayerRecordRefreshed -= ShowPlayer;
        season.OnLeaderboardDataRefreshed -= OnSeasonKnown;
        season.OnControllerInitialized -= ShowRowsAgain;
    }

    /// <summary>It may be the next one.</summary>
    void OnSeasonKnown(ILeaderboardData_core data)
    {
        ShowSeasons();
        // Rows with another leaderboard's id belong to the season before, so the list is read from
        // its beginning.
        if (_places.Exists(place => place.GetLeaderboardId() != _season!.GetControlledLeaderboardId()))
            Open(_part);
    }

    void ShowSeasons()
    {
        // Needs at least one season, as names[0] is read below. A season whose data hasn't come
        // has an empty name until OnSeasonKnown runs.
        var names = _seasons.ConvertAll(season => season.GetCachedLeaderboardData() is { } data ? SeasonFigures.NameOf(data) : "");
        (_seasonName.Text, _seasonChoice.Options) = (names[0], names.ConvertAll(name => (Text)name));
        // A notification would call LookAt, which would drop the rows and read the same season
        // again.
        _seasonChoice.SetValueWithoutNotify(_seasons.IndexOf(_season!));
        _seasonName.Owner.SetActive(_seasons.Count == 1);
        _seasonChoice.Owner.SetActive(_seasons.Count > 1);
    }

    void ShowPlayer(ILeaderboardRecord_core? record)
    {
        // Null means that the player has no record in this season. The league is then left empty
        // and the tab for the places around the player is off.
        _figures.Show(record);
        _league.Words = record == null ? "" : SeasonFigures.LeagueOf(_season!, record.GetScore());
        _tabs[Part.AroundPlayer].Interactable = record != null;
    }

    void ShowAllSeasons(Dictionary<string, ILifetimePlayerRankedStatistics_core> players)
    {
        // Players without statistics, or without a best rank, don't get the block for all seasons.
        // A missing value turns into an empty text, not an error.
        var statistics = players.GetValueOrDefault(OwnId);
        _allSeasons.SetActive(statistics?.GetBestRank() != null);
        _bestPlace.Text = $"{statistics?.GetBestRank()?.GetValue()}";
        _mostPoints.Text = $"{statistics?.GetBestScore()?.GetValue()}";
    }

    // ------------------------------------------------------------------------------------------------------------- pages

    void Open(Part part)
    {
        _part = part;
        ShowRows([]);
        // ShowRows has just hidden the waiting sign and, having no rows, shown one of the notices.
        // These three lines turn that round, so they must come after it.
        _waiting.SetActive(true);
        _nobody.SetActive(false);
        _noFriend.SetActive(false);
        BeginReading(after: 0);
    }

    void BeginReading(float after)
    {
        // Stops the former routine, so that quick changes of tab lead to one request, for the part
        // opened last.
        _opening?.Stop();
        _opening = Run(AskOnceTheSeasonIsKnown());

        IEnumerator AskOnceTheSeasonIsKnown()
        {
            yield return Wait.RealSeconds(after);
            // Asking needs the season's id. Records that are on their way while the count is 0
            // weren't asked for here and would be taken for the answer to the new request, so they
            // are waited for. With requests of its own under way the window needn't wait, because
            // the count tells their pages apart.
            yield return Wait.Until(() =>
                _season!.GetControlledLeaderboardId() != "" && (_pagesOnTheirWay > 0 || !_season.AreRecordsOnTheirWay()));
            // The part is read after the wait. Around the player the records start from the own
            // score, with 30 / 2 = 15 as the last argument; without an own record the best are
            // read instead.
            if (_part == Part.Friends)
                AskForFriends();
            else if (_part == Part.AroundPlayer && _season!.GetCachedLocalLeaderboardRecord() is { } own)
                Await(LoadingRecordsCourse.Invalid, _season.RequestLoadOrRefreshRecordsFromScore((int)own.GetScore(), PageSize, PageSize / 2));
            else
                Await(LoadingRecordsCourse.Invalid, _season!.RequestLoadOrRefreshRecordsFromScore(MostPoints, PageSize, 0));
        }
    }

    /// <summary>Those of a past season were read with it.</summary>
    void AskForFriends()
    {
        // When the season can't be asked for friends separately, the cached ones are shown at
        // once. Otherwise they come through the event.
        if (_season!.RequestLoadOrRefreshFriendsRecords() == LeaderboardControllerInteractionResult.RequestNotSupportedForThisDepthLevel)
            OnFriendsRead(_season.GetCachedLeaderboardRecordsOfFriends());
    }

    /// <summary>
    /// The request was already made as the argument of this call. An answer other than Ok isn't
    /// counted, since GoOnReading and BeginReading would else wait for a page that doesn't come.
    /// </summary>
    void Await(LoadingRecordsCourse course, LeaderboardControllerInteractionResult answer)
    {
        _course = course;
        if (answer == LeaderboardControllerInteractionResult.Ok)
            _pagesOnTheirWay++;
    }

    /// <summary>The list grows where the player comes near to its end.</summary>
    void GoOnReading()
    {
        // One request at a time, and none during the pause after a failure. An empty list is left
        // to BeginReading.
        if (_part == Part.Friends || _rows.Count == 0 || _pagesOnTheirWay > 0 || Time.RealNow < _patientUntil)
            return;
        // The content moves up as the player scrolls, so its Y is what lies above the view. With a
        // content of 3000, a view of 700 and a Y of 2000, 3000 - 700 - 2000 = 300 remain below;
        // that is under 400, so the next page is asked for.
        var above = _list.Content.AnchoredPosition.Y;
        if (!_isAtTheEnd && _list.Content.Height - _list.Rect.Height - above < NearTheEnd)
            Await(LoadingRecordsCourse.Next, _season!.RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse.Next, PageSize));
        else if (!_isAtTheTop && above < NearTheEnd)
            Await(LoadingRecordsCourse.Previous, _season!.RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse.Previous, PageSize));
    }

    /// <summary>
    /// Pages come in the order in which they were asked for, first those from before the window was closed; only the last one is still of
    /// interest.
    /// </summary>
    void OnPageRead(Dictionary<int, ILeaderboardRecord_core> page, (int First, int Last) range)
    {
        // A count of 0 means that nobody here waits for this page. Otherwise it is counted down
        // even while friends are shown, so the count stays right. With two on their way, the first
        // takes it to 1 and is passed over, and the second takes it to 0 and is shown.
        if (_pagesOnTheirWay == 0 || --_pagesOnTheirWay > 0 || _part == Part.Friends)
            return;
        var places = _season!.GetAllCachedLeaderboardRecords();
        // A page with fewer than 30 records was the last. One read upwards says nothing about the
        // lower end, so the flag is left as it is.
        if (_course != LoadingRecordsCourse.Previous)
            _isAtTheEnd = page.Count < PageSize;
        _isAtTheTop = places.ContainsKey(1);
        // Many may have as many points as the player, who then stands further down.
        if (_part == Part.AroundPlayer && _course != LoadingRecordsCourse.Previous && !_isAtTheEnd
            && _season.GetCachedLocalLeaderboardRecord()?.GetRank() - range.Last is > 0 and var missing)
        {
            // If the player has rank 95 and the page ends at 60, 35 are missing and 65 are asked
            // for, which reaches a page beyond the player. Nothing is shown until they come.
            // Without an own record the difference is null and the test fails.
            Await(LoadingRecordsCourse.Next, _season.RequestLoadOrRefreshAdditionalRecords(LoadingRecordsCourse.Next, missing + PageSize));
            return;
        }
        ShowRows(places.Values);
        AskForNames();
    }

    void OnPageFailed(string error)
    {
        // The pause holds for GoOnReading. While there are no rows that does nothing, so the first
        // page is asked for again through BeginReading, once the last request has failed.
        _patientUntil = Time.RealNow + Patience;
        if (_pagesOnTheirWay > 0 && --_pagesOnTheirWay == 0 && _rows.Count == 0 && _part != Part.Friends)
            BeginReading(Patience);
    }

    void OnFriendsRead(Dictionary<string, ILeaderboardRecord_core> friends)
    {
        if (_part != Part.Friends)
            return;
        // The own record is added so that the player can compare; ShowRows sorts it in by rank.
        ShowRows(friends.Values.Concat(_season!.GetCachedLocalLeaderboardRecord() is { } own ? [own] : []));
        AskForNames();
    }

    void OnFriendsFailed(string error)
    {
        if (_part == Part.Friends)
            BeginReading(Patience);
    }

    // ------------------------------------------------------------------------------------------------------------- rows

    /// <summary>Whoever reads goes on at the same row when others come before it.</summary>
    void ShowRows(IEnumerable<ILeaderboardRecord_core> places)
    {
        _places = [.. places.OrderBy(place => place.GetRank())];
        var content = _list.Content;
        // The first row serves as a mark. If 30 rows of 50 with gaps of 5 come before it, it moves
        // down by 30 * 55 = 1650, and the content is moved up by as much. If the row is gone, the
        // position stays.
        var kept = _rows.FirstOrDefault();
        var before = kept?.Rect.AnchoredPosition.Y ?? 0;
        _rows.Match(_places, (row, place) => row.UserId == place.GetOwnerId(), () => SeasonRankingRow.Build(content.Owner, OpenCard), ShowRow);
        // The new positions are read right below, so the layout can't wait for its usual turn.
        Layout.RebuildNow(content);
        content.AnchoredPosition = _rows.Count == 0 ? default
            : kept == null ? BeginningOfList()
            : content.AnchoredPosition + new Vector2(0, _rows.Contains(kept) ? before - kept.Rect.AnchoredPosition.Y : 0);
        _waiting.SetActive(false);
        _nobody.SetActive(_rows.Count == 0 && _part != Part.Friends);
        _noFriend.SetActive(_rows.Count == 0 && _part == Part.Friends);
        RefreshSelectables();
    }

    void ShowRow(SeasonRankingRow row, ILeaderboardRecord_core place)
    {
        // Until the display name has been read, the name in the record stands in.
        var name = _names.GetValueOrDefault(place.GetOwnerId()) ?? place.GetUsername();
        row.Show(place, name, SeasonFigures.LeagueOf(_season!, place.GetScore()), place.GetOwnerId() == OwnId);
    }

    void ShowRowsAgain()
    {
        // Relies on rows and places being in the same order, as ShowRows leaves them.
        foreach (var (row, place) in _rows.Zip(_places))
            ShowRow(row, place);
    }

    /// <summary>The own place stands in the middle when the player looks for it.</summary>
    Vector2 BeginningOfList()
    {
        if (_part != Part.AroundPlayer || _rows.Find(row => row.IsOwn) is not { } own)
            return default;
        // Puts the top edge of the own row at half the height of the view. At a Y of -1675 in a
        // view of 700 that is 1675 - 350 = 1325. The clamp keeps the list from scrolling past its
        // ends, and the inner Max keeps the upper limit from falling below 0, where Clamp would
        // throw.
        var top = -own.Rect.AnchoredPosition.Y - _list.Rect.Height / 2;
        return new Vector2(0, Math.Clamp(top, 0, Math.Max(0, _list.Content.Height - _list.Rect.Height)));
    }

    /// <summary>The ranking knows players by the names of their accounts.</summary>
    void AskForNames() => Users.RequestInfoAboutUsersOfId([.. _places.Select(place => place.GetOwnerId())], users =>
    {
        // Names are kept even if the window was closed meanwhile; the rows are touched only while
        // it is open.
        foreach (var user in users)
            _names[user.GetUserID()] = user.GetDisplayName();
        if (this.Exists() && IsActiveAndEnabled)
            ShowRowsAgain();
    });

    /// <summary>Whoever closes it stands at the row again.</summary>
    void OpenCard(SeasonRankingRow row)
    {
        SetLastSelectableComponent(row.Owner.Get<SelectableComponent>());
        Users.RequestInfoAboutUsersOfId([row.UserId], users =>
        {
            if (this.Exists() && IsActiveAndEnabled)
                _card.ShowCentered(users[0]);
        });
    }
}
