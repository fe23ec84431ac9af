/*
 * Takes the data for an account and either creates a new one or completes a quick one, depending
 * on the RegisterType given when the window is shown. OnEnabled unpacks that type first, because
 * the list of fields, the caption of the button and the start routine follow from it. Confirming
 * calls CreateAccount or CompleteAccount, and the answer comes back as an event. Results end in
 * the inherited OnUserLoginOperationResultRecived, except that a completed account is first signed
 * in again with the new data.
 */
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;

/// <summary>Where a new account comes from. Whoever has created one is signed in.</summary>
public class RegistrationWindow_core : SigningInWindow
{
    public const string RegisterTypeParamKey = "RegisterType",
        PasswordMustBeBetween6And100Characters = "LKey_Core_PasswordMustBeBetween6And100Characters";

    /// <summary>A quick account has everything but an e-mail address and a password.</summary>
    public enum RegisterType { Invalid = 0, FullRegister = 1, SetupMovraAccount = 2 }

    /// <summary>
    /// Set at each opening and put back to Invalid in OnDisabled, so that no opening inherits the
    /// type of the one before.
    /// </summary>
    protected RegisterType CurrentRegisterType { get; private set; }

    InputField usernameInput = null!, emailInput = null!, displayNameInput = null!;
    SceneObject displayNameContainer = null!;
    Label registerOrSetupButtonText = null!;

    /// <summary>
    /// Becomes the previous window after a failed creation; null leaves the previous window
    /// unchanged.
    /// </summary>
    public MenuWindowBase? signInWindow { get; set; }

    IAccountManagementSystem_core? Account => systemsProvider?.AccountManagementSystem;

    /// <summary>Others see an account that is completed by the name it has.</summary>
    protected override IReadOnlyList<InputField> Fields => CurrentRegisterType == RegisterType.SetupMovraAccount
        ? [emailInput, passwordInputField, usernameInput]
        : [emailInput, passwordInputField, usernameInput, displayNameInput];

    public static RegistrationWindow_core Build(SceneObject stage) => Build<RegistrationWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : RegistrationWindow_core, new()
    {
        // Two columns of 292 each, the second ending flush with the inner width.
        const float half = 292, right = Left + Inner - half;
        var window = AtTheSide(stage, Texts.Core.CreateAccount);
        return window.Transform.Parent!.Owner.Add<T>(it =>
        {
            it.emailInput = Field(window, Texts.Core.Email, Left, 116, half, type: ContentType.EmailAddress);
            it.passwordInputField = Field(window, Texts.Core.Password, right, 116, half, type: ContentType.Password, hint: Texts.Online.PasswordHint);
            it.usernameInput = Field(window, Texts.Core.UserName, Left, 200, half);
            // A node for this field alone, so that all Field puts into it can be hidden at once.
            it.displayNameContainer = Ui.Node(window, "Display name");
            it.displayNameInput = Field(it.displayNameContainer, Texts.Core.DisplayName, right, 200, half);
            it.autoLogInToggle = Tick(window, Texts.Core.StaySignedIn, 296);
            it.agreeToPrivacyPolicyToggle = PrivacyPolicy(window, 346);
            it.backButton = Back(window);
            it.confirmButton = Next(window, Texts.Core.CreateAccount);
            it.registerOrSetupButtonText = it.confirmButton.Owner.GetInChildren<Label>(inactive: true)!;
        });
    }

    public override void OnConfirmButtonClicked()
    {
        // The tests stop at the first that fails: agreement, then an empty password. Other input
        // goes out as typed, and the answer tells whether it was accepted.
        if (!HasAgreed)
            showAcceptPrivacyPolicyFirstPopUp();
        else if (passwordInputField.Text == "")
            PopUpWindowWithMessage_core.Instance.Show(Localization.Get(PasswordMustBeBetween6And100Characters), parameters: new()
            {
                [PopUpWindowWithMessage_core.TitleParamKey] = Localization.Get(PopUpWindowWithMessage_core.OperationFailedLocalizationKey),
            });
        else if (CurrentRegisterType == RegisterType.SetupMovraAccount && Account is { } account)
        {
            // The flag and the pop-up come before the call, so that an answer raised during it
            // finds both in place.
            autoLoginProceed = false;
            ShowLoadingPopUpWindow();
            account.CompleteAccount(emailInput.Text, passwordInputField.Text, usernameInput.Text);
        }
        else if (Authorization is { } authorization)
        {
            autoLoginProceed = false;
            ShowLoadingPopUpWindow();
            authorization.CreateAccount(emailInput.Text, passwordInputField.Text, usernameInput.Text, displayNameInput.Text);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The type is still Invalid when this runs ahead of the first OnEnabled, so Fields lists
        // all four inputs and the display name gets its handler too. Where Enter leads is worked
        // out only on submission, by the type valid then.
        foreach (var field in Fields)
            field.Submitted.Add(text => GoOn(field, text));
    }

    protected override void OnEnabled()
    {
        // Has to precede the base call, since EnableRoutine and Fields depend on the type.
        unpackHashtableParameters();
        base.OnEnabled();
        if (Authorization is { } authorization)
        {
            authorization.OnCreateAccount += OnCreateNewAccountSuccess;
            authorization.OnCreateAccountFailed += OnCreateNewAccountFailed;
        }
        if (Account is { } account)
        {
            account.OnAccountCompleted += OnAccountCompleted;
            account.OnCompleteAccountFailed += OnCompleteAccountFailed;
        }
        // Also comes after unpacking, as it shows or hides the display name by type. The links set
        // below are renewed at each opening because the last field differs.
        initializeWindowBasedOnRegisterType();
        // For the tabulator.
        foreach (var field in Fields)
            field.Right = After(field);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (Authorization is { } authorization)
        {
            authorization.OnCreateAccount -= OnCreateNewAccountSuccess;
            authorization.OnCreateAccountFailed -= OnCreateNewAccountFailed;
        }
        if (Account is { } account)
        {
            account.OnAccountCompleted -= OnAccountCompleted;
            account.OnCompleteAccountFailed -= OnCompleteAccountFailed;
        }
        CurrentRegisterType = RegisterType.Invalid;
    }

    /// <summary>Who comes here to complete their account is signed in and stays.</summary>
    protected override System.Collections.IEnumerator EnableRoutine()
    {
        // There is no yield here, so the body runs when the method is called and not at the first
        // step of the enumerator. For a completion the base routine is left out entirely, and the
        // empty enumerator ends at once.
        if (CurrentRegisterType != RegisterType.SetupMovraAccount)
            return base.EnableRoutine();
        WriteWhereNothingIs();
        return Enumerable.Empty<object>().GetEnumerator();
    }

    protected virtual void initializeWindowBasedOnRegisterType()
    {
        displayNameContainer.SetActive(CurrentRegisterType == RegisterType.FullRegister);
        registerOrSetupButtonText.Words = CurrentRegisterType == RegisterType.FullRegister ? Texts.Core.CreateAccount : Texts.Core.Confirm;
    }

    /// <summary>
    /// Skips to the given field and takes the one behind it, or null at the end. After the user
    /// name comes the display name for FullRegister but null for SetupMovraAccount, and that null
    /// also clears a link left from an earlier opening.
    /// </summary>
    InputField? After(InputField field) => Fields.SkipWhile(other => other != field).ElementAtOrDefault(1);

    void GoOn(InputField field, string text)
    {
        // Enter on an empty field stays there, but on the last field it confirms even when that is
        // empty.
        if (After(field) is { } next)
            (text == "" ? field : next).Activate();
        else
            OnConfirmButtonClicked();
    }

    protected virtual void unpackHashtableParameters()
    {
        // No parameters, a missing key and a value of another type all give Invalid, just as
        // Invalid itself does. It is logged and then treated as FullRegister, so the window stays
        // usable.
        CurrentRegisterType = showParameters?.GetValueOrDefault(RegisterTypeParamKey) is RegisterType type ? type : RegisterType.Invalid;
        if (CurrentRegisterType != RegisterType.Invalid)
            return;
        DebugLogger_core.LogError("Invalid RegisterType parameter for RegistrationWindow!");
        CurrentRegisterType = RegisterType.FullRegister;
    }

    void OnCreateNewAccountSuccess() => OnUserLoginOperationResultRecived(success: true, "");

    void OnCreateNewAccountFailed(string error)
    {
        // An empty error is handed on empty, without looking up a translation.
        OnUserLoginOperationResultRecived(success: false, error == "" ? "" : LanguageManager.GetLocalized(error));
        if (signInWindow != null)
            SetPreviousWindow(signInWindow);
    }

    /// <summary>The session still is the one from before, with the old name.</summary>
    void OnAccountCompleted() => Authorization!.SignIn(emailInput.Text, passwordInputField.Text, "");

    void OnCompleteAccountFailed(string error) => OnUserLoginOperationResultRecived(success: false, LanguageManager.GetLocalized(error));
}
