/*
 * Answers at once with the masked name if it is known, else with the name as it came, while a
 * check runs on and hands the masked one to the callback.
 */
using Movra.Logic;

namespace Movra.Online.Nakama;

/// <summary>Has each name masked once. In games on this device players call each other what they like.</summary>
public class GameplayProfanityHelper_core(IProfanitySystem_core? profanitySystem) : IGameplayProfanityHelper_core
{
    readonly Dictionary<string, string> profanityDictionary = [];

    public string GetProfanityCheckedName(string name, Action<string>? onStringChecked)
    {
        if (profanitySystem == null || GameModelBase_core.Instance is not { GameNetworkMode: GameNetworkMode.Online })
            return name;
        // The callback isn't called for a known name.
        if (profanityDictionary.TryGetValue(name, out var masked))
            return masked;
        check(profanitySystem, name, onStringChecked);
        return name;
    }

    async void check(IProfanitySystem_core filters, string name, Action<string>? onStringChecked)
    {
        var masked = (await filters.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, name)).Result;
        // The same name may be asked for again before its first check ends, so it can be stored
        // already.
        profanityDictionary.TryAdd(name, masked);
        onStringChecked?.Invoke(masked);
    }
}
