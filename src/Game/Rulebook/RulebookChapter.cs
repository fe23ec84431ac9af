using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Rulebook;

public sealed class RulebookChapter
{
    [Saved] LocalizedString _titleKey = new("");
    [Saved] List<ContentEntity> _content = [];

    public Text Title => new(_titleKey);

    /// <summary>A fresh copy of the list.</summary>
    public List<ContentEntity> Content => [.. _content];
}
