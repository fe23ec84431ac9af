/*
 * Collects the parts of the room's save, joins them once the last gap is filled and gives the
 * unzipped text to the game model. RoomState keeps the zipped text, and GetRemoteSave unzips it on
 * each call. GameSaveReceivedAtLeastOnce is what the arrival in a room waits for.
 */
using Movra.Logic;
using Movra.Online.Events;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.V1.Room;

// The room's save. It comes in parts.
public abstract partial class RoomSystem_core
{
    const int MostSaveParts = 1000;

    /// <summary>
    /// Null while no save is being collected; a null slot is a part still to come.
    /// </summary>
    string?[]? saveParts;

    public event OnGameSaveReceivedEvent_core? OnGameSaveReceived;

    /// <summary>Also when the room said that it has none.</summary>
    public bool GameSaveReceivedAtLeastOnce { get; private set; }

    public bool IsSaveFilled() => RoomState is { save: not "" } && saveParts == null;

    public virtual string GetRemoteSave() => getSaveFromZippedString(RoomState?.save ?? "");

    public void UpdateGameSaveFromResponse(string convertedStateUTF8)
    {
        if (JsonConverter_core.DeserializeDirectly<GetGameSaveOpData_Response>(convertedStateUTF8) is not { } part)
            return;
        if (string.IsNullOrEmpty(part.save))
        {
            (saveParts, GameSaveReceivedAtLeastOnce) = (null, true);
            return;
        }
        // The first part fixes the count. With 3 parts, ids 0 to 2 fit in whatever order, a
        // repeated id overwrites its slot, and a part that claims 4 is refused without losing the
        // others.
        var count = saveParts?.Length ?? part.partsCount;
        if (part.partsCount != count || count is < 1 or > MostSaveParts || part.partId < 0 || part.partId >= count)
        {
            DebugLogger_core.LogError("Coś poszło nie tak podczas składania save'a z czesci. Nie zgadza sie liczba partow.");
            return;
        }
        saveParts ??= new string?[count];
        saveParts[part.partId] = part.save;
        if (saveParts.All(text => text != null))
            takeSave(string.Concat(saveParts));
    }

    void takeSave(string save)
    {
        RoomState!.save = save;
        saveParts = null;
        // Whatever was wrong with the game before is over.
        _enteringAgain?.Stop();
        // The model is built before the flag goes up, so whoever waits for the save finds the game
        // ready.
        gameplaySystem.OnlineGameModelManagerInternal.SetGameModelFromString(GetRemoteSave());
        GameSaveReceivedAtLeastOnce = true;
        invokeOnGameSaveReceived(save);
    }

    protected void invokeOnGameSaveReceived(string save) => OnGameSaveReceived?.Invoke(save);

    /// <returns>An empty text for what is no save: it comes from another player.</returns>
    protected static string getSaveFromZippedString(string zippedString)
    {
        if (zippedString == "")
            return "";
        try
        {
            return StringZipper_core.Unzip(Convert.FromBase64String(zippedString));
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            DebugLogger_core.LogError($"The save of the room is damaged: {error.Message}");
            return "";
        }
    }
}
