using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Changes something on its object when the canvas above has more or less room.</summary>
public abstract class ReactOnScreenBreakpointChange_core : Component
{
    protected MainCanvasManager? mainCanvasManager { get; private set; }

    /// <summary>Whether enabling it brings its object in line with the room there is now.</summary>
    public bool refreshOnOnEnable { get; set; } = true;

    /// <summary>The platforms it is meant for; without any, all are.</summary>
    public List<PlatformVerifier.PlatformType> platformTypes { get; set; } = [];

    public virtual void OnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        if (platformTypes.Count == 0 || platformTypes.Contains(PlatformVerifier.CurrentPlatformType))
            refreshOnScreenBreakpointChanged(screenSizeType);
    }

    public void Refresh()
    {
        if (mainCanvasManager.Exists())
            OnScreenBreakpointChanged(mainCanvasManager.CurrentScreenSizeType);
    }

    /// <param name="screenSizeType">Not known yet while a scene begins.</param>
    protected abstract void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType);

    protected override void OnCreated()
    {
        mainCanvasManager = Owner.GetInParents<MainCanvasManager>();
        mainCanvasManager?.OnScreenBreakpointChanged += OnScreenBreakpointChanged;
    }

    protected override void OnEnabled()
    {
        if (refreshOnOnEnable)
            Refresh();
    }

    protected override void OnDestroyed() => mainCanvasManager?.OnScreenBreakpointChanged -= OnScreenBreakpointChanged;

    /// <summary>One of two things, or none while the room isn't known.</summary>
    protected static T? Choose<T>(ScreenSizeType screenSizeType, T? small, T? regular) => screenSizeType switch
    {
        ScreenSizeType.Small => small,
        ScreenSizeType.Regular => regular,
        _ => default,
    };
}

/// <summary>Can be asked to apply its values again, after something it depends on has moved.</summary>
public abstract class RectTransformNotifier_core : ReactOnScreenBreakpointChange_core
{
    public virtual void Notify() => Refresh();
}
