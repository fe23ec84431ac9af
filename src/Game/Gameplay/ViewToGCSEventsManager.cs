using Movra.ControllersAndViews;
using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>
/// Brings what the player does on the board to the current state of the game. While a dialog of the tutorial waits to be read, clicks
/// stay without effect; what they began on the screen is undone.
/// </summary>
public sealed class ViewToGCSEventsManager
{
    ViewControllerManager? _viewControllersManager;
    TutorialManager _tutorialManager = null!;

    /// <summary>Raised for every click, also for those without effect.</summary>
    public event Action? EventAnythingWasClicked;

    public GameplayControllerState? CurrentGCS { get; set; }
    public bool IsActive { get; private set; }

    public void Initialize(ViewControllerManager viewControllersManager, TutorialManager tutorialManager)
    {
        (_viewControllersManager, _tutorialManager) = (viewControllersManager, tutorialManager);
        Unsubscribe(viewControllersManager);
        Subscribe(viewControllersManager);
        IsActive = true;
    }

    public void Deinitialize()
    {
        if (!_viewControllersManager.Exists())
            return;
        Unsubscribe(_viewControllersManager);
        IsActive = false;
    }

    void Subscribe(ViewControllerManager views)
    {
        var adventurers = views.AdventurersView;
        adventurers.EventDiceClicked += OnDiceClicked;
        adventurers.EventDiceBeginDrag += OnDiceBeginDrag;
        adventurers.EventDiceDroppedOnInvalidTarget += OnDiceDroppedOnInvalidTarget;
        adventurers.EventAdventurerClicked += OnAdventurerClicked;
        adventurers.EventCampAbilityClicked += OnCampAbilityClicked;
        adventurers.EventCampAbilityDiceDropped += OnCampAbilityDiceDropped;
        adventurers.EventTamedCreatureClicked += OnTamedCreatureClicked;
        adventurers.EventAbilityCardClicked += OnAbilityCardClicked;
        adventurers.EventDiceDroppedOnAbilityCard += OnDiceDroppedOnAbilityCard;
        adventurers.EventAbilityCardToExhaustClicked += OnAbilityCardToExhaustClicked;
        views.CampView.EventCampPlaceClicked += OnCampPlaceClicked;
        views.CampView.OnDiceDroppedOnCampPlaceListener += OnDiceDroppedOnCampPlace;
        views.ConfirmEndPhaseView.EventEndPhaseClicked += OnConfirmButtonClicked;
        views.PickNextLocationView.EventLocationCardClicked += OnLocationCardClicked;
        views.CreatureCardsLineView.EventCreatureCardClicked += OnCreatureCardAtLineClicked;
        views.CreatureCardsLineView.EventDiceDroppedOnCreatureCard += OnCreatureCardAtLineDiceDropped;
        views.CreatureCardsLineView.EventTamedCreatureDroppedOnCreatureCard += OnCreatureCardAtLineTamedCreatureDropped;
        views.CreatureCardsLineView.EventSummonCardClicked += OnSummonCardAtLineClicked;
        views.GraveyardView.EventCreatureCardClicked += OnCreatureCardGraveyardClicked;
        views.TutorialDialogView.EventTutorialNextClicked += OnTutorialNextClicked;
        views.ClickAnywhereDetector.EventClicked += OnClickAnywhere;
    }

    void Unsubscribe(ViewControllerManager views)
    {
        var adventurers = views.AdventurersView;
        adventurers.EventDiceClicked -= OnDiceClicked;
        adventurers.EventDiceBeginDrag -= OnDiceBeginDrag;
        adventurers.EventDiceDroppedOnInvalidTarget -= OnDiceDroppedOnInvalidTarget;
        adventurers.EventAdventurerClicked -= OnAdventurerClicked;
        adventurers.EventCampAbilityClicked -= OnCampAbilityClicked;
        adventurers.EventCampAbilityDiceDropped -= OnCampAbilityDiceDropped;
        adventurers.EventTamedCreatureClicked -= OnTamedCreatureClicked;
        adventurers.EventAbilityCardClicked -= OnAbilityCardClicked;
        adventurers.EventDiceDroppedOnAbilityCard -= OnDiceDroppedOnAbilityCard;
        adventurers.EventAbilityCardToExhaustClicked -= OnAbilityCardToExhaustClicked;
        views.CampView.EventCampPlaceClicked -= OnCampPlaceClicked;
        views.CampView.OnDiceDroppedOnCampPlaceListener -= OnDiceDroppedOnCampPlace;
        views.ConfirmEndPhaseView.EventEndPhaseClicked -= OnConfirmButtonClicked;
        views.PickNextLocationView.EventLocationCardClicked -= OnLocationCardClicked;
        views.CreatureCardsLineView.EventCreatureCardClicked -= OnCreatureCardAtLineClicked;
        views.CreatureCardsLineView.EventDiceDroppedOnCreatureCard -= OnCreatureCardAtLineDiceDropped;
        views.CreatureCardsLineView.EventTamedCreatureDroppedOnCreatureCard -= OnCreatureCardAtLineTamedCreatureDropped;
        views.CreatureCardsLineView.EventSummonCardClicked -= OnSummonCardAtLineClicked;
        views.GraveyardView.EventCreatureCardClicked -= OnCreatureCardGraveyardClicked;
        views.TutorialDialogView.EventTutorialNextClicked -= OnTutorialNextClicked;
        views.ClickAnywhereDetector.EventClicked -= OnClickAnywhere;
    }

    void OnDiceClicked(Dice dice) => PassClickToGCSOrRefresh(state => state.OnDiceClicked(dice));
    void OnDiceBeginDrag(Dice dice) => PassClickToGCSOrRefresh(state => state.OnDiceBeginDrag(dice));
    void OnDiceDroppedOnInvalidTarget() => PassClickToGCSOrRefresh(state => state.OnDiceDroppedOnInvalidTarget());
    void OnAdventurerClicked(Adventurer adventurer) => PassClickToGCSOrRefresh(state => state.OnAdventurerClicked(adventurer));
    void OnCampAbilityClicked(Adventurer adventurer) => PassClickToGCSOrRefresh(state => state.OnCampAbilityClicked(adventurer));

    void OnTamedCreatureClicked(CreatureCard creatureCard, Adventurer adventurer) =>
        PassClickToGCSOrRefresh(state => state.OnTamedCreatureClicked(creatureCard, adventurer));

    void OnAbilityCardClicked(AbilityCard abilityCard) => PassClickToGCSOrRefresh(state => state.OnAbilityCardClicked(abilityCard));

    void OnAbilityCardToExhaustClicked(AbilityCard abilityCard) =>
        PassClickToGCSOrRefresh(state => state.OnAbilityCardToExhaustClicked(abilityCard));

    void OnCampPlaceClicked(CampPlaceType campPlaceType, int placeIndex) =>
        PassClickToGCSOrRefresh(state => state.OnCampPlaceClicked(campPlaceType, placeIndex));

    void OnConfirmButtonClicked() => PassClickToGCSOrRefresh(state => state.OnConfirmButtonClicked());
    void OnLocationCardClicked(LocationCard locationCard) => PassClickToGCSOrRefresh(state => state.OnLocationCardClicked(locationCard));

    void OnCreatureCardAtLineClicked(CreatureCard creatureCard) =>
        PassClickToGCSOrRefresh(state => state.OnCreatureCardAtLineClicked(creatureCard));

    void OnSummonCardAtLineClicked(SummonCard summonCard) => PassClickToGCSOrRefresh(state => state.OnSummonCardAtLineClicked(summonCard));

    void OnCreatureCardGraveyardClicked(CreatureCard creatureCard) =>
        PassClickToGCSOrRefresh(state => state.OnCreatureCardGraveyardClicked(creatureCard));

    bool OnCampAbilityDiceDropped(Dice dice, Adventurer adventurer) => CurrentGCS?.OnDiceDroppedOnCampAbility(dice, adventurer) ?? false;
    bool OnDiceDroppedOnAbilityCard(Dice dice, AbilityCard card) => CurrentGCS?.OnDiceDroppedOnAbilityCard(dice, card) ?? false;

    bool OnDiceDroppedOnCampPlace(Dice dice, CampPlaceType campPlaceType, int placeIndex) =>
        CurrentGCS?.OnDiceDroppedOnCampPlace(dice, campPlaceType, placeIndex) ?? false;

    bool OnCreatureCardAtLineDiceDropped(Dice dice, CreatureCard card) => CurrentGCS?.OnDiceDroppedOnCreatureCard(dice, card) ?? false;

    bool OnCreatureCardAtLineTamedCreatureDropped(CreatureCard tamedCreature, CreatureCard card) =>
        CurrentGCS?.OnTamedCreatureDroppedOnCreatureCard(tamedCreature, card) ?? false;

    void OnTutorialNextClicked()
    {
        if (_tutorialManager.CurrentDialogSet is { IsLastFrame: true })
            CurrentGCS?.OnTutorialNextClicked();
        else
            _tutorialManager.ShowNextDialogAtCurrentSet();
    }

    void OnClickAnywhere()
    {
        if (EventSystem.IsPointerOverInterface)
            return;
        EventAnythingWasClicked?.Invoke();
        CurrentGCS?.OnClickAnywhere();
    }

    void PassClickToGCSOrRefresh(Action<GameplayControllerState> click)
    {
        EventAnythingWasClicked?.Invoke();
        if (!_tutorialManager.IsDialogWithNextButtonActive)
        {
            if (CurrentGCS != null)
                click(CurrentGCS);
            return;
        }
        _viewControllersManager!.AdventurersView.RequestedRefresh();
        _viewControllersManager.CampView.Reset();
        _viewControllersManager.CampView.RequestRefresh();
    }
}
