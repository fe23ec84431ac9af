using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Remembers what the platform made of texts of other players, so that it is asked once. The oldest are forgotten first.</summary>
/// <param name="requester">Checks end with it.</param>
public sealed class ProfanityCheckedStringsDictionary_core(Component requester, int maxStringsInDict)
{
    readonly OrderedDictionary<string, ProfanityCheckString_core> stringDict = [];

    public int MaxStringsInDict => maxStringsInDict;

    public void AddCheckedString(string? text, string? checkedText)
    {
        if (string.IsNullOrEmpty(text) || string.IsNullOrEmpty(checkedText))
            return;
        if (stringDict.TryGetValue(text, out var known))
            known.Set(checkedText);
        else
            Add(text).Set(checkedText);
    }

    /// <summary>Empty for a text that hasn't been checked yet.</summary>
    public string GetCheckedString(string? text, bool addToCheckIfNotExists)
    {
        if (string.IsNullOrEmpty(text))
            return "";
        if (addToCheckIfNotExists)
            AddToCheckIfNeeded(text);
        return stringDict.TryGetValue(text, out var known) ? known.ProfanityCheckedString : "";
    }

    /// <summary>Has the platform look at a new text, or at one whose check ended because the requester was hidden.</summary>
    public ProfanityCheckString_core? AddToCheckIfNeeded(string? text)
    {
        if (string.IsNullOrEmpty(text)
            || stringDict.TryGetValue(text, out var entry) && (entry.Checked || entry.Check is not { Ended: true }))
            return null;
        entry ??= Add(text);
        entry.Check = PlatformHelper_core.Instance.CurrentPlatform.ReplaceProfanity(
            GlobalPrefs_core.Instance.Language, text, onDisplayNameReplaced, requester, entry);
        return entry;
    }

    static void onDisplayNameReplaced(bool success, string text, string result, int maskedWords, object? data)
    {
        if (data is not ProfanityCheckString_core entry)
            return;
        entry.Check = null;
        if (success)
            entry.Set(result);
    }

    ProfanityCheckString_core Add(string text)
    {
        var entry = new ProfanityCheckString_core();
        stringDict.Add(text, entry);
        if (stringDict.Count > maxStringsInDict)
            stringDict.RemoveAt(0);
        return entry;
    }

    public sealed class ProfanityCheckString_core
    {
        public string ProfanityCheckedString { get; private set; } = "";
        public bool Checked { get; private set; }

        /// <summary>None once the platform has answered.</summary>
        internal Routine? Check { get; set; }

        internal void Set(string checkedText) => (ProfanityCheckedString, Checked) = (checkedText, true);
    }
}
