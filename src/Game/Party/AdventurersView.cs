using System.Numerics;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The party's panel.</summary>
public sealed partial class AdventurersView : Component
{
    readonly List<AdventurerView> _adventurerViews = [];
    IViewsStateProvider _viewsStateProvider = null!;
    AdventurersVisualDataSet _adventurersVisualDataSet = null!;
    AbilityCardVisualDataSet _abilityCardVisualDataSet = null!;
    GameModel _gameModel = null!;
    bool _refreshRequested, _focusOnTopRequested, _hideAbilityCardSlots, _hideNotSelectedAdventurers;

    public event Action<Dice>? EventDiceClicked;
    public event Action<Dice>? EventDiceBeginDrag;
    public event Action? EventDiceDroppedOnInvalidTarget;
    public event Action<Adventurer>? EventAdventurerClicked;
    public event Action<Adventurer>? EventCampAbilityClicked;
    public event Func<Dice, Adventurer, bool>? EventCampAbilityDiceDropped;
    public event Action<CreatureCard, Adventurer>? EventTamedCreatureClicked;
    public event Action<AbilityCard>? EventAbilityCardClicked;
    public event Func<Dice, AbilityCard, bool>? EventDiceDroppedOnAbilityCard;
    public event Action<AbilityCard>? EventAbilityCardToExhaustClicked;

    public bool HideAbilityCardSlots { get => _hideAbilityCardSlots; set => Set(ref _hideAbilityCardSlots, value); }
    public bool HideNotSelectedAdventurers { get => _hideNotSelectedAdventurers; set => Set(ref _hideNotSelectedAdventurers, value); }
    public bool HasSpecialActionFocus => false;

    public void Initialize(IViewsStateProvider viewsStateProvider, AdventurersVisualDataSet adventurers, AbilityCardVisualDataSet abilityCards) =>
        (_viewsStateProvider, _adventurersVisualDataSet, _abilityCardVisualDataSet) = (viewsStateProvider, adventurers, abilityCards);

    public void Setup(GameModel model)
    {
        _gameModel = model;
        foreach (var (index, adventurer) in model.Adventurers.Index())
        {
            var view = AdventurerView.Build(_list);
            view.Initialize(adventurer, _adventurersVisualDataSet, _abilityCardVisualDataSet, index);
            view.EventDiceClicked += OnDiceClicked;
            view.EventDiceBeginDrag += OnDiceBeginDrag;
            view.EventDiceDroppedOnInvalidTarget += OnDiceDroppedOnInvalidTarget;
            view.EventAdventurerClicked += OnAdventurerClicked;
            view.EventTamedCreatureClicked += OnTamedCreatureClicked;
            _adventurerViews.Add(view);
        }
        RefreshImmediately();
    }

    public void Deinitialize()
    {
        foreach (var view in _adventurerViews)
        {
            view.EventDiceClicked -= OnDiceClicked;
            view.EventDiceBeginDrag -= OnDiceBeginDrag;
            view.EventDiceDroppedOnInvalidTarget -= OnDiceDroppedOnInvalidTarget;
            view.EventAdventurerClicked -= OnAdventurerClicked;
            view.EventTamedCreatureClicked -= OnTamedCreatureClicked;
            view.Owner.Destroy();
        }
        _adventurerViews.Clear();
    }

    public void RequestedRefresh() => _refreshRequested = true;

    public void RequestedRefresh(bool focusOnTop)
    {
        _refreshRequested = true;
        _focusOnTopRequested |= focusOnTop;
    }

    public void OnCameraMoved(WorldPositionType position) => RequestedRefresh();
    public void RefreshImmediately() => Refresh(_viewsStateProvider.VisibleElementsData, focusAtTop: false);

    public AdventurerView? GetAdventurerView(AdventurerId id) => _adventurerViews.Find(view => view.Adventurer.Id == id);
    public DiceOnBoard? GetDiceView(DiceId id) => GetAdventurerView(id.AdventurerId)?.GetDiceView(id);
    public DiceOnBoard? GetAbilityDiceView(AbilityCardId id) => null;
    public DiceOnBoard? GetCampAbilityDiceView() => null;
    public Vector3 PositionForDialogView(AdventurerId id) => default;

    public IAnimationSequenceElement_core GetHealAnimation() => new EmptyASE_core();
    public IAnimationSequenceElement_core GetSwapAnimation(AbilityCardId toActivate, AbilityCardId toDeactivate) => new EmptyASE_core();
    public IAnimationSequenceElement_core ReRollDicesAnimation(IReadOnlyList<DiceId> dices) => new EmptyASE_core();

    public void EnterSelectableComponentUI() { }
    public void EnterFirstDieSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers) { }
    public void EnterFirstAbilitySelectableComponentUI(Adventurer adventurer) { }
    public void EnterFirstAbilityDetailsSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers) { }
    public Dice? GetDiceWithFocus() => null;
    public AbilityCardId GetAbilityCardWithFocus() => AbilityCardId.NoId;
    public AbilityCardId GetAbilityDetailsViewWithFocus() => AbilityCardId.NoId;

    public CreatureCard? GetTamedCreatureWithFocus(out Adventurer? owner)
    {
        owner = null;
        return null;
    }

    protected override void OnLateUpdate()
    {
        if (!_refreshRequested)
            return;
        _refreshRequested = false;
        var focusOnTop = _focusOnTopRequested;
        Refresh(_viewsStateProvider.VisibleElementsData, focusOnTop);
        _focusOnTopRequested = false;
    }

    void Refresh(VisibleElementsData data, bool focusAtTop)
    {
        IReadOnlyCollection<Dice> dicesOnRunes = [.. data.SoftUsedRunes?.Values ?? []];
        foreach (var view in _adventurerViews)
        {
            var isSelected = view.Adventurer == data.SelectedAdventurer;
            view.Refresh(data, isExpanded: isSelected && data.AbilityVisibilityState == AbilityVisibilityStateType.ShowCampAbilityDetails);
            view.Owner.SetActive(data.VisibleAdventurers.Contains(view.Adventurer) && (isSelected || !_hideNotSelectedAdventurers));
            view.MarkMultipleDicesAsSelected(data.MarkedDices);
            view.HideDicesList(dicesOnRunes);
            view.SetTamedCreatureAsMarked(data.MarkedTamedCreature);
            view.SetDiceActive(_viewsStateProvider);
            view.SetTamedCreatureActive(_viewsStateProvider);
        }
    }

    void OnDiceClicked(Dice dice) => EventDiceClicked?.Invoke(dice);
    void OnDiceBeginDrag(Dice dice) => EventDiceBeginDrag?.Invoke(dice);
    void OnDiceDroppedOnInvalidTarget() => EventDiceDroppedOnInvalidTarget?.Invoke();
    void OnAdventurerClicked(Adventurer adventurer) => EventAdventurerClicked?.Invoke(adventurer);
    void OnTamedCreatureClicked(CreatureCard creature, Adventurer owner) => EventTamedCreatureClicked?.Invoke(creature, owner);

    void Set(ref bool field, bool value)
    {
        field = value;
        RequestedRefresh();
    }
}
