using Movra.ControllersAndViews;

namespace Movra.Game.View;

/// <summary>Leads the focus of gamepad and keyboard from one node to another and back.</summary>
static class FocusLinks
{
    public static bool HasFocus(this SelectableComponent node) => node.Selected && node.Owner.ActiveInHierarchy;

    public static void Row(IReadOnlyList<SelectableComponent> nodes)
    {
        for (var i = 1; i < nodes.Count; i++)
            Beside(nodes[i - 1], nodes[i]);
    }

    public static void Beside(SelectableComponent left, SelectableComponent right) => (left.SelectableRight, right.SelectableLeft) = (right, left);

    public static void Below(SelectableComponent upper, SelectableComponent lower) => (upper.SelectableDown, lower.SelectableUp) = (lower, upper);
}
