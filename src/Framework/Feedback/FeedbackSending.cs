using System.Collections;
using System.Globalization;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Sends what was written in a feedback window while the loading pop-up covers it, and tells the player how it went.</summary>
/// <param name="message">Where it is written.</param>
/// <param name="answered">Hears only of what is sent from here: others use the sender too.</param>
public sealed class FeedbackSending(ILogsSender_core? sender, InputField message, ILogsSender_core.OnLogSendOperationEndHandler answered)
{
    const float Delay = 0.5f;

    string _sent = "";
    int _underway;
    bool _isCalling;

    /// <param name="send">Called after a moment, with the window as it is then. Without a sender nothing is sent.</param>
    public void Start(Action<ILogsSender_core> send) => Routines.Run(Send(send));

    /// <summary>Closes the loading pop-up and says what came of it; true when the message has arrived.</summary>
    /// <param name="thank">Makes a message of the number that the server gave it.</param>
    public static bool ShowAnswer(SendLogStatus_core status, string text, Func<long, string> thank)
    {
        LoadingPopUpWindow_core.Instance?.Close();
        if (status == SendLogStatus_core.SUCCESS && long.TryParse(text, CultureInfo.InvariantCulture, out var number))
        {
            PopUpWindowWithMessage_core.Instance.Show(thank(number), parameters: new()
            {
                [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true,
                [PopUpWindowWithMessage_core.TitleParamKey] = LanguageManager.GetLocalized("LKey_Core_FeedbackReceived"),
                [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = LanguageManager.GetLocalized("LKey_Core_Confirm"),
            });
            return true;
        }
        if (status != SendLogStatus_core.CONNECTION_NOT_ALLOWED)
        {
            PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
            DebugLogger_core.LogError($"Send Feedback error. Server Response Message: {text}");
        }
        return false;
    }

    /// <summary>Empties the field of the message that has arrived. Whoever didn't wait may be writing the next one there.</summary>
    public void ClearMessage()
    {
        if (message.Text == _sent)
            message.Text = "";
    }

    IEnumerator Send(Action<ILogsSender_core> send)
    {
        LoadingPopUpWindow_core.Instance?.Show();
        yield return Wait.RealSeconds(Delay);
        if (sender == null)
        {
            LoadingPopUpWindow_core.Instance?.Close();
            yield break;
        }
        // The sender outlives the window.
        if (_underway++ == 0)
        {
            sender.OnLogSendOperationEnd += OnEnd;
            _sent = message.Text;
        }
        _isCalling = true;
        send(sender);
        _isCalling = false;
    }

    void OnEnd(ILogsSender_core from, SendLogStatus_core status, string text)
    {
        var isRefusal = status == SendLogStatus_core.ANOTHER_ONGOING_CONNECTION;
        if (isRefusal && !_isCalling)
            return;
        if (--_underway == 0)
            from.OnLogSendOperationEnd -= OnEnd;
        answered(from, status, text);
    }
}
