using System.Collections;
using Movra.Logic;
using Movra.Online;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>For consoles that lend more power while scenes change: it counts who needs it.</summary>
public class DefaultSwitchSceneManager_core(Component requester, LoadingSceneView_core loadingSceneView)
    : DefaultSceneManager_core(requester, loadingSceneView)
{
    int enabledBoostCount;

    public override IEnumerator LoadNewGame<T>(
        NewGameData_core newGameData, ISystemsProvider_core? provider, Action? onLoaded, bool tutorialGame) =>
        Boosted(base.LoadNewGame<T>(newGameData, provider, onLoaded, tutorialGame));

    public override IEnumerator LoadNextGame(ISystemsProvider_core? provider) => Boosted(base.LoadNextGame(provider));
    public override IEnumerator LoadAutoSaveGame(ISystemsProvider_core? provider) => Boosted(base.LoadAutoSaveGame(provider));
    public override IEnumerator LoadSavedGame(int slot, ISystemsProvider_core? provider) => Boosted(base.LoadSavedGame(slot, provider));
    public override IEnumerator LoadMultiplayerGame(ISystemsProvider_core? provider) => Boosted(base.LoadMultiplayerGame(provider));

    public override IEnumerator LoadGameplaySceneWithGameModel(GameModelBase_core? model, ISystemsProvider_core? provider) =>
        Boosted(base.LoadGameplaySceneWithGameModel(model, provider));

    public override IEnumerator LoadMainMenu(bool makeAutosave, ISystemsProvider_core? provider, int windowToOpen) =>
        Boosted(base.LoadMainMenu(makeAutosave, provider, windowToOpen));

    public override IEnumerator ReloadMainMenu(ISystemsProvider_core? provider) => Boosted(base.ReloadMainMenu(provider));

    public override IEnumerator ReloadGameplayScene(
        GameModelBase_core? model, ISystemsProvider_core? provider, bool multiplayerGame, bool withError) =>
        Boosted(base.ReloadGameplayScene(model, provider, multiplayerGame, withError: false));

    IEnumerator Boosted(IEnumerator flow)
    {
        DebugLogger_core.Log($"enabledBoostCount: {++enabledBoostCount}");
        // As a routine of its own, so that the power is given back even when the flow fails.
        yield return requester.Run(flow);
        DebugLogger_core.Log($"disableBoostCPU: {--enabledBoostCount}");
        enabledBoostCount = Math.Max(0, enabledBoostCount);
    }
}
