using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game.View;

public sealed partial class AdventurerView
{
    readonly List<SelectableComponentUI> _equippedSelectableComponentUIs = [], _notEquippedSelectableComponentUIs = [];

    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;
    public IReadOnlyList<SelectableComponentUI> DiceSelectableComponentUIs => [.. _diceViews.Select(view => view.SelectableComponentUI)];
    public IReadOnlyList<SelectableComponentUI> TamedComponentUIs => [.. _tamedCreatureViews.Select(view => view.SelectableComponentUI)];
    public IReadOnlyList<SelectableComponentUI> EquippedSelectableComponentUIs => _equippedSelectableComponentUIs;

    /// <summary>The lowest card of each column.</summary>
    public IReadOnlyList<SelectableComponentUI> LowestCards(bool showUnequippedCards) => showUnequippedCards
        ? [.. _notEquippedSelectableComponentUIs, .. _equippedSelectableComponentUIs.Skip(_notEquippedSelectableComponentUIs.Count)]
        : _equippedSelectableComponentUIs;

    public Dice? GetDiceWithFocus() => _diceViews.Find(view => view.SelectableComponentUI.HasFocus())?.Dice;

    public CreatureCard? GetTamedCreatureWithFocus() => _tamedCreatureViews.Find(view => view.SelectableComponentUI.HasFocus())?.CreatureCard;

    public AbilityCardId GetAbilityDetailsViewWithFocus()
    {
        foreach (var card in Adventurer.EquippedAbilityCards.Concat(Adventurer.NotEquippedAbilityCards))
            if (_cardViews[card.Id].SelectableComponentUI.HasFocus())
                return card.Id;
        return AbilityCardId.NoId;
    }

    /// <summary>Or the first tamed creature, when no die is left.</summary>
    public SelectableComponentUI? FirstDieSelectableComponentUI() =>
        DiceSelectableComponentUIs.Concat(TamedComponentUIs).FirstOrDefault(node => node.IsActive());

    public SelectableComponentUI? FirstDieSelectableComponentUI(Predicate<Dice> canBeUsed) =>
        _diceViews.Find(view => view.SelectableComponentUI.IsActive() && canBeUsed(view.Dice))?.SelectableComponentUI;

    public void EnterAbilityDetailsSelectableComponentUI(AbilityCard card)
    {
        var node = _cardViews[card.Id].SelectableComponentUI;
        node.Owner.SetActive(true);
        node.Enter(NavigationDirection.INVALID, true);
    }

    void LinkCards()
    {
        FocusLinks.Row(_equippedSelectableComponentUIs);
        FocusLinks.Row(_notEquippedSelectableComponentUIs);
        foreach (var (equipped, other) in _equippedSelectableComponentUIs.Zip(_notEquippedSelectableComponentUIs))
            FocusLinks.Below(equipped, other);
    }

    void OnDiceEnter()
    {
        if (GetDiceWithFocus() is { } dice)
            EventDiceEnter?.Invoke(dice);
    }

    void OnCardEnter()
    {
        if (GetAbilityDetailsViewWithFocus() is var card && card != AbilityCardId.NoId)
            EventAbilityCardDetailsEnter?.Invoke(card.AdventurerId);
    }
}
