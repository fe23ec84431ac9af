using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public partial class PauseMenuWindow
{
    const float Width = 600, Continue = 52, Other = 46, Spacing = 24;

    /// <summary>Stands at the right, beside the fire. What a game hasn't got closes up.</summary>
    public static PauseMenuWindow Build() => Build<PauseMenuWindow>();

    /// <inheritdoc cref="Build()"/>
    public static T Build<T>() where T : PauseMenuWindow, new()
    {
        var place = new SceneObject("Pause", flat: true);
        place.Rect.Fill();
        var menu = place.Add<T>();
        var shade = Ui.Node(place, "Shade");
        shade.Add<Image>(image => image.Colour = Colours.Clear);
        (menu.background, menu.bakcgroundClickDetector) = (shade, shade.Add<UIOnClickEventDetector>());
        var panel = Ui.Node(place, "Panel");
        menu.mainWindowTransform = panel.Transform;
        var window = Ui.Window(panel, MenuLook.InCapitals(Texts.Game.Pause), Width);
        window.Rect.Place(1, 0.5f, -48, 0, Width, 0);

        menu.CancelButton = Ui.Button(window, Texts.Core.Continue, null, PlateSet.Amber, "ic_continue", Continue).Listed(Continue);
        var game = AddRow();
        menu.startAgainButton = Add(game, Texts.Core.StartAgain, "RepeatPhase", PlateSet.Paper);
        menu.lobbyButton = Add(game, Texts.Core.SavedGames, "Camp", PlateSet.Paper);
        menu.replayButton = Add(game, Texts.Core.WatchAgain, "Reveal", PlateSet.Paper);
        AddGap();
        var rules = AddRow();
        menu.rulebookButton = Add(rules, Texts.MainMenu.Rulebook, "Rulebook");
        menu.settingsButton = Add(rules, Texts.MainMenu.Settings, "Settings");
        var deeds = AddRow();
        menu.achievementsButton = Add(deeds, Texts.Core.Achievements, "Medal");
        menu.rankingButton = Add(deeds, Texts.Core.Leaderboard, "ic_seeresults");
        menu.feedbackButton = Add(AddRow(), Texts.MainMenu.Feedback, "Feedback");
        AddGap();
        var ways = AddRow();
        menu.mainMenuButton = Add(ways, Texts.Game.MainMenu, "MainMenu", PlateSet.Paper);
        menu.exitButton = Add(ways, Texts.Core.Exit, "Quit");
        Focus.AddTo(window);
        place.SetActive(false);
        return menu;

        SceneObject AddRow() => Ui.Row(window, spacing: Spacing);

        void AddGap() => Ui.Node(window, "Gap").Sized(height: 1);

        static Button Add(SceneObject row, Text text, [ContentName("art/UI/")] string sign, PlateSet? plates = null)
        {
            var button = Ui.Button<CustomInteractabilityButton_core>(row, text, null, plates ?? PlateSet.Outline, sign, Other);
            button.Owner.Growing();
            return button.Listed(Other);
        }
    }
}
