using System.Numerics;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The creatures that the watch faces, in a row in the firelight. Dragging scrolls it.</summary>
public sealed partial class CreatureCardsLineView : CardsOnBoardView
{
    /// <summary>What cards that nobody sees yet leave between them, as a share of the usual step.</summary>
    const float UNREVEALED_CARDS_SHIFT_PERCENTAGE = 0.65f;

    /// <summary>How many steps the line moves back while the camera moves on by its whole way.</summary>
    const float CHANGE_POS_WHILE_SCROLL_PERCENTAGE = 0.7f;

    /// <summary>The whole line can be scrolled through, and a short one a little.</summary>
    const float ScrollOfACard = 0.34f;
    const int FewestCardsToScroll = 5;

    public event SummonCardClickedAction? EventSummonCardClicked;
    public event DroppedActionOnCreatureCardDice? EventDiceDroppedOnCreatureCard;
    public event DroppedTamedCreatureOnCreatureCardAction? EventTamedCreatureDroppedOnCreatureCard;

    Dice? _selectedDice;
    Adventurer? _selectedAdventurerWithTamedCreature;
    float _scrollProgress;
    bool _isLineJustCreated;
    ICreatureLineHolder _lineHolder = null!;
    IGameModel _gameModel = null!;
    [Inject(Optional = true)] ICameraService? _cameraService = null;

    /// <summary>From one card to the next, before the cards are scaled.</summary>
    public Vector3 PositionShift { get; set; } = new(1.224f, 0, 0.097f);

    /// <summary>How far a drag over a pixel scrolls.</summary>
    public float ScrollSpeedDrag { get; set; } = 0.005f;

    /// <summary>Decides how the cards look, as long as there is one.</summary>
    public ICreatureCardStateProvider? CreatureCardStateProvider { get; set; }

    /// <summary>The die that the player is going to attack with.</summary>
    public Dice? SelectedDice
    {
        get => _selectedDice;
        set
        {
            _selectedDice = value;
            Refresh(hideDiceAtCreature: false, withAnimation: true);
        }
    }

    public Adventurer? SelectedAdventurerWithTamedCreature
    {
        get => _selectedAdventurerWithTamedCreature;
        set
        {
            _selectedAdventurerWithTamedCreature = value;
            Refresh(hideDiceAtCreature: false, withAnimation: true);
        }
    }

    /// <summary>Then the cards only change their looks.</summary>
    public Func<bool> IsFallAwaited { get; set; } = () => false;

    public float MaxScrollProgress => Math.Max(FewestCardsToScroll, _lineHolder.CardsCount) * ScrollOfACard;
    public List<IAdversityCard> FilteredCards => [.. _lineHolder.Cards.OfType<IAdversityCard>()];

    protected override WorldPlaceType Place => WorldPlaceType.CreaturesCardsLine;

    Vector3 Step => PositionShift * CreatureCardViewsManager.CARD_SCALE;
    Vector3 FirstPlace => Transform.Position - Step * CHANGE_POS_WHILE_SCROLL_PERCENTAGE * _scrollProgress;

    public static CreatureCardsLineView Build(SceneObject? parent = null) =>
        new SceneObject("Creature line", parent).Add<CreatureCardsLineView>();

    public void Initialize(ICreatureLineHolder lineHolder, IGameModel gameModel, ICardsViewProvider cardsViewProvider,
        CreatureCardViewsAnimator creatureCardViewsAnimator)
    {
        (_lineHolder, _gameModel) = (lineHolder, gameModel);
        Initialize(cardsViewProvider, creatureCardViewsAnimator);
    }

    /// <summary>Lets the next refresh deal the cards slowly, one after the other.</summary>
    public void MarkLineAsJustCreated()
    {
        _isLineJustCreated = true;
        ForgetFocus();
    }

    /// <summary>Brings every card of the line to its place, and shows what can be done with it.</summary>
    public void Refresh(bool hideDiceAtCreature, bool withAnimation)
    {
        if (_cardsViewProvider == null)
            return;
        var stay = withAnimation && IsFallAwaited();
        if (withAnimation && !stay)
            KeepLastCardInSight();
        var (delay, layer) = (0f, 0);
        foreach (var (card, view, place) in Layout())
        {
            if (!stay)
            {
                // Each stands behind the one before it, from whichever side the camera sees them.
                view.Layer = layer--;
                _creatureCardViewsAnimator.MoveCard(view, place, PileType.Line, delay, withAnimation);
            }
            RefreshCard(view, card, hideDiceAtCreature);
            delay += _isLineJustCreated ? AnimationConsts.CardsAtJustCreatedLineAnimationDelay
                : AnimationConsts.CardsAtLineDefaultAnimationDelay;
        }
        RefreshSelectableComponentUIs();
        _isLineJustCreated = false;
    }

    /// <summary>Where a card of the line belongs.</summary>
    public Vector3 PlaceOf(IAdversityCard card) => Layout().FirstOrDefault(it => it.Card == card, (card, null!, FirstPlace)).Place;

    /// <summary>The pixel at which the middle of the card belongs.</summary>
    public Vector2 PixelOf(IAdversityCard card) => Camera.Main is { } camera ? camera.WorldToScreen(PlaceOf(card)).AsVector2() : default;

    /// <summary>Lays the line out at once.</summary>
    public void SetCardsAtPreparedPositionBeforeWatchPhase()
    {
        var place = FirstPlace;
        foreach (var card in FilteredCards)
        {
            place += Step;
            if (ViewOf(card) is not { } view)
                continue;
            _creatureCardViewsAnimator.SetPosition(view, place, PileType.Line);
            view.IsLookedAt = false;
            view.Refresh();
            view.Owner.SetActive(true);
        }
    }

    public void ResetScroll()
    {
        (_scrollProgress, _isJustAfterScroll) = (0, false);
        UpdateCameraPosition();
    }

    public void ChangeProgress(float delta)
    {
        var progress = Math.Clamp(_scrollProgress + delta, 0, MaxScrollProgress);
        if (progress == _scrollProgress)
            return;
        _scrollProgress = progress;
        UpdateCameraPosition();
        Refresh(hideDiceAtCreature: false, withAnimation: false);
    }

    public void UpdateCameraPosition() => _cameraService?.LineScrollProgress = _scrollProgress;

    IEnumerable<(IAdversityCard Card, CreatureCardView3D View, Vector3 Place)> Layout()
    {
        var (place, range) = (FirstPlace, _gameModel.Firewood.Range);
        for (var i = 0; i < _lineHolder.Cards.Count; i++)
        {
            if (_lineHolder.Cards[i] is not { } card || ViewOf(card) is not { } view)
                continue;
            if (i > 0)
                place += Step * (card.IsRevealed || i < range ? 1 : UNREVEALED_CARDS_SHIFT_PERCENTAGE);
            yield return (card, view, place);
        }
    }

    /// <summary>Whoever has scrolled to the end of a line finds the rest of it when its cards fall.</summary>
    void KeepLastCardInSight()
    {
        var farthest = Math.Max(0, FilteredCards.Count - 1) * ScrollOfACard;
        if (_scrollProgress <= farthest)
            return;
        _scrollProgress = farthest;
        UpdateCameraPosition();
    }

    void RefreshCard(CreatureCardView3D view, IAdversityCard card, bool hideDiceAtCreature)
    {
        var face = view.Card;
        face.IsLookedAt = ShouldCardBeLookedAt(card);
        face.IsAtLine = true;
        face.IsDoubleAllDicesPerkActive = _lineHolder.HasPerk(PerkType.DoubleAllDicesUsedForCreaturesWith10PlusHealth)
            && card is CreatureCard { CurrentHealth: > 9 };
        face.IsIncreaseDDBy2PerRevealedPerkActive = _lineHolder.HasPerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature2);
        face.Refresh();
        face.BlockDice = hideDiceAtCreature;
        face.ActiveState = ShouldCardBeActive(card);
        face.IsSelected = ShouldCardBeSelected(card);
        view.Owner.SetActive(true);
    }
}
