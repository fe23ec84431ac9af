using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The picture and the name of an ability card, on a band of ink.</summary>
public sealed class AbilityCardHeaderView : Component
{
    public const float Height = 60;

    Image _band = null!, _image = null!;
    Label _nameLabel = null!;

    public bool IsExhausted
    {
        set
        {
            _band.Colour = value ? Colours.Off : Colours.Ink;
            _image.Colour = value ? AbilityCardSlotMainView.InTheDark : Colours.White;
            _nameLabel.Colour = value ? Colours.OffText : Colours.Light;
        }
    }

    /// <param name="margin">Left free at the end of the name.</param>
    public static AbilityCardHeaderView Build(SceneObject card, float width, float margin = 8)
    {
        const float pictureWidth = 72, gap = 12;
        var header = Ui.Node(card, "Header");
        return header.Add<AbilityCardHeaderView>(it =>
        {
            it._band = header.Add<Image>(band => band.CatchesPointer = false);
            it._image = Panels.Ability(header, 0, 0, pictureWidth, Height);
            it._nameLabel = Ui.Text(header, "", new TextStyle { Size = 24, Bold = true, Roughness = 0.4f }).Shrinking(14, wrap: true)
                .At(pictureWidth + gap, 0, width - pictureWidth - gap - margin, Height);
            it.IsExhausted = false;
        });
    }

    public void Initialize(AbilityCardVisualData visualData) => (_image.Sprite, _nameLabel.Words) = (visualData.Image, visualData.LocalizedTitle);
}
