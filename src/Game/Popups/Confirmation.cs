using Movra.ControllersAndViews;

namespace Movra.Game;

/// <summary>Asks before something is lost. Cancel has the focus.</summary>
public static class Confirmation
{
    public static void Ask(string title, string message, string confirm, Action confirmed, Action? declined = null)
    {
        var window = PopUpWindowWithMessage_core.Instance;
        window.Show(message, isConfirmed =>
        {
            if (isConfirmed)
                confirmed();
            else
                declined?.Invoke();
        }, new()
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = title,
            [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = confirm,
            [PopUpWindowWithMessage_core.ConfirmButtonColorParamKey] = window.NegativeConfrimButtonColor,
            [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true,
        });
    }
}
