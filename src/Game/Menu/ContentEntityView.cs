/*
 * Builds one rulebook entry as a column of title, subtitle, picture, caption and text, and fills
 * it from a ContentEntity. Set can be called again on the same entry, since it switches each
 * optional part on or off according to the new content.
 */
using Movra.Game.Rulebook;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>One thing that the rulebook explains, with its picture.</summary>
public sealed class ContentEntityView : Component
{
    const float PictureHeight = 150;

    Label _title = null!, _subTitle = null!, _details = null!, _imageSubtitle = null!;
    Image _image = null!;

    public static ContentEntityView Build(SceneObject page)
    {
        var entry = Ui.Column(page, "Entry", spacing: 10, new Padding(0, 0, 0, 22));
        return entry.Add<ContentEntityView>(view =>
        {
            view._title = Ui.Heading(entry, "", 27);
            view._title.Colour = Colours.Light;
            view._subTitle = Ui.Heading(entry, "", 21);
            view._image = Ui.Picture(entry, "Rulebook/Round");
            view._imageSubtitle = Ui.Text(entry, "", 17, TextAlign.Centre);
            view._details = Ui.Text(entry, "", 20);
            view._details.Wrap = true;
        });
    }

    public void Set(ContentEntity entity) =>
        Set(entity.Title, entity.SubTitle, entity.Text, entity.Image, entity.ImageSubtitle, entity.ImageHeight);

    public void Set(Text title, Text subTitle, Text details, Sprite? image, Text imageSubtitle, float imageHeight)
    {
        Show(_title, title);
        Show(_subTitle, subTitle);
        // Unlike the headings and the caption, the details stay active even when they are empty.
        _details.Words = details;
        _image.Owner.SetActive(image != null);
        // A caption belongs to its picture: without an image its words are dropped and the label
        // is hidden.
        Show(_imageSubtitle, image == null ? "" : imageSubtitle);
        if (image == null)
            return;
        _image.Sprite = image;
        // A height of zero or less means that the entry names none, and 150 is used.
        _image.Owner.Sized(height: imageHeight > 0 ? imageHeight : PictureHeight);
    }

    static void Show(Label label, Text text)
    {
        label.Words = text;
        label.Owner.SetActive(!text.IsEmpty);
    }
}
