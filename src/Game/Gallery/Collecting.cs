using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Dice that are gathered by dragging one of them over the others.</summary>
static class Collecting
{
    const int Dice = 6;
    const float Size = 64, FlightTime = 0.5f;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Collecting", 780);
        var said = Ui.Text(window, "Drag a die over others, and let go.", align: TextAlign.Centre);
        var row = Ui.Row(window, spacing: 18);
        var dice = Enumerable.Range(0, Dice).Select(index => AddDie(row, AdventurerColours.Of(index))).ToArray();
        var (gathered, isBack) = (0, false);
        row.Add<DragAndCollectController_core>(it =>
        {
            it.OnObjectCollected += _ => gathered++;
            it.OnObjectsDropped += dropped =>
            {
                said.Text = dropped.Count == 1 ? "Only one." : $"{dropped.Count} at once.";
                foreach (var die in dropped)
                {
                    die.SetVisualRepresentationActive(false);
                    die.AnimateReturnFromMouseToOriginalPosition(FlightTime, () =>
                    {
                        die.SetVisualRepresentationActive(true);
                        isBack = true;
                    });
                }
            };
        });

        var pointer = new PointerEvent();
        Steps.On(stage)
            .Do("drag the first over two others", () =>
            {
                (gathered, isBack, pointer.Position) = (0, false, dice[0].Transform.ToScreen(0.5f, 0.5f));
                dice[0].OnBeginDrag(pointer);
                pointer.Position = dice[2].Transform.ToScreen(0.5f, 0.5f);
                dice[0].OnDrag(pointer);
                foreach (var die in dice[..3])
                    die.Owner.Get<DraggableUIElementCollectExtension_core>()!.OnPointerEnter(pointer);
            })
            .Until("they are in the hand", () => gathered == 2)
            .Do("let go", () => dice[0].OnEndDrag(pointer))
            .Until("they are back", () => isBack);
    }

    static DraggableUIElement_core AddDie(SceneObject row, Vector4 colour)
    {
        var place = Ui.Plate(row, "Frame").Owner.Sized(height: 100).Growing();
        var die = Ui.Sign(place, "Dice", colour);
        die.Rect.Place(0.5f, 0.5f, 0, 0, Size, Size);
        var draggable = place.Add<DraggableUIElement_core>(it =>
        {
            (it.visualRepresentation, it.scaleChangeMultiplier) = (die.Owner, 1.2f);
            it.objectToCloneForDragging = parent => DiceInHand.Build(parent, colour);
            it.OnDraggingStarted += (_, _) => it.SetVisualRepresentationActive(false);
        });
        place.Add<DraggableUIElementCollectExtension_core>(it => it.Draggable = draggable);
        return draggable;
    }

    /// <summary>One die, and how many there are.</summary>
    sealed class DiceInHand : Component, IDraggableUIElementView_core
    {
        Label _count = null!;

        public static SceneObject Build(SceneObject parent, Vector4 colour)
        {
            var die = Ui.Node(parent, "In the hand");
            die.Rect.Place(0, 0, 0, 0, Size, Size);
            Ui.Sign(die, "Dice", colour);
            var slip = Ui.Plate(die, "ButtonPaper", 8);
            slip.Rect.Place(1, 1, 0, 0, 32, 30);
            var count = Ui.Text(slip.Owner, "", new TextStyle { Size = 20, Bold = true, Alignment = TextAlign.Centre });
            count.Colour = Colours.Ink;
            slip.Owner.SetActive(false);
            die.Add<DiceInHand>(it => it._count = count);
            return die;
        }

        public void RefreshDraggable(int count)
        {
            _count.Text = $"{count}";
            _count.Owner.Parent!.SetActive(count > 1);
        }
    }
}
