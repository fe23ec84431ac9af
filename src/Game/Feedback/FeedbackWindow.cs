using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Where the player writes to the makers, and may send the game in progress with it.</summary>
public sealed class FeedbackWindow : MainMenuWindowTemplate
{
    FeedbackSending _sending = null!;

    FeedbackForm _form = null!;

    public InputField descriptionInputField => _form.Description;
    public InputField mailInputField => _form.Mail;
    public Button sendButton => _form.Send;
    public Toggle sendSaveToggle => _form.SendSave;
    public SceneObject? _logSenderObj { get; set; }

    ILogsSender_core? logSender => _logSenderObj?.Get<ILogsSender_core>();

    public static FeedbackWindow Build(SceneObject stage)
    {
        var window = Fireside.AtTheSide(stage, Texts.MainMenu.Feedback);
        return window.Parent!.Add<FeedbackWindow>(it =>
        {
            it._form = FeedbackForm.Build(window, Fireside.Height, 116, 200, Texts.MainMenu.Feedback_AttachGame);
            it.backButton = Fireside.Back(window);
            it._logSenderObj = (Services.Get<ILogsSender_core>() as Component)?.Owner;
        });
    }

    public void OnSendButtonClicked()
    {
        if (_form.IsWorthSending())
            _sending.Start(sender => sender.SendLogToServer(descriptionInputField.Text, FeedbackType.BugReport, sendSaveToggle.IsOn,
                mailInputField.Text, includeDiagnosticData: true));
    }

    /// <summary>What didn't arrive stays in its field.</summary>
    public void OnLogSendOperationEnd(ILogsSender_core sender, SendLogStatus_core status, string text)
    {
        if (FeedbackSending.ShowAnswer(status, text, number => Texts.MainMenu.Feedback_Number(number).ToString()))
            _sending.ClearMessage();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        sendButton.Clicked.Add(OnSendButtonClicked);
        _sending = new FeedbackSending(logSender, descriptionInputField, OnLogSendOperationEnd);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _cameraService?.CurrentWorldPosition = WorldPositionType.MenuSecondary;
    }

    protected override void ShowStart(float duration) => _form.Begin();
}
