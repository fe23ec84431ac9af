using Movra.Logic;

namespace Movra.ControllersAndViews.AnimationSequence;

static class AnimationSpeed
{
    /// <summary>For players who don't want to wait: short enough to pass in an instant.</summary>
    const float WhenSkipped = 20;

    /// <summary>How many times as fast as written down an animation runs. A speed that would stop it for ever counts as 1.</summary>
    public static float Speed(this AnimationScaleType scale)
    {
        if (scale != AnimationScaleType.DefaultScale)
            return 1;
        var prefs = GlobalPrefs_core.Instance;
        return (prefs.AnimationTimeScale is > 0 and var speed ? speed : 1) * (prefs.SkipOppnentsAnimations ? WhenSkipped : 1);
    }
}
