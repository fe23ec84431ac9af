using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>An ability card below the creature line: it takes dice, and a press shows what it does.</summary>
public sealed class AbilityCardSlotView : Component, IPointerClick
{
    const float Rise = 14, RiseTime = 0.12f, DealTime = 0.2f;

    AbilityCardSlotMainView _mainView = null!;
    DiceDropReciever _diceDropReciever = null!;
    TextTooltipTrigger _meaning = null!;
    bool _isRaised;

    public event AbilityCardClickedAction? EventSelectedAbilityCard;
    public event AbilityCardClickedAction? EventAbilityCardToExhaustClicked;
    public event DiceDroppedOnAbilityCard? EventDiceDroppedOnAbilityCard;

    public AbilityCard AbilityCard => _mainView.AbilityCard;
    public AbilityCardVisualData VisualData { get; private set; } = null!;
    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;

    /// <summary>Whether its effect is being played.</summary>
    public bool IsSelected { get; set; }
    public InteractiveElementStateType ActiveState { get; set; }
    public bool ShowDetails { get; set; }

    /// <summary>Whether the card can be exhausted or used without a die now.</summary>
    public bool IsExhaustOptionActive { get; set; }

    /// <summary>A line below the description.</summary>
    public Text StatusText { get; set; } = "";

    /// <summary>What the card does, and whether that helps now.</summary>
    public Text Meaning => StatusText.IsEmpty ? VisualData.LocalizedDescriptionBlackIcons()
        : (Text)$"{VisualData.LocalizedDescriptionBlackIcons()}\n{StatusText}";

    public static AbilityCardSlotView Build(SceneObject row, AbilityCard card, AbilityCardVisualData visualData)
    {
        var slot = Ui.Node(row, $"{nameof(AbilityCardSlotView)}:{visualData.LocalizedTitle}_{card.Id}")
            .Sized(AbilityCardSlotMainView.Width, AbilityCardSlotMainView.Height);
        slot.Add<Image>(image => image.Colour = Colours.Clear);
        return slot.Add<AbilityCardSlotView>(view =>
        {
            view.VisualData = visualData;
            view._mainView = AbilityCardSlotMainView.Build(slot, card, visualData);
            view._diceDropReciever = slot.Add<DiceDropReciever>();
            // The card that has the focus rises, and needs no other frame.
            view.SelectableComponentUI = slot.Add<SelectableComponentUI>(node => node.CanBeClicked = false);
            // An open note says the same.
            view._meaning = TextTooltipTrigger.Build(slot, "");
            view._meaning.OnShow = () => view._meaning.SetMessage(view.ShowDetails ? "" : view.Meaning.ToString());
        });
    }

    public DiceOnBoard GetDiceView() => _mainView.GetDiceView();

    /// <summary>The card that the player looks at rises a little.</summary>
    public void Refresh()
    {
        _mainView.Refresh(IsSelected || ShowDetails, ActiveState);
        _meaning.Renew();
        if (_isRaised == ShowDetails)
            return;
        _isRaised = ShowDetails;
        MoveToPlace(RiseTime);
    }

    /// <summary>Lets the card come from somewhere else, as far away as given.</summary>
    public void Deal(Vector2 away, float delay)
    {
        _mainView.Rect.AnchoredPosition = away;
        MoveToPlace(DealTime).Delay(delay);
    }

    /// <summary>Gives it the die that the player holds, or opens its note.</summary>
    public void Select() => EventSelectedAbilityCard?.Invoke(AbilityCard);

    public void PressExhaustButton()
    {
        if (IsExhaustOptionActive)
            EventAbilityCardToExhaustClicked?.Invoke(AbilityCard);
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (pointer.IsDragging || pointer.Button != MouseButton.Left)
            return;
        _meaning.Dissmiss();
        Select();
    }

    protected override void OnEnabled() => _diceDropReciever.EventObjectDropped += OnDiceDropped;
    protected override void OnDisabled() => _diceDropReciever.EventObjectDropped -= OnDiceDropped;

    Tween MoveToPlace(float seconds)
    {
        Tweens.Kill(_mainView);
        return Tween.To(() => _mainView.Rect.AnchoredPosition, place => _mainView.Rect.AnchoredPosition = place,
            new(0, _isRaised ? Rise : 0), seconds, _mainView);
    }

    bool OnDiceDropped(Dice dice) => EventDiceDroppedOnAbilityCard?.Invoke(dice, AbilityCard) ?? false;
}
