namespace Movra.Saves;

/// <summary>One game in progress, kept in one file.</summary>
public interface ISingleSlotSavesManager
{
    bool SaveExists();

    /// <summary>Whether a save was there and is gone.</summary>
    bool DeleteSave();

    /// <summary>The saved game, or nothing: <see cref="LastProblem"/> then tells a missing save from one that can't be opened.</summary>
    T? LoadSave<T>();

    string LoadStringFromSave();

    void MakeSave<T>(T data);

    string GetStringForSave<T>(T data);

    /// <summary>What kept the last <see cref="LoadSave{T}"/> from giving a game.</summary>
    SaveProblem LastProblem { get; }
}
