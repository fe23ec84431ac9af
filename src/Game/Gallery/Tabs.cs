using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Every kind of tabs. The shoulder buttons of a gamepad, Q and E turn the pages of the nights.</summary>
static class Tabs
{
    static readonly string[] Nights = ["First", "Second", "Third", "Fourth", "Last"];
    static readonly string[] Games = ["Yours", "Anybody's", "Long over"];

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Tabs", 920);
        var header = HeaderWithMoreTabs.Build(window, "The road", "The camp", "The watch");

        var games = TabsListView.Build(window, ["Your games", "Open games", "Ended games"]);
        var nights = TabsListView.Build(window, Nights.Select(night => (Text)night), withFlames: true);
        nights.Owner.Add<Pages>();
        var page = Ui.Text(window, "Nobody has come yet.", align: TextAlign.Centre);
        games.OnTabChaged += id => page.Text = $"{Games[id]}.";
        nights.OnTabChaged += id => page.Text = $"{Nights[id]} night.";

        (string Sign, Text Name)[] places = [("Camp", "Camp"), ("Map", "Map"), ("Graveyard", "Graveyard"), ("Runes", "Runes"), ("Horde", "Horde")];
        var signs = TabHorizontalListWithExpandingButtons_core.Build(window, 190, places, id => page.Text = $"{places[id].Name}.");

        Steps.On(stage)
            .Do("the watch", () => header.SetTabActiveByTabID(2))
            .Do("open games", () => games.ClickOnTab(1))
            .Until("they are listed", () => page.Text == "Anybody's.")
            .Do("the night before the first", () => nights.onControllerButtonDown(ActionType.PrevTab))
            .Until("it is the last", () => page.Text == "Last night.")
            .Do("the graveyard", () => EventSystem.Click(signs.toggles[2].Owner))
            .Until("it says so", () => page.Text == "Graveyard.");
    }

    /// <summary>Passes the buttons on, as a window does with its own tabs.</summary>
    sealed class Pages : Component
    {
        static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

        protected override void OnEnabled() => Manager.OnButtonDown += Turn;

        protected override void OnDisabled()
        {
            if (RewiredMovraInputManager.IsInputManagerInstanceActive)
                Manager.OnButtonDown -= Turn;
        }

        void Turn(ActionType action, int controllerId) => Owner.Get<TabsListView>()!.onControllerButtonDown(action);
    }
}
