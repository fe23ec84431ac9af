using Movra.Logic.ObjectCore;

namespace Movra.ControllersAndViews;

/// <summary>One step of a tutorial: what is expected, what answers it, and what the player sees of it.</summary>
public sealed class TutorialElementData_core
{
    public required ExpectedActionData_core EAD { get; init; }
    public required PerformedActionData_core PAD { get; init; }
    public TutorialElementExecutionType executionType { get; init; }
    public Action<TutorialController_core, bool>? viewChangesOnAutomaticAction { get; init; }
    public Action<TutorialController_core, bool>? viewChangesOnAutomaticUndo { get; init; }
    public Action<TutorialController_core, Action?>? postActionAnimation { get; init; }
    public string elementName { get; init; } = "";
    public int stepInChapter { get; init; }
}
