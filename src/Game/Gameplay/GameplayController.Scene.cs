using Movra.ControllersAndViews;
using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game;

// How a game begins and ends at the table, and what comes in from outside.
public partial class GameplayController
{
    bool _shownExtraGraveyardTutorialMessage;

    public delegate void CameraMovedAction(WorldPositionType position);

    public event CameraMovedAction? EventCameraMoved;
    public event Action? EventEscClicked;

    /// <summary>What a game is made of when the menu left none.</summary>
    public DataCollection _dataCollection
    {
        get => field ??= new Simulation(GameData.Regular, DifficultyLevel.Normal).DataOf(seed: Random.Shared.Next());
        set;
    }

    public DataCollection _tutorialDataCollection { get => field ??= GameData.Tutorial; set; }

    public WorldPositionType CurrentWorldPosition { get; private set; }
    public bool IsDialogWithNextButtonActive => _tutorialManager.IsDialogWithNextButtonActive;

    AdventurersView Adventurers => viewControllersManager!.AdventurersView;

    public void Initialize(AnimationsController animationsController)
    {
        AnimationsController = animationsController;
        animationsController.EventAnimationSequenceFinished += OnAnimationSequenceFinished;
    }

    public void Initialize(AchievementController achievementController)
    {
        AchievementController = achievementController;
        achievementController.Initialize();
    }

    public void Deinitialize() => AnimationsController.EventAnimationSequenceFinished -= OnAnimationSequenceFinished;

    protected override void OnStarted()
    {
        try
        {
            Begin();
        }
        catch (Exception error)
        {
            GoBackToLastPhase(error);
        }
    }

    void Begin()
    {
        TakeModel();
        RewiredMovraInputManager.CreateInputManagerSingletonIfNotExist();
        _tutorialManager = new(gameModel!, viewControllersManager!);
        _tutorialManager.EventTutorialFrameChanged += OnTutorialFrameChanged;
        setupViews();
        if (gameModel!.IsTutorial)
            viewControllersManager!.TutorialDialogView.Pointers.Setup(gameModel, viewControllersManager);
        decideCurrentState();
        TellGameStateChanged(gameModel!);
        RefreshTutorialView();
        _viewToGCSEventsManager.NextMove = new(() => IsBusy, AnswerPress);
        _viewToGCSEventsManager.Initialize(viewControllersManager!, _tutorialManager);
        _viewToGCSEventsManager.EventAnythingWasClicked += () => EventAnythingWasClicked?.Invoke();
        _viewToGCSEventsManager.EventStateFailed += OnStateFailed;
    }

    void TakeModel()
    {
        if (!GameModelCreator.IsDataCached)
        {
            if (_dataCollection.GameSetupData.IsTutorial)
                _dataCollection = _tutorialDataCollection;
            GameModelCreator.CacheDataCollection(_dataCollection);
        }
        GameModelCreator.SetupModelFromCachedData();
        gameModel_core = GameModelBase_core.Instance;
        MenuCamp.Remember(((GameModel)gameModel_core!).Adventurers);
    }

    protected override void setupViews()
    {
        var (model, views) = (gameModel!, viewControllersManager!);
        var cards = model.CreaturesDeck.AllCards.ToList();
        var visuals = views.VisualDataCollection;
        views.RollDicesView.Owner.SetActive(false);
        views.CreatureCardViewsManager.Initialize(
            cards, model, views.CreatureCardsLineView, views.GraveyardView, visuals, views.CreatureCardUIAnimationController);
        views.CreatureCardViewsManager.IsActionShown = () => AnimationsController.IsAnimating;
        views.SelectDurodadodiView.Initialize(visuals.creatureCardVisualDataSet, cards);
        views.ScoutView.Initialize(visuals.creatureCardVisualDataSet);
        views.ElvenScoutView.Initialize(visuals.creatureCardVisualDataSet);
        views.PickNextLocationView.Initialize(visuals.locationsCardsVisualDataSet);
        views.AdventurersView.Setup(model);
        views.CampView.Setup(model.CampManager);
        views.TutorialDialogView.Initialize(views.AdventurersView, views.CreatureCardViewsManager);
        views.FirewoodOnBoardView.Initialize(model.Firewood);
        views.DiceViewRoller.Initialize(model.AdventurerManager.GetAllDices());
    }

    protected override void OnUpdate()
    {
        currentStateBase?.OnUpdate();
        if (_viewToGCSEventsManager.NextMove is { Dice: not null } next)
            _viewToGCSEventsManager.Pass(next.Fulfil);
        if (Input.WentDown(Key.Escape))
            EventEscClicked?.Invoke();
    }

    protected override void OnLateUpdate() => currentStateBase?.OnLateUpdate();

    public void OnCameraMoved(WorldPositionType position)
    {
        CurrentWorldPosition = position;
        _viewToGCSEventsManager.Pass(state => state.OnCameraMoved(position));
        _tutorialManager?.OnCameraMoved(position);
        EventCameraMoved?.Invoke(position);
    }

    public void OnControllerButtonDown(ActionType action)
    {
        if (IsDialogWithNextButtonActive)
        {
            if (action is ActionType.Confirm or ActionType.Next)
                viewControllersManager!.TutorialDialogView.OnEventTutorialNextClicked();
            return;
        }
        // Whoever looks elsewhere doesn't see what would be chosen.
        if (!_viewToGCSEventsManager.IsActive)
            return;
        Action<GameplayControllerState>? react = action switch
        {
            ActionType.NavigationUp => state => state.OnNavigationUp(),
            ActionType.NavigationDown => state => state.OnNavigationDown(),
            ActionType.Confirm => state => state.OnSelectButtonClicked(),
            ActionType.Back => state => state.OnBackButtonClicked(),
            ActionType.Next => state => state.OnConfirmGamepadButtonClicked(),
            ActionType.NextTab => state => state.OnNextTab(),
            ActionType.PrevTab => state => state.OnPreviousTab(),
            _ => null,
        };
        if (react != null && !(action == ActionType.Confirm && _viewToGCSEventsManager.KeepFocused()))
            _viewToGCSEventsManager.Pass(react);
    }

    public void OnRightStickDirectionSelected(NavigationDirection direction) => DebugLogger_core.Log(direction);

    /// <summary>Lets the current state hear the board, or not while the player looks elsewhere.</summary>
    public void SetActive(bool setActive)
    {
        if (_viewToGCSEventsManager.IsActive == setActive)
            return;
        if (setActive)
        {
            _viewToGCSEventsManager.Initialize(viewControllersManager!, _tutorialManager);
            _viewToGCSEventsManager.Pass(state => state.OnSetActive());
        }
        else
        {
            _viewToGCSEventsManager.Deinitialize();
            _viewToGCSEventsManager.Pass(state => state.OnSetInactive());
        }
    }

    void OnTutorialFrameChanged()
    {
        RefreshTutorialView();
        Adventurers.RequestedRefresh();
    }

    public void RefreshTutorialView()
    {
        viewControllersManager!.TutorialDialogView.Setup(_tutorialManager.CurrentDialogSet);
        _tutorialManager.TutorialPointerEnable(true);
    }

    public void HideTutorialView()
    {
        viewControllersManager!.TutorialDialogView.Setup(null);
        _tutorialManager.TutorialPointerEnable(false);
    }

    /// <summary>Explains the graveyard on the first visit.</summary>
    public bool TryShowExtraGraveyardTutorialMessage()
    {
        if (_shownExtraGraveyardTutorialMessage || !gameModel!.IsTutorial)
            return false;
        _shownExtraGraveyardTutorialMessage = true;
        viewControllersManager!.TutorialDialogView.Setup(TutorialDialogSet.GetSetForId(TutorialDialogSetId.Extra_Graveyard));
        return true;
    }

    protected override void cleanupOnDestroy()
    {
        _viewToGCSEventsManager.Deinitialize();
        viewControllersManager!.CreatureCardViewsManager.Deinitialize();
        viewControllersManager!.FirewoodOnBoardView.Deinitialize();
    }
}
