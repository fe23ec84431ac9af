namespace Movra.Saves;

public enum SaveProblem
{
    None,

    /// <summary>The file is cut off, altered or no save at all. It has been set aside under another name.</summary>
    Damaged,

    /// <summary>The save comes from another version of the game. It has been set aside under another name.</summary>
    OtherVersion,

    /// <summary>The system doesn't let the file be read; it is still in its place.</summary>
    NotReadable,
}
