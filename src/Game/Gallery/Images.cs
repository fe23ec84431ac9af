using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The ways to show a picture: stretched, framed, repeated, filled by a share.</summary>
static class Images
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Images", 840);
        var row = Ui.Row(window, spacing: 24);
        foreach (var fill in (FillKind[])[FillKind.Clockwise, FillKind.CounterClockwise, FillKind.FromBottom, FillKind.FromLeft])
        {
            var box = Ui.Node(row, fill.ToString()).Sized(height: 120).Growing();
            Ui.Sign(box, "Fire", Colours.QuietLine);
            var sign = Ui.Sign(box, "Fire", Colours.Amber);
            (sign.Mode, sign.Fill) = (ImageMode.Filled, fill);
            Tween.Value(0, 1, 3, share => sign.FillAmount = share, sign).Ease(Eases.InOutSine).Loop(backAndForth: true);
        }
        var plates = Ui.Row(window, spacing: 24);
        foreach (var name in (string[])["Panel", "Note", "FrameChosen", "ButtonOff"])
            Ui.Plate(plates, name).Owner.Sized(height: 90).Growing();

        var pictures = Ui.Row(window, spacing: 24);
        var tiles = Ui.Sign(pictures, "Defeated", Colours.PaperEdge);
        (tiles.Mode, tiles.PixelSize) = (ImageMode.Tiled, 0.2f);
        tiles.Owner.Sized(height: 110).Growing();
        var versions = Ui.Picture(pictures, "Location/DarkWoods").Owner.Sized(height: 110).Growing().Add<SpriteWithQualityVersions_core>(it =>
        {
            it.spriteName = "DarkWoods";
            it.SetVersions([new("", "", "Location", QualityType: 0), new("", "_Wide", "Location", QualityType: 1)]);
        });
        var missing = "Nothing/Here";
        Ui.Picture(pictures, missing).Owner.Sized(height: 110).Growing();
        Ui.CheckBox(window, "The better picture", changed: isOn => versions.LoadVersion(isOn ? 1 : 0));
    }
}
