using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public record LanguageSpritePair(Language Language, Sprite Sprite);

/// <summary>Shows a picture with words in it in the language that holds when the object is made.</summary>
public class ChangeImageOnLanguage_core : Component
{
    public Sprite? defaultSprite;
    public List<LanguageSpritePair> languageSpritesPairs = [];
    public Image? image;

    protected override void OnCreated()
    {
        image ??= Owner.Get<Image>();
        var language = GlobalPrefs_core.Instance.Language;
        if (image != null)
            image.Sprite = languageSpritesPairs.Find(pair => pair.Language == language)?.Sprite ?? defaultSprite;
    }
}
