using System.Text.RegularExpressions;
using Movra.Logic;
using Movra.Managers;

namespace Movra.ControllersAndViews;

public enum StringFormatType { Unknown = 0, Regular = 1, Lower = 2, Upper = 3 }

/// <summary>Keeps its label in the current language. The key is one of the framework's, or a term of the game.</summary>
public partial class Localize : LocalizedComponent
{
    public string key = "";
    public StringFormatType stringFormatType = StringFormatType.Regular;

    /// <summary>A label that was made with a key for its text localizes itself.</summary>
    public bool useTextComponentValueIfLocalizeKeyEmpty = true;

    public string GetKey() => key;

    public void SetKey(string newKey)
    {
        key = newKey;
        OnLocalize();
    }

    public override void OnLocalize()
    {
        if (useTextComponentValueIfLocalizeKeyEmpty)
            TakeKeyFromLabel();
        if (key.Length > 0)
            Show(TextOf(key));
    }

    protected void TakeKeyFromLabel()
    {
        // Some labels break long words, and a key looks like one.
        if (key.Length == 0)
            key = Label?.Text.Replace("\n", "") ?? "";
    }

    protected void Show(string text)
    {
        text = stringFormatType switch
        {
            StringFormatType.Unknown or StringFormatType.Regular => text,
            StringFormatType.Lower => ChangeLetters(text, letters => letters.ToLowerInvariant()),
            StringFormatType.Upper => ChangeLetters(text, letters => letters.ToUpperInvariant()),
            _ => "",
        };
        if (text.Length > 0 && Label is { } label)
            label.Text = text;
    }

    protected static string TextOf(string key) =>
        Terms.Translate(key) is { Length: > 0 } text ? Terms.ApplyParameters(text) : LanguageManager.GetLocalized(key);

    /// <summary>Leaves the tags as they are: the name of a picture counts to the letter.</summary>
    static string ChangeLetters(string text, Func<string, string> change) =>
        TagOrLetters.Replace(text, part => part.Value[0] == '<' ? part.Value : change(part.Value));

    [GeneratedRegex("<[^<>]+>|[^<]+")]
    private static partial Regex TagOrLetters { get; }
}
