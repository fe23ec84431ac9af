namespace Movra.ControllersAndViews.AnimationSequence;

/// <summary>The event of an element after which whatever follows the whole sequence may start.</summary>
public sealed class OnOverlapAllowedDefinition_core
{
    public EventType Type;
    public int AnimationId = -1;
    public float Delay;
    public AnimationSequenceDelegate? OnOverlapAllowed;

    public OnOverlapAllowedDefinition_core() { }

    public OnOverlapAllowedDefinition_core(
        AnimationSequenceDelegate? onOverlapAllowed, EventType type, int animationId, float delay = 0) =>
        (OnOverlapAllowed, Type, AnimationId, Delay) = (onOverlapAllowed, type, animationId, delay);
}
