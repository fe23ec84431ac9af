using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game;

// Below the party at the left edge. Graveyard, watch, runes and camp lie as the direction buttons lead.
public partial class NavigationPanel
{
    const float Left = 7, Bottom = 14, Height = 40, Gap = 4;
    const float OuterWidth = 114, InnerWidth = 94, PartyWidth = 69;
    const float PanelWidth = 298, WordMargin = 8;
    internal const float PanelHeight = 112;

    public static NavigationPanel Build(SceneObject parent)
    {
        var place = Ui.Node(parent, "Ways to other places");
        place.Rect.Place(0, 0, 0, 0, PanelWidth, PanelHeight);
        var panel = Ui.Node(place, "Panel");
        panel.Rect.Place(0, 0, 0, 0, PanelWidth, PanelHeight);
        return place.Add<NavigationPanel>(it =>
        {
            it._panel = panel;
            it._panelVissiblePosition = Marker("Visible", 0);
            it._panelOffScreenPosition = Marker("Off screen", -PanelHeight - 10);
            it._regularBackground = Ground("Regular ground", PanelWidth);
            it._shortBackground = Ground("Short ground", Left + OuterWidth + Gap + InnerWidth + Left, Height + Gap);
            it._shortBackground.SetActive(false);
            it._toggleGroup = panel.Add<ToggleGroup>();
            it.AddWay(WorldPositionType.Graveyard, Texts.Game.Graveyard, "Graveyard", column: 0, row: 1);
            it.AddWay(WorldPositionType.Watch, Texts.Game.Watch, "Watch", column: 1, row: 1);
            it.AddWay(WorldPositionType.Runes, Texts.Game.Runes, "Runes", column: 0, row: 0);
            it.AddWay(WorldPositionType.Camp, Texts.Game.Camp, "Camp", column: 1, row: 0);
            it.AddParty();
        });

        SceneObject Marker(string name, float y)
        {
            var marker = Ui.Node(place, name);
            marker.Rect.Place(0, 0, 0, y, 0, 0);
            return marker;
        }

        SceneObject Ground(string name, float width, float bottom = 0)
        {
            var ground = Ui.Plate(panel, "Panel").Owner;
            ground.Name = name;
            ground.Rect.Place(0, 0, 0, bottom, width, PanelHeight - bottom);
            return ground;
        }
    }

    void AddWay(WorldPositionType position, Text text, string sign, int column, int row)
    {
        var toggle = Ui.Choice(_panel, text, _toggleGroup, height: Height, sign: sign);
        toggle.Rect.Place(0, 0, column == 0 ? Left : Left + OuterWidth + Gap, Bottom + row * (Height + Gap),
            column == 0 ? OuterWidth : InnerWidth, Height);
        // A sign has some room around it already, a word has none.
        var content = toggle.Owner.Get<HorizontalGroup>()!;
        content.Padding = content.Padding with { Right = WordMargin };
        _worldPositionToggles.Add(new(toggle, position));
        AddSigns(toggle, position);
    }

    void AddParty()
    {
        var toggle = Ui.Choice(_panel, Texts.Game.Party, _toggleGroup, height: Height, sign: "HeroesView", upright: true);
        toggle.Rect.Place(0, 0, Left + OuterWidth + InnerWidth + 2 * Gap, Bottom, PartyWidth, 2 * Height + Gap);
        var content = toggle.Owner.Get<VerticalGroup>()!;
        content.Padding = content.Padding with { Left = WordMargin, Right = WordMargin };
        _worldPositionToggles.Add(new(toggle, WorldPositionType.HeroesView));
        AddSigns(toggle, WorldPositionType.HeroesView);
    }

    /// <summary>Which key and which button lead there depends on where the player is.</summary>
    void AddSigns(Toggle way, WorldPositionType position) => _signs[position] = (KeyCap.Build(way.Owner, ActionType.INVALID, height: 1),
        GamepadButtonIcon.Build(way.Owner, ActionType.NavigationUp, alwaysVisible: true, size: 24, hasKey: false, height: 1));
}
