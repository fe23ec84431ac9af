/*
 * Builds the controls of the ranking window: the player's panel on the left, three tabs above a
 * scrolling list, and the notices that lie over it. Fill wires the tabs to Open and the season
 * dropdown to LookAt, and the rest of the class fills the controls it leaves in the fields. Name
 * and dropdown share one place, as do the waiting sign and the notices, so the other half decides
 * which of them is visible.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

public sealed partial class SeasonRankingWindow
{
    Dropdown _seasonChoice = null!;
    Label _seasonName = null!, _league = null!, _bestPlace = null!, _mostPoints = null!;
    SceneObject _waiting = null!, _nobody = null!, _noFriend = null!, _allSeasons = null!;
    SeasonFigures _figures = null!;
    ScrollView _list = null!;
    Dictionary<Part, Toggle> _tabs = null!;
    UserDetailsPanel_core _card = null!;

    public static SeasonRankingWindow Build(SceneObject stage)
    {
        var window = Fireside.Wide(stage, Texts.Core.Leaderboard);
        return window.Add<SeasonRankingWindow>(it => it.Fill(window));
    }

    void Fill(SceneObject window)
    {
        // Three tabs and two gaps fill the width of the list. Were it 900, a tab would be (900 -
        // 24) / 3 = 292 wide and the tabs would begin 0, 304 and 608 from the left.
        const float tab = 46, gap = 12, left = WideWindow.ListLeft, width = WideWindow.ListWidth, tabWidth = (width - 2 * gap) / 3,
            listTop = WideWindow.Top + tab + 14;
        FillPlayer(Ui.Plate(window, "Panel").Owner.At(WideWindow.Left, WideWindow.Top, UserListPanelBase_core.Width, WideWindow.PanelHeight));

        var group = window.Add<ToggleGroup>();
        _tabs = new()
        {
            [Part.Best] = AddTab(Texts.Lobby.TheBest, Part.Best), [Part.AroundPlayer] = AddTab(Texts.Lobby.AroundYou, Part.AroundPlayer),
            [Part.Friends] = AddTab(Texts.Core.Friends, Part.Friends),
        };
        var place = Ui.Node(window, "Places").At(left, listTop, width, WideWindow.Footer - listTop - 18);
        _list = Ui.ScrollView(place);
        _list.Content.Owner.Get<VerticalGroup>()!.Spacing = 5;
        (_nobody, _noFriend) = (AddNotice(Texts.Lobby.NobodyHasPlayed), AddNotice(Texts.Lobby.NoFriendHasPlayed));
        _waiting = Ui.Waiting(place, 90);
        _waiting.Rect.Place(0.5f, 0.5f, 0, 0, 90, 90);

        backButton = MenuLook.BackButton(window, WideWindow.Left, WideWindow.Footer, 210, WideWindow.FooterHeight);
        ConnectionNotice.Build(window).At(WideWindow.Left + 230, WideWindow.Footer, 540, WideWindow.FooterHeight);
        _card = UserDetailsPanel_core.Build<PlayerCard>(window, free: 0);

        Toggle AddTab(Text name, Part part)
        {
            var toggle = Ui.Choice(window, name, group, isOn: part == Part.Best, tab)
                .At(left + (int)part * (tabWidth + gap), WideWindow.Top, tabWidth, tab);
            // Bound after the toggle got its first state, so building opens nothing; Open needs
            // the list and notices that are made further down. The tab that goes off is ignored,
            // since the one that goes on does the work.
            toggle.ValueChanged.Bind(isOn =>
            {
                if (isOn)
                    Open(part);
            });
            return toggle;
        }

        SceneObject AddNotice(Text text)
        {
            var notice = Ui.Nothing(place, "ic_seeresults", text);
            notice.Rect.Fill(0, 60, 0, 60);
            notice.SetActive(false);
            return notice;
        }
    }

    /// <summary>How the player stands in the chosen season, and below it the best of all.</summary>
    void FillPlayer(SceneObject panel)
    {
        const float edge = 14, inner = UserListPanelBase_core.Width - 2 * edge, best = 364;
        _seasonName = MenuLook.Bold(panel, "", 23, TextAlign.Centre).At(edge, edge, inner, 44);
        // The dropdown hands over an index into _seasons, so its options must keep the order of
        // that list, as ShowSeasons does.
        _seasonChoice = Ui.Dropdown(panel, [], changed: season => LookAt(_seasons[season])).At(edge, edge, inner, 44);
        _figures = SeasonFigures.Build(panel, top: 58);
        _league = _figures.Add(Texts.Lobby.League);
        // Heading and both figures hang on one node, so that ShowAllSeasons can hide them
        // together.
        _allSeasons = Ui.Node(panel, "All seasons");
        Ui.Heading(_allSeasons, Texts.Lobby.AllSeasons, 18).Shrinking(14).At(34, best, inner - 40, 28);
        _bestPlace = SeasonFigures.Figure(_allSeasons, Texts.Lobby.BestPlace, best + 28);
        _mostPoints = SeasonFigures.Figure(_allSeasons, Texts.Lobby.MostPoints, best + 64);
    }
}
