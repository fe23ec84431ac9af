/*
 * Fades a mesh between two colours for a tutorial and can deactivate its object at the end. Enable
 * and Disable see to the object's active state and go through ChangeTo, which sets the colour at
 * once or tweens it over changeTime. The tween is tied to this component, which lets ChangeTo stop
 * it before another starts.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Blends solid things into one colour and out of it again.</summary>
public sealed class TutorialChangeMeshColor_core : ATutorialVisualElement_core
{
    public Vector4 disableColor { get; set; } = Vector4.Zero;
    public Vector4 enableColor { get; set; } = Vector4.UnitW;
    public bool changeObjectActive { get; set; } = true;
    public float changeTime { get; set; } = 0.4f;
    public ChangeMeshColor_core changeMeshColor { get; set; } = null!;

    public override void Enable(bool animated)
    {
        changeMeshColor.Owner.SetActive(true);
        if (changeObjectActive && !changeMeshColor.Owner.ActiveInHierarchy)
            changeMeshColor.SetMeshColor(disableColor);
        ChangeTo(enableColor, animated);
    }

    public override void Disable(bool animated)
    {
        // The fade couldn't be seen on an inactive object, so even a hidden one is active until
        // the tween completes.
        if (animated)
            changeMeshColor.Owner.SetActive(true);
        ChangeTo(disableColor, animated, () =>
        {
            // An animated change deactivates the object even with changeObjectActive off; without
            // animation it then stays active in disableColor.
            if (animated || changeObjectActive)
                changeMeshColor.Owner.SetActive(false);
        });
    }

    /// <summary>A change that is still going on ends here: it would pull the other way.</summary>
    void ChangeTo(Vector4 color, bool animated, Action? onFinished = null)
    {
        Tweens.Kill(this);
        if (animated)
        {
            // Read after the old tween is stopped, so a reversal halfway starts from the colour
            // reached. With a changeTime of 0.4, share is 0.25 after 0.1 seconds.
            var from = changeMeshColor.GetColor();
            Tween.Play(changeTime, share => changeMeshColor.SetMeshColor(Vector4.Lerp(from, color, share)), this)
                .Ease(Eases.Linear).OnComplete(() => onFinished?.Invoke());
            return;
        }
        changeMeshColor.SetMeshColor(color);
        onFinished?.Invoke();
    }
}
