namespace Movra.Online;

/// <summary>The list of rooms. It keeps itself up to date while the menu is open.</summary>
public interface ILobbySystem_core
{
    OnlineSystemLoopStatus RequestStartSystemLoops();
    OnlineSystemLoopStatus RequestStopSystemLoops();
}
