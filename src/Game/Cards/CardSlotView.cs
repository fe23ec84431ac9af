using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A place for a card in a window.</summary>
public sealed class CardSlotView : Component, IPointerClick
{
    /// <summary>The name keeps clear of the rays round a chosen card.</summary>
    const float Title = 34, AboveCard = 32;

    public event Action<CardSlotView>? EventClicked;

    public SceneObject Selection { get; set; } = null!;
    public Label SubtitleLabel { get; set; } = null!;
    public SelectableComponentUI SelectableComponentUI { get; set; } = null!;

    public bool IsSelected { set => Selection.SetActive(value); }
    public Text Subtitle { set => SubtitleLabel.Words = value; }

    /// <summary>A frame as large as a card, with its name above it.</summary>
    public static CardSlotView Build(SceneObject parent, string name)
    {
        var slot = Ui.Node(parent, name);
        Ui.Plate(slot, "Frame");
        var selection = Ui.Plate(slot, "FrameChosen").Owner;
        selection.Rect.Fill(-3, -3, -3, -3);
        selection.SetActive(false);
        var subtitle = Ui.Heading(slot, "", 26);
        subtitle.Rect.Fill(0, 1, 1, 1, 0, AboveCard, 0, -AboveCard - Title);
        subtitle.Alignment = TextAlign.Centre;
        subtitle.Shrinking(14);
        return slot.Add<CardSlotView>(view => (view.Selection, view.SubtitleLabel, view.SelectableComponentUI) =
            (selection, subtitle, slot.AddFocus()));
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer) => EventClicked?.Invoke(this);
}
