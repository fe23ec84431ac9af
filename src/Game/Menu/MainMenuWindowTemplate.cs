using System.Collections;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>A window of the menu; some also open over the board.</summary>
public abstract class MainMenuWindowTemplate : Component
{
    const float FadeDuration = 0.2f;

    protected IReadOnlyDictionary<string, object>? showParameters;

    protected virtual void ShowStart(float duration) { }

    /// <summary>A routine that opens the window.</summary>
    public static IEnumerator ShowWindow(MainMenuWindowTemplate? window, IReadOnlyDictionary<string, object>? showParameters)
    {
        if (!window.Exists())
            yield break;
        window.showParameters = showParameters;
        window.Owner.SetActive(true);
        var group = window.Owner.GetOrAdd<CanvasGroup>();
        (group.Interactable, group.BlocksPointer) = (true, true);
        window.ShowStart(FadeDuration);
        yield return Tween.Value(0, 1, FadeDuration, alpha => group.Alpha = alpha, group).Ease(Eases.Linear);
    }
}
