/*
 * Describes a step of type Custom, which PerformAutomaticAction leaves to the player unless it is
 * forced, as in the replay of a chapter.
 */
using Movra.Logic.ObjectCore;

namespace Movra.ControllersAndViews;

/// <summary>The player has to click something.</summary>
public class ScriptableTutorialClickVisualElement_core : ScriptableTutorialElement_core
{
    public int playerId;
    public string visualElementId = "";

    public override TutorialElementExecutionType GetExecutionType() => TutorialElementExecutionType.Custom;
    /// <summary>
    /// EAD and PAD take the same two fields, so both name the same player and element.
    /// </summary>
    public override ExpectedActionData_core GetEAD() => new TutorialClickVisualElementEAD_core(playerId, visualElementId);
    public override PerformedActionData_core GetPAD() => new TutorialClickVisualElementPAD_core(playerId, visualElementId);
}
