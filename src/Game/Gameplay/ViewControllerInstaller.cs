using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>
/// Connects the views of the board with whom they follow. The order matters: the camera and the windows are where they belong before the
/// others look.
/// </summary>
public sealed class ViewControllerInstaller : Component
{
    public GameplayController _gameplayController { get; set; } = null!;
    public GameplayMasterController gameplayMasterController { get; set; } = null!;
    public NavigationPanel _navigationPanel { get; set; } = null!;
    public ClosePanelPresenter _closePanelPresenter { get; set; } = null!;
    public GameStatusPresenter _gameStatusPresenter { get; set; } = null!;
    public HintPresenter _hintPresenter { get; set; } = null!;
    public PerksPanel _perksPanel { get; set; } = null!;
    public CampView _campView { get; set; } = null!;
    public CampMusicLooper _campMusicLooper { get; set; } = null!;
    public FightMusicLooper _fightMusicLooper { get; set; } = null!;
    public ViewControllerManager _viewControllerManager { get; set; } = null!;
    public AnimationsController _animationsController { get; set; } = null!;
    public AchievementController _achievementController { get; set; } = null!;
    public PauseMenuController _pauseMenuController { get; set; } = null!;
    public LocationSpecialActionPresenter _locationSpecialActionPresenter { get; set; } = null!;
    public StrikingCardView _strikingCardView { get; set; } = null!;

    // Who hears of what, in this order.

    GameplayController.GameStateChangedAction GameFollowers =>
        (GameplayController.GameStateChangedAction)gameplayMasterController.OnGameStateChanged
        + _navigationPanel.OnGameStateChanged
        + _gameStatusPresenter.OnGameStateChanged
        + _closePanelPresenter.OnGameStateChanged
        + _hintPresenter.OnGameStateChanged
        + _perksPanel.OnGameStateChanged
        + _campMusicLooper.OnGameStateChanged
        + _fightMusicLooper.OnGameStateChanged
        + _campView.OnGameStateChanged
        + _locationSpecialActionPresenter.OnGameStateChanged
        + _strikingCardView.OnGameStateChanged;

    GameplayController.CameraMovedAction CameraFollowers =>
        (GameplayController.CameraMovedAction)_hintPresenter.OnCameraMoved
        + _viewControllerManager.AdventurersView.OnCameraMoved
        + _gameStatusPresenter.OnCameraMoved
        + _closePanelPresenter.OnCameraMoved
        + _perksPanel.OnCameraMoved
        + _locationSpecialActionPresenter.OnCameraMoved
        + _pauseMenuController.OnCameraMoved;

    Action WorldModeFollowers =>
        (Action)_closePanelPresenter.OnShowWorldModeChanged
        + _hintPresenter.OnShowWorldModeChanged
        + _navigationPanel.OnShowWorldModeChanged
        + _gameStatusPresenter.OnShowWorldModeChanged
        + _locationSpecialActionPresenter.OnShowWorldModeChanged
        + _strikingCardView.OnShowWorldModeChanged
        + _viewControllerManager.AdventurersView.RequestedRefresh;

    Action PauseFollowers =>
        (Action)_viewControllerManager.GameStatusView.OnPauseMenuOpened + _viewControllerManager.AdventurersView.OnPauseMenuOpened;

    protected override void OnEnabled() => Install();
    protected override void OnDisabled() => Uninstall();

    public void Install()
    {
        var (game, master, views) = (_gameplayController, gameplayMasterController, _viewControllerManager);
        var visuals = views.VisualDataCollection;

        game.EventGameStateChanged += GameFollowers;
        game.EventAnythingWasClicked += _gameStatusPresenter.OnAnythingClicked;
        game.EventTriedAction += _hintPresenter.OnTryAction;
        game.EventWarningTriggered += _hintPresenter.OnWarningTriggered;
        master.EventCameraMoved += CameraFollowers;
        master.EventShowWorldModeChanged += WorldModeFollowers;
        _pauseMenuController.PauseMenuOpened += PauseFollowers;
        _gameStatusPresenter.EventDetailsOpened += _perksPanel.OnDetailsClick;
        _perksPanel.EventDetailsOpened += _gameStatusPresenter.HideAllTooltips;

        _gameStatusPresenter.Initialize(visuals.locationsCardsVisualDataSet, visuals.creatureCardVisualDataSet, views);
        game.Initialize(_animationsController);
        game.Initialize(_achievementController);
        _hintPresenter.Initialize(master);
        master.Initialize(game, views, _pauseMenuController, _navigationPanel, _closePanelPresenter);
        views.AdventurersView.Initialize(master, visuals.adventurersVisualDataSet, visuals.abilityCardVisualDataSet);
        _campView.Initialize(game);
        _campView.PanelStateProvider = master;
        _animationsController.Initialize(views);
        _perksPanel.Initialize(visuals.perkVisualDataSet);
        _locationSpecialActionPresenter.Initialize(visuals.locationsCardsVisualDataSet, master);
        _strikingCardView.Initialize(visuals.creatureCardVisualDataSet, master);
    }

    public void Uninstall()
    {
        var (game, master, views) = (_gameplayController, gameplayMasterController, _viewControllerManager);

        game.EventGameStateChanged -= GameFollowers;
        game.EventAnythingWasClicked -= _gameStatusPresenter.OnAnythingClicked;
        game.EventTriedAction -= _hintPresenter.OnTryAction;
        game.EventWarningTriggered -= _hintPresenter.OnWarningTriggered;
        master.EventCameraMoved -= CameraFollowers;
        master.EventShowWorldModeChanged -= WorldModeFollowers;
        _pauseMenuController.PauseMenuOpened -= PauseFollowers;
        _gameStatusPresenter.EventDetailsOpened -= _perksPanel.OnDetailsClick;
        _perksPanel.EventDetailsOpened -= _gameStatusPresenter.HideAllTooltips;

        game.Deinitialize();
        master.Deinitialize();
        views.AdventurersView.Deinitialize();
        _animationsController.Deinitialize();
        _perksPanel.Deinitialize();
        _locationSpecialActionPresenter.Deinitialize();
        _hintPresenter.Deinitialize();
    }
}
