using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>A place in the party. A press empties it.</summary>
public sealed class SelectedAdventurerCard : Component
{
    Image _adventurerIcon = null!, _frame = null!, _cross = null!;
    Button _button = null!;

    public event Action<SelectedAdventurerCard>? OnClick;

    public AdventurerVisualData? AdventurerVisualData { get; private set; }
    public bool IsAdventurerSet => AdventurerVisualData != null;

    /// <summary>Whether it is the place that is filled next.</summary>
    public bool IsNext { set => _frame.Sprite = Sprites.Get(value ? "UI/FrameChosen" : "UI/Frame"); }

    public static SelectedAdventurerCard Build(SceneObject parent, float x, float y, float width, float height)
    {
        var place = Ui.Node(parent, "Place").At(x, y, width, height);
        var card = place.Add<SelectedAdventurerCard>();
        card._adventurerIcon = Ui.Picture(place, "Adventurer/RandomHorizontal", keepAspect: false);
        card._adventurerIcon.Rect.Fill(3, 3, 3, 3);
        card._adventurerIcon.CatchesPointer = true;
        card._frame = Ui.Plate(place, "Frame", 10);
        card._frame.Rect.Fill(-3, -3, -3, -3);
        card._frame.CatchesPointer = false;
        card._cross = Ui.Sign(place, "Close", Colours.Light).At(width - 40, 12, 26, 26);
        var frameOfFocus = Ui.Plate(place, "FrameFocus", 10);
        frameOfFocus.Rect.Fill(-3, -3, -3, -3);
        frameOfFocus.CatchesPointer = false;
        card._button = place.Add<Button>(button =>
        {
            button.Transition = Transition.None;
            button.Look = (_, focused) =>
            {
                card._adventurerIcon.Colour = Colours.White.Dark(focused && card.IsAdventurerSet ? 0.75f : 1);
                card._cross.Colour = focused ? Colours.Amber : Colours.Light;
                frameOfFocus.Owner.SetActive(focused);
            };
        });
        card._button.Clicked.Bind(() => card.OnClick?.Invoke(card));
        card.SetAdventurer(null);
        return card;
    }

    /// <summary>The portrait comes from the card on which it was chosen.</summary>
    public void ArriveFrom(AdventurerCardToSelectView card) =>
        _adventurerIcon.Rect.GlideFrom(
            (Rect.ToLocal(card.Rect.ToWorld(0.5f, 0.5f)) - Rect.ToLocal(Rect.ToWorld(0.5f, 0.5f))).AsVector2(), duration: 0.25f);

    public void SetAdventurer(AdventurerVisualData? data)
    {
        AdventurerVisualData = data;
        _adventurerIcon.Sprite = data?.ImageHorizontal ?? Sprites.Get("Adventurer/RandomHorizontal");
        _cross.Owner.SetActive(data != null);
        _button.Interactable = data != null;
    }
}
