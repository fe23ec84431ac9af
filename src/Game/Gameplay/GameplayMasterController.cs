using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>
/// Looks after where the player looks: the camera, the windows and the light that belong to the place and to the moment, and the buttons of
/// the gamepad.
/// </summary>
public partial class GameplayMasterController : Component
{
    readonly NavigationController _navigationController = new();
    GameplayController _gameplayController = null!;
    NavigationPanel _navigationPanel = null!;
    ClosePanelPresenter _closePanelPresenter = null!;
    IEnviroLightService _enviroLightService = null!;
    ViewControllerManager _viewControllerManager = null!;
    PauseMenuController _pauseMenuController = null!;
    [Inject(Optional = true)] readonly EyesInTheDark? _eyesInTheDark = null;
    bool _isShowWorldModeOn;

    public event GameplayController.CameraMovedAction? EventCameraMoved;
    public event Action? EventShowWorldModeChanged;

    public GameModel? GameModel => _gameplayController.GameModel;
    public WorldPositionType CurrentWorldPosition => _navigationController.CurrentWorldPosition;
    public WorldPositionType WorldPositionBasedOnGameModel => _navigationController.CameraStateBasedOnGameModel;

    /// <summary>Whether the player looks at where the game is played.</summary>
    public bool IsDefaultArea =>
        !IsShowWorldModeOn && NavigationController.IsTheSameArea(CurrentWorldPosition, WorldPositionBasedOnGameModel);

    /// <summary>The player looks around the board while a choice waits.</summary>
    public bool IsShowWorldModeOn
    {
        get => _isShowWorldModeOn;
        set
        {
            if (_isShowWorldModeOn == value)
                return;
            _isShowWorldModeOn = value;
            if (value)
                RememberFocus(); // the windows that have it close
            SetNewPosition(GameModel?.CurrentPhase == GamePhaseType.Watch ? WorldPositionType.Watch : WorldPositionType.Camp);
            RefreshGameplayWindows();
            _navigationController.Refresh(_gameplayController);
            EventShowWorldModeChanged?.Invoke();
        }
    }

    [Inject]
    public void InjectInitialize(ICameraService cameraService, IEnviroLightService enviroLightService)
    {
        _navigationController.Initialize(cameraService);
        _enviroLightService = enviroLightService;
    }

    public void Initialize(GameplayController gameplayController, ViewControllerManager viewControllerManager,
        PauseMenuController pauseMenuController, NavigationPanel navigationPanel, ClosePanelPresenter closePanelPresenter)
    {
        (_gameplayController, _viewControllerManager) = (gameplayController, viewControllerManager);
        (_pauseMenuController, _navigationPanel, _closePanelPresenter) = (pauseMenuController, navigationPanel, closePanelPresenter);

        _navigationController.EventCameraMoved += OnCameraMoved;
        gameplayController.EventSetNewPosition += SetNewPosition;
        gameplayController.EventEscClicked += OnEscClicked;
        viewControllerManager.ConfirmEndPhaseView.EventReturnToDefaultPositionClicked += OnReturnToDefaultPositionClicked;
        RewiredMovraInputManager.Instance.OnButtonDown += OnControllerButtonDown;
        RewiredMovraInputManager.Instance.OnRightStickDirectionSelected += OnRightStickDirectionSelected;
    }

    public void Deinitialize()
    {
        _navigationController.EventCameraMoved -= OnCameraMoved;
        _gameplayController.EventSetNewPosition -= SetNewPosition;
        _gameplayController.EventEscClicked -= OnEscClicked;
        _viewControllerManager.ConfirmEndPhaseView.EventReturnToDefaultPositionClicked -= OnReturnToDefaultPositionClicked;
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
            return;
        RewiredMovraInputManager.Instance.OnButtonDown -= OnControllerButtonDown;
        RewiredMovraInputManager.Instance.OnRightStickDirectionSelected -= OnRightStickDirectionSelected;
    }

    public void SetNewPosition(WorldPositionType position) => _navigationController.SetNewPosition(position);

    public void OnGameStateChanged(GameModel model)
    {
        _question = model.GetFirstExpected();
        _navigationController.Refresh(_gameplayController);
        // The player may have gone ahead to where the game has come now.
        _gameplayController.SetActive(IsDefaultArea);
        RefreshGameplayWindows();
        RefreshLight(model);
        _eyesInTheDark?.Count = model.Horde.CardsCount;
    }

    public void OnReturnToDefaultPositionClicked()
    {
        IsShowWorldModeOn = false;
        SetNewPosition(WorldPositionBasedOnGameModel);
    }

    /// <summary>Opens the menu, and closes it again. A question that lies over the board is answered first.</summary>
    public void OnEscClicked()
    {
        if (PopUpWindow.IsAnyPopupInstanceVisible())
            return;
        if (_pauseMenuController.IsVisible)
            _pauseMenuController.CloseAll();
        else
            _pauseMenuController.Show(GameModel?.IsTutorial ?? false);
    }

    void OnCameraMoved(WorldPositionType position)
    {
        EventCameraMoved?.Invoke(position);
        _gameplayController.SetActive(IsDefaultArea);
        _gameplayController.OnCameraMoved(position);
        if (CurrentWorldPosition == WorldPositionType.Watch)
        {
            _viewControllerManager.CreatureCardsLineView.ResetScroll();
            _viewControllerManager.CreatureCardViewsManager.RequestRefresh(); // the cards go back with the camera
        }
        else if (CurrentWorldPosition == WorldPositionType.Graveyard)
            _viewControllerManager.GraveyardView.ResetScroll();
        RefreshGameplayWindows();
        LeadFocus();
    }

    void RefreshLight(GameModel model)
    {
        var expected = model.GetFirstExpected();
        _enviroLightService.CurrentLightSetup = expected switch
        {
            GameOverEAD => EnviroLightSetupType.CampPhase,
            _ when model.IsLastRound => EnviroLightSetupType.FinalRound,
            ActivateLocationEAD or BolsterEAD => EnviroLightSetupType.DiceRoll,
            _ => model.CurrentPhase switch
            {
                GamePhaseType.Watch => EnviroLightSetupType.WatchPhase,
                GamePhaseType.Camp => EnviroLightSetupType.CampPhase,
                // What is healed before the camp opens is asked there already.
                GamePhaseType.Preparation when model.RestingAdventurers.Count > 0 => EnviroLightSetupType.CampPhase,
                _ => _enviroLightService.CurrentLightSetup,
            },
        };
    }
}
