/*
 * Fills a horizontal picker with the first seven location cards and names the one that becomes
 * current. The scripted steps move to the last card and back to the first, each time waiting for
 * the picker to snap.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A row of cards to swipe through.</summary>
static class Pickers
{
    const float CardWidth = 200;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Picker", 860);
        var said = Ui.Text(window, "Swipe, turn the wheel, or push to the side.", align: TextAlign.Centre);
        var picker = HorizontalPicker.Build(window, height: CardWidth * 1.45f, spacing: 26);
        picker.Owner.Add<SelectableHorizontalPicker>();
        var places = GameData.Regular.LocationCardDataSet.Set.Take(7).Select(CardFace.Location.Of).ToArray();
        foreach (var place in places)
            picker.AddElement(BuildCard(stage, place));
        // Stands before the handler is bound, so that this first switch leaves the hint in the
        // text.
        picker.SwitchPickerToElement(2, animated: false);
        // The id serves as an index into places, so the cards must be added in the order of that
        // array.
        picker.OnCurrentElementChanged += id => said.Text = $"{places[id].Name}.";

        Steps.On(stage)
            .Do("the last place", () => picker.SwitchPickerToElement(places.Length - 1, animated: true))
            .Until("it stands in the middle", () => picker.state == PickerState.Snaped)
            .Do("back to the first", () => picker.SwitchPickerToElement(0, animated: true))
            .Until("that one does", () => picker.state == PickerState.Snaped && picker.GetClosestPage() == 0);
    }

    /// <summary>
    /// The card is built at its full size and scaled down inside an outer node, which has the size
    /// that is seen: 200 wide, with the height in the card's own proportion. The outer one is
    /// returned, so the picker works with the small size and not with the unscaled one.
    /// </summary>
    static RectTransform BuildCard(SceneObject stage, CardFace.Location location)
    {
        var place = Ui.Node(stage, $"{location.Name}");
        place.Rect.Place(0.5f, 0.5f, 0, 0, CardWidth, CardWidth * CardFace.Size.Y / CardFace.Size.X);
        var card = Ui.Node(place, "Card");
        card.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        card.Transform.LocalScale = new Vector3(CardWidth / CardFace.Size.X);
        CardFace.AddLocation(card, location);
        return place.Rect;
    }
}
