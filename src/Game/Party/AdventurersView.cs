using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The party's panel: an entry for each adventurer, and the ability cards of the chosen one.</summary>
public sealed partial class AdventurersView : Component
{
    readonly List<AdventurerView> _adventurerViews = [];
    IViewsStateProvider _viewsStateProvider = null!;
    AdventurersVisualDataSet _adventurersVisualDataSet = null!;
    AbilityCardVisualDataSet _abilityCardVisualDataSet = null!;
    GameModel _gameModel = null!;
    bool _refreshRequested, _focusOnTopRequested, _hideAbilityCardSlots, _hideNotSelectedAdventurers;

    public event DiceClickedAction? EventDiceClicked;
    public event DiceBeginDragAction? EventDiceBeginDrag;
    public event Action? EventDiceDroppedOnInvalidTarget;
    public event AdventurerClickedAction? EventAdventurerClicked;
    public event CampAbilityClickedAction? EventCampAbilityClicked;
    public event CampAbilityDiceDroppedAction? EventCampAbilityDiceDropped;
    public event TamedCreatureClickedAction? EventTamedCreatureClicked;
    public event AbilityCardClickedAction? EventAbilityCardClicked;
    public event DiceDroppedOnAbilityCard? EventDiceDroppedOnAbilityCard;
    public event AbilityCardClickedAction? EventAbilityCardToExhaustClicked;

    public bool HideAbilityCardSlots { get => _hideAbilityCardSlots; set => Set(ref _hideAbilityCardSlots, value); }
    public bool HideNotSelectedAdventurers { get => _hideNotSelectedAdventurers; set => Set(ref _hideNotSelectedAdventurers, value); }

    public void Initialize(IViewsStateProvider viewsStateProvider, AdventurersVisualDataSet adventurers, AbilityCardVisualDataSet abilityCards)
    {
        (_viewsStateProvider, _adventurersVisualDataSet, _abilityCardVisualDataSet) = (viewsStateProvider, adventurers, abilityCards);
        RewiredMovraInputManager.Instance.OnControllTypeChanged += OnControllTypeChanged;
    }

    /// <summary>The parts of the panel are listened to as long as they stand.</summary>
    protected override void OnCreated()
    {
        _abilitySlotsView.EventAbilityCardClicked += OnAbilityCardClicked;
        _abilitySlotsView.EventAbilityCardToExhaustClicked += card => EventAbilityCardToExhaustClicked?.Invoke(card);
        _abilitySlotsView.EventDiceDroppedOnAbilityCard += OnDiceDroppedOnAbilityCard;
        _campAbilitySlotView.EventCampAbilityClicked += owner => EventCampAbilityClicked?.Invoke(owner);
        _campAbilitySlotView.EventCampAbilityDiceDropped += (dice, owner) => EventCampAbilityDiceDropped?.Invoke(dice, owner) == true;
        _campAbilitySlotView.SelectableComponentUI.OnEnter += ShowCampAbilityDetails;
        _campAbilitySlotView.SelectableComponentUI.OnExit += HideCampAbilityDetails;
    }

    public void Setup(GameModel model)
    {
        _gameModel = model;
        _abilitySlotsView.Setup(model, _abilityCardVisualDataSet);
        foreach (var adventurer in model.Adventurers)
        {
            var view = AdventurerView.Build(_list);
            view.Initialize(adventurer, _adventurersVisualDataSet, _abilityCardVisualDataSet);
            view.EventDiceClicked += dice => EventDiceClicked?.Invoke(dice);
            view.EventDiceEnter += OnDiceEnter;
            view.EventDiceBeginDrag += dice => EventDiceBeginDrag?.Invoke(dice);
            view.EventDiceDroppedOnInvalidTarget += () => EventDiceDroppedOnInvalidTarget?.Invoke();
            view.EventAdventurerClicked += OnAdventurerClicked;
            view.EventTamedCreatureClicked += (creature, owner) => EventTamedCreatureClicked?.Invoke(creature, owner);
            view.EventAbilityCardClicked += OnAbilityCardClicked;
            view.EventAbilityCardDetailsEnter += OnEntryEnter;
            view.SelectableComponentUI.OnEnter += () => OnEntryEnter(view.Adventurer.Id);
            _adventurerViews.Add(view);
        }
        _campAbilitySlotView.Transform.SetAsLastSibling();
        _footer.Transform.SetAsLastSibling();
        RefreshImmediately();
    }

    public void Deinitialize()
    {
        _adventurerViews.ForEach(view => view.Owner.Destroy());
        _adventurerViews.Clear();
        _abilitySlotsView.Deinitialize();
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            RewiredMovraInputManager.Instance.OnControllTypeChanged -= OnControllTypeChanged;
    }

    public AdventurerView? GetAdventurerView(AdventurerId id) => _adventurerViews.Find(view => view.Adventurer.Id == id);
    public DiceOnBoard? GetDiceView(DiceId id) => GetAdventurerView(id.AdventurerId)?.GetDiceView(id);
    public DiceOnBoard? GetAbilityDiceView(AbilityCardId id) => _abilitySlotsView.GetDiceView(id);
    public DiceOnBoard? GetCampAbilityDiceView() => _campAbilitySlotView.GetDiceView();

    /// <summary>The pixel beside an entry where a dialog can point at it.</summary>
    public Vector3 PositionForDialogView(AdventurerId id) =>
        GetAdventurerView(id) is { } view && Camera.Main is { } camera ? camera.WorldToScreen(view.Rect.ToWorld(1, 0.5f)) : Vector3.Zero;

    // ---- parts of the animations of actions

    public IAnimationSequenceElement_core GetHealAnimation()
    {
        RefreshImmediately();
        var sequence = new AnimationSequence_core();
        sequence.AddAfterPreviousASEOnFinished(new EmptyASE_core(), AnimationConsts.AfterHealAbilityCardDelay);
        return sequence;
    }

    public IAnimationSequenceElement_core GetSwapAnimation(AbilityCardId cardToActivate, AbilityCardId cardToDeactivate) =>
        GetAdventurerView(cardToActivate.AdventurerId)?.GetSwapAnimation(cardToActivate, cardToDeactivate) ?? new AnimationSequence_core();

    public IAnimationSequenceElement_core ReRollDicesAnimation(IReadOnlyList<DiceId> dices)
    {
        return ASECreator_core.Create(ReRoll)!;

        IEnumerator ReRoll()
        {
            foreach (var view in _adventurerViews)
                view.RefreshDices();
            yield return Wait.Seconds(AnimationConsts.BolsterReRollDelay);
        }
    }

    // ---- what the player does

    void OnAdventurerClicked(Adventurer adventurer)
    {
        if (ShowsClicksAtOnce)
            Refresh(new VisibleElementsData(adventurer, Data), focusAtTop: false);
        EventAdventurerClicked?.Invoke(adventurer);
    }

    void OnAbilityCardClicked(AbilityCard card)
    {
        if (ShowsClicksAtOnce)
            Refresh(WithSelected(card), focusAtTop: false);
        EventAbilityCardClicked?.Invoke(card);
    }

    bool OnDiceDroppedOnAbilityCard(Dice dice, AbilityCard card)
    {
        Refresh(WithSelected(card), focusAtTop: false);
        return EventDiceDroppedOnAbilityCard?.Invoke(dice, card) ?? false;
    }

    VisibleElementsData Data => _viewsStateProvider.VisibleElementsData;

    /// <summary>Whether a click shows before the game has answered. Some choices belong to the game alone.</summary>
    bool ShowsClicksAtOnce => Data.AbilityVisibilityState != AbilityVisibilityStateType.Hide
        && _gameModel.GetFirstExpected() is not (StartRoundEAD or SelectAbilityCardToExhaustEAD or SelectAbilityCardToHealEAD
            or SwapExhaustedAbilityCardsEAD or SelectDiceToStealEAD);

    VisibleElementsData WithSelected(AbilityCard card) => new(card, _gameModel.AdventurerManager.GetAdventurerById(card.Id.AdventurerId), Data);

    void Set(ref bool field, bool value)
    {
        field = value;
        RequestedRefresh();
    }
}
