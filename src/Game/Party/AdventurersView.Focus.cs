using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game.View;

public sealed partial class AdventurersView
{
    /// <summary>To which the player has gone last, wherever the focus is now. Where the game has led it doesn't count.</summary>
    Dice? _dieGoneTo;

    /// <summary>Leads from the ability cards to the creature line.</summary>
    public ViewGamepadManager? GamepadManager { get; set; }

    public SelectableComponentUI SpecialActionNode => _campAbilitySlotView.SelectableComponentUI;
    public bool HasSpecialActionFocus => _campAbilitySlotView.SelectableComponentUI.HasFocus();

    public void EnterSelectableComponentUI()
    {
        if (_adventurerViews.Count == 0)
            return;
        var last = _adventurerViews[^1].SelectableComponentUI;
        (_selectableComponentUI.SelectableDown, _selectableComponentUI.SelectableUp) = (last, last);
        _selectableComponentUI.Enter(NavigationDirection.INVALID, true);
    }

    public bool HasEntryFocus => _adventurerViews.Exists(view => view.SelectableComponentUI.Selected);

    public void EnterFirstEntry() => _adventurerViews.FirstOrDefault()?.SelectableComponentUI.Enter(NavigationDirection.INVALID, true);

    /// <summary>
    /// Prefers a die that can be used: the one to which the player has gone last, even if it was picked up and put down since, then those of
    /// whoever was chosen last.
    /// </summary>
    public void EnterFirstDieSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers, Predicate<Dice> canBeUsed)
    {
        var views = adventurers.OrderBy(adventurer => adventurer != _abilitySlotsView.LastVisibleData.SelectedAdventurer)
            .Select(adventurer => GetAdventurerView(adventurer.Id)).OfType<AdventurerView>().ToList();
        var first = First(dice => dice == _dieGoneTo && canBeUsed(dice)) ?? First(canBeUsed)
            ?? views.Select(view => view.FirstDieSelectableComponentUI()).FirstOrDefault(node => node != null);
        first?.Enter(NavigationDirection.INVALID, true);

        SelectableComponentUI? First(Predicate<Dice> fits) =>
            views.Select(view => view.FirstDieSelectableComponentUI(fits)).FirstOrDefault(node => node != null);
    }

    /// <summary>Whoever turns to somebody else no longer means the die. Each night begins with nobody chosen.</summary>
    public void ForgetDieOfOthers(Adventurer? chosen)
    {
        if (_dieGoneTo?.Id.AdventurerId != chosen?.Id)
            _dieGoneTo = null;
    }

    public void EnterFirstTamedCreatureSelectableComponentUI() =>
        _adventurerViews.SelectMany(view => view.TamedComponentUIs).FirstOrDefault(node => node.IsActive())?.Enter(NavigationDirection.INVALID, true);

    /// <summary>Prefers a card that can be chosen.</summary>
    public void EnterFirstAbilitySelectableComponentUI(Adventurer adventurer)
    {
        _abilitySlotsView.Refresh(_abilitySlotsView.LastVisibleData, _viewsStateProvider, adventurer);
        _abilitySlotsView.EnterFirstCard();
    }

    /// <summary>Leads from a die to the cards of its owner.</summary>
    public void EnterAbilitiesOfFocused()
    {
        if (OwnerOfFocusedDie is { } owner)
            EnterFirstAbilitySelectableComponentUI(owner);
    }

    /// <summary>Prefers a card that can be chosen.</summary>
    public void EnterFirstAbilityDetailsSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers, Predicate<AbilityCard> canBeChosen)
    {
        var cards = adventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards).ToList();
        var first = cards.Find(canBeChosen) ?? cards.FirstOrDefault();
        if (first != null)
            GetAdventurerView(first.Id.AdventurerId)?.EnterAbilityDetailsSelectableComponentUI(first);
    }

    /// <summary>Shows the cards of whoever owns the die with the focus, as a click on their portrait does.</summary>
    public void OpenCardsOfFocused()
    {
        if (OwnerOfFocusedDie is { } owner)
            OnAdventurerClicked(owner);
    }

    public Dice? GetDiceWithFocus() => _adventurerViews.Select(view => view.GetDiceWithFocus()).FirstOrDefault(dice => dice != null);
    public AbilityCardId GetAbilityCardWithFocus() => _abilitySlotsView.GetAbilityCardWithFocus();

    public AbilityCardId GetAbilityDetailsViewWithFocus()
    {
        foreach (var view in _adventurerViews)
            if (view.GetAbilityDetailsViewWithFocus() is var card && card != AbilityCardId.NoId)
                return card;
        return AbilityCardId.NoId;
    }

    public CreatureCard? GetTamedCreatureWithFocus(out Adventurer? owner)
    {
        var view = _adventurerViews.Find(view => view.GetTamedCreatureWithFocus() != null);
        owner = view?.Adventurer;
        return view?.GetTamedCreatureWithFocus();
    }

    static bool IsPlayedByFocus => RewiredMovraInputManager.Instance is var input
        && input.CanControllerButtonsBeProceededInWindows() && input.CurrentControllType != ControllType.MOUSE_OR_TOUCH;

    void LinkNodes(VisibleElementsData data)
    {
        var visible = _adventurerViews.FindAll(view => data.VisibleAdventurers.Contains(view.Adventurer));
        // Whoever stood above may be resting now.
        foreach (var node in visible.FirstOrDefault()?.EquippedSelectableComponentUIs ?? [])
            node.SelectableUp = null;
        for (var i = 1; i < visible.Count; i++)
            Link(visible[i - 1], visible[i], data.ShowUnequippedCards);
        // Whoever has no dice left doesn't stand in the way to those of others.
        var withDice = visible.FindAll(view => view.FirstDieSelectableComponentUI() != null);
        for (var i = 1; i < withDice.Count; i++)
            LinkDice(withDice[i - 1], withDice[i]);
        GamepadManager?.SetFirstAbilitySlot(_abilitySlotsView.AbilityCardSelectableComponentUIs);
    }

    static void Link(AdventurerView upper, AdventurerView lower, bool showUnequippedCards)
    {
        FocusLinks.Below(upper.SelectableComponentUI, lower.SelectableComponentUI);
        foreach (var (above, below) in upper.LowestCards(showUnequippedCards).Zip(lower.EquippedSelectableComponentUIs))
            FocusLinks.Below(above, below);
    }

    static void LinkDice(AdventurerView upper, AdventurerView lower)
    {
        var (firstAbove, firstBelow) = (upper.FirstDieSelectableComponentUI(), lower.FirstDieSelectableComponentUI());
        foreach (var node in upper.DiceSelectableComponentUIs.Concat(upper.TamedComponentUIs))
            node.SelectableDown = firstBelow;
        foreach (var node in lower.DiceSelectableComponentUIs.Concat(lower.TamedComponentUIs))
            node.SelectableUp = firstAbove;
    }

    Adventurer? OwnerOfFocusedDie =>
        IsPlayedByFocus && GetDiceWithFocus() is { } dice ? _gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId) : null;

    void OnDiceEnter(Dice dice)
    {
        if (RewiredMovraInputManager.Instance.HasPressMovedFocus)
            _dieGoneTo = dice;
        if (IsPlayedByFocus)
            RefreshAbilitySlots(_abilitySlotsView.LastVisibleData);
    }

    /// <summary>What follows the focus goes back to what is chosen when the player takes the mouse.</summary>
    void OnControllTypeChanged(ControllType type) => RequestedRefresh();

    void OnEntryEnter(AdventurerId adventurer)
    {
        if (IsPlayedByFocus)
            (_shouldScrollToCurrent, _scrollToView) = (true, GetAdventurerView(adventurer));
    }

    void ShowCampAbilityDetails() => _campAbilitySlotView.ShowDetails = true;
    void HideCampAbilityDetails() => _campAbilitySlotView.ShowDetails = false;
}
