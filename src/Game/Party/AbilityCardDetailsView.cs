using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What becomes of an open card that is chosen. An exhausted one heals.</summary>
public enum CardChoiceType { ExhaustOrHeal, PutAway, Equip }

/// <summary>An ability card with its text, as it lies open in an adventurer's entry.</summary>
public sealed class AbilityCardDetailsView : Component, IPointerClick
{
    public static readonly Vector2 Size = new(284, 184);

    const float Edge = 6, UseSize = 50;

    Image _paper = null!, _exhausted = null!, _tick = null!;
    AbilityCardHeaderView _header = null!;
    Label _detailsLabel = null!;
    SceneObject _selectionOutline = null!, _inactiveIndicator = null!, _healAnimation = null!, _exchange = null!, _useMark = null!;
    DiceOnBoard? _die;

    public event AbilityCardClickedAction? EventSelectedAbilityCard;

    public AbilityCard AbilityCard { get; private set; } = null!;
    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;

    public InteractiveElementStateType ActiveState { get; set => Refresh(field = value, IsSelected); }

    /// <summary>What it means to choose the card.</summary>
    public CardChoiceType Choice { get; set; }

    /// <summary>The card that makes room is exhausted, so this one will be.</summary>
    public bool ReplacesExhausted { get; set; }
    public bool IsSelected { get; set => Refresh(ActiveState, field = value); }

    public static AbilityCardDetailsView Build(SceneObject parent)
    {
        var card = Ui.Node(parent, "Card").Sized(Size.X, Size.Y);
        return card.Add<AbilityCardDetailsView>(view =>
        {
            view.SelectableComponentUI = card.AddFocus();
            view._paper = Ui.Plate(card, "Note");
            view._paper.Rect.Fill(-2, -2, -2, -2);
            view._header = AbilityCardHeaderView.Build(card, Size.X - 2 * Edge, margin: 46).At(Edge, Edge, Size.X - 2 * Edge, AbilityCardHeaderView.Height);
            view._useMark = Ui.Node(card, "Used tonight").At(Edge + 11, Edge + 5, UseSize, UseSize);
            // A press on the die means the card.
            view._useMark.Add<CanvasGroup>(group => group.BlocksPointer = false);
            view._tick = Ui.Sign(view._useMark, "ic_confirm", Colours.Amber);
            view._exhausted = Ui.Sign(card, "Exhausted", Colours.Amber).At(Size.X - 50, 14, 40, 44);
            view._detailsLabel = Ui.Text(card, "", 20).Shrinking(12, wrap: true).At(16, AbilityCardHeaderView.Height + 11, Size.X - 32, Size.Y - AbilityCardHeaderView.Height - 20);
            view._detailsLabel.VerticalAlignment = VerticalAlign.Top;
            view._inactiveIndicator = Ui.Node(card, "Inactive");
            view._inactiveIndicator.Add<Image>(image => (image.Colour, image.CatchesPointer) = (Colours.Ink.Fade(0.35f), false));
            view._selectionOutline = Ui.Plate(card, "FrameChosen").Owner;
            view._selectionOutline.Rect.Fill(-6, -6, -6, -6);
            view._selectionOutline.Get<Image>()!.CatchesPointer = false;
            view.AddArrow(card);
            view._healAnimation = HealAnimationController.Build(card);
        });
    }

    public void Initialize(AbilityCard card, AbilityCardVisualData visualData)
    {
        AbilityCard = card;
        _header.Initialize(visualData);
        _detailsLabel.Words = visualData.LocalizedDescriptionWhiteIcons();
        Refresh();
    }

    public void PlayHealAnimation() => _healAnimation.SetActive(true);

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsDragging)
            EventSelectedAbilityCard?.Invoke(AbilityCard);
    }

    public void Refresh() => Refresh(ActiveState, IsSelected);

    /// <summary>On the lower edge, where the two cards of an exchange meet, and beside the last letters of a long text.</summary>
    void AddArrow(SceneObject card)
    {
        const float size = 34, outside = 13, sign = 22;
        var plate = Ui.Plate(card, "ButtonAmber", 12);
        plate.CatchesPointer = false;
        plate.Rect.Place(1, 0, outside - size / 2, size / 2 - outside, size, size);
        plate.Rect.Pivot = new Vector2(0.5f);
        Ui.Sign(plate.Owner, "Back", Colours.Ink).Rect.Place(0.5f, 0.5f, 0, 0, sign, sign);
        _exchange = plate.Owner;
    }

    /// <summary>What was used tonight has its die on the picture, as on the watch, or a tick when it needs none.</summary>
    void RefreshUse()
    {
        if (AbilityCard.Dice is { } dice)
            (_die ??= DiceOnBoard.Build(Ui.Node(_useMark, "Die"))).Setup(dice);
        else
            _die?.Hide();
        _tick.Owner.SetActive(AbilityCard is
        {
            IsExhausted: false, RequireDiceOrExhaustionToTrigger: false, PassivePerk: PerkType.NoType,
            PossibleUsageCountLeft: 0
        });
    }

    void Refresh(InteractiveElementStateType state, bool isSelected)
    {
        RefreshUse();
        var exhausted = AbilityCard.IsExhausted;
        _paper.Sprite = Sprites.Get(exhausted ? "UI/ButtonOff" : "UI/Note");
        // What can heal comes to life among what can't be chosen.
        var canHeal = exhausted && state == InteractiveElementStateType.Active && Choice == CardChoiceType.ExhaustOrHeal;
        _header.IsExhausted = exhausted && !canHeal;
        _detailsLabel.Colour = canHeal ? Colours.Text : exhausted ? Colours.OffText : Colours.Ink;
        var isExchanged = isSelected && Choice != CardChoiceType.ExhaustOrHeal;
        var changes = isSelected && (!isExchanged || ReplacesExhausted && !exhausted);
        _exhausted.Owner.SetActive(exhausted || changes);
        _exhausted.Sprite = Sprites.Get(canHeal ? "CampPlace/Heal" : "UI/Exhausted");
        _exhausted.Colour = changes ? Colours.Amber : canHeal ? Colours.Light : Colours.OffText;
        _exchange.SetActive(isExchanged);
        _exchange.Transform.LocalEuler = new Vector3(0, 0, Choice == CardChoiceType.PutAway ? 90 : -90);
        _selectionOutline.SetActive(isSelected);
        _inactiveIndicator.SetActive(state == InteractiveElementStateType.Inactive && !exhausted);
    }
}
