/*
 * Lays the location cards in a grid and lets a flat or a tilted camera travel over them. Both
 * entry points make their camera and pass a setup action to the generic Build, which lays the
 * cards, adds the controller and connects buttons, clicks and gamepad. Nearly every movement asked
 * for here goes through Show, which has the controller bring a set of places into the clear view.
 * The steps use the same function and wait until the camera rests.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>All locations as one large board, which the player moves and approaches by mouse, keyboard or gamepad.</summary>
static class BoardCameras
{
    /// <summary>
    /// Seven by four makes 28 places. Both numbers set the board's size and centre the grid, so a
    /// 29th card would lie below the board's edge.
    /// </summary>
    const int Columns = 7, Rows = 4;
    const float CardWidth = 7, Gap = 1.2f;

    /// <summary>
    /// The distance from one card's centre to the next. Scaling the face to a width of 7 keeps its
    /// proportions, so across it is 7 + 1.2 = 8.2, and down it is the scaled height plus 1.2.
    /// </summary>
    static readonly Vector2 Pitch = CardFace.Size * (CardWidth / CardFace.Size.X) + new Vector2(Gap);

    public static void BuildFlat(SceneObject stage)
    {
        var camera = AddCamera(height: 0);
        camera.FieldOfView = 0;
        Build<OrthographicCameraController_core>(stage, camera, controller => controller.maxCameraSizeRegular = 24);
    }

    public static void BuildTilted(SceneObject stage)
    {
        var camera = AddCamera(height: -10);
        var ground = new SceneObject("Ground").Transform;
        ground.Euler = new Vector3(-90, 0, 0);
        Build<TiltedCamera>(stage, camera, controller =>
        {
            (controller.planeTransform, controller.minHeight, controller.maxHeight) = (ground, -70, -9);
            // The tilt runs over the same range as the height, from -12 at -70 to -35 at -9. If
            // one range changes, the other should follow.
            controller.rotateCameraOnZoom = camera.Owner.Add<RotateCameraOnZoom_core>(tilt =>
                (tilt.minZoom, tilt.maxZoom, tilt.rotationOnMinZoom, tilt.rotationOnMaxZoom) = (-70, -9, -12, -35));
        });
    }

    static void Build<T>(SceneObject stage, Camera camera, Action<T> setUp) where T : CameraControllerBase_core, new()
    {
        var clickables = LayCards();
        Vector3[] cards = [.. clickables.Select(card => card.Transform.Position)];
        // The shared values are set first and setUp runs last, so a camera's own setup can
        // override them.
        var controller = camera.Owner.Add<T>(it =>
        {
            (it.mainCamera, it.clearView, it.boardSize) = (camera, stage.Rect, Pitch * new Vector2(Columns, Rows));
            setUp(it);
        });
        var border = new SceneObject("Border").Add<CameraBorderLines>(it => it.controller = controller).Owner;

        var buttons = Ui.Row(stage, "Buttons", spacing: 12, new Padding(16)).OnPlate("Panel").Fitted();
        buttons.Rect.Place(0.5f, 1, 0, -12, 0, 0);
        var first = Ui.Button(buttons, "First night", () => Show(cards[0]));
        // Indices 8 and 9 fall in the second row, second and third column, so they lie side by
        // side. The set needs at least ten locations for this.
        Ui.Button(buttons, "Two neighbours", () => Show(cards[8], cards[9]));
        Ui.Button(buttons, "All", () => Show(cards));
        Ui.Button(buttons, "Border", () => border.SetActive(!border.ActiveSelf));
        var board = BoardByGamepad.Build(stage, first, controller);
        Ui.Button(buttons, "Gamepad's cursor", () => board.focusOnArea(BoardByGamepad.Area.Board));
        foreach (var card in clickables)
            card.OnClicked += _ => Show(card.Transform.Position);

        // Resting alone is not enough for the first wait; both cards must also be within the
        // window, which shows that the move led to the right place.
        Steps.On(stage)
            .Do("look at two neighbours", () => Show(cards[8], cards[9]))
            .Until("both are seen", () => !controller.IsAnimating() && IsSeen(cards[8]) && IsSeen(cards[9]))
            .Do("step back", () => Show(cards))
            .Until("the camera rests", () => !controller.IsAnimating());

        void Show(params Vector3[] places) => controller.MoveClearViewToTransformList(places, sizeFactor: 1.5f);

        // Tests one point, the card's centre, strictly inside the window. A card may pass although
        // its edges are cut off.
        bool IsSeen(Vector3 card)
        {
            var (pixel, (width, height)) = (camera.WorldToScreen(card), Devices.Graphics.Size);
            return pixel.X > 0 && pixel.X < width && pixel.Y > 0 && pixel.Y < height;
        }
    }

    static Camera AddCamera(float height)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, height, -30);
        return camera;
    }

    static List<Clickable3D> LayCards()
    {
        var board = new SceneObject("Board");
        var cards = new List<Clickable3D>();
        foreach (var (i, location) in GameData.Regular.LocationCardDataSet.Set.Index())
        {
            var card = CardFace.BuildOnBoard(location.Name, CardWidth, pivot: new Vector2(0.5f), board);
            // Centres the grid on the origin and fills it row by row from the top left. Card 0
            // gets column -3 and row 1.5, thus x = -24.6; card 9 gets column -1 and row 0.5,
            // because 9 / 7 is cut to 1.
            card.Transform.LocalPosition = new Vector3(Pitch * new Vector2(i % Columns - (Columns - 1) / 2f, (Rows - 1) / 2f - i / Columns), 0);
            CardFace.AddLocation(card, CardFace.Location.Of(location));
            cards.Add(card.Add<Clickable3D>());
        }
        return cards;
    }

    /// <summary>Moves as quickly as it is high.</summary>
    sealed class TiltedCamera : PerspectiveCameraController_core
    {
        /// <summary>
        /// The sign is turned round, so a growing pinch distance passes a negative amount to
        /// Approach, and without animation the view keeps up with the fingers.
        /// </summary>
        protected override void makePinchZoom(float distanceChange) => Approach(-distanceChange * pinchScrollSpeed, ZoomAnimation.None);

        /// <summary>
        /// The step grows with the distance from the board: at magnitude 1 it is 70 units a second
        /// at a zoom of -70, but only 9 at -9. Time.Delta keeps it independent of the frame rate.
        /// </summary>
        public override void MoveCameraInDirection(Vector2 direction, bool animating, float magnitude) => MoveCameraToPosition(
            expectedCameraPosition + new Vector3(direction * MathF.Abs(GetCameraZoom()) * magnitude * Time.Delta, 0), animating);
    }
}
