/*
 * Drives the flat and the tilted board camera through a simulated player and checks where the
 * board then lies. A test builds its camera with Flat or FromAbove, writes to Player or Devices,
 * steps time with Frames and reads the camera back. Under and Pointed turn a pixel into a place on
 * the board, so that "stays under the pointer" becomes a distance of zero. The display, the camera
 * state and the drag flag are static, so the display is set anew before and after a test.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Path;

namespace Movra.Tests;

public sealed class BoardCameraTests : FocusTest
{
    sealed class Tilted : PerspectiveCameraController_core
    {
        public override void MoveCameraInDirection(Vector2 direction, bool animating, float magnitude) { }
        /// <summary>
        /// Without an animation the whole step is taken in the frame of the pinch, so the held
        /// place can be compared in that same frame.
        /// </summary>
        protected override void makePinchZoom(float distanceChange) => Approach(-distanceChange * pinchScrollSpeed, ZoomAnimation.None);
    }

    /// <summary>Tells a material how high the board is seen.</summary>
    sealed class Fineness : ChangeMaterialBasedOnCamera_core
    {
        protected override void onCameraDragged(CameraControllerBase_core controller) { }
        /// <summary>
        /// Reads the height from the camera and not from GetCameraZoom, which already gives the
        /// goal while the picture is still on its way there.
        /// </summary>
        protected override void onCameraZoomChanged(CameraControllerBase_core controller) =>
            setMaterialProperty("height", controller.mainCamera.Height);
    }

    sealed class Locked : ICameraLocker_core
    {
        public bool ShouldCameraBeLocked() => true;
    }

    static readonly Vector2 Middle = new(640, 360);

    public BoardCameraTests()
    {
        // The value is thrown away; reading the property is what counts.
        _ = Manager;
        Devices.Display = new NoDisplay();
        Player.PointerPosition = Middle;
    }

    public override void Dispose()
    {
        Devices.Display = new NoDisplay();
        base.Dispose();
    }

    [Fact]
    public void What_the_pointer_shows_stays_under_it_while_the_wheel_turns()
    {
        var camera = Flat();
        Player.PointerPosition = new Vector2(900, 500);
        // Taken before the wheel turns and compared after each later frame, so a zoom that only
        // comes right at its end would fail.
        var pointed = Under(camera, Player.PointerPosition);
        var paper = new Material(0);
        new SceneObject("Paper").Add<Fineness>(it => (it.material, it.cameraControllerBase) = (paper, camera));
        Player.Wheel = new Vector2(0, 1);
        Frames(1);
        // The wheel has to go back to zero, or the next frames would count as further turns.
        Player.Wheel = default;
        // One turn takes 0.5 off the 10 that Flat has set. The zoom gives this goal at once, while
        // the height needs the frames below to get from 20 to 2 * 9.5 = 19.
        Assert.Equal(9.5f, camera.GetCameraZoom());
        for (var i = 0; i < 11; i++)
        {
            Frames(1);
            Assert.Equal(0, Vector3.Distance(pointed, Under(camera, Player.PointerPosition)), tolerance: 0.01f);
        }
        Assert.Equal(19, camera.mainCamera.Height, tolerance: 0.001f);
        Assert.Equal(19, paper.Values["height"].X, tolerance: 0.001f);
        Assert.False(camera.IsAnimating());
    }

    [Fact]
    public void At_the_edge_of_the_board_a_drag_turns_back_at_once()
    {
        var camera = Flat(board: new Vector2(4, 4));
        Press();
        MoveTo(100, 360);
        // The view is 20 units high on 720 pixels, so 36 pixels make a unit. 540 pixels to the
        // left would carry the camera 15 units to the right, but half the board's width stops it
        // at 2.
        Assert.Equal(2, camera.Transform.Position.X);
        MoveTo(110, 360);
        // Ten pixels back are 10 / 36 = 0.28 units, which leads to about 1.72. If the 13 units
        // beyond the edge were remembered, the camera would still stand at 2.
        Assert.InRange(camera.Transform.Position.X, 1.5f, 1.9f);
    }

    [Theory]
    [InlineData(9, false)]
    [InlineData(60, true)]
    public void A_quick_drag_lets_the_board_fly_on_for_a_moment(float way, bool fliesOn)
    {
        var camera = Flat();
        var drags = 0;
        camera.OnCameraDragged += _ => drags++;
        Press();
        MoveTo(Middle.X - way, Middle.Y);
        Release();
        var released = camera.Transform.Position.X;
        Frames(60);
        Assert.Equal((fliesOn, fliesOn), (camera.Transform.Position.X > released + 0.1f, drags > 0));
        // After 60 frames the flight has to be over: the state is back to None, and five more
        // frames must not change the position at all.
        Assert.Equal(CameraControllerBase_core.CameraState.None, CameraControllerBase_core.CurrentCameraState);
        var rest = camera.Transform.Position;
        Frames(5);
        Assert.Equal(rest, camera.Transform.Position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_fingers_stretch_the_board_and_one_moves_on_with_it(bool isFlat)
    {
        var camera = isFlat ? (CameraControllerBase_core)Flat() : FromAbove();
        // The tilted camera sees the board at a slant, so its place is found on the board's plane;
        // for the flat one a fixed depth is enough.
        Vector3 Held(Vector2 pixel) => camera is Tilted tilted ? tilted.GetPointerPositionOnPlane(pixel.X, pixel.Y) : Under(camera, pixel);
        Player.Touches.AddRange([new(0, Middle - new Vector2(60, 0)), new(1, Middle + new Vector2(60, 0))]);
        Frames(1);
        // The tilted camera's zoom is a height below zero and the flat one's a size above it;
        // without the sign both shrink as the board comes nearer.
        var (size, held) = (MathF.Abs(camera.GetCameraZoom()), Held(Middle));
        for (var i = 1; i <= 10; i++)
        {
            // The fingers go from 120 to 200 pixels apart around an unmoved middle. Followed
            // exactly, this would shrink the view to 120 / 200 = 0.6 of its size, which lies
            // within the range checked below.
            Player.Touches[0] = new(0, Middle - new Vector2(60 + i * 4, 0));
            Player.Touches[1] = new(1, Middle + new Vector2(60 + i * 4, 0));
            Frames(1);
        }
        Assert.Equal(CameraControllerBase_core.CameraState.PinchZoom, CameraControllerBase_core.CurrentCameraState);
        Assert.InRange(MathF.Abs(camera.GetCameraZoom()), size * 0.5f, size * 0.97f);
        Assert.Equal(0, Vector3.Distance(held, Held(Middle)), tolerance: 0.05f);

        Player.Touches.RemoveAt(0);
        Frames(1);
        // Measured again after the frame in which the pinch gives way to one finger, so only the
        // drag that follows is compared.
        held = Held(Player.Touches[0].Position);
        Player.Touches[0] = new(1, Middle + new Vector2(40, 80));
        Frames(1);
        Assert.Equal(CameraControllerBase_core.CameraState.Draging, CameraControllerBase_core.CurrentCameraState);
        Assert.Equal(0, Vector3.Distance(held, Held(Player.Touches[0].Position)), tolerance: 0.05f);
    }

    [Fact]
    public void A_finger_that_came_down_on_a_button_never_moves_the_board()
    {
        var camera = Flat();
        Box("Button", 0, 0, 100, 720);
        Player.Touches.Add(new(0, new Vector2(50, 360)));
        Frames(1);
        Player.Touches[0] = new(0, Middle);
        Frames(2);
        // The finger is now over the free board, but it came down on the strip of 100 pixels at
        // the left, and that decides until the touches are gone. A second finger beside the button
        // changes nothing either.
        Assert.True(CameraControllerBase_core.IsPointerOverGUI);
        Player.Touches.Add(new(1, new Vector2(900, 360)));
        Frames(1);
        Assert.Equal((0f, CameraControllerBase_core.CameraState.None), (camera.Transform.Position.X, CameraControllerBase_core.CurrentCameraState));
        Player.Touches.Clear();
        Frames(2);
        Assert.False(CameraControllerBase_core.IsPointerOverGUI);
    }

    [Fact]
    public void Keys_and_sticks_move_the_board_unless_the_camera_is_locked()
    {
        var camera = Flat();
        Push(Key.Tab);
        Frames(10);
        Assert.Equal(0, camera.Transform.Position.X);
        Player.Keys.Add(Key.D);
        Frames(50);
        Player.Keys.Clear();
        // Lets the movement run out, so that the small step of the stick is measured from a
        // resting place.
        Frames(40);
        var moved = camera.Transform.Position.X;
        Assert.InRange(moved, 1, 9);
        TakeGamepad();
        Hold(default, rightStick: new Vector2(-1, 0));
        Assert.Equal(moved - 0.16f, camera.Transform.Position.X, tolerance: 0.01f);
        camera.InjectCameraLocker(new Locked());
        // The same push as before, but now the locker says no, so the expected place is the one
        // already reached.
        Hold(default, rightStick: new Vector2(-1, 0));
        Assert.Equal(moved - 0.16f, camera.Transform.Position.X, tolerance: 0.01f);
    }

    [Fact]
    public void Places_are_brought_into_the_part_that_panels_leave_free()
    {
        // The free part is the right half of the window, hence X from 640 to 1280 in the checks
        // below.
        var free = Box("Free", 640, 0, 640, 720);
        var (flat, tilted) = (Flat(), FromAbove());
        Vector3[] places = [new(-8, -3, 0), new(2, 4, 0)];
        foreach (var camera in (CameraControllerBase_core[])[flat, tilted])
        {
            // Counted anew for each camera, so one arrival is expected from each, however many
            // frames pass afterwards.
            var arrived = 0;
            camera.clearView = free.Rect;
            camera.AddAfterMoveAnimationAction(() => arrived++);
            camera.MoveClearViewToTransformList(places, 1.2f);
            Frames(60);
            Assert.Equal(1, arrived);
            Assert.All(places, place => Assert.InRange(camera.mainCamera.WorldToScreen(place).X, 640, 1280));
            Assert.All(places, place => Assert.InRange(camera.mainCamera.WorldToScreen(place).Y, 0, 720));
        }
    }

    [Theory]
    [InlineData(1275, true)]
    [InlineData(1200, false)]
    [InlineData(1300, false)]
    public void A_pointer_at_the_edge_of_the_window_moves_the_board(float x, bool moves)
    {
        var camera = Flat();
        // The window is 1280 wide: 1275 is close to its edge, 1200 is too far inside, and 1300 is
        // already outside.
        MoveTo(x, 360);
        Frames(50);
        Assert.Equal(moves, camera.Transform.Position.X > 0.5f);
    }

    [Theory]
    [InlineData(440, true, 1936)]
    [InlineData(96, false, 92.16)]
    [InlineData(20, false, 9)]
    [InlineData(0, false, 36)]
    public void A_drag_begins_later_on_a_finer_screen(float dotsPerInch, bool isSmall, double squaredPixels)
    {
        // A drag needs a tenth of an inch: 440 / 10 = 44 pixels, squared 1936, and 9.6 squared is
        // 92.16. At 20 dots this would be 2 pixels, but at least 3 are asked for; at 0 dots it is
        // 6.
        Devices.Display = new NoDisplay { DotsPerInch = dotsPerInch };
        var camera = Flat();
        Assert.Equal((isSmall, isSmall ? 9.5f : 14),
            (CameraControllerBase_core.IsPhysicalSmallScreen, CameraControllerBase_core.MaxCameraSizeOrHeight));
        Press();
        var least = (float)Math.Sqrt(squaredPixels);
        // Both moves are measured from the press in the middle, one half a pixel short of the
        // limit and one half a pixel past it.
        MoveTo(Middle.X + least - 0.5f, Middle.Y);
        Assert.False(CameraControllerBase_core.WasDragged);
        MoveTo(Middle.X + least + 0.5f, Middle.Y);
        Assert.True(CameraControllerBase_core.WasDragged);
    }

    [Fact]
    public void From_above_the_board_follows_the_pointer_and_the_middle_stays_while_zooming()
    {
        var camera = FromAbove();
        var grabbed = Pointed(camera);
        Press();
        MoveTo(700, 300);
        Assert.Equal(0, Vector3.Distance(grabbed, Pointed(camera)), tolerance: 0.01f);
        Release();
        // The flight after the drag has to end first, so that only the wheel moves the camera
        // below.
        Frames(60);
        MoveTo(Middle.X, Middle.Y);
        var (middle, height) = (Pointed(camera), camera.GetCameraZoom());
        Player.Wheel = new Vector2(0, 3);
        Frames(1);
        Player.Wheel = default;
        Frames(20);
        // Heights are below zero, so a greater one is nearer to the board. The tilt changes along
        // with it, and still the middle of the view must show the same place.
        Assert.InRange(camera.GetCameraZoom(), height + 1, height + 3);
        Assert.Equal(0, Vector3.Distance(middle, Pointed(camera)), tolerance: 0.01f);
    }

    [Fact]
    public void The_sky_has_no_place_on_the_board()
    {
        var camera = FromAbove();
        // With the tilt in place, the angles set below could be overwritten.
        camera.rotateCameraOnZoom = null;
        foreach (var turn in (float[])[90, 180])
        {
            // Turned by 90 degrees the view runs alongside the board and never meets it; at 180
            // the board lies behind the camera.
            camera.Transform.Euler = new Vector3(0, turn, 0);
            Assert.Equal(Vector3.Zero, Pointed(camera));
        }
    }

    /// <summary>
    /// The angle stays at -30 up to a height of -20 and reaches -50 at -5. The height -12.5 is
    /// halfway between the two, hence -40.
    /// </summary>
    [Theory]
    [InlineData(-30, -30)]
    [InlineData(-20, -30)]
    [InlineData(-12.5, -40)]
    [InlineData(-5, -50)]
    public void The_camera_tilts_with_its_height(float height, float angle) =>
        Assert.Equal(angle, new RotateCameraOnZoom_core().GetRotationForGivenHeight(height), tolerance: 0.001f);

    [Fact]
    public void A_path_leads_through_its_waypoints()
    {
        var path = new SceneObject("Path").Add<MovraPath_core>();
        Assert.Empty(path.GeneratePath(4));
        for (var i = 0; i < 3; i++)
            new SceneObject($"{i}", path.Owner).Add<MovraPathWaypoint_core>().Transform.Position = new Vector3(i * 10, 0, 0);
        // Called once the three waypoints stand in their places, before the path is asked for
        // them.
        path.Owner.GetInChildren<MovraPathWaypoint_core>()!.RaiseChanged();
        // Four places cut the way from 0 to 20 into steps of 5. The end itself is left out, so the
        // last one is 15.
        Assert.Equal([0, 5, 10, 15], path.GeneratePath(4).Select(place => MathF.Round(place.X)));
        path.Owner.GetAllInChildren<MovraPathWaypoint_core>()[1].Transform.Position = new Vector3(10, 10, 0);
        var smooth = path.GeneratePath(4)[1];
        path.pathType = PathType.Linear;
        // The straight way leads over (0, 0), (10, 10) and (20, 0), so a quarter of it ends at (5,
        // 5), where X equals Y.
        Assert.Equal(path.GeneratePath(4)[1].X, path.GeneratePath(4)[1].Y, tolerance: 0.001f);
        Assert.NotEqual(smooth, path.GeneratePath(4)[1]);
        Assert.Empty(path.GeneratePath(0));
    }

    [Theory]
    [InlineData(0.4f, true)]
    [InlineData(0.8f, false)]
    public void The_cursor_of_a_gamepad_reaches_small_things_beside_it(float away, bool isReached)
    {
        var camera = FromAbove();
        var pebble = new SceneObject("Pebble");
        pebble.Add<BallCollider>(it => it.Radius = 0.1f);
        // With a radius of 0.1 the pebble is missed by a ray through the cursor's middle in both
        // cases, so at 0.4 it is reached only because the cursor also feels around itself.
        pebble.Transform.Position = camera.GetPointerPositionOnPlane(Middle.X, Middle.Y) + new Vector3(away, 0, 0);
        var clickable = pebble.Add<Clickable3D>();
        Screen.Add<GamepadMapCursorController_core>(it =>
        {
            it.cursor = Box("Cursor", 0, 0, 60, 60).Rect;
            it.viewControllersManager = Screen.Add<ViewControllersManager_core>(manager => manager.CameraControllerBase = camera);
        });
        TakeGamepad();
        Assert.Equal(isReached, clickable.IsPointerOver);
    }

    OrthographicCameraController_core Flat(Vector2? board = null)
    {
        var thing = new SceneObject("Flat camera");
        thing.Transform.Position = new Vector3(0, 0, -10);
        var camera = thing.Add<Camera>(it => it.FieldOfView = 0);
        var controller = thing.Add<OrthographicCameraController_core>(it => (it.mainCamera, it.boardSize) = (camera, board ?? it.boardSize));
        Frames(1);
        // Set after a first frame and without animation, so that tests start from a known size. On
        // a small screen 10 would be above the maximum of 9.5.
        controller.SetCameraZoom(CameraControllerBase_core.IsPhysicalSmallScreen ? 8 : 10, CameraControllerBase_core.ZoomAnimation.None);
        return controller;
    }

    static Tilted FromAbove()
    {
        var thing = new SceneObject("Tilted camera");
        thing.Transform.Position = new Vector3(0, -8, -14);
        var camera = thing.Add<Camera>();
        var board = new SceneObject("Board").Transform;
        // A quarter turn about X lays the board's up axis along Z, so heights are measured there:
        // the camera starts at -14, between -30 and -5.
        board.Euler = new Vector3(-90, 0, 0);
        var controller = thing.Add<Tilted>(it => (it.mainCamera, it.planeTransform, it.minHeight, it.maxHeight) = (camera, board, -30, -5));
        controller.rotateCameraOnZoom = thing.Add<RotateCameraOnZoom_core>();
        Frames(1);
        return controller;
    }

    /// <summary>
    /// Ten is the way from the flat camera at Z -10 to the board at Z 0.
    /// </summary>
    static Vector3 Under(CameraControllerBase_core camera, Vector2 pixel) => camera.mainCamera.ScreenToWorld(pixel, 10);
    Vector3 Pointed(Tilted camera) => camera.GetPointerPositionOnPlane(Player.PointerPosition.X, Player.PointerPosition.Y);
}
