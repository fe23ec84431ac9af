/*
 * Builds and fills one row of the ranking list, a button that carries place, portrait, name,
 * league and points. Build makes the parts and leaves the texts empty, so Show has to follow
 * before the row says anything. Show may run again on the same row, as it does when names arrive
 * later. The UserId it stores is what the window matches rows to records by.
 */
using System.Globalization;
using Movra.Online.Data.Leaderboards;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>A player's place in a season. The row leads to their card.</summary>
public sealed class SeasonRankingRow : Component
{
    const float Height = 50, PortraitSize = 38;

    Button _button = null!;
    PlayerPortrait _portrait = null!;
    Label _place = null!, _name = null!, _league = null!, _points = null!;

    public string UserId { get; private set; } = "";
    public bool IsOwn { get; private set; }

    public static SeasonRankingRow Build(SceneObject list, Action<SeasonRankingRow> clicked)
    {
        // The button holds a test on this variable while it is still null. The pattern gives false
        // then, and true as soon as Show has marked the row as the player's own.
        SeasonRankingRow row = null!;
        var button = Ui.Item<Button>(list, "Player", Height, isChosen: () => row is { IsOwn: true });
        var thing = button.Owner;
        var place = MenuLook.Bold(thing, "", 21, TextAlign.Right);
        place.Owner.Sized(width: 56);
        var portrait = PlayerPortrait.Build(thing, PortraitSize);
        var name = Ui.Text(thing, "", new TextStyle { Size = 20, Rich = false }).Shrinking(15);
        name.Owner.Growing();
        var league = Ui.Text(thing, "", 17, TextAlign.Right).Shrinking(13);
        league.Owner.Sized(width: 120);
        league.Colour = Colours.OffText;
        var points = MenuLook.Bold(thing, "", 21, TextAlign.Right);
        points.Owner.Sized(width: 76);
        row = thing.Add<SeasonRankingRow>(it =>
            (it._button, it._portrait, it._place, it._name, it._league, it._points) = (button, portrait, place, name, league, points));
        button.Clicked.Bind(() => clicked(row));
        return row;
    }

    public void Show(ILeaderboardRecord_core record, string name, Text league, bool isOwn)
    {
        (UserId, IsOwn) = (record.GetOwnerId(), isOwn);
        _portrait.Show(UserId);
        _place.Text = $"{record.GetRank()}.";
        _name.Text = PlayerText.Tidy(name, PlayerText.LongestName);
        _league.Words = league;
        _points.Text = record.GetScore().ToString(CultureInfo.CurrentCulture);
        _name.Colour = isOwn ? Colours.Light : Colours.Text;
        // The look of the button depends on IsOwn, so it is refreshed after that was set;
        // otherwise a row would keep its former look.
        _button.RefreshState(instant: true);
    }
}
