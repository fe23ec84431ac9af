/*
 * Checks which objects hear pointer events and in which order. The nested Presses, Drags and Drops
 * components write the calls they get into one list, which Listen hands to them, so an assertion
 * can compare the order across several objects. Boxes are placed on the screen, and MoveTo, Press
 * and Release then act on what lies there; their effect is asserted straight after the call. The
 * tests about layers, masks and canvases read EventSystem.UnderPointer instead, where the foremost
 * hit comes first.
 */
using System.Numerics;

namespace Movra.Tests;

public class PointerTests : InterfaceTest
{
    readonly List<string> _lines = [];

    abstract class Listener : Component
    {
        public List<string> Lines { get; set; } = null!;
        /// <summary>
        /// The name of the owner comes first, so that one list can tell the events of nested
        /// objects apart.
        /// </summary>
        protected void Say(string what) => Lines.Add($"{Owner.Name} {what}");
    }

    sealed class Presses : Listener, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
    {
        public void OnPointerEnter(PointerEvent pointer) => Say("enter");
        public void OnPointerExit(PointerEvent pointer) => Say("exit");
        public void OnPointerDown(PointerEvent pointer) => Say("down");
        public void OnPointerUp(PointerEvent pointer) => Say("up");
        public void OnPointerClick(PointerEvent pointer) => Say("click");
    }

    sealed class Drags : Listener, IInitializeDrag, IBeginDrag, IDrag, IEndDrag
    {
        public bool AtOnce { get; set; }

        public void OnInitializePotentialDrag(PointerEvent pointer)
        {
            // Without the threshold a move of a single pixel begins the drag. The choice has to be
            // made here, before the pointer has moved.
            pointer.UseDragThreshold = !AtOnce;
            Say("may drag");
        }

        public void OnBeginDrag(PointerEvent pointer) => Say("begin");
        public void OnDrag(PointerEvent pointer) => Say("drag");
        public void OnEndDrag(PointerEvent pointer) => Say("end");
    }

    sealed class Drops : Listener, IDrop
    {
        /// <summary>
        /// Relies on Dragged being still set when the drop is told, which holds because the drop
        /// comes before the end of the drag.
        /// </summary>
        public void OnDrop(PointerEvent pointer) => Say($"takes {pointer.Dragged!.Name}");
    }

    /// <summary>
    /// The list is set in the callback of Add, before the test moves the pointer again; a listener
    /// without it would fail on its first event.
    /// </summary>
    void Listen<T>(SceneObject thing, Action<T>? setUp = null) where T : Listener, new() => thing.Add<T>(it =>
    {
        it.Lines = _lines;
        setUp?.Invoke(it);
    });

    /// <summary>What the player does during a slow change of scenes arrives in the frames after it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(8)]
    public void A_press_during_a_change_of_scenes_is_not_for_the_new_one(int frame)
    {
        Time.Scale = 0; // the game may stand still then
        MoveTo(200, 200);
        // The pad is there with no button down before the scenes change, so that Buttons = 1
        // further down is a fresh press and not the first state of a new pad.
        Player.Gamepads.Add(new GamepadState(0, "pad", default, default, 0, 0, Buttons: 0));
        Scenes.Register("First", () => { });
        Scenes.Register("Next", () => Listen<Presses>(Box("next", 100, 100, 300, 300, Ui.Screen("Next"))));
        Scenes.LoadAdditive("First");
        Frames(1);
        Scenes.Unload("First");
        Scenes.LoadAdditive("Next");
        // The press falls 0, 1 or 8 frames after the change was asked for, and has to be swallowed
        // in each case.
        Frames(frame);
        Player.Keys.Add(Key.Escape);
        Player.Gamepads[0] = Player.Gamepads[0] with { Buttons = 1 };
        Press();
        Assert.DoesNotContain(Controllers.All, controller => controller.Buttons.AnyWentDown);
        Release();
        // Gives the change time to finish. The box then hears that the pointer is over it, but
        // nothing of the earlier press or its release.
        Frames(15);
        Assert.Equal(["next enter"], _lines);
        // A press made after the change counts as usual, so the input is not blocked for good.
        Press();
        Release();
        Assert.Equal(["next enter", "next down", "next up", "next click"], _lines);
    }

    [Fact]
    public void Events_reach_the_nearest_handler_and_both_are_entered()
    {
        var outer = Box("outer", 100, 100, 300, 300);
        // Inner covers 150 to 250 on the screen and the picture fills it, so the pointer at 200
        // hits the picture. Neither has a listener yet, and the events climb to outer.
        var inner = Box("inner", 50, 50, 100, 100, outer);
        Listen<Presses>(outer);
        Box("picture", 0, 0, 100, 100, inner);
        MoveTo(200, 200);
        Press();
        Release();
        Assert.Equal(["outer enter", "outer down", "outer up", "outer click"], _lines);

        _lines.Clear();
        Listen<Presses>(inner);
        // 120 lies in outer but beside inner, so only inner is left, and entered again at 200.
        // Outer stays entered throughout and is left at 600, after inner: the exits run from the
        // inside outwards.
        MoveTo(120, 120);
        MoveTo(200, 200);
        MoveTo(600, 600);
        Assert.Equal(["inner exit", "inner enter", "inner exit", "outer exit"], _lines[^4..]);
    }

    [Fact]
    public void A_click_comes_also_after_a_drag_of_the_same_object()
    {
        var card = Box("card", 100, 100, 100, 100);
        Listen<Presses>(card);
        Listen<Drags>(card);
        MoveTo(110, 110);
        Press();
        // Two pixels stay below the threshold and add no line. The move to 150 then yields both
        // the begin and the first drag.
        MoveTo(112, 110);
        MoveTo(150, 150);
        Release();
        Assert.Equal(["card enter", "card down", "card may drag", "card begin", "card drag", "card up", "card click", "card end"], _lines);
    }

    [Fact]
    public void Moving_a_list_by_its_button_is_no_press_of_the_button()
    {
        var list = Box("list", 100, 100, 300, 300);
        var button = Box("button", 50, 50, 100, 100, list);
        // The button has no drag handler, so the list around it becomes the candidate for the drag
        // while the button keeps the press. When the list begins to move after one pixel, the
        // button hears its up first and gets no click; the release then ends the drag alone.
        Listen<Drags>(list, drags => drags.AtOnce = true);
        Listen<Presses>(button);
        MoveTo(200, 200);
        Press();
        MoveTo(201, 200);
        Release();
        Assert.Equal(["button enter", "button down", "list may drag", "button up", "list begin", "list drag", "list end"], _lines);
    }

    [Fact]
    public void What_is_dragged_is_dropped_on_what_lies_under_the_pointer()
    {
        var die = Box("die", 100, 100, 50, 50);
        Listen<Drags>(die);
        Listen<Drops>(Box("place", 300, 100, 100, 100));
        MoveTo(120, 120);
        Press();
        // The place covers 300 to 400 by 100 to 200, so (350, 150) lies inside it. The drop is
        // told to the place before the die hears the end, hence the last two lines in this order.
        MoveTo(350, 150);
        Release();
        Assert.Equal(["place takes die", "die end"], _lines[^2..]);
    }

    [Fact]
    public void What_is_hidden_in_the_hand_hears_that_it_was_let_go()
    {
        var card = Box("card", 100, 100, 50, 50);
        Listen<Drags>(card);
        MoveTo(120, 120);
        Press();
        MoveTo(350, 150);
        // The card is inactive when the button is released, yet must hear the end, or it could not
        // clear up what it began.
        card.SetActive(false);
        Release();
        Assert.Equal("card end", _lines[^1]);
    }

    [Fact]
    public void Groups_and_masks_let_the_pointer_through()
    {
        var behind = Box("behind", 0, 0, 400, 400);
        var window = Box("window", 0, 0, 200, 200);
        // The window itself lets the pointer through, so a hit inside it can only come from its
        // child.
        window.Get<Image>()!.CatchesPointer = false;
        window.Add<RectMask>();
        var inside = Box("inside", 0, 0, 400, 400, window);
        SceneObject? Hit(float x, float y)
        {
            MoveTo(x, y);
            // With nothing under the pointer the default hit has a null Thing, which the last
            // check of Hit relies on.
            return EventSystem.UnderPointer.FirstOrDefault().Thing;
        }

        Assert.Same(inside, Hit(100, 100));
        // Inside reaches to 400, but the mask of the window cuts it off at 200, so at 300 the box
        // behind is hit.
        Assert.Same(behind, Hit(300, 300));
        // The group sits on the window and takes its child out as well. The pointer is still over
        // the interface, because the box behind catches it.
        window.Add<CanvasGroup>().BlocksPointer = false;
        Assert.Same(behind, Hit(100, 100));
        Assert.True(EventSystem.IsPointerOverInterface);
        Assert.Null(Hit(800, 600));
        Assert.False(EventSystem.IsPointerOverInterface);
    }

    [Fact]
    public void A_canvas_on_another_follows_its_groups_and_goes_with_it()
    {
        var window = Box("window", 0, 0, 400, 400);
        var group = window.Add<CanvasGroup>();
        var list = Box("list", 0, 0, 200, 200, window);
        // Its own canvas gives the list its own sort order, but does not free it from the group of
        // the window or from the canvas of the screen above.
        list.Add<Canvas>(canvas => canvas.SortOrder = 1);
        MoveTo(100, 100);
        Assert.Same(list, EventSystem.UnderPointer[0].Thing);
        group.BlocksPointer = false;
        // The pointer does not move here, so a frame has to run before UnderPointer shows the
        // change.
        Frames(1);
        Assert.Empty(EventSystem.UnderPointer);

        group.BlocksPointer = true;
        Frames(1);
        Assert.Same(list, EventSystem.UnderPointer[0].Thing);
        Screen.Get<Canvas>()!.Enabled = false;
        Frames(1);
        Assert.Empty(EventSystem.UnderPointer);
    }

    sealed class Ball : IRayTarget
    {
        public SceneObject Thing = null!;

        public void Hit(Camera camera, Vector3 origin, Vector3 direction, List<PointerHit> hits)
        {
            // Distance along the ray to the point nearest to the centre, which needs a direction
            // of length 1. The ball has radius 0.5; from z = -10 towards a ball at the origin the
            // distance is 10.
            var distance = Vector3.Dot(Thing.Transform.Position - origin, direction);
            if (Vector3.Distance(origin + direction * distance, Thing.Transform.Position) < 0.5f)
                hits.Add(new PointerHit(Thing, origin + direction * distance, distance));
        }
    }

    [Fact]
    public void Things_of_the_world_take_their_turn_by_distance()
    {
        new SceneObject("camera").Add<Camera>().Transform.Position = new Vector3(0, 0, -10);
        var ball = new SceneObject("ball");
        Listen<Presses>(ball);
        Hits.RayTargets.Add(new Ball { Thing = ball });
        var card = new SceneObject("card", flat: true);
        card.Rect.SetSize(new Vector2(2, 2));
        card.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        card.Add<Image>();
        card.Transform.Position = new Vector3(0, 0, 3);

        // The middle of a window of 1280 by 720, so the ray runs straight along the z axis through
        // ball and card.
        MoveTo(640, 360);
        Press();
        Release();
        Assert.Equal(["ball enter", "ball down", "ball up", "ball click"], _lines);
        Assert.Equal([ball, card], EventSystem.UnderPointer.Select(hit => hit.Thing));

        // From the camera at -10 the card was 13 away, behind the ball at 10. Now it is 7 away and
        // comes first.
        card.Transform.Position = new Vector3(0, 0, -3);
        Frames(2);
        Assert.Equal([card, ball], EventSystem.UnderPointer.Select(hit => hit.Thing));
    }
}
