/*
 * Raises its three events in one go, inside Play itself when the delay is not positive and
 * otherwise when the MecDelay_core timer runs out.
 */
namespace Movra.ControllersAndViews.AnimationSequence;

/// <summary>Animates nothing: a place in a chain where something happens, or a pause.</summary>
public class EmptyASE_core : AnimationElement
{
    IDelay_core? delayObject;

    public EmptyASE_core() { }

    public EmptyASE_core(AnimationSequenceElementDelegate actionOnStart) => OnASEStart += actionOnStart;

    public override bool IsAnimating => false;
    public override bool IsOverlapAllowedEventDefined => true;

    public override void Play(float delay)
    {
        if (delay <= 0)
        {
            Pass();
            return;
        }
        delayObject = new MecDelay_core(delay, AnimationScaleType);
        delayObject.Start(Pass);
    }

    public override void Kill() => delayObject?.Kill();

    void Pass()
    {
        // In a sequence this order plays the followers of the start first, then those of the
        // finish, then those of the overlap.
        RaiseStart();
        RaiseFinished();
        RaiseOverlapAllowed();
    }
}
