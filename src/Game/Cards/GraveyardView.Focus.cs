using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

// The way of gamepad and keyboard among the fallen.
public sealed partial class GraveyardView
{
    const float StartOfMiddle = 0.35f, EndOfMiddle = 0.65f, ScrollSpeed = 5;

    public IAdversityCard? GetCreatureCardWithFocus()
    {
        foreach (var card in _graveyard.Cards)
            if (NodeOf(card) is { Enabled: true })
                return card;
        return null;
    }

    /// <summary>Begins at the newest card.</summary>
    public void EnterFirstSelectableComponentUI() => ShownNodes.LastOrDefault()?.Enter(NavigationDirection.INVALID, animating: true);

    /// <summary>Lets the card with the focus glide into the middle.</summary>
    protected override void OnUpdate()
    {
        var input = RewiredMovraInputManager.Instance;
        if (!GraveyardPanelView.IsActive || input.CurrentControllType == ControllType.MOUSE_OR_TOUCH
            || !input.CanControllerButtonsBeProceededInWindows() || GetCreatureCardWithFocus() is not { } card)
            return;
        var index = _cachedNormalizedIndex.GetValueOrDefault(card.Id, 0.5f);
        // A longer step could carry it past the middle and out of sight.
        var step = Math.Min(ScrollSpeed * Time.Delta, 1);
        if (index < StartOfMiddle)
            UpdateProgress(-step);
        else if (index > EndOfMiddle)
            UpdateProgress(step);
    }

    /// <summary>The pile begins at the right end of the arc.</summary>
    void RefreshSelectableComponentUIs()
    {
        SelectableComponentUI? previous = null;
        foreach (var node in ShownNodes)
        {
            // The neighbours that it had in the line stay there.
            (node.SelectableUp, node.SelectableDown, node.SelectableLeft, node.SelectableRight) = (null, null, null, previous);
            previous?.SelectableLeft = node;
            previous = node;
        }
    }

    /// <summary>Those that are filtered out don't stand in the way.</summary>
    IEnumerable<SelectableComponentUI> ShownNodes => _graveyard.FindCardsWithPredicate(IsShown).Select(NodeOf).OfType<SelectableComponentUI>();

    SelectableComponentUI? NodeOf(IAdversityCard card) => ViewOf(card)?.SelectableComponentUI;
}
