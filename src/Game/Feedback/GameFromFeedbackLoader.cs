using Movra.Game;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Saves;

/// <summary>Opens the game that was fetched last from a player's feedback.</summary>
public sealed class GameFromFeedbackLoader : Component
{
    public void OnLoadGame()
    {
        if (SavedGamesManager_core.Instance.GetLocalSavedGameModel(SavedGamesManager_core.FeedbackSaveSlotId) is not GameModel model)
            return;
        GameModelCreator.CacheGameModel(model);
        SceneHelper.LoadGameplayScene(unloadMenu: false);
    }
}
