/*
 * Shows one of four painted boards under a camera that can be moved and zoomed, with a small
 * picture of the whole in the corner. Each choice registers a template that Table loads when its
 * toggle goes on. All boards share one material: BuildBoard puts the painting into it, and Dusk
 * sets its opacity from the zoom. A second camera looks at the whole board, SmallPicture shows
 * what it draws, and a click there sends the main camera to that spot.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>One of several boards, which grows lighter as the player comes closer. A small picture shows all of it and leads there.</summary>
static class Boards
{
    /// <summary>
    /// The name labels the toggle, completes the template's path and names the loaded object; the
    /// picture is a sprite under Location.
    /// </summary>
    static readonly (string Name, string Picture)[] Places =
    [
        ("Dark woods", "DarkWoods_Wide"), ("Broken bridge", "BrokenBridge_Wide"), ("Frost caverns", "FrostCaverns_Wide"),
        ("Sea fortress", "SeaFortress_Wide"),
    ];

    static readonly Vector2 Size = new(16, 9);

    public static void Build(SceneObject stage)
    {
        var (camera, above) = (AddCamera(), AddCamera());
        var controller = camera.Owner.Add<OrthographicCameraController_core>(it =>
        {
            (it.mainCamera, it.boardSize, it.mapBorderSizeForDesktop) = (camera, Size, new Vector2(1.2f, 0.8f));
            (it.minCameraSizeRegular, it.maxCameraSizeRegular) = (1.5f, Size.Y / 2);
        });
        // One material for all boards, so Dusk needs to know only this one. It holds a single
        // painting at a time, that of the board built last.
        var paint = new Material(Shaders.Get("standing")) { Values = { ["tint"] = Vector4.One } };
        camera.Owner.Add<Dusk>(it => (it.material, it.cameraControllerBase) = (paint, controller));
        above.Owner.Add<OverlayCamera_core>(it => it.thisCamera = above);
        AddSmallPicture(stage, above, controller);

        var table = new SceneObject("Table").Add<Table>();
        var row = Ui.Row(stage, "Boards", spacing: 12, new Padding(16)).OnPlate("Panel").Fitted();
        row.Rect.Place(0.5f, 0, 0, 60, 0, 0);
        var group = row.Add<ToggleGroup>();
        var choices = Array.ConvertAll(Places, place =>
        {
            // Registering builds nothing yet; BuildBoard runs when the template is wanted. The key
            // must equal the path that Table puts together from boardsPath and the name.
            Templates.Register(Table.Path + place.Name, () => BuildBoard(place.Name, place.Picture, paint));
            var choice = Ui.Choice(row, place.Name, group);
            // A toggle that goes off passes null to LoadBoard instead of a name.
            choice.ValueChanged.Bind(isOn => table.LoadBoard(isOn ? place.Name : null));
            return choice;
        });
        // Comes after all toggles are bound, so that switching on the first one loads its board.
        choices[0].IsOn = true;

        // The last wait holds only if the new board is there and its opacity is above 0.9. In a
        // range of 1.5 to 4.5, a size of 2 gives a distance of 0.17 and an opacity of about 0.91,
        // so a zoom much further out would never end it.
        Steps.On(stage)
            .Do("lay another board", () => choices[1].IsOn = true)
            .Do("come closer", () => controller.SetCameraZoom(2, CameraControllerBase_core.ZoomAnimation.Normal))
            .Until("it is as light as day", () => table.LoadedBoardController!.Owner.Name == Places[1].Name && paint.Values["opacity"].X > 0.9f);
    }

    /// <summary>
    /// Both cameras start with a height of 9, the whole board's height. The main one is then zoomed
    /// by its controller, the other stays.
    /// </summary>
    static Camera AddCamera()
    {
        var camera = new SceneObject("Camera").Add<Camera>(it => (it.FieldOfView, it.Height) = (0, Size.Y));
        camera.Transform.Position = new Vector3(0, 0, -10);
        return camera;
    }

    static SceneObject BuildBoard(string name, string place, Material paint)
    {
        var painting = Sprites.Get($"Location/{place}");
        // Waits for the painting before the material takes it and the board is handed over.
        painting.Await();
        paint.Pictures["image"] = painting;
        var board = new SceneObject(name);
        var picture = new SceneObject("Picture", board);
        // Lowered by 4.5, half the board's height, so that a mesh rising from its foot is centred
        // on the origin, round which the board swings when it is laid.
        picture.Transform.LocalPosition = new Vector3(0, -Size.Y / 2, 0);
        picture.Add<MeshRenderer>(it => (it.Mesh, it.Material) = (MeshBuilder.Standing(Size.X, Size.Y).Build(), paint));
        board.Add<Board>();
        return board;
    }

    static void AddSmallPicture(SceneObject stage, Camera above, CameraControllerBase_core controller)
    {
        var frame = Ui.Plate(stage, "Frame").Owner;
        frame.Rect.Place(1, 1, -16, -16, 272, 160);
        var room = Ui.Node(frame, "Room");
        // A margin of 8 on each side leaves 256 by 144 of the frame, the same 16 to 9 as the
        // board.
        room.Rect.Fill(8, 8, 8, 8);
        var picture = Ui.Node(room, "Picture");
        picture.Add<Image>();
        picture.Add<SmallPicture>();
        // What a camera has drawn begins with its lowest row.
        picture.Transform.LocalScale = new Vector3(1, -1, 1);
        room.Add<PointerHandlerInterceptor_core>(it => it.OnPointerClickAction = pointer =>
        {
            // A pointer position that yields no point in the room is ignored.
            if (room.Rect.FromScreen(pointer.Position) is not { } point)
                return;
            var (width, height) = Devices.Graphics.Size;
            // Turns the click into a share of the room and then into a pixel of the second camera,
            // whose picture is as large as the window. The middle of the room gives 0.5 each way,
            // or pixel 960, 540 in a window of 1920 by 1080.
            var pixel = (point - room.Rect.Area.Min) / room.Rect.Size * new Vector2(width, height);
            controller.MoveCameraToPosition(above.ScreenToWorld(pixel, distance: 1), animating: true);
        });
    }

    /// <summary>
    /// Carries nothing; it marks a loaded object as the controller type that Table names.
    /// </summary>
    sealed class Board : Component;

    sealed class Table : BoardLoader_core
    {
        public const string Path = "Gallery/Board ";

        protected override string boardsPath => Path;
        protected override string boardNameFormat => "{0}";
        protected override Type boardControllerType => typeof(Board);

        /// <summary>It is laid down with a little swing.</summary>
        protected override void onBoardLoaded()
        {
            var board = LoadedBoardController!.Transform;
            Tween.Value(6, 0, 0.4f, angle => board.LocalEuler = new Vector3(0, 0, angle), LoadedBoardController);
        }
    }

    /// <summary>Whoever steps back leaves the board to the dark.</summary>
    sealed class Dusk : ChangeMaterialBasedOnCamera_core
    {
        protected override void onCameraDragged(CameraControllerBase_core controller) => onCameraZoomChanged(controller);

        protected override void onCameraZoomChanged(CameraControllerBase_core controller)
        {
            var (nearest, furthest) = (CameraControllerBase_core.MinCameraSizeOrHeight, CameraControllerBase_core.MaxCameraSizeOrHeight);
            // Height is the full extent, so it is halved to compare with the sizes. The result is
            // 0 at the nearest and 1 at the furthest zoom, and the clamp below catches anything
            // outside.
            var distance = (controller.mainCamera.Height / 2 - nearest) / (furthest - nearest);
            setMaterialProperty("opacity", float.Lerp(1, 0.45f, Math.Clamp(distance, 0, 1)));
        }
    }

    /// <summary>The second camera begins a new picture whenever the window gets another size.</summary>
    sealed class SmallPicture : Component
    {
        int _texture;

        protected override void OnUpdate()
        {
            // Compares by number and stops if nothing changed. While no texture is there the
            // lookup gives 0, which equals the starting value, so no sprite is made too early.
            if (Material.CommonTextures.GetValueOrDefault("_GlobalOverlayTex") is var texture && texture == _texture)
                return;
            _texture = texture;
            var (width, height) = Devices.Graphics.Size;
            Owner.Get<Image>()!.Sprite = new Sprite("Board", width, height, texture);
        }
    }
}
