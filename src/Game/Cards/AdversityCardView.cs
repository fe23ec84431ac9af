using System.Numerics;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View.CreatureCards;

public delegate void CreatureClickedCardAction(CreatureCard card);
public delegate void SummonCardClickedAction(SummonCard card);
public delegate void AdversityCardClickedAction(AdversityCardView card);

/// <summary>Something was let go over a card; the answer tells whether it stays there.</summary>
public delegate bool DroppedActionOnCreatureCardDice(Dice dice, CreatureCard creatureCard);
public delegate bool DroppedTamedCreatureOnCreatureCardAction(CreatureCard tamedCreature, CreatureCard creatureCard);
public delegate void AdversityCardDragAction(IAdversityCard card, PointerEvent pointer);

/// <summary>The face of a creature or summon card, wherever it is shown: it turns over, and tells what is done to the creature.</summary>
public sealed partial class AdversityCardView : Component, IPointerClick, IBeginDrag, IDrag, IEndDrag, IPointerEnter, IPointerExit
{
    public event CreatureClickedCardAction? EventSelectedCreatureCard;
    public event SummonCardClickedAction? EventSelectedSummonCard;
    public event AdversityCardClickedAction? EventSelectedAdversityCard;
    public event DroppedActionOnCreatureCardDice? EventDiceDroppedOnCreatureCard;
    public event DroppedTamedCreatureOnCreatureCardAction? EventTamedCreatureDroppedOnCreatureCard;
    public event AdversityCardDragAction? EventAdversityCardBeginDrag, EventAdversityCardDrag, EventAdversityCardEndDrag;

    InteractiveElementStateType _activeState;
    bool _isLookedAt, _isAtLine, _isSelected, _isAimedAt, _blockDice, _isRefreshLocked;
    TweenSequence? _flipSequence;
    CreatureCardVisualDataSet _visualData = null!;

    public IAdversityCard? Card { get; private set; }

    /// <summary>None for a summon card.</summary>
    public CreatureCardVisualData? CardVisualData { get; private set; }

    public bool IsSelected { get => _isSelected; set => Set(ref _isSelected, value); }
    public InteractiveElementStateType ActiveState { get => _activeState; set => Set(ref _activeState, value); }

    /// <summary>Shows a card that is not revealed, such as a scouted one.</summary>
    public bool IsLookedAt { get => _isLookedAt; set => Set(ref _isLookedAt, value); }

    /// <summary>Keeps the die that the creature holds from being seen.</summary>
    public bool BlockDice { set => Set(ref _blockDice, value); }

    public bool IsAtLine
    {
        set
        {
            if (!value)
                IsDoubleAllDicesPerkActive = IsIncreaseDDBy2PerRevealedPerkActive = false;
            // Whatever was done to the creature, it stands here.
            else if (!_isRefreshLocked)
                StopBurning();
            Set(ref _isAtLine, value);
        }
    }

    public bool IsDoubleAllDicesPerkActive { set => DoubleAllDicesPerkIndicator.SetActive(value && _isAtLine); }
    public bool IsIncreaseDDBy2PerRevealedPerkActive { set => IncreaseDirectDamagePerkIndicator.SetActive(value && _isAtLine); }

    /// <summary>What moves when the card is moved; the card itself only turns.</summary>
    public RectTransform Place => (RectTransform)Transform.Parent!;

    /// <summary>Whether something is being done to the creature.</summary>
    internal bool IsBusy => _isRefreshLocked || WoundedCanvasGroup.Owner.ActiveSelf || IsDeadCanvasGroup.Owner.ActiveSelf;

    /// <summary>Whether the player sees the face, or will in a moment.</summary>
    internal bool IsTurnedUp => _flipSequence != null;

    /// <summary>Whether the face will be seen, but isn't yet.</summary>
    internal bool IsTurningUp => IsFaceUp && _flipSequence is not { IsPlaying: false };

    internal bool IsFaceUp => Card != null && (_isLookedAt || Card.IsRevealed);

    public void Initialize(IAdversityCard? card, CreatureCardVisualDataSet visualData)
    {
        (Card, _visualData) = (card, visualData);
        CardVisualData = card is CreatureCard ? visualData.GetCreatureCardVisualData(card.Id) : null;
        RemoveFront();
        TurnDown();
        Refresh();
    }

    /// <summary>Shows a card face up from the beginning.</summary>
    public void ShowFaceUp(IAdversityCard? card, CreatureCardVisualDataSet visualData)
    {
        IsLookedAt = true;
        Initialize(card, visualData);
        _flipSequence?.Complete();
    }

    public void ShowLike(AdversityCardView other)
    {
        ShowFaceUp(other.Card, other._visualData);
        DoubleAllDicesPerkIndicator.SetActive(other.DoubleAllDicesPerkIndicator.ActiveSelf);
        IncreaseDirectDamagePerkIndicator.SetActive(other.IncreaseDirectDamagePerkIndicator.ActiveSelf);
    }

    /// <summary>Brings the face in line with its card and with what was set.</summary>
    public void Refresh()
    {
        if (_isRefreshLocked || !IsActiveAndEnabled)
            return;
        if (!IsFaceUp)
            TurnDown();
        else if (_flipSequence == null)
            TurnUp();
        RefreshCreature(Card as CreatureCard);
        SummonCardParticles?.SetActive(_isAtLine && IsFaceUp);
        ActiveOutline.SetActive(_activeState == InteractiveElementStateType.Active);
        // What is chosen can't be chosen again, but it isn't forbidden.
        InactiveIndicator.SetActive(_activeState == InteractiveElementStateType.Inactive && !_isSelected);
        SelectionOutline.SetActive(_isSelected || _isAimedAt);
    }

    /// <summary>Shows again what changes, after a defeat has kept the face as it was.</summary>
    public void UnlockRefresh()
    {
        _isRefreshLocked = false;
        StopBurning();
        Refresh();
    }

    protected override void OnEnabled()
    {
        DiceDropReciever.EventObjectDropped += OnAdversityCardDiceDropped;
        TamedCreatureDropReciever.EventObjectDropped += OnTamedCreatureDroppedOnCreatureCard;
        Refresh();
    }

    protected override void OnDisabled()
    {
        DiceDropReciever.EventObjectDropped -= OnAdversityCardDiceDropped;
        TamedCreatureDropReciever.EventObjectDropped -= OnTamedCreatureDroppedOnCreatureCard;
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        // With another button players let go of a die, and would spend it here.
        if (pointer.Button != MouseButton.Left)
            return;
        if (Card is CreatureCard creature)
            EventSelectedCreatureCard?.Invoke(creature);
        else if (Card is SummonCard summon)
            EventSelectedSummonCard?.Invoke(summon);
        if (Card != null)
            EventSelectedAdversityCard?.Invoke(this);
    }

    void IBeginDrag.OnBeginDrag(PointerEvent pointer) => Tell(EventAdversityCardBeginDrag, pointer);
    void IDrag.OnDrag(PointerEvent pointer) => Tell(EventAdversityCardDrag, pointer);
    void IEndDrag.OnEndDrag(PointerEvent pointer) => Tell(EventAdversityCardEndDrag, pointer);

    void IPointerEnter.OnPointerEnter(PointerEvent pointer)
    {
        // Something in the hand that fits here makes the card shine.
        Set(ref _isAimedAt, pointer.IsDragging && _activeState == InteractiveElementStateType.Active);
        ScalePicture(AnimationConsts.CardHoverScaleAnimation);
    }

    void IPointerExit.OnPointerExit(PointerEvent pointer)
    {
        Set(ref _isAimedAt, false);
        ScalePicture(1);
    }

    bool OnAdversityCardDiceDropped(Dice dice) =>
        Answer(creature => EventDiceDroppedOnCreatureCard?.Invoke(dice, creature) == true);

    bool OnTamedCreatureDroppedOnCreatureCard(CreatureCard tamedCreature) =>
        Answer(creature => EventTamedCreatureDroppedOnCreatureCard?.Invoke(tamedCreature, creature) == true);

    /// <summary>A summons takes nothing. It answers like to a click, so that in the dark it can't be told from a creature.</summary>
    bool Answer(Func<CreatureCard, bool> drop)
    {
        var isTaken = Card is CreatureCard creature && drop(creature);
        if (Card is SummonCard summon)
            EventSelectedSummonCard?.Invoke(summon);
        Set(ref _isAimedAt, false);
        if (!isTaken)
            ShakeHead();
        return isTaken;
    }

    void Tell(AdversityCardDragAction? drag, PointerEvent pointer)
    {
        if (Card != null)
            drag?.Invoke(Card, pointer);
    }

    void Set<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Refresh();
    }

    void RefreshCreature(CreatureCard? creature)
    {
        ShowStolenDice(_blockDice ? null : creature?.Dices.FirstOrDefault());
        if (_front == null)
            return;
        if (creature != null && _front.Health is { } health)
        {
            var colour = HealthColour(creature);
            health.Show(creature.CurrentHealth);
            health.Number.SetColors(colour);
            // A coloured number needs a darker heart to be read.
            health.Sign.Colour = colour == Colours.White ? Colours.White : Colours.White.Dark(0.3f);
        }
        _front.Powers.IsAvailableThisTurn = creature?.IsAvailableThisTurn ?? true;
        _front.Powers.Owner.SetActive(creature is not { IsPowerActive: false });
    }

    static Vector4 HealthColour(CreatureCard creature) =>
        creature.Damage > 0 || creature.CurrentHealth < creature.BaseHealth ? ColorsHelper.DowngradedColor
        : creature.CurrentHealth > creature.BaseHealth ? ColorsHelper.UpgradedColor
        : Colours.White;
}
