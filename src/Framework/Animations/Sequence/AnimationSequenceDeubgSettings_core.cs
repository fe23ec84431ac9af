namespace Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;

public static class AnimationSequenceDeubgSettings_core
{
    /// <summary>Holds for all sequences without a mode of their own.</summary>
    public static AnimationSequenceDeubgMode_core DebugType { get; set; } = AnimationSequenceDeubgMode_core.None;
}
