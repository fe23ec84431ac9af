/*
 * Shows a player's standing in a season: rank, points, games and share of victories, or a notice
 * if there is no record. Build stacks the figures by calling Add, which keeps the next free height
 * in _bottom, so a caller can append more of its own afterwards. Show switches between figures and
 * notice and fills in the numbers. The static methods turn a season or a score into a name and
 * need no instance.
 */
using System.Globalization;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Leaderboards;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>How a season goes for the player: their place, large, and what led there.</summary>
public sealed class SeasonFigures : Component
{
    const float Step = 40;

    /// <summary>
    /// Where the next figure goes. Built at top 136 it starts at 274, the three figures take 274,
    /// 314 and 354, and one more would stand at 394.
    /// </summary>
    float _bottom;
    SceneObject rankedInformationPanelHolder = null!, youHaventPlayedInSeasonYetHolder = null!;
    Label rankingNumber = null!, pointsNumber = null!, gamesFinished = null!, victoriesNumber = null!;

    public static SeasonFigures Build(SceneObject panel, float top)
    {
        const float edge = 14, inner = UserListPanelBase_core.Width - 2 * edge;
        var place = Ui.Node(panel, "Season's figures");
        var figures = Ui.Node(place, "Figures");
        return place.Add<SeasonFigures>(it =>
        {
            (it.rankedInformationPanelHolder, it._bottom) = (figures, top + 138);
            it.rankingNumber = MenuLook.Bold(figures, "", 84, TextAlign.Centre, 1).At(edge, top, inner, 96);
            Ui.Text(figures, Texts.Lobby.YourPlace, 18, TextAlign.Centre).Shrinking(14).At(edge, top + 90, inner, 26);
            it.pointsNumber = it.Add(Texts.Lobby.Points);
            it.gamesFinished = it.Add(Texts.Lobby.Games);
            it.victoriesNumber = it.Add(Texts.Lobby.Won);
            it.youHaventPlayedInSeasonYetHolder =
                Ui.Nothing(place, "ic_seeresults", Texts.Lobby.NotPlayedThisSeason).At(edge, top + 24, inner, 200);
        });
    }

    /// <summary>One more figure below the others.</summary>
    public Label Add(Text name)
    {
        // Added below the figures' holder, so it is hidden together with them when there is no
        // record. The caller keeps the label and fills it, as Show doesn't know it.
        var figure = Figure(rankedInformationPanelHolder, name, _bottom);
        _bottom += Step;
        return figure;
    }

    /// <summary>A name, and at the right what belongs to it.</summary>
    public static Label Figure(SceneObject panel, Text name, float top)
    {
        // The name runs from 34 to 164, the value from 170 to 270, which leaves 34 free at either
        // side of a width of 304.
        Ui.Text(panel, name, 20).Shrinking(14).At(34, top, 130, 34);
        return MenuLook.Bold(panel, "", 23, TextAlign.Right).At(UserListPanelBase_core.Width - 134, top, 100, 34);
    }

    /// <param name="record">Nothing for somebody who hasn't played yet.</param>
    public void Show(ILeaderboardRecord_core? record)
    {
        // Exactly one of the two is visible, so a record that arrives later replaces the notice.
        rankedInformationPanelHolder.SetActive(record != null);
        youHaventPlayedInSeasonYetHolder.SetActive(record == null);
        if (record == null)
            return;
        rankingNumber.Text = $"{record.GetRank()}";
        pointsNumber.Text = record.GetScore().ToString(CultureInfo.CurrentCulture);
        // Statistics are optional in a record. Rank and points are set before this, so they show
        // without them.
        if (record.GetCustomData()?.PlayerSeasonalStatistics is not { } statistics)
            return;
        gamesFinished.Text = $"{statistics.GamesFinished}";
        victoriesNumber.Text = $"{ShareOfVictories(statistics)}%";
    }

    /// <returns>Empty for a season without one.</returns>
    public static string NameOf(ILeaderboardData_core data)
    {
        // The year is that of the start in UTC, whatever the player's time zone. It replaces {0}
        // in the season's text, and a text without that mark stays as it is.
        var year = DateTimeOffset.FromUnixTimeMilliseconds(data.GetStartDate()).Year;
        return Localize(data.GetSeasonLKey()).Replace("{0}", $"{year}");
    }

    /// <returns>Empty for points that no league begins below.</returns>
    public static Text LeagueOf(ILeaderboardController_core season, float points) => new(new League(
        season.GetSeasonLeaguesDefinitions().Values.Where(league => league.MinScore <= points).MaxBy(league => league.MinScore)?.LeagueNameLKey));

    /// <summary>The server may know names that this version has no text for.</summary>
    static string Localize(string? key) =>
        string.IsNullOrEmpty(key) ? "" : LanguageManager.KeyExists(key) ? LanguageManager.GetLocalized(key) : key;

    /// <summary>
    /// Abandoned games count as played: 7 won of 18 finished and 2 abandoned give 700 / 20 = 35,
    /// though the games figure shows 18. Halves go to the even number, so 1 of 8 is 12. No games
    /// give 0 instead of a division by zero.
    /// </summary>
    static int ShareOfVictories(IPlayerSeasonalStatistics_core statistics)
    {
        var games = statistics.GamesFinished + statistics.GamesAbandoned;
        return games <= 0 ? 0 : (int)Math.Round(100m * statistics.GamesWon / games);
    }

    /// <summary>
    /// Looks the name up at each ToString, not once when LeagueOf runs. LeagueOf picks the highest
    /// MinScore not above the points: with 0, 100 and 200, a score of 150 falls to 100. If none
    /// fits, the key is null and the name empty.
    /// </summary>
    sealed record League(string? Key)
    {
        public override string ToString() => Localize(Key);
    }
}
