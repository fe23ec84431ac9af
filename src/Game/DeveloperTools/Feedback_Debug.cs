using Movra.Game.Support;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Reports a bug at one press, with the game in play and all that the program knows about itself.</summary>
public sealed class Feedback_Debug : Component
{
    FeedbackSending? _sending;

    public InputField descriptionInputField { get; set; } = null!;
    public Button sendButton { get; set; } = null!;

    protected override void OnCreated() => sendButton.Clicked.Add(OnSendButtonClicked);

    public void OnSendButtonClicked()
    {
        _sending ??= new FeedbackSending(LogSender.Instance, descriptionInputField, OnLogSendOperationEnd);
        _sending.Start(sender =>
            sender.SendLogToServer(descriptionInputField.Text, FeedbackType.BugReport, sendLastSave: true, userEmail: "", includeDiagnosticData: true));
    }

    void OnLogSendOperationEnd(ILogsSender_core sender, SendLogStatus_core status, string serverResponseMessage)
    {
        if (FeedbackSending.ShowAnswer(status, serverResponseMessage, number => $"Feedback number: {number}"))
            _sending!.ClearMessage();
    }
}
