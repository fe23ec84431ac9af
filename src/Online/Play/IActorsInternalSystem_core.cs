namespace Movra.Online.Nakama;

/// <summary>What the room asks of its seats.</summary>
public interface IActorsInternalSystem_core : IActorsSystem_core
{
    void OnMatchStateReceived(long code, string text);
}
