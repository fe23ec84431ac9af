using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews.AnimationSequence;

/// <summary>The delay of all animations. It ends with the scene in which it was made, so that nobody is called who is gone.</summary>
public sealed class MecDelay_core : IDelay_core
{
    const string ContainerName = "MecDelay Animations Container";

    static readonly Dictionary<Scene, SceneObject> animationContainers = [];

    readonly SceneObject? animationContainer;
    Routine? overlapDelayCoroutine;
    float overlapDelay = -1;

    public MecDelay_core(float delay, AnimationScaleType scale, bool killOnSceneChange = true)
        : this(delay / scale.Speed(), killOnSceneChange)
    {
    }

    public MecDelay_core(float delay, bool killOnSceneChange = true)
    {
        if (killOnSceneChange)
            animationContainer = GetAnimationContainer_core();
        SetDelay(delay);
    }

    /// <summary>An object that lives as long as the active scene.</summary>
    public static SceneObject GetAnimationContainer_core()
    {
        if (animationContainers.TryGetValue(Scene.Current, out var known) && known.Exists())
            return known;
        foreach (var (scene, gone) in animationContainers)
            if (gone.Destroyed)
                animationContainers.Remove(scene);
        return animationContainers[Scene.Current] = new SceneObject(ContainerName);
    }

    public void SetDelay(float seconds)
    {
        overlapDelay = seconds;
        if (seconds < 0)
            DebugLogger_core.LogError("Podano niewłaściwą wartość dla delayu");
    }

    public bool IsValid() => overlapDelay > 0;

    /// <summary>Without a delay nothing is ever called: whoever has none acts at once.</summary>
    public void Start(Action? onFinished)
    {
        if (onFinished != null && IsValid())
            overlapDelayCoroutine = Routines.After(overlapDelay, onFinished, RoutineSegment.FixedStep, animationContainer);
    }

    public void Kill() => overlapDelayCoroutine?.Stop();
}
