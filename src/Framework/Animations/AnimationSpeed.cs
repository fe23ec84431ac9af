using Movra.Logic;

namespace Movra.ControllersAndViews.AnimationSequence;

static class AnimationSpeed
{
    /// <summary>How many times as fast as written down an animation runs. A speed that would stop it for ever counts as 1.</summary>
    public static float Speed(this AnimationScaleType scale) =>
        scale == AnimationScaleType.DefaultScale && GlobalPrefs_core.Instance.AnimationTimeScale is > 0 and var speed ? speed : 1;
}
