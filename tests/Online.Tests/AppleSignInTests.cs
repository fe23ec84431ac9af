/*
 * Checks that a sign-in with Apple is remembered after the object that handled it is gone. Phone
 * takes the place of the real helper and reports success at once, so LogIn has raised its event
 * before it returns.
 */
using Movra.Logic;
using Movra.Online.Nakama;

namespace Movra.Tests;

public sealed class AppleSignInTests : EngineTest
{
    [Fact]
    public void Who_signed_in_once_is_known_at_the_next_start()
    {
        var phone = new SceneObject("Phone").Add<Phone>();
        var told = new List<(bool, string)>();
        phone.OnUserSignedIn += (_, success, token, _) => told.Add((success, token));
        Assert.True(AppleUserAuthorizationHelper_core.Instance.LogIn());
        Assert.Equal([(true, "token")], told);

        phone.Owner.Destroy();
        // Destruction takes effect with the frames. After that Instance is no longer the Phone, so
        // its LogIn returns false, yet the earlier sign-in is still known.
        Frames(2);
        Assert.Equal((true, false),
            (AppleUserAuthorizationHelper_core.Instance.WereUserAuthorizedAtLeastOnce, AppleUserAuthorizationHelper_core.Instance.LogIn()));
    }

    sealed class Phone : AppleUserAuthorizationHelper_core
    {
        public override bool LogIn()
        {
            onLoginCompleted(1, new AppleUserInfo { userId = "anna", idToken = "token" });
            return true;
        }
    }
}
