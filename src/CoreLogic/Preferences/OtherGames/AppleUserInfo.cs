/*
 * Carries the data of an Apple sign-in; the status is stored by number, so its values must stay.
 */
namespace Movra.Logic;

public enum AppleUserDetectionStatus { LikelyReal = 0, Unknown = 1, Unsupported = 2 }

public struct AppleUserInfo
{
    public string userId;
    public string email;
    public string displayName;
    public string idToken;
    public string error;
    public AppleUserDetectionStatus userDetectionStatus;
}
