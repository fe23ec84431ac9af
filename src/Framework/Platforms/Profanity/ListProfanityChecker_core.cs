using System.Collections;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.OnlineMultiplayer;

/// <summary>Has the platform check the texts of whole lists, one text at a time, and tells when a list is done.</summary>
/// <param name="requester">Checks end with it.</param>
/// <param name="profanityDictionary">Spares the platform what it has seen.</param>
public sealed class ListProfanityChecker_core<T>(Component requester, ProfanityCheckedStringsDictionary_core? profanityDictionary)
    where T : IProfanityCheckedElement_core
{
    readonly Queue<QueueData> objectsQueue = [];
    bool checkRunning, isSingleCheckRunning;
    Routine? _check;

    public delegate void OnListCheckedDelegate(List<T> list, object? additionalData);

    /// <summary>Raised once for each list, in the order in which they came, also when a text could not be checked.</summary>
    public event OnListCheckedDelegate? OnListChecked;

    record QueueData(List<T> List, object? AdditionalDataToPass);

    record ProfanityCheckData(T Obj, int Index);

    /// <param name="additionalData">Comes back with the list.</param>
    public void Check(List<T>? list, object? additionalData = null)
    {
        if (list == null)
            return;
        if (!precheck(list))
        {
            OnListChecked?.Invoke(list, additionalData);
            return;
        }
        objectsQueue.Enqueue(new QueueData(list, additionalData));
        checkQueueIfNeeded();
    }

    /// <summary>Fills in what is known; false when that was all.</summary>
    bool precheck(List<T> list)
    {
        if (profanityDictionary == null)
            return true;
        foreach (var (record, index, text) in list.SelectMany(Unchecked))
            if (profanityDictionary.GetCheckedString(text, addToCheckIfNotExists: false) is { Length: > 0 } known)
                record.SetCheckedString(known, index);
        return list.Exists(record => !record.AreAllNamesChecked);
    }

    /// <summary>A requester that was hidden meanwhile has ended the check, which then goes on with the list where it stood.</summary>
    void checkQueueIfNeeded()
    {
        if (checkRunning && _check is not { Ended: true } || !requester.Exists())
            return;
        (checkRunning, _check) = (true, null);
        _check = requester.Run(proceedCheck());
    }

    IEnumerator proceedCheck()
    {
        while (objectsQueue.TryPeek(out var data))
        {
            foreach (var (record, index, text) in data.List.SelectMany(Unchecked))
            {
                isSingleCheckRunning = true;
                PlatformHelper_core.Instance.CurrentPlatform.ReplaceProfanity(
                    GlobalPrefs_core.Instance.Language, text, onStringCheckFinished, requester, new ProfanityCheckData(record, index));
                yield return Wait.While(() => isSingleCheckRunning);
            }
            objectsQueue.Dequeue();
            OnListChecked?.Invoke(data.List, data.AdditionalDataToPass);
        }
        checkRunning = false;
    }

    void onStringCheckFinished(bool success, string text, string result, int maskedWords, object? data)
    {
        if (success && data is ProfanityCheckData(var record, var index))
            record.SetCheckedString(result, index);
        isSingleCheckRunning = false;
    }

    /// <summary>A record that doesn't say of each text whether it is checked is left alone.</summary>
    static IEnumerable<(T Record, int Index, string Text)> Unchecked(T record)
    {
        if (record.AreAllNamesChecked)
            return [];
        var (texts, areChecked) = (record.GetStringsToCheck(), record.AreStringsChecked());
        return texts.Count != areChecked.Count ? [] : texts.Index().Where(text => !areChecked[text.Index]).Select(text => (record, text.Index, text.Item));
    }
}
