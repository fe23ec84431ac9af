/*
 * Checks how a small window opens, closes and minimises, and how the backdrop behind a window
 * reacts to its height. The constructor builds one layer that holds the view, its close button and
 * its canvas group, with boxes as targets to grow to and shrink to, and notes each opened or
 * closed event in _told. Tests then alternate calls on the view with Frames, because animated
 * changes need frames to pass. The two backdrop tests leave that view alone and build a ground and
 * a window of their own.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Managers;

namespace Movra.Tests;

public class SmallWindowTests : InterfaceTest
{
    /// <summary>
    /// Each entry holds the event and whether the layer was active when it was raised, so the list
    /// shows order and timing together.
    /// </summary>
    readonly List<string> _told = [];
    readonly BaseMinimizedView _view;
    readonly CloseOrMinimizeButton _close;

    public SmallWindowTests()
    {
        (_view, _close) = Builders.Build(() =>
        {
            var layer = Ui.Node(Screen, "Layer");
            var close = Ui.Button(layer, "Close").Owner.Add<CloseOrMinimizeButton>(it => it.Button = it.Owner.Get<Button>()!);
            var view = layer.Add<BaseMinimizedView>(it =>
            {
                (it.overlayAnimatedLayout, it.closeButton, it.boundsManager) = (layer.Add<CanvasGroup>(), close, layer.Add<BoundsManager>());
                it.mainWindowAnimatedLayout = Box("Window", 0, 0, 400, 300, layer).Rect;
                it.openedWindowTargetAnimatedLayout = Box("Middle", 600, 300, 80, 120).Rect;
                // Closing and minimising share one target, so both end in the same corner.
                it.closedWindowTargetAnimatedLayout = it.minimisedWindowTargetAnimatedLayout = Box("Corner", 0, 0, 20, 20).Rect;
            });
            return (view, close);
        });
        _view.OnViewOpened += view => _told.Add($"opened {view.Owner.ActiveSelf}");
        _view.OnViewClosed += view => _told.Add($"closed {view.Owner.ActiveSelf}");
    }

    [Fact]
    public void It_grows_to_its_place_and_shrinks_to_its_corner()
    {
        _view.Open(animating: true);
        Frames(30);
        var window = _view.mainWindowAnimatedLayout!;
        Assert.Equal((1, 1280), (window.LocalScale.X, window.Width));
        // Middle starts at (600, 300) and measures 80 by 120, so its centre is (640, 360).
        Assert.Equal(new Vector3(640, 360, 0), window.ToWorld(0.5f, 0.5f));
        _view.Close(animating: true);
        Frames(5);
        // Five frames of 0.02 seconds are 0.1 of the 0.35 that a change takes, so the fade must be
        // under way.
        Assert.True(_view.IsViewAnimating && _view.overlayAnimatedLayout!.Alpha is > 0 and < 1);
        Frames(25);
        _view.Open(animating: false);
        _view.Minimise(animating: false);
        Frames(2);
        // An animated close reports while the layer is still active; a minimise without animation
        // reports when it is already off.
        Assert.Equal(["opened True", "closed True", "opened True", "closed False"], _told);
        Assert.Equal(0.25f, window.LocalScale.X);

        // Without a target to open to, the window must still leave its corner scale of 0.25 and
        // return to 1.
        _view.openedWindowTargetAnimatedLayout = null;
        _view.Open(animating: false);
        Assert.Equal(1, window.LocalScale.X);
    }

    [Fact]
    public void It_finds_its_place_in_a_game_that_is_resized_meanwhile()
    {
        _view.Open(animating: true);
        Frames(5);
        // The screen grows by half during the opening, so the centre moves from (640, 360) to
        // (960, 540).
        Devices.Graphics = new NoGraphics(1920, 1080);
        Frames(30);
        Assert.Equal(new Vector3(960, 540, 0), _view.mainWindowAnimatedLayout!.ToWorld(0.5f, 0.5f));
    }

    [Fact]
    public void A_window_that_is_hidden_while_it_closes_comes_back_closed()
    {
        _view.Open(animating: false);
        Frames(2);
        _view.Close(animating: true);
        Screen.SetActive(false);
        Frames(30);
        Screen.SetActive(true);
        // No frame runs after the screen returns, so the closed state must be there at once.
        Assert.Equal((0, false), (_view.overlayAnimatedLayout!.Alpha, _view.overlayAnimatedLayout.BlocksPointer));
    }

    [Fact]
    public void A_window_that_slept_until_it_was_needed_grows_like_any_other()
    {
        var view = Builders.Build(() =>
        {
            var layer = Ui.Node(Screen, "Sleeper");
            // Switched off before the view is added, so Open has to wake the layer and still
            // animate from the start.
            layer.SetActive(false);
            return layer.Add<BaseMinimizedView>(it => it.overlayAnimatedLayout = layer.Add<CanvasGroup>());
        });
        view.Open(animating: true);
        Frames(5);
        Assert.InRange(view.overlayAnimatedLayout!.Alpha, 0.1f, 0.9f);
    }

    [Fact]
    public void Its_button_says_whether_it_closes_or_shrinks()
    {
        _view.Open(animating: false);
        Frames(2);
        var asked = new List<bool>();
        _view.OnViewChangeStateRequested += view => asked.Add(view.requestedMinimise);
        _view.ClickOnCloseButton();
        _view.SetMinimizedIcon(true);
        _view.ClickOnCloseButton();
        Assert.Equal(CloseOrMinimizeButtonState.Minimize, _close.buttonState);
        Assert.Equal([false, true], asked);
    }

    [Fact]
    public void A_game_without_values_for_its_windows_has_the_usual_ones()
    {
        var ground = Box("Ground", 0, 0, 1280, 720);
        var window = Box("Window", 0, 0, 100, 700).Add<RectTransformHelper>();
        ground.Add<WindowBackground>(it => it.window = window);
        window.Rect.SetSize(Axis.Vertical, 100);
        Frames(1);
        Assert.False(ground.Get<Image>()!.Enabled);
    }

    /// <summary>
    /// Panels of 100 above and below leave 520 of 720. A height of 260, half of that, brings the
    /// backdrop and 200 does not.
    /// </summary>
    [Theory]
    [InlineData(260, true)]
    [InlineData(200, false)]
    public void A_window_that_leaves_little_room_has_a_backdrop(float height, bool isSeen)
    {
        var consts = Box("Consts", 0, 0, 1, 1).Add<ViewConsts>(it =>
            (it.UpperPanel, it.BottomPanel) = (Box("Above", 0, 0, 10, 100).Rect, Box("Below", 0, 0, 10, 100).Rect));
        Assert.Equal(0.35f, ViewConsts.WindowChangeStateAnimationDuration);
        var clicks = 0;
        var ground = Box("Ground", 0, 0, 1280, 720);
        ground.Add<Button>();
        var window = Box("Window", 0, 0, 100, 400).Add<RectTransformHelper>();
        var background = ground.Add<WindowBackground>(it => it.window = window);
        background.OnBackgroundClicked += _ => clicks++;
        window.Rect.SetSize(Axis.Vertical, height);
        Frames(1);
        Assert.Equal(isSeen, ground.Get<Image>()!.Enabled);
        EventSystem.Click(ground);
        background.Interactable = false;
        EventSystem.Click(ground);
        // The first click counts whether or not the backdrop is seen; the second falls on a
        // background that is not interactable.
        Assert.Equal(1, clicks);
        // ViewConsts is read statically, and the test above needs a game without one.
        consts.Owner.DestroyNow();
    }
}
