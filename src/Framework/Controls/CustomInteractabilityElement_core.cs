/*
 * Keeps the on/off look of a control and spreads it. A change of CustomInteractable swaps the
 * click sound and tells the graphics changers on the same object; a state transition goes to the
 * same changers and then to the event's listeners. Pointer enter and exit are only passed on as
 * events.
 */
using System.Collections;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Says whether a control looks on or off, and passes it on to its sound and its graphics.</summary>
public class CustomInteractabilityElement_core : Component, IPointerEnter, IPointerExit
{
    public delegate void OnPointerDelegate(CustomInteractabilityElement_core element);
    public delegate void OnCustomInteractabilityElementChangedStateDelegate(
        CustomInteractabilityElement_core element, CustomInteractabiltySelectionState state);

    bool customInteractable = true;
    PlaySoundOnClick? playSoundOnClick;
    int originalSoundId;
    CustomInteractabilityGraphicsChangerBase_core[] graphicsChangers = [];

    public event OnPointerDelegate? OnPointerEntered;
    public event OnPointerDelegate? OnPointerExited;
    public event OnCustomInteractabilityElementChangedStateDelegate? OnCustomInteractabilityElementChangedState;

    public int InactiveSoundId { get; set; }
    public CustomInteractabiltySelectionState CustomSelectionState { get; set; }

    public bool CustomInteractable
    {
        get => customInteractable;
        set
        {
            if (customInteractable == value)
                return;
            customInteractable = value;
            refreshSoundId();
            foreach (var changer in GraphicsChangers)
                changer.RefreshCustomInteractabilityGraphics(value);
        }
    }

    /// <summary>
    /// An empty result is not kept, so the search repeats until a changer is found. After that the
    /// list is fixed, and changers added later are not told.
    /// </summary>
    CustomInteractabilityGraphicsChangerBase_core[] GraphicsChangers => graphicsChangers.Length > 0 ? graphicsChangers
        : graphicsChangers = [.. Owner.Components.OfType<CustomInteractabilityGraphicsChangerBase_core>()];

    /// <summary>
    /// The cast goes by number, so both enums must keep the states up to Selected in the same
    /// order. Whatever comes after Selected becomes Disabled.
    /// </summary>
    public static CustomInteractabiltySelectionState SelectionStateToCustomInteractabiltySelectionState(SelectionState state) =>
        state <= SelectionState.Selected ? (CustomInteractabiltySelectionState)state : CustomInteractabiltySelectionState.Disabled;

    public void DoStateTransition(SelectionState state, bool instant) =>
        DoStateTransition(SelectionStateToCustomInteractabiltySelectionState(state), instant);

    public void DoStateTransition(CustomInteractabiltySelectionState state, bool instant)
    {
        // Stored before anyone is told, so changers and listeners that read CustomSelectionState
        // see the new state. There is no check for an equal state: a repeat is announced again.
        CustomSelectionState = state;
        foreach (var changer in GraphicsChangers)
            changer.DoStateTransition(state, instant);
        OnCustomInteractabilityElementChangedState?.Invoke(this, state);
    }

    public void OnPointerEnter(PointerEvent pointer) => OnPointerEntered?.Invoke(this);
    public void OnPointerExit(PointerEvent pointer) => OnPointerExited?.Invoke(this);

    protected override void OnCreated()
    {
        playSoundOnClick = Owner.Get<PlaySoundOnClick>();
        // Must be read before the inactive sound is written over it, or turning the control on
        // again could not restore it.
        originalSoundId = playSoundOnClick?.SoundId ?? 0;
        // A control turned off before creation had no sound component to change yet, so this
        // catches up.
        if (!customInteractable)
            setInactiveSoundIdIfNeeded();
    }

    /// <summary>A click that turns the control off, or even hides it, still has the sound it began with.</summary>
    void refreshSoundId()
    {
        if (IsActiveAndEnabled)
            Routines.Run(setInactiveSoundIdIfNeededWithFrameDelay());
        else
            setInactiveSoundIdIfNeeded();
    }

    IEnumerator setInactiveSoundIdIfNeededWithFrameDelay()
    {
        yield return Wait.EndOfFrame;
        // The flag is read now and not when the routine began, so off and on again within one
        // frame ends with the original sound.
        setInactiveSoundIdIfNeeded();
    }

    void setInactiveSoundIdIfNeeded() => playSoundOnClick?.SoundId = customInteractable ? originalSoundId : InactiveSoundId;
}
