using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The equipped ability cards of the chosen adventurer, below the creature line.</summary>
public sealed class AbilitySlotsView : Component
{
    const float Spacing = 8, DealDelay = 0.05f;

    /// <summary>Blood: a brighter red is hard to read on paper.</summary>
    const string _hexWarningColor = "B3202A";

    readonly Dictionary<AbilityCardId, AbilityCardSlotView> _cardSlotViews = [];
    readonly List<SelectableComponentUI> _abilityCardSelectableComponentUIs = [];
    AbilityDetailsNote _details = null!;
    SceneObject _row = null!;
    GameModel _game = null!;

    public event AbilityCardClickedAction? EventAbilityCardClicked;
    public event AbilityCardClickedAction? EventAbilityCardToExhaustClicked;
    public event DiceDroppedOnAbilityCard? EventDiceDroppedOnAbilityCard;

    /// <summary>The nodes of the shown cards, in their order.</summary>
    public IReadOnlyList<SelectableComponentUI> AbilityCardSelectableComponentUIs => _abilityCardSelectableComponentUIs;
    public VisibleElementsData LastVisibleData { get; private set; } = VisibleElementsData.Empty;

    public static AbilitySlotsView Build(SceneObject parent)
    {
        const float left = -28, bottom = 8;
        var place = Ui.Node(parent, "Abilities");
        place.Rect.Place(0.5f, 0, 0, bottom, Adventurer.ACTIVE_CARDS_COUNT * (AbilityCardSlotMainView.Width + Spacing) - Spacing, AbilityCardSlotMainView.Height);
        place.Rect.Pivot = new(0, 0);
        place.Rect.AnchoredPosition = new(left, bottom);
        return place.Add<AbilitySlotsView>(view =>
        {
            (view._row, view._details) = (Ui.Row(place, "Cards", Spacing), AbilityDetailsNote.Build(place));
            GamepadButtonIcon.Build(place, ActionType.NextTab, alwaysVisible: true, height: 1);
        });
    }

    public void Setup(GameModel game, AbilityCardVisualDataSet visualData)
    {
        _game = game;
        foreach (var card in game.AbilityCardsManager.AllCards)
        {
            var slot = Builders.Build(() => AbilityCardSlotView.Build(_row, card, visualData.GetAbilityCardVisualData(card.Type)));
            slot.EventSelectedAbilityCard += OnCardClicked;
            slot.EventAbilityCardToExhaustClicked += OnCardToExhaustClicked;
            slot.EventDiceDroppedOnAbilityCard += OnDiceDropped;
            slot.SelectableComponentUI.OnEnter += RefreshShowDetails;
            slot.SelectableComponentUI.OnExit += RefreshShowDetails;
            _cardSlotViews.Add(card.Id, slot);
        }
    }

    public void Deinitialize()
    {
        foreach (var slot in _cardSlotViews.Values)
        {
            slot.EventSelectedAbilityCard -= OnCardClicked;
            slot.EventAbilityCardToExhaustClicked -= OnCardToExhaustClicked;
            slot.EventDiceDroppedOnAbilityCard -= OnDiceDropped;
            slot.SelectableComponentUI.OnEnter -= RefreshShowDetails;
            slot.SelectableComponentUI.OnExit -= RefreshShowDetails;
            slot.Owner.Destroy();
        }
        _cardSlotViews.Clear();
        _abilityCardSelectableComponentUIs.Clear();
    }

    public void Show() => Owner.SetActive(true);
    public void Hide() => Owner.SetActive(false);
    public DiceOnBoard? GetDiceView(AbilityCardId id) => _cardSlotViews.GetValueOrDefault(id)?.GetDiceView();

    internal bool ShowsText => _details.Owner.ActiveSelf;
    internal RectTransform? PlaceOf(AbilityCardId id) => _cardSlotViews.GetValueOrDefault(id)?.Rect;
    internal RectTransform ExhaustButtonPlace => _details.ExhaustButtonPlace;

    public AbilityCardId GetAbilityCardWithFocus() =>
        _cardSlotViews.Values.FirstOrDefault(HasFocus) is { } slot ? slot.AbilityCard.Id : AbilityCardId.NoId;

    internal void EnterFirstCard() => _cardSlotViews.Values
        .Where(slot => slot.Owner.ActiveSelf)
        .OrderBy(slot => slot.ActiveState != InteractiveElementStateType.Active).ThenBy(slot => slot.Transform.SiblingIndex)
        .FirstOrDefault()?.SelectableComponentUI.Enter(NavigationDirection.INVALID, true);

    /// <param name="adventurer">Whose cards are shown; without one, those of the chosen adventurer.</param>
    public void Refresh(VisibleElementsData data, IViewsStateProvider provider, Adventurer? adventurer = null)
    {
        LastVisibleData = data;
        adventurer ??= data.SelectedAdventurer;
        foreach (var slot in _cardSlotViews.Values)
        {
            var card = slot.AbilityCard;
            slot.Owner.SetActive(adventurer != null && adventurer.EquippedAbilityCards.Contains(card));
            slot.IsSelected = card == data.CurrentAbilityCard;
            slot.ActiveState = provider.IsAbilityCardActive(card);
            slot.IsExhaustOptionActive = card.PassivePerk == PerkType.NoType && provider.IsExhaustOptionActive(card);
            slot.StatusText = StatusOf(card, slot.IsExhaustOptionActive);
        }
        foreach (var card in adventurer?.EquippedAbilityCards ?? [])
            _cardSlotViews[card.Id].Transform.SetAsLastSibling();
        RefreshShowDetails();
        LinkNodes(adventurer);
    }

    /// <summary>What the card has to say, else why it can't be used.</summary>
    Text StatusOf(AbilityCard card, bool canBeExhausted)
    {
        var canBeUsed = card.CanBeUsed(_game, out var status);
        // Said of an ability that has just been used, it would sound as if that had been in vain.
        if (card.HasDice && status == ActionStatus.CardHasNoEffect)
            return "";
        if (card.GetNote(_game) is { } note)
            return note.IsWarning ? Warning(TextOf(note)) : TextOf(note);
        var isBeingShown = card.HasDice && _game.GetFirstExpected() is TriggerRefreshCreaturesLineEAD;
        return canBeUsed || canBeExhausted || isBeingShown || card is not { IsExhausted: false, PassivePerk: PerkType.NoType } ? ""
            : Warning(Texts.Of($"ActionStatus/LKey_status_{status.statusCode}"));
    }

    static Text TextOf(AbilityNote note) => Texts.Of($"Game/LKey_{note.Name}");
    static Text Warning(Text text) => $"<color=#{_hexWarningColor}><b>{text}</b></color>";

    /// <summary>Deals the shown cards from a place in the world, one after the other.</summary>
    public void Deal(Vector3 from)
    {
        var way = _row.Rect.ToLocal(from) - _row.Rect.ToLocal(_row.Rect.ToWorld(0, 0.5f));
        var shown = _cardSlotViews.Values.Where(slot => slot.Owner.ActiveSelf).OrderBy(slot => slot.Transform.SiblingIndex);
        foreach (var (i, slot) in shown.Index())
            slot.Deal(new Vector2(way.X - (i + 0.5f) * (AbilityCardSlotMainView.Width + Spacing), way.Y), i * DealDelay);
    }

    /// <summary>Shows the text of the card with the focus of gamepad or keyboard, else that of the chosen one.</summary>
    public void RefreshShowDetails()
    {
        var focused = Navigation.IsInUse ? _cardSlotViews.Values.FirstOrDefault(HasFocus) : null;
        var shown = focused ?? _cardSlotViews.Values.FirstOrDefault(slot => slot.AbilityCard == LastVisibleData.SelectedAbilityCard);
        if (shown is { Owner.ActiveSelf: false })
            shown = null;
        foreach (var slot in _cardSlotViews.Values)
        {
            slot.ShowDetails = slot == shown;
            slot.Refresh();
        }
        // In the first night of the tutorial, cards are only looked at.
        _details.Show(shown, isPressedByConfirm: focused != null && _game is not { IsTutorial: true, RoundNumber: 1 },
            takesDie: focused?.ActiveState == InteractiveElementStateType.Active && LastVisibleData.MarkedDices.Count > 0);
    }

    static bool HasFocus(AbilityCardSlotView slot) => slot.SelectableComponentUI.HasFocus();

    void LinkNodes(Adventurer? adventurer)
    {
        _abilityCardSelectableComponentUIs.Clear();
        foreach (var card in adventurer?.EquippedAbilityCards ?? [])
            _abilityCardSelectableComponentUIs.Add(_cardSlotViews[card.Id].SelectableComponentUI);
        FocusLinks.Row(_abilityCardSelectableComponentUIs);
    }

    void OnCardClicked(AbilityCard card) => EventAbilityCardClicked?.Invoke(card);
    void OnCardToExhaustClicked(AbilityCard card) => EventAbilityCardToExhaustClicked?.Invoke(card);
    bool OnDiceDropped(Dice dice, AbilityCard card) => EventDiceDroppedOnAbilityCard?.Invoke(dice, card) ?? false;
}
