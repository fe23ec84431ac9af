namespace Movra.ControllersAndViews.AnimationSequence;

public delegate void AnimationSequenceElementDelegate(IAnimationSequenceElement_core element);

public enum EventType { Invalid, OnStart, OnFinished, OnOverlapAllowed }

/// <summary>One animation that can be chained with others by its events.</summary>
public interface IAnimationSequenceElement_core
{
    /// <summary>It really starts, after its delay.</summary>
    event AnimationSequenceElementDelegate? OnASEStart;
    event AnimationSequenceElementDelegate? OnASEFinished;

    /// <summary>The next animation may start, although this one still runs.</summary>
    event AnimationSequenceElementDelegate? OnASEOverlapAllowed;

    bool IsAnimating { get; }
    bool IsOverlapAllowedEventDefined { get; }
    AnimationScaleType AnimationScaleType { get; }
    string Name { get; set; }

    void Play(float delay);

    /// <summary>Stops at once without raising events.</summary>
    void Kill();

    /// <summary>Ends at once and raises the events that are still to come.</summary>
    void Finish();
}
