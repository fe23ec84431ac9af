using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Everything that can lie over a screen until it is answered.</summary>
static class PopUps
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Pop-ups", 620);
        var said = Ui.Text(window, "Nothing answered yet.", align: TextAlign.Centre);
        Add("Quit the game?", () => PopUpWindowWithMessage_core.ShowExitGameConfirmPopUp(isSure => said.Text = $"Sure: {isSure}"));
        Add("A notice", PopUpWindowWithMessage_core.ShowNotAvailableInTutorial);
        Add("Three at once", () =>
        {
            PopUpWindowWithMessage_core.ShowDiagnosticDataInfoPopUp();
            PopUpWindowWithMessage_core.ShowControllerDisconnected(0);
            PopUpWindowWithMessage_core.ShowNotFeatureImpelementedPopUp();
        });
        Add("A question", () => InputPopUpWindow_core.Instance.Show(ContentType.Standard, "Name", (isSure, text) =>
            said.Text = isSure ? $"You are {text}." : "No answer.", "Who sits there by the fire?"));
        Add("Loading", () =>
        {
            LoadingPopUpWindow_core.Instance!.Show();
            Routines.After(2, LoadingPopUpWindow_core.Instance.Close);
        });

        void Add(string name, Action show) => Ui.Button(window, name, show);
    }
}
