/*
 * Holds the shared durations and curves, so that windows which use the same constant move at the
 * same pace. The curves are plain functions of a time from 0 to 1, and they don't clamp what they
 * are given.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>How long the animations of windows take, in seconds, and the ways from 0 to 1 that they share.</summary>
public class AnimationsConsts_core
{
    public const float MainMenuWindowFadeAnimationDuration = 0.2f;
    public const float NormalFadeAnimationDuration = 0.6f;
    public const float QuickFadeAnimationDuration = 0.4f;
    public const float SlowFadeAnimaitonDuration = 0.9f;
    public const float MusicFadeDuration = 3;
    public const float ControlFadeDuration = 0.2f;
    public const float PopUpNotificationShowMoveAnimationDuration = 0.45f;
    public const float FoldableSectionExpandTime = 0.35f;
    public const float FoldableSectionCollapseTime = 0.35f;

    public static readonly Ease AnimationCurveConst1 = _ => 1;
    public static readonly Ease AnimationCurveConst0 = _ => 0;
    public static readonly Ease AnimationCurveLinear01 = Eases.Linear;
    /// <summary>
    /// Runs backwards: 0.25 gives 0.75.
    /// </summary>
    public static readonly Ease AnimationCurveLinear10 = time => 1 - time;
    /// <summary>
    /// The same formula as EaseInOut in AnimationHelper_core.EvaluateTime: 0.25 gives about 0.16
    /// and 0.5 gives 0.5.
    /// </summary>
    public static readonly Ease AnimationCurveDefaultEaseInOuf = time => time * time * (3 - 2 * time);
}
