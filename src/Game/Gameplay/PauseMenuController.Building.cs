using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game;

public partial class PauseMenuController
{
    const float Width = 480, Main = 50, Other = 44, Gap = 4;

    /// <param name="screen">A canvas over all others of the board.</param>
    public static PauseMenuController Build(SceneObject screen)
    {
        var place = Ui.Node(screen, "Pause menu");
        var menu = place.Add<PauseMenuController>();
        menu._ground = Ui.Node(place, "Ground");
        menu._ground.Add<Image>(image => image.Colour = Colours.Clear);
        menu._ground.SetActive(false);
        var window = Ui.Window(place, MenuLook.InCapitals(Texts.Game.Pause), Width);
        window.Rect.Place(1, 0.5f, -48, 0, Width, 0);
        Add("ic_continue", Texts.Core.Continue, menu.OnCloseClicked, PlateSet.Amber, ActionType.Back, Main);
        menu._repeatPhaseButton = Add("RepeatPhase", Texts.Game.RepeatPhase, menu.OnRepeatPhaseClicked, PlateSet.Paper);
        menu._repeatPhaseLabel = menu._repeatPhaseButton.GetInChildren<Label>(inactive: true)!;
        AddGap();
        Add("Rulebook", Texts.MainMenu.Rulebook, menu.OnRulebookClicked, PlateSet.Outline, ActionType.NavigationLeft);
        Add("Settings", Texts.MainMenu.Settings, menu.OnSettingsClicked, PlateSet.Outline, ActionType.NavigationRight);
        Add("Feedback", Texts.MainMenu.Feedback, menu.OnFeedbackClicked, PlateSet.Outline, ActionType.NavigationDown);
        AddGap();
        Add("MainMenu", Texts.Game.MainMenu, menu.OnMainMenuClicked, PlateSet.Paper, ActionType.Next);
        menu._view = window;
        window.SetActive(false);
        return menu;

        SceneObject Add(string sign, Text text, Action clicked, PlateSet plates, ActionType? shortcut = null, float height = Other) =>
            Ui.Button(window, text, clicked, plates, sign, height).Listed(height, shortcut).Owner;

        void AddGap() => Ui.Node(window, "Gap").Sized(height: Gap);
    }
}
