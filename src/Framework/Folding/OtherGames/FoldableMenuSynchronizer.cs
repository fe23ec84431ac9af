/*
 * Listens to its menus while enabled and folds the others as soon as one of them turns to
 * unfolded.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keeps one of several menus open.</summary>
public sealed class FoldableMenuSynchronizer : Component
{
    public List<FoldableMenu> contentList { get; set; } = [];

    protected override void OnEnabled() => contentList.ForEach(menu => menu.OnFoldableMenuChangedState += onFoldableMenuChangedState);
    protected override void OnDisabled() => contentList.ForEach(menu => menu.OnFoldableMenuChangedState -= onFoldableMenuChangedState);

    void onFoldableMenuChangedState(FoldableMenu menu, FoldableMenu.FoldableMenuState state)
    {
        // Folding the others raises this event again with FOLDED, which is ignored here, so the
        // calls don't go round in circles.
        if (state == FoldableMenu.FoldableMenuState.UNFOLDED)
            contentList.FindAll(other => other != menu).ForEach(other => other.Fold());
    }
}
