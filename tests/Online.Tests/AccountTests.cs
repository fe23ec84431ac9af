/*
 * Tests the account system against a running server: display name, e-mail and password,
 * notifications and the request for a new password. Each device is a game of its own, made by
 * NewGame, and Register gives one that is already signed in. Requests are answered later by
 * events, so a test subscribes first, then sends, and waits with Until for the answer. Where the
 * connection itself matters, a Cable lies between the device and the server.
 */
using Movra.Online;
using Movra.Online.Nakama;
using Nakama;

namespace Movra.Tests;

public sealed class AccountTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    /// <summary>
    /// Gives each device its own AnotherCompany, so being logged in on one device says nothing
    /// about the next.
    /// </summary>
    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new TestGame(settings, new AnotherCompany());

    [Fact]
    public void Changes_the_name_that_others_see()
    {
        var name = NewName("Anna");
        var account = Register(name).AccountManagementSystem!;
        // The name given at registration has to arrive first, so that the later event can only
        // mean the change.
        Until(() => account.GetLocalDisplayName() == $"{name} the Bold");
        var isChanged = false;
        account.OnDisplayNameChanged += () => isChanged = true;
        account.SendChangeDisplayNameRequest("Anna of the Hills");
        Until(() => isChanged);
        // The address comes back in lower case, whatever case it was registered in.
        Assert.Equal(("Anna of the Hills", EmailOf(name).ToLowerInvariant()), (account.GetLocalDisplayName(), account.GetLocalEmail()));
    }

    [Fact]
    public void An_account_from_elsewhere_gets_an_address_and_a_password()
    {
        var device = NewDevice();
        var (name, isCompleted, errors) = (NewName("Anna"), false, new List<string>());
        device.AuthorizationSystem!.CreateAccount(AuthorizationProvider.Facebook);
        Until(() => device.AuthorizationSystem.IsConnectedAndSignedIn);
        var (userId, account) = (device.AuthorizationSystem.UserID, device.AccountManagementSystem!);
        account.OnAccountCompleted += () => isCompleted = true;
        account.OnCompleteAccountFailed += errors.Add;
        // The password has 5 characters where 8 are needed. The refusal must leave the account
        // open to a second try, which follows.
        account.CompleteAccount(EmailOf(name), "short", name);
        Until(() => errors.Count > 0);
        Assert.Equal(["LKey_Core_PasswordMustBeAtLeast8ChatactersLong"], errors);
        account.CompleteAccount(EmailOf(name), Password, name);
        Until(() => isCompleted);

        // A second device knows nothing of the first, so getting the same user id there proves
        // that address and password belong to the same account.
        var other = NewDevice();
        other.AuthorizationSystem!.SignIn(EmailOf(name), Password, "");
        Until(() => other.AuthorizationSystem.IsConnectedAndSignedIn);
        Assert.Equal((userId, name), (other.AuthorizationSystem.UserID, other.AuthorizationSystem.GetLocalUsername()));
    }

    [Fact]
    public void Changes_how_the_server_reaches_the_player()
    {
        var account = Register(NewName("Anna")).AccountManagementSystem!;
        const NotificationPlatformType notes = NotificationPlatformType.InGameNotifications;
        const NotificationPlatformState on = NotificationPlatformState.GameNotificationsOn;
        // Nothing can be switched before the device has registered for notifications, so the call
        // returns false.
        Assert.False(account.SetNotificationsPlatformState(notes, on, notificationsActive: true));
        account.ForceRegisterForPush();
        Until(() => account.IsNotificationPlatformConfigured(notes));
        Assert.False(account.IsNotificationPlatformConfigured(NotificationPlatformType.AndroidPush));
        foreach (var isOn in new[] { true, false })
        {
            Assert.True(account.SetNotificationsPlatformState(notes, on, isOn));
            Until(() => account.GetNotificationsState(notes).HasFlag(on) == isOn);
        }
    }

    /// <summary>
    /// The server gives the same answer to a player who is signed in, to one whose sign-out went
    /// wrong and to one who never signed in.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void Says_what_the_server_says_when_there_is_no_new_password(bool isSignedIn, bool isSignOutLost)
    {
        using var cable = new Cable(Server.Port);
        var device = isSignedIn ? Register(NewName("Anna"), cable.Port) : NewDevice();
        if (isSignOutLost)
        {
            // The session is taken while the device still has it, as it is needed to end it at the
            // server.
            var (session, isOver) = (((ISessionProvider_core)device.AuthorizationSystem!).Session, false);
            device.AuthorizationSystem!.OnSignOutFailed += _ => isOver = true;
            // Goes straight to the server, past the cable, and ends the session there without the
            // device knowing. Task.Run keeps the call off the test's own context, so that Wait
            // cannot block its continuation.
            Task.Run(() => new Client("http", "127.0.0.1", Server.Port, Server.ServerKey).SessionLogoutAsync(session)).Wait();
            // Out before SignOut, so that the device sees its sign-out fail, and in again
            // afterwards, so that the request for a password gets through.
            cable.PullOut();
            device.AuthorizationSystem.SignOut();
            Until(() => isOver);
            cable.PlugIn();
        }
        var answer = "";
        device.AccountManagementSystem!.OnSendAccountRecoveryEmailFailure += error => answer = error;
        device.AccountManagementSystem.SendPasswordResetRequest("anna@example.com");
        Until(() => answer != "");
        Assert.Equal("This server sends no e-mails.", answer);
    }

    [Fact]
    public void Has_words_of_its_own_for_who_asks_too_often()
    {
        // The cable answers the first connection itself with this status and a page of HTML. The
        // player must get the general error key and not that page.
        using var cable = new Cable(Server.Port) { Refusals = 1, Refusal = "429 Too Many Requests" };
        var (account, answer) = (NewDevice(cable.Port).AccountManagementSystem!, "");
        account.OnSendAccountRecoveryEmailFailure += error => answer = error;
        account.SendPasswordResetRequest("anna@example.com");
        Until(() => answer != "");
        Assert.Equal("LKey_Core_ErrorOccured", answer);
    }

    /// <summary>Knows who plays on this device, once they are asked.</summary>
    sealed class AnotherCompany : OutsideServices
    {
        /// <summary>
        /// Random, so each device is somebody new to the server, but the same each time this device
        /// is asked.
        /// </summary>
        readonly string _token = $"{Guid.NewGuid()}";
        bool _isLoggedIn;

        /// <summary>
        /// A new fake is made at each access, so the login is remembered in the field of the outer
        /// object and not in the fake.
        /// </summary>
        public override IFacebookAuthorizationProvider Facebook => Fake.Of<IFacebookAuthorizationProvider>(
            (nameof(IFacebookAuthorizationProvider.IsFacebookAuthorizationAvailable), () => true),
            (nameof(IFacebookAuthorizationProvider.IsLoggedInByFacebook), () => _isLoggedIn),
            (nameof(IFacebookAuthorizationProvider.Login), () => _isLoggedIn = true),
            (nameof(IFacebookAuthorizationProvider.GetAccesToken), () => _token));
    }
}
