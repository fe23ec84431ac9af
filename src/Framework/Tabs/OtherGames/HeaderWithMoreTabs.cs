using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The tabs above a window, of which one is chosen. A lone tab is only a heading.</summary>
public sealed class HeaderWithMoreTabs : Component
{
    HeaderTab? currentSelected;

    public List<HeaderTab> tabs { get; set; } = [];
    public HeaderTab? firstSelected { get; set; }

    public static HeaderWithMoreTabs Build(SceneObject parent, params IEnumerable<Text> names)
    {
        const float roomToGrow = 30;
        var row = Ui.Row(parent, "Header", spacing: roomToGrow, new Padding(roomToGrow / 2, 0));
        return row.Add<HeaderWithMoreTabs>(it =>
        {
            it.tabs = [.. names.Select(name => HeaderTab.Build(row, name))];
            it.firstSelected = it.tabs[0];
        });
    }

    public void SetTabActiveByTabID(int id)
    {
        if (id >= 0 && id < tabs.Count)
            onTabClicked(tabs[id]);
    }

    /// <summary>By now it is known which tabs are there.</summary>
    protected override void OnStarted()
    {
        var active = tabs.FindAll(tab => tab.Owner.ActiveInHierarchy);
        if (active.Count == 1)
            active[0].button?.Interactable = false;
        if (active.Count <= 1)
            return;
        tabs.ForEach(tab => tab.OnTabClicked += onTabClicked);
        if (currentSelected == null && firstSelected != null)
            onTabClicked(firstSelected);
    }

    void onTabClicked(HeaderTab tab)
    {
        currentSelected?.SetSelected(false);
        currentSelected = tab;
        tab.SetSelected(true);
    }
}
