using Movra.Logic;
using Movra.Saves;

namespace Movra.Game;

/// <summary>The last save, which was made when a night, a camp or a watch began.</summary>
public static class LastPhase
{
    /// <summary>
    /// Lets the game at the table go on from there; false when it has no save that can be opened. On a full disk the save may still be that
    /// of an earlier game.
    /// </summary>
    public static bool Open(ISingleSlotSavesManager saveManager)
    {
        if (saveManager.LoadSave<GameModel>() is not { } model || model.TimeSeed != (GameModelBase_core.Instance as GameModel)?.TimeSeed)
            return false;
        model.InitializeAfterLoadFromSave();
        GameModelCreator.CacheGameModel(model);
        SceneHelper.ReLoadGameplayScene();
        return true;
    }

    /// <summary>The tutorial is never saved.</summary>
    public static bool BeginTutorial()
    {
        GameModelCreator.CacheDataCollection(GameData.Tutorial);
        SceneHelper.ReLoadGameplayScene();
        return true;
    }
}
