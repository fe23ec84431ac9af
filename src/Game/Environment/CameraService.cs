using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Leads the camera to the places of the game, and along the line of creatures.</summary>
public sealed class CameraService : Component, ICameraService
{
    const float MAX_SCROLL_PROGRESS = 1.7f, SCROLL_Z_MOVE = 0.2f;

    /// <summary>How far to the side the camera goes with a full scroll, and how far it turns back, in degrees.</summary>
    const float WatchCameraScrollShift = 1.5f, WatchCameraScrollRotation = -2.5f;

    /// <summary>Windows whose width is less than so many heights are narrow.</summary>
    const float NarrowCameraThreshold = 1.5f;

    static readonly Vector3 ScrollWay = new Vector3(1, 0, SCROLL_Z_MOVE) * WatchCameraScrollShift * MAX_SCROLL_PROGRESS;
    static readonly float ScrollTurn = WatchCameraScrollRotation * MAX_SCROLL_PROGRESS * MathF.PI / 180;

    /// <summary>Where the cameras of the watch stand before the line is scrolled.</summary>
    (Transform Camera, Vector3 Place, Quaternion Turn)[] _watchCameras = [];

    WorldPositionType _currentWorldPosition;
    bool _wasNarrow;

    public BoardViews Views { get; set; } = null!;

    /// <summary>Panels and board share a camera, so that dice can fly from one to the other.</summary>
    public Camera UICamera { get; set; } = null!;

    public WorldPositionType CurrentWorldPosition
    {
        get => _currentWorldPosition;
        set
        {
            if (_currentWorldPosition == value)
                return;
            _currentWorldPosition = value;
            Refresh();
        }
    }

    public bool IsMoving => UICamera.Owner.Get<CameraGuide>()!.IsMoving;

    public float LineScrollProgress
    {
        set
        {
            foreach (var (camera, place, turn) in _watchCameras)
            {
                camera.Position = place + ScrollWay * value;
                camera.Rotation = Quaternion.Normalize(turn with { Y = turn.Y + ScrollTurn * value });
            }
        }
    }

    public static CameraService Build(Camera camera)
    {
        var views = BoardViews.Build(BoardView.Watch);
        return views.Owner.Add<CameraService>(it => (it.Views, it.UICamera) = (views, camera));
    }

    static bool IsNarrow => Devices.Graphics.Size is var (width, height) && width < height * NarrowCameraThreshold;

    protected override void OnCreated() => _watchCameras = [.. new[] { BoardView.Watch, BoardView.WatchNarrow }
        .Select(view => Views[view].Transform).Select(camera => (camera, camera.Position, camera.Rotation))];

    /// <summary>The player may change the shape of the window at any time.</summary>
    protected override void OnUpdate()
    {
        if (IsNarrow != _wasNarrow && _currentWorldPosition != WorldPositionType.NoType)
            Refresh();
    }

    void Refresh()
    {
        _wasNarrow = IsNarrow;
        // Those two are shown in windows of their own, before whatever the camera sees.
        if (_currentWorldPosition is not (WorldPositionType.Durodadodi or WorldPositionType.Map))
            Views.Show(ViewOf(_currentWorldPosition, _wasNarrow));
    }

    static BoardView? ViewOf(WorldPositionType position, bool isNarrow) => position switch
    {
        WorldPositionType.SelectAdventurerPlace or WorldPositionType.HeroesView => BoardView.SelectAdventurer,
        WorldPositionType.Camp => isNarrow ? BoardView.CampNarrow : BoardView.Camp,
        WorldPositionType.Watch => isNarrow ? BoardView.WatchNarrow : BoardView.Watch,
        WorldPositionType.Graveyard => isNarrow ? BoardView.GraveyardNarrow : BoardView.Graveyard,
        WorldPositionType.Runes => BoardView.Runes,
        WorldPositionType.ZoomOut => BoardView.ZoomOut,
        WorldPositionType.MainMenu => BoardView.MainMenu,
        WorldPositionType.MenuSecondary => BoardView.MenuSecondary,
        _ => null,
    };
}
