using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Where the player writes to the makers, and may send the game in progress with it.</summary>
public sealed class FeedbackWindow : MainMenuWindowTemplate
{
    FeedbackSending _sending = null!;

    public InputField descriptionInputField { get; set; } = null!;
    public InputField mailInputField { get; set; } = null!;
    public Button sendButton { get; set; } = null!;
    public Toggle sendSaveToggle { get; set; } = null!;
    public SceneObject? _logSenderObj { get; set; }

    ILogsSender_core? logSender => _logSenderObj?.Get<ILogsSender_core>();

    public static FeedbackWindow Build(SceneObject stage)
    {
        var window = Fireside.AtTheSide(stage, Texts.MainMenu.Feedback);
        return window.Parent!.Add<FeedbackWindow>(it =>
        {
            it.descriptionInputField = Ui.InputField(window, placeholder: Texts.MainMenu.Feedback_Description, multiLine: true)
                .At(Fireside.Left, 116, Fireside.Inner, 200);
            it.mailInputField = Ui.InputField(window, placeholder: Texts.MainMenu.Feedback_Email, type: ContentType.EmailAddress)
                .At(Fireside.Left, 332, Fireside.Inner, 46);
            it.descriptionInputField.Down = it.mailInputField;
            it.descriptionInputField.LeavesEscape = it.mailInputField.LeavesEscape = true;
            it.sendSaveToggle = Fireside.Tick(window, Texts.MainMenu.Feedback_AttachGame, 394, isOn: true);
            it.backButton = Fireside.Back(window);
            it.sendButton = Fireside.Done(window, Texts.MainMenu.Feedback_Send, "Feedback");
            it._logSenderObj = (Services.Get<ILogsSender_core>() as Component)?.Owner;
        });
    }

    public void OnSendButtonClicked()
    {
        if (descriptionInputField.Text.Length == 0)
            ShowEmptyTextfieldPopup();
        else
            _sending.Start(sender => sender.SendLogToServer(descriptionInputField.Text, FeedbackType.BugReport, sendSaveToggle.IsOn,
                mailInputField.Text, includeDiagnosticData: true));
    }

    /// <summary>What didn't arrive stays in its field.</summary>
    public void OnLogSendOperationEnd(ILogsSender_core sender, SendLogStatus_core status, string text)
    {
        if (FeedbackSending.ShowAnswer(status, text, number => Texts.MainMenu.Feedback_Number(number).ToString()))
            descriptionInputField.Text = "";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        sendButton.Clicked.Add(OnSendButtonClicked);
        _sending = new FeedbackSending(logSender, OnLogSendOperationEnd);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _cameraService?.CurrentWorldPosition = WorldPositionType.MenuSecondary;
    }

    /// <summary>Whoever has keys can write at once.</summary>
    protected override void ShowStart(float duration)
    {
        if (RewiredMovraInputManager.Instance.CurrentControllType == ControllType.CONTROLLER)
            return;
        descriptionInputField.Activate();
        descriptionInputField.CaretPosition = descriptionInputField.Text.Length;
    }

    static void ShowEmptyTextfieldPopup()
    {
        var popUp = PopUpWindowWithMessage_core.Instance;
        popUp.Show(ScriptLocalization.Popups.LKey_EmptyFeedback_Message, parameters: new()
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = ScriptLocalization.Popups.LKey_EmptyFeedback_Title,
            [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = ScriptLocalization.Core.LKey_Core_Confirm,
            [PopUpWindowWithMessage_core.ConfirmButtonColorParamKey] = popUp.NegativeConfrimButtonColor,
            [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true,
        });
    }
}
