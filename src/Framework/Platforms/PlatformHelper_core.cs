/*
 * Holds the single component that gives the platform helper its place in the scene and its frame
 * updates. Instance makes it on first use, OnCreated registers it and lets it persist, and
 * OnDestroyed clears the registration and tells the helper.
 */
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Keeps the helper of the platform that the program runs on, through all scenes.</summary>
public sealed class PlatformHelper_core : Component
{
    static PlatformHelper_core? singletonInstance;

    PlatformHelperBase_core? currentPlatform = new DefaultPlatformHelper();

    public static PlatformHelper_core Instance =>
        singletonInstance.Exists() ? singletonInstance : singletonInstance = new SceneObject("Platform Helper").Add<PlatformHelper_core>();

    /// <summary>
    /// Unlike Instance, this doesn't create the component, so it suits code that only wants to
    /// look.
    /// </summary>
    public static bool IsPlatformHelperInstanceActive => singletonInstance.Exists();

    public static bool WebReferersOn => true;
    public static bool CrossPromotionAllowed => true;
    public static bool ExitButtonRequired => true;

    /// <summary>An edition for another platform puts its own helper here.</summary>
    public PlatformHelperBase_core CurrentPlatform
    {
        get => currentPlatform!;
        set => currentPlatform = value;
    }

    public bool IsCurrentPlatformHelperIntilialized => currentPlatform != null;

    protected override void OnCreated()
    {
        // A second copy removes itself and leaves the registered one in place.
        if (singletonInstance.Exists() && singletonInstance != this)
        {
            Owner.Destroy();
            return;
        }
        singletonInstance = this;
        Owner.Persist();
    }

    protected override void OnUpdate() => currentPlatform?.Update();

    protected override void OnDestroyed()
    {
        // A discarded copy ends here too and mustn't clear the registration of the real one.
        if (singletonInstance != this)
            return;
        singletonInstance = null;
        currentPlatform?.OnDestroy();
    }
}
