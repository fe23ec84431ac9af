using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>An adventurer's entry in the party's panel. It opens to show the ability cards.</summary>
public sealed partial class AdventurerView : Component, IPointerClick
{
    List<DiceViewInUI> _diceViews = [];
    List<TamedCreatureView> _tamedCreatureViews = [];

    public event DiceClickedAction? EventDiceClicked;
    public event DiceEnterAction? EventDiceEnter;
    public event DiceBeginDragAction? EventDiceBeginDrag;
    public event Action? EventDiceDroppedOnInvalidTarget;
    public event AdventurerClickedAction? EventAdventurerClicked;
    public event TamedCreatureClickedAction? EventTamedCreatureClicked;
    public event AbilityCardClickedAction? EventAbilityCardClicked;
    public event AbilityCardDetailsEnterAction? EventAbilityCardDetailsEnter;

    public Adventurer Adventurer { get; private set; } = null!;
    public AdventurerVisualData AdventurerVisualData { get; private set; } = null!;

    public void Initialize(Adventurer adventurer, AdventurersVisualDataSet adventurers, AbilityCardVisualDataSet abilityCards)
    {
        (Adventurer, AdventurerVisualData) = (adventurer, adventurers.GetAdventurerVisualData(adventurer.Id));
        _abilityCardVisualDataSet = abilityCards;
        foreach (var (view, dice) in _diceViews.Zip(adventurer.Dices))
        {
            view.Initialize(dice);
            view.EventDiceClicked += it => EventDiceClicked?.Invoke(it);
            view.EventDiceBeginDrag += it => EventDiceBeginDrag?.Invoke(it);
            view.EventDiceDroppedOnInvalidTarget += _ => EventDiceDroppedOnInvalidTarget?.Invoke();
            view.SelectableComponentUI.OnEnter += OnDiceEnter;
        }
        foreach (var view in _tamedCreatureViews)
        {
            view.EventCreatureClicked += creature => EventTamedCreatureClicked?.Invoke(creature, Adventurer);
            view.EventDiceDroppedOnInvalidTarget += _ => EventDiceDroppedOnInvalidTarget?.Invoke();
        }
        FocusLinks.Row([.. TamedComponentUIs.Reverse(), .. DiceSelectableComponentUIs]); // as they lie
        SelectableComponentUI.OnClicked += _ => EventAdventurerClicked?.Invoke(Adventurer);
        (_portrait.Sprite, _portraitDead.Sprite) = (AdventurerVisualData.PortraitInAdventurerView, AdventurerVisualData.DeadPortraitInAdventurerView);
        _name.Words = AdventurerVisualData.LocalizedName;
        foreach (var card in adventurer.EquippedAbilityCards.Concat(adventurer.NotEquippedAbilityCards))
            AddCardView(card);
        _campAbilityView.Setup(AdventurerVisualData);
        Refresh(VisibleElementsData.Empty, isExpanded: false);
    }

    /// <param name="isExpanded">Whether the cards show although nobody else's do.</param>
    public void Refresh(VisibleElementsData data, bool isExpanded)
    {
        RefreshDices();
        RefreshTamedCreatures();
        RefreshCards(data, isExpanded);
        RefreshMarks(data);
        LinkCards();
    }

    /// <summary>Shows the dice that are still to be used.</summary>
    public void RefreshDices()
    {
        foreach (var view in _diceViews)
        {
            view.Refresh();
            view.Owner.SetActive(Adventurer.IsDiceActive(view.Dice.Id));
        }
    }

    public void MarkMultipleDicesAsSelected(IReadOnlyCollection<Dice> dices)
    {
        foreach (var view in _diceViews)
            view.IsSelected = dices.Contains(view.Dice);
    }

    public void HideDicesList(IReadOnlyCollection<Dice> dices)
    {
        foreach (var view in _diceViews)
            if (view.Owner.ActiveSelf && dices.Contains(view.Dice))
                view.Owner.SetActive(false);
    }

    public void SetTamedCreatureAsMarked(CreatureCard? creature)
    {
        foreach (var view in _tamedCreatureViews)
            view.IsSelected = creature != null && view.CreatureCard == creature;
    }

    public void SetDiceActive(IViewsStateProvider provider)
    {
        foreach (var view in _diceViews)
            (view.IsActive, view.IsActivationEffectNegative) = (provider.IsDiceActive(view.Dice), provider.IsActivationEffectNegative);
    }

    /// <summary>An edge round whoever can be chosen, where the entries lie beside what their owners do at the camp.</summary>
    public void SetActive(IViewsStateProvider provider) =>
        _choiceOutline.Owner.SetActive(_campSpecialAbilityDetails.ActiveSelf && provider.IsAdventurerActive(Adventurer));

    public void SetTamedCreatureActive(IViewsStateProvider provider)
    {
        foreach (var view in _tamedCreatureViews)
            view.IsActive = view.Owner.ActiveSelf && provider.IsTamedCreatureActive(view.CreatureCard);
    }

    public DiceOnBoard? GetDiceView(DiceId id) => _diceViews.Find(view => view.Dice.Id == id)?.GetDiceView();

    /// <summary>Takes what belongs here out of the player's hand.</summary>
    public void PutBack()
    {
        _diceViews.ForEach(view => view.PutBack());
        _tamedCreatureViews.ForEach(view => view.PutBack());
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsDragging)
            EventAdventurerClicked?.Invoke(Adventurer);
    }

    void RefreshTamedCreatures()
    {
        for (var i = 0; i < _tamedCreatureViews.Count; i++)
        {
            var isTamed = i < Adventurer.TamedCreatures.Count;
            _tamedCreatureViews[i].Owner.SetActive(isTamed);
            if (isTamed)
                _tamedCreatureViews[i].Initialize(Adventurer.TamedCreatures[i]);
        }
    }

    public void SetChosen(bool isChosen) => _selectionOutline.FadeTo(isChosen ? 1 : 0, AnimationConsts.AdventurerDetailsFadeDuration);

    void RefreshMarks(VisibleElementsData data)
    {
        _range.Text = $"{Adventurer.Range}";
        _rangeIcon.Sprite = Sprites.Get(Adventurer.Range > 1 ? "UI/Range" : "UI/Attack");
        for (var i = 0; i < _campRestsIcons.Count; i++)
            _campRestsIcons[i].Owner.SetActive(i < Adventurer.HowManyTimesRested);
        _portraitDead.Owner.SetActive(Adventurer.IsDead);
        _campIcon.Owner.SetActive(Adventurer.IsResting && data.ShowDetails);
        var wounds = Adventurer.ExhaustedAbilityCardsCount;
        var isWounded = wounds > 0 && !Adventurer.IsDead;
        _woundsIcon.Owner.SetActive(isWounded);
        if (isWounded)
            _woundsIcon.Sprite = SpritesManager.GetWoundsIcon(wounds);
    }
}
