/*
 * Signs a player in with a name or e-mail address and a password, or leads on to registration and
 * password reset. Build creates the controls, OnCreated wires them, and OnEnabled sets two
 * navigation links by hand. The confirm button and Enter in the password field both end in
 * OnLoginClicked, which insists on the privacy policy and leaves the attempt to the inherited
 * beginSignInProcess. The other two ways go through Open, which notes the button used before it
 * switches windows.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.SignIn;

/// <summary>Where a player signs in by name or e-mail address, and finds the ways to a new account or a new password.</summary>
public class SignInWindow_core : SigningInWindow
{
    InputField mailOrUsernameInputField = null!;
    Button registrationButton = null!, resetPasswordButton = null!;

    /// <summary>
    /// This and passwordResetWindow are set from outside; while one is null, its button leaves the
    /// player in this window.
    /// </summary>
    public MenuWindowBase? registrationWindow { get; set; }
    public MenuWindowBase? passwordResetWindow { get; set; }

    protected override IReadOnlyList<InputField> Fields => [mailOrUsernameInputField, passwordInputField];

    public static SignInWindow_core Build(SceneObject stage) => Build<SignInWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : SignInWindow_core, new()
    {
        const float way = 330, wayHeight = 42;
        var window = AtTheSide(stage, Texts.Core.SignIn);
        return window.Transform.Parent!.Owner.Add<T>(it =>
        {
            it.mailOrUsernameInputField = Field(window, Texts.Core.EmailOrUserName, Left, 116, Inner);
            it.passwordInputField = Field(window, Texts.Core.Password, Left, 200, Inner, type: ContentType.Password);
            it.mailOrUsernameInputField.Down = it.passwordInputField;
            // The second placement narrows the tick: it starts at Left + 1 and is Inner - 330 - 14
            // wide, so it ends 13 before the button beside it.
            it.autoLogInToggle = Tick(window, Texts.Core.StaySignedIn, 286).At(Left + 1, 286, Inner - way - 14, wayHeight);
            it.resetPasswordButton = Ui.Button(window, Texts.Core.ForgotPassword, plates: PlateSet.Outline, height: wayHeight)
                .At(Left + Inner - way, 286, way, wayHeight);
            it.agreeToPrivacyPolicyToggle = PrivacyPolicy(window, 336);
            Ui.Text(window, Texts.Online.NoAccountYet, 20).Shrinking(14).At(Left + 2, 412, Inner - way - 16, wayHeight);
            it.registrationButton = Ui.Button(window, Texts.Core.CreateAccount, plates: PlateSet.Outline, sign: "Person", height: wayHeight)
                .At(Left + Inner - way, 412, way, wayHeight);
            it.backButton = Back(window);
            it.confirmButton = Next(window, Texts.Core.SignIn);
        });
    }

    public override void OnConfirmButtonClicked() => OnLoginClicked();

    /// <summary>
    /// The type has to be passed, as the registration window logs an error when it is missing.
    /// </summary>
    public virtual void OnSignUpClicked() => Open(registrationWindow, registrationButton, new Dictionary<string, object>
    {
        [RegistrationWindow_core.RegisterTypeParamKey] = RegistrationWindow_core.RegisterType.FullRegister,
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        mailOrUsernameInputField.Submitted.Add(OnMailOrUsernameInputFieldSubmitted);
        passwordInputField.Submitted.Add(OnPasswordInputFieldSubmitted);
        registrationButton.Clicked.Add(OnSignUpClicked);
        resetPasswordButton.Clicked.Add(OnResetPasswordButtonClicked);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // It is short, and the way between its longer neighbours would lead past it.
        var stay = autoLogInToggle.Owner.Get<SelectableComponent>();
        // Down from the password and up from the privacy policy both lead to this tick; only these
        // two links are set here.
        passwordInputField.Owner.Get<SelectableComponent>()!.SelectableDown = stay;
        agreeToPrivacyPolicyToggle.Owner.Get<SelectableComponent>()!.SelectableUp = stay;
    }

    protected virtual void OnLoginClicked()
    {
        SetLastSelectableComponent(confirmButton!.Owner.Get<SelectableComponent>());
        if (!HasAgreed)
        {
            showAcceptPrivacyPolicyFirstPopUp();
            return;
        }
        autoLoginProceed = false;
        // False brings the player back to the fields without a message from here. Empty texts
        // aren't tested beforehand.
        if (!beginSignInProcess(mailOrUsernameInputField.Text, passwordInputField.Text))
            WriteWhereNothingIs();
    }

    /// <summary>
    /// The reset window reads no parameters, so a name or address typed here isn't carried over.
    /// </summary>
    protected virtual void OnResetPasswordButtonClicked() => Open(passwordResetWindow, resetPasswordButton, null);

    /// <summary>
    /// Enter on an empty field stays there, otherwise it moves on to the password. It doesn't sign
    /// in, even if a password has already been written.
    /// </summary>
    protected virtual void OnMailOrUsernameInputFieldSubmitted(string text) => (text == "" ? mailOrUsernameInputField : passwordInputField).Activate();

    /// <summary>
    /// Only the password is tested here; the name may still be empty when OnLoginClicked takes
    /// over.
    /// </summary>
    protected virtual void OnPasswordInputFieldSubmitted(string text)
    {
        if (text == "")
            passwordInputField.Activate();
        else
            OnLoginClicked();
    }

    void Open(MenuWindowBase? window, Button way, IReadOnlyDictionary<string, object>? parameters)
    {
        // Noted before the switch, while this window is still the current one, and even if there
        // is no window to go to.
        SetLastSelectableComponent(way.Owner.Get<SelectableComponent>());
        if (window != null)
            switchToWindow(window, parameters);
    }
}
