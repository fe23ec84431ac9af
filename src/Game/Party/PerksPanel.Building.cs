using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class PerksPanel
{
    /// <summary>The column of the party and the status bar stay in the light.</summary>
    const float Left = 300, Top = 56;

    SceneObject _view = null!, _row = null!, _chosen = null!;
    PerksPanelDetailsView _perksPanelDetailsView = null!;

    /// <param name="place">The row of signs fills it.</param>
    /// <param name="board">The texts open over it.</param>
    public static PerksPanel Build(SceneObject place, SceneObject board)
    {
        var background = Ui.Node(board, "Behind the effects");
        background.Rect.Fill(Left, 0, 0, Top);
        background.Add<Image>(image => image.Colour = Colours.Ink.Fade(0.55f));
        var details = PerksPanelDetailsView.Build(board);
        return place.Add<PerksPanel>(panel =>
        {
            panel._view = Ui.Node(place, "Effects").OnPlate("Panel");
            var meaning = TextTooltipTrigger.Build(panel._view, "", TooltipTriggerBase.Pivot.Right);
            meaning.OnShow = () => meaning.SetMessage(panel.Meaning);
            panel._row = Ui.Row(panel._view, "Signs", spacing: 12, new Padding(14, 0));
            panel._chosen = Ui.Plate(panel._view, "FrameChosen").Owner;
            panel._chosen.Rect.Fill(-2, -2, -2, -2);
            panel._perksPanelDetailsView = details;
            panel._backgroundFadeHelper = new FadeHelper(background.Add<CanvasGroup>(), background, AnimationConsts.ExtraViewFadeDuration);
            panel._view.Add<UIOnClickEventDetector>().OnClick += _ => panel.OnClick();
            background.Add<UIOnClickEventDetector>().OnClick += _ => panel.OnDetailsClick();
        });
    }
}
