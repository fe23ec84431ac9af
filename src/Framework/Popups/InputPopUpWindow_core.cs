/*
 * Shows a window with an input field and passes the text to a handler, together with whether the
 * player confirmed. Show fills in the field and labels, registers the handler and opens the
 * window; the buttons and Enter lead to Answer, which tells the handler once and closes. The
 * window is reused, so each Show sets its content anew. The handler lasts for one answer only.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Asks the player for a line of text.</summary>
public class InputPopUpWindow_core : PopUpWindow<InputPopUpWindow_core>
{
    public new delegate void OnCloseWindowWithConfirmOptionHandler(bool confirmed, string text);

    bool cancelAvailable = true;

    public new event OnCloseWindowWithConfirmOptionHandler? OnCloseWindowWithConfirmOption;

    public InputField inputField { get; set; } = null!;

    public static InputPopUpWindow_core Instance => CreateOnce("PopUp Window With Input Field")!;

    public void Show(ContentType contentType, string placeholder, OnCloseWindowWithConfirmOptionHandler? onAnswered, string message,
        string defaultValue = "", string title = "")
    {
        inputField.Text = string.IsNullOrWhiteSpace(defaultValue) ? "" : defaultValue;
        inputField.ContentType = contentType;
        (inputField.Placeholder as Label)?.Text = placeholder;
        // Undoes an earlier ShowWihConfirmOnly, as the same window serves both.
        SetCancelAvailable(true);
        OnCloseWindowWithConfirmOption += onAnswered;
        TitleContainer?.SetActive(title.Length > 0);
        TitleLabel?.Text = title;
        MessageLabel?.Owner.SetActive(message.Length > 0);
        MessageLabel?.Text = message;
        showWindow(defaultAnchorPosition);
        BeginWriting();
    }

    public void ShowWihConfirmOnly(ContentType contentType, string placeholder, OnCloseWindowWithConfirmOptionHandler? onAnswered,
        string message, string defaultValue = "", string title = "")
    {
        Show(contentType, placeholder, onAnswered, message, defaultValue, title);
        // Must follow Show, which makes cancelling available again.
        SetCancelAvailable(false);
    }

    public void ShowAndLocalize(ContentType contentType, string placeholderKey, OnCloseWindowWithConfirmOptionHandler? onAnswered,
        string messageKey, string defaultValueKey) =>
        Show(contentType, LanguageManager.GetLocalized(placeholderKey), onAnswered, LanguageManager.GetLocalized(messageKey),
            LanguageManager.GetLocalized(defaultValueKey));

    public override void OnConfirmButtonClicked() => Answer(confirmed: true);

    public override void OnCancelButtonClicked()
    {
        // Hiding the button doesn't stop other calls to this method, so the flag is checked as
        // well.
        if (cancelAvailable)
            Answer(confirmed: false);
    }

    public override void Close()
    {
        // Closing a visible window without an answer drops the handler untold, so it can't receive
        // the answer to a later question.
        if (IsVisbile)
            OnCloseWindowWithConfirmOption = null;
        base.Close();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Only Enter confirms: an edit also ends with a click on Cancel.
        inputField.Submitted.Add(_ => OnConfirmButtonClicked());
    }

    protected override void SelectDefaultSelectable()
    {
        // Comparing with true covers both a field without a selectable, which gives null, and one
        // that refuses the focus.
        if (inputField.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.LEFT, true) != true)
            base.SelectDefaultSelectable();
    }

    protected override void OnShowAnimationEnded()
    {
        inputField.Select();
        inputField.Activate();
    }

    /// <summary>Also while the window still opens: the first letters would be lost, and nobody sees that in a password.</summary>
    void BeginWriting()
    {
        // Interaction is switched on just around Activate and then put back, so a window that is
        // still opening doesn't become usable early.
        var isOpen = popUpCanvasGroup.Interactable;
        popUpCanvasGroup.Interactable = true;
        inputField.Activate();
        popUpCanvasGroup.Interactable = isOpen;
    }

    void Answer(bool confirmed)
    {
        // Another click or Enter during the closing gives no second answer.
        if (IsClosing)
            return;
        // The handler is taken out before it is called. If it calls Show with a new handler, the
        // event is filled again and the window stays open for that question; otherwise it closes,
        // even when the handler throws.
        var told = OnCloseWindowWithConfirmOption;
        OnCloseWindowWithConfirmOption = null;
        try
        {
            told?.Invoke(confirmed, inputField.Text);
        }
        finally
        {
            // Whoever can't use the answer may have asked again.
            if (OnCloseWindowWithConfirmOption == null)
                Close();
        }
    }

    void SetCancelAvailable(bool isAvailable)
    {
        cancelAvailable = isAvailable;
        CancelButton?.Owner.SetActive(isAvailable);
    }
}
