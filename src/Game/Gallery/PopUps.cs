/*
 * Offers a button for each kind of pop-up and writes the answers into one text. The steps then
 * play through three questions asked at once and a loading window that is closed as soon as it is
 * shown. They read the same text to see whether each question got its own answer, so its exact
 * wording matters to them.
 */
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
        Add("Three at once", AskThrice);
        Add("A question", () => InputPopUpWindow_core.Instance.Show(ContentType.Standard, "Name", (isSure, text) =>
            said.Text = isSure ? $"You are {text}." : "No answer.", "Who sits there by the fire?"));
        Add("Loading", () =>
        {
            LoadingPopUpWindow_core.Instance!.Show();
            // The method is bound to the window that is there now, not to whatever Instance gives
            // when the delay is over.
            Routines.After(2, LoadingPopUpWindow_core.Instance.Close);
        });

        Steps.On(stage)
            .Do("ask three questions", AskThrice)
            .Until("the first is there", () => IsAsked("First"))
            .Do("yes", () => Answer(isSure: true))
            .Until("the second is there", () => IsAsked("Second"))
            .Do("no", () => Answer(isSure: false))
            .Until("the third is there", () => IsAsked("Third"))
            .Do("yes", () => Answer(isSure: true))
            .Until("each has its answer", () => said.Text == "First: True. Second: False. Third: True. " && !PopUpWindow.IsAnyPopupInstanceVisible())
            .Do("load for no time", () =>
            {
                // Nothing happens between showing and closing; the next step waits until no pop-up
                // is left over from it.
                LoadingPopUpWindow_core.Instance!.Show();
                LoadingPopUpWindow_core.Instance.Close();
            })
            .Until("nothing is left", () => !PopUpWindow.IsAnyPopupInstanceVisible());

        void AskThrice()
        {
            // Answers are appended, so older ones must go first. Yes, no, yes then gives "First:
            // True. Second: False. Third: True. ", with the space at the end that the step
            // compares too.
            said.Text = "";
            foreach (var name in (string[])["First", "Second", "Third"])
                PopUpWindowWithMessage_core.Instance.Show($"{name}: shall we go on?", isSure => said.Text += $"{name}: {isSure}. ");
        }

        // A message that is closing doesn't count, though it may still be seen; otherwise the next
        // answer could go to the question before. The name is enough to tell them apart, as each
        // text begins with it.
        static bool IsAsked(string name) => PopUpWindowWithMessage_core.Instance is { IsVisbile: true, IsClosing: false } message
            && message.MessageLabel!.Text.StartsWith(name, StringComparison.Ordinal);

        static void Answer(bool isSure)
        {
            if (isSure)
                PopUpWindowWithMessage_core.Instance.OnConfirmButtonClicked();
            else
                PopUpWindowWithMessage_core.Instance.OnCancelButtonClicked();
        }

        void Add(string name, Action show) => Ui.Button(window, name, show);
    }
}
