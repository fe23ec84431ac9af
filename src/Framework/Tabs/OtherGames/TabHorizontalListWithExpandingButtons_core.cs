/*
 * Keeps one tab of the row wide, and chooses the first one. Each tab reports the pointer through
 * callbacks that OnCreated attaches; entering widens that tab and narrows the others, and leaving
 * gives the width back to the tab whose toggle is on. The initial choice is made one frame after
 * the start, and again on later enables if selectInitialToggleOnEveryEnable asks for it.
 */
using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A row of narrow tabs. The one under the pointer is wide, or else the chosen one.</summary>
public class TabHorizontalListWithExpandingButtons_core : Component
{
    /// <summary>
    /// False until the first enable has passed. OnStarted makes the first choice, so OnEnabled must
    /// not make it a second time.
    /// </summary>
    bool enableSelectionSkippedAtLeastOnce;

    public float normalWidth { get; set; }
    public float highlightedWidth { get; set; }
    public TabHorizontalListWithExpandingButtonsToggle_core[] toggles { get; set; } = [];

    public bool shouldAnyToggleBeInitialyOn { get; set; }
    public int initialyOnToggleIndex { get; set; }

    /// <summary>Whether the first choice counts again whenever the row comes back.</summary>
    public bool selectInitialToggleOnEveryEnable { get; set; }

    /// <summary>A row with its first tab chosen.</summary>
    /// <param name="changed">Told the number of a tab that was chosen.</param>
    public static TabHorizontalListWithExpandingButtons_core Build(SceneObject parent, float highlightedWidth,
        IReadOnlyList<(string Sign, Text Name)> tabs, Action<int> changed)
    {
        const float normalWidth = 58;
        var row = Ui.Row(parent, "Tabs", spacing: 10);
        var group = row.Add<ToggleGroup>();
        return row.Add<TabHorizontalListWithExpandingButtons_core>(it =>
        {
            (it.normalWidth, it.highlightedWidth, it.shouldAnyToggleBeInitialyOn) = (normalWidth, highlightedWidth, true);
            // The place of a tab in the list is the number that changed is told, and also its
            // index in toggles.
            it.toggles = [.. tabs.Select((tab, id) => TabHorizontalListWithExpandingButtonsToggle_core.Build(
                row, tab.Sign, tab.Name, group, normalWidth, highlightedWidth, () => changed(id)))];
        });
    }

    protected override void OnCreated()
    {
        foreach (var tab in toggles)
        {
            tab.OnTogglePointerEnter += OnTogglePointerEnter;
            tab.OnTogglePointerExit += OnTogglePointerExit;
            (tab.NormalWidth, tab.HighlightedWidth) = (normalWidth, highlightedWidth);
        }
    }

    protected override void OnStarted() => Routines.Run(_delayedTurnOnInitialTab()); // also when the row is hidden meanwhile

    protected override void OnEnabled()
    {
        if (enableSelectionSkippedAtLeastOnce && selectInitialToggleOnEveryEnable)
            Run(_delayedTurnOnInitialTab());
        enableSelectionSkippedAtLeastOnce = true;
    }

    /// <summary>
    /// Narrows the chosen tab too when the pointer is on another one; its toggle stays on, and
    /// OnTogglePointerExit widens it again.
    /// </summary>
    public void OnTogglePointerEnter(TabHorizontalListWithExpandingButtonsToggle_core entered)
    {
        foreach (var tab in toggles)
            if (tab == entered)
                tab.PointerEnterAnimate();
            else
                tab.PointerExitAnimate();
    }

    public void OnTogglePointerExit(TabHorizontalListWithExpandingButtonsToggle_core left)
    {
        // The chosen tab stays wide when the pointer leaves it.
        if (left.IsRelatedToggleOn)
            return;
        left.PointerExitAnimate();
        // If no toggle is on, all tabs stay narrow.
        foreach (var tab in toggles)
            if (tab.IsRelatedToggleOn)
                tab.PointerEnterAnimate();
    }

    IEnumerator _delayedTurnOnInitialTab()
    {
        // The toggles find their relatedToggle in their own OnCreated; before that it is null and
        // the choice would be dropped.
        yield return null;
        if (Destroyed || !shouldAnyToggleBeInitialyOn || initialyOnToggleIndex >= toggles.Length
            || toggles[initialyOnToggleIndex].relatedToggle is not { } first)
            yield break;
        // Switched on without ValueChanged, whose handler would tell changed of a choice that the
        // player didn't make.
        first.SetIsOnWithoutNotify(true);
        first.Select();
        // Widens the tab as if the pointer had come, because the width follows the pointer
        // callbacks and not the toggle's state.
        OnTogglePointerEnter(toggles[initialyOnToggleIndex]);
        foreach (var tab in toggles)
            if (tab.relatedToggle != first)
                tab.relatedGraphicsChanger?.RequestRefreshOfGraphics();
    }
}
