/*
 * Checks dragging of interface elements, which show a copy in the hand, and of solid things, which
 * pass their drag on to listeners. Draggable and Ball build the things; Drag grabs one at its
 * middle and moves once, leaving the button down, so a test has to end the drag itself. Copies
 * carry a Held, by which the tests find and count them. The time scale is zero throughout, so
 * whatever moves here must not depend on scaled time.
 */
using System.Numerics;
using Movra.ControllersAndViews;

namespace Movra.Tests;

public class DragTests : InterfaceTest
{
    sealed class Held : Component, IDraggableUIElementView_core
    {
        /// <summary>
        /// Holds the last number handed to the copy, which is how a test sees how many things have
        /// been gathered.
        /// </summary>
        public int Count { get; private set; }
        public void RefreshDraggable(int count) => Count = count;
    }

    /// <summary>Writes down what it hears.</summary>
    sealed class Table : Component, IInitializeDrag, IBeginDrag, IDrag, IEndDrag
    {
        public List<string> Heard { get; } = [];
        public void OnInitializePotentialDrag(PointerEvent pointer) => Heard.Add("press");
        public void OnBeginDrag(PointerEvent pointer) => Heard.Add("begin");
        public void OnDrag(PointerEvent pointer) => Heard.Add("drag");
        /// <summary>
        /// Also writes down whether a drag had really begun, which tells a mere press from a
        /// finished drag.
        /// </summary>
        public void OnEndDrag(PointerEvent pointer) => Heard.Add($"end {pointer.IsDragging}");
    }

    /// <summary>A game may stand still while the player gives orders.</summary>
    public DragTests() => (Devices.Display, Time.Scale) = (new NoDisplay { DotsPerInch = 130 }, 0);

    public override void Dispose()
    {
        Devices.Display = new NoDisplay();
        base.Dispose();
    }

    /// <summary>
    /// Free dragging counts the whole way: 9 pixels are too few, but 8 and 8 make about 11.3. With
    /// VerticalOnly, 20 pixels up are not enough when the pointer goes 300 sideways, so the main
    /// direction counts as well.
    /// </summary>
    [Theory]
    [InlineData(DraggableUIElement_core.DragTriggerType.FreeDrag, 9, 0, false)]
    [InlineData(DraggableUIElement_core.DragTriggerType.FreeDrag, 8, 8, true)]
    [InlineData(DraggableUIElement_core.DragTriggerType.VerticalOnly, 300, 20, false)]
    [InlineData(DraggableUIElement_core.DragTriggerType.VerticalOnly, 5, 12, true)]
    [InlineData(DraggableUIElement_core.DragTriggerType.HorizontalOnly, 12, 5, true)]
    public void A_drag_begins_after_a_way_in_the_right_direction(DraggableUIElement_core.DragTriggerType type, float x, float y, bool begins)
    {
        var thing = Draggable("thing", 100);
        thing.dragTriggerType = type;
        Drag(thing, new Vector2(x, y));
        Assert.Equal(begins, thing.IsDragging);
        Release();
        Assert.False(thing.IsDragging);
    }

    [Fact]
    public void A_copy_hurries_after_the_pointer_and_goes_when_it_is_let_go()
    {
        var (thing, ended) = (Draggable("thing", 100), 0);
        thing.OnDraggingEnded += (_, _) => ended++;
        // The second round shows that nothing of the first drag is left behind.
        for (var round = 1; round <= 2; round++)
        {
            Drag(thing, new Vector2(300, 0));
            Frames(2);
            var copy = Scenes.FindAll<Held>()[0];
            // The thing's middle is at 150 and the pointer at 450. After two frames the copy must
            // still be on its way between them.
            Assert.InRange(copy.Transform.Position.X, 130, 449);
            Frames(25);
            Assert.Equal(new Vector3(450, 150, 0), copy.Transform.Position);
            MoveTo(500, 160);
            // Once the copy has caught up it no longer lags: it stands at the new place in the
            // frame of the move.
            Assert.Equal(new Vector3(500, 160, 0), copy.Transform.Position);
            Release();
            Assert.Equal((round, 0), (ended, Scenes.FindAll<Held>().Count));
        }
    }

    [Fact]
    public void Without_a_chase_a_copy_is_held_where_the_thing_was_grabbed()
    {
        var thing = Draggable("thing", 100);
        thing.initialChase = false;
        Drag(thing, new Vector2(200, 0));
        // The pointer went from 150 to 350, and the copy is there at once, with no frames in
        // between.
        Assert.Equal(new Vector3(350, 150, 0), Scenes.FindAll<Held>()[0].Transform.Position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_thing_that_can_no_longer_be_dragged_leaves_the_hand(bool isGone)
    {
        var (thing, ended) = (Draggable("thing", 100), 0);
        thing.OnDraggingEnded += (_, _) => ended++;
        Drag(thing, new Vector2(300, 0));
        if (isGone)
            thing.Owner.SetActive(false);
        else
            thing.ShouldDoDrag = false;
        Release();
        // The end is told once, although both the loss of the thing and the release could have
        // raised it, and the copy is gone.
        Assert.Equal((1, 0, false), (ended, Scenes.FindAll<Held>().Count, thing.IsDragging));
    }

    [Fact]
    public void A_drag_can_also_be_told_event_by_event()
    {
        var thing = Draggable("thing", 100);
        Frames(1);
        // The events are handed over directly and no button is pressed, so the element has to rely
        // on what they tell it.
        thing.OnBeginDrag(new PointerEvent());
        thing.OnDrag(new PointerEvent { Position = new Vector2(300, 0) });
        Assert.True(thing.IsDragging);
        thing.OnEndDrag(new PointerEvent());
        Assert.False(thing.IsDragging);
    }

    [Fact]
    public void Another_button_does_not_take_it_out_of_the_hand()
    {
        var (thing, ended) = (Draggable("thing", 100), 0);
        thing.OnDraggingEnded += (_, _) => ended++;
        Drag(thing, new Vector2(20, 0));
        Player.Buttons.Add(MouseButton.Right);
        Frames(1);
        // Moves while both buttons are down, so that a second drag would have its chance to take
        // over.
        MoveTo(180, 150);
        Player.Buttons.Remove(MouseButton.Right);
        Frames(1);
        // Letting go of the right button must not end the drag; only the release of the first one
        // below does.
        Assert.Equal((0, true), (ended, thing.IsDragging));
        Release();
        Assert.Equal(1, ended);
    }

    [Fact]
    public void What_is_dragged_over_others_gathers_each_of_them_once()
    {
        var things = new[] { Draggable("A", 100), Draggable("B", 250), Draggable("C", 400) };
        string[] dropped = [];
        Screen.Add<DragAndCollectController_core>(it => it.OnObjectsDropped += all => dropped = [.. all.Select(thing => thing.Owner.Name)]);
        // The middles lie at 150, 300 and 450, so this way already leads from A to B. The pointer
        // then goes back and over B a second time, which must not count it twice.
        Drag(things[0], new Vector2(150, 0));
        MoveTo(150, 150);
        MoveTo(things[1]);
        MoveTo(things[2]);
        // The three are A itself, B and C. What has been gathered is hidden at its old place until
        // the drop.
        Assert.Equal((3, false), (Scenes.FindAll<Held>()[0].Count, things[1].visualRepresentation!.ActiveSelf));
        // Another button takes the last of them.
        Player.Buttons.Add(MouseButton.Right);
        Frames(1);
        // At 480 the pointer is still over C, which reaches from 400 to 500.
        MoveTo(Player.PointerPosition.X + 30, Player.PointerPosition.Y);
        Release();
        Assert.Equal(["A", "B", "C"], dropped);
        Assert.True(things[1].visualRepresentation!.ActiveSelf);
    }

    [Fact]
    public void A_drop_that_leads_to_a_fault_is_over_all_the_same()
    {
        var (thing, dropped) = (Draggable("A", 100), new List<int>());
        Screen.Add<DragAndCollectController_core>(it => it.OnObjectsDropped += all =>
        {
            dropped.Add(all.Count);
            if (dropped.Count == 1)
                throw new InvalidOperationException();
        });
        Drag(thing, new Vector2(150, 0));
        // The fault of the listener comes out through the release and is not swallowed.
        Assert.Throws<InvalidOperationException>(Release);
        Drag(thing, new Vector2(150, 0));
        Release();
        // The second drop again holds one thing. If the fault had kept the gathered list from
        // being emptied, A would still be in it from the first time.
        Assert.Equal([1, 1], dropped);
    }

    [Theory]
    [InlineData(false, 0, new[] { "press", "end False" })]
    [InlineData(false, 5, new[] { "press", "end False" })]
    [InlineData(false, 40, new[] { "press", "begin", "drag", "end True" })]
    [InlineData(true, 0, new[] { "press", "end False" })]
    [InlineData(true, 40, new[] { "press", "begin", "drag", "end True" })]
    public void A_solid_thing_tells_itself_or_those_above_it_how_it_is_dragged(bool isToldItself, float way, string[] heard)
    {
        var ball = Ball();
        // The listener sits either on the ball, which has the receiver, or on its parent; both
        // must hear the same.
        var listener = (isToldItself ? ball : ball.Parent!).Add<Table>();
        MoveTo(640, 360);
        Press();
        MoveTo(640 + way, 360);
        Release();
        Assert.Equal(heard, listener.Heard);

        Press();
        // Hidden while pressed, the ball ends the press by itself, without a release. No drag had
        // begun, hence "end False".
        ball.SetActive(false);
        Assert.Equal([.. heard, "press", "end False"], listener.Heard);
    }

    [Fact]
    public void Another_button_does_not_take_a_solid_thing_out_of_the_hand()
    {
        var table = Ball().Parent!.Add<Table>();
        MoveTo(640, 360);
        Press();
        MoveTo(680, 360);
        Player.Buttons.Add(MouseButton.Right);
        Frames(1);
        Player.Buttons.Remove(MouseButton.Right);
        Frames(1);
        Release();
        // The same as for an undisturbed drag of 40 pixels: no second press and no early end from
        // the right button.
        Assert.Equal(["press", "begin", "drag", "end True"], table.Heard);
    }

    static SceneObject Ball()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new Vector3(0, 0, -5);
        var ball = new SceneObject("Ball", new SceneObject("Table"));
        ball.Add<BallCollider>();
        ball.Add<Drag3DCallbackReciever>();
        return ball;
    }

    void Drag(Component thing, Vector2 way)
    {
        // Gives things that were just made a frame to start before they are grabbed.
        Frames(1);
        MoveTo(thing);
        Press();
        MoveTo(Player.PointerPosition.X + way.X, Player.PointerPosition.Y + way.Y);
    }

    DraggableUIElement_core Draggable(string name, float x)
    {
        var place = Box(name, x, 100, 100, 100);
        // The draggable is made within the set-up of the extension, so the extension knows it from
        // the beginning.
        place.Add<DraggableUIElementCollectExtension_core>(it => it.Draggable = place.Add<DraggableUIElement_core>(draggable =>
        {
            draggable.visualRepresentation = Box("look", 0, 0, 50, 50, place);
            // Called with a parent when a copy is needed; each call makes a new box, so no copy is
            // shared between two drags.
            draggable.objectToCloneForDragging = parent =>
            {
                var copy = Box("copy", 0, 0, 50, 50, parent);
                copy.Add<Held>();
                return copy;
            };
        }));
        return place.Get<DraggableUIElement_core>()!;
    }
}
