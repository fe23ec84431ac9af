using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>An ability card without its text: its picture, the die on it, and a button to exhaust it.</summary>
public sealed class AbilityCardView : Component, IPointerClick
{
    const float Width = 130, PictureHeight = 108, ButtonHeight = 40;

    Image _image = null!;
    Label _debugText = null!;
    SceneObject _selectionOutline = null!, _activeOutline = null!, _exhaustedIndicator = null!, _exhaustButton = null!;

    public event AbilityCardClickedAction? EventSelectedAbilityCard;
    public event AbilityCardClickedAction? EventAbilityCardToExhaustClicked;

    public AbilityCard AbilityCard { get; private set; } = null!;
    public bool IsSelected { get; set => Set(ref field, value); }
    public bool IsActive { get; set => Set(ref field, value); }
    public bool ShowDetails { get; set => Set(ref field, value); }

    public static AbilityCardView Build(SceneObject parent)
    {
        var card = Ui.Node(parent, "Ability card").Sized(Width, PictureHeight + ButtonHeight);
        var face = Ui.Node(card, "Face").At(0, 0, Width, PictureHeight);
        return card.Add<AbilityCardView>(it =>
        {
            face.Add<Image>(image => image.Colour = Colours.Clear);
            it._image = Panels.Ability(face, 0, 0, Width, PictureHeight);
            it._debugText = Ui.Text(face, "", new TextStyle { Size = 30, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.4f });
            it._exhaustedIndicator = Ui.Sign(face, "Exhausted", Colours.OffText).Owner;
            it._exhaustedIndicator.Rect.Fill(20, 20, 20, 20);
            (it._activeOutline, it._selectionOutline) = (Outline("Frame"), Outline("FrameChosen"));
            it._exhaustButton = Ui.Button(card, Texts.Game.Exhaust, () => it.EventAbilityCardToExhaustClicked?.Invoke(it.AbilityCard),
                PlateSet.Amber, height: ButtonHeight).At(0, PictureHeight + 4, Width, ButtonHeight).Owner;
        });

        SceneObject Outline(string plate)
        {
            var outline = Ui.Plate(face, plate);
            outline.CatchesPointer = false;
            outline.Rect.Fill(-4, -4, -4, -4);
            return outline.Owner;
        }
    }

    public void Initialize(AbilityCard card, AbilityCardVisualDataSet visualData)
    {
        AbilityCard = card;
        _image.Sprite = visualData.GetAbilityCardVisualData(card.Type).Image;
        Refresh();
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsDragging)
            EventSelectedAbilityCard?.Invoke(AbilityCard);
    }

    void Set(ref bool field, bool value)
    {
        field = value;
        Refresh();
    }

    void Refresh()
    {
        _debugText.Text = AbilityCard.Dice is { } dice ? $"[{dice.Value}]\n" : "";
        _selectionOutline.SetActive(IsSelected);
        _activeOutline.SetActive(IsActive);
        _exhaustedIndicator.SetActive(AbilityCard.IsExhausted);
        _exhaustButton.SetActive(ShowDetails);
    }
}
