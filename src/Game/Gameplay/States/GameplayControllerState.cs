/*
 * Gives the states of the board their common ground: events that the views listen to, shortcuts to
 * the views, and helpers that try, perform or refuse an action. On entry it sends out defaults
 * that follow from the current phase; a concrete state calls base.onEnter() first and then
 * overrides what it needs, since the later call wins. Player input reaches the overridden handlers
 * of the concrete state, which build an action and pass it to performAction, and from there it
 * goes to the controller. The returned status says whether the rules took it, and moving on to
 * another state is left to the concrete state.
 */
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>
/// A state of the game on the board. It turns what the player does into one performed action, and answers what the board shows
/// meanwhile. It marks nothing itself: it raises an event, and the views read the outcome from the controller.
/// </summary>
public abstract partial class GameplayControllerState : GameplayControllerState_core<GameModel, ViewControllerManager>
{
    public delegate void SetVisibleAdventurersAction(IReadOnlyCollection<Adventurer> adventurers);
    public delegate void SetSelectedAdventurerAction(Adventurer? adventurer);
    public delegate void SetMarkedDicesAction(List<Dice> dices);
    public delegate void SetTamedCreatureMarkedAction(CreatureCard? creatureCard);
    public delegate void SetAbilityVisibilityStateAction(AbilityVisibilityStateType state);
    public delegate void SetMarkedAbilityCardsAction(List<AbilityCard> cards);
    public delegate void MoveTutorialForwardAction();
    public delegate void WarningTriggeredAction(ActionStatus_core status);
    public delegate void SetNewPositionAction(WorldPositionType position);

    /// <summary>
    /// Raised with ?., so a change without a listener is simply dropped. Nothing is stored or
    /// repeated here: a view that subscribes after onEnter has run misses the defaults of that
    /// state.
    /// </summary>
    public event SetVisibleAdventurersAction? EventSetVisibleAdventurers;
    public event SetSelectedAdventurerAction? EventSetSelectedAdventurer;
    public event SetMarkedDicesAction? EventSetMarkedDices;
    public event SetTamedCreatureMarkedAction? EventSetTamedCreatureMarked;
    public event SetAbilityVisibilityStateAction? EventSetAbilityVisibilityState;
    public event SetMarkedAbilityCardsAction? EventSetMarkedAbilityCards;
    public event MoveTutorialForwardAction? EventMoveTutorialForward;
    public event WarningTriggeredAction? EventWarningTriggered;
    public event SetNewPositionAction? EventSetNewPosition;

    /// <summary>
    /// A hard cast: a state of this family under another kind of controller fails at the first use
    /// of this property.
    /// </summary>
    protected GameplayController parent => (GameplayController)parentBase;
    /// <summary>
    /// Read from the model at each use, so an action carries the player who owns the turn at the
    /// moment it is built, not at the moment the state was entered.
    /// </summary>
    protected int Player => gameModel.TurnOwnerPlayerId;

    protected AdventurersView AdventurersView => viewControllersManager.AdventurersView;
    protected CreatureCardsLineView LineView => viewControllersManager.CreatureCardsLineView;
    protected CreatureCardViewsManager CreatureCardViewsManager => viewControllersManager.CreatureCardViewsManager;
    protected ConfirmEndPhaseView EndPhaseView => viewControllersManager.ConfirmEndPhaseView;
    protected RefreshCreatureLineController RefreshCreatureLineController => viewControllersManager.RefreshCreatureLineController;
    protected GraveyardView Graveyard => viewControllersManager.GraveyardView;
    protected ViewGamepadManager ViewGamepadManager => viewControllersManager.ViewGamepadManager;

    /// <summary>Shows what suits the phase. Whoever is selected and marked stays so, except for ability cards.</summary>
    protected override void onEnter()
    {
        // The watch shows who is awake and the camp shows who rests; any other phase shows the
        // whole party. A state that wants another group sends its own after this call.
        SetVisibleAdventurers(gameModel.CurrentPhase switch
        {
            GamePhaseType.Watch => gameModel.NotRestingAdventurers,
            GamePhaseType.Camp => gameModel.RestingAdventurers,
            _ => gameModel.Adventurers,
        });
        // Phases not named here fall to Hide, so a new phase shows no ability cards until it gets
        // a case of its own.
        SetAbilityVisibilityState(gameModel.CurrentPhase switch
        {
            GamePhaseType.Camp => AbilityVisibilityStateType.ShowCampAbility,
            GamePhaseType.Watch => AbilityVisibilityStateType.ShowSelectedAdventurerAbilityCardSlots,
            GamePhaseType.Preparation => AbilityVisibilityStateType.ShowAbilityCardDetails,
            _ => AbilityVisibilityStateType.Hide,
        });
        // Null becomes an empty list on its way to the event, which clears the marks that an
        // earlier state has sent.
        SetMarkedAbilityCard(null);
        // This flag and the next one live on objects shared by the states. Some states change them
        // and don't restore them on exit, as the choice of a creature does with the navigation, so
        // each entry has to start from known values.
        EndPhaseView.NeedToSelectSthBeforeConfirm = false;
        ViewGamepadManager.AllowLineVsAbilitiesNavigation = true;
        // The base only tells of a state that has been set up: after a crash, this says which one was next.
        AnalyticsHelper_core.Instance.SetCrashlyticsLog($"Enter State: {GetType().Name}");
    }

    /// <summary>What the rules ask for now; none when it is something else.</summary>
    protected T? Expected<T>() where T : ExpectedActionData_core => gameModel.GetFirstExpected() as T;

    // ---- acting

    /// <summary>Whether the rules would take this now.</summary>
    protected bool IsLegal(PerformedActionData_core pad) => gameModel.IsActionLegal(pad) == ActionStatus_core.Ok;

    /// <summary>
    /// The other performing helper goes through here as well, so an override changes both ways of
    /// acting.
    /// </summary>
    protected virtual ActionStatus_core performAction(PerformedActionData_core pad) => parent.PerformAction(pad, canSendMoveInfo: false);

    /// <summary>
    /// The action comes first because its status picks the sound. The status is handed back so that
    /// the caller can stay where it is after a refusal and move on only after Ok.
    /// </summary>
    protected ActionStatus_core performActionWithConfirmSound(PerformedActionData_core pad)
    {
        var status = performAction(pad);
        PlaySound(status == ActionStatus_core.Ok ? "SOUND_CLICK_HARD" : "SOUND_INACTIVE_CLICK");
        return status;
    }

    /// <summary>Tells the player why something can't be done before the rules are asked.</summary>
    protected void Refuse(ActionStatus_core status) => parent.NotifyActionStatus(gameModel.GetFirstExpected(), null, status);

    /// <summary>
    /// Raises the event of this state, whereas Refuse goes through the controller together with the
    /// expected action. It plays its own sound, so callers add none.
    /// </summary>
    protected void TriggerWarning(ActionStatus_core status)
    {
        PlaySound("SOUND_INACTIVE_CLICK");
        EventWarningTriggered?.Invoke(status);
    }

    /// <summary>Asks before something that the player may not have meant. The answer only counts while the game still waits for it.</summary>
    protected void AskPlayer(string title, string message, bool isHarmful, Action<bool> answer)
    {
        // Title and message are passed as already localized, so callers hand over finished text;
        // only the label of the confirm button is a key.
        var window = PopUpWindowWithMessage_core.Instance;
        // The window can outlive the state that opened it. If the controller is gone or another
        // state is current, answer isn't called at all, not even with false, so no necessary
        // cleanup may depend on it.
        window.Show(message, confirmed =>
        {
            if (parent.Exists() && parent.CurrentState<GameplayControllerState>() == this)
                answer(confirmed);
        }, new()
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = title,
            [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = ScriptLocalization.Core.LKey_Core_Confirm,
            [PopUpWindowWithMessage_core.ConfirmButtonColorParamKey] =
                isHarmful ? window.NegativeConfrimButtonColor : window.DefaultConfrimButtonColor,
            [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true,
        });
    }

    protected void MoveTutorialForward() => EventMoveTutorialForward?.Invoke();
    protected void SetNewPosition(WorldPositionType position) => EventSetNewPosition?.Invoke(position);
    protected static void PlaySound([ContentName("sound/effects/")] string name) => FxSingleton_core.Instance.PlayFx(name);

    // ---- what the board shows

    protected void SetVisibleAdventurers(IReadOnlyCollection<Adventurer> adventurers) => EventSetVisibleAdventurers?.Invoke(adventurers);
    protected void SetVisibleAdventurer(Adventurer adventurer) => SetVisibleAdventurers([adventurer]);
    protected void SetSelectedAdventurer(Adventurer? adventurer) => EventSetSelectedAdventurer?.Invoke(adventurer);
    protected void SetMarkedDices(List<Dice> dices) => EventSetMarkedDices?.Invoke(dices);
    /// <summary>
    /// No die becomes an empty list, never null, so listeners can go through the list without a
    /// check. SetMarkedAbilityCard does the same for cards.
    /// </summary>
    protected void SetMarkedDice(Dice? dice) => SetMarkedDices(dice == null ? [] : [dice]);
    protected void SetTamedCreatureMarked(CreatureCard? creatureCard) => EventSetTamedCreatureMarked?.Invoke(creatureCard);
    protected void SetAbilityVisibilityState(AbilityVisibilityStateType state) => EventSetAbilityVisibilityState?.Invoke(state);
    protected void SetMarkedAbilityCards(List<AbilityCard> cards) => EventSetMarkedAbilityCards?.Invoke(cards);
    protected void SetMarkedAbilityCard(AbilityCard? card) => SetMarkedAbilityCards(card == null ? [] : [card]);

    protected void RefreshWatchPhase() => CreatureCardViewsManager.RequestRefresh();
    protected void RefreshAdventurers() => AdventurersView.RequestedRefresh();

    /// <summary>Only what is already shown can have the focus.</summary>
    protected void EnterFirstDieSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers)
    {
        AdventurersView.RefreshImmediately();
        // IsDiceActive is handed over as the filter, so the override in the concrete state decides
        // which die can take the focus.
        AdventurersView.EnterFirstDieSelectableComponentUI(adventurers, IsDiceActive);
    }

    /// <summary>
    /// Works like its twin for dice, but a card's state has more than two values, and only Active
    /// lets a card take the focus.
    /// </summary>
    protected void EnterFirstAbilityDetailsSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers)
    {
        AdventurersView.RefreshImmediately();
        AdventurersView.EnterFirstAbilityDetailsSelectableComponentUI(adventurers,
            card => IsAbilityCardActive(card) == InteractiveElementStateType.Active);
    }
}
