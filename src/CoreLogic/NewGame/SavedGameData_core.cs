/*
 * Holds what is known about one stored game: its file, dates, name, players and progress. Copies
 * get player objects of their own, and a slot counts as empty as long as it names no file.
 */
namespace Movra.Logic;

/// <summary>Describes one stored game.</summary>
public class SavedGameData_core
{
    /// <summary>The date of what hasn't happened yet.</summary>
    public const long Never = -1;

    /// <summary>Empty for an empty slot.</summary>
    public string? GameModelJsonFileName = "";
    public long LastSavedDate = Never;
    public long LastOpenedDate = Never;
    public string? SaveName = "";
    public List<NewPlayerData_core>? PlayersData = [];
    public int Round;
    public bool IsFinished;

    public SavedGameData_core() { }

    /// <summary>
    /// Round and IsFinished aren't parameters and start as 0 and false, so the caller sets them
    /// afterwards.
    /// </summary>
    public SavedGameData_core(
        string campaignModelJsonFileName, long lastOpenedDate, long lastSavedDate, string saveName, List<NewPlayerData_core>? playersData)
    {
        GameModelJsonFileName = campaignModelJsonFileName;
        LastOpenedDate = lastOpenedDate;
        LastSavedDate = lastSavedDate;
        SaveName = saveName;
        PlayersData = CopyPlayers(playersData);
    }

    /// <summary>
    /// A null source gives an empty slot whose dates are 0, not Never, and whose player list is
    /// null. A source with a null list gives an empty list instead, because CopyPlayers replaces
    /// null.
    /// </summary>
    public SavedGameData_core(SavedGameData_core? objToCopy)
    {
        GameModelJsonFileName = objToCopy?.GameModelJsonFileName;
        LastSavedDate = objToCopy?.LastSavedDate ?? 0;
        LastOpenedDate = objToCopy?.LastOpenedDate ?? 0;
        SaveName = objToCopy?.SaveName;
        PlayersData = objToCopy == null ? null : CopyPlayers(objToCopy.PlayersData);
        Round = objToCopy?.Round ?? 0;
        IsFinished = objToCopy?.IsFinished ?? false;
    }

    public bool IsEmpty => string.IsNullOrEmpty(GameModelJsonFileName);

    public virtual SavedGameData_core GetCopy() => new(this);

    /// <summary>A missing player becomes one without a name and type.</summary>
    static List<NewPlayerData_core> CopyPlayers(List<NewPlayerData_core>? players) =>
        [.. (players ?? []).Select(player => new NewPlayerData_core(player))];
}
