using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Has a text come beside a control.</summary>
public class TextTooltipTrigger : TooltipTriggerBase
{
    /// <summary>Called before the text is read, so that it can still change.</summary>
    public Action? OnShow { get; set; }

    /// <summary>A key of the texts or, when it isn't to be translated, the text itself.</summary>
    public string localizationKey { get; set; } = "";
    public bool localize { get; set; } = true;

    /// <summary>Explains a control.</summary>
    public static TextTooltipTrigger Build(SceneObject control, Text text, Pivot side = Pivot.Up) =>
        control.Add<TextTooltipTrigger>(trigger =>
        {
            trigger.tooltipPinnedPivot = side;
            trigger.OnShow = () => trigger.SetMessage(text.ToString());
        });

    string Words => localize ? LanguageManager.GetLocalized(localizationKey) : localizationKey;

    public void SetLocalizationKey(string newLocalizationKey) => (localizationKey, localize) = (newLocalizationKey, true);
    public void SetMessage(string message) => (localizationKey, localize) = (message, false);

    public override bool Show()
    {
        if (TextTooltip.Instance is not { } tooltip)
            return false;
        OnShow?.Invoke();
        var text = Words;
        if (string.IsNullOrWhiteSpace(text))
        {
            Dissmiss();
            return false;
        }
        var (target, pivot) = getPositionParameters();
        tooltip.Show(text, target, pivot, Transform);
        return true;
    }

    /// <summary>For a text that changes while the pointer rests on the control.</summary>
    public void Renew()
    {
        if (TextTooltip.Instance is not { State: not (TooltipBase.TooltipState.None or TooltipBase.TooltipState.Dismissing) } tooltip
            || tooltip.ParentObjectTransform != Transform)
            return;
        OnShow?.Invoke();
        var text = Words;
        if (!string.IsNullOrWhiteSpace(text))
            tooltip.ChangeText(text);
    }

    public override void Dissmiss()
    {
        var stays = RewiredMovraInputManager.IsInputManagerInstanceActive && RewiredMovraInputManager.Instance.TooltipsAlwaysVisible;
        if (!stays)
            TextTooltip.Instance?.Dismiss();
    }
}
