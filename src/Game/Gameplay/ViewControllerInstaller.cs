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
    public FightMusicLooper _fightMusicLooper { get; set; } = null!;
    public ViewControllerManager _viewControllerManager { get; set; } = null!;
    public AnimationsController _animationsController { get; set; } = null!;
    public AchievementController _achievementController { get; set; } = null!;
    public PauseMenuController _pauseMenuController { get; set; } = null!;
    public LocationSpecialActionPresenter _locationSpecialActionPresenter { get; set; } = null!;
    public StrikingCardView _strikingCardView { get; set; } = null!;

    protected override void OnEnabled() => Install();
    protected override void OnDisabled() => Uninstall();

    public void Install()
    {
        var (game, master, views) = (_gameplayController, gameplayMasterController, _viewControllerManager);
        var visuals = views.VisualDataCollection;

        game.EventGameStateChanged += master.OnGameStateChanged;
        game.EventGameStateChanged += _navigationPanel.OnGameStateChanged;
        game.EventGameStateChanged += _gameStatusPresenter.OnGameStateChanged;
        game.EventGameStateChanged += _closePanelPresenter.OnGameStateChanged;
        game.EventAnythingWasClicked += _gameStatusPresenter.OnAnythingClicked;
        _gameStatusPresenter.Initialize(visuals.locationsCardsVisualDataSet, visuals.creatureCardVisualDataSet, views);
        game.EventGameStateChanged += _hintPresenter.OnGameStateChanged;
        game.EventGameStateChanged += _perksPanel.OnGameStateChanged;
        game.EventGameStateChanged += _fightMusicLooper.OnGameStateChanged;
        game.EventTriedAction += _hintPresenter.OnTryAction;
        game.EventWarningTriggered += _hintPresenter.OnWarningTriggered;
        game.EventGameStateChanged += _campView.OnGameStateChanged;

        game.Initialize(_animationsController);
        game.Initialize(_achievementController);
        _hintPresenter.Initialize(master);
        master.Initialize(game, views, _pauseMenuController, _navigationPanel, _closePanelPresenter);

        views.AdventurersView.Initialize(master, visuals.adventurersVisualDataSet, visuals.abilityCardVisualDataSet);
        _campView.Initialize(game);
        _animationsController.Initialize(views);
        _perksPanel.Initialize(visuals.perkVisualDataSet);
        _locationSpecialActionPresenter.Initialize(visuals.locationsCardsVisualDataSet, master);
        game.EventGameStateChanged += _locationSpecialActionPresenter.OnGameStateChanged;
        _strikingCardView.Initialize(visuals.creatureCardVisualDataSet, master);
        game.EventGameStateChanged += _strikingCardView.OnGameStateChanged;

        master.EventCameraMoved += _hintPresenter.OnCameraMoved;
        master.EventCameraMoved += views.AdventurersView.OnCameraMoved;
        master.EventCameraMoved += _gameStatusPresenter.OnCameraMoved;
        master.EventCameraMoved += _closePanelPresenter.OnCameraMoved;
        master.EventCameraMoved += _perksPanel.OnCameraMoved;
        master.EventCameraMoved += _pauseMenuController.OnCameraMoved;

        master.EventShowWorldModeChanged += _closePanelPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged += _hintPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged += _navigationPanel.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged += _gameStatusPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged += _locationSpecialActionPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged += _strikingCardView.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged += views.AdventurersView.RequestedRefresh;

        _pauseMenuController.PauseMenuOpened += views.GameStatusView.OnPauseMenuOpened;
        _pauseMenuController.PauseMenuOpened += views.AdventurersView.OnPauseMenuOpened;
        _gameStatusPresenter.EventDetailsOpened += _perksPanel.OnDetailsClick;
        _perksPanel.EventDetailsOpened += _gameStatusPresenter.HideAllTooltips;
    }

    public void Uninstall()
    {
        var (game, master, views) = (_gameplayController, gameplayMasterController, _viewControllerManager);

        game.EventGameStateChanged -= master.OnGameStateChanged;
        game.EventGameStateChanged -= _navigationPanel.OnGameStateChanged;
        game.EventGameStateChanged -= _gameStatusPresenter.OnGameStateChanged;
        game.EventGameStateChanged -= _closePanelPresenter.OnGameStateChanged;
        game.EventAnythingWasClicked -= _gameStatusPresenter.OnAnythingClicked;
        game.EventGameStateChanged -= _hintPresenter.OnGameStateChanged;
        game.EventGameStateChanged -= _perksPanel.OnGameStateChanged;
        game.EventGameStateChanged -= _fightMusicLooper.OnGameStateChanged;
        game.EventTriedAction -= _hintPresenter.OnTryAction;
        game.EventWarningTriggered -= _hintPresenter.OnWarningTriggered;
        game.EventGameStateChanged -= _campView.OnGameStateChanged;
        game.EventGameStateChanged -= _locationSpecialActionPresenter.OnGameStateChanged;
        game.EventGameStateChanged -= _strikingCardView.OnGameStateChanged;

        master.EventCameraMoved -= _hintPresenter.OnCameraMoved;
        master.EventCameraMoved -= views.AdventurersView.OnCameraMoved;
        master.EventCameraMoved -= _gameStatusPresenter.OnCameraMoved;
        master.EventCameraMoved -= _closePanelPresenter.OnCameraMoved;
        master.EventCameraMoved -= _perksPanel.OnCameraMoved;
        master.EventCameraMoved -= _pauseMenuController.OnCameraMoved;

        master.EventShowWorldModeChanged -= _closePanelPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged -= _hintPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged -= _navigationPanel.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged -= _gameStatusPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged -= _locationSpecialActionPresenter.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged -= _strikingCardView.OnShowWorldModeChanged;
        master.EventShowWorldModeChanged -= views.AdventurersView.RequestedRefresh;

        _pauseMenuController.PauseMenuOpened -= views.GameStatusView.OnPauseMenuOpened;
        _pauseMenuController.PauseMenuOpened -= views.AdventurersView.OnPauseMenuOpened;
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
