using Movra.Game.Tutorial;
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

    /// <summary>The state broke off in the middle of an answer.</summary>
    public event Action<Exception>? EventStateFailed;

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

    bool OnCampAbilityDiceDropped(Dice dice, Adventurer adventurer) =>
        PassDropToGCS(state => state.OnDiceDroppedOnCampAbility(dice, adventurer));

    bool OnDiceDroppedOnAbilityCard(Dice dice, AbilityCard card) => PassDropToGCS(state => state.OnDiceDroppedOnAbilityCard(dice, card));

    bool OnDiceDroppedOnCampPlace(Dice dice, CampPlaceType campPlaceType, int placeIndex) =>
        PassDropToGCS(state => state.OnDiceDroppedOnCampPlace(dice, campPlaceType, placeIndex));

    bool OnCreatureCardAtLineDiceDropped(Dice dice, CreatureCard card) =>
        PassDropToGCS(state => state.OnDiceDroppedOnCreatureCard(dice, card));

    bool OnCreatureCardAtLineTamedCreatureDropped(CreatureCard tamedCreature, CreatureCard card) =>
        PassDropToGCS(state => state.OnTamedCreatureDroppedOnCreatureCard(tamedCreature, card));

    void OnTutorialNextClicked()
    {
        if (_tutorialManager.CurrentDialogSet is { IsLastFrame: true })
            Pass(state => state.OnTutorialNextClicked());
        else
            _tutorialManager.ShowNextDialogAtCurrentSet();
    }

    void OnClickAnywhere()
    {
        if (EventSystem.IsPointerOverInterface)
            return;
        EventAnythingWasClicked?.Invoke();
        Pass(state => state.OnClickAnywhere());
    }

    void PassClickToGCSOrRefresh(Action<GameplayControllerState> click)
    {
        EventAnythingWasClicked?.Invoke();
        if (!_tutorialManager.IsDialogWithNextButtonActive)
        {
            Pass(click);
            return;
        }
        _viewControllersManager!.AdventurersView.RequestedRefresh();
        _viewControllersManager.CampView.Reset();
        _viewControllersManager.CampView.RequestRefresh();
    }

    bool PassDropToGCS(Func<GameplayControllerState, bool> drop)
    {
        var isTaken = false;
        Pass(state => isTaken = drop(state));
        return isTaken;
    }

    /// <summary>Brings anything to the current state, if there is one.</summary>
    public void Pass(Action<GameplayControllerState> what)
    {
        if (CurrentGCS == null)
            return;
        try
        {
            what(CurrentGCS);
        }
        catch (Exception error)
        {
            EventStateFailed?.Invoke(error);
        }
    }
}
