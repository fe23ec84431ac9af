using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Windows of which one is open at a time. The one that is needed makes room for another and comes back.</summary>
static class WindowsInTurn
{
    public static void Build(SceneObject stage)
    {
        stage.Add<ViewConsts>();
        var said = Ui.Text(stage, "The rules make the map small. It comes back when they are closed.", align: TextAlign.Centre);
        said.Rect.Fill(0, 1, 1, 1, 0, -60, 0, 20);
        var (map, openMap) = AddWindow("The map", x: -190, "Two days to the river, if the bridge still stands.", lines: 1);
        var (rules, openRules) = AddWindow("The rules", x: 190, "A fire that nobody feeds goes out.", lines: 9);
        var manager = stage.Add<ViewControllersManager_core>(it =>
        {
            it.viewControllers.AddRange([map, rules]);
            it.GetViewControllerThatShouldBeActiveNow = () => map;
        });
        manager.OnOpenHelpWindowRequested += rule => said.Text = rule;

        Steps.On(stage)
            .Do("open the map", () => EventSystem.Submit(openMap.Owner))
            .Until("it is there", () => IsSeen(map))
            .Do("open the rules", () => EventSystem.Submit(openRules.Owner))
            .Until("the map has made room", () => IsSeen(rules) && map.State == ViewState.MINIMISED && !map.view!.Owner.ActiveSelf)
            .Do("close the rules", () => rules.view!.ClickOnCloseButton())
            .Until("the map is back", () => IsSeen(map) && rules.State == ViewState.CLOSED)
            .Do("put the map aside", () => map.view!.ClickOnCloseButton())
            .Until("nothing is open", () => !map.view!.Owner.ActiveSelf && !rules.view!.Owner.ActiveSelf);

        (ViewController Window, Button Open) AddWindow(string name, float x, string line, int lines)
        {
            var layer = Ui.Node(stage, name);
            var ground = Ui.Node(layer, "Ground");
            ground.Add<Image>(image => image.Colour = Colours.Ink.Fade(0.7f));
            ground.Add<Button>(button => button.Transition = Transition.None);
            ground.Add<SelectableComponentUI>(node => node.IgnoreOnAutomaticTransitions = true);

            var window = Ui.Window(layer, name, 560);
            Ui.Text(window, string.Join('\n', Enumerable.Repeat(line, lines)), align: TextAlign.Centre);
            var buttons = Ui.Row(window, spacing: 40);
            var help = Ui.Button<ButtonWithGraphicsContent>(buttons, "Help", plates: PlateSet.Outline);
            help.Owner.Growing();
            var close = Ui.Button(buttons, "", plates: PlateSet.Paper, sign: "Close");
            var focus = close.Owner.Add<SelectableComponentUI>();
            var closing = close.Owner.Add<CloseOrMinimizeButton>(it => (it.Button, it.closeIcon, it.minimizeIcon) =
                (close, close.Owner.Find("Close"), Ui.Sign(close.Owner, "Minimise", Colours.Ink, 28).Owner));

            var open = Ui.Button(stage, name);
            open.Rect.Place(0.5f, 0, x, 64, 300, 48);
            open.Transform.SetAsFirstSibling();
            var middle = Ui.Node(stage, "Middle");
            middle.Rect.Place(0.5f, 0.5f, 0, 20, 0, 0);
            var background = ground.Add<WindowBackground>(it => it.window = window.Add<RectTransformHelper>());
            var view = layer.Add<BaseMinimizedView>(it =>
            {
                (it.overlayAnimatedLayout, it.mainWindowAnimatedLayout) = (layer.Add<CanvasGroup>(), window.Rect);
                (it.closeButton, it.helpButton, it.windowBackground) = (closing, help, background);
                it.openedWindowTargetAnimatedLayout = middle.Rect;
                it.closedWindowTargetAnimatedLayout = it.minimisedWindowTargetAnimatedLayout = open.Rect;
            });
            var controller = Ui.Node(stage, $"{name}, driven").Add<MultipleViewsWindowController_core>(it =>
                (it.view, it.defaultSelectable, it.viewSpecificRuleLocalizationKey) = (view, focus, $"{name}: one window is open at a time."));
            open.Clicked.Add(() => controller.RequestOpening(animating: true));
            return (controller, open);
        }
    }

    static bool IsSeen(ViewController window) => window.State == ViewState.OPENED && window.view!.overlayAnimatedLayout!.Alpha == 1;
}
