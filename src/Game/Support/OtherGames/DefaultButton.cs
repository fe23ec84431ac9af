using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A button whose pictures for hover, press and selection fade in and out.</summary>
public class DefaultButton : Button
{
    const float DISABLED_ALPHA = 0.65f;

    public Image? _hoverImage { get; set; }
    public Image? _clickedImage { get; set; }
    public Image? _selectedImage { get; set; }
    public CanvasGroup? _mainCanvasGroup { get; set; }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        instant |= !Owner.ActiveInHierarchy;
        base.DoStateTransition(state, instant);
        var (hover, clicked, selected) = state switch
        {
            SelectionState.Highlighted => (1, 0, 0),
            SelectionState.Pressed => (_hoverImage?.Alpha ?? 0, 1, 1),
            SelectionState.Selected => (1f, 0, 1),
            _ => (0f, 0, 0),
        };
        var seconds = instant ? 0 : ColourBlock.FadeDuration;
        Fade(_hoverImage, hover, seconds);
        Fade(_clickedImage, clicked, seconds);
        Fade(_selectedImage, selected, seconds);
        FadeAll(state == SelectionState.Disabled ? DISABLED_ALPHA : 1, seconds);
    }

    static void Fade(Image? image, float alpha, float seconds)
    {
        if (image == null)
            return;
        Tweens.Kill(image);
        if (seconds <= 0)
        {
            image.Alpha = alpha;
            image.Owner.SetActive(alpha > 0);
            return;
        }
        if (image.Alpha == alpha)
            return;
        if (alpha > 0)
            image.Owner.SetActive(true);
        image.FadeTo(alpha, seconds).OnComplete(() => image.Owner.SetActive(alpha > 0));
    }

    void FadeAll(float alpha, float seconds)
    {
        if (_mainCanvasGroup is not { } group)
            return;
        Tweens.Kill(group);
        if (seconds <= 0)
            group.Alpha = alpha;
        else if (group.Alpha != alpha)
            group.FadeTo(alpha, seconds);
    }
}
