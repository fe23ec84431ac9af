namespace Movra.ControllersAndViews.AnimationSequence;

/// <summary>Animates nothing: a place in a chain where something happens, or a pause.</summary>
public class EmptyASE_core : IAnimationSequenceElement_core
{
    public event AnimationSequenceElementDelegate? OnASEStart;
    public event AnimationSequenceElementDelegate? OnASEFinished;
    public event AnimationSequenceElementDelegate? OnASEOverlapAllowed;

    public bool IsAnimating => false;
    public bool IsOverlapAllowedEventDefined => true;
    public AnimationScaleType AnimationScaleType => AnimationScaleType.DefaultScale;
    public string Name { get; set; } = "";

    public void Play(float delay)
    {
        OnASEStart?.Invoke(this);
        OnASEFinished?.Invoke(this);
        OnASEOverlapAllowed?.Invoke(this);
    }

    public void Kill() { }

    public void Finish()
    {
        OnASEOverlapAllowed?.Invoke(this);
        OnASEFinished?.Invoke(this);
    }
}
