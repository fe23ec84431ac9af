using System.Numerics;
using Movra.Runtime;

namespace Movra.Game;

public partial class PauseMenuController
{
    const float Width = 480, Height = 44, Margin = 28, Gap = 4;

    /// <param name="screen">A canvas over all others of the board.</param>
    public static PauseMenuController Build(SceneObject screen)
    {
        var place = Ui.Node(screen, "Pause menu");
        var menu = place.Add<PauseMenuController>();
        var window = Ui.Window(place, Texts.Game.Pause, Width);
        window.Rect.Place(1, 0.5f, -48, 0, Width, 0);
        Add("ic_continue", Texts.Core.Continue, menu.OnCloseClicked, PlateSet.Amber);
        menu._repeatPhaseButton = Add("RepeatPhase", Texts.Game.RepeatPhase, menu.OnRepeatPhaseClicked, PlateSet.Paper);
        AddGap();
        Add("Rulebook", Texts.MainMenu.Rulebook, menu.OnRulebookClicked, PlateSet.Outline);
        Add("Settings", Texts.MainMenu.Settings, menu.OnSettingsClicked, PlateSet.Outline);
        AddGap();
        Add("MainMenu", Texts.Game.MainMenu, menu.OnMainMenuClicked, PlateSet.Paper);
        menu._view = window;
        window.SetActive(false);
        return menu;

        // Signs stand in one line, words in another.
        SceneObject Add(string sign, Text text, Action clicked, PlateSet plates)
        {
            var button = Ui.Button(window, text, clicked, plates, sign, Height).Owner;
            var row = button.Get<HorizontalGroup>()!;
            (row.Alignment, row.Padding, row.Spacing) = (new Vector2(0, 0.5f), new Padding(Margin, 0), Margin);
            return button;
        }

        void AddGap() => Ui.Node(window, "Gap").Sized(height: Gap);
    }
}
