using Movra.Logic;
using Movra.Platform;

namespace Movra.Game.Rulebook;

public sealed class RulebookChapter
{
    [Saved] LocalizedString _titleKey = new("");
    [Saved] List<ContentEntity> _content = [];

    public string Title => _titleKey.ToString();

    /// <summary>A fresh copy of the list.</summary>
    public List<ContentEntity> Content => [.. _content];
}
