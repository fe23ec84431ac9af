using System.Numerics;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The face of an ability card below the creature line, with a mark of how it is used.</summary>
public sealed class AbilityCardSlotMainView : Component
{
    public const float Width = 122, Height = 152;

    const float NameHeight = 48, Die = 56;
    const string ExhaustedSprite = "UI/ButtonOff", RegularSprite = "UI/Panel";

    internal static readonly Vector4 InTheDark = Colours.FromHex(0x5A6488);
    static readonly Vector4 Grey = new(0.5f, 0.5f, 0.5f, 1);

    readonly List<Image> _usageIndicators = [];
    Image _backgroundImage = null!, _picture = null!;
    Label _nameLabel = null!;
    SceneObject _outline = null!, _exhausted = null!;
    DiceOnBoard _diceView = null!;

    public AbilityCard AbilityCard { get; private set; } = null!;

    public static AbilityCardSlotMainView Build(SceneObject slot, AbilityCard card, AbilityCardVisualData visualData)
    {
        var face = Ui.Node(slot, "Face");
        // The place below takes the pointer: a card that is still on its way would be in the way of what it passes.
        face.Add<CanvasGroup>(group => group.BlocksPointer = false);
        return face.Add<AbilityCardSlotMainView>(view =>
        {
            view.AbilityCard = card;
            view._backgroundImage = Ui.Plate(face, "Panel");
            view._backgroundImage.Rect.Fill(-3, -3, -3, -3);
            view._picture = Panels.Ability(face, 4, 4, Width - 8, Height - NameHeight - 4);
            view._picture.Sprite = visualData.Image;
            view._nameLabel = Ui.Text(face, visualData.LocalizedTitle, new TextStyle { Size = 18, Bold = true, Alignment = TextAlign.Centre }).Shrinking(11, wrap: true)
                .At(6, Height - NameHeight, Width - 12, NameHeight - 4);
            view._exhausted = Panels.TornCard(face).At((Width - Die) / 2, 24, Die, Die);
            view._diceView = DiceOnBoard.Build(Ui.Node(face, "Die").At((Width - Die) / 2, 24, Die, Die));
            Ui.Plate(face, "Frame").Rect.Fill(-5, -5, -5, -5);
            view._outline = Ui.Plate(face, "FrameChosen").Owner;
            view._outline.Rect.Fill(-5, -5, -5, -5);
            view.AddKindOfUse(face);
        });
    }

    public DiceOnBoard GetDiceView() => _diceView;

    public void Refresh(bool isSelected, InteractiveElementStateType state)
    {
        var (exhausted, inactive) = (AbilityCard.IsExhausted, state == InteractiveElementStateType.Inactive);
        _outline.SetActive(isSelected || state == InteractiveElementStateType.Active);
        _backgroundImage.Sprite = Sprites.Get(exhausted ? ExhaustedSprite : RegularSprite);
        _picture.Colour = exhausted ? InTheDark : inactive ? Grey : Colours.White;
        _nameLabel.Colour = exhausted || inactive ? Colours.OffText : Colours.Light;
        _exhausted.SetActive(exhausted);
        if (AbilityCard.Dice is { } dice)
            _diceView.Setup(dice);
        else
            _diceView.Hide();
        for (var i = 0; i < _usageIndicators.Count; i++)
            _usageIndicators[i].Colour = !exhausted && i < AbilityCard.PossibleUsageCountPerRound - AbilityCard.PossibleUsageCountLeft
                ? Colours.Amber : Colours.QuietLine;
    }

    /// <summary>A die for what is paid with one, the number of uses for what is free, a ring for what always works.</summary>
    void AddKindOfUse(SceneObject face)
    {
        const float size = 34;
        var uses = AbilityCard.PossibleUsageCountPerRound;
        var isAlways = AbilityCard.PassivePerk != PerkType.NoType;
        var mark = Ui.Plate(face, "Panel", 12).At(-3, -3, 38, size).Owner;
        if (isAlways || AbilityCard.RequireDiceOrExhaustionToTrigger)
        {
            Ui.Sign(mark, isAlways ? "Ongoing" : "Dice", Colours.PaperEdge).At(9, 7, 20, 20);
            return;
        }
        Ui.Text(mark, $"{uses}×", new TextStyle { Size = 18, Bold = true, Alignment = TextAlign.Centre }).At(2, 0, 34, size - 2).Colour = Colours.PaperEdge;
        Ui.Plate(face, "Panel", 12).At(Width - 10 - uses * 20, -3, 13 + uses * 20, size);
        for (var i = 0; i < uses; i++)
            _usageIndicators.Add(Ui.Sign(face, "ic_confirm", Colours.QuietLine).At(Width - 24 - i * 20, 5, 18, 18));
    }
}
