using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

// The way of gamepad and keyboard along the line.
public sealed partial class CreatureCardsLineView
{
    Routine? _entering;

    public ViewGamepadManager? GamepadManager { get; set; }

    public IAdversityCard? GetCreatureCardWithFocus() =>
        FilteredCards.Find(card => ViewOf(card) is { SelectableComponentUI.Enabled: true });

    /// <summary>Leads the focus to the first card that can be chosen, or else to the first. Until that one lies there, it waits where it is.</summary>
    public void EnterFirstSelectableComponentUI()
    {
        _entering?.Stop();
        _entering = Run(EnterAsSoonAsDealt());
    }

    IEnumerator EnterAsSoonAsDealt()
    {
        var before = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        while (FirstToChoose is not { } card || ViewOf(card)?.SelectableComponentUI.Enter(NavigationDirection.INVALID, animating: true) != true)
        {
            yield return null;
            if (RewiredMovraInputManager.Instance.CurrentSelectedComponent != before)
                yield break;
        }
    }

    /// <summary>A card that fell with the focus would pass it on to some card of the next line, and the line would scroll there.</summary>
    static void ForgetFocus()
    {
        var input = RewiredMovraInputManager.Instance;
        if (input.CurrentSelectedComponent?.Owner.GetInParents<CreatureCardView3D>() != null)
            input.SetCurrentSelected(null);
    }

    IAdversityCard? FirstToChoose
    {
        get
        {
            var cards = _lineHolder.Cards.OfType<IAdversityCard>().ToList();
            return cards.Find(card => ShouldCardBeActive(card) == InteractiveElementStateType.Active) ?? cards.FirstOrDefault();
        }
    }

    public void RefreshSelectableComponentUIs()
    {
        List<SelectableComponentUI> nodes = [];
        CreatureCardView3D? previous = null;
        foreach (var card in _lineHolder.Cards)
        {
            if (card == null || ViewOf(card) is not { } view)
                continue;
            nodes.Add(view.SelectableComponentUI);
            view.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.LEFT, null);
            view.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.RIGHT, null);
            if (previous != null)
                ConnectSelectableComponentUIs(previous, view);
            previous = view;
        }
        GamepadManager?.SetFirstCreatureCard(nodes);
    }

    public static void ConnectSelectableComponentUIs(CreatureCardView3D view, CreatureCardView3D nextView)
    {
        view.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.RIGHT, nextView.SelectableComponentUI);
        nextView.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.LEFT, view.SelectableComponentUI);
    }
}
