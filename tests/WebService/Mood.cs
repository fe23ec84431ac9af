namespace Movra.Tests;

/// <summary>How a server treats those who ask.</summary>
public enum Mood
{
    Well,

    /// <summary>Takes every request and never answers.</summary>
    Hanging,

    /// <summary>Answers each with an error of its own.</summary>
    Broken,

    /// <summary>Answers with what is no answer.</summary>
    Confused,

    /// <summary>Sends whoever asks on to a file of their own machine.</summary>
    Astray,

    /// <summary>Answers with a megabyte of blanks.</summary>
    Wordy,

    /// <summary>Names addresses that lead to files, programs and other folders.</summary>
    Hostile,
}
