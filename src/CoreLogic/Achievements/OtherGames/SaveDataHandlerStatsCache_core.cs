/*
 * Holds changes that wait to be sent in a list and writes the whole list to a file after each Add
 * that brings something and after each Clear. The constructor starts from what an earlier run left
 * in that file. Get gives out a new list, so a sender can still go through it after Clear.
 */
using Movra.Logic;
using Movra.Platform;
using Movra.Saves.ObjectGraph;

namespace Movra.AchievementsAndStatistics;

/// <summary>Keeps them in a file as well, so that a crash loses none.</summary>
public sealed class SaveDataHandlerStatsCache_core : IStatsCache_core
{
    const string fileName = "statsCache";

    readonly IStatsConsolidator_core? _consolidator;
    readonly List<IStatChange_core> _changes;

    public SaveDataHandlerStatsCache_core(IStatsConsolidator_core? consolidator = null) => (_consolidator, _changes) = (consolidator, Load());

    static string FilePath => SaveDataHandler_core.GetPathForFile(fileName);

    public void Add(List<IStatChange_core>? changes)
    {
        if (changes is not { Count: > 0 })
            return;
        _changes.AddRange(changes);
        // Works in place on old and new changes together, so a new change can be merged with one
        // that already waits. It has to come before Save, or the file would hold the unmerged
        // list.
        _consolidator?.ConsolidateStats(_changes);
        Save();
    }

    public List<IStatChange_core> Get() => [.. _changes];

    public void Clear()
    {
        _changes.Clear();
        Save();
    }

    static List<IStatChange_core> Load()
    {
        // A file that can't be read counts as an empty cache, so that construction goes on; the
        // next save writes to the same path.
        try
        {
            return SaveDataHandler_core.DeserializeFromString<List<IStatChange_core>>(SaveDataHandler_core.LoadStringFromFile(FilePath)) ?? [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException or ObjectGraphException)
        {
            DevConsole.LogWarning($"Statistics that wait to be sent can't be read: {error.Message}");
            return [];
        }
    }

    void Save()
    {
        // A failed write is only logged: the list in memory stays as it is, and the next save
        // writes all of it again.
        try
        {
            SaveDataHandler_core.SaveStringToFile(SaveDataHandler_core.SerializeToString(_changes), FilePath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogWarning($"Statistics that wait to be sent can't be saved: {error.Message}");
        }
    }
}
