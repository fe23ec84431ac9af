using Movra.Runtime;

namespace Movra.Game;

public partial class PauseMenuController
{
    const float Width = 480, Main = 46, Other = 42;

    /// <param name="screen">A canvas over all others of the board.</param>
    public static PauseMenuController Build(SceneObject screen)
    {
        var place = Ui.Node(screen, "Pause menu");
        var menu = place.Add<PauseMenuController>();
        var window = Ui.Window(place, Texts.Game.Pause, Width);
        window.Rect.Place(1, 0.5f, -48, 0, Width, 0);
        Add("ic_continue", Texts.Core.Continue, menu.OnCloseClicked, PlateSet.Amber, Main);
        menu._repeatPhaseButton = Add("RepeatPhase", Texts.Game.RepeatPhase, menu.OnRepeatPhaseClicked, PlateSet.Paper, Main);
        Add("Rulebook", Texts.MainMenu.Rulebook, menu.OnRulebookClicked, PlateSet.Outline, Other);
        Add("Settings", Texts.MainMenu.Settings, menu.OnSettingsClicked, PlateSet.Outline, Other);
        Add("Feedback", Texts.MainMenu.Feedback, menu.OnFeedbackClicked, PlateSet.Outline, Other);
        Add("MainMenu", Texts.Game.MainMenu, menu.OnMainMenuClicked, PlateSet.Paper, Main);
        menu._view = window;
        window.SetActive(false);
        return menu;

        SceneObject Add(string sign, Text text, Action clicked, PlateSet plates, float height) =>
            Ui.Button(window, text, clicked, plates, sign, height).Owner;
    }
}
