using Movra.ControllersAndViews;
using Movra.Logic;

namespace Movra.Game;

/// <summary>Leads the camera to where the game is played, and elsewhere when the player wants to look around.</summary>
public sealed class NavigationController
{
    ICameraService? _cameraService;
    WorldPositionType _currentWorldPosition;
    WorldPositionType _previousCameraStateBasedOnGameModel;

    public event GameplayController.CameraMovedAction? EventCameraMoved;

    /// <summary>Where the game is played now.</summary>
    public WorldPositionType CameraStateBasedOnGameModel { get; private set; }

    public WorldPositionType CurrentWorldPosition
    {
        get => _currentWorldPosition;
        set
        {
            _currentWorldPosition = value;
            _cameraService?.CurrentWorldPosition = value;
        }
    }

    /// <summary>The runes belong to the camp.</summary>
    public static bool IsTheSameArea(WorldPositionType a, WorldPositionType b) => a == b
        || (a, b) is (WorldPositionType.Camp, WorldPositionType.Runes) or (WorldPositionType.Runes, WorldPositionType.Camp);

    public void Initialize(ICameraService cameraService) => _cameraService = cameraService;

    /// <summary>Everybody is told, also when the camera is there already.</summary>
    public void SetNewPosition(WorldPositionType position)
    {
        CurrentWorldPosition = position;
        EventCameraMoved?.Invoke(position);
    }

    /// <summary>Follows the game to another area; otherwise the camera stays where the player has led it.</summary>
    public void Refresh(GameplayController gameplayController)
    {
        _previousCameraStateBasedOnGameModel = CameraStateBasedOnGameModel;
        CameraStateBasedOnGameModel = GetDefaultWorldPositionForCurrentGame(gameplayController);
        if (CameraStateBasedOnGameModel != _previousCameraStateBasedOnGameModel
            && !IsTheSameArea(CameraStateBasedOnGameModel, CurrentWorldPosition))
            SetNewPosition(CameraStateBasedOnGameModel);
    }

    public WorldPositionType GetDefaultWorldPositionForCurrentGame(GameplayController gameplayController) =>
        Question.Of(gameplayController.GameModel?.GetFirstExpected()).Place ?? gameplayController.GameModel?.CurrentPhase switch
        {
            GamePhaseType.Camp => gameplayController.IsSelectingRunes ? WorldPositionType.Runes : WorldPositionType.Camp,
            GamePhaseType.Watch => WorldPositionType.Watch,
            _ => WorldPositionType.SelectAdventurerPlace,
        };

    /// <summary>The places lie as the direction buttons lead. Where there is none in that direction, the camera stays.</summary>
    public void OnControllerButtonDown(ActionType action)
    {
        var to = Beside(CurrentWorldPosition, action);
        if (to != WorldPositionType.NoType)
            SetNewPosition(to);
    }

    /// <summary>The place itself where there is none in that direction.</summary>
    public static WorldPositionType Beside(WorldPositionType place, ActionType action) => (place, action) switch
    {
        (WorldPositionType.Camp, ActionType.NavigationLeft) => WorldPositionType.Runes,
        (WorldPositionType.Camp, ActionType.NavigationUp) => WorldPositionType.Watch,
        (WorldPositionType.Camp, ActionType.NavigationDown) => WorldPositionType.HeroesView,
        (WorldPositionType.Watch, ActionType.NavigationLeft) => WorldPositionType.Graveyard,
        (WorldPositionType.Watch, ActionType.NavigationDown) => WorldPositionType.Camp,
        (WorldPositionType.Graveyard, ActionType.NavigationRight) => WorldPositionType.Watch,
        (WorldPositionType.Graveyard, ActionType.NavigationDown) => WorldPositionType.Runes,
        (WorldPositionType.Runes, ActionType.NavigationRight) => WorldPositionType.Camp,
        (WorldPositionType.Runes, ActionType.NavigationUp) => WorldPositionType.Graveyard,
        (WorldPositionType.Runes, ActionType.NavigationDown) => WorldPositionType.HeroesView,
        (WorldPositionType.HeroesView, ActionType.NavigationUp) => WorldPositionType.Camp,
        (WorldPositionType.Camp or WorldPositionType.Watch or WorldPositionType.Graveyard or WorldPositionType.Runes
            or WorldPositionType.HeroesView, _) => place,
        _ => WorldPositionType.NoType,
    };
}
