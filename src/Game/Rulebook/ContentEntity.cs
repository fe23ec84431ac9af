using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Rulebook;

/// <summary>One thing that the rulebook explains.</summary>
public sealed class ContentEntity
{
    [Saved] LocalizedString _titleKey = new("");
    [Saved] LocalizedString _subTitleKey = new("");
    [Saved] LocalizedString _textKey = new("");
    [Saved] string _image = "";
    [Saved] float _imageHeight = 0;
    [Saved] LocalizedString _imageSubtitle = new("");

    public Text Title => new(_titleKey);
    public Text SubTitle => new(_subTitleKey);
    public Text Text => new(_textKey);
    public Sprite? Image => _image.Length > 0 ? Sprites.Get(_image) : null;

    /// <summary>0 leaves the picture the height that the page gives it.</summary>
    public float ImageHeight => _imageHeight;

    public Text ImageSubtitle => new(_imageSubtitle);
}
