using System.Collections;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>
/// Shows what came of an action, one thing after the other: what was done, what followed from it, and what the player faces now. The game
/// is at the end of all this already.
/// </summary>
public partial class AnimationsController : Component
{
    [Inject] readonly IUIVFXService _uiVFXService = null!;
    ViewControllerManager _viewControllerManager = null!;
    AnimationSequence_core? _playing;
    Routine? _watchdogHandle;

    /// <summary>Raised once for everything that was played.</summary>
    public event AnimationSequenceDelegate? EventAnimationSequenceFinished;

    public bool IsAnimating { get; set; }

    public void Initialize(ViewControllerManager viewControllerManager) => _viewControllerManager = viewControllerManager;
    public void Deinitialize() { }

    /// <summary>What takes no time is over, and has been told, when this returns.</summary>
    public void PlayAnimations(GameModel gameModel, List<TimelineElement_core> lastDoneTimelineElements)
    {
        if (IsAnimating)
        {
            DebugLogger_core.LogError(
                "[AnimationsController]: function [PlayAnimations] called before end of previous animation");
            return;
        }
        IsAnimating = true;
        var sequence = _playing = GenerateWhatCanBeShown(gameModel, lastDoneTimelineElements);
        WaitForNextStep(sequence);
        sequence.OnAnimationSequenceFinished += OnAnimationSequenceFinished;
        sequence.Play();
    }

    public AnimationSequence_core GenerateListOfAnimations(GameModel gameModel, List<TimelineElement_core> lastDoneTimelineElements)
    {
        var sequence = new AnimationSequence_core();
        foreach (var done in lastDoneTimelineElements)
        {
            Add(GenerateListOfAnimationsFromPAD(gameModel, done));
            foreach (var result in done.Results)
                Add(GenerateListOfAnimationsFromRAD(gameModel, result));
        }
        Add(GetArrivalOfBosses(gameModel));
        Add(GenerateListOfAnimationsFromEAD(gameModel, gameModel.GetFirstExpectedTimelineElement()));
        return sequence;

        void Add(IAnimationSequenceElement_core? step)
        {
            if (step != null)
                step.OnASEFinished += _ => WaitForNextStep(sequence);
            sequence.AddAfterPreviousASEOnFinished(step);
        }
    }

    /// <summary>Better nothing is seen than that the game stands still.</summary>
    AnimationSequence_core GenerateWhatCanBeShown(GameModel gameModel, List<TimelineElement_core> lastDoneTimelineElements)
    {
        try
        {
            return GenerateListOfAnimations(gameModel, lastDoneTimelineElements);
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"The last action can't be shown: {error}");
            return new();
        }
    }

    void OnAnimationSequenceFinished(IAnimationSequence_core sequence)
    {
        _watchdogHandle?.Stop();
        End(sequence);
    }

    /// <summary>Each step has its own time: what happens to five creatures takes longer than what happens to one.</summary>
    void WaitForNextStep(AnimationSequence_core sequence)
    {
        if (_playing != sequence)
            return;
        _watchdogHandle?.Stop();
        _watchdogHandle = Routines.Run(Watch(sequence), linkedTo: Owner);
    }

    /// <summary>Whatever an animation waits for, the game goes on. While the window is hidden or the machine asleep, neither does.</summary>
    IEnumerator Watch(AnimationSequence_core sequence)
    {
        const float longestFrame = 0.1f;
        for (var waited = 0f; waited < AnimationConsts.WatchdogTimeout; waited += Math.Min(Time.RealDelta, longestFrame))
            yield return null;
        sequence.OnAnimationSequenceFinished -= OnAnimationSequenceFinished;
        End(sequence);
    }

    void End(IAnimationSequence_core sequence)
    {
        _playing = null;
        IsAnimating = false;
        EventAnimationSequenceFinished?.Invoke(sequence);
    }

    /// <summary>A moment in the chain, in which a sound may begin.</summary>
    static EmptyASE_core Instant(string? sound = null) => sound == null ? new() : new(_ => PlaySound(sound));

    static AnimationSequence_core InstantAfter(float delay)
    {
        var sequence = new AnimationSequence_core();
        sequence.AddAfterPreviousASEOnFinished(Instant(), delay);
        return sequence;
    }

    static void PlaySound(string name) => FxSingleton_core.Instance.PlayFx(name);
}
