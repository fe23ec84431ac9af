using Movra.Logic;
using Movra.Runtime;

namespace Movra.Online.Nakama;

public enum AppleUserCredentialState { Revoked = 0, Authorized = 1, NotFound = 2 }

/// <summary>
/// Knows the player by their Apple account. Only Apple's own platforms can ask for it: an edition for one of them derives its own, and
/// adds it to a scene before anybody needs it.
/// </summary>
public class AppleUserAuthorizationHelper_core : Component
{
    const int Succeeded = 1;

    static AppleUserAuthorizationHelper_core? instance;

    public delegate void OnUserSignedInHandler(AppleUserAuthorizationHelper_core sender, bool success, string identityToken, string error);
    public delegate void OnGotCredentialStateHandler(AppleUserAuthorizationHelper_core sender, AppleUserCredentialState state);

    public event OnUserSignedInHandler? OnUserSignedIn;
    public event OnGotCredentialStateHandler? OnGotCredentialState;

    public static AppleUserAuthorizationHelper_core Instance =>
        instance.Exists() ? instance : new SceneObject("Apple Helper").Add<AppleUserAuthorizationHelper_core>();

    public virtual bool ISAppleSignInFeatureAvailable => false;

    public AppleUserInfo UserInfo { get; private set; }
    public AppleUserCredentialState UserCredentialState { get; private set; }
    public bool WereUserAuthorizedAtLeastOnce => !string.IsNullOrWhiteSpace(UserInfo.userId);

    /// <returns>Whether the platform asks the player. It answers with <see cref="onLoginCompleted"/>.</returns>
    public virtual bool LogIn() => false;

    /// <returns>Whether the platform looks it up. It answers with <see cref="onCredentialStateReceived"/>.</returns>
    public virtual bool GetCredentialState() => false;

    protected override void OnCreated()
    {
        if (instance.Exists())
        {
            Owner.Destroy();
            return;
        }
        instance = this;
        Owner.Persist();
        UserInfo = GlobalPrefs_core.Instance.AppleUserInfo;
    }

    protected void onLoginCompleted(int result, AppleUserInfo info)
    {
        GlobalPrefs_core.Instance.AppleUserInfo = UserInfo = info;
        DebugLogger_core.Log(result == Succeeded
            ? "Apple Auth - OK." : $"Apple Auth - Error: {(string.IsNullOrWhiteSpace(info.error) ? "Unkown error" : info.error)}.");
        OnUserSignedIn?.Invoke(this, result == Succeeded, info.idToken, info.error);
    }

    protected void onCredentialStateReceived(AppleUserCredentialState state)
    {
        UserCredentialState = state;
        DebugLogger_core.Log($"Apple Credential State Dowloaded: {state}");
        OnGotCredentialState?.Invoke(this, state);
    }
}
