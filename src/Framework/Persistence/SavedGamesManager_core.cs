/*
 * Keeps a record for each saved game and answers which slot is newest, oldest or free. Instance
 * gives the shared manager, either handed in through Use or created by name from the main
 * assembly, and its subclass loads and stores both records and files. Until the subclass has
 * loaded the local records, the slot searches give NoSlot. The online record is loaded on demand,
 * before it is compared or filled.
 */
using Movra.Logic;

namespace Movra.Managers;

/// <summary>Numbered slots for local games and one for an online game. How they are stored is the game's own matter.</summary>
public abstract partial class SavedGamesManager_core
{
    /// <summary>
    /// Too large to be an index into the records, so it can't collide with a real slot.
    /// </summary>
    public const int FeedbackSaveSlotId = int.MaxValue;

    internal const int NoSlot = -1;
    const string subclassName = "Movra.Managers.SavedGamesManager";
    const string saveFileFormat = "SAVE_{0}.gam";
    const string multiKey = "MULTI";
    internal const string feedbackSaveFileName = "FEEDBACKSAVE.gam";

    static SavedGamesManager_core? instance;

    protected SavedGameData_core? multiplayerGameData;

    /// <summary>For a game whose own manager stands in another module.</summary>
    public static void Use(SavedGamesManager_core manager) => instance = manager;

    /// <summary>
    /// TRUE is 0 and so the default value of the type; the two properties below need their explicit
    /// FALSE.
    /// </summary>
    public enum IsSaveInitialized { TRUE = 0, FALSE = 1 }

    public static SavedGamesManager_core Instance => instance ??=
        (SavedGamesManager_core)AssemblyManager_core.GetMainAssembly().CreateInstance(subclassName)!;

    public IsSaveInitialized localGamesInitialized { get; protected set; } = IsSaveInitialized.FALSE;
    /// <summary>
    /// loadMultiplayerSavedData has to set this to TRUE, or the online record is loaded again at
    /// each request.
    /// </summary>
    public IsSaveInitialized multiGamesInitialized { get; protected set; } = IsSaveInitialized.FALSE;

    /// <summary>One record for each local slot, once the game has loaded them.</summary>
    public SavedGameData_core?[]? savedLocalGamesData { get; protected set; }

    /// <summary>The slot of the game in play, -1 for none.</summary>
    public int CurrentOpenedGameId { get; private set; }

    public abstract int MaxSavedGamesCount { get; }

    /// <summary>
    /// A slot outside the records is ignored, and so is NoSlot: to clear the value, call
    /// ResetCurrentOpenedId.
    /// </summary>
    public void SetCurrendOpenedId(int slot)
    {
        if (IsLoaded(slot))
            CurrentOpenedGameId = slot;
    }

    public void ResetCurrentOpenedId() => CurrentOpenedGameId = NoSlot;

    /// <summary>
    /// Pads to two digits: slot 3 gives SAVE_03.gam and slot 12 gives SAVE_12.gam.
    /// </summary>
    public static string GetLocalSavedGameFileName(int slot) => string.Format(saveFileFormat, slot.ToString("00"));

    public int GetLastLocalSavedGameSlotId()
    {
        // Find takes the smallest order, so the date is negated to get the newest. Dates 100, 300
        // and 200 become -100, -300 and -200, and slot 1 wins.
        var slot = Find(data => data.LastSavedDate > 0, data => -data.LastSavedDate);
        DebugLogger_core.Log($"last save index: {slot}");
        return slot;
    }

    public int GetOldestLocalSlotId() => Find(_ => true, data => data.LastSavedDate);

    /// <summary>
    /// FindIndex gives -1 when nothing matches, the same value as NoSlot.
    /// </summary>
    public int GetFreeLocalSlotId() =>
        savedLocalGamesData == null ? NoSlot : Array.FindIndex(savedLocalGamesData, data => data == null || data.IsEmpty);

    public int GetIdOfLocalFile(string fileName) => savedLocalGamesData == null || string.IsNullOrEmpty(fileName)
        ? NoSlot
        : Array.FindIndex(savedLocalGamesData, data => data?.GameModelJsonFileName == fileName);

    public bool IsAnyLocalGameSaved() => GetOldestLocalSlotId() != NoSlot;

    public bool IsAnyLocalGameToContinue() => GetLastLocalSavedGameData() is { IsEmpty: false };

    public bool IsAnyLocalGameFinished() => GetLastLocalSavedGameData() is { IsEmpty: false, IsFinished: true };

    /// <summary>
    /// Leaves the test of IsEmpty to its callers. Null when no record has a date above zero.
    /// </summary>
    public SavedGameData_core? GetLastLocalSavedGameData() =>
        savedLocalGamesData?.OfType<SavedGameData_core>().Where(data => data.LastSavedDate > 0).MaxBy(data => data.LastSavedDate);

    public SavedGameData_core? GetLastLocalOrMultiSavedGameData()
    {
        LoadMultiplayerDataIfNeeded();
        var local = GetLastLocalSavedGameData();
        // The online game must be strictly newer; at equal dates the local one is returned.
        // Without an online record the comparison with null is false, which also leads to the
        // local one.
        return multiplayerGameData?.LastSavedDate > (local?.LastSavedDate ?? 0) ? multiplayerGameData : local;
    }

    /// <summary>Empties the slot of a file. The file itself stays.</summary>
    public bool DeleteLocalSavedGame(string fileName)
    {
        var slot = GetIdOfLocalFile(fileName);
        if (slot == NoSlot)
            return false;
        savedLocalGamesData![slot] = createNewSavedGameData();
        saveLocalSavedGamesData();
        return true;
    }

    protected abstract void saveLocalSavedGamesData();
    protected abstract void saveMultiSavedGameData();
    protected abstract void loadLocalSavedData();
    protected abstract void loadMultiplayerSavedData();
    public abstract GameModelBase_core? GetGameModelFromString(string text);
    /// <summary>
    /// Also called on a worker thread during an asynchronous save, so an implementation mustn't
    /// depend on the main thread.
    /// </summary>
    public abstract string GetStringFromGameModel(GameModelBase_core model);
    /// <summary>
    /// May put another record into data; the callers store and use what comes back.
    /// </summary>
    protected abstract void fillSavedGameDataForModel(GameModelBase_core model, ref SavedGameData_core data);
    protected abstract SavedGameData_core createNewSavedGameData();
    protected abstract void saveGameModelToFile(GameModelBase_core model, string path);
    protected abstract void saveGameModelStringToFile(string text, string path);
    protected abstract GameModelBase_core? loadSavedGameModelFromFile(string path);
    protected abstract string loadGameModelStringFromFile(string path);

    /// <summary>
    /// Without records the length is null and the comparison false, so true also proves that
    /// savedLocalGamesData isn't null.
    /// </summary>
    bool IsLoaded(int slot) => slot >= 0 && slot < savedLocalGamesData?.Length;

    void LoadMultiplayerDataIfNeeded()
    {
        if (multiGamesInitialized == IsSaveInitialized.FALSE)
            loadMultiplayerSavedData();
    }

    /// <summary>The filled slot that comes first in an order, the lowest among equals.</summary>
    int Find(Func<SavedGameData_core, bool> isWanted, Func<SavedGameData_core, long> order)
    {
        var found = NoSlot;
        for (var slot = 0; slot < savedLocalGamesData?.Length; slot++)
            if (savedLocalGamesData[slot] is { IsEmpty: false } data && isWanted(data) &&
                (found == NoSlot || order(data) < order(savedLocalGamesData[found]!)))
                found = slot;
        return found;
    }
}
