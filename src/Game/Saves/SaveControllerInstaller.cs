using Movra.Game.Support;
using Movra.Managers;
using Movra.Runtime;
using Movra.Saves;
using Movra.Saves.ObjectGraph;

namespace Movra.Game;

/// <summary>Gives a scene the game's save, and the way to send it to the makers.</summary>
public static class SaveControllerInstaller
{
    const string FileName = "save_0";

    public static void Install()
    {
        Services.Bind(CreateSaveManager());
        Services.BindLazy<ILogsSender_core>(() => LogSender.Instance);
        ObjectGraphFormat.Prepare();
    }

    public static ISingleSlotSavesManager CreateSaveManager() => CreateSaveManager(FileName);

    public static ISingleSlotSavesManager CreateSaveManager(string fileName) =>
        new SingleSlotSavesManager(fileName, new DefaultStringSaver(), new GraphSerializer());
}
