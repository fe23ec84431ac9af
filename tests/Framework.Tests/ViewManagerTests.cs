/*
 * Exercises the window manager with two windows on one screen, Map and Rules, and a list of the
 * events that it raises. RequestOpening, RequestClosing and RequestMinimising bring in its rules
 * on which window yields and which returns. Open, Minimise and Close act on a single window
 * without animation, and the tests step a frame after them.
 */
using Movra.ControllersAndViews;

namespace Movra.Tests;

public class ViewManagerTests : FocusTest
{
    readonly ViewControllersManager_core _manager;
    readonly Window _map, _rules;
    readonly List<string> _told = [];

    public ViewManagerTests()
    {
        (_map, _rules) = (AddWindow("Map"), AddWindow("Rules"));
        // The callback fills the list while the manager is being added, so both windows must be
        // built before it.
        _manager = new SceneObject("Windows", Screen).Add<ViewControllersManager_core>(it => it.viewControllers.AddRange([_map, _rules]));
        _manager.OnViewControllerOpenedRequested += window => _told.Add($"{window.Owner.Name} opened");
        _manager.OnViewControllerMinimiseRequested += window => _told.Add($"{window.Owner.Name} aside");
    }

    [Fact]
    public void Only_one_window_is_open()
    {
        _map.RequestOpening(true);
        _rules.RequestOpening(true);
        Assert.Equal((ViewState.CLOSED, ViewState.OPENED), (_map.State, _rules.State));
        Assert.Same(_rules, _manager.CurrentActiveViewController);
        // The open window is put aside before the new one is announced, and it ends as CLOSED
        // because no callback names it as wanted.
        Assert.Equal(["Map opened", "Map aside", "Rules opened"], _told);
    }

    [Fact]
    public void The_window_that_the_game_wants_comes_back()
    {
        // Naming the map as wanted makes it yield as MINIMISED instead of CLOSED, and reopen once
        // the rules close.
        _manager.GetViewControllerThatShouldBeActiveNow = () => _map;
        _map.RequestOpening(true);
        _rules.RequestOpening(true);
        Assert.Equal(ViewState.MINIMISED, _map.State);
        _rules.RequestClosing(true);
        Assert.Equal((ViewState.OPENED, ViewState.CLOSED), (_map.State, _rules.State));
    }

    [Fact]
    public void A_window_that_the_player_put_aside_stays_there()
    {
        _manager.GetViewControllerThatShouldBeActiveNow = () => _map;
        _map.RequestOpening(true);
        // Here the map is minimised by its own request before the rules open, so it must not
        // reopen, though the callback still names it.
        _map.RequestMinimising(true);
        _rules.RequestOpening(true);
        _rules.RequestClosing(true);
        Assert.Equal(ViewState.MINIMISED, _map.State);
    }

    [Fact]
    public void A_window_that_falls_asleep_when_it_is_small_still_tells_so()
    {
        var told = 0;
        _map.OnClosed += _ => told++;
        _map.Open(animating: false);
        Frames(1);
        _map.Minimise(forceMinimised: false, animating: false);
        Frames(1);
        Assert.Equal((1, false), (told, _map.Owner.ActiveSelf));
    }

    [Fact]
    public void The_focus_returns_from_a_window_to_where_it_was()
    {
        var opener = Node("opener", 0, 0);
        _map.defaultSelectable = Node("inside", 300, 0);
        _map.defaultSelectable.Transform.SetParent(_map.Transform, keepWorld: true);
        opener.Enter(NavigationDirection.UP, true);
        // The second pass shows that the way back still works after it has been used once.
        for (var time = 0; time < 2; time++)
        {
            _map.RequestOpening(true);
            Assert.Same(_map.defaultSelectable, Focused);
            _map.RequestClosing(true);
            Assert.Same(opener, Focused);
        }
    }

    [Fact]
    public void The_way_does_not_lead_into_a_closed_window_that_stays_awake()
    {
        var opener = Node("opener", 0, 0);
        // The node lies to the right of the opener and its closed window stays active, so a search
        // by position alone would reach it.
        Node("inside", 300, 0).Transform.SetParent(_map.Transform, keepWorld: true);
        (_map.view!.overlayAnimatedLayout, _map.view.deactivateObject) = (_map.Owner.Add<CanvasGroup>(), false);
        Screen.Add<SelectableComponentContainer>();
        _map.Open(animating: false);
        Frames(1);
        _map.Close(animating: false);
        Frames(1);
        opener.Enter(NavigationDirection.UP, true);
        Push(Key.Right);
        Assert.Same(opener, Focused);
    }

    [Fact]
    public void A_window_that_is_gone_is_passed_over()
    {
        // The map comes first in the manager's list, so the lookup by type has to skip the
        // destroyed entry to reach the rules.
        _map.Owner.Destroy();
        Frames(1);
        _manager.CloseAllWindows();
        Assert.False(_manager.CheckIfAllViewControllersAreNotNull());
        Assert.Same(_rules, _manager.GetControllerOfType<Window>());
    }

    Window AddWindow(string name) => Builders.Build(() =>
    {
        var thing = Ui.Node(Screen, name);
        thing.Add<BaseMinimizedView>();
        return thing.Add<Window>();
    });

    sealed class Window : ViewController
    {
        public override void Refresh(bool animating) { }
    }
}
