using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How fit an adventurer is, in three letters: X for each exhausted card and o for the others.</summary>
public sealed class AbilityCardsShortcutView : Component
{
    Label _debugText = null!;

    public static AbilityCardsShortcutView Build(SceneObject parent) => Ui.Node(parent, "Fitness")
        .Add<AbilityCardsShortcutView>(it => it._debugText = Ui.Heading(it.Owner, "", 26));

    public void Refresh(Adventurer? adventurer)
    {
        if (adventurer != null)
            _debugText.Text = string.Join(' ', adventurer.EquippedAbilityCards.Take(Adventurer.ACTIVE_CARDS_COUNT).Select(card => card.IsExhausted ? "X" : "o"));
    }
}
