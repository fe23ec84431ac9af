using Movra.Platform;

namespace Movra.Game.Rulebook;

/// <summary>The whole rulebook, read from "Game Data/Rulebook".</summary>
public sealed class RulebookChapterSet
{
    [Saved] List<RulebookChapter> _set = [];

    /// <summary>A fresh copy of the list.</summary>
    public List<RulebookChapter> GetListCopyOfSet => [.. _set];
}
