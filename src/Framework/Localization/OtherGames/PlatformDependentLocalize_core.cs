/*
 * Swaps the key of a Localize label for the exception that fits the current platform, before the
 * base class looks the text up.
 */
using static Movra.Logic.PlatformVerifier;

namespace Movra.ControllersAndViews;

public record LocalizePair(PlatformType PlatformType, string Key);

/// <summary>A label that says something else on some platforms.</summary>
public class PlatformDependentLocalize_core : Localize
{
    public List<LocalizePair> exceptions = [];

    string cachedDefaultKey = "";
    bool defaultKeyCached;

    public void cacheDefaultKeyIfNeeded()
    {
        if (defaultKeyCached)
            return;
        if (useTextComponentValueIfLocalizeKeyEmpty)
            TakeKeyFromLabel(); // later its text is no key any more
        // Remembered once, before key is first replaced, so that a later choice can return to it.
        cachedDefaultKey = key;
        defaultKeyCached = true;
    }

    protected override void OnStarted()
    {
        ChooseKey();
        base.OnStarted();
    }

    protected override void OnEnabled()
    {
        ChooseKey();
        base.OnEnabled();
    }

    void ChooseKey()
    {
        cacheDefaultKeyIfNeeded();
        // Only the first matching pair counts; if its key is empty, the default holds.
        key = exceptions.Find(pair => IsCurrentPlatform(pair.PlatformType)) is { Key.Length: > 0 } pair ? pair.Key : cachedDefaultKey;
    }
}
