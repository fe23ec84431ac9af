using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Menus whose entries slide out from under a header. One of them is open at a time.</summary>
static class Folding
{
    const float Width = 230, Gap = 20, HeaderHeight = 52, EntryHeight = 44;

    static readonly (string Header, string[] Entries)[] Menus =
    [
        ("The road", ["Choose a location", "Roll the dice"]),
        ("The camp", ["Chop wood", "Set a trap", "Scout ahead", "Heal"]),
        ("The watch", ["Attack", "Block", "Look at the line"]),
    ];

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Folding", Menus.Length * (Width + Gap) + 90);
        var room = Ui.Node(window, "Menus").Sized(height: HeaderHeight + 5 * EntryHeight);
        var menus = Enumerable.Range(0, Menus.Length).Select(index => Add(room, index)).ToList();
        window.Add<FoldableMenuSynchronizer>(it => it.contentList = menus);

        var (first, last) = (menus[0], menus[^1]);
        Steps.On(stage)
            .Do("unfold the first", first.Unfold)
            .Until("it is open", () => !first.Animating && first.contentList[^1].Owner.ActiveSelf)
            .Do("unfold the last", last.Unfold)
            .Until("the first has folded itself", () => !last.Animating && !first.contentList[0].Owner.ActiveSelf);
    }

    static FoldableMenu Add(SceneObject room, int index)
    {
        var menu = Ui.Node(room, Menus[index].Header);
        menu.Rect.Place(0, 1, index * (Width + Gap), 0, Width, HeaderHeight);
        var entries = Array.ConvertAll(Menus[index].Entries, text =>
        {
            var entry = Ui.Button(menu, text, plates: PlateSet.Outline, height: EntryHeight).Owner;
            entry.Rect.Place(0.5f, 1, 0, 0, Width - 16, EntryHeight);
            return entry.Add<FoldableMenuElement>(it => it.animateCanvasAlpha = true);
        });
        var header = Ui.Button<ButtonWithCustomInteractability_core>(menu, Menus[index].Header, height: HeaderHeight);
        header.Rect.Place(0.5f, 1, 0, 0, Width, HeaderHeight);
        var foldable = menu.Add<FoldableMenu>(it =>
        {
            (it.button, it.header) = (header, header.Rect);
            it.contentList.AddRange(entries);
        });
        // A large screen has a little more air.
        menu.Add<SwitchFoldableMenuSpacingOnBreakpoint>(it => (it.topSpacingSmall, it.spacingSmall, it.topSpacingRegular, it.spacingRegular) =
            (HeaderHeight + 8, 6, HeaderHeight + 8, 10));
        return foldable;
    }
}
