using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Shows the clearing with buttons that lead the camera about and a slider for the fire.</summary>
static class OnTheBoard
{
    const float PanelWidth = 220, ButtonHeight = 34;

    /// <summary>Returns the panel, for more buttons. The camera begins at the first view.</summary>
    public static SceneObject Build(SceneObject stage, params BoardView[] views)
    {
        NightCamp.Build();
        Find<BoardViews>().Show(views[0]);
        var panel = Ui.Column(stage, "Views", spacing: 7, new Padding(18)).OnPlate("Panel").Fitted(horizontal: Fit.Unconstrained);
        panel.Rect.Place(1, 1, -12, -12, PanelWidth, 0);
        foreach (var view in views)
            AddButton(panel, view.ToString(), () => Find<BoardViews>().Show(view));
        Ui.Slider(panel, 0, Firewood.MAX_LEVEL, Firewood.DEFAULT_LEVEL, level => Find<Campfire>().SetFirewood((int)level),
            wholeNumbers: true);
        return panel;
    }

    public static void AddButton(SceneObject panel, string text, Action clicked) => Ui.Button(panel, text, clicked, height: ButtonHeight);

    /// <summary>A part of the clearing, also while it is being built.</summary>
    public static T Find<T>() where T : class => Scenes.FindAll<T>(inactive: true)[0];
}
