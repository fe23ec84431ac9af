using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Moves the focus among the nodes below it by their places, so that nobody has to link them.</summary>
/// <remarks>It never has the focus itself. Its own neighbours are where the focus goes when nothing below lies in a direction.</remarks>
public class SelectableComponentContainer : SelectableComponent
{
    static readonly Vector2 Everywhere = new(float.MaxValue);

    public SelectableComponentContainer() => Enabled = true;

    /// <summary>Whether distances begin at the edge of what has the focus, and not in its middle.</summary>
    public bool offsetCenterByWidthAndHeigth { get; set; } = true;

    public bool internalAutomaticLeftEnabled { get; set; } = true;
    public bool internalAutomaticRightEnabled { get; set; } = true;
    public bool internalAutomaticDownEnabled { get; set; } = true;
    public bool internalAutomaticUpEnabled { get; set; } = true;

    /// <summary>How far a node may lie in the direction: X aside, Y up or down.</summary>
    public Vector2 maxDistance { get; set; } = Everywhere;

    /// <summary>How far it may lie off the direction.</summary>
    public Vector2 directionThreshold { get; set; } = Everywhere;

    protected override bool HearsInput => true;

    public override bool IsActive() => false;

    public override bool Enter(NavigationDirection fromDirection, bool animating) =>
        selectNewElement(Manager.CurrentSelectedComponent, fromDirection);

    public override void Exit(bool animating) => onExit();

    public override void OnDirectionSelected(NavigationDirection direction)
    {
        if (Manager.HasPressMovedFocus)
            return;
        if (Manager.CurrentSelectedComponent is not { } focused || IsInClosedWindow(focused.Owner))
        {
            // What had it may be gone with its scene.
            selectNewElement(null, NavigationDirection.INVALID);
            return;
        }
        if (focused.IgnoreOnAutomaticTransitions
            || focused is SelectableDropdownListElement
            || focused.TakesDirection(direction)
            || !Owner.Contains(focused.Owner))
            return;
        if (IsAutomatic(direction))
            selectNewElement(focused, direction);
        else
            selectDefault(direction);
    }

    /// <summary>The node nearest to a place of the screen.</summary>
    public SelectableComponent? GetClosest(Vector2 pixel) => getClosest(pixel, Candidates, NavigationDirection.INVALID);

    protected override void OnCreated() { }
    protected override void onConfirmClicked(bool autoClick) { }

    protected virtual bool selectNewElement(SelectableComponent? currentSelectable, NavigationDirection navigationDirection)
    {
        // Without a beginning, where one begins to read.
        var start = currentSelectable == null ? new Vector2(0, Devices.Graphics.Size.Height)
            : PointOf(currentSelectable, offsetCenterByWidthAndHeigth ? navigationDirection : NavigationDirection.INVALID);
        var candidates = Candidates;
        if (currentSelectable != null && EnterWithin(currentSelectable, candidates, navigationDirection))
            return true;
        var control = currentSelectable?.Owner.Get<Selectable>();
        candidates.RemoveAll(node => node == currentSelectable || !LiesTowards(PointOf(node), start, navigationDirection)
            || node.Owner.Get<Selectable>()?.IsInReachOf(control) == false);
        while (getClosest(start, candidates, navigationDirection) is { } next)
        {
            if (next.Enter(navigationDirection, true))
                return true;
            // What is turned off doesn't block the way to what lies behind.
            candidates.Remove(next);
        }
        return selectDefault(navigationDirection);
    }

    /// <summary>Then nobody else leads the focus out of there.</summary>
    static bool IsInClosedWindow(SceneObject thing)
    {
        if (thing.ActiveInHierarchy)
            return false;
        for (var place = thing.Parent; place != null; place = place.Parent)
            if (place.ActiveInHierarchy && place.Get<SelectableComponentContainer>() != null)
                return false;
        return true;
    }

    /// <summary>A row may have a button of its own at its side. In a card, which is higher than wide, it would stand in the way to the next one.</summary>
    static bool EnterWithin(SelectableComponent row, List<SelectableComponent> candidates, NavigationDirection direction)
    {
        var side = direction switch { NavigationDirection.LEFT => -1, NavigationDirection.RIGHT => 1, _ => 0 };
        return side != 0 && row.Transform is RectTransform area && area.Width > area.Height
            && candidates.Exists(node => node != row && row.Owner.Contains(node.Owner)
                && (PointOf(node).X - PointOf(row).X) * side > 0 && node.Enter(direction, true));
    }

    protected virtual bool selectDefault(NavigationDirection direction) =>
        GetSelectableInDirection(direction) is { } neighbour && neighbour.Enter(direction, true);

    protected virtual SelectableComponent? getClosest(
        Vector2 pos, List<SelectableComponent> components, NavigationDirection fromDirection) =>
        components.MinBy(node => Vector2.Distance(pos, PointOf(node, Opposite(fromDirection))));

    List<SelectableComponent> Candidates
    {
        get
        {
            var nodes = Owner.GetAllInChildren<SelectableComponent>();
            nodes.RemoveAll(node => node == this || node.IgnoreOnAutomaticTransitions || IsFadedOut(node.Owner));
            return nodes;
        }
    }

    /// <summary>A closed window may stay awake, though nobody sees it.</summary>
    bool IsFadedOut(SceneObject thing)
    {
        for (var place = thing; place != Owner && place != null; place = place.Parent)
            if (place.Get<CanvasGroup>() is { Enabled: true, Alpha: 0, Interactable: false })
                return true;
        return false;
    }

    /// <summary>The pixel of a node's middle or edge: so nodes on all canvases and in the world find each other.</summary>
    static Vector2 PointOf(SelectableComponent node, NavigationDirection edge = NavigationDirection.INVALID) => edge switch
    {
        NavigationDirection.UP => node.Transform.ToScreen(0.5f, 1),
        NavigationDirection.DOWN => node.Transform.ToScreen(0.5f, 0),
        NavigationDirection.LEFT => node.Transform.ToScreen(0, 0.5f),
        NavigationDirection.RIGHT => node.Transform.ToScreen(1, 0.5f),
        _ => node.Transform.ToScreen(),
    };

    bool LiesTowards(Vector2 point, Vector2 start, NavigationDirection direction)
    {
        var (aside, along) = (MathF.Abs(point.X - start.X), MathF.Abs(point.Y - start.Y));
        var isNearInColumn = along < maxDistance.Y && aside < directionThreshold.X;
        var isNearInRow = aside < maxDistance.X && along < directionThreshold.Y;
        return direction switch
        {
            NavigationDirection.UP => point.Y > start.Y && isNearInColumn,
            NavigationDirection.DOWN => point.Y < start.Y && isNearInColumn,
            NavigationDirection.LEFT => point.X < start.X && isNearInRow,
            NavigationDirection.RIGHT => point.X > start.X && isNearInRow,
            _ => true,
        };
    }

    bool IsAutomatic(NavigationDirection direction) => direction switch
    {
        NavigationDirection.UP => internalAutomaticUpEnabled,
        NavigationDirection.DOWN => internalAutomaticDownEnabled,
        NavigationDirection.LEFT => internalAutomaticLeftEnabled,
        NavigationDirection.RIGHT => internalAutomaticRightEnabled,
        _ => false,
    };

    static NavigationDirection Opposite(NavigationDirection direction) => direction switch
    {
        NavigationDirection.UP => NavigationDirection.DOWN,
        NavigationDirection.DOWN => NavigationDirection.UP,
        NavigationDirection.LEFT => NavigationDirection.RIGHT,
        NavigationDirection.RIGHT => NavigationDirection.LEFT,
        _ => NavigationDirection.INVALID,
    };
}
