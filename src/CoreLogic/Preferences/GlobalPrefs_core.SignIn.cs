/*
 * Keeps what is needed to sign in again, split over two places. Names, passwords and the texts of
 * the Apple account go to Credentials, while flags, the provider's number and the detection status
 * are plain preferences. DeleteAll clears only the preferences, so the credentials outlast it.
 */
namespace Movra.Logic;

public sealed partial class GlobalPrefs_core
{
    const string UserNameKey = "userMulti";
    const string PasswordKey = "passMulti";

    /// <summary>Holds everything that a player signs in with; nothing of it is a preference.</summary>
    public ICredentialStore Credentials { get; set; } = new EncryptedCredentialStore();

    public bool AutoLogin
    {
        get => getBool("autoL", true);
        set
        {
            saveBool("autoL", value);
            // Turning it off also removes the stored name and password; turning it on again
            // doesn't bring them back.
            if (!value)
                UsernameForAutologin = PasswordForAutologin = "";
        }
    }

    public string UsernameForAutologin
    {
        get => Credentials.Get(UserNameKey);
        set => Credentials.Set(UserNameKey, value);
    }

    public string PasswordForAutologin
    {
        get => Credentials.Get(PasswordKey);
        set => Credentials.Set(PasswordKey, value);
    }

    public AppleUserInfo AppleUserInfo
    {
        // Put together anew at each read, so changing a field of the result stores nothing; the
        // whole value has to be assigned.
        get => new()
        {
            userId = Credentials.Get("appleUserID"),
            email = Credentials.Get("appleEmail"),
            displayName = Credentials.Get("appleDisplayName"),
            idToken = Credentials.Get("appleIDToken"),
            error = Credentials.Get("appleError"),
            userDetectionStatus = (AppleUserDetectionStatus)getInt("appleUserDetection", 0),
        };
        set
        {
            // With EncryptedCredentialStore, a field that is null or empty removes its entry, so
            // assigning a default value clears all five texts.
            Credentials.Set("appleUserID", value.userId);
            Credentials.Set("appleEmail", value.email);
            Credentials.Set("appleDisplayName", value.displayName);
            Credentials.Set("appleIDToken", value.idToken);
            Credentials.Set("appleError", value.error);
            saveInt("appleUserDetection", (int)value.userDetectionStatus);
        }
    }

    public bool FacebookLogin
    {
        get => getBool("facebookL", false);
        set => saveBool("facebookL", value);
    }

    /// <summary>0 is the one by name and password.</summary>
    public int DefaultAuthorizationProviderId
    {
        get => getInt("authProvider", 0);
        set => saveInt("authProvider", value);
    }

    public bool WasUserLogedAtLeastOnce => getBool("logedPrefsKey", false);

    /// <summary>
    /// Written as the integer 1, which getBool reads as true because it is above 0.
    /// </summary>
    public void SetUserAsLogedAtLeastOnce() => saveInt("logedPrefsKey", 1);
}
