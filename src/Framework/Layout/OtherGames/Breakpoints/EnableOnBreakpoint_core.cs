/*
 * Switches objects on and off by screen size type, either the component's own object or two lists
 * of others. The base class subscribes on creation and unsubscribes on destruction, so an object
 * hidden here still hears the change that shows it again.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows its object only while there is so much room.</summary>
public sealed class EnableOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public ScreenSizeType enableOn { get; set; } = ScreenSizeType.Small;

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType) => Owner.SetActive(screenSizeType == enableOn);
}

/// <summary>Shows some objects where there is little room, and others where there is more.</summary>
public sealed class SwitchGameObjectOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public SceneObject?[] smallGameObjects { get; set; } = [];
    public SceneObject?[] regularGameObjects { get; set; } = [];

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // The event also reaches a disabled component, so this check is what stops it.
        if (Enabled)
            Show(screenSizeType, smallGameObjects, regularGameObjects);
    }

    internal static void Show(ScreenSizeType screenSizeType, SceneObject?[] small, SceneObject?[] regular)
    {
        // With Unknown both comparisons below would be false and both lists would be hidden.
        if (screenSizeType == ScreenSizeType.Unknown)
            return;
        SetActive(small, screenSizeType == ScreenSizeType.Small);
        // Runs last, so an object in both lists ends up following the regular rule.
        SetActive(regular, screenSizeType == ScreenSizeType.Regular);
    }

    static void SetActive(SceneObject?[] things, bool active)
    {
        foreach (var thing in things)
            if (thing.Exists())
                thing.SetActive(active);
    }
}
