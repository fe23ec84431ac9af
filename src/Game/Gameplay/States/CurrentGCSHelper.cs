using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Tells which state of the game answers an expected action.</summary>
public static class CurrentGCSHelper
{
    public static void DecideCurrentState(
        ExpectedActionData_core? ead, IGameplayControllerStateSetter<GameModel, ViewControllerManager> stateSetter) =>
        Platform.DevConsole.LogError($"{nameof(CurrentGCSHelper)}{nameof(DecideCurrentState)}: Missing case: [{ead?.GetType().FullName}]");
}
