using Movra.Game.Tutorial;
using Movra.Logic;
using Movra.Logic.Cards;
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

    /// <summary>The press that reads on also reaches what has the focus; it isn't meant.</summary>
    int _readOnIn = -1;

    /// <summary>Raised for every click, also for those without effect.</summary>
    public event Action? EventAnythingWasClicked;

    /// <summary>The state broke off in the middle of an answer.</summary>
    public event Action<Exception>? EventStateFailed;

    /// <summary>Keeps what comes while the board can't listen.</summary>
    internal NextMove? NextMove { get; set; }

    public GameplayControllerState? CurrentGCS { get; set; }

    /// <summary>Whether the state hears the board. The views are listened to as long as they stand.</summary>
    public bool IsActive { get; private set; }

    public void Initialize(ViewControllerManager viewControllersManager, TutorialManager tutorialManager)
    {
        if (_viewControllersManager != viewControllersManager)
            Subscribe(viewControllersManager);
        (_viewControllersManager, _tutorialManager, IsActive) = (viewControllersManager, tutorialManager, true);
    }

    public void Deinitialize()
    {
        if (_viewControllersManager.Exists())
            NextMove?.Forget();
        IsActive = false;
    }

    void Subscribe(ViewControllerManager views)
    {
        var party = views.AdventurersView;
        party.EventDiceClicked += dice => ClickDice(dice, state => state.OnDiceClicked(dice));
        party.EventDiceBeginDrag += dice => ClickDice(dice, state => state.OnDiceBeginDrag(dice));
        party.EventDiceDroppedOnInvalidTarget += () => LetGo(state => state.OnDiceDroppedOnInvalidTarget());
        party.EventAdventurerClicked += adventurer => Click(state => state.OnAdventurerClicked(adventurer));
        party.EventCampAbilityClicked += adventurer => Click(state => state.OnCampAbilityClicked(adventurer));
        party.EventCampAbilityDiceDropped += (dice, adventurer) =>
            DropDice(dice, (state, it) => state.OnDiceDroppedOnCampAbility(it, adventurer));
        party.EventTamedCreatureClicked += (creature, owner) => Click(state => state.OnTamedCreatureClicked(creature, owner));
        party.EventAbilityCardClicked += card =>
            ClickTarget(state => state.OnAbilityCardClicked(card), (state, dice) => state.OnDiceDroppedOnAbilityCard(dice, card));
        party.EventDiceDroppedOnAbilityCard += (dice, card) => DropDice(dice, (state, it) => state.OnDiceDroppedOnAbilityCard(it, card));
        party.EventAbilityCardToExhaustClicked += card => Click(state => state.OnAbilityCardToExhaustClicked(card));

        views.CampView.EventCampPlaceClicked += (place, index) => ClickTarget(
            state => state.OnCampPlaceClicked(place, index), (state, dice) => state.OnDiceDroppedOnCampPlace(dice, place, index));
        views.CampView.OnDiceDroppedOnCampPlaceListener += (dice, place, index) =>
            DropDice(dice, (state, it) => state.OnDiceDroppedOnCampPlace(it, place, index));
        views.ConfirmEndPhaseView.EventEndPhaseClicked += () => Click(state => state.OnConfirmButtonClicked());
        views.PickNextLocationView.EventLocationCardClicked += card => Click(state => state.OnLocationCardClicked(card));

        var line = views.CreatureCardsLineView;
        line.EventCreatureCardClicked += ClickCreature;
        line.EventDiceDroppedOnCreatureCard += (dice, card) => DropDice(dice, (state, it) => Attack(state, it, card), card);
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
        if (!_tutorialManager.IsDialogWithNextButtonActive && _readOnIn != Time.Frame)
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

    void ClickDice(Dice dice, Action<GameplayControllerState> click)
    {
        if (IsActive && NextMove is { IsBoardBusy: true } && !_tutorialManager.IsDialogWithNextButtonActive)
            NextMove.Choose(dice);
        else
            Click(click);
    }

    /// <summary>A die that waits is put on what is clicked.</summary>
    void ClickTarget(Action<GameplayControllerState> click, Func<GameplayControllerState, Dice, bool> drop, CreatureCard? creature = null)
    {
        if (!IsKept(drop, creature))
            Click(click);
    }

    void ClickCreature(CreatureCard card) =>
        ClickTarget(state => state.OnCreatureCardAtLineClicked(card), (state, dice) => Attack(state, dice, card), card);

    bool DropDice(Dice dice, Func<GameplayControllerState, Dice, bool> drop, CreatureCard? creature = null) =>
        !IsKept(drop, creature) && Drop(state => drop(state, dice));

    void LetGo(Action<GameplayControllerState> click)
    {
        if (NextMove is { IsBoardBusy: true, HasUse: true })
            return; // it is on its way home until then
        NextMove?.Forget();
        Click(click);
    }

    /// <summary>While the board is busy, the focus tells what is meant.</summary>
    /// <returns>Whether it is kept for later.</returns>
    public bool KeepFocused()
    {
        if (!IsActive || NextMove is not { IsBoardBusy: true } || _viewControllersManager is not { } views)
            return false;
        if (views.AdventurersView.GetDiceWithFocus() is { } dice)
            NextMove.Choose(dice);
        else if (views.CreatureCardsLineView.GetCreatureCardWithFocus() is CreatureCard card)
            ClickCreature(card);
        else
            return false;
        return true;
    }

    /// <summary>A creature nods when the die for it is kept.</summary>
    bool IsKept(Func<GameplayControllerState, Dice, bool> drop, CreatureCard? creature)
    {
        if (!IsActive || NextMove is not { IsBoardBusy: true } || !NextMove.Use((state, dice) => drop(state, dice)))
            return false;
        if (creature != null)
            _viewControllersManager!.CreatureCardViewsManager.GetCardViewById(creature.Id)?.Card?.Nod();
        return true;
    }

    /// <summary>When the creature has fallen meanwhile, the die is at least in the hand.</summary>
    bool Attack(GameplayControllerState state, Dice dice, CreatureCard target)
    {
        if (_viewControllersManager!.CreatureCardsLineView.FilteredCards.Contains(target))
            return state.OnDiceDroppedOnCreatureCard(dice, target);
        state.OnDiceClicked(dice);
        return false;
    }

    void OnTutorialNextClicked()
    {
        if (!IsActive)
            return;
        _readOnIn = Time.Frame;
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
