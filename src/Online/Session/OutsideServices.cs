namespace Movra.Online.Nakama;

/// <summary>
/// What phones and other companies would offer: signing in with their accounts, and waking a player with a message. None of it is
/// there on the desktop. A build for a platform that has it derives its own.
/// </summary>
public class OutsideServices
{
    public virtual IFacebookAuthorizationProvider Facebook { get; } = new EmptyFacebookAuthorizationProvider_core();

    /// <returns>Where the device can be reached; empty where it can't.</returns>
    public virtual (string ClientType, string DeviceToken) GetPushAddress() => ("", "");
}
