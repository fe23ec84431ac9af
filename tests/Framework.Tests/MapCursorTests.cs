/*
 * Checks what a gamepad does on a map: confirming a turn by holding a button, moving a cursor with
 * the stick and clicking things in the scene. Board stands in for the controller that knows
 * whether the map has the focus, and the cursor asks it before it moves. Hold and Push feed the
 * gamepad with input, and TakeGamepad comes first so that the gamepad is the device in use. Time
 * stands still in these tests, so whatever moves or fills up here must not depend on scaled time.
 */
using System.Numerics;
using Movra.ControllersAndViews;

namespace Movra.Tests;

public sealed class MapCursorTests : FocusTest
{
    /// <summary>Confirms while the left button of the four is held.</summary>
    sealed class Board : GamepadSelectableController_core
    {
        /// <summary>
        /// The tests set this directly to take the focus away from the map and give it back. The
        /// overrides below keep it in step when the base class moves the focus.
        /// </summary>
        public bool IsOnMap { get; set; } = true;

        public override bool IsFocusedOnMap() => IsOnMap;
        public override void FocusAtMap(bool saveLastState, bool actionOnMap, bool allowWindowArea) => IsOnMap = true;
        public override void ResetSelection(bool loadLastStae, bool actionOnMap) => IsOnMap = false;
        public override void SelectDefaultSelectable() => IsOnMap = false;
        public override void focusOnArea(Enum area) { }
        protected override void onControllerButtonDown(ActionType buttonType, int controllerId) { }
        protected override void onNotCurrentControllerButtonDown(ActionType buttonType, int controllerId) { }
        protected override void onDirectionSelected(NavigationDirection navigationDirection) { }

        /// <summary>
        /// Called for as long as a button is down, so the base class can add up the time in
        /// processConfirmTurn. Other buttons are ignored.
        /// </summary>
        protected override void onControllerButtonPressed(ActionType buttonType, int controllerId)
        {
            if (buttonType == ActionType.Next)
                processConfirmTurn();
        }
    }

    /// <summary>A game may stand still while the player gives orders.</summary>
    public MapCursorTests() => Time.Scale = 0;

    /// <summary>
    /// One round takes about 50 frames: 25 fill half the ring, and 106 make two full rounds and a
    /// few frames more, which leaves about 0.1. Holding on therefore confirms again and again.
    /// </summary>
    [Theory]
    [InlineData(25, 0.5, 0)]
    [InlineData(106, 0.1, 2)]
    public void A_turn_is_confirmed_by_a_button_that_is_held(int frames, double fill, int presses)
    {
        var (ring, pressed) = (Box("Ring", 0, 0, 60, 60).Get<Image>()!, 0);
        Screen.Add<Board>(it =>
        {
            (it.confirmPressFillImage, it.confirmButton) = (ring, Ui.Button(Screen, "Confirm", () => pressed++));
        });
        TakeGamepad();
        for (var i = 0; i < frames; i++)
            Hold(default, GamepadButton.West);
        Assert.Equal((float)fill, ring.FillAmount, 0.03f);
        // Letting go empties the ring, and the part of a round that was left must not count as a
        // press.
        Hold(default);
        Frames(4);
        Assert.Equal((0f, presses), (ring.FillAmount, pressed));
    }

    [Fact]
    public void A_board_that_was_left_has_forgotten_how_long_a_button_was_held()
    {
        var (ring, pressed) = (Box("Ring", 0, 0, 60, 60).Get<Image>()!, 0);
        // The board gets a node of its own so that it can be switched off while the screen and the
        // ring stay.
        var board = Ui.Node(Screen, "Board");
        board.Add<Board>(it => (it.confirmPressFillImage, it.confirmButton) = (ring, Ui.Button(Screen, "Confirm", () => pressed++)));
        TakeGamepad();
        for (var round = 0; round < 2; round++)
        {
            // 40 frames are less than the 50 or so that a round needs, but twice 40 are more. If
            // the first stretch were remembered, the second would press the button.
            for (var i = 0; i < 40; i++)
                Hold(default, GamepadButton.West);
            board.SetActive(false);
            Assert.Equal(0, ring.FillAmount);
            // The button is let go while the board is off, so the board can't learn of it from a
            // release and has to forget by itself.
            Hold(default);
            board.SetActive(true);
        }
        Frames(3);
        Assert.Equal(0, pressed);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_has_another_place_while_a_gamepad_is_used(bool isOn)
    {
        var (list, usual, other) = (Box("List", 0, 0, 10, 10), Box("Usual", 10, 20, 100, 30), Box("Other", 50, 60, 200, 40));
        var arrow = Box("Arrow", 0, 0, 10, 10, list);
        list.Add<ChangeDropdownOnGamepad>(it => (it.arrow, it.label, it.rectTransform, it.normalRectTransform, it.gamepadRectTransform) =
            (arrow, Ui.Text(list, ""), list.Rect, usual.Rect, other.Rect));
        if (isOn)
            TakeGamepad();
        // Without a gamepad the arrow shows and the list has the usual place; with one the arrow
        // is hidden and the list takes the other place.
        Assert.Equal((!isOn, (isOn ? other : usual).Rect.AnchoredPosition), (arrow.ActiveSelf, list.Rect.AnchoredPosition));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_cursor_moves_as_long_as_the_stick_of_whoever_may_steer_it(bool mayAll)
    {
        var (picture, board) = (Box("Cursor", 0, 0, 60, 60), Screen.Add<Board>());
        var cursor = Screen.Add<GamepadMapCursorController_core>(it => (it.cursor, it.gamepadSelectableController) = (picture.Rect, board));
        TakeGamepad();
        // A second gamepad reports a stick at rest. When all may steer, its zero must not cancel
        // the push that comes from the first.
        Hold(default, id: 1);
        Manager.ManyControllersAllowed = mayAll;
        Manager.SetCurrentControllerId(mayAll ? -1 : 0);
        for (var i = 0; i < 5; i++)
            Hold(Vector2.UnitX);
        Hold(default);
        var place = cursor.GetCursorScreenPosition();
        // Starting from the middle at 640, five frames bring the cursor 50 to 80 further, which is
        // 10 to 16 a frame.
        Assert.InRange(place.X, 690, 720);
        Frames(20);
        Assert.Equal(place, cursor.GetCursorScreenPosition());
        Hold(Vector2.UnitX);
        // The gamepad vanishes with its stick still pushed. At most 30 more are allowed, the way
        // of two or three frames, whereas 20 frames of the old push would make 200 or more.
        Player.Gamepads.Clear();
        Frames(20);
        Assert.InRange(cursor.GetCursorScreenPosition().X, place.X, place.X + 30);
    }

    [Fact]
    public void The_left_stick_leads_a_cursor_to_things_that_a_press_clicks()
    {
        // The camera looks at the origin from a distance of 5 and the ball lies 1 to the right, so
        // the ball appears to the right of the middle, where the cursor begins.
        new SceneObject("Camera").Add<Camera>().Transform.Position = new Vector3(0, 0, -5);
        var ball = new SceneObject("Ball");
        ball.Add<BallCollider>();
        ball.Transform.Position = new Vector3(1, 0, 0);
        var clickable = ball.Add<Clickable3D>();
        var picture = Box("Cursor", 0, 0, 60, 60);
        var board = Screen.Add<Board>();
        var cursor = Screen.Add<GamepadMapCursorController_core>(it =>
        {
            (it.cursor, it.cursorMainImage) = (picture.Rect, picture.Get<Image>());
            it.gamepadSelectableController = board;
        });
        Frames(1);
        Assert.False(cursor.IsCursorActive());

        TakeGamepad();
        Push(GamepadButton.South);
        // A press in the middle misses the ball, which shows that a click depends on the place of
        // the cursor.
        Assert.Equal((new Vector2(640, 360), false), (cursor.GetCursorScreenPosition(), clickable.IsSelected));
        for (var i = 0; i < 16; i++)
            Hold(new Vector2(1, 0));
        Assert.InRange(cursor.GetCursorScreenPosition().X, 800, 840);
        Assert.True(clickable.IsPointerOver);
        // A cursor that is switched off can't report that it left, so it has to release what it
        // was pointing at right then.
        cursor.Enabled = false;
        Assert.False(clickable.IsPointerOver);
        cursor.Enabled = true;
        for (var i = 0; i < 16; i++)
            Hold(new Vector2(1, 0));
        Assert.True(clickable.IsPointerOver);
        Push(GamepadButton.South);
        Assert.True(clickable.IsSelected);

        board.IsOnMap = false;
        var place = cursor.GetCursorScreenPosition();
        Hold(new Vector2(1, 0));
        // Once the focus is off the map, the cursor lets go of the ball and the stick no longer
        // moves it.
        Assert.Equal((false, false, place), (cursor.IsCursorActive(), clickable.IsPointerOver, cursor.GetCursorScreenPosition()));
        board.IsOnMap = true;
        // 60 frames at 10 or more make at least 600, more than is left up to the edge, so the
        // cursor must stop at the width of 1280.
        for (var i = 0; i < 60; i++)
            Hold(new Vector2(1, 0));
        Assert.Equal(1280, cursor.GetCursorScreenPosition().X);

        // The stick is let go first, so that nothing but the smaller screen can move the cursor
        // from 1280 back to 800.
        Hold(default);
        Devices.Graphics = new NoGraphics(800, 600);
        Frames(1);
        Assert.Equal(800, cursor.GetCursorScreenPosition().X);
    }
}
