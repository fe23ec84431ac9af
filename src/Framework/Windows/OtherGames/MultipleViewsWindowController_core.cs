using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Has two views of the same window and shows the one that there is room for.</summary>
public class MultipleViewsWindowController_core : ViewController
{
    MainCanvasManager? mainCanvasManager;

    public BaseMinimizedView? smallScreensWindowView { get; set; }
    public BaseMinimizedView? bigScreensWindowView { get; set; }

    public ViewState GetSmallScreenViewState() => smallScreensWindowView?.ViewState ?? ViewState.CLOSED;
    public ViewState GetBigScreenViewState() => bigScreensWindowView?.ViewState ?? ViewState.CLOSED;

    public override void Refresh(bool animating) { }

    protected override void OnCreated()
    {
        view ??= bigScreensWindowView;
        base.OnCreated();
        mainCanvasManager = Owner.GetInParents<MainCanvasManager>();
        if (mainCanvasManager == null)
            return;
        mainCanvasManager.OnScreenBreakpointChanged += ShowFitting;
        ShowFitting(mainCanvasManager.CurrentScreenSizeType);
    }

    protected override void OnDestroyed() => mainCanvasManager?.OnScreenBreakpointChanged -= ShowFitting;

    void ShowFitting(ScreenSizeType screenSizeType)
    {
        var fitting = screenSizeType switch
        {
            ScreenSizeType.Small => smallScreensWindowView,
            ScreenSizeType.Regular => bigScreensWindowView,
            _ => null,
        };
        if (!fitting.Exists() || fitting == view)
            return;
        var (before, state) = (view, State);
        view = fitting;
        BringTo(fitting, state);
        before?.Close(animating: false);
    }

    static void BringTo(BaseMinimizedView view, ViewState state)
    {
        if (view.ViewState == state)
            return;
        if (state == ViewState.OPENED)
            view.Open(animating: true);
        else if (state == ViewState.MINIMISED)
            view.Minimise(animating: true);
        else
            view.Close(animating: true);
    }
}
