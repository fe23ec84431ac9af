/*
 * Sets six dice in a row and makes each one a toggle whose look is an outline. The toggle calls
 * Show with its state and focus, and Show picks the colour and eases the width of the line.
 */
using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Solid things can be chosen like controls: a pale line marks the one that is meant, amber ones those that are chosen.</summary>
static class Outlines
{
    const int Count = 6;

    public static void Build(SceneObject stage)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(-0.6f, 2.4f, -4.2f);
        camera.Transform.LookAt(new Vector3(-0.6f, 0, 0));
        Material.Common["fire"] = new Vector4(-4, 2, -2, 6);
        var dice = new SceneObject("Dice");
        for (var i = 0; i < Count; i++)
        {
            var shape = i % 2 == 0 ? DieShape.SixSided : DieShape.EightSided;
            var die = DiceTable.BuildVisual(shape, AdventurerColours.Of(i), new SceneObject("Die", dice));
            // The row runs from -2.2 to 1.8. Steps of 0.8 keep the colliders apart even when
            // turned, as a square of 0.5 is about 0.71 across its corners.
            die.Transform.Position = new Vector3(i * 0.8f - 2.2f, 0, 0);
            die.Transform.Euler = new Vector3(0, i * 31, 0);
            die.Add<BoxCollider>(it => it.Size = new Vector3(0.5f));
            var line = die.Add<MeshOutline>(it => it.Width = 0);
            die.Add<Toggle>(toggle => toggle.Look = (_, focused) => Show(line, toggle.IsOn, focused));
        }
        var hint = Ui.Text(stage, "Choose some dice.", align: TextAlign.Centre);
        hint.Rect.Fill(0, 0, 1, 0, 0, 60, 0, -100);
    }

    static void Show(MeshOutline line, bool chosen, bool focused)
    {
        // Being chosen goes before being focused, so a chosen die stays amber under the pointer.
        line.Colour = chosen ? Colours.Amber : Colours.Light;
        // The old tween must end first, or both would pull at the width. The new one starts from
        // the present width, so a quick change of mind makes no jump.
        Tweens.Kill(line);
        Tween.To(() => line.Width, width => line.Width = width, chosen || focused ? 0.06f : 0, 0.12f, line);
    }
}
