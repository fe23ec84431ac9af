using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>The buttons that lead the camera to other places. The panel slides out of sight when there is no choice of place.</summary>
public sealed partial class NavigationPanel : Component
{
    const float PANEL_MOVE_DURATION = 0.6f;

    static readonly ActionType[] Directions =
        [ActionType.NavigationLeft, ActionType.NavigationRight, ActionType.NavigationUp, ActionType.NavigationDown];

    readonly List<WorldPositionToggle> _worldPositionToggles = [];
    readonly Dictionary<WorldPositionType, (KeyCap Key, GamepadButtonIcon Button)> _signs = [];
    GameModel? _gameModel;
    WorldPositionType _currentPosition;
    bool _initialized, _hideGraveyardAndWatchButtons, _hideSecondaryNavigationButtons;

    ToggleGroup _toggleGroup = null!;
    SceneObject _panel = null!, _panelVissiblePosition = null!, _panelOffScreenPosition = null!;
    SceneObject _regularBackground = null!, _shortBackground = null!;

    public sealed record WorldPositionToggle(Toggle toggle, WorldPositionType worldPosition);

    public GameplayMasterController masterController { get; set; } = null!;

    public bool IsVisible { get; private set; } = true;
    public RectTransform GraveyardPlace => ToggleOf(WorldPositionType.Graveyard).Rect;

    public bool AnyButtonVisible => !_hideGraveyardAndWatchButtons || !_hideSecondaryNavigationButtons;

    /// <summary>The tutorial shows the ways when it has explained them.</summary>
    public bool HideGraveyardAndWatchButtons
    {
        set
        {
            _hideGraveyardAndWatchButtons = value;
            SetTogglesActive(!value, WorldPositionType.Graveyard, WorldPositionType.Watch);
            RefreshContent();
            SetVisible(!value, withAnimation: true);
        }
    }

    public bool HideSecondaryNavigationButtons
    {
        set
        {
            _hideSecondaryNavigationButtons = value;
            SetTogglesActive(!value, WorldPositionType.Camp, WorldPositionType.Runes, WorldPositionType.HeroesView);
            _regularBackground.SetActive(!value);
            _shortBackground.SetActive(value);
            RefreshContent();
        }
    }

    protected override void OnStarted()
    {
        Hide(withAnimation: false);
        masterController.EventCameraMoved += OnCameraMoved;
        _currentPosition = masterController.CurrentWorldPosition;
        foreach (var place in _worldPositionToggles)
            place.toggle.ValueChanged.Bind(isOn => OnToggleValueChanged(place, isOn));
        Routines.After(0, () => _initialized = true);
        RefreshContent();
    }

    /// <summary>Whether a button is there for the place that lies in this direction.</summary>
    public bool ShowsWay(ActionType direction) => IsVisible && _worldPositionToggles.Exists(place =>
        place.worldPosition == NavigationController.Beside(_currentPosition, direction) && place.toggle.Owner.ActiveSelf);

    /// <summary>The button that leads to a place.</summary>
    public Toggle ToggleOf(WorldPositionType position) => _worldPositionToggles.Find(it => it.worldPosition == position)!.toggle;

    public void Show(bool withAnimation)
    {
        if (IsVisible && withAnimation)
            return;
        IsVisible = true;
        Tweens.Kill(_panel);
        MoveTo(_panelVissiblePosition, withAnimation, Eases.OutBack);
    }

    public void Hide(bool withAnimation)
    {
        if (!IsVisible && withAnimation)
            return;
        IsVisible = false;
        if (withAnimation)
            Tweens.Complete(_panel);
        else
            Tweens.Kill(_panel);
        MoveTo(_panelOffScreenPosition, withAnimation, Eases.InCubic);
    }

    public void SetVisible(bool visible, bool withAnimation)
    {
        if (visible)
            Show(withAnimation);
        else
            Hide(withAnimation);
    }

    public void OnGameStateChanged(GameModel model)
    {
        _gameModel = model;
        Refresh();
    }

    public void OnShowWorldModeChanged() => Refresh();

    public void OnCameraMoved(WorldPositionType position)
    {
        _currentPosition = position;
        RefreshContent();
    }

    public void OnSetNewPositionButtonClicked(WorldPositionType position) => masterController.SetNewPosition(position);

    public void OnToggleValueChanged(WorldPositionToggle place, bool value)
    {
        if (value && _initialized)
            OnSetNewPositionButtonClicked(place.worldPosition);
    }

    void Refresh()
    {
        if (masterController.IsShowWorldModeOn)
            Show(withAnimation: true);
        else if (Question.Of(_gameModel?.GetFirstExpected()).Ways is not Ways.Unchanged and var ways)
            SetVisible(AnyButtonVisible && ways == Ways.Open, withAnimation: true);
    }

    /// <summary>The button of the current place is on; where there is none for it, all are off.</summary>
    void RefreshContent()
    {
        if (_worldPositionToggles.Find(place => place.worldPosition == _currentPosition) is { } current)
            current.toggle.SetIsOnWithoutNotify(true);
        else
            _toggleGroup.SetAllTogglesOff(notify: false);
        foreach (var (place, (key, button)) in _signs)
        {
            var action = place == _currentPosition ? ActionType.INVALID
                : Array.Find(Directions, direction => NavigationController.Beside(_currentPosition, direction) == place);
            key.Action = action;
            button.Show(action);
        }
    }

    void SetTogglesActive(bool active, params ReadOnlySpan<WorldPositionType> positions)
    {
        foreach (var place in _worldPositionToggles)
            if (positions.Contains(place.worldPosition))
                place.toggle.Owner.SetActive(active);
    }

    void MoveTo(SceneObject marker, bool withAnimation, Ease ease)
    {
        var to = marker.Rect.AnchoredPosition;
        if (withAnimation)
            Tween.To(() => _panel.Rect.AnchoredPosition, value => _panel.Rect.AnchoredPosition = value, to, PANEL_MOVE_DURATION, _panel)
                .Ease(ease);
        else
            _panel.Rect.AnchoredPosition = to;
    }
}
