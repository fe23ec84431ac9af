using System.Collections;
using System.Numerics;
using Core.Support;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.View.Popup;

/// <summary>Shows one message after the other, each with its own texts and answers.</summary>
public sealed class PopUpWindowWithMessage : PopUpWindowWithMessage_core
{
    public const string DEFAULT_STRING = "DEFAULT";

    sealed record Message(string Text, string Title, string Confirm, bool CanCancel, bool IsNegative, bool SwitchesButtons,
        OnCloseWindowWithConfirmOptionHandler? Answered, OnCloseWindowOptionHandler? Closed);

    readonly Queue<Message> _waiting = [];

    public override Vector4 DefaultConfrimButtonColor => new(0, 1, 0, 1);
    public override Vector4 NegativeConfrimButtonColor => new(1, 0, 0, 1);
    public override Vector4 PositiveConfrimButtonColor => new(0, 1, 0, 1);

    /// <summary>What the confirm button lies on; its builder asks for it.</summary>
    internal PlateSet ConfirmPlates { get; private set; } = PlateSet.Amber;

    internal Label ConfirmLabel { get; set; } = null!;

    public override void Show(string message, OnCloseWindowWithConfirmOptionHandler? onAnswered = null, Hashtable? parameters = null,
        OnCloseWindowOptionHandler? onClosed = null)
    {
        T Get<T>(string key, T missing) => parameters?.TryGetValue<T>(key, out var value) == true ? value : missing;
        string Localized(string text) => Get(MessageAndTitleAlreadyLocalizedParamKey, false) ? text : Translated(text);
        var confirm = parameters?.ContainsKey(ConfirmOptionLocalizationKeyParamKey) == true
            ? Get(ConfirmOptionLocalizationKeyParamKey, "")
            : DEFAULT_STRING;
        _waiting.Enqueue(new Message(
            Get(DisableMessageKey, false) ? "" : Localized(message),
            Localized(Get(TitleParamKey, "")),
            confirm == DEFAULT_STRING ? ScriptLocalization.Core.LKey_Core_OK : Translated(confirm),
            onAnswered != null && Get(CancelButtonAvailablePramKey, true),
            Get(ConfirmButtonColorParamKey, DefaultConfrimButtonColor) == NegativeConfrimButtonColor,
            Get(SwitchButtonsParamKey, false),
            onAnswered, onClosed));
        ShowNext();
    }

    protected override void OnHidden() => ShowNext();

    protected override void CancelWaiting()
    {
        Message[] cancelled = [.. _waiting];
        _waiting.Clear();
        foreach (var message in cancelled)
        {
            message.Answered?.Invoke(false);
            message.Closed?.Invoke();
        }
    }

    void ShowNext()
    {
        if (IsVisbile || !_waiting.TryDequeue(out var message))
            return;
        (TitleLabel!.Text, MessageLabel!.Text, ConfirmLabel.Text) = (message.Title, message.Text, message.Confirm);
        TitleContainer!.SetActive(message.Title.Length > 0);
        MessageLabel.Owner.SetActive(message.Text.Length > 0);
        CancelButton!.Owner.SetActive(message.CanCancel);
        ConfirmPlates = message.IsNegative ? PlateSet.Blood : PlateSet.Amber;
        ConfirmButton!.RefreshState(instant: true);
        if (message.SwitchesButtons)
            ConfirmButton.Transform.SetAsFirstSibling();
        else
            ConfirmButton.Transform.SetAsLastSibling();
        OnCloseWindowWithConfirmOption += message.Answered;
        OnClose += message.Closed;
        showWindow(defaultAnchorPosition);
    }

    /// <summary>A key that has a text is shown as that text.</summary>
    static string Translated(string text) => LanguageManager.KeyExists(text) ? LanguageManager.GetLocalized(text) : text;
}
