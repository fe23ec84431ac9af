using System.Collections;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>A card that opens over a window for a moment. A click beside it closes it.</summary>
public abstract class MultiplayerUserInfoPanelTemplate_core : Component
{
    const float FadeDuration = AnimationsConsts_core.MainMenuWindowFadeAnimationDuration;

    Routine? _fading;
    double _openedAt;

    protected CanvasGroup canvasGroup { get; private set; } = null!;
    protected bool isVisible { get; private set; }

    /// <summary>The second half of a double click doesn't close what the first has opened.</summary>
    protected bool isJustOpened => isVisible && Time.RealNow - _openedAt < EventSystem.DoubleClick;

    /// <summary>All that is seen of it. It is put away with the card, so that the focus doesn't find it.</summary>
    protected SceneObject content { get; set; } = null!;

    public UIOnClickEventDetector? backgroundClickDetector { get; set; }

    /// <summary>Until nothing of it is seen any more.</summary>
    public bool IsVisible => isVisible || canvasGroup.Alpha > 0;

    public void OnBackgroundClicked(SceneObject clicked)
    {
        if (!isJustOpened)
            Close();
    }

    public void OnBackClicked() => Close();

    public virtual void Close()
    {
        if (isVisible)
            Fade(proceedHide());
    }

    public virtual void CloseAtOnce()
    {
        _fading?.Stop();
        (isVisible, canvasGroup.Alpha) = (false, 0);
        TakeInput(false);
    }

    protected void Open()
    {
        _openedAt = Time.RealNow;
        Fade(proceedShow());
    }

    protected override void OnCreated()
    {
        canvasGroup = Owner.GetOrAdd<CanvasGroup>();
        CloseAtOnce();
        backgroundClickDetector?.OnClick += OnBackgroundClicked;
    }

    void Fade(IEnumerator steps)
    {
        _fading?.Stop();
        _fading = Run(steps);
    }

    IEnumerator proceedShow()
    {
        isVisible = true;
        TakeInput(true);
        yield return canvasGroup.FadeWindowTo(1, FadeDuration);
    }

    IEnumerator proceedHide()
    {
        isVisible = false;
        yield return canvasGroup.FadeWindowTo(0, FadeDuration);
        TakeInput(false);
    }

    void TakeInput(bool takes)
    {
        (canvasGroup.Interactable, canvasGroup.BlocksPointer) = (takes, takes);
        content.SetActive(takes);
    }
}
