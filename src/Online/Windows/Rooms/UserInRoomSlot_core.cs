/*
 * Holds the state of one seat in a room and passes what the player clicks on to listeners.
 * InjectSystems has to come before a seat is given an actor, because the state is worked out from
 * the actors system. SetPlayerInfo stores the actor and state, then calls the abstract steps
 * through which a derived class draws the seat. In the other direction, the derived class's
 * buttons call the protected click methods, which raise the events.
 */
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;

/// <summary>A seat of a room: who sits there and whether they are ready. How it looks is left to the derived one.</summary>
public abstract class UserInRoomSlot_core : Component
{
    public enum UserInRoomSlotState { EmptySlot, PlayerReady, PlayerConsidering, PlayerAI, PlayerHost }

    public delegate void UserInRoomSlotEventHandler_core(UserInRoomSlot_core slot);
    public delegate void UserInRoomAITypeChangedEventHandler_core(UserInRoomSlot_core slot, PlayerType type);

    public event UserInRoomSlotEventHandler_core? OnDeleteButtonOrLeaveRoomClicked;
    public event UserInRoomSlotEventHandler_core? OnAbandonButtonClicked;
    public event UserInRoomSlotEventHandler_core? OnAddAIButtonClicked;
    public event UserInRoomAITypeChangedEventHandler_core? OnAITypeChanged;

    /// <summary>Nobody on a free seat.</summary>
    public IActorData_core? ActorData { get; set; }
    public UserInRoomSlotState CurrentState { get; set; }

    protected ISystemsProvider_core systemsProvider { get; private set; } = null!;
    protected IActorsSystem_core actorsSystem => systemsProvider.RoomSystem!.ActorsSystem!;

    public void InjectSystems(ISystemsProvider_core systems) => systemsProvider = systems;

    /// <summary>
    /// Drops all subscribers at once, so a seat can be wired up again without a handler running
    /// twice.
    /// </summary>
    public virtual void ResetEventSubscriptions()
    {
        (OnDeleteButtonOrLeaveRoomClicked, OnAbandonButtonClicked, OnAddAIButtonClicked) = (null, null, null);
        OnAITypeChanged = null;
    }

    /// <summary>
    /// The first match decides, so the order is a ranking. A room owner who is also ready counts as
    /// PlayerHost, and a computer player is PlayerAI without its readiness being asked. A null
    /// actor is settled before the systems are touched.
    /// </summary>
    public virtual UserInRoomSlotState GetStateForPlayerInfo(IActorData_core? actor) =>
        actor == null ? UserInRoomSlotState.EmptySlot
        : actorsSystem.IsRoomOwner(actor.ActorID) ? UserInRoomSlotState.PlayerHost
        : actor.PlayerType.IsAI() ? UserInRoomSlotState.PlayerAI
        : actorsSystem.IsPlayerReady(actor.ActorID) ? UserInRoomSlotState.PlayerReady
        : UserInRoomSlotState.PlayerConsidering;

    /// <summary>
    /// Actor and state are stored before the steps run, so overrides can already read them.
    /// </summary>
    public virtual void SetPlayerInfo(IActorData_core? actor, bool isLocalPlayerRoomOwner)
    {
        (ActorData, CurrentState) = (actor, GetStateForPlayerInfo(actor));
        switchActiveModulesBasedOnUserInSlot(CurrentState, isLocalPlayerRoomOwner);
        // A free seat ends here, so the two later steps can rely on there being an actor.
        if (actor == null)
        {
            nullMPIGameSpecificHandle();
            return;
        }
        setButtonsOrStatusIcons(CurrentState);
        setupGameSpecificPlayerInfo(actor, isLocalPlayerRoomOwner);
    }

    /// <summary>Rooms of fewer players do without the last seats.</summary>
    public abstract void SetWholeSlotActive(bool active);

    // For the buttons of the derived seat.

    protected virtual void OnDeleteClicked() => OnDeleteButtonOrLeaveRoomClicked?.Invoke(this);
    /// <summary>
    /// The slot passes itself along, so one handler can serve several seats.
    /// </summary>
    protected virtual void OnAbandonClicked() => OnAbandonButtonClicked?.Invoke(this);
    protected virtual void OnAddAIClicked() => OnAddAIButtonClicked?.Invoke(this);
    /// <summary>
    /// Only announces the choice; ActorData and CurrentState stay as they are until SetPlayerInfo
    /// is called again.
    /// </summary>
    protected virtual void OnAITypeChange(PlayerType type) => OnAITypeChanged?.Invoke(this, type);

    // What is shown, in this order. On a free seat the last two are left out.

    protected abstract void switchActiveModulesBasedOnUserInSlot(UserInRoomSlotState state, bool isLocalPlayerRoomOwner);
    protected abstract void setButtonsOrStatusIcons(UserInRoomSlotState state);
    protected abstract void setupGameSpecificPlayerInfo(IActorData_core actor, bool isLocalPlayerRoomOwner);

    /// <summary>
    /// Not called from SetPlayerInfo: a derived class calls it from its own steps when it wants a
    /// status instead of controls.
    /// </summary>
    protected abstract void setStatusDescription(UserInRoomSlotState state);

    /// <summary>The seat has become free.</summary>
    protected virtual void nullMPIGameSpecificHandle() { }
}
