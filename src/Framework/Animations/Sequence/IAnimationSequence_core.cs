namespace Movra.ControllersAndViews.AnimationSequence;

public delegate void AnimationSequenceDelegate(IAnimationSequence_core sequence);

/// <summary>Answers whether an element may play; one that may not is passed over as if it had finished.</summary>
public delegate bool StartConditionDelegate_core(IAnimationSequence_core sequence);

/// <summary>How much a sequence tells the developers.</summary>
public enum AnimationSequenceDeubgMode_core { Invalid, None, Basic, Full }

/// <summary>A chain of animations, each started by an event of one before it.</summary>
public interface IAnimationSequence_core
{
    event AnimationSequenceDelegate? OnAnimationSequenceFinished;
    event AnimationSequenceDelegate? OnAnimationSequenceOverlapAllowed;

    bool IsAnimating { get; }
    string Name { get; set; }

    /// <summary>Plays an element when the one added last has finished. All additions answer its id, or -1 when it is refused.</summary>
    int AddAfterPreviousASEOnFinished(IAnimationSequenceElement_core? element, float delay = 0);
    int AddAfterPreviousASEOnOverlapAllowed(IAnimationSequenceElement_core? element, float delay = 0);
    int AddAfterPreviousASEOnAnimationStart(IAnimationSequenceElement_core? element, float delay = 0);
    int AddAfterPreviousASEOnFinished(int previousAnimID, IAnimationSequenceElement_core? element, float delay = 0);
    int AddAfterPreviousASEOnOverlapAllowed(int previousAnimID, IAnimationSequenceElement_core? element, float delay = 0);
    int AddAfterPreviousASEOnAnimationStart(int previousAnimID, IAnimationSequenceElement_core? element, float delay = 0);

    void Play(float delay = 0);
    void PlayInLoop(float delay = 0);
    void Kill();

    void AddOnOverlapAllowedDefinition(OnOverlapAllowedDefinition_core? definition);
    void ClearOverlapAllowedDefinition();
    string GetDebugString();
    void SetInternalDebugMode(AnimationSequenceDeubgMode_core mode);

    /// <summary>The first condition of an element holds; a second one is an error.</summary>
    void AddStartCondition(int animationId, StartConditionDelegate_core? condition);
}
