using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

// The way of gamepad and keyboard along the line.
public sealed partial class CreatureCardsLineView
{
    readonly List<SelectableComponentUI> _selectableComponentUIs = [];
    Routine? _entering;

    public ViewGamepadManager? GamepadManager { get; set; }

    public IAdversityCard? GetCreatureCardWithFocus() =>
        FilteredCards.Find(card => ViewOf(card) is { SelectableComponentUI.Enabled: true });

    /// <summary>Leads the focus to the first card that lies there. While none does, it waits where it is.</summary>
    public void EnterFirstSelectableComponentUI()
    {
        _entering?.Stop();
        _entering = Run(EnterAsSoonAsDealt());
    }

    IEnumerator EnterAsSoonAsDealt()
    {
        var before = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        while (!_selectableComponentUIs.Exists(node => node.Enter(NavigationDirection.INVALID, animating: true)))
        {
            yield return null;
            if (RewiredMovraInputManager.Instance.CurrentSelectedComponent != before)
                yield break;
        }
    }

    public void RefreshSelectableComponentUIs()
    {
        _selectableComponentUIs.Clear();
        CreatureCardView3D? previous = null;
        foreach (var card in _lineHolder.Cards)
        {
            if (card == null || ViewOf(card) is not { } view)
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
