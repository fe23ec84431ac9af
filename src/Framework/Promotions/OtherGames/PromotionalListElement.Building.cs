/*
 * Puts a card together from scene objects: the picture with a tag on it, a row with icon and
 * title, and a row with price and button. Their texts stay empty or provisional until Setup fills
 * them. The finished parts are handed over while the component is added, because its OnCreated
 * connects to them.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public partial class PromotionalListElement
{
    /// <summary>
    /// The picture is (270 - 2 * 6) * 4 / 3 = 344 high, so a card measures 442; its lower row ends
    /// at 344 + 48 + 40 = 432.
    /// </summary>
    public const float Width = 270, Height = PictureHeight + 98;
    const float Edge = 6, PictureHeight = (Width - 2 * Edge) * 4 / 3;

    /// <param name="plates">Of the button that leads to the game.</param>
    public static PromotionalListElement Build(SceneObject parent, Func<PlateSet> plates)
    {
        var card = Ui.Node(parent, "Game").OnPlate("Panel");
        card.Rect.Place(0.5f, 0.5f, 0, 0, Width, Height);
        var picture = Ui.Node(card, "Picture").At(Edge, Edge, Width - 2 * Edge, PictureHeight);
        var tag = Ui.Plate(card, "Note").Owner.At(Edge + 6, Edge + 6, 84, 40);
        var label = MenuLook.Bold(tag, "", 18, TextAlign.Centre);
        label.Colour = Colours.Ink;
        label.Owner.Add<Localize>();

        var title = Ui.Row(card, "Title", spacing: 8).At(12, PictureHeight + 10, Width - 24, 34);
        title.Get<HorizontalGroup>()!.Alignment = new(0.5f);
        var icon = Ui.Node(title, "Icon").Sized(30, 30);
        var name = MenuLook.Bold(title, "", 22);

        var row = Ui.Row(card, "Way", spacing: 10).At(12, PictureHeight + 48, Width - 24, 40);
        var price = MenuLook.Bold(row, "", 20);
        var open = Ui.Button(row, "-", null, plates, height: 40);
        open.Owner.Growing();
        return card.Add<PromotionalListElement>(it =>
        {
            (it.gameTitleLabel, it.priceLabel, it.saleLabel, it.openURLButton) = (name, price, tag, open);
            it.openURLButtonTitleLocalization = open.Owner.GetInChildren<Label>(inactive: true)!.Owner.Add<Localize>();
            // Agrees with a card that has no picture yet, so the first change of alpha, and with
            // it the first event, comes with the picture.
            it.canvasGroup = card.Add<CanvasGroup>(group => group.Alpha = 0);
            it.cardButton = card.Add<Button>(button => button.Transition = Transition.None);
            (it.mainImage, it.iconImage) = (AddDownload(picture), AddDownload(icon));
            // The row of cards has the focus, and confirming it presses the button of the middle one.
            card.Add<PassedOver>();
            open.Owner.Add<PassedOver>();
        });

        static DownloadImageFromURL AddDownload(SceneObject place)
        {
            // The Image has to be there before the downloader is used, which takes it from the
            // same object. It lets the pointer through to the card's button.
            place.Add<Image>(image => (image.KeepAspect, image.CatchesPointer, image.Colour) = (true, false, Colours.Clear));
            return place.Add<DownloadImageFromURL>();
        }
    }
}
