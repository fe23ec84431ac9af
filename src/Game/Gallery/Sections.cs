/*
 * Builds nested lists that open and close by their headings. AddStack makes a list and calls a
 * function to fill it; AddSection puts a heading before such a stack and may be called again from
 * within that function. Each of them returns layout elements, which the list around it takes in
 * order, so that it can move what stands below. The steps open a list and then the one inside it,
 * counting the open ones.
 */
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Lists under headings that fold them away. What stands below moves up, also around a list within a list.</summary>
static class Sections
{
    const float Width = 440, Height = 420, HeadingHeight = 42, RowHeight = 36, Gap = 8, Margin = 28;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Sections", Width + 140);
        var room = Ui.Node(window, "Room").Sized(height: Height);
        // Filled while the lists are built. A heading is added before its own content, so the
        // order is Creatures, Goblins, Summons, and the indices 0 and 1 below depend on it.
        var headings = new List<CustomInteractabilityButton_core>();
        AddStack(room, null, Width, all =>
        [
            .. AddSection(all, "Creatures", Width, creatures =>
            [
                AddRow(creatures, "Wolf"), AddRow(creatures, "Cave Bear"),
                .. AddSection(creatures, "Goblins", Width - 2 * Margin, goblins =>
                    [AddRow(goblins, "Goblin Archer"), AddRow(goblins, "Goblin Shaman")]),
            ]),
            .. AddSection(all, "Summons", Width, summons => [AddRow(summons, "Spirit"), AddRow(summons, "Wraith"), AddRow(summons, "Imp")]),
        ]);

        // Folded lists may be inactive, so these are asked for too. The outer list is always open
        // and counts as one: with the creatures there are two, with the goblins three.
        var lists = room.GetAllInChildren<FoldableSection_core>(inactive: true);
        var (creatures, goblins) = (headings[0], headings[1]);
        Steps.On(stage)
            .Do("see the creatures", () => EventSystem.Click(creatures.Owner))
            .Until("they are there", () => lists.Count(IsOpen) == 2)
            .Do("see the goblins among them", () => EventSystem.Click(goblins.Owner))
            .Until("they are there too", () => lists.Count(IsOpen) == 3);

        FoldableLayoutElement_core[] AddSection(SceneObject parent, string name, float width,
            Func<SceneObject, List<FoldableLayoutElement_core>> fill)
        {
            var heading = Ui.Button<CustomInteractabilityButton_core>(parent, name, plates: PlateSet.Outline, sign: "DropDown");
            headings.Add(heading);
            heading.Rect.Place(0.5f, 1, 0, 0, width, HeadingHeight);
            // Heading and stack are two elements of the same parent, the heading first; the caller
            // spreads both into its own list, and the order here is the order on the screen.
            return [heading.Owner.Add<FoldableLayoutElement_core>(), AddStack(parent, heading, width, fill)];
        }
    }

    static bool IsOpen(FoldableSection_core list) => list.State == FoldableSection_core.FoldState.Unfolded;

    /// <param name="heading">Without one, the stack is always open.</param>
    static FoldableLayoutElement_core AddStack(SceneObject parent, CustomInteractabilityButton_core? heading, float width,
        Func<SceneObject, List<FoldableLayoutElement_core>> fill)
    {
        var stack = Ui.Node(parent, "Stack");
        stack.Rect.Place(0.5f, 1, 0, 0, width, 0);
        // Hides what reaches beyond the stack, whose height starts at 0.
        stack.Add<RectMask>();
        var element = stack.Add<FoldableLayoutElement_core>();
        stack.Add<FoldableSection_core>(it =>
        {
            (it.triggerButton, it.foldOnStart, it.elementSpacing, it.elements) = (heading, heading != null, Gap, fill(stack));
        });
        return element;
    }

    static FoldableLayoutElement_core AddRow(SceneObject list, string name)
    {
        var row = Ui.Text(list, name);
        // Hangs from the upper edge, 36 high, with 28 free on both sides: 384 wide in a stack of
        // 440, and 328 in the goblins' stack of 384.
        row.Rect.Fill(0, 1, 1, 1, Margin, -RowHeight, Margin, 0);
        row.Rect.Pivot = new(0.5f, 1);
        return row.Owner.Add<FoldableLayoutElement_core>();
    }
}
