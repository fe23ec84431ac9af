/*
 * Runs a platform's text checks away from the frame loop and hands the answers to callbacks. Both
 * public methods wrap their abstract counterpart in Check, a routine that runs on the requester,
 * starts a pool task, waits for it and then reports. A platform only supplies the two abstract
 * methods, which may block, since no frame waits for them.
 */
using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

// Words are checked on other threads, one at a time; the answers come back between frames.
public abstract partial class PlatformHelperBase_core
{
    /// <summary>
    /// Held for the whole of a check, so an override needn't cope with two calls at once on the
    /// same helper.
    /// </summary>
    readonly Lock latch = new();

    public delegate void IsWordLegalProfanityWiseResultRecivedEventHandler(bool success, string word, bool isLegal, object? callerData);
    public delegate void ReplaceProfanityResultRecivedEventHandler(bool success, string text, string result, int maskedWords, object? callerData);

    /// <param name="requester">The check ends with it; without one nothing happens.</param>
    public void IsWordLegalProfanityWise(
        Language language, string word, IsWordLegalProfanityWiseResultRecivedEventHandler? onResult, Component? requester, object? callerData = null) =>
        requester?.Run(Check(
            () => isWordLegalProfanityWise(language, word), (Success: false, IsLegal: false),
            answer => onResult?.Invoke(answer.Success, word, answer.IsLegal, callerData)));

    /// <inheritdoc cref="IsWordLegalProfanityWise"/>
    public Routine? ReplaceProfanity(
        Language language, string text, ReplaceProfanityResultRecivedEventHandler? onResult, Component? requester, object? callerData = null) =>
        requester?.Run(Check(
            () => replaceProfanity(language, text), (Success: false, Text: text, MaskedWords: 0),
            answer => onResult?.Invoke(answer.Success, text, answer.Text, answer.MaskedWords, callerData)));

    /// <summary>
    /// Runs on a pool thread, so an override mustn't rely on being between frames. An exception
    /// thrown here reaches the caller as Success false.
    /// </summary>
    protected abstract (bool Success, bool IsLegal) isWordLegalProfanityWise(Language language, string word);

    protected abstract (bool Success, string Text, int MaskedWords) replaceProfanity(Language language, string text);

    /// <param name="failure">The answer when the platform fails.</param>
    IEnumerator Check<T>(Func<T> check, T failure, Action<T> onResult)
    {
        var work = Task.Run(() =>
        {
            lock (latch)
                return check();
        });
        yield return work;
        // The task wraps what the check threw in an AggregateException, so the useful message is
        // the inner one.
        if (!work.IsCompletedSuccessfully)
            DebugLogger_core.LogWarning($"The platform could not check a text: {work.Exception?.InnerException?.Message}");
        // Result is read only after success, since it would throw again otherwise. For a
        // replacement the failure answer holds the text unchanged and 0 masked words.
        onResult(work.IsCompletedSuccessfully ? work.Result : failure);
    }
}
