namespace Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;

public static class AnimationSequenceCreator_core
{
    /// <summary>A sequence that begins with an element; none without one.</summary>
    public static IAnimationSequence_core? Create(IAnimationSequenceElement_core? firstElement) =>
        firstElement == null ? null : new AnimationSequence_core(firstElement);
}
