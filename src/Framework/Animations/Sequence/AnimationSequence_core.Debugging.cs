/*
 * Logs what a sequence does and describes its state as text. The playing code calls the Log
 * methods at fixed points, and each decides by the debug mode whether to write. LogStart,
 * LogStartRaised and LogPlayed go by DebugMode, which settles between the sequence's own mode and
 * the common one.
 */
using Movra.Logic;

namespace Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;

public partial class AnimationSequence_core
{
    /// <summary>Holds for this sequence; while it is invalid, the common setting does.</summary>
    AnimationSequenceDeubgMode_core internalDebugMode;

    /// <summary>
    /// Invalid is the first enum member and so the default: a new sequence follows the common
    /// setting until SetInternalDebugMode gives it another mode.
    /// </summary>
    AnimationSequenceDeubgMode_core DebugMode =>
        internalDebugMode == AnimationSequenceDeubgMode_core.Invalid ? AnimationSequenceDeubgSettings_core.DebugType : internalDebugMode;

    bool TellsSteps => DebugMode is AnimationSequenceDeubgMode_core.Basic or AnimationSequenceDeubgMode_core.Full;

    public void SetInternalDebugMode(AnimationSequenceDeubgMode_core mode) => internalDebugMode = mode;

    public string GetDebugString()
    {
        // An element stays in currentRunning after it has finished, so until the run ends its name
        // can stand under both Done and Running. Expected holds what is in neither list.
        var expected = sequenceElements.Except(finishedAnimating).Except(currentRunning);
        return $"[AnimationSequence: {Name}] [IsLooping: {IsLooping}] [LoopDelay: {loopDelay}] [AnimationScaleType: {AnimationScaleType}]"
            + $" [SequenceElementsCount: {sequenceElements.Count}]\n"
            + $"[Done: {NamesOf(finishedAnimating)}][Running: {NamesOf(currentRunning)}][Expected: {NamesOf(expected)}]";
    }

    static string NamesOf(IEnumerable<IAnimationSequenceElement_core> elements) =>
        string.Join(", ", elements.Select(element => element.Name));

    void LogStart()
    {
        // Play calls Kill before this, so the Full text shows nothing as done or running and
        // IsLooping as False, even when PlayInLoop was called.
        if (DebugMode == AnimationSequenceDeubgMode_core.Basic)
            DebugLogger_core.Log($"Started animating sequence: [{Name}]");
        else if (DebugMode == AnimationSequenceDeubgMode_core.Full)
            DebugLogger_core.Log($"Started animating sequence: {GetDebugString()}");
    }

    void LogStartRaised()
    {
        if (TellsSteps)
            DebugLogger_core.Log("OnAEStart invoked");
    }

    void LogPlayed(IAnimationSequenceElement_core element)
    {
        if (TellsSteps)
            DebugLogger_core.Log($"Sequence: [{Name}], animation element: [{element.Name}] started playing.");
    }

    /// <summary>Only a sequence that is watched itself tells what has finished.</summary>
    void LogFinished(string name, string what)
    {
        if (internalDebugMode == AnimationSequenceDeubgMode_core.Full)
            DebugLogger_core.Log(name + what);
    }
}
