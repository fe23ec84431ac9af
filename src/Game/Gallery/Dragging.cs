using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Dice to drag onto places that take them.</summary>
static class Dragging
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Dragging", 780);
        var said = Ui.Text(window, "Drag a die to a place. A click on one counts too.", align: TextAlign.Centre);
        var places = Ui.Row(window, spacing: 24);
        foreach (var name in (string[])["Chop wood", "Heal", "Scout"])
        {
            var place = Ui.Plate(places, "Frame").Owner.Sized(height: 120).Growing();
            Ui.Heading(place, name).Alignment = TextAlign.Centre;
            place.Add<DropPlace>(it => it.Dropped = die => said.Text = $"{die.Name} goes to: {name}");
        }
        var dice = Ui.Row(window, spacing: 24);
        foreach (var (name, colour) in new[] { ("A green die", 0x7E9B47u), ("A blue die", 0x5B8FC9u), ("A red die", 0xC4473Au) })
        {
            var die = Ui.Sign(dice, "Dice", Colours.FromHex(colour), size: 64);
            (die.Owner.Name, die.CatchesPointer) = (name, true);
            die.Owner.Add<DraggedDie>(it => it.Clicked.Bind(() => said.Text = $"{name} was clicked"));
        }
    }

    sealed class DropPlace : Component, IDrop
    {
        public Action<SceneObject> Dropped { get; set; } = null!;
        public void OnDrop(PointerEvent pointer) => Dropped(pointer.Dragged!);
    }

    /// <summary>Follows the pointer and glides back to its place.</summary>
    sealed class DraggedDie : Button, IBeginDrag, IDrag, IEndDrag
    {
        Vector3 _home;

        public DraggedDie() => Look = (_, focused) => Transform.LocalScale = new Vector3(focused ? 1.12f : 1);

        public void OnBeginDrag(PointerEvent pointer)
        {
            Tweens.Complete(this);
            _home = Transform.Position;
            Owner.Get<Image>()!.CatchesPointer = false;
        }

        public void OnDrag(PointerEvent pointer) => Transform.Position += new Vector3(pointer.Delta, 0);

        public void OnEndDrag(PointerEvent pointer)
        {
            Owner.Get<Image>()!.CatchesPointer = true;
            Tween.To(() => Transform.Position, position => Transform.Position = position, _home, 0.3f, this);
        }
    }
}
