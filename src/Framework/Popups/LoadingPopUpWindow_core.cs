using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Covers the screen while something is on its way. It closes when it was closed as often as shown.</summary>
public class LoadingPopUpWindow_core : PopUpWindow<LoadingPopUpWindow_core>
{
    int triggerCount;

    /// <summary>Null when the game has no template for it.</summary>
    public static LoadingPopUpWindow_core? Instance => CreateOnce("PopUp Loading");

    /// <summary>Whether it covers the screen, without making it.</summary>
    public static bool IsAnyInstanceVisible => instance.Exists() && instance.IsVisbile;

    public void Show()
    {
        TitleLabel?.Text = GetLocalizedLoadingString();
        triggerCount++;
        showWindow(defaultAnchorPosition);
    }

    public override void Close()
    {
        triggerCount = Math.Max(0, triggerCount - 1);
        if (triggerCount == 0)
            base.Close();
    }

    /// <summary>Closes it however often it was shown.</summary>
    public void ForceClose()
    {
        triggerCount = 0;
        Close();
    }

    public virtual string GetLocalizedLoadingString() => LanguageManager.GetLocalized("LKey_Core_Loading...");

    public void SetFillAmount(float amount) { }

    public override void OnBackgroundClicked(SceneObject clicked) { }
}
