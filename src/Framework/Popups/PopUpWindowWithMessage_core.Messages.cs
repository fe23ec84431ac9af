using System.Collections;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

// Messages that several screens need. They are looked up here, so that whatever shows them gets texts.
public abstract partial class PopUpWindowWithMessage_core
{
    public const string OperationFailedLocalizationKey = "LKey_Core_OperationFailed",
        FeatureNotImplementedMessageLocalizationKey = "LKey_Core_Not Implemented",
        CouldNotConnectLocalizationKey = "LKey_Core_CouldNotConnect",
        UserDisconnectedLocalizationKey = "Core_YouWereDisconnected",
        ExitGameConfirm = "LKey_Core_ExitGameConfirm",
        NotAvailableInTutorialKey = "LKey_Tutorial_NotAvailableInTutorial",
        AreYouSureWantToExitLiveGameKey = "LKey_Core_LiveGameExplanation",
        AbandonKey = "LKey_Core_Abandon",
        UnkownErrorlocalizationKey = "LKey_Core_UnkownError";

    const string MaintenanceTitle = "LKey_Core_MaintenanceBreak", ConfirmKey = "Core_Confirm", OkKey = "Core_OK";

    public static void ShowAreYouSureWantToExitLiveGamePopup(OnCloseWindowWithConfirmOptionHandler onAnswered) =>
        Instance.Show(Translate(AreYouSureWantToExitLiveGameKey), onAnswered, new()
        {
            [TitleParamKey] = Translate(AbandonKey),
            [ConfirmButtonColorParamKey] = Instance.NegativeConfrimButtonColor,
            [ConfirmOptionLocalizationKeyParamKey] = Translate(AbandonKey),
            [SwitchButtonsParamKey] = true,
        });

    public static void ShowNotFeatureImpelementedPopUp() => ShowNotice(FeatureNotImplementedMessageLocalizationKey);

    public static void ShowNotAvailableInTutorial() => ShowNotice(NotAvailableInTutorialKey);

    public static void ShowCloudNotConnectToServerPopUp(OnCloseWindowOptionHandler? onClosed = null) =>
        Instance.Show(Translate(CouldNotConnectLocalizationKey), onClosed: onClosed);

    /// <param name="message">The key of a text, or what the server says.</param>
    public static void ShowServerError(string message) => Instance.Show(
        LocalizationHelper_core.ServerErrorMessageToLocalizedMessage(message) is { } text && text != message ? text : Localization.Get(message));

    public static void ShowUserDisconnectedPopup(OnCloseWindowOptionHandler? onClosed = null) =>
        Instance.Show(Translate(UserDisconnectedLocalizationKey), onClosed: onClosed);

    public static void ShowUnkownErrorPopUp() => Instance.Show(Translate(UnkownErrorlocalizationKey));

    public static void ShowExitGameConfirmPopUp(OnCloseWindowWithConfirmOptionHandler onAnswered) => Instance.Show("", onAnswered, new()
    {
        [TitleParamKey] = Translate(ExitGameConfirm),
        [ConfirmOptionLocalizationKeyParamKey] = Translate("Core_Exit"),
        [ConfirmButtonColorParamKey] = Instance.NegativeConfrimButtonColor,
        [DisableMessageKey] = true,
    });

    public static void ShowOnliePlayNotAvailablePopUp() =>
        ShowInformation("LKey_Core_UpdateRequired", Translate("LKey_Core_UpdateRequiredDesc"), ConfirmKey);

    public static void ShowOnlineBreakdownPopUp() => ShowInformation(MaintenanceTitle, Translate("LKey_Core_OnlineIssueDesc"), ConfirmKey);

    public static void ShowUpdateInProgressPopUp() =>
        ShowInformation(MaintenanceTitle, Translate("LKey_Core_UpdatingTheGameDesc"), ConfirmKey);

    public static void ShowDiagnosticDataInfoPopUp() => ShowAboutData("LKey_Core_DataDiagnostics");

    public static void ShowAnalyticscDataInfoPopUp() => ShowAboutData("LKey_Core_DataAnalytics");

    /// <summary>Before anybody writes something.</summary>
    public static void ShowNowhereToSendPopUp() => ShowInformation(null, $"{Texts.Popups.NowhereToSend}", OkKey);

    public static void ShowRankedGamesCannotBePrivate() => ShowInformation(null, Translate("LKey_Core_RankedGameMessage"), OkKey);

    public static void ShowControllerConnected(int controllerId) =>
        ShowAboutController(Fill("LKey_Core_ControllerHasBeenReconnected", NameOfController(controllerId)));

    public static void ShowControllerDisconnected(int controllerId)
    {
        var message = Fill("LKey_Core_ControllerHasBeenDisconnected", NameOfController(controllerId));
        var master = RewiredMovraInputManager.Instance.MasterControllerId;
        if (master != -1)
            message += Environment.NewLine + Fill("LKey_Core_ControllerUnassigned", NameOfController(master));
        ShowAboutController(message);
    }

    /// <param name="key">Of its name; the key of its description begins like it.</param>
    static void ShowAboutData(string key)
    {
        var isSent = ServicesSettings.Current is not { Address: "", CrashReportsAddress: "" };
        ShowInformation(key, $"{Translate($"{key}Description")}\n{(isSent
            ? Translate("LKey_Core_DataWillBeCollectedAnonymously") : Texts.Popups.NowhereToSend)}", ConfirmKey);
    }

    static string Translate(string key) => LanguageManager.GetLocalized(key);

    static string NameOfController(int id) => Fill("LKey_Core_Controller", id + 1);

    /// <summary>A text without a place, or with a broken one, is shown as it stands.</summary>
    static string Fill(string key, object value)
    {
        var text = Translate(key);
        try
        {
            return string.Format(text, value);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    static void ShowNotice(string key) => Instance.Show(Translate(key), parameters: new() { [CancelButtonAvailablePramKey] = false });

    static void ShowInformation(string? titleKey, string message, string confirmKey)
    {
        var parameters = new Hashtable
        {
            [ConfirmOptionLocalizationKeyParamKey] = Translate(confirmKey),
            [ConfirmButtonColorParamKey] = Instance.PositiveConfrimButtonColor,
        };
        if (titleKey != null)
            parameters[TitleParamKey] = Translate(titleKey);
        Instance.Show(message, parameters: parameters);
    }

    static void ShowAboutController(string message) => Instance.Show(message, parameters: new()
    {
        [TitleParamKey] = Fill("LKey_Core_Controller", "").Trim(),
        [ConfirmOptionLocalizationKeyParamKey] = Translate(OkKey),
        [ConfirmButtonColorParamKey] = Instance.PositiveConfrimButtonColor,
        [CancelButtonAvailablePramKey] = false,
    });
}
