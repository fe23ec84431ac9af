using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class AdventurersView
{
    const float FOOTER_HEIGHT = 125, _autoScrollSpeed = 1.25f, SpeedToTop = 6, AtGoal = 0.001f;

    Adventurer? _prevSelectedAdventurer, _adventurerWithCards;
    AdventurerView? _scrollToView;
    bool _isPartyShown, _shouldScrollToCurrent, _shouldScrollToTop, _isFooterVisible;
    int _entryCount;

    public void RequestedRefresh() => _refreshRequested = true;

    /// <param name="focusOnTop">Whether the list goes back to its beginning.</param>
    public void RequestedRefresh(bool focusOnTop)
    {
        _refreshRequested = true;
        _focusOnTopRequested |= focusOnTop;
    }

    public void OnCameraMoved(WorldPositionType position)
    {
        _isPartyShown = position == WorldPositionType.HeroesView;
        RequestedRefresh();
    }

    public void OnPauseMenuOpened() => _adventurerViews.ForEach(view => view.PutBack());
    public void RefreshImmediately() => Refresh(Data, focusAtTop: false);

    protected override void OnStarted()
    {
        if (_adventurerViews.Count == 0)
            _abilitySlotsView.Hide();
    }

    protected override void OnUpdate()
    {
        ScrollToView();
        RefreshGround();
    }

    /// <summary>However often a refresh was asked for in a frame, there is one.</summary>
    protected override void OnLateUpdate()
    {
        if (!_refreshRequested)
            return;
        _refreshRequested = false;
        Refresh(Data, _focusOnTopRequested);
        _focusOnTopRequested = false;
    }

    void Refresh(VisibleElementsData data, bool focusAtTop)
    {
        RefreshAdventurers(data);
        ShowFooter(data is { AbilityVisibilityState: AbilityVisibilityStateType.ShowAbilityCardDetails, ShowUnequippedCards: false });
        RefreshScrolling(data, focusAtTop);
        RefreshAbilitySlots(data);
        RefreshCampAbility(data);
        RefreshShape(data);
        LinkNodes(data);
        ShowBeginningOf(data.VisibleAdventurers.Count);
    }

    /// <summary>Entries that have gone must not leave a list that is scrolled past its end, not even for a frame.</summary>
    void ShowBeginningOf(int entries)
    {
        if (_entryCount == entries)
            return;
        _entryCount = entries;
        var list = _scrollRect.Content;
        Layout.RebuildNow(list);
        list.AnchoredPosition = list.AnchoredPosition with { Y = 0 };
        RefreshGround();
    }

    void RefreshAdventurers(VisibleElementsData data)
    {
        IReadOnlyCollection<Dice> dicesOnRunes = [.. data.SoftUsedRunes?.Values ?? []];
        foreach (var view in _adventurerViews)
        {
            var isSelected = view.Adventurer == data.SelectedAdventurer;
            view.Refresh(data, isExpanded: isSelected && data.AbilityVisibilityState == AbilityVisibilityStateType.ShowCampAbilityDetails);
            view.Owner.SetActive(data.VisibleAdventurers.Contains(view.Adventurer) && (isSelected || !_hideNotSelectedAdventurers));
            view.MarkMultipleDicesAsSelected(data.MarkedDices);
            view.HideDicesList(dicesOnRunes);
            view.SetTamedCreatureAsMarked(data.MarkedTamedCreature);
            view.SetActive(_viewsStateProvider);
            view.SetDiceActive(_viewsStateProvider);
            view.SetAbilityCardsActive(_viewsStateProvider);
            view.SetTamedCreatureActive(_viewsStateProvider);
        }
    }

    /// <summary>Whoever is chosen next, or has the die that gamepad or keyboard stand on, has their cards dealt from their entry.</summary>
    void RefreshAbilitySlots(VisibleElementsData data)
    {
        var (slots, owner) = (_abilitySlotsView, OwnerOfFocusedDie ?? data.SelectedAdventurer);
        slots.Refresh(data, _viewsStateProvider, owner);
        slots.Owner.SetActive(!_hideAbilityCardSlots
            && data.AbilityVisibilityState == AbilityVisibilityStateType.ShowSelectedAdventurerAbilityCardSlots);
        var shown = slots.Owner.ActiveInHierarchy ? owner : null;
        var chosen = data.VisibleAdventurers.Count > 1 ? shown ?? data.SelectedAdventurer : null;
        _adventurerViews.ForEach(view => view.SetChosen(view.Adventurer == chosen));
        if (shown != null && shown != _adventurerWithCards && GetAdventurerView(shown.Id) is { Owner.ActiveInHierarchy: true } entry)
            slots.Deal(entry.Rect.ToWorld(1, 0.5f));
        _adventurerWithCards = shown;
    }

    void RefreshCampAbility(VisibleElementsData data)
    {
        var isAtCamp = data.AbilityVisibilityState == AbilityVisibilityStateType.ShowCampAbility;
        _campAbilitySlotView.Owner.SetActive(isAtCamp && data.SelectedAdventurer != null);
        // What was brought along lies in the camp until the night is over, wherever the player looks.
        if (_adventurerViews.Find(view => view.Adventurer.IsResting) is { Adventurer: var resting })
            _campAbilitySlotView.OnBoard?.Show(resting, _adventurersVisualDataSet.GetAdventurerVisualData(resting.Id),
                !isAtCamp || data.MarkedDices.Count == 0 ? null : _viewsStateProvider.IsCampSpecialActionActive);
        else
            _campAbilitySlotView.OnBoard?.Hide();
        if (!isAtCamp || data.SelectedAdventurer is not { } adventurer)
            return;
        _campAbilitySlotView.Refresh(adventurer, _adventurersVisualDataSet.GetAdventurerVisualData(adventurer.Id), _abilityCardVisualDataSet);
        _campAbilitySlotView.ShowDetails = data.IsSpecialCampActionSelected;
        _campAbilitySlotView.IsActive = _viewsStateProvider.IsCampSpecialActionActive;
    }

    /// <summary>Room below the last entry, for the buttons that lie over the list.</summary>
    void ShowFooter(bool visible)
    {
        if (_isFooterVisible == visible)
            return;
        _isFooterVisible = visible;
        AnimationsHelper.AnimateHeight(_footer.Get<LayoutElement>()!, visible ? 0 : FOOTER_HEIGHT, visible ? FOOTER_HEIGHT : 0,
            AnimationConsts.AdventurerChangeSizeDuration);
    }

    void RefreshScrolling(VisibleElementsData data, bool focusAtTop)
    {
        if (focusAtTop)
            (_shouldScrollToTop, _scrollToView) = (true, _adventurerViews.Find(view => data.VisibleAdventurers.Contains(view.Adventurer)));
        else if (data.SelectedAdventurer != _prevSelectedAdventurer)
        {
            _prevSelectedAdventurer = data.SelectedAdventurer;
            (_shouldScrollToCurrent, _scrollToView) = (true, data.SelectedAdventurer is { } selected ? GetAdventurerView(selected.Id) : null);
        }
    }

    void ScrollToView()
    {
        if (!_shouldScrollToCurrent && !_shouldScrollToTop)
            return;
        if (_scrollToView == null || _nextShape == Column)
        {
            _shouldScrollToCurrent = _shouldScrollToTop = false;
            return;
        }
        if (_scrollToView.IsAnimatingSize)
        {
            if (_shouldScrollToTop)
                _scrollRect.VerticalNormalizedPosition = 1;
            return;
        }
        var (position, goal) = (_scrollRect.VerticalNormalizedPosition, _shouldScrollToTop ? 1 : PositionOf(_scrollToView));
        var step = Time.Delta * _autoScrollSpeed * (_shouldScrollToTop ? SpeedToTop : 1);
        position += Math.Clamp(goal - position, -step, step);
        _scrollRect.VerticalNormalizedPosition = position;
        if (MathF.Abs(goal - position) > AtGoal)
            return;
        _shouldScrollToCurrent = _shouldScrollToTop = false;
        DebugLogger_core.LogWarning("FINISHED SCROLLING TO CURRENT");
    }

    /// <summary>Where the list must stand to show the entry in its middle, as far as it goes.</summary>
    float PositionOf(AdventurerView view)
    {
        var (list, window) = (_scrollRect.Content, _scrollRect.Viewport!.Height / _scrollRect.Content.LocalScale.Y);
        var hidden = list.Height - window;
        var middle = -list.ToLocal(view.Rect.ToWorld(0.5f, 0.5f)).Y;
        return hidden <= 0 ? 1 : 1 - Math.Clamp((middle - window / 2) / hidden, 0, 1);
    }
}
