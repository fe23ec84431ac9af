/*
 * Runs texts through one or both filters on pool threads, each filter working on what the one
 * before has left. The overload for one text wraps the one for arrays. The generic overload walks
 * through a list of elements in a routine, hands this system to each of them, and reports to a
 * delegate at the end.
 */
using System.Collections;
using Movra.Logic;
using Movra.Online.Events;
using Movra.Runtime;

namespace Movra.Online.Nakama;

/// <summary>Masks words beside the frames, with the game's own filter and with that of the platform, if there is one.</summary>
public class DefaultProfanitySystem_core(IProfanityFilter_core? baseFilter, IProfanityFilter_core? platformFilter) : IProfanitySystem_core
{
    public IProfanityFilter_core? BaseProfanityFilter => baseFilter;
    public IProfanityFilter_core? PlatformProfanityFilter => platformFilter;

    public async Task<ProfanityCheckResult_core> ReplaceProfanity(ProfanityCheckMode_core mode, string text)
    {
        var checkedTexts = await ReplaceProfanity(mode, [text]);
        return new ProfanityCheckResult_core(checkedTexts.Result[0]) { AnythingReplaced = checkedTexts.AnythingChanged };
    }

    public async Task<ProfanityCheckListResult_core> ReplaceProfanity(ProfanityCheckMode_core mode, string[] texts)
    {
        // The game's own filter comes first, so the platform's sees text that is already masked.
        // An unknown mode throws into the returned task.
        IProfanityFilter_core?[] filters = mode switch
        {
            ProfanityCheckMode_core.BaseFilterOnly => [baseFilter],
            ProfanityCheckMode_core.PlatformFilterOnly => [platformFilter],
            ProfanityCheckMode_core.AllFilters => [baseFilter, platformFilter],
            _ => throw new ArgumentOutOfRangeException(nameof(mode)),
        };
        var answer = new ProfanityCheckListResult_core(texts);
        // A filter that is null drops out here; without any, the texts pass through unmasked.
        foreach (var filter in filters.OfType<IProfanityFilter_core>())
        {
            filter.SetLanguage(GlobalPrefs_core.Instance.Language);
            await Task.Run(() => replace(filter, answer));
        }
        return answer;
    }

    public void ReplaceProfanity<T>(
        ProfanityCheckMode_core mode, List<T>? elements, OnProfanityElementListCheckFinishedDelegate_core<T>? onTaskFinished)
        where T : IProfanityElement_core
    {
        Routines.Run(Steps());

        IEnumerator Steps()
        {
            var anythingReplaced = false;
            // The copy lets the list change between steps without breaking the loop.
            foreach (var element in elements?.ToList() ?? [])
            {
                var check = element.ReplaceProfanity(mode, this);
                yield return check;
                // GetResult throws the check's own exception, which ends the routine before the
                // delegate is called.
                anythingReplaced |= check.GetAwaiter().GetResult();
            }
            // Even a null or empty list passes one yield before the delegate is called.
            yield return null;
            onTaskFinished?.Invoke(elements, anythingReplaced);
        }
    }

    static void replace(IProfanityFilter_core filter, ProfanityCheckListResult_core answer)
    {
        for (var i = 0; i < answer.Result.Count; i++)
        {
            answer.Result[i] = filter.Replace(answer.Result[i], out var isChanged);
            answer.AnythingChanged |= isChanged;
        }
    }
}
