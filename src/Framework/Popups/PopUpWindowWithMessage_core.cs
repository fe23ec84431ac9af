using System.Collections;
using System.Numerics;

namespace Movra.ControllersAndViews;

/// <summary>The message box of every screen. The game decides how it looks.</summary>
public abstract partial class PopUpWindowWithMessage_core : PopUpWindow<PopUpWindowWithMessage_core>
{
    // The options of a message.
    public const string TitleParamKey = "Title", ConfirmOptionLocalizationKeyParamKey = "ConfirmKey",
        MessageAndTitleAlreadyLocalizedParamKey = "AlreadyLocalized", CancelButtonAvailablePramKey = "CancelButtonAvailable",
        ConfirmButtonColorParamKey = "ConfrimButtonColor", SwitchButtonsParamKey = "SwitchButtons", DisableMessageKey = "DisableMessageKey";

    public static PopUpWindowWithMessage_core Instance => CreateOnce("PopUp Window With Message")!;

    public abstract Vector4 DefaultConfrimButtonColor { get; }

    /// <summary>For what can't be taken back.</summary>
    public abstract Vector4 NegativeConfrimButtonColor { get; }
    public abstract Vector4 PositiveConfrimButtonColor { get; }

    public abstract void Show(string message, OnCloseWindowWithConfirmOptionHandler? onAnswered = null, Hashtable? parameters = null,
        OnCloseWindowOptionHandler? onClosed = null);
}
