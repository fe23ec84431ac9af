/*
 * Gives the elements of a sequence their three events and the two delays around them. Subclasses
 * implement Play and Kill and call the Raise methods at the right moments, while Finish lets
 * whoever waits go on early. The overlap delay exists only if the longer constructor was used, so
 * subclasses must expect null.
 */
namespace Movra.ControllersAndViews.AnimationSequence;

/// <summary>What all kinds of elements share: their events, and the point from which the next animation may overlap.</summary>
public abstract class AnimationElement : IAnimationSequenceElement_core
{
    protected readonly IDelay_core? overlapDelay;

    protected AnimationElement(AnimationScaleType scale = AnimationScaleType.DefaultScale) => AnimationScaleType = scale;

    protected AnimationElement(float onOverlapAllowedDelay, AnimationScaleType scale) : this(scale) =>
        overlapDelay = new MecDelay_core(onOverlapAllowedDelay, scale);

    public virtual event AnimationSequenceElementDelegate? OnASEStart;
    public virtual event AnimationSequenceElementDelegate? OnASEFinished;
    public virtual event AnimationSequenceElementDelegate? OnASEOverlapAllowed;

    public abstract bool IsAnimating { get; }
    public virtual bool IsOverlapAllowedEventDefined => overlapDelay?.IsValid() == true;
    public virtual AnimationScaleType AnimationScaleType { get; }
    public virtual string Name { get; set; } = "";

    public abstract void Play(float delay);
    public abstract void Kill();

    /// <summary>
    /// Overlap is announced before the finish, so listeners hear both in the order of a normal run.
    /// Nothing is stopped here; a subclass that has to stop something does so in its override.
    /// </summary>
    public virtual void Finish()
    {
        if (IsOverlapAllowedEventDefined)
            RaiseOverlapAllowed();
        RaiseFinished();
    }

    protected void RaiseStart() => OnASEStart?.Invoke(this);
    protected void RaiseFinished() => OnASEFinished?.Invoke(this);
    protected void RaiseOverlapAllowed() => OnASEOverlapAllowed?.Invoke(this);

    /// <summary>Raises the start after the delay; the answer can call it off.</summary>
    protected IDelay_core? RaiseStartAfter(float delay)
    {
        // Without a delay the start is raised before this method returns, and null says that there
        // is nothing left to call off.
        if (delay == 0)
        {
            RaiseStart();
            return null;
        }
        var start = new MecDelay_core(delay, AnimationScaleType);
        start.Start(RaiseStart);
        return start;
    }
}
