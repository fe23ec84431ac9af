/*
 * Keeps a flag of its own beside the toggle's usual Interactable. While it is false, clicks,
 * submits, presses and state transitions don't reach the base class, though clicks and submits
 * still raise OnToggleClicked. Assigning the flag repaints shadow, overlay, backgrounds and
 * graphics, and swaps the sound of the click.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A toggle that can look off: a click then leaves it as it is, but is told.</summary>
public class ToggleWithCustomInteractability_core : ToggleWithGraphicsContent
{
    public delegate void ToggleWithCustomInteractabilityEventHanlder(ToggleWithCustomInteractability_core toggle);

    bool customInteractable = true;
    PlaySoundOnClick? playSoundOnClick;
    /// <summary>
    /// The id found at creation, put back whenever the toggle looks on again; 0 if there is no
    /// PlaySoundOnClick.
    /// </summary>
    int originalSoundId;

    /// <summary>Raised on every click, also while the toggle looks off.</summary>
    public event ToggleWithCustomInteractabilityEventHanlder? OnToggleClicked;

    public float disabledAlpha { get; set; } = 0.2f;
    public float shadowEnabledAlpha { get; set; } = 0.5f;
    public float overlayAlpha { get; set; } = 0.6f;
    public float backgroundEnabledAlpha { get; set; } = 1;

    public Image? shadow { get; set; }
    public Image? background { get; set; }
    public Image? overlay { get; set; }
    public DropShadow? shadowComponent { get; set; }
    public List<Graphic> additionalBackgrounds { get; set; } = [];
    /// <summary>
    /// Setting this alone changes no sound: it is read when the toggle is created and when
    /// CustomInteractable is assigned.
    /// </summary>
    public int IncactiveSoundId { get; set; }

    public bool CustomInteractable
    {
        get => customInteractable;
        set
        {
            // There is no check for an equal value, so assigning the same one again applies alphas
            // that were changed since.
            customInteractable = value;
            refreshInteractability();
        }
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (customInteractable)
            base.OnPointerClick(pointer);
        OnToggleClicked?.Invoke(this);
    }

    public override void OnSubmit(PointerEvent pointer)
    {
        if (customInteractable)
            base.OnSubmit(pointer);
        OnToggleClicked?.Invoke(this);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        if (customInteractable)
            base.OnPointerDown(pointer);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        playSoundOnClick = Owner.Get<PlaySoundOnClick>();
        originalSoundId = playSoundOnClick?.SoundId ?? 0;
        // Covers a flag set before this point, when playSoundOnClick was still null and SetSound
        // had nothing to write to.
        SetSound();
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        // A transition would tint the graphics in the colour of its state and so undo the look of
        // being off.
        if (customInteractable)
            base.DoStateTransition(state, instant);
    }

    void refreshInteractability()
    {
        SetSound();
        shadow?.Alpha = customInteractable ? shadowEnabledAlpha : disabledAlpha;
        overlay?.Enabled = !customInteractable;
        if (!customInteractable)
            overlay?.Alpha = overlayAlpha;
        var backgroundAlpha = customInteractable ? backgroundEnabledAlpha : disabledAlpha;
        background?.Alpha = backgroundAlpha;
        foreach (var graphic in additionalBackgrounds)
            graphic?.Alpha = backgroundAlpha;
        shadowComponent?.Enabled = customInteractable;
        // Goes straight to colorTween, because DoStateTransition lets nothing through while the
        // toggle looks off.
        colorTween(customInteractable ? ColourBlock.Normal : ColourBlock.Disabled, false);
    }

    void SetSound() => playSoundOnClick?.SoundId = customInteractable ? originalSoundId : IncactiveSoundId;
}
