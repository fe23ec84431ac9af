/*
 * Reports a player for one or more kinds of abuse, in a pop-up that Instance creates on demand.
 * The caller hands over the systems with InjectSystems and then calls OpenWindow with a sender and
 * the player concerned. The ticks decide whether the report button can be used; confirming builds
 * the report and gives it to the sender. The sender's end event either closes the window with
 * thanks or leaves it open for another try. The flag _isOnItsWay and the subscription to that
 * event belong together: both begin with sending and end with the answer or with Close.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.Core.Support.Reports;
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.Core.ControllersAndViews.Menu.Reports;

/// <summary>Tells the makers of a player who spoils the game for others. It lies over the lobby until it is sent or cancelled.</summary>
public sealed class ReportWindow_core : PopUpWindow<ReportWindow_core>
{
    const string Template = "Report Player", reportedPlayerPromptLKey = "LKey_Core_YouWillReportAPlayer",
        thankYouForReportLKey = "LKey_Core_ThankYouForYourReport", reportReceivedLKey = "LKey_Core_ReportReceived",
        coloredNicknameFormat = "<b><color=#D72A2E>{0}</color></b>";

    /// <summary>
    /// Filled by AddCause alone, in the order in which the boxes appear.
    /// </summary>
    readonly Dictionary<AbusiveBehaviour, Toggle> causeTogglesDict = [];
    Toggle personalDataProcessingToggle = null!, goodFaithToggle = null!;
    InputField userMessageInputField = null!;
    Label reportPlayerPromptText = null!;
    IReportsSender_core? reportsSender;
    IAccountManagementSystem_core? accountManagementSystem;
    IAuthorizationSystem_core? authorizationSystem;
    string reportedPlayerNickname = "", reportedPlayerId = "";
    /// <summary>
    /// Keeps a second confirmation from subscribing and sending again while an answer is due.
    /// </summary>
    bool _isOnItsWay;

    public static ReportWindow_core Instance
    {
        get
        {
            // CreateOnce needs the template, so it is registered first. That happens at each
            // access, so Register has to accept the same path repeatedly.
            Templates.Register(pathToPopUpPrefabs + Template, Build);
            return CreateOnce(Template)!;
        }
    }

    /// <summary>
    /// A window that is still closing already counts as gone.
    /// </summary>
    public bool IsVisible => IsVisbile && !IsClosing;

    /// <summary>
    /// Build binds and ResetInputs clears just what is listed here. A tick left out would keep its
    /// state from the last report and wouldn't refresh the button.
    /// </summary>
    IEnumerable<Toggle> togglesToReset => [.. causeTogglesDict.Values, personalDataProcessingToggle, goodFaithToggle];

    static SceneObject Build()
    {
        const float height = 650, half = Inner / 2;
        var place = new SceneObject("Report", flat: true);
        place.Rect.Fill();
        var shade = Ui.Node(place, "Shade");
        shade.Add<Image>(image => image.Colour = Colours.Ink.Fade(0.6f));
        var panel = MenuLook.Sheet(place, "Panel");
        var window = MenuLook.Window(panel, Texts.Online.ReportAPlayer, (Ui.Reference.X - Width) / 2, 35, Width, height);
        place.Add<ReportWindow_core>(it =>
        {
            (it.background, it.bakcgroundClickDetector, it.mainWindowTransform) = (shade, shade.Add<UIOnClickEventDetector>(), panel.Transform);
            // What was written isn't lost by a click beside it.
            it.InterpretBackgroundClickAsCancel = false;
            it.reportPlayerPromptText = Ui.Text(window, "", 20).Shrinking(15, wrap: true).At(Left + 2, 106, Inner, 56);
            AddCause(AbusiveBehaviour.Harrasment, Texts.Core.Report_Harassment);
            AddCause(AbusiveBehaviour.HateSpeech, Texts.Core.Report_HateSpeech);
            AddCause(AbusiveBehaviour.OffensiveLanguage, Texts.Core.Report_OffensiveLanguage);
            AddCause(AbusiveBehaviour.OffensiveOrInappropriateName, Texts.Core.Report_OffensiveName);
            AddCause(AbusiveBehaviour.Other, Texts.Core.Report_Other);
            it.userMessageInputField = Ui.InputField(window, placeholder: Texts.Online.ReportHint, multiLine: true).At(Left, 310, Inner, 104);
            it.personalDataProcessingToggle = Tick(window, Texts.Core.Report_PersonalData, 428);
            it.goodFaithToggle = Tick(window, Texts.Core.Report_GoodFaith, 474);
            it.CancelButton = Ui.Button(window, Texts.Core.Cancel, height: FooterHeight).At(Left, height - 90, 200, FooterHeight);
            it.ConfirmButton = Ui.Button(window, Texts.Core.Report, plates: PlateSet.Amber, sign: "Warning", height: FooterHeight)
                .At(Left + Inner - 250, height - 90, 250, FooterHeight);
            // Has to follow the creation of the ticks and of ConfirmButton: the list is taken as
            // it stands now, and the handler uses the button.
            foreach (var toggle in it.togglesToReset)
                toggle.ValueChanged.Bind(_ => it.RefreshReportButton());

            void AddCause(AbusiveBehaviour cause, Text name)
            {
                // The count before adding gives the cell, two to a row. The fourth cause has i =
                // 3, so column 1 and height 166 + 46 = 212; the fifth has i = 4, so column 0 and
                // height 166 + 2 * 46 = 258.
                var i = it.causeTogglesDict.Count;
                it.causeTogglesDict[cause] = Ui.CheckBox(window, name).At(Left + 1 + i % 2 * half, 166 + i / 2 * 46, half - 10, 42);
            }
        });
        Focus.AddTo(window);
        return place;
    }

    /// <summary>They say who reports.</summary>
    public void InjectSystems(ISystemsProvider_core? provider) =>
        (accountManagementSystem, authorizationSystem) = (provider?.AccountManagementSystem, provider?.AuthorizationSystem);

    /// <summary>Without a name and an id nobody can be reported.</summary>
    public void OpenWindow(IReportsSender_core reportsSender, string reportedPlayerNickname, string reportedPlayerId)
    {
        if (reportedPlayerNickname == "" || reportedPlayerId == "")
            return;
        this.reportsSender = reportsSender;
        (this.reportedPlayerNickname, this.reportedPlayerId) = (reportedPlayerNickname, reportedPlayerId);
        ResetInputs();
        // Tidied for the prompt only; the report carries the nickname as it was passed in.
        var name = string.Format(coloredNicknameFormat, Text.AsTyped(PlayerText.Tidy(reportedPlayerNickname, PlayerText.LongestName)));
        reportPlayerPromptText.Text = LocalizationHelper_core.GetLocalizedStringWithFormatParams(reportedPlayerPromptLKey, name);
        showWindow(defaultAnchorPosition);
    }

    public override void Close()
    {
        // Removing a handler that isn't attached does nothing, so closing works before sending and
        // after the answer alike. Closed while a report is under way, the window no longer hears
        // how it ended.
        reportsSender?.OnReportSendOperationEnd -= ReportsSender_OnReportSendOperationEnd;
        _isOnItsWay = false;
        base.Close();
    }

    public override void OnConfirmButtonClicked()
    {
        if (!ConfirmButton!.Interactable || reportsSender == null)
            return;
        LoadingPopUpWindow_core.Instance?.Show();
        // Whoever didn't wait for the answer waits for the same one again.
        if (_isOnItsWay)
            return;
        _isOnItsWay = true;
        // Who reports is known only after InjectSystems; without it the e-mail address and the id
        // go out empty.
        var report = new ReportData_core(userMessageInputField.Text, accountManagementSystem?.GetLocalEmail() ?? "",
            authorizationSystem?.UserID ?? "", reportedPlayerNickname, reportedPlayerId, GetAbusiveBehaviourBasedOnCheckedToggles());
        // Attached before sending, so that an answer raised during the call isn't missed.
        reportsSender.OnReportSendOperationEnd += ReportsSender_OnReportSendOperationEnd;
        reportsSender.SendReportToServer(report);
    }

    protected override void SelectDefaultSelectable() =>
        causeTogglesDict[AbusiveBehaviour.Harrasment].Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.RIGHT, true);

    void ResetInputs()
    {
        foreach (var toggle in togglesToReset)
            toggle.SetIsOnWithoutNotify(false);
        userMessageInputField.Text = "";
        // The ticks were cleared without notifying, so the button has to be refreshed by hand.
        RefreshReportButton();
    }

    /// <summary>
    /// Needs both declarations and at least one cause; the written message may stay empty.
    /// </summary>
    void RefreshReportButton() => ConfirmButton!.Interactable =
        personalDataProcessingToggle.IsOn && goodFaithToggle.IsOn && GetAbusiveBehaviourBasedOnCheckedToggles() != AbusiveBehaviour.Invalid;

    /// <summary>
    /// Joins the ticked causes bit by bit: hate speech and other together give HateSpeech | Other.
    /// With nothing ticked the seed Invalid remains, which RefreshReportButton looks for. Invalid
    /// must therefore have no bits of its own, or they would show up in each result.
    /// </summary>
    AbusiveBehaviour GetAbusiveBehaviourBasedOnCheckedToggles() =>
        causeTogglesDict.Where(cause => cause.Value.IsOn).Aggregate(AbusiveBehaviour.Invalid, (all, cause) => all | cause.Key);

    /// <summary>What didn't arrive stays in the window, to be sent again.</summary>
    void ReportsSender_OnReportSendOperationEnd(SendLogStatus_core status, string text)
    {
        // Detached on failure too: the next try subscribes again, and a handler left over would
        // answer twice.
        reportsSender!.OnReportSendOperationEnd -= ReportsSender_OnReportSendOperationEnd;
        _isOnItsWay = false;
        LoadingPopUpWindow_core.Instance?.Close();
        if (status != SendLogStatus_core.SUCCESS)
        {
            PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
            return;
        }
        Close();
        PopUpWindowWithMessage_core.Instance.Show(
            LanguageManager.GetLocalized(thankYouForReportLKey) + LanguageManager.GetLocalized(reportReceivedLKey),
            parameters: new() { [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true });
    }
}
