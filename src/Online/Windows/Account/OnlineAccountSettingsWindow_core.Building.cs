/*
 * Lays out the account settings panel and fills the control fields that the other half of the
 * partial class works with. Positions given here are partly provisional: the ticks are moved, and
 * one of two overlapping buttons is hidden, when the window is initialized. Apart from the rule
 * for an empty display name, the controls get their behaviour in OnCreated.
 */
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.AccountSettings;

public partial class OnlineAccountSettingsWindow_core
{
    /// <summary>
    /// Three visible ticks stand at 310, 356 and 402, and the connection notice follows at 310 + 3
    /// * 46 = 448.
    /// </summary>
    const float TicksTop = 310, TickStep = 46, Face = 76;

    PlayerPortrait _face = null!;
    Label usernameLabel = null!, emailLabel = null!;
    InputField displayNameInput = null!;
    Toggle emailNotificationToggleNew = null!, pushNotificationToggleNew = null!, informAboutNewsToggleNew = null!;
    Button signOutButton = null!, setupAccountButton = null!, resetPasswordButton = null!, confirmChangeDisplayNameButton = null!;

    public static OnlineAccountSettingsWindow_core Build(SceneObject stage) => Build<OnlineAccountSettingsWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : OnlineAccountSettingsWindow_core, new()
    {
        // The right column is 230 wide and ends flush with the inner width; the words begin 20
        // beyond the portrait.
        const float wide = 230, right = Left + Inner - wide, words = Left + Face + 20;
        var window = AtTheSide(stage, Texts.Core.YourAccount);
        return window.Transform.Parent!.Owner.Add<T>(it =>
        {
            it._face = PlayerPortrait.Build(window, Face).At(Left, 118, Face, Face);
            it.usernameLabel = Ui.Text(window, "", new TextStyle { Size = 26, Bold = true, Rich = false, Roughness = 0.4f }).Shrinking(16)
                .At(words, 120, right - words - 10, 36);
            it.emailLabel = Ui.Text(window, "", new TextStyle { Size = 19, Rich = false }).Shrinking(15).At(words, 156, right - words - 10, 28);
            it.resetPasswordButton = Ui.Button(window, Texts.Online.NewPassword, plates: PlateSet.Outline, sign: "Lock", height: 42)
                .At(right, 134, wide, 42);
            // Lies exactly over the reset button. initializeWindow shows one of the two, depending
            // on whether the account has an e-mail address.
            it.setupAccountButton = Ui.Button(window, Texts.Core.CreateAccount, plates: PlateSet.Amber, sign: "Person", height: 42)
                .At(right, 134, wide, 42);
            it.displayNameInput = Field(window, Texts.Core.DisplayName, Left, 214, Inner - wide - 14);
            it.confirmChangeDisplayNameButton = Ui.Button(window, Texts.Core.ChangeName, height: FooterHeight).At(right, 240, wide, FooterHeight);
            // A name of blanks alone turns the button off, which holds back Enter in the field
            // too. Trim serves only this test; the name is sent as typed.
            it.displayNameInput.ValueChanged.Bind(name => it.confirmChangeDisplayNameButton.Interactable = name.Trim() != "");
            // All three start at the same height, and ShowNotifications spreads out those on
            // offer.
            it.emailNotificationToggleNew = Tick(window, Texts.Core.NotifyByEmail, TicksTop);
            it.pushNotificationToggleNew = Tick(window, Texts.Core.NotifyByPush, TicksTop);
            it.informAboutNewsToggleNew = Tick(window, Texts.Core.NotifyOfNews, TicksTop);
            ConnectionNotice.Build(window).At(Left, TicksTop + 3 * TickStep, Inner, FooterHeight);
            it.backButton = Back(window);
            it.signOutButton = Ui.Button(window, Texts.Core.SignOut, plates: PlateSet.Outline, sign: "Quit", height: FooterHeight)
                .At(right, Height - 90, wide, FooterHeight);
        });
    }
}
