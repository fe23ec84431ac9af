using Movra.Logic;
using Movra.Managers;

namespace Movra.ControllersAndViews;

/// <param name="IsKey">Whether the value is looked up; otherwise it is shown as it stands.</param>
public record LocalizationValue(string Value = "", bool IsKey = true)
{
    public override string ToString() => IsKey ? LanguageManager.GetLocalized(Value) : Value;
}

/// <summary>A label made of several texts, one after the other or in the places of a pattern.</summary>
public class LocalizeMultiple : LocalizedComponent
{
    public LocalizationValue formatedPattern = new();
    public List<LocalizationValue>? values;

    public override void OnLocalize()
    {
        if (values == null || Label is not { } label)
            return;
        var parts = values.Select(value => value.ToString()).ToArray();
        var text = string.IsNullOrWhiteSpace(formatedPattern.Value) || parts.Length == 0
            ? string.Concat(parts)
            : LocalizationHelper_core.Format(formatedPattern.ToString(), parts);
        if (text.Length > 0)
            label.Text = text;
    }
}
