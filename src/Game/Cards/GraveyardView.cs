using System.Numerics;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The fallen, face up along an arc that shows about four at a time. It can be scrolled, and shows one kind only if asked to.</summary>
public sealed partial class GraveyardView : CardsOnBoardView
{
    const float CARDS_AT_SCROLL_COUNT = 4;
    const float SLOT_AT_SCROLL_WIDTH = 1.2f;
    const float SCROLL_SPEED_DRAG = 0.01f;
    const float SCROLL_ARC_DEPTH = 1.2f;
    const float FirstSlot = 4, LeastProgress = -2, MostBeyond = 0.8f;

    /// <summary>Cards beyond the ends of the arc lie on each other, each a little higher and further back.</summary>
    static readonly Vector3 SCROLLED_OUT_CARD_SHIFT = new(0, 0.55f, 0.2f);

    readonly Dictionary<AdversityCardId, float> _cachedNormalizedIndex = [];
    float _scrollProgress;
    int _shownCardsCount;
    TagType _tagToSelect, _tagToFilter;
    ICardsPile _graveyard = null!;

    public GraveyardPanelView GraveyardPanelView { get; set; } = null!;

    /// <summary>What is asked for: one kind of creature, any with <see cref="TagType.All"/>, or nothing.</summary>
    public TagType TagToSelect
    {
        get => _tagToSelect;
        set
        {
            _tagToSelect = value;
            _tagToFilter = value == TagType.All ? TagType.NoType : value;
            GraveyardPanelView.TagToFilter = _tagToFilter;
            // Without a kind to show there is nothing to filter, and everything must be seen.
            GraveyardPanelView.IsFilterOn = _tagToFilter != TagType.NoType;
            ResetScroll();
            Refresh(withAnimation: true);
        }
    }

    protected override WorldPlaceType Place => WorldPlaceType.Graveyard;

    public static GraveyardView Build(SceneObject? parent = null) => new SceneObject("Graveyard cards", parent).Add<GraveyardView>();

    public void Initialize(ICardsPile graveyard, ICardsViewProvider cardsViewProvider, CreatureCardViewsAnimator creatureCardViewsAnimator)
    {
        _graveyard = graveyard;
        Initialize(cardsViewProvider, creatureCardViewsAnimator);
        GraveyardPanelView.EventDurodadodiToggleClickedAction += OnToggleClicked;
        TagToSelect = TagType.NoType;
    }

    public override void Deinitialize()
    {
        base.Deinitialize();
        GraveyardPanelView.EventDurodadodiToggleClickedAction -= OnToggleClicked;
    }

    public void Refresh(bool withAnimation)
    {
        if (_cardsViewProvider == null)
            return;
        var shown = 0;
        foreach (var card in _graveyard.Cards)
        {
            if (ViewOf(card) is not { } view)
                continue;
            if (!IsShown(card))
            {
                _creatureCardViewsAnimator.SetPosition(view, Transform.Position, PileType.Graveyard);
                view.Owner.SetActive(false);
                continue;
            }
            ShowCard(view, card, shown, withAnimation);
            shown++;
        }
        _shownCardsCount = shown;
        GraveyardPanelView.SetCardCounts(_graveyard.CardsCount, _graveyard.Cards.Count(HasProperTag));
        RefreshSelectableComponentUIs();
    }

    /// <summary>Shows the newest cards.</summary>
    public void ResetScroll()
    {
        _isJustAfterScroll = false;
        _shownCardsCount = _graveyard.Cards.Count(IsShown);
        _scrollProgress = Math.Max(0, _shownCardsCount - CARDS_AT_SCROLL_COUNT);
        UpdateProgress(0);
    }

    /// <summary>Shows everything from the beginning.</summary>
    public void Reset()
    {
        GraveyardPanelView.IsFilterOn = false;
        ResetScroll();
        Refresh(withAnimation: true);
    }

    public void ShowHUD() => GraveyardPanelView.SetActive(true);
    public void HideHUD() => GraveyardPanelView.SetActive(false);

    /// <summary>Shows only the creatures that can be chosen, or all of them; where any can be, there is nothing to change.</summary>
    public void ChangeToggle()
    {
        if (_tagToFilter != TagType.NoType)
            GraveyardPanelView.OnToggleClicked();
    }

    protected override bool IsHere(IAdversityCard card) => _graveyard.TryGetPositionIndex(card, out _);
    protected override void Scroll(float pixels) => UpdateProgress(pixels * SCROLL_SPEED_DRAG);

    void ShowCard(CreatureCardView3D view, IAdversityCard card, int index, bool withAnimation)
    {
        // Before anything else, so that a card that is covered when it is buried doesn't turn down.
        view.IsLookedAt = true;
        view.Refresh();
        var normalized = (index - _scrollProgress) / CARDS_AT_SCROLL_COUNT;
        _cachedNormalizedIndex[card.Id] = normalized;
        if (withAnimation)
            _creatureCardViewsAnimator.MoveCard(view, PlaceAt(normalized), PileType.Graveyard, 0, withAnimation: true);
        else
            _creatureCardViewsAnimator.SetPosition(view, PlaceAt(normalized), PileType.Graveyard);
        view.Layer = -(int)MathF.Ceiling(MathF.Abs(normalized - Math.Clamp(normalized, 0, 1)) * CARDS_AT_SCROLL_COUNT);
        view.ActiveState = ShouldCardBeActive(card);
        view.Card.IsAtLine = false;
        view.IsSelected = false;
        // Of those that lie on each other, only the nearest can be told apart. The one in the hand goes on scrolling.
        view.Owner.SetActive(normalized is > -MostBeyond and < 1 + MostBeyond || EventSystem.Pointer()?.Dragged == view.Card.Owner);
    }

    /// <param name="index">0 to 1 along the arc.</param>
    Vector3 PlaceAt(float index)
    {
        const float width = CARDS_AT_SCROLL_COUNT * SLOT_AT_SCROLL_WIDTH;
        var along = Math.Clamp(index, 0, 1);
        return Transform.Position + new Vector3(FirstSlot - width * along, 0, -SCROLL_ARC_DEPTH * MathF.Sin(MathF.PI * along))
            + SCROLLED_OUT_CARD_SHIFT * MathF.Abs(index - along);
    }

    void UpdateProgress(float delta)
    {
        if (_shownCardsCount <= 1)
            return;
        _scrollProgress = Math.Max(LeastProgress, Math.Min(_shownCardsCount - CARDS_AT_SCROLL_COUNT, _scrollProgress + delta));
        Refresh(withAnimation: false);
    }

    bool IsShown(IAdversityCard card) => !GraveyardPanelView.IsFilterOn || HasProperTag(card);
    bool HasProperTag(IAdversityCard card) => card is CreatureCard creature && creature.HasTag(_tagToFilter);

    InteractiveElementStateType ShouldCardBeActive(IAdversityCard card) => (_tagToSelect, card) switch
    {
        (TagType.NoType, _) or (_, not CreatureCard) => InteractiveElementStateType.Default,
        (TagType.All, _) => InteractiveElementStateType.Active,
        _ => ((CreatureCard)card).HasTag(_tagToSelect) ? InteractiveElementStateType.Active : InteractiveElementStateType.Inactive,
    };

    void OnToggleClicked(bool isOn)
    {
        ResetScroll();
        Refresh(withAnimation: true);
    }
}
