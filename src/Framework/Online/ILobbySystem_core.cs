namespace Movra.Online;

public enum OnlineSystemLoopStatus { Invalid = 0, Idle = 1, ProceedingNewBroadcast = 2, TurnedOff = 3 }

/// <summary>The list of rooms. It keeps itself up to date while the menu is open.</summary>
public interface ILobbySystem_core
{
    OnlineSystemLoopStatus RequestStartSystemLoops();
    OnlineSystemLoopStatus RequestStopSystemLoops();
}
