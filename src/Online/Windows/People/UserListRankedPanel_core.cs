/*
 * Adds two things to the people panel: a section of opponents ranked near the player, and a second
 * tab with the season's figures. Both live off the current season's leaderboard controller, whose
 * events are heard while the panel is enabled. RequestUsers extends the base requests by the
 * season's data, the player's record and, after a wait, the records around the player. Those
 * records carry ids, so a second request fetches the users before the section is filled. Without a
 * controller the panel still works as a list of friends and last seen.
 */
using System.Collections;
using Movra.Logic;
using Movra.Online;
using Movra.Online.Data.Leaderboards;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;

/// <summary>The people beside the lobby, with those who are as good as the player. Behind a second tab: how the season goes.</summary>
public class UserListRankedPanel_core : UserListPanelBase_core
{
    const int OpponentsLimit = 50;

    /// <summary>Seconds until the opponents are asked for even if nobody has told yet which season it is.</summary>
    const float SeasonPatience = 5;

    SceneObject playersHolder = null!, leaderboardHolder = null!;
    Label seasonNameText = null!, usernameText = null!;
    SeasonFigures _figures = null!;
    Button rankingButton = null!;

    /// <summary>
    /// Looked up at each use and may be null, so callers check it first.
    /// </summary>
    ILeaderboardController_core? currentSeasonData =>
        systemsProvider.LeaderboardSystem!.GetLeaderboardController(ExpectedSeason.Current, rangeDepth: -1)[0];

    public static T Build<T>(SceneObject window, float x, float y, float height, UserDetailsPanel_core card)
        where T : UserListRankedPanel_core, new()
    {
        // Two tabs share the inner width: (276 - 10) / 2 = 133 each. The second begins at 157 and
        // ends at 290, 14 before the panel's edge.
        const float half = (Inner - Gap) / 2;
        var panel = Ui.Plate(window, "Panel").Owner.At(x, y, Width, height);
        var (players, season) = (Ui.Node(panel, "Players"), Ui.Node(panel, "Season"));
        // Has to agree with the players' tab, which starts chosen. From then on each tab's
        // ValueChanged switches its own node.
        season.SetActive(false);
        var group = panel.Add<ToggleGroup>();
        Ui.Choice(panel, Texts.Core.Players, group, isOn: true, ControlHeight).At(Edge, Edge, half, ControlHeight).ValueChanged.Bind(players.SetActive);
        Ui.Choice(panel, Texts.Lobby.Season, group, height: ControlHeight).At(Edge + half + Gap, Edge, half, ControlHeight)
            .ValueChanged.Bind(season.SetActive);
        return panel.Add<T>(it =>
        {
            (it.userDetailsPanel, it.playersHolder, it.leaderboardHolder) = (card, players, season);
            // The tabs take the first row, so the players' part begins at 14 + 42 + 10 = 66 and
            // its list at 118.
            it.BuildPlayers(players, Edge + ControlHeight + Gap, height, (ListType.FRIENDS, Texts.Core.Friends),
                (ListType.OPPONENTS, Texts.Lobby.NearYou), (ListType.LAST_SEEN, Texts.Core.MetPlayers));
            it.BuildSeason(season, height);
        });
    }

    protected override void OnEnabled()
    {
        // The base class calls the overridden RequestUsers, so the season is asked for along with
        // the people.
        base.OnEnabled();
        usernameText.Text = systemsProvider.AuthorizationSystem!.GetLocalUsername();
        var ranking = Owner.GetInParents<MainMenuWindowTemplate_core>()?.mainMenuNavigator?.leaderboardWindow;
        // Where no main menu with a ranking window stands above this panel, the button would lead
        // nowhere and is hidden.
        rankingButton.Owner.SetActive(ranking.Exists());
        if (currentSeasonData is not { } season)
            return;
        season.OnLeaderboardRecordsAroundUserReceived += OnLeaderboardRecordsAroundUserReceived;
        season.OnLeaderboardDataRefreshed += CurrentSeasonData_OnLeaderboardDataRefreshed;
        season.OnLeaderboardLocalPlayerRecordRefreshed += updateRankedInformationPanel;
        season.OnLeaderboardLocalPlayerRecordRefreshFailed += OnLeaderboardLocalPlayerRecordRefreshFailed;
        if (season.GetCachedLeaderboardData() is { } data)
            CurrentSeasonData_OnLeaderboardDataRefreshed(data);
        // A null record is fine here: the figures then say that the player hasn't played yet.
        updateRankedInformationPanel(season.GetCachedLocalLeaderboardRecord());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (currentSeasonData is not { } season)
            return;
        season.OnLeaderboardRecordsAroundUserReceived -= OnLeaderboardRecordsAroundUserReceived;
        season.OnLeaderboardDataRefreshed -= CurrentSeasonData_OnLeaderboardDataRefreshed;
        season.OnLeaderboardLocalPlayerRecordRefreshed -= updateRankedInformationPanel;
        season.OnLeaderboardLocalPlayerRecordRefreshFailed -= OnLeaderboardLocalPlayerRecordRefreshFailed;
    }

    protected override void RequestUsers()
    {
        base.RequestUsers();
        if (currentSeasonData is not { } season)
            return;
        season.RequestLoadOrRefreshLeaderboardData();
        season.RequestRefreshLocalPlayerData();
        // Runs as a coroutine, because the season's id may not be known yet at this point.
        Run(requestLoadRecordsAroundUserOfId(season, systemsProvider.AuthorizationSystem!.UserID));
    }

    static IEnumerator requestLoadRecordsAroundUserOfId(ILeaderboardController_core season, string userId)
    {
        // Real time sets the limit. Started at 100, the request goes out as soon as the id is
        // there, or else shortly after 105.
        var latest = Time.RealNow + SeasonPatience;
        yield return Wait.Until(() => season.GetControlledLeaderboardId() != "" || Time.RealNow > latest);
        season.RequestLoadRecordsAroundUserOfId(userId, OpponentsLimit);
    }

    void OnLeaderboardRecordsAroundUserReceived(string targetUserId, Dictionary<int, ILeaderboardRecord_core> records)
    {
        var own = systemsProvider.AuthorizationSystem!.UserID;
        // The event also tells of records asked for around other users, which don't belong in this
        // list.
        if (targetUserId != own)
            return;
        // Sorted by the dictionary's key, as a dictionary promises no order. Keys 12, 10 and 11
        // with B, A and the player give A, B.
        var opponents = records.OrderBy(record => record.Key).Select(record => record.Value.GetOwnerId()).Where(id => id != own).ToList();
        // With nobody to ask about, the section is emptied directly, which hides its heading too.
        if (opponents.Count == 0)
            updateUserList([], ListType.OPPONENTS);
        else
            usersSystem.RequestInfoAboutUsersOfId(opponents, users =>
            {
                // The answer may come after the panel was closed or destroyed, when its rows must
                // not be touched.
                if (this.Exists() && IsActiveAndEnabled)
                    updateUserList(users, ListType.OPPONENTS);
            });
    }

    // ------------------------------------------------------------------------------------------------------------- the season

    void CurrentSeasonData_OnLeaderboardDataRefreshed(ILeaderboardData_core data)
    {
        // An empty name leaves the label as it was.
        if (SeasonFigures.NameOf(data) is { Length: > 0 } name)
            seasonNameText.Text = name;
    }

    protected virtual void updateRankedInformationPanel(ILeaderboardRecord_core? record) => _figures.Show(record);

    void OnLeaderboardLocalPlayerRecordRefreshFailed(string error)
    {
        DebugLogger_core.Log($"Couldn't refresh local player record for current season. Error: {error}");
        // Falls back to the cached record, or to the sign for no games if there is none.
        updateRankedInformationPanel(currentSeasonData?.GetCachedLocalLeaderboardRecord());
    }

    /// <summary>
    /// Somebody who isn't signed in is led to the sign-in window instead. Without a navigator the
    /// click does nothing.
    /// </summary>
    protected virtual void onRankingButtonClicked()
    {
        var window = Owner.GetInParents<MainMenuWindowTemplate_core>();
        var navigator = window?.mainMenuNavigator;
        var isSignedIn = systemsProvider.AuthorizationSystem!.IsConnectedAndSignedIn;
        navigator?.switchToWindow(isSignedIn ? navigator.leaderboardWindow : navigator.signInWindow, window, null);
    }

    void BuildSeason(SceneObject panel, float height)
    {
        seasonNameText = MenuLook.Bold(panel, "", 23, TextAlign.Centre).At(Edge, 74, Inner, 34);
        usernameText = Ui.Text(panel, "", new TextStyle { Size = 19, Alignment = TextAlign.Centre, Rich = false }).Shrinking(14).At(Edge, 106, Inner, 28);
        _figures = SeasonFigures.Build(panel, top: 136);
        // A height of 44 placed 58 above the bottom leaves the usual edge of 14 below it.
        rankingButton = Ui.Button(panel, Texts.Core.Leaderboard, onRankingButtonClicked, sign: "ic_seeresults", height: 44)
            .At(Edge, height - 58, Inner, 44);
    }
}
