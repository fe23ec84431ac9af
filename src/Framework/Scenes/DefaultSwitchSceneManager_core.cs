/*
 * Wraps scene changes of its base class so that a count of those under way goes up before each and
 * down after it. The overrides hand the base's routine to Boosted, which runs it and logs the
 * count. As Boosted is an iterator, nothing is counted until the returned routine is run.
 */
using System.Collections;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>For consoles that lend more power while scenes change: it counts who needs it.</summary>
public class DefaultSwitchSceneManager_core(Component requester, LoadingSceneView_core loadingSceneView)
    : DefaultSceneManager_core(requester, loadingSceneView)
{
    /// <summary>
    /// Above 1 while one wrapped flow has begun before another has ended.
    /// </summary>
    int enabledBoostCount;

    public override IEnumerator LoadNewGame<T>(NewGameData_core newGameData, Action? onLoaded, bool tutorialGame) =>
        Boosted(base.LoadNewGame<T>(newGameData, onLoaded, tutorialGame));

    public override IEnumerator LoadNextGame() => Boosted(base.LoadNextGame());
    public override IEnumerator LoadAutoSaveGame() => Boosted(base.LoadAutoSaveGame());
    public override IEnumerator LoadSavedGame(int slot) => Boosted(base.LoadSavedGame(slot));
    public override IEnumerator LoadGameplaySceneWithGameModel(GameModelBase_core? model) =>
        Boosted(base.LoadGameplaySceneWithGameModel(model));

    public override IEnumerator LoadMainMenu(bool makeAutosave, int windowToOpen) => Boosted(base.LoadMainMenu(makeAutosave, windowToOpen));
    public override IEnumerator ReloadMainMenu() => Boosted(base.ReloadMainMenu());
    public override IEnumerator ReloadGameplayScene(GameModelBase_core? model) => Boosted(base.ReloadGameplayScene(model));

    IEnumerator Boosted(IEnumerator flow)
    {
        // Counted before the flow begins: two that overlap log 1 and 2, then 1 and 0 as they end.
        DebugLogger_core.Log($"enabledBoostCount: {++enabledBoostCount}");
        // As a routine of its own, so that the power is given back even when the flow fails.
        yield return requester.Run(flow);
        DebugLogger_core.Log($"disableBoostCPU: {--enabledBoostCount}");
        enabledBoostCount = Math.Max(0, enabledBoostCount);
    }
}
