using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The bar at the top: where the game stands. Each counter opens a note that says more, one at a time.</summary>
public sealed partial class GameStatusPresenter : Component
{
    const float TimeOfAStep = 0.3f;

    CreatureDeckView _creatureDeckView = null!;
    HordeView _hordeView = null!;
    NextDurodadodiView _nextDurodadodiView = null!;
    FireIndicatorView _fireIndicatorView = null!;
    CurrentLocationView _currentLocationView = null!;
    CreatureDeckDetailsView _creatureDeckDetailsView = null!;
    FirewoodDetailsView _firewoodDetailsView = null!;
    PauseMenuButton _pauseMenuButton = null!;
    SceneObject _verticalNavigationPadIco = null!, _navigationPadIco = null!;

    bool _isBlockedByTutorial, _hasFocus, _isHorizontalNavigationBlocked;
    int _night, _creaturesTonight;
    CreatureCard? _currentCreatureCard;
    LocationsCardsVisualDataSet _locationsCardsVisualDataSet = new();
    CreatureCardVisualDataSet _creatureCardsVisualDataSet = new();
    GameModel? _gameModel;

    /// <summary>The notes with their counters, from left to right.</summary>
    (BaseTopBarDetailsView Details, BaseTopBarView Counter, Action Show)[] _detailsViews = [];

    public GameplayMasterController? MasterController { get; set; }
    public PauseMenuButton PauseMenuButton => _pauseMenuButton;
    public HordeDetailsView HordeDetailsView { get; private set; } = null!;
    public NextDurodadodiDetailsView NextDurodadodiDetailsView { get; private set; } = null!;
    public bool IsShown { get; private set; }

    public event Action? EventDetailsOpened;

    // Where the piles are counted, for the cards that fly there.
    public RectTransform DeckPlace => _creatureDeckView.Rect;
    public RectTransform HordePlace => _hordeView.Rect;
    public RectTransform BossesPlace => _nextDurodadodiView.Rect;

    /// <summary>Whether a gamepad walks from note to note.</summary>
    public bool HasFocus
    {
        get => _hasFocus;
        private set
        {
            _hasFocus = value;
            _navigationPadIco.SetActive(value);
            _verticalNavigationPadIco.GetInChildren<KeyCap>(inactive: true)!.Side = value ? -1 : 1; // up opens, down closes
        }
    }

    public bool IsBlockedByTutorial
    {
        set
        {
            _isBlockedByTutorial = value;
            Show();
        }
    }

    public void Initialize(LocationsCardsVisualDataSet locations, CreatureCardVisualDataSet creatures, ViewControllerManager views) =>
        (_locationsCardsVisualDataSet, _creatureCardsVisualDataSet) = (locations, creatures);

    public void OnGameStateChanged(GameModel model)
    {
        _gameModel = model;
        Refresh();
    }

    /// <summary>The fire itself shows each change at once, before the board has told the rest.</summary>
    public void ShowFirewood(int level) => _fireIndicatorView.Setup(level);

    public void OnShowWorldModeChanged() => Refresh();
    public void OnCameraMoved(WorldPositionType position) => HideAllTooltips();
    public void OnPauseMenuOpened() => HideAllTooltips();
    public void OnDetailsViewClicked() => HideAllTooltips();
    public void OnAnythingClicked() { }

    public void OnRightStickDirectionSelected(NavigationDirection direction)
    {
        if (!IsShown)
            return;
        switch (direction)
        {
            case NavigationDirection.LEFT when !_isHorizontalNavigationBlocked:
                ShowNeighbour(-1);
                break;
            case NavigationDirection.RIGHT when !_isHorizontalNavigationBlocked:
                ShowNeighbour(1);
                break;
            case NavigationDirection.DOWN:
                HideAllTooltips();
                break;
            case NavigationDirection.UP when !HasFocus:
                ShowViewAtIndex(0);
                break;
        }
    }

    protected override void OnStarted() => Refresh();

    void OnShowMapView() => MasterController?.SetNewPosition(WorldPositionType.Map);

    void ShowCreatureDeckDetails()
    {
        _creatureDeckDetailsView.Show(_gameModel!.CreaturesDeck.CreaturesLeftCount,
            Pile(PileType.Remaining).FindSummonCards().Count + _gameModel.CreatureLineHolder.SummonCardsCount);
    }

    void ShowHordeDetails() => HordeDetailsView.Show(_gameModel!.Horde.CardsCount);

    void ShowNextDurodadodiDetails()
    {
        NextDurodadodiDetailsView.SetCount(_gameModel!.Durodadodi.CardsCount);
        NextDurodadodiDetailsView.Show(IsAnyBossLeft ? _currentCreatureCard : null, _creatureCardsVisualDataSet);
    }

    void ShowFireDetails() => _firewoodDetailsView.Show(_gameModel!.Firewood);

    /// <summary>What a press on a counter does.</summary>
    void Toggle(int index)
    {
        if (!_detailsViews[index].Details.IsOpen)
            ShowViewAtIndex(index);
        else
            HideAllTooltips();
    }

    void ShowNeighbour(int step)
    {
        _isHorizontalNavigationBlocked = true;
        Routines.After(TimeOfAStep, () => _isHorizontalNavigationBlocked = false, linkedTo: Owner);
        ShowViewAtIndex((GetSelectedViewIndex() + step + _detailsViews.Length) % _detailsViews.Length);
    }

    int GetSelectedViewIndex() => Math.Max(0, Array.FindIndex(_detailsViews, view => view.Details.IsOpen));

    void ShowViewAtIndex(int index)
    {
        if (_gameModel == null)
            return;
        HideAllTooltips();
        HasFocus = true;
        _detailsViews[index].Counter.IsSelected = true;
        _detailsViews[index].Show();
        EventDetailsOpened?.Invoke();
    }

    public void HideAllTooltips()
    {
        HasFocus = false;
        foreach (var (details, counter, _) in _detailsViews)
            if (details.IsOpen)
            {
                counter.IsSelected = false;
                details.Hide();
            }
    }

    void Refresh()
    {
        if (_gameModel == null)
            return;
        if (MasterController is { IsShowWorldModeOn: true })
        {
            Show();
            return;
        }
        var expected = _gameModel.GetFirstExpected();
        if (Question.Of(expected).HidesStatusBar)
        {
            Hide();
            return;
        }
        Show();
        _pauseMenuButton.Setup(_gameModel.IsTutorial);
        RefreshLocation();
        RefreshNextDurodadodi();
        _creatureDeckView.Setup(_gameModel.CreaturesDeck.CreaturesLeftCount);
        _hordeView.Setup(_gameModel.Horde.CardsCount);
        _fireIndicatorView.Setup(_gameModel.Firewood.Level);
        if (expected is not (TriggerWatchPhaseEAD or TriggerRefreshCreaturesLineEAD or VirtualWatchPhaseEAD))
            HideAllTooltips();
        else if (Array.Find(_detailsViews, view => view.Details.IsOpen) is { Show: { } show })
            show();
    }

    /// <summary>On the last night the horde joins the line.</summary>
    void RefreshLocation()
    {
        if (_gameModel!.LocationCardsManager.CurrentLocation is not { } location)
            return;
        var isWatchToCome = _gameModel.CurrentPhase is GamePhaseType.Preparation or GamePhaseType.Camp;
        var creatures = !isWatchToCome ? _gameModel.CreatureLineHolder.CardsCount
            : _gameModel.IsLastRound ? location.CreatureCount + _gameModel.Horde.CardsCount
            : location.CreatureCount;
        if (_night != _gameModel.RoundNumber)
            (_night, _creaturesTonight) = (_gameModel.RoundNumber, location.CreatureCount);
        _creaturesTonight = Math.Max(_creaturesTonight, creatures);
        _currentLocationView.SetLocation(location, _locationsCardsVisualDataSet.GetLocationVisualData(location.Id), _gameModel.RoundNumber,
            _gameModel.RoundsCount, creatures, _creaturesTonight);
    }

    /// <summary>After the last boss its picture stays, crossed out.</summary>
    void RefreshNextDurodadodi()
    {
        var bosses = _gameModel!.Durodadodi;
        _nextDurodadodiView.SetCount(bosses.CardsCount);
        if (!bosses.TryGetFirstCreatureOfPile(out var next) || next == _currentCreatureCard)
            return;
        _currentCreatureCard = next;
        _nextDurodadodiView.SetCreatureCard(_creatureCardsVisualDataSet.GetCreatureCardVisualData(next.Id));
    }

    void Show()
    {
        IsShown = true;
        SetVisible(true);
    }

    void Hide()
    {
        IsShown = false;
        HideAllTooltips();
        SetVisible(false);
    }

    void SetVisible(bool visible)
    {
        _plate.SetActive(visible);
        ReadOnlySpan<Component> views = [_fireIndicatorView, _currentLocationView, _nextDurodadodiView, _creatureDeckView, _hordeView];
        foreach (var view in views)
            view.Owner.SetActive(visible && !_isBlockedByTutorial);
        _noBossLeft.SetActive(visible && !_isBlockedByTutorial && !IsAnyBossLeft);
        _pauseMenuButton.Owner.SetActive(visible);
        _verticalNavigationPadIco.SetActive(visible && !_isBlockedByTutorial);
    }

    bool IsAnyBossLeft => _gameModel == null || _gameModel.Durodadodi.CardsCount > 0;

    ICardsPile Pile(PileType type) => _gameModel!.CreatureCardsManager.GetCardsPile(type)!;
}
