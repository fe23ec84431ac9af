/*
 * Gives a button its own on/off flag and animates its layers as the pointer comes, presses and
 * leaves. Enter and exit fade the layers and scale the button; a press hides glow and bright at
 * once and takes the clicked colour, which ShowReleased undoes. Setting CustomInteractable redraws
 * the button by its behaviour type and swaps the click sound. The flags for hover, press and
 * forced glow carry over between these calls, and OnDisabled uses them to bring the button to
 * rest.
 */
using System.Collections;
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public enum CustomNonInteractablilityBahaviorType { ReduceAlpha, ReduceIconAlpha, SetDisableColor, None }

public enum ButtonWithCustomInteractablilityType { Normal, Green, Red }

/// <summary>A button that can look off and still be clicked, and that grows and glows under the pointer.</summary>
/// <remarks>Every layer and picture may be missing.</remarks>
public class ButtonWithCustomInteractability_core : ButtonWithGraphicsContent
{
    const float glowAlfa = 0.74f, textureAlfa = 0.4f, interactiveBrightAlfa = 0.5f, notInteractiveBrightAlfa = 0.2f,
        animationTime = AnimationsConsts_core.ControlFadeDuration;

    static readonly Vector4 white = Colours.White, black = Colours.FromHex(0);

    /// <summary>
    /// hover ends when the pointer leaves, but wasEntered lasts until the button is disabled, so
    /// that a shrink or fade still running after the exit is also cut short there.
    /// </summary>
    bool customInteractable = true, hover, forceGlow, wasEntered, isPressed;
    PlaySoundOnClick? playSoundOnClick;
    int originalSoundId;

    public float disabledAlpha { get; set; } = 0.6f;
    public float shadowEnabledAlpha { get; set; } = 0.5f;
    public float overlayAlpha { get; set; } = 0.6f;
    public float backgroundEnabledAlpha { get; set; } = 1;

    public Image? shadow { get; set; }
    public Image? background { get; set; }
    public Image? overlay { get; set; }
    public DropShadow? shadowComponent { get; set; }
    public List<Graphic> additionalBackgrounds { get; set; } = [];

    /// <summary>Layers that come with the pointer and go with a press.</summary>
    public Image? glow { get; set; }
    public Image? texture { get; set; }
    public Image? bright { get; set; }

    public Image? icon { get; set; }
    public Label? text { get; set; }
    public Image? underline { get; set; }

    /// <summary>How being off shows.</summary>
    public CustomNonInteractablilityBahaviorType nonInteractablilityBahaviorType { get; set; }
    public ButtonWithCustomInteractablilityType buttonType { get; set; }
    public int InactiveSoundId { get; set; }

    public bool expandOnHover { get; set; } = true;
    public float normalSize { get; set; } = 1;
    public float biggerSize { get; set; } = 1.08f;

    /// <summary>How much is left of the words on a pressed button.</summary>
    public float disableText { get; set; } = 0.36f;

    public Vector4 textureNormalColor { get; set; } = Colours.FromHex(0xA89486);
    public Vector4 textureGreenColor { get; set; } = Colours.FromHex(0x4D520B);
    public Vector4 textureRedColor { get; set; } = Colours.FromHex(0x7C3211);
    public Vector4 normalColor { get; set; } = Colours.White;
    public Vector4 normalClickedColor { get; set; } = Colours.FromHex(0xCCCCCC);
    public Vector4 greenColor { get; set; } = Colours.FromHex(0xA2BF22);
    public Vector4 greenClickedColor { get; set; } = Colours.FromHex(0x41500C);
    public Vector4 redColor { get; set; } = Colours.FromHex(0xCA5D2E);
    public Vector4 redClickedColor { get; set; } = Colours.FromHex(0x994426);

    public bool CustomInteractable
    {
        get => customInteractable;
        set
        {
            // Once it is off, a release changes nothing any more.
            if (isPressed && !value)
                ShowReleased();
            customInteractable = value;
            // Runs even when the value is the same, so setting it again reapplies the look, for
            // instance after buttonType was changed.
            refreshInteractability();
        }
    }

    public void SetText(string value) => text?.Text = value;
    public string GetText() => text?.Text ?? "";

    /// <summary>Holds the glow on, whatever the pointer does, or lets it go.</summary>
    public void SetGlow(bool isGlow)
    {
        // While this is set, pointer enter and exit still scale the button but leave the layers
        // alone.
        forceGlow = isGlow;
        Fade(glow, isGlow ? glowAlfa : 0);
        Fade(texture, isGlow ? textureAlfa : 0);
        // While the button is off, bright may hold the dark tint from ReduceAlpha, so it is not
        // touched here.
        if (customInteractable)
            Fade(bright, isGlow ? interactiveBrightAlfa : 0);
    }

    public override void OnPointerEnter(PointerEvent pointer) => Enter();

    public override void OnPointerExit(PointerEvent pointer)
    {
        hover = false;
        Grow(normalSize);
        if (forceGlow)
            return;
        Fade(glow, 0);
        // Unlike glow and bright, the texture is at its fullest without the pointer: it drops to
        // 0.4 on enter and returns to 1 here.
        Fade(texture, 1);
        Fade(bright, 0);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        // A button that is off shows no press, and isPressed stays false.
        if (!customInteractable)
            return;
        isPressed = true;
        HideAtOnce(glow);
        HideAtOnce(bright);
        background?.Colour = ByType(normalClickedColor, greenClickedColor, redClickedColor);
        // The clicked colour is for the background only; the words and the underline fade to 0.36
        // by default.
        SetTextAlpha(disableText);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        ShowReleased();
        // The press put glow and bright away, so they must fade in again if the pointer is still
        // over the button.
        if (hover)
            Enter();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        playSoundOnClick = Owner.Get<PlaySoundOnClick>();
        // Read before SetSound, which may write the inactive sound over it. SetSound then also
        // covers a flag that was set before creation.
        originalSoundId = playSoundOnClick?.SoundId ?? 0;
        SetSound();
    }

    protected override void OnDisabled()
    {
        // Nobody tells it what the pointer does now.
        if (isPressed)
            ShowReleased();
        if (wasEntered)
            fastExit();
        wasEntered = false;
        base.OnDisabled();
    }

    void Enter()
    {
        hover = wasEntered = true;
        Grow(biggerSize);
        if (forceGlow)
            return;
        Fade(glow, glowAlfa);
        Fade(texture, textureAlfa);
        if (customInteractable)
            Fade(bright, interactiveBrightAlfa);
    }

    void ShowReleased()
    {
        isPressed = false;
        // An off button keeps its off look; the normal colour and full words would overwrite it.
        if (!customInteractable)
            return;
        background?.Colour = ByType(normalColor, greenColor, redColor);
        SetTextAlpha(1);
        // A press hides the layers even under a forced glow, so they are brought back here.
        if (forceGlow)
            SetGlow(true);
    }

    void fastExit()
    {
        hover = false;
        // A running scale tween would go on changing the size that is set next.
        Tweens.Kill(this);
        Transform.LocalScale = new Vector3(normalSize);
        if (forceGlow)
            return;
        HideAtOnce(glow);
        HideAtOnce(bright);
        if (texture != null)
            Tweens.Kill(texture);
        texture?.Alpha = 1;
    }

    void refreshInteractability()
    {
        // At the end of the frame when active, so that a click handler that turns the button off
        // does not change the sound of that same click.
        if (IsActiveAndEnabled)
            Routines.Run(SetSoundAtFrameEnd());
        else
            SetSound();
        // Set for each behaviour type, None included, as are the additional backgrounds and the
        // shadow component below.
        texture?.Colour = ByType(textureNormalColor, textureGreenColor, textureRedColor);
        switch (nonInteractablilityBahaviorType)
        {
            case CustomNonInteractablilityBahaviorType.ReduceAlpha:
                ReduceAlpha();
                break;
            case CustomNonInteractablilityBahaviorType.ReduceIconAlpha:
                icon?.Alpha = customInteractable ? 1 : disabledAlpha;
                break;
            case CustomNonInteractablilityBahaviorType.SetDisableColor:
                background?.Colour = customInteractable ? ColourBlock.Normal : ColourBlock.Disabled;
                break;
        }
        foreach (var graphic in additionalBackgrounds)
            graphic?.Alpha = customInteractable ? backgroundEnabledAlpha : disabledAlpha;
        shadowComponent?.Enabled = customInteractable;
    }

    void ReduceAlpha()
    {
        shadow?.Owner.SetActive(customInteractable);
        shadow?.Alpha = customInteractable ? shadowEnabledAlpha : 0;
        overlay?.Enabled = !customInteractable;
        if (!customInteractable)
            overlay?.Alpha = overlayAlpha;
        background?.Alpha = customInteractable ? backgroundEnabledAlpha : disabledAlpha;
        SetTextAlpha(1);
        // A fade still running would overwrite the alpha given next.
        if (bright != null)
            Tweens.Kill(bright);
        // The same layer serves two looks: a white shine that starts at alpha 0 when on, and a
        // black shade at 0.2 when off. When on it is also put away until Fade activates it.
        bright?.Colour = customInteractable ? white with { W = 0 } : black with { W = notInteractiveBrightAlfa };
        if (customInteractable)
            bright?.Owner.SetActive(false);
    }

    IEnumerator SetSoundAtFrameEnd()
    {
        yield return Wait.EndOfFrame;
        SetSound();
    }

    /// <summary>
    /// InactiveSoundId is read only here, so a new value is heard after the next change of
    /// CustomInteractable.
    /// </summary>
    void SetSound() => playSoundOnClick?.SoundId = customInteractable ? originalSoundId : InactiveSoundId;

    void SetTextAlpha(float alpha)
    {
        text?.Alpha = alpha;
        underline?.Alpha = alpha;
    }

    void Grow(float size)
    {
        if (!expandOnHover)
            return;
        // The tween is registered under this button, so a quick enter and exit leaves one scale
        // tween, starting from the size reached so far.
        Tweens.Kill(this);
        Tween.To(() => Transform.LocalScale, scale => Transform.LocalScale = scale, new Vector3(size), animationTime, this).Real = true;
    }

    /// <summary>A layer that nothing is left of is put away.</summary>
    static void Fade(Image? layer, float alpha)
    {
        // Fading to 0 a layer that is already put away would switch it on for the length of the
        // fade for nothing.
        if (layer == null || alpha == 0 && !layer.Owner.ActiveSelf)
            return;
        // The layer must be active to be seen while it fades. On completion it stays active for an
        // alpha above 0, such as the texture's 0.4, and is put away for 0.
        layer.Owner.SetActive(true);
        layer.FadeTo(alpha, animationTime).OnComplete(() => layer.Owner.SetActive(alpha > 0)).Real = true;
    }

    static void HideAtOnce(Image? layer)
    {
        if (layer == null)
            return;
        // Killed first, or a fade under way could raise the alpha again.
        Tweens.Kill(layer);
        layer.Alpha = 0;
        layer.Owner.SetActive(false);
    }

    Vector4 ByType(Vector4 normal, Vector4 green, Vector4 red) => buttonType switch
    {
        ButtonWithCustomInteractablilityType.Green => green,
        ButtonWithCustomInteractablilityType.Red => red,
        _ => normal,
    };
}
