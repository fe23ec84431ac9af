namespace Movra.Managers;

public enum FeedbackType { INVALID = 0, Feedback = 1, BugReport = 2, FeatureRequest = 3, AccountDelete = 4, ReportPlayer = 5, AutoLog = 6, EditorSave = 7 }

/// <summary>Sends the makers what a player has to say, or what went wrong.</summary>
public interface ILogsSender_core
{
    /// <summary>Returns at once.</summary>
    void SendLogToServer(string userMessage, FeedbackType feedbackType, bool sendLastSave, string userEmail, bool includeDiagnosticData);
}
