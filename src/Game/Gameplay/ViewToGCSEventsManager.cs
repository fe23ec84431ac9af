using Movra.Game.Tutorial;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>
/// Brings what the player does on the board to the current state of the game: <see cref="Subscribe"/> shows where everything leads. While
/// a dialog of the tutorial waits to be read, clicks stay without effect; what they began on the screen is undone.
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

    /// <summary>Whether the state hears the board. The views are listened to as long as they stand.</summary>
    public bool IsActive { get; private set; }

    public void Initialize(ViewControllerManager viewControllersManager, TutorialManager tutorialManager)
    {
        if (_viewControllersManager != viewControllersManager)
            Subscribe(viewControllersManager);
        (_viewControllersManager, _tutorialManager, IsActive) = (viewControllersManager, tutorialManager, true);
    }

    public void Deinitialize() => IsActive = false;

    void Subscribe(ViewControllerManager views)
    {
        var party = views.AdventurersView;
        party.EventDiceClicked += dice => Click(state => state.OnDiceClicked(dice));
        party.EventDiceBeginDrag += dice => Click(state => state.OnDiceBeginDrag(dice));
        party.EventDiceDroppedOnInvalidTarget += () => Click(state => state.OnDiceDroppedOnInvalidTarget());
        party.EventAdventurerClicked += adventurer => Click(state => state.OnAdventurerClicked(adventurer));
        party.EventCampAbilityClicked += adventurer => Click(state => state.OnCampAbilityClicked(adventurer));
        party.EventCampAbilityDiceDropped += (dice, adventurer) => Drop(state => state.OnDiceDroppedOnCampAbility(dice, adventurer));
        party.EventTamedCreatureClicked += (creature, owner) => Click(state => state.OnTamedCreatureClicked(creature, owner));
        party.EventAbilityCardClicked += card => Click(state => state.OnAbilityCardClicked(card));
        party.EventDiceDroppedOnAbilityCard += (dice, card) => Drop(state => state.OnDiceDroppedOnAbilityCard(dice, card));
        party.EventAbilityCardToExhaustClicked += card => Click(state => state.OnAbilityCardToExhaustClicked(card));

        views.CampView.EventCampPlaceClicked += (place, index) => Click(state => state.OnCampPlaceClicked(place, index));
        views.CampView.OnDiceDroppedOnCampPlaceListener += (dice, place, index) =>
            Drop(state => state.OnDiceDroppedOnCampPlace(dice, place, index));
        views.ConfirmEndPhaseView.EventEndPhaseClicked += () => Click(state => state.OnConfirmButtonClicked());
        views.PickNextLocationView.EventLocationCardClicked += card => Click(state => state.OnLocationCardClicked(card));

        var line = views.CreatureCardsLineView;
        line.EventCreatureCardClicked += card => Click(state => state.OnCreatureCardAtLineClicked(card));
        line.EventDiceDroppedOnCreatureCard += (dice, card) => Drop(state => state.OnDiceDroppedOnCreatureCard(dice, card));
        line.EventTamedCreatureDroppedOnCreatureCard += (tamed, card) =>
            Drop(state => state.OnTamedCreatureDroppedOnCreatureCard(tamed, card));
        line.EventSummonCardClicked += card => Click(state => state.OnSummonCardAtLineClicked(card));
        views.GraveyardView.EventCreatureCardClicked += card => Click(state => state.OnCreatureCardGraveyardClicked(card));

        views.TutorialDialogView.EventTutorialNextClicked += OnTutorialNextClicked;
        views.ClickAnywhereDetector.EventClicked += OnClickAnywhere;
    }

    void Click(Action<GameplayControllerState> click)
    {
        if (!IsActive)
            return;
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

    /// <returns>Whether the state takes what was dropped.</returns>
    bool Drop(Func<GameplayControllerState, bool> drop)
    {
        var isTaken = false;
        if (IsActive)
            Pass(state => isTaken = drop(state));
        return isTaken;
    }

    void OnTutorialNextClicked()
    {
        if (!IsActive)
            return;
        if (_tutorialManager.CurrentDialogSet is { IsLastFrame: true })
            Pass(state => state.OnTutorialNextClicked());
        else
            _tutorialManager.ShowNextDialogAtCurrentSet();
    }

    void OnClickAnywhere()
    {
        if (!IsActive || EventSystem.IsPointerOverInterface)
            return;
        EventAnythingWasClicked?.Invoke();
        Pass(state => state.OnClickAnywhere());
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
