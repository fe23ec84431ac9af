using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Leads the focus of gamepad and keyboard from one node to another and back.</summary>
static class FocusLinks
{
    /// <summary>Lets an object have the focus, with a frame round it.</summary>
    /// <param name="canBeClicked">Whether confirming it clicks it. On the board the game itself answers.</param>
    /// <param name="outside">How far the frame stands off.</param>
    public static SelectableComponentUI AddFocus(this SceneObject place, bool canBeClicked = false, float outside = 9)
    {
        var frame = Ui.Plate(place, "FrameFocus");
        frame.CatchesPointer = false;
        frame.Rect.Fill(-outside, -outside, -outside, -outside);
        frame.Owner.SetActive(false);
        var node = place.Add<SelectableComponentUI>(it => it.CanBeClicked = canBeClicked);
        place.Add<CardFocusFrame>(it => it.Frame = frame.Owner);
        return node;
    }

    public static bool HasFocus(this SelectableComponent node) => node.Selected && node.Owner.ActiveInHierarchy;

    /// <summary>Whatever stood at its ends before belongs to it no longer.</summary>
    public static void Row(IReadOnlyList<SelectableComponent> nodes)
    {
        if (nodes.Count > 0)
            (nodes[0].SelectableLeft, nodes[^1].SelectableRight) = (null, null);
        for (var i = 1; i < nodes.Count; i++)
            Beside(nodes[i - 1], nodes[i]);
    }

    public static void Beside(SelectableComponent left, SelectableComponent right) => (left.SelectableRight, right.SelectableLeft) = (right, left);

    public static void Below(SelectableComponent upper, SelectableComponent lower) => (upper.SelectableDown, lower.SelectableUp) = (lower, upper);
}
