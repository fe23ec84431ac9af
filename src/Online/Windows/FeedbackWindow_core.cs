/*
 * Gathers a kind of feedback, a text, an address and two choices about what to attach, and passes
 * them to the log sender. Build lays out the controls, OnCreated fills and connects them, and
 * OnEnabled renews the address at each opening. A press on Send goes through the checks in
 * OnSendButtonClicked, which sends, refuses or asks first. The answer comes back to
 * OnLogSendOperationEnd through _sending.
 */
using System.Collections;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.FeedbackWindow;

/// <summary>Where a player writes to the makers: an opinion, an error or a wish. Whoever is signed in needn't write their address.</summary>
public class FeedbackWindow_core : MainMenuWindowTemplate_core
{
    const string FeedbackReceivedMsgLocalizationKey = "LKey_Core_FeedbackReceivedMsgTxt", FeedbackTypeKeyPattern = "Core/LKey_Core_FeedbackType_{0}",
        EmailKey = "LKey_Core_Email", EMailRequiredKey = "LKey_Core_Feedback_DeleteAccountEmailRequired",
        NoEMailConfirmKey = "LKey_Core_Feedback_NoEmailConfirmation", SendAnywayKey = "LKey_Core_Feedback_SendAnyway";

    /// <summary>
    /// The order here is the order in the dropdown. AccountDelete is not among them, so its check
    /// in OnSendButtonClicked matters only where an override of getAvailableFeedbackTypes offers
    /// it.
    /// </summary>
    static readonly List<FeedbackType> defaultAvailableFeedbackTypes = [FeedbackType.Feedback, FeedbackType.BugReport, FeedbackType.FeatureRequest];

    [Inject] readonly ISystemsProvider_core systemsProvider = null!;
    [Inject] readonly ILogsSender_core logSender = null!;

    FeedbackForm _form = null!;
    FeedbackSending _sending = null!;
    Toggle includeDiagnosticDataToggle = null!;
    Dropdown feedbackTypeDropdown = null!;

    /// <summary>The address that the window has written by itself. It goes with the player whose it is.</summary>
    string _ownMail = "";

    public static FeedbackWindow_core Build(SceneObject stage) => Build<FeedbackWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : FeedbackWindow_core, new()
    {
        const float height = 650, top = 116;
        var window = Fireside.AtTheSide(stage, Texts.MainMenu.Feedback, height);
        return window.Transform.Parent!.Owner.Add<T>(it =>
        {
            it.feedbackTypeDropdown = Ui.Dropdown<SelectableDropdown>(window, []).At(Fireside.Left, top, Fireside.Inner, 46);
            // Has to come before the tick box, which takes its place from _form.Bottom. The
            // dropdown ends at 116 + 46 = 162 and the form is given 116 + 58 = 174, which leaves
            // 12 between them.
            it._form = FeedbackForm.Build(window, height, top + 58, 158, Texts.Core.SendLastGame);
            it.includeDiagnosticDataToggle = Fireside.Tick(window, Texts.Core.IncludeDiagnosticData, it._form.Bottom, isOn: true,
                PopUpWindowWithMessage_core.ShowDiagnosticDataInfoPopUp);
            it.backButton = Fireside.Back(window, height);
            foreach (var control in (ReadOnlySpan<Component>)[it.feedbackTypeDropdown, it.includeDiagnosticDataToggle])
                control.Owner.SetActive(FeedbackForm.HasReceiver);
        });
    }

    /// <summary>
    /// The dropdown gives only an index, looked up in a list that is fetched anew. An override must
    /// therefore keep the order and length it had when OnCreated filled the options.
    /// </summary>
    FeedbackType ChosenType => getAvailableFeedbackTypes()[feedbackTypeDropdown.Value];

    protected virtual List<FeedbackType> getAvailableFeedbackTypes() => defaultAvailableFeedbackTypes;
    protected virtual bool shouldSendSave() => _form.SendSave.IsOn;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The name of the enum value becomes part of the key: BugReport gives
        // "Core/LKey_Core_FeedbackType_BugReport". Renaming a value, or adding one, needs a text
        // to match.
        feedbackTypeDropdown.Options = getAvailableFeedbackTypes().ConvertAll(type =>
            Texts.Of(string.Format(FeedbackTypeKeyPattern, type)));
        _form.Send.Clicked.Add(OnSendButtonClicked);
        _sending = new FeedbackSending(logSender, _form.Description, OnLogSendOperationEnd);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // An address that the player typed stays. A blank one, or the one filled in last time, is
        // replaced, so after a change of account the former player's address goes, and after
        // signing out the field is empty.
        if (!string.IsNullOrWhiteSpace(_form.Mail.Text) && _form.Mail.Text != _ownMail)
            return;
        var isSignedIn = systemsProvider.AuthorizationSystem?.IsConnectedAndSignedIn == true;
        // Both get the same value, since the comparison above recognises the window's own address
        // by it at the next opening.
        _form.Mail.Text = _ownMail = isSignedIn ? systemsProvider.AccountManagementSystem?.GetLocalEmail() ?? "" : "";
    }

    protected override void ShowStart(float duration) => _form.Begin();

    protected virtual void OnSendButtonClicked()
    {
        if (!_form.IsWorthSending())
            return;
        // Spaces alone count as no address. Without one, a request to delete an account is refused
        // with a message, while other kinds may go once the player confirms.
        if (!string.IsNullOrWhiteSpace(_form.Mail.Text))
            Send();
        else if (ChosenType == FeedbackType.AccountDelete)
            PopUpWindowWithMessage_core.Instance.Show(EMailRequiredKey, parameters: About(EmailKey));
        else
            AskWhetherToSendWithoutAddress();
    }

    protected virtual void OnLogSendOperationEnd(ILogsSender_core sender, SendLogStatus_core status, string text)
    {
        // The message is cleared only when ShowAnswer returns true; otherwise the text stays in
        // the form.
        if (FeedbackSending.ShowAnswer(
                status, text, number => LocalizationHelper_core.GetLocalizedStringWithFormatParams(FeedbackReceivedMsgLocalizationKey, number)))
            _sending.ClearMessage();
    }

    void AskWhetherToSendWithoutAddress()
    {
        // About makes a new table on each call, so the options added here don't reach the other
        // pop-up.
        var options = About(EmailKey);
        options[PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = SendAnywayKey;
        options[PopUpWindowWithMessage_core.SwitchButtonsParamKey] = true;
        PopUpWindowWithMessage_core.Instance.Show(NoEMailConfirmKey, isSure =>
        {
            // Any other answer sends nothing and leaves the form as it is.
            if (isSure)
                Send();
        }, options);
    }

    /// <summary>
    /// The controls are read when the lambda runs. The address may be blank here, after the player
    /// has agreed to that.
    /// </summary>
    void Send() => _sending.Start(sender => sender.SendLogToServer(
        _form.Description.Text, ChosenType, shouldSendSave(), _form.Mail.Text, includeDiagnosticDataToggle.IsOn));

    /// <summary>
    /// The title is a key and not finished text, which the false flag tells the pop-up.
    /// </summary>
    static Hashtable About(string title) => new()
    {
        [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = false,
        [PopUpWindowWithMessage_core.TitleParamKey] = title,
    };
}
