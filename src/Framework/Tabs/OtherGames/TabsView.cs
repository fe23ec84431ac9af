using System.Numerics;
using Movra.Runtime;
using static Movra.ControllersAndViews.NavigationDirection;

namespace Movra.ControllersAndViews;

/// <summary>A row of tabs of which one is open. Its window passes the buttons of gamepad and keyboard on to it.</summary>
public class TabsView : Component
{
    /// <summary>From so many tabs on, the open one gets a width of its own.</summary>
    const int Crowded = 4;

    const float UnfoldedTabWidth = 220;

    /// <summary>From left to right.</summary>
    public List<TabElement> tabs { get; set; } = [];

    /// <summary>Whether it hears gamepad and keyboard.</summary>
    public bool Active { get; set; } = true;

    public virtual void onControllerButtonDown(ActionType actionTab)
    {
        if (!Active)
            return;
        if (actionTab == ActionType.NextTab)
            ClickNeighbour(1);
        else if (actionTab == ActionType.PrevTab)
            ClickNeighbour(-1);
    }

    /// <summary>Moves the focus into the row, to the tab above or below a place.</summary>
    public void SelectClosestTab(Vector3 pos)
    {
        refreshTabsSelectables();
        tabs.Where(tab => tab.Owner.ActiveInHierarchy).MinBy(tab => MathF.Abs(tab.Transform.Position.X - pos.X))
            ?.Owner.Get<SelectableComponent>()?.Enter(RIGHT, true);
    }

    public bool SelectDefaultSelectable() =>
        tabs.Where(tab => tab.Exists() && tab.Owner.ActiveInHierarchy).Select(tab => tab.Owner.Get<SelectableComponent>())
            .FirstOrDefault(node => node != null)?.Enter(RIGHT, true) == true;

    public void refreshTabsSelectables()
    {
        for (var i = 1; i < tabs.Count; i++)
            if (tabs[i - 1].Owner.Get<SelectableComponent>() is { } left && tabs[i].Owner.Get<SelectableComponent>() is { } right)
            {
                left.SetSelectableInDirection(RIGHT, right);
                right.SetSelectableInDirection(LEFT, left);
            }
    }

    protected override void OnCreated() => tabs.ForEach(tab => tab.OnTabClicked += onTabClicked);

    protected virtual void onTabClicked(TabElement clickedTab)
    {
        Unfold(clickedTab);
        proceedOnTabClicked(clickedTab);
    }

    protected virtual void proceedOnTabClicked(TabElement tabElement) { }

    protected void Unfold(TabElement open)
    {
        var equalDivision = tabs.Count(tab => tab.Owner.ActiveSelf) < Crowded;
        foreach (var tab in tabs)
            if (tab == open)
                tab.Unfold(equalDivision, UnfoldedTabWidth);
            else
                tab.Fold(equalDivision);
    }

    /// <summary>The way leads round, and past tabs that can't be opened.</summary>
    void ClickNeighbour(int way)
    {
        var open = tabs.FindIndex(tab => !tab.Folded);
        var start = open < 0 ? 0 : open + way;
        Enumerable.Range(0, tabs.Count).Select(step => tabs[(start + way * step + 2 * tabs.Count) % tabs.Count])
            .FirstOrDefault(tab => tab.IsUsable)?.Click();
    }
}
