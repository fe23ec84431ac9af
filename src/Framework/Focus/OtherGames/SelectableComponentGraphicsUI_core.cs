using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A frame that glows and dims while a gamepad has the focus there.</summary>
public class SelectableComponentGraphicsUI_core : SelectableComponentGraphics
{
    Tween? _fade;

    /// <summary>The parts that glow and dim.</summary>
    public List<Graphic> animatingElemetnts { get; set; } = [];

    /// <summary>Parts that are just there while the frame is shown.</summary>
    public List<SceneObject> staticElemetnts { get; set; } = [];

    public float maxAlpha { get; set; } = 1;
    public float minAlpha { get; set; } = 0.25f;

    /// <summary>Seconds from bright to dim and back.</summary>
    public float cycleDuration { get; set; } = 2.2f;

    /// <summary>Whether the frame is meant to be seen: with the keyboard it isn't all the same.</summary>
    public bool IsVisible { get; set; }

    public bool IsAnimating => _fade is { IsPlaying: true };

    public override void Show(bool isFirstShow)
    {
        IsVisible = true;
        cancelAnimation();
        if (RewiredMovraInputManager.Instance.CurrentControllType != ControllType.CONTROLLER)
            return;
        if (isFirstShow)
        {
            SetAlpha(maxAlpha);
            onShowFinished();
        }
        else
            Fade(maxAlpha, cycleDuration / 2, onShowFinished);
        SetStaticElementsActive(true);
    }

    public override void Hide()
    {
        IsVisible = false;
        Fade(0, cycleDuration / 4);
        SetStaticElementsActive(false);
    }

    public void CancelAnimation() => cancelAnimation();

    /// <summary>Lights up once.</summary>
    public void BlinkOnce() => Fade(maxAlpha, cycleDuration / 2, onBlinkOnceShowFinished);

    protected override void OnCreated()
    {
        if (!IsVisible)
            HideAtOnce();
    }

    protected override void OnEnabled() => RewiredMovraInputManager.Instance.OnControllTypeChanged += onControllsTypeChanged;

    protected override void OnDisabled()
    {
        IsVisible = false;
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            RewiredMovraInputManager.Instance.OnControllTypeChanged -= onControllsTypeChanged;
        HideAtOnce();
    }

    void onControllsTypeChanged(ControllType controllType)
    {
        if (!IsVisible)
            return;
        if (controllType != ControllType.MOUSE_OR_TOUCH && RewiredMovraInputManager.Instance.ShouldShowSelection)
            Show(true);
        else
            Hide();
    }

    void onShowFinished() => Fade(minAlpha, cycleDuration / 2, onHideFinished);
    void onHideFinished() => Show(false);
    void onBlinkOnceShowFinished() => Fade(0, cycleDuration / 2);

    void cancelAnimation() => _fade?.Kill();

    void HideAtOnce()
    {
        cancelAnimation();
        SetAlpha(0);
        SetStaticElementsActive(false);
    }

    void Fade(float alpha, float seconds, Action? finished = null)
    {
        cancelAnimation();
        if (animatingElemetnts.Count == 0)
            return;
        var from = animatingElemetnts.ConvertAll(element => element.Alpha);
        _fade = Tween.Play(seconds, share =>
        {
            for (var i = 0; i < from.Count; i++)
                animatingElemetnts[i].Alpha = from[i] + (alpha - from[i]) * share;
        }, this).Ease(Eases.InOutSine);
        _fade.Real = true;
        if (finished != null)
            _fade.OnComplete(finished);
    }

    void SetAlpha(float alpha)
    {
        foreach (var element in animatingElemetnts)
            element.Alpha = alpha;
    }

    void SetStaticElementsActive(bool active)
    {
        foreach (var element in staticElemetnts)
            element.SetActive(active);
    }
}
