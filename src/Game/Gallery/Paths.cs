/*
 * Draws a path through five dice on a table and sends a sixth along it in an endless loop.
 * Dragging a die goes through the Table component, which moves it in the table's plane. The walker
 * asks the path for its points anew at each step, so it follows a bend or a change between smooth
 * and straight at once.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Path;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A way through dice. Whoever drags one of them bends it, and another die goes along.</summary>
static class Paths
{
    const float TimeOfTheWay = 6;

    static readonly Vector2[] Places = [new(-2.6f, -1), new(-1.4f, 1.1f), new(0.4f, -0.6f), new(1.8f, 1.2f), new(3.4f, -0.8f)];

    public static void Build(SceneObject stage)
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new Vector3(-0.5f, 0, -7);
        Material.Common["fire"] = new Vector4(-3, 2, -4, 9);
        var hint = Ui.Text(stage, "Drag the dice.", align: TextAlign.Centre);
        var table = new SceneObject("Table");
        // The dice are added in the order of Places, so the table's child 1 is the die that began
        // at Places[1]; the scripted steps rely on this.
        foreach (var (index, place) in Places.Index())
            AddDie(table, index).Transform.Position = new Vector3(place, 0);
        var path = table.Add<MovraPath_core>(it => it.isDrawn = true);
        table.Add<Table>(it => it.Said = hint);

        var walker = AddDie(new SceneObject("Walker"), Places.Length).Transform;
        // The share runs from 0 to 1 and becomes an index from 0 to 99: a half gives (int)49.5 =
        // 49. Multiplying by 100 would step past the last of the hundred points at the end.
        Tween.Play(TimeOfTheWay, share => walker.Position = path.GeneratePath(100)[(int)(share * 99)], walker.Owner).Ease(Eases.Linear).Loop();

        hint.Rect.Fill(0, 0, 1, 0, 0, 70, 0, -110);
        var buttons = Ui.Row(stage, "Buttons", spacing: 12, new Padding(16)).OnPlate("Panel").Fitted();
        buttons.Rect.Place(0.5f, 1, 0, -12, 0, 0);
        Ui.Button(buttons, "Smooth", () => path.pathType = PathType.CatmullRom);
        var straight = Ui.Button(buttons, "Straight", () => path.pathType = PathType.Linear);

        // The second die goes up by 1, from 1.1 to 2.1, and the wait asks for a point above 1.1 +
        // 0.9 = 2.0. The small margin allows for points that fall just beside the die.
        Steps.On(stage)
            .Do("go straight", () => EventSystem.Click(straight.Owner))
            .Do("move a die", () => table.Transform.Children[1].Position += Vector3.UnitY)
            .Until("the way leads there", () => path.GeneratePath(100).Exists(place => place.Y > Places[1].Y + 0.9f));
    }

    /// <summary>
    /// The number picks the colour and also the turn, 31 degrees further for each die, so that
    /// neighbours do not look alike.
    /// </summary>
    static SceneObject AddDie(SceneObject parent, int colour)
    {
        var die = DiceTable.BuildVisual(DieShape.SixSided, AdventurerColours.Of(colour), parent);
        die.Transform.Euler = new Vector3(-20, colour * 31, 0);
        die.Add<BoxCollider>(it => it.Size = new Vector3(0.5f));
        die.Add<Drag3DCallbackReciever>();
        die.Add<MovraPathWaypoint_core>();
        return die;
    }

    /// <summary>Moves what lies on it.</summary>
    sealed class Table : Component, IBeginDrag, IDrag, IEndDrag
    {
        public Label Said { get; set; } = null!;

        public void OnBeginDrag(PointerEvent pointer) => Said.Text = "Here it goes.";

        public void OnDrag(PointerEvent pointer)
        {
            // A ray from the camera through the pointer is cut with the table's plane, and the
            // die's centre is put at that point. If the ray does not meet the plane, the die stays
            // where it is.
            var (origin, direction) = Camera.Main!.ScreenToRay(pointer.Position);
            if (Hits.MeetPlane(Transform, origin, direction) is { } distance)
                pointer.Dragged!.Transform.Position = origin + direction * distance;
        }

        /// <summary>
        /// This can also be called when no drag came about, and IsDragging tells the two cases
        /// apart.
        /// </summary>
        public void OnEndDrag(PointerEvent pointer) => Said.Text = pointer.IsDragging ? "There it lies." : "It was only touched.";
    }
}
