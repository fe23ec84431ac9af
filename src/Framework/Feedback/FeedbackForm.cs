using Movra.ControllersAndViews;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.Managers;

/// <summary>What a player writes to the makers, and what goes with it.</summary>
public sealed record FeedbackForm(InputField Description, InputField Mail, Toggle SendSave, CustomInteractabilityButton_core Send)
{
    /// <summary>Where what comes below the form begins.</summary>
    public float Bottom { get; private init; }

    /// <summary>Whether a message has somewhere to go. Without it the form only says so.</summary>
    public static bool HasReceiver => ServicesSettings.Current.Address != "";

    /// <param name="top">Where the form begins in its window.</param>
    public static FeedbackForm Build(SceneObject window, float windowHeight, float top, float descriptionHeight, Text nameOfSave)
    {
        var mail = top + descriptionHeight + 16;
        var form = new FeedbackForm(
            Ui.InputField(window, placeholder: Texts.MainMenu.Feedback_Description, multiLine: true).At(Left, top, Inner, descriptionHeight),
            Ui.InputField(window, placeholder: Texts.MainMenu.Feedback_Email, type: ContentType.EmailAddress).At(Left, mail, Inner, 46),
            Tick(window, nameOfSave, mail + 62, isOn: true),
            Done(window, Texts.MainMenu.Feedback_Send, "Feedback", windowHeight))
        {
            Bottom = mail + 108,
        };
        form.Description.Down = form.Mail;
        form.Description.LeavesEscape = form.Mail.LeavesEscape = true;
        if (HasReceiver)
            return form;
        foreach (var control in (ReadOnlySpan<Component>)[form.Description, form.Mail, form.SendSave, form.Send])
            control.Owner.SetActive(false);
        Ui.Text(window, Texts.Popups.NowhereToSend, 24, TextAlign.Centre).At(Left, top, Inner, descriptionHeight);
        return form;
    }

    /// <summary>Whether something was written; otherwise the player is told so.</summary>
    public bool IsWorthSending()
    {
        if (Description.Text.Trim().Length > 0)
            return true;
        var popUp = PopUpWindowWithMessage_core.Instance;
        popUp.Show($"{Texts.Popups.EmptyFeedback_Message}", parameters: new()
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = $"{Texts.Popups.EmptyFeedback_Title}",
            [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = $"{Texts.Core.Confirm}",
            [PopUpWindowWithMessage_core.ConfirmButtonColorParamKey] = popUp.NegativeConfrimButtonColor,
        });
        return false;
    }

    /// <summary>Whoever has keys can write at once.</summary>
    public void Begin()
    {
        if (!HasReceiver || RewiredMovraInputManager.Instance.CurrentControllType == ControllType.CONTROLLER)
            return;
        Description.Activate();
        Description.CaretPosition = Description.Text.Length;
    }
}
