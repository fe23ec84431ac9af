/*
 * Supplies the log-sending base class with saved games, as text or as models, by reading them
 * through the injected single-slot controller.
 */
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;
using Movra.Saves;

namespace Movra.Game.Support;

/// <summary>Knows where this game keeps its one save. It outlives the scenes, so that nothing is lost on its way.</summary>
public sealed class LogSender : LogsSender_core
{
    static LogSender? instance;

    [Inject] readonly ISingleSlotSavesManager saveController = null!;

    /// <summary>
    /// The object is made at first use; once Exists() no longer holds for the kept instance, the
    /// next access makes another.
    /// </summary>
    public static LogSender Instance => instance.Exists() ? instance : instance = Create();

    /// <summary>
    /// The slot number is ignored here and below, so any slot leads to the same save.
    /// </summary>
    protected override string GetLocalSavedGameModelStringFromFile(int slot) => saveController.LoadStringFromSave();
    protected override GameModelBase_core? GetLocalSavedGameModel(int slot) => saveController.LoadSave<GameModelBase_core>();
    protected override GameModelBase_core? GetLastLocalOrMultiSavedGameModel() => saveController.LoadSave<GameModelBase_core>();
    protected override string GetStringFromGameModel(GameModelBase_core model) => saveController.GetStringForSave(model);

    static LogSender Create()
    {
        var sender = new SceneObject("Log Sender");
        sender.Persist();
        return sender.Add<LogSender>();
    }
}
