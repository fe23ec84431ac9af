/*
 * Asks for a password reset letter to be sent to an address the player types in. Build lays out
 * the panel and hands its controls to the component, OnCreated wires the input field, and
 * OnEnabled and OnDisabled attach and detach the account system's answers. Confirming only sends
 * the request. The outcome arrives later through one of two events, and either handler closes the
 * loading pop-up before it shows its own message.
 */
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ResetPassword;

/// <summary>Sends a letter to those who have forgotten their password. Nobody has to be signed in for that, or connected.</summary>
public class MultiplayerResetPasswordWindow_core : MultiplayerWindowTemplate_core
{
    InputField emailInput = null!;

    IAccountManagementSystem_core? accountManagementSystem => systemsProvider?.AccountManagementSystem;

    public static MultiplayerResetPasswordWindow_core Build(SceneObject stage) => Build<MultiplayerResetPasswordWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : MultiplayerResetPasswordWindow_core, new()
    {
        const float height = 366;
        var window = AtTheSide(stage, Texts.Online.NewPassword, height);
        Ui.Text(window, Texts.Online.NewPasswordHint, 20).Shrinking(15, wrap: true).At(Left + 2, 112, Inner, 54);
        // OnCreated reads emailInput and confirmButton, so it relies on this callback having
        // filled them first.
        return window.Transform.Parent!.Owner.Add<T>(it =>
        {
            it.emailInput = Field(window, Texts.Core.Email, Left, 172, Inner, type: ContentType.EmailAddress);
            it.backButton = Back(window, height);
            it.confirmButton = Next(window, Texts.MainMenu.Feedback_Send, height);
        });
    }

    public override void OnConfirmButtonClicked()
    {
        SetLastSelectableComponent(confirmButton!.Owner.Get<SelectableComponent>());
        // Without an account system nothing is sent and no pop-up opens.
        if (accountManagementSystem is { } account)
            ShowLoadingOrInternetConnectionProblemPopUp(account.SendPasswordResetRequest(emailInput.Text));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (confirmationByEnterOn, isAvailableWhenDisconected) = (false, true);
        emailInput.ValueChanged.Add(_ => CheckIfConfirmShouldBeActive());
        emailInput.Submitted.Add(_ => OnEmailSubmited());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (accountManagementSystem is { } account)
        {
            account.OnSendAccountRecoveryEmailSuccess += OnSendAccountRecoveryEmailResult;
            account.OnSendAccountRecoveryEmailFailure += OnSendAccountRecoveryEmailFailure;
        }
        // Nothing here clears the field on closing, so the button is set from the text it holds
        // now instead of waiting for the next change.
        CheckIfConfirmShouldBeActive();
        Write(emailInput);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The provider has to return the same system as in OnEnabled, or the handlers are taken
        // from the wrong one.
        if (accountManagementSystem is not { } account)
            return;
        account.OnSendAccountRecoveryEmailSuccess -= OnSendAccountRecoveryEmailResult;
        account.OnSendAccountRecoveryEmailFailure -= OnSendAccountRecoveryEmailFailure;
    }

    /// <summary>
    /// The button's state doubles as the result of the check: OnEmailSubmited reads it instead of
    /// testing the address again.
    /// </summary>
    void CheckIfConfirmShouldBeActive() => confirmButton!.Interactable = RegexValidation_core.ValidateEmailFormat(emailInput.Text);

    /// <summary>What isn't an address yet may be completed.</summary>
    protected virtual void OnEmailSubmited()
    {
        if (confirmButton!.Interactable)
        {
            OnConfirmButtonClicked();
            return;
        }
        // After a refused text of 5 characters the caret goes to position 5, behind the last one,
        // so typing goes on where it stopped.
        emailInput.Activate();
        emailInput.CaretPosition = emailInput.Text.Length;
    }

    protected virtual void OnSendAccountRecoveryEmailResult()
    {
        CloseLoadingPopUpWindow();
        ShowRecoveryEmailSentPopUp();
    }

    protected virtual void OnSendAccountRecoveryEmailFailure(string error)
    {
        CloseLoadingPopUpWindow();
        ShowOperationFailedPopUpWithServerErrorMessage(error);
    }
}
