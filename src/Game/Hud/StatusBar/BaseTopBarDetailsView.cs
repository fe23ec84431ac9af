using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A note below a counter that says more about it.</summary>
public abstract class BaseTopBarDetailsView : Component
{
    internal CanvasGroup _canvasGroup = null!;

    public bool IsOpen { get; private set; }

    public void Hide()
    {
        IsOpen = false;
        _canvasGroup.FadeTo(0, AnimationConsts.TopBarTooltipOpenDuration).OnComplete(() => Owner.SetActive(false));
    }

    public void OnClose() => Hide();

    /// <summary>An open note only gets its new words.</summary>
    protected void Show()
    {
        if (IsOpen)
            return;
        IsOpen = true;
        _canvasGroup.Alpha = 0;
        Owner.SetActive(true);
        _canvasGroup.FadeTo(1, AnimationConsts.TopBarTooltipOpenDuration);
    }
}
