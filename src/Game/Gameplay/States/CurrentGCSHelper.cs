using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Enters the state of the game that answers an expected action.</summary>
public static class CurrentGCSHelper
{
    public static void DecideCurrentState(
        ExpectedActionData_core? ead, IGameplayControllerStateSetter<GameModel, ViewControllerManager> stateSetter)
    {
        if (Question.Of(ead).Enter is { } enter)
            enter(stateSetter);
        else
            Platform.DevConsole.LogError(
                $"{nameof(CurrentGCSHelper)}{nameof(DecideCurrentState)}: Missing case: [{ead?.GetType().FullName}]");
    }
}
