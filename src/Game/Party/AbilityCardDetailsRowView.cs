using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The equipped cards at a glance: which are fit and which are exhausted.</summary>
public sealed class AbilityCardDetailsRowView : Component
{
    const float Width = 82, Height = 68, Gap = 11;

    readonly List<AbilityCardDetailsSlotView> _slotsViews = [];

    public static AbilityCardDetailsRowView Build(SceneObject parent) => Ui.Row(parent, "Equipped cards", Gap).Add<AbilityCardDetailsRowView>(row =>
    {
        for (var i = 0; i < Adventurer.ACTIVE_CARDS_COUNT; i++)
            row._slotsViews.Add(AbilityCardDetailsSlotView.Build(row.Owner, Width, Height));
    });

    public void Refresh(IReadOnlyList<AbilityCard> cards, AbilityCardVisualDataSet visualData)
    {
        foreach (var (slot, card) in _slotsViews.Zip(cards))
            slot.Show(visualData.GetAbilityCardVisualData(card.Type), card.IsExhausted);
    }
}

/// <summary>The picture of one card.</summary>
public sealed class AbilityCardDetailsSlotView : Component
{
    const float Mark = 42;

    static readonly System.Numerics.Vector4 InTheDark = Colours.FromHex(0x3A4260);

    Image _regularImage = null!;
    SceneObject _exhausted = null!;

    public static AbilityCardDetailsSlotView Build(SceneObject parent, float width, float height)
    {
        var slot = Ui.Node(parent, "Card").Sized(width, height);
        return slot.Add<AbilityCardDetailsSlotView>(view =>
        {
            view._regularImage = Panels.Ability(slot, 5, 5, width - 10, height - 10);
            view._exhausted = Panels.TornCard(slot).At((width - Mark) / 2, (height - Mark) / 2, Mark, Mark);
            var frame = Ui.Plate(slot, "Frame", 12);
            frame.CatchesPointer = false;
            frame.Rect.Fill(-1, -1, -1, -1);
        });
    }

    public void Show(AbilityCardVisualData card, bool isExhausted)
    {
        _regularImage.Sprite = card.Image;
        _regularImage.Colour = isExhausted ? InTheDark : Colours.White;
        _exhausted.SetActive(isExhausted);
    }
}
