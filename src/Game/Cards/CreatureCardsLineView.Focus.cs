using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

// The way of gamepad and keyboard along the line.
public sealed partial class CreatureCardsLineView
{
    readonly List<SelectableComponentUI> _selectableComponentUIs = [];

    public ViewGamepadManager? GamepadManager { get; set; }

    public IAdversityCard? GetCreatureCardWithFocus() =>
        FilteredCards.Find(card => _cardsViewProvider?.GetCardViewById(card.Id) is { SelectableComponentUI.Enabled: true });

    public SelectableComponentUI? FirstSelectableComponentUI() =>
        _lineHolder.Cards is [{ } first, ..] ? _cardsViewProvider?.GetCardViewById(first.Id)?.SelectableComponentUI : null;

    public void EnterFirstSelectableComponentUI() => FirstSelectableComponentUI()?.Enter(NavigationDirection.INVALID, animating: true);

    public void RefreshSelectableComponentUIs()
    {
        _selectableComponentUIs.Clear();
        CreatureCardView3D? previous = null;
        foreach (var card in _lineHolder.Cards)
        {
            if (card == null || _cardsViewProvider?.GetCardViewById(card.Id) is not { } view)
                continue;
            _selectableComponentUIs.Add(view.SelectableComponentUI);
            view.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.LEFT, null);
            view.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.RIGHT, null);
            if (previous != null)
                ConnectSelectableComponentUIs(previous, view);
            previous = view;
        }
        GamepadManager?.SetFirstCreatureCard(_selectableComponentUIs);
    }

    public static void ConnectSelectableComponentUIs(CreatureCardView3D view, CreatureCardView3D nextView)
    {
        view.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.RIGHT, nextView.SelectableComponentUI);
        nextView.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.LEFT, view.SelectableComponentUI);
    }
}
