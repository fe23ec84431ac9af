using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.SignIn;
using Movra.Online.Sample;

namespace Movra.Tests;

public sealed class AccountWindowTests(OnlineTest.ServerFixture server) : WindowTest(server)
{
    [Fact]
    public void A_newcomer_creates_an_account_and_comes_to_the_lobby()
    {
        var name = NewName("Ida");
        OpenMenu();
        Press(Texts.Online.PlayOnline);
        Assert.IsType<SignInWindow_core>(Window);
        Press(Texts.Core.CreateAccount);
        Assert.IsType<RegistrationWindow_core>(Window);
        Fill(EmailOf(name), Password, name, "Ida of the Marsh");
        Press(Texts.Core.CreateAccount);
        Answer("privacy");
        Press(Texts.Core.AgreeToPrivacyPolicy);
        Press(Texts.Core.CreateAccount);
        WaitFor<SampleLobby>();
        Assert.False(LoadingPopUpWindow_core.IsAnyInstanceVisible);
    }
}
