/*
 * Answers each question about Facebook with false or an empty text and keeps no listeners, so
 * AuthorizationSystem_core gets an empty token from it and reports the sign-in as not available.
 */
using Movra.Online.Events;

namespace Movra.Online.Nakama;

/// <summary>For platforms that don't have it.</summary>
public class EmptyFacebookAuthorizationProvider_core : IFacebookAuthorizationProvider
{
    public event SimpleOnlineEvent_core? OnUserLoggedToFacebook { add { } remove { } }

    public string GetAccesToken() => "";
    public string GetFirstName() => "";
    public string GetEmail() => "";
    public bool IsFacebookAuthorizationAvailable() => false;
    public bool IsLoggedInByFacebook() => false;
    public bool Login() => false;
    public bool Logout() => false;
}
