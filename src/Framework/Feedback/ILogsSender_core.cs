namespace Movra.Managers;

public enum FeedbackType { INVALID = 0, Feedback = 1, BugReport = 2, FeatureRequest = 3, AccountDelete = 4, ReportPlayer = 5, AutoLog = 6, EditorSave = 7 }

public enum SendLogStatus_core { NO_TYPE = 0, SUCCESS = 1, FAILED = 2, CONNECTION_NOT_ALLOWED = 3, ANOTHER_ONGOING_CONNECTION = 4 }

/// <summary>Sends the makers what a player has to say, or what went wrong. Returns at once; the end is told once.</summary>
public interface ILogsSender_core
{
    /// <param name="text">What the server said, such as the number that it gave the message.</param>
    delegate void OnLogSendOperationEndHandler(ILogsSender_core sender, SendLogStatus_core status, string text);

    event OnLogSendOperationEndHandler? OnLogSendOperationEnd;

    /// <param name="slot">The saved game to send with it; none if negative.</param>
    void SendLogToServer(string userMessage, FeedbackType feedbackType, int slot, string userEmail, bool includeDiagnosticData);

    /// <param name="sendLastSave">Whether the game in play goes with it, or else the last one that was saved.</param>
    void SendLogToServer(string userMessage, FeedbackType feedbackType, bool sendLastSave, string userEmail, bool includeDiagnosticData);
}
