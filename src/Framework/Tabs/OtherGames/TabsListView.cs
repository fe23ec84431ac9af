using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A row of tabs that are known by their numbers, from 0 on.</summary>
public class TabsListView : TabsView
{
    public delegate void TabsListViewEventHandler(int tabId);

    /// <summary>A tab was opened, also if it was open before.</summary>
    public event TabsListViewEventHandler? OnTabChaged;

    /// <summary>-1 while there is none.</summary>
    public int CurrentTabId { get; private set; } = -1;

    /// <summary>A row with its first tab open.</summary>
    public static TabsListView Build(SceneObject parent, IEnumerable<Text> names, bool withFlames = false) =>
        Build<TabsListView>(parent, names, withFlames);

    /// <inheritdoc cref="Build(SceneObject, IEnumerable{Text}, bool)"/>
    public static T Build<T>(SceneObject parent, IEnumerable<Text> names, bool withFlames = false) where T : TabsListView, new()
    {
        var row = Ui.Row(parent, "Tabs");
        return row.Add<T>(view =>
        {
            view.tabs = [.. names.Select(name => TabElement.Build(row, name, withFlames))];
            view.Unfold(view.tabs[0]);
            view.CurrentTabId = 0;
        });
    }

    public int GetTabId(TabElement tabElement) => tabs.IndexOf(tabElement);

    public void ClickOnTab(int tabId) => Tab(tabId)?.Click();

    /// <summary>A routine for windows that are still being filled.</summary>
    public IEnumerator OneFrameDelayedClickOnTab(int tabId)
    {
        yield return Wait.EndOfFrame;
        ClickOnTab(tabId);
    }

    public void SetTabAvailable(int tabId, bool available)
    {
        Tab(tabId)?.SetTabInteractable(available);
        if (tabId == CurrentTabId && !available)
            CurrentTabId = -1;
    }

    protected override void proceedOnTabClicked(TabElement tabElement)
    {
        CurrentTabId = GetTabId(tabElement);
        OnTabChaged?.Invoke(CurrentTabId);
    }

    TabElement? Tab(int tabId) => tabId >= 0 && tabId < tabs.Count ? tabs[tabId] : null;
}
