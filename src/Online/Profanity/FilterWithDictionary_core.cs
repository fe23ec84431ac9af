/*
 * Looks a text up among the results it keeps, and only on a miss has the subclass make one with
 * replace, which Remember then stores.
 */
using Movra.Logic;

namespace Movra.Online.Nakama;

/// <summary>Remembers the last texts it was asked for. Several threads may ask at once.</summary>
public abstract class FilterWithDictionary_core : IProfanityFilter_core
{
    const int maxDictSize = 100;

    readonly OrderedDictionary<string, string> dict = [];
    readonly Lock lockDict = new();

    public virtual string Replace(string text, out bool anythingChanged)
    {
        string? masked;
        lock (lockDict)
            dict.TryGetValue(text, out masked);
        if (masked == null)
        {
            // Runs outside the lock, so two threads may mask the same text; TryAdd then keeps the
            // first result.
            masked = replace(text);
            Remember(text, masked);
        }
        anythingChanged = masked != text;
        return masked;
    }

    public abstract void SetLanguage(Language language);

    protected abstract string replace(string text);

    void Remember(string text, string masked)
    {
        lock (lockDict)
        {
            // Index 0 is the entry added first; a lookup doesn't move an entry back.
            if (dict.Count >= maxDictSize)
                dict.RemoveAt(0);
            dict.TryAdd(text, masked);
        }
    }
}
