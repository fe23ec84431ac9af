namespace Movra.Online.Nakama;

/// <summary>What the room tells of its talk.</summary>
public interface IChatInternalSystem_core : IChatSystem_core
{
    void OnMatchStateReceived(long code, string text);
}
