using Movra.Logic;
using Movra.Online.Events;

namespace Movra.Online;

public enum ProfanityCheckMode_core { Invalid = 0, BaseFilterOnly = 1, PlatformFilterOnly = 2, AllFilters = 3 }

/// <summary>Masks what nobody should have to read in the texts of other players.</summary>
public interface IProfanitySystem_core
{
    IProfanityFilter_core? BaseProfanityFilter { get; }

    Task<ProfanityCheckResult_core> ReplaceProfanity(ProfanityCheckMode_core mode, string text);
    Task<ProfanityCheckListResult_core> ReplaceProfanity(ProfanityCheckMode_core mode, string[] texts);

    /// <summary>Goes through all of them and calls back a frame after the last.</summary>
    void ReplaceProfanity<T>(
        ProfanityCheckMode_core mode, List<T>? elements, OnProfanityElementListCheckFinishedDelegate_core<T>? onTaskFinished)
        where T : IProfanityElement_core;
}

public interface IProfanityFilter_core
{
    string Replace(string text, out bool anythingChanged);
    void SetLanguage(Language language);
}

/// <summary>Something with texts of another player in it.</summary>
public interface IProfanityElement_core
{
    bool ProfanityChecked { get; }

    /// <returns>Whether anything had to be masked.</returns>
    Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem);
}

public class ProfanityCheckResult_core(string text)
{
    public string Result = text;
    public bool AnythingReplaced;
}

public class ProfanityCheckListResult_core(string[] texts)
{
    public List<string> Result = [.. texts];
    public bool AnythingChanged;
}
