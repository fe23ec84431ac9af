using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The tabs above a window, of which one is chosen. A lone tab is only a heading.</summary>
public sealed class HeaderWithMoreTabs : Component
{
    HeaderTab? currentSelected, _heading;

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

    protected override void OnCreated() => tabs.ForEach(tab => tab.OnTabClicked += onTabClicked);

    /// <summary>There may be others whenever the window comes back.</summary>
    protected override void OnEnabled() => Run(CountTabs());

    IEnumerator CountTabs()
    {
        yield return null; // by now it is known which tabs are there
        var active = tabs.FindAll(tab => tab.Owner.ActiveInHierarchy);
        _heading?.button?.Interactable = true;
        _heading = active.Count == 1 ? active[0] : null;
        _heading?.button?.Interactable = false;
        if (active.Count > 1 && currentSelected == null && firstSelected != null)
            onTabClicked(firstSelected);
    }

    void onTabClicked(HeaderTab tab)
    {
        currentSelected?.SetSelected(false);
        currentSelected = tab;
        tab.SetSelected(true);
    }
}
