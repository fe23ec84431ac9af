using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class MapView
{
    /// <summary>The ink below the picture, from the lower edge of the window.</summary>
    const float BandHeight = 215, Hidden = 60, Margin = 48;

    public static MapView Build(SceneObject parent) => Builders.Build(() =>
    {
        var map = Ui.Node(parent, "Map");
        return map.Add<MapView>(it =>
        {
            (it._blackBackgroundView, it._blackBackgroundCanvasGroup) = FullScreenBackground.AddDark(map);
            (it._mainView, it._mainViewCanvasGroup) = FullScreenBackground.AddView(map);
            // The ground of the picture stands on the ink.
            var landscape = Ui.Node(it._mainView, "Landscape");
            landscape.Rect.Fill(0, BandHeight - Hidden, 0, 0);
            it._locationImage = FullScreenBackground.AddPicture(landscape);
            it.AddTexts(AddBand(it._mainView));
        });
    });

    static SceneObject AddBand(SceneObject view)
    {
        const float edge = 60;
        var band = Ui.Picture(view, "Gameplay/NameStrip", keepAspect: false);
        (band.Mode, band.PixelSize, band.Border) = (ImageMode.Sliced, 1 / 1.5f, new Padding(0, 0, edge, 0));
        band.Rect.Fill(0, 0, 1, 0, -10, -20, -10, -BandHeight - 20);
        var texts = Ui.Node(view, "Texts");
        texts.Rect.Fill(0, 0, 1, 0, 0, 0, 0, -BandHeight);
        return texts;
    }

    void AddTexts(SceneObject band)
    {
        _titleLabel = Ui.Heading(band, "", 28);
        _titleLabel.Colour = Colours.Amber;
        _titleLabel.Rect.Fill(0, 1, 1, 1, Margin, -40, 400, 4);
        _nameLabel = Ui.Text(band, "", new TextStyle { Size = 60, Bold = true, Roughness = 1 }).Shrinking(30);
        _nameLabel.Rect.Fill(0, 1, 1, 1, Margin, -102, 300, 36);
        _detailsLabel = Ui.Text(band, "", 22);
        _detailsLabel.Rect.Fill(0, 1, 1, 1, Margin, -136, 300, 104);
        (_, _creatureCountLabel) = AddSlip("Creature", -24, Texts.Game.CreaturesCount, Texts.Locations.Creatures_Hint);
        (_firewoodModifierView, _firewoodModifierLabel) = AddSlip("Fire", -160, Texts.Game.FireLevel, Texts.Locations.Firewood_Hint);

        (SceneObject, Label) AddSlip(string sign, float x, Text name, Text meaning)
        {
            var label = Ui.Picture(band, "Gameplay/LocationLabel");
            label.CatchesPointer = true;
            var slip = label.Owner;
            TextTooltipTrigger.Build(slip, meaning);
            slip.Rect.Place(1, 1, x, -20, 124, 68);
            Ui.Sign(slip, sign, Colours.Ink).Rect.Place(0, 0.5f, 14, 0, 42, 42);
            var number = Ui.Text(slip, "", new TextStyle { Size = 38, Bold = true, Alignment = TextAlign.Centre });
            number.Colour = Colours.Ink;
            number.Rect.Fill(58, 0, 8, 0);
            Ui.Text(slip, name, 18, TextAlign.Centre).Shrinking(13).Rect.Fill(0, 0, 1, 0, 0, -30, 0, 4);
            return (slip, number);
        }
    }
}
