/*
 * Turns feedback or a player report into a web form, posts it and tells the outcome through an
 * event. The public methods store the data and its kind in fields, then Send starts the base
 * class's routine. WWWRequest makes the form from those fields and posts it, and Tell picks the
 * event by the kind. As all requests share the fields, a new one is turned away while InConnection
 * holds.
 */
using System.Collections;
using Movra.Core.Support.Reports;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Sends feedback with the game it speaks of, logs, and reports about players.</summary>
public class LogsSender_core : MovraServerConnectionManager_core, ILogsSender_core, IReportsSender_core
{
    const string path = "/feedback/ci/index.php/report/send", Nothing = "-", ReportMarker = "_EDITOR";

    /// <summary>The server answers with a number. Whatever else comes goes into the log, and from there into the next feedback.</summary>
    const int LongestAnswer = 500;

    /// <summary>
    /// Holds a message from SendLog until WWWRequest has made a form of it, and is null after that.
    /// </summary>
    FeedbackRequestData_core? feedbackRequestData;
    ReportData_core? cachedReportData;
    /// <summary>
    /// Set together with the data and read twice: by WWWRequest to choose what is posted, and by
    /// Tell to choose who hears of the end.
    /// </summary>
    RequestType currentRequestType;

    enum RequestType { Invalid = 0, None = 1, Log = 2, Report = 3 }

    public virtual event ILogsSender_core.OnLogSendOperationEndHandler? OnLogSendOperationEnd;
    public virtual event IReportsSender_core.OnReportSendOperationEndHandler? OnReportSendOperationEnd;

    public virtual void SendLogToServer(string userMessage, FeedbackType feedbackType, int slot, string userEmail, bool includeDiagnosticData)
    {
        // Checked before a save is read or a field is set, since the fields may still belong to
        // the request under way.
        if (RefuseWhileBusy())
            return;
        // The text goes out as the game, while the model only lends its network mode. Slot -1
        // gives an empty text, and a null model gives the mode Invalid.
        var save = slot >= 0 ? GetLocalSavedGameModelStringFromFile(slot) : "";
        SendLog(createNewFeedbackRequestData(
            userMessage, "", userEmail, GetLocalSavedGameModel(slot), save, feedbackType, includeDiagnosticData));
    }

    public virtual void SendLogToServer(
        string userMessage, FeedbackType feedbackType, bool sendLastSave, string userEmail, bool includeDiagnosticData)
    {
        if (RefuseWhileBusy())
            return;
        // BugReport gives "[BugReport]", INVALID an empty title.
        var title = feedbackType == FeedbackType.INVALID ? "" : $"[{feedbackType}]";
        // The game in play comes first, the last save only when there is none. It is looked up
        // even if sendLastSave is false, because the network mode is taken from it.
        var model = GameModelBase_core.Instance ?? GetLastLocalOrMultiSavedGameModel();
        // Must run before createNewFeedbackRequestData gathers the logs, so that an error written
        // by TextOf can go out with the same message.
        var save = sendLastSave && model != null ? TextOf(model) : "";
        SendLog(createNewFeedbackRequestData(userMessage, title, userEmail, model, save, feedbackType, includeDiagnosticData));
    }

    public virtual void SendReportToServer(ReportData_core? report)
    {
        if (InConnection || report == null)
        {
            // Answers within the caller's own call. Busy wins over a null report: with both, the
            // status is ANOTHER_ONGOING_CONNECTION, and FAILED is left for a null report while
            // nothing is under way.
            OnReportSendOperationEnd?.Invoke(
                InConnection ? SendLogStatus_core.ANOTHER_ONGOING_CONNECTION : SendLogStatus_core.FAILED, "");
            return;
        }
        (cachedReportData, currentRequestType) = (report, RequestType.Report);
        Send(backgroundCall: true);
    }

    /// <summary>
    /// The place for a subclass to change what feedback carries. UserID and RoomID stay empty here;
    /// DataOf builds reports by itself and doesn't pass through this method.
    /// </summary>
    protected virtual FeedbackRequestData_core createNewFeedbackRequestData(string message, string title, string email,
        GameModelBase_core? model, string save, FeedbackType type, bool includeDiagnosticData)
    {
        var data = new FeedbackRequestData_core
        {
            Platform = PlatformVerifier.PlatformName,
            AppVersion = GameVersionManager.ClientAppVersion,
            DeviceModel = DeviceModel,
            NetworkMode = $"{model?.GameNetworkMode ?? GameNetworkMode.Invalid}",
            UserTitle = title,
            UserMessage = message,
            UserEmail = email,
            GameLog = save,
            FeedbackType = (int)type,
        };
        // When this is false both texts stay empty, yet FormOf still sends their fields.
        if (includeDiagnosticData)
            (data.AdditionalInfo, data.ConsoleLog) =
                (AnalyticsHelper_core.Instance.GetInfoForFeedback(), AnalyticsHelper_core.Instance.GetLogsForFeedback());
        return data;
    }

    protected virtual string GetLocalSavedGameModelStringFromFile(int slot) =>
        SavedGamesManager_core.Instance.GetLocalSavedGameModelStringFromFile(slot);

    protected virtual GameModelBase_core? GetLocalSavedGameModel(int slot) =>
        SavedGamesManager_core.Instance.LookAtLocalSavedGameModel(slot);

    protected virtual GameModelBase_core? GetLastLocalOrMultiSavedGameModel() =>
        SavedGamesManager_core.Instance.GetLastLocalOrMultiSavedGameModel();

    protected virtual string GetStringFromGameModel(GameModelBase_core model) => SavedGamesManager_core.Instance.GetStringFromGameModel(model);

    /// <summary>The fields of a form, in the order of the server.</summary>
    protected virtual WebForm FormOf(FeedbackRequestData_core data) => new()
    {
        { "desc", data.UserMessage },
        { "log", data.GameLog },
        { GamePOSTParameterName, GamePostParameterValue },
        { "title", data.UserTitle },
        { PlatformPOSTParameterName, data.Platform },
        { ClientVersionParameterName, data.AppVersion },
        { "device", data.DeviceModel },
        { "networkMode", data.NetworkMode },
        { "userID", data.UserID },
        { "userEmail", data.UserEmail },
        { "roomID", data.RoomID },
        { "consoleLogs", data.ConsoleLog },
        { "additionalInfo", data.AdditionalInfo },
        { "feedbackType", $"{data.FeedbackType}" },
    };

    /// <summary>Where everything is sent.</summary>
    protected virtual string feedbackURLBuild() => AddressOf(path);

    protected override IEnumerator WWWRequest()
    {
        var isReport = currentRequestType == RequestType.Report;
        // The kind says which field is filled, as both are set in one step before Send. The form
        // is complete after this line, so the fields can be emptied.
        var request = Post(feedbackURLBuild(), FormOf(isReport ? DataOf(cachedReportData!) : feedbackRequestData!));
        (cachedReportData, feedbackRequestData) = (null, null);
        yield return request;
        var answer = request.Result;
        if (answer.Error != null)
            DebugLogger_core.LogWarning($"Feedback send error: {answer.Error}");
        // An answer without an error counts as SUCCESS whatever it says.
        // FeedbackSending.ShowAnswer therefore also wants a number in the text before it thanks
        // the player.
        var (status, text) = answer.Error == null ? (SendLogStatus_core.SUCCESS, answer.Text) : (SendLogStatus_core.FAILED, answer.Error);
        // Min keeps the range legal: 12 characters give [..12], 3000 give [..500]. A plain [..500]
        // would throw on a shorter text.
        text = text[..Math.Min(text.Length, LongestAnswer)];
        DebugLogger_core.Log($"Feedback server response: {text} Status: {status}");
        Tell(status, text);
    }

    /// <summary>
    /// A request that isn't allowed still ends with an event, or FeedbackSending would go on
    /// counting it as under way.
    /// </summary>
    protected override void OnConnectionNotAllowed(OnlineFeaturePermissionState state)
    {
        DebugLogger_core.LogError("Cannot connect due to permissions.");
        Tell(SendLogStatus_core.CONNECTION_NOT_ALLOWED, "");
    }

    static string DeviceModel => Devices.Display.Model;

    /// <summary>What is known of a player goes where else the game is described.</summary>
    static FeedbackRequestData_core DataOf(ReportData_core report)
    {
        // Zero has to be left out, because HasFlag(0) is true for every value. A report with 6 (2
        // + 4) gives "Harrasment | HateSpeech | ".
        var causes = Enum.GetValues<AbusiveBehaviour>().Where(cause => cause != 0 && report.AbusiveBehaviour.HasFlag(cause));
        // Texts that a report doesn't have go out as "-" instead of empty, and the platform's name
        // gets ReportMarker at its end.
        return new FeedbackRequestData_core
        {
            UserMessage = report.UserMessage,
            GameLog = Nothing,
            UserTitle = Nothing,
            Platform = PlatformVerifier.PlatformName + ReportMarker,
            AppVersion = GameVersionManager.ClientAppVersion,
            DeviceModel = DeviceModel,
            NetworkMode = "Zgłoszenie gracza",
            UserID = report.UserId,
            UserEmail = report.UserEmail,
            RoomID = Nothing,
            ConsoleLog = Nothing,
            AdditionalInfo = string.Concat(causes.Select(cause => $"{cause} | "))
                + $"\nID Zgłoszonego gracza: {report.ReportedPlayerId}\nNickname: {report.ReportedPlayerNickname}",
            FeedbackType = (int)FeedbackType.ReportPlayer,
        };
    }

    /// <summary>Empty for a game that can't be saved: that is worth a message, too, and the log that goes with it tells why.</summary>
    string TextOf(GameModelBase_core model)
    {
        try
        {
            return GetStringFromGameModel(model);
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"The game can't go with the message: {error.Message}");
            return "";
        }
    }

    bool RefuseWhileBusy()
    {
        // Raised before SendLogToServer returns. FeedbackSending relies on this: it takes a
        // refusal for its own only while its call is still running.
        if (InConnection)
            OnLogSendOperationEnd?.Invoke(this, SendLogStatus_core.ANOTHER_ONGOING_CONNECTION, "");
        return InConnection;
    }

    void SendLog(FeedbackRequestData_core data)
    {
        (feedbackRequestData, currentRequestType) = (data, RequestType.Log);
        // Among feedback only AutoLog runs as a background call; reports do so, too.
        Send(backgroundCall: data.FeedbackType == (int)FeedbackType.AutoLog);
    }

    void Send(bool backgroundCall)
    {
        DebugLogger_core.Log("Starting sending a feedback to the server:");
        Run(SendRequestToServer(backgroundCall));
    }

    void Tell(SendLogStatus_core status, string text)
    {
        // The kind is read only now, at the end, which works because no other request may replace
        // it while this one is under way.
        if (currentRequestType == RequestType.Report)
            OnReportSendOperationEnd?.Invoke(status, text);
        else
            OnLogSendOperationEnd?.Invoke(this, status, text);
    }
}
